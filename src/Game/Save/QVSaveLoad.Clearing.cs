namespace Corvalis.Brambleton;

/// <remarks>What the player doesn't need any more.</remarks>
public static partial class QVSaveLoad
{
    public static void ClearGameData(string file) => Apply(new QVSyncAction().Add(new SyncAction_ClearFile(file)));

    public static void ClearLevelData(string levelID) => ClearGameData(GetLevelFileName(levelID));

    public static void ClearLevelStats(string levelID) => ClearGameData(GetLevelStatsFileName(levelID));

    public static void ClearBringHomeData() => ClearGameData(BRING_HOME);

    public static void ClearHomeRewardListData() => ClearGameData(HOME_REWARDS);

    public static void ClearTutorialData() => ClearGameData(TUTORIAL);

    /// <summary>For developers: forgets the player and all levels, but not his home.</summary>
    public static void ClearAllCache()
    {
        if (!DebugSetting.Has(static it => it.DebugGuideFlag)) return;
        string[] kept = [GetLevelFileName(Consts.LEVEL_HOME), GetLevelStatsFileName(Consts.LEVEL_HOME), MONSTERS, WORLD_MAP];
        ClearUnprotected([.. QVSyncManager.Instance?.GetFilenames().Except(kept) ?? []]);
    }

    /// <summary>For a home that can't be opened: it begins anew. A copy is kept.</summary>
    public static void ForceDeleteCorruptedFile(string levelID)
    {
        QVSyncManager.Instance?.SetAside(GetLevelFileName(levelID));
        ClearUnprotected(GetLevelFileName(levelID));
    }

    static void ClearUnprotected(params string[] files)
    {
        QVSyncManager.EnableFileProtection = false;
        foreach (string file in files) ClearGameData(file);
        QVSyncManager.EnableFileProtection = true;
    }
}
