namespace Corvalis.Brambleton;

/// <remarks>When the last chest was opened outlives the run.</remarks>
public static partial class QVDailyChestsManager
{
    /// <summary>Until there are such chests, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static void OnSave(SaveData_PlayerData record)
    {
        if (ModelPlayerData.localSavePlayerData is not { } saved) return;
        record.timeOfLastDailyChest = saved.timeOfLastDailyChest;
        record.totalDailyChestsReceived = saved.totalDailyChestsReceived;
        record.numOfTimesPlayerEnteredCamp = saved.numOfTimesPlayerEnteredCamp;
    }

    [NotBuilt]
    public static void OnLoad(SaveData_PlayerData record) { }
}
