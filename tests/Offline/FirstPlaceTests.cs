/*
 * Takes a player over midnight in one place and checks that the new day has begun there before he
 * goes home. Start opens a run two hours before midnight and Go brings him to the place; then
 * either the clock is moved on or a second run opens the same folder in the morning. What he does
 * next is registered while he is still away, and is looked for in the daily tasks, the birthday
 * candles and the battle pass.
 */
using System.Globalization;
using Corvalis.Brambleton.Offline;
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

/// <summary>In the evening he closes the game wherever he is, or plays past midnight, and goes on there.</summary>
public sealed class FirstPlaceTests : IDisposable
{
    /// <summary>In the week of the birthday, and at the beginning of a month.</summary>
    const string Party = "2026-12-24", NewMonth = "2027-01-01";

    /// <summary>More than his bramblings do meanwhile.</summary>
    const int Harvests = 40;

    /// <summary>
    /// Both runs of a case use it, so the second goes on from what the first has saved.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>What he does counts for the new day, as it would at home. No run begins on the island or at a feast.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME, false, Party)]
    [InlineData(Consts.LEVEL_HOME, false, NewMonth)]
    [InlineData(Consts.LEVEL_HOME, true, Party)]
    [InlineData(Consts.LEVEL_HOME, true, NewMonth)]
    [InlineData(Consts.LEVEL_START_3, false, Party)]
    [InlineData(Consts.LEVEL_START_3, false, NewMonth)]
    [InlineData(Consts.LEVEL_START_3, true, Party)]
    [InlineData(Consts.LEVEL_START_3, true, NewMonth)]
    [InlineData(Consts.LEVEL_ISLAND, true, Party)]
    [InlineData(Consts.LEVEL_ISLAND, true, NewMonth)]
    [InlineData("Level_Event_Christmas", true, Party)]
    public void ADayBeginsWhereverHeIs(string place, bool isUp, string date)
    {
        var morning = DateTime.Parse(date, CultureInfo.InvariantCulture);
        var run = Start(morning.AddHours(-2));
        SharedGardenTests.GrowUp(run);
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
        Go(run, place);
        if (isUp) Clock.Set(new(morning.AddMinutes(1), TimeSpan.Zero));
        else
        {
            // Closed before the next one starts, as both use the same folder. The using below then
            // closes whichever run is left.
            run.Dispose();
            run = Start(morning.AddHours(8));
        }
        using (run)
        {
            run.Step(300);
            // The second login day may wait behind open panels, so they are closed for up to ten
            // rounds. The assertion afterwards also fails if he was moved elsewhere.
            for (int i = 0; i < 10 && LocalDB.GetLoginDayCount() < 2; i++)
            {
                UIManager.Instance.CloseAllUI(); // whatever is read is still yesterday's
                run.Step(60);
            }
            Assert.Equal((place, 2), (Game.CurrentLevelID, LocalDB.GetLoginDayCount()));
            var thing = DrawnObject.GetAllDrawnObjects().First();
            // One deed for each of the three task types counted below: a merge of five, a level
            // won and something bought.
            GameActionHandler.RegisterAction(Match5Plus, thing);
            foreach (var deed in (GameActionTypeID[])[Win, Buy]) GameActionHandler.RegisterCount(deed);
            for (int i = 0; i < Harvests; i++) GameActionHandler.RegisterAction(HarvestFrom, thing);
            // Read before he goes home, for there the list might be renewed and hide that it was
            // still the old one.
            int onList = DailyTaskSystem.DailyTasks.Count(static it => it is { TimesDoneSoFar: > 0, Data.TaskType: TaskType.PlayLevel or TaskType.BuyItem or TaskType.Merge5Item });
            bool hasCandles = UI_Birthday_Shop_Btn.CheckAndUpdateAllowSpawnToken();

            Go(run, Consts.LEVEL_HOME);
            run.Step(1200);
            UIManager.Instance.CloseAllUI();
            BattlePassSystem.ClickBattlePassBtn();
            run.Step(300);
            Assert.Equal((3, date == Party, morning.Month), (onList, hasCandles, BattlePassActivity.MonthlyIndex));
            // A range, as the bramblings may harvest as well. Fewer than 40 would mean that
            // harvests made away from home were lost.
            Assert.InRange(BattlePassActivity.TimesDoneSoFar, Harvests, BattlePassActivity.NextLevelData!.levelTimesToComplete);
            // Only for those who stayed up. The rounds 0 to 5 may pass, a minute each; if
            // something is still left after the sixth, the assertion fails.
            for (int minute = 0; isUp && DailyTaskSystem.IsSomethingLeft; minute++)
            {
                Assert.InRange(minute, 0, 5);
                UIManager.Instance.CloseAllUI();
                run.Step(60 * Clock.Rate);
            }
        }
    }

    GameRun Start(DateTime now)
    {
        var run = new GameRun(_folder.Path, now: now, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        // Set after the run is built and before it is entered, so that the news can come up on the
        // way in.
        CommonUISystem.SkipsNews = false;
        run.Enter();
        return run;
    }

    static void Go(GameRun run, string place)
    {
        // Going is skipped if he is there already, but the wait for a playable level holds in both
        // cases.
        if (Game.CurrentLevelID != place) Game.GoTo(place);
        run.Until(() => Game.CurrentLevelID == place && Game.IsPlayable);
    }
}
