/*
 * Checks how much sleep the alarm clocks save, after purchases, after the merge of all clocks, and
 * after a reload. QVAlarmClockManager keeps its sum in statics, so the first test clears it with
 * an empty record before it loads the real one.
 */
namespace Corvalis.Brambleton.Tests;

public class AlarmClockTests
{
    [Fact]
    public void EachClockSavesSleepOnceAndAllOfThemHalf()
    {
        using var game = new HeadlessGame("...", isHome: true);
        MatchObjectDefinition.Definitions["Alarm_Bonus_1"] = MatchObjectDefinition.Definitions["x"]!;
        // A clock saves 15. Buying the second one again leaves the sum at 15, and a purchase that
        // is no clock leaves it at 30.
        foreach (var (bought, saved) in new[] { ("alarm_bonus_2", 15), ("alarm_bonus_2", 15), ("alarm_bonus_1", 30), ("gems", 30) })
        {
            QVAlarmClockManager.OnPurchaseAlarm(bought);
            Assert.Equal(saved, QVAlarmClockManager.totalSleepReduction);
        }
        Assert.Equal("alarm_bonus_3", QVAlarmClockManager.GetNextAlarmClock()!.id);

        QVAlarmClockManager.OnAlarmsMerge();
        var record = SaveData_PlayerData.GetSaveDataObject();
        // Without this the 50 could be left over from before, and the load below would prove
        // nothing.
        QVAlarmClockManager.OnLoad(new());
        Assert.Equal(0, QVAlarmClockManager.totalSleepReduction);
        QVAlarmClockManager.OnLoad(record);
        Assert.Equal((50, "alarm_bonus_3"), (QVAlarmClockManager.totalSleepReduction, QVAlarmClockManager.GetNextAlarmClock()!.id));
    }

    [Fact]
    public void APictureOfAllTheClocksWakesNobody()
    {
        using var game = new HeadlessGame("..", isHome: true);
        MatchObjectDefinition.Definitions["x"]!.Components = [static made => made.Add<Component_AlarmBonus_Merged>()];
        // An icon carries the same component as the real thing but must not count. The thing made
        // on the board afterwards does.
        DrawnObject.CreateIcon_ForInWorld("x");
        game.Step();
        Assert.Equal(0, QVAlarmClockManager.totalSleepReduction);
        DrawnObject.CreateInFreeCell("x");
        game.Step();
        Assert.Equal(50, QVAlarmClockManager.totalSleepReduction);
    }
}
