namespace Corvalis.Brambleton;

/// <remarks>Alarm clocks that shorten the creatures' sleep.</remarks>
public static partial class QVAlarmClockManager
{
    /// <summary>Until there are alarm clocks, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static void OnSave(SaveData_PlayerData record)
    {
        if (ModelPlayerData.localSavePlayerData is not { } saved) return;
        record.spawnedStarGoals = saved.spawnedStarGoals;
        record.purchasedAlarmIds = saved.purchasedAlarmIds;
        record.totalSleepReduction = saved.totalSleepReduction;
    }

    [NotBuilt]
    public static void OnLoad(SaveData_PlayerData record) { }
}
