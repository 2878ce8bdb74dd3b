/*
 * Sets the clock to awkward moments and counts what the daily features pay out. EachDayComesOnce
 * plays one visit per moment, in a fixed order: new day check, login present, task list and its
 * chest, wish, doorstep chest. MidnightBringsANewDay instead leaves the game running over midnight
 * and looks at what has renewed itself.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Whatever the player's clock does, each of his days pays once: today's list with its chest, and the skipper's wish. The doorstep counts hours.</summary>
public sealed class TomorrowTests
{
    /// <summary>
    /// Days follow the local date, boxes the time gone by. On the trip to the east the two moments
    /// are nine hours apart but bear two dates: two days, one box. After the empty battery three of
    /// four moments must pay, so a date once reached a year ahead may not block the days that
    /// follow the return.
    /// </summary>
    [Theory]
    [InlineData("midnight", 2, 1, "2026-01-05T10:00+01", "2026-01-05T23:59+01", "2026-01-06T00:01+01")]
    [InlineData("summer time begins", 2, 1, "2026-03-29T01:59+01", "2026-03-29T03:00+02", "2026-03-30T00:01+02")]
    [InlineData("a new year", 2, 1, "2026-12-31T23:59+01", "2027-01-01T00:01+01")]
    [InlineData("a trip to the west", 2, 2, "2026-01-05T10:00+01", "2026-01-04T22:30-10", "2026-01-05T12:00-10", "2026-01-06T08:00-10")]
    [InlineData("a trip to the east", 2, 1, "2026-01-05T20:00-05", "2026-01-06T11:00+01")]
    [InlineData("the clock is set", 3, 3, "2026-01-05T10:00+00", "2026-01-07T10:00+00", "2026-01-05T10:00+00", "2026-01-06T10:00+00", "2026-01-07T11:00+00", "2026-01-08T10:00+00")]
    [InlineData("an empty battery", 3, 2, "2026-01-05T10:00+00", "2027-01-05T10:00+00", "2026-01-05T11:00+00", "2026-01-06T10:00+00")]
    public void EachDayComesOnce(string what, int days, int boxes, params string[] moments)
    {
        // The run begins weeks before the earliest moment, so entering the game can't use up one
        // of the days that are counted.
        using var game = new GameRun(now: new(2025, 12, 1));
        game.Enter();
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        var (lists, chests, wishes, found, presents) = (0, 0, 0, 0, 0);
        foreach (string moment in moments)
        {
            // The added ":00" completes the offset, not the time: "10:00+01" becomes
            // "10:00+01:00".
            Clock.Set(DateTimeOffset.Parse($"{moment}:00"));
            LocalDB.CheckNewDay();
            if (LocalDB.hasNormalLoginReward7Day)
            {
                LocalDB.ClaimNormalLoginReward7Day();
                presents++;
            }
            if (DailyTaskSystem.CheckShouldUpdateData()) DailyTaskSystem.UpdateDailyTaskData(dragonPower: 0);
            foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
            // The claim happens inside the predicate, and a task leaves the list if its claim
            // succeeds. However many are claimed, the visit counts as one list.
            if (DailyTaskSystem.DailyTasks.RemoveAll(static task => Deal.Claim(task.State == PrizeState.Ready, static () => { }, task.Received)) > 0) lists++;
            DailyTaskSystem.UpdateDailyTaskData(dragonPower: 0);
            // Whether a chest is due must be read before ReceiveChest takes it; the same goes for
            // HasQuest and the wish below.
            if (DailyTaskSystem.CanReceiveChest) chests++;
            DailyTaskSystem.ReceiveChest(CommonUISystem.Instance.mainPanel.settingBtn);
            if (DailyQuestManager.ShouldRefresh()) DailyQuestManager.RenewDay();
            if (DailyQuestManager.HasQuest) wishes++;
            DailyQuestManager.CompleteQuestByFriend();
            if (QVDailyChestsManager.TryClaimChest(static _ => { })) found++;
        }
        // The case's name stands on both sides so that a failure tells which row it was.
        Assert.Equal((what, days, days, days, days, boxes), (what, lists, chests, wishes, presents, found));
    }

    /// <summary>Whoever plays on needn't start again for it.</summary>
    [Fact]
    public void MidnightBringsANewDay()
    {
        using var game = new GameRun(now: new(2026, 1, 5, 23, 58, 0));
        game.Enter();
        DailyPass.CRM_CreditDailyGemPack();
        game.Step(300);
        LocalDB.ClaimNormalLoginReward7Day();
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
        Component_Plume_VideoReward.InitData();
        Prefs.SetInt(Consts.AD_Accum_ADWatchTimes, 2);
        Prefs.SetString($"{Consts.AD_VideoRewardWatched}0", $"{Clock.LocalDate.ToFileTime()}");
        Assert.True(SkipGoalVideoAD.CanShow());
        // From here on SkipGoalVideoAD can't show, which gives midnight something to bring back.
        Prefs.SetInt("SkipTaskADTimes", 0);
        Clock.Set(new(2026, 1, 5, 23, 59, 59, default));
        // These steps must end before midnight: the old day's values are checked first, then the
        // later steps carry the clock across by themselves.
        game.Step(50);
        Assert.Equal((1, false), (LocalDB.GetLoginDayCount(), UI_FreeRewards_Btn.HasClaim));
        Assert.Equal((2, false, false), (Component_Plume_VideoReward.AccumWatchAdTimes, UI_FreeRewards_Btn.HasFilmGift, SkipGoalVideoAD.CanShow()));
        game.Step(6 * Clock.Rate);
        Assert.Equal((2, true), (LocalDB.GetLoginDayCount(), UI_FreeRewards_Btn.HasClaim));
        Assert.Equal(Terms.Find("UI/Shop/Month Card_Reward"), CommonUISystem.Instance.mainPanel.Label_SpendBanner.Text);
        // The watch count is read after InitData has run again, so the test doesn't promise that
        // it drops to zero at midnight unasked.
        Component_Plume_VideoReward.InitData();
        Assert.Equal((0, true, true), (Component_Plume_VideoReward.AccumWatchAdTimes, UI_FreeRewards_Btn.HasFilmGift, SkipGoalVideoAD.CanShow()));
        Assert.DoesNotContain(DailyTaskSystem.DailyTasks, static task => task.Complete);
    }
}
