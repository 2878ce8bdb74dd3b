namespace Corvalis.Brambleton;

/// <remarks>What the player doesn't need any more.</remarks>
public static partial class QVSaveLoad
{
    public static void ClearGameData(string file) => Apply(new QVSyncAction().Add(new SyncAction_ClearFile(file)));

    public static void ClearLevelData(string levelID) => ClearGameData(GetLevelFileName(levelID));

    public static void ClearBringHomeData() => ClearGameData(BRING_HOME);

    public static void ClearHomeRewardListData() => ClearGameData(HOME_REWARDS);

    public static void ClearTutorialData() => ClearGameData(TUTORIAL);

    /// <summary>For a home that can't be opened: it begins anew. A copy is kept.</summary>
    public static void ForceDeleteCorruptedFile(string levelID)
    {
        QVSyncManager.Instance?.SetAside(GetLevelFileName(levelID));
        QVSyncManager.EnableFileProtection = false;
        ClearLevelData(levelID);
        QVSyncManager.EnableFileProtection = true;
    }
}
