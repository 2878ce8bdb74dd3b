/*
 * Lets a sale's end pass while a window or a question is open, and checks what is then sold, paid
 * and handed out. Begin grows a town some days earlier, then starts again half an hour before the
 * end; Open and Press work the windows, and WaitUntil jumps to twenty minutes after it. All runs
 * of a test share one folder, so the second start carries on with the town of the first. Press
 * tells whether a button was there at all, which several tests use as their answer.
 */
using System.Globalization;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody thinks about a question for so long that what it was about is over, or leaves a window with a price open.</summary>
public sealed class LateAnswerTests : IDisposable
{
    /// <summary>
    /// The outing ends at noon. The other two have no time and so mean midnight at the start of
    /// that day.
    /// </summary>
    const string EndOfOuting = "2027-06-09 12:00", EndOfMonth = "2027-06-01", EndOfList = "2027-05-30";

    readonly TemporaryFolder _folder = new();
    GameRun _run = null!;

    public void Dispose()
    {
        // The run goes before its folder. It may still be null if a test fails before Start.
        _run?.Dispose();
        _folder.Dispose();
    }

    /// <param name="isAsked">Whether the shop has asked him in time. Else he only taps the price when it is over.</param>
    [Theory]
    [InlineData(UIPanel_MiniBattlePass.Path, EndOfOuting, true)]
    [InlineData(UIPanel_MiniBattlePass.Path, EndOfOuting, false)]
    [InlineData(UIPanel_IslandBattlePass.Path, EndOfOuting, true)]
    [InlineData(UIPanel_IslandBattlePass.Path, EndOfOuting, false)]
    [InlineData(UIPanel_DailyQuest_new.Path, EndOfList, true)]
    [InlineData(UIPanel_BattlePass_Purchase.Path, EndOfMonth, true)]
    [InlineData(UIPanel_GoldPassCard.Path, EndOfMonth, false)]
    public void WhatIsOverIsNotSold(string window, string end, bool isAsked)
    {
        Begin(end);
        if (window == UIPanel_IslandBattlePass.Path)
        {
            // This pass is tried on the island itself, so he has to be there before the window is
            // opened.
            Game.GoTo(Consts.LEVEL_ISLAND);
            _run.Until(static () => Game.InDemonIsland && Game.IsPlayable);
        }
        Open(window);
        if (isAsked) Assert.True(Press("✿"));
        WaitUntil(end);
        // If he was asked in time, only the answer comes late; otherwise the first tap on the
        // price does.
        Assert.True(Press(isAsked ? "Yes" : "✿"));
        Assert.Contains("nothing was paid", Words);
        Assert.Equal(0, Savings.Spent);
        Assert.True(Press("Okay"));
        // Either no price is left, or the one that remains leads to a question that can be
        // answered with yes.
        Assert.True(!Press("✿") || Press("Yes")); // what is still sold there can be had
    }

    /// <summary>They are still offered to him when it is over.</summary>
    [Theory]
    [InlineData(UIPanel_MiniBattlePass.Path, EndOfOuting)]
    [InlineData(UIPanel_DailyQuest_new.Path, EndOfList)]
    [InlineData(UIPanel_BattlePass_Purchase.Path, EndOfMonth)]
    public void WhoeverHasReachedEverythingStillGetsTheGoldenPrizes(string window, string end)
    {
        Begin(end);
        // All three passes are brought to their end whichever window is tested, so the last golden
        // prize is within reach in each case.
        ConsoleCommands.SmallPass(levels: 10);
        ConsoleCommands.PassLevels(BattlePassData.LEVEL_MAX);
        DailyQuestManager.FinishedRewardCount = DailyQuestManager.BP_RewardItem_Count;
        // The name of the last prize, which shows that the golden row was paid out to its end.
        // Levels of the small pass count from zero here, those of the monthly one don't.
        string best = window switch
        {
            UIPanel_MiniBattlePass.Path => MiniBattlePassSystem.Instance.RewardsOf(MiniBattlePassSystem.Instance.LevelCount - 1, isGolden: true)[0].name,
            UIPanel_DailyQuest_new.Path => DailyQuestManager.VipRewardDataItems[^1].rewardList!.groupData[0].name,
            _ => BattlePassActivity.GetRewardPay(BattlePassData.LEVEL_MAX)!.PrefabName,
        };
        Open(window);
        Assert.True(Press("✿"));
        WaitUntil(end);
        // The question was put before the end, so unlike in the test above, a late yes still buys.
        Assert.True(Press("Yes"));
        // The window is closed and opened once more before the ship is searched for the prize.
        UIManager.Instance.CloseAllUI();
        _run.Step(3 * Clock.Rate);
        Open(window);
        Assert.Contains(best, GoodsShipManager.GetPerfabNameFromGoodsShip());
    }

    /// <summary>It was paid in time, and nothing could be saved until after midnight.</summary>
    [Fact]
    public void AnOrderOfTheOldMonthLeavesTheNewOneWhole()
    {
        Begin(EndOfMonth);
        ConsoleCommands.PassLevels(3);
        Open(Modal_Settings.Path);
        WaitUntil(EndOfMonth);
        // The payment arrives twenty minutes into the new month, and the season is settled only
        // afterwards.
        BattlePassActivity.OnPayGoldPass();
        CompetitionSeason.Settle();
        // The new month starts at level 1 and its first golden prize hasn't been taken, so nothing
        // of the old order has been spent on it.
        Assert.Equal((1, false), (BattlePassActivity.GetCurrentLevel(), BattlePassActivity.GetReceivePayState(1)));
    }

    /// <summary>Half a day lies between a newcomer's first outings. The last one stands there meanwhile.</summary>
    [Fact]
    public void NothingIsSoldBetweenTheFirstOutings()
    {
        Start(new(2027, 6, 1, 9, 0, 0));
        Savings.Inherit();
        _run.Enter();
        SharedGardenTests.GrowUp(_run);
        MiniBattlePassSystem.Instance.Begin();
        Open(UIPanel_MiniBattlePass.Path);
        Assert.Contains("✿", Words);
        WaitUntil("2027-06-04 09:00");
        // The price is still on the open window, but a tap only brings a notice to be dismissed.
        Assert.True(Press("✿") && Press("Okay"));
        Assert.IsType<UIPanel_MiniBattlePass>(UIManager.GetLastShowingUI());
        // Back in the same window, the price must be gone.
        Assert.False(Press("✿"));
    }

    /// <summary>
    /// Reads the topmost window only, and needs one to be open.
    /// </summary>
    static string Words => string.Join('\n', UIManager.GetLastShowingUI()!.SceneObject.GetAll<UILabel>().Select(static label => label.Text));

    /// <summary>Half an hour before the end, in a grown town.</summary>
    void Begin(string end)
    {
        var last = DateTime.Parse(end, CultureInfo.InvariantCulture);
        // Counts back from midnight of the last day, so that the town grows before the half hour
        // that is tested.
        Start(last.Date.AddDays(-DailyQuestManager.BP_TimeKeeping_Days));
        Savings.Inherit();
        _run.Enter();
        DebtTests.GrowUp(_run);
        // For the outing this is 11:30 on 9 June, for the month 23:30 on 31 May.
        Start(last.AddMinutes(-30));
        _run.Enter();
        _run.Step(Clock.Rate);
        // Whatever greets him on entering is cleared away, so that Press meets only the window
        // under test.
        UIManager.Instance.CloseAllUI();
        _run.Step(Clock.Rate);
    }

    void Start(DateTime now)
    {
        // The old run lets go of the folder before the new one opens it.
        _run?.Dispose();
        _run = new(_folder.Path, now: now, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
    }

    void Open(string window)
    {
        UIManager.Instance.OpenUIPanel(window, UILayer.Normal);
        _run.Step(3 * Clock.Rate);
    }

    void WaitUntil(string end)
    {
        // Twenty minutes are added to the end, so the clock stands fifty minutes after Begin's
        // start. The steps let the game notice.
        Clock.Set(new(DateTime.Parse(end, CultureInfo.InvariantCulture).AddMinutes(20), TimeSpan.Zero));
        _run.Step(3 * Clock.Rate);
    }

    bool Press(string words)
    {
        var window = UIManager.GetLastShowingUI();
        // Part of the text is enough, so a price is found by its flower whatever the amount.
        // Disabled buttons count as absent.
        var button = window ? window.SceneObject.GetAll<UIButton>().FirstOrDefault(it => it.IsEnabled && it.Text.Contains(words)) : null;
        if (!button) return false;
        button.Tapped!();
        _run.Step(3 * Clock.Rate);
        // True says only that a button was tapped, not that anything came of it.
        return true;
    }
}
