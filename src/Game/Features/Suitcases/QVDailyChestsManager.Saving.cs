/*
 * Carries the daily box's time, count and camp visits between the static fields and the record;
 * until OnLoad has run, the time stands at the Unix epoch, long overdue.
 */
namespace Corvalis.Brambleton;

/// <remarks>When the last box was taken in outlives the run.</remarks>
public static partial class QVDailyChestsManager
{
    public static void OnSave(SaveData_PlayerData record)
    {
        record.timeOfLastDailyChest = _timeOfLastDailyChest.ToFileTimeUtc();
        record.totalDailyChestsReceived = _totalDailyFreeChestsReceived;
        record.numOfTimesPlayerEnteredCamp = _numOfTimesPlayerEnteredCamp;
    }

    public static void OnLoad(SaveData_PlayerData record)
    {
        _timeOfLastDailyChest = QVDate.ReadStart(record.timeOfLastDailyChest);
        // A negative count would become a negative list index, as -1 % 7 is -1.
        _totalDailyFreeChestsReceived = Math.Max(0, record.totalDailyChestsReceived);
        _numOfTimesPlayerEnteredCamp = record.numOfTimesPlayerEnteredCamp;
    }
}
