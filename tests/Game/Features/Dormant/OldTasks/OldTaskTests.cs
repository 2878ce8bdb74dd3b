/*
 * Plays one day of the old chest tasks in a running game, from the small chests to the big one.
 * The steps share one list and one purse, so their order counts: clock, exchange, purchase, tasks,
 * big chest.
 */
using Corvalis.Brambleton.Activity;

namespace Corvalis.Brambleton.Tests;

public class OldTaskTests
{
    static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    /// <summary>Small chests open one after the other, hours apart; points that the large one doesn't need count for the next. One task a day is exchanged for nothing.</summary>
    [Fact]
    public void ChestsComeInTheirOrder()
    {
        using var game = new GameRun();
        Clock.Set(Monday);
        game.Enter();
        OldDailyChestTask.Initialize();
        var list = OldDailyChestTask.Instance!;
        var place = CommonUISystem.Instance.mainPanel.settingBtn;
        // The tuple is evaluated left to right: chest 1 is refused before chest 0 is taken, and
        // again right after it.
        Assert.Equal((false, true, false), (list.ReceiveDailyChest(1, place), list.ReceiveDailyChest(0, place), list.ReceiveDailyChest(1, place)));
        Clock.Set(Monday.AddHours(4.1));
        Assert.True(list.ReceiveDailyChest(1, place));

        var disliked = list.dailyTaskList[1];
        Assert.Equal((true, 10, false), (list.ReplaceOtherTask(disliked), list.ReplaceCost, list.ReplaceOtherTask(list.dailyTaskList[0])));
        Assert.DoesNotContain(disliked, list.dailyTaskList);
        // The purchase is refused until the purse is set to 30 below.
        Assert.Equal((3, false), (list.dailyTaskList.Count, list.BuyNextTask()));
        UIManager.Instance.CloseAllUI();
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 30, allowOverflowOfCap: true);
        Assert.True(list.BuyNextTask());
        foreach (var task in list.dailyTaskList.ToArray())
        {
            Assert.False(list.ReceiveTask(task));
            while (!task.Complete) task.SatisfyOnce();
            Assert.True(list.ReceiveTask(task));
        }
        // The score is read before and after the big chest: 30 less 20 leaves 10, too little for a
        // second one.
        Assert.Equal((30, true, false, 10, 2), (list.chestScore, list.ReceiveBigChest(place), list.ReceiveBigChest(place), list.chestScore, list.chestData!.times));
        game.Step(120);
    }
}
