/*
 * Copies the manager's goals, purchases and sleep reduction into the save record and back. The
 * collections are copied both ways, so neither side changes the other's, and a missing one loads
 * as empty.
 */
namespace Corvalis.Brambleton;

/// <remarks>What they save, they save for good.</remarks>
public static partial class QVAlarmClockManager
{
    public static void OnSave(SaveData_PlayerData record)
    {
        record.spawnedStarGoals = [.. spawnedStarGoals];
        record.purchasedAlarmIds = [.. purchasedAlarmIds];
        record.totalSleepReduction = totalSleepReduction;
    }

    public static void OnLoad(SaveData_PlayerData record)
    {
        spawnedStarGoals = [.. record.spawnedStarGoals ?? []];
        purchasedAlarmIds = [.. record.purchasedAlarmIds ?? []];
        totalSleepReduction = record.totalSleepReduction;
    }
}
