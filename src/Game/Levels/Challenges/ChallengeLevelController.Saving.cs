namespace Corvalis.Brambleton;

/// <remarks>Levels that are played against the clock.</remarks>
public static partial class ChallengeLevelController
{
    /// <summary>Until there are such levels, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static void OnSave(SaveData_PlayerData record) =>
        record.HasReceivedFreeTimeBoost = ModelPlayerData.localSavePlayerData?.HasReceivedFreeTimeBoost ?? false;

    [NotBuilt]
    public static void OnLoad(SaveData_PlayerData record) { }
}
