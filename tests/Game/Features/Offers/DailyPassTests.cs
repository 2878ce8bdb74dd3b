/*
 * Tests what a paid month gives out day by day, and beside it the neighbour's daily gift. Begin
 * sets the clock and then buys the month, which pays the first day at once, so each test starts
 * with 25 dew and 29 days left. From there the tests move the clock, collect, and compare balance
 * and days. Days change at midnight, not 24 hours after the last visit.
 */
namespace Corvalis.Brambleton.Tests;

public class DailyPassTests
{
    /// <summary>
    /// At ten o'clock, 13 hours later is still the same day and 14 hours later is midnight.
    /// </summary>
    static readonly DateTimeOffset Morning = new(2026, 3, 4, 10, 0, 0, TimeSpan.Zero);

    static readonly PremiumCurrencyPackDefinition Month = new() { SaveID = "dailypass", KilnID = "30", NumberOfGems = 25, SubscriptionDays = 30 };

    /// <summary>He comes again after some hours, and once more a minute later.</summary>
    [Theory]
    [InlineData(13, 25, 29, 0)] // still the same day
    [InlineData(14, 50, 28, 0)] // past midnight
    [InlineData(47, 50, 28, 0)]
    [InlineData(49, 50, 27, 1)]
    [InlineData(29 * 24, 50, 0, 28)]
    [InlineData(40 * 24, 25, -10, 39)]
    public void EachDayHasItsDewAndWhoStaysAwayTooLongLosesSome(int hours, int dew, int daysLeft, int daysMissed)
    {
        using var game = Begin();
        Clock.Set(Morning.AddHours(hours));
        DailyPass.ShowDailyGemsCollectedDialogAndTryGiveGems();
        Clock.Step(60);
        // The second visit must change nothing, whatever the first one gave.
        DailyPass.ShowDailyGemsCollectedDialogAndTryGiveGems();
        var pass = DailyPass.Instance!;
        // After 49 hours two midnights have passed: 25 + 25 dew, and of 30 days two are collected
        // and one is missed, which leaves 27. After 40 days the month is over, so nothing is
        // added.
        Assert.Equal((dew, daysLeft, daysMissed), (Currencies.Premium, pass.DaysLeftToCollect, pass.DaysMissed));
        Assert.Equal(daysLeft > 0, pass.IsRunning);
    }

    /// <summary>He plays for an evening with a clock that is a year ahead, or some weeks.</summary>
    [Theory]
    [InlineData(365)]
    [InlineData(31)]
    public void AWrongClockDoesntEndAMonth(int daysAhead)
    {
        using var game = Begin();
        // The wrong day comes first and the true one after it, in the same game.
        foreach (int day in (int[])[daysAhead, 1])
        {
            Clock.Set(Morning.AddDays(day));
            // Sends the state through the save, so the visit under the wrong clock is also kept
            // and loaded before the true day is collected.
            ShopSaveManager.InitFromSaveData(ShopSaveManager.GetSaveDataObject());
            DailyPass.ShowDailyGemsCollectedDialogAndTryGiveGems();
            // Far ahead nothing is paid and the days left fall below zero, 30 - 31 = -1. Back on
            // the first day after the purchase, it must be as if that had not happened.
            Assert.Equal(day == 1 ? (50, 28) : (25, 30 - daysAhead), (Currencies.Premium, DailyPass.Instance!.DaysLeftToCollect));
        }
    }

    [Fact]
    public void WhoPaysForASecondMonthGetsItsDays()
    {
        using var game = Begin();
        DailyPass.NewDailyPassPurchased(Month);
        // Paying again on the same day brings days but no second dew: 29 + 30 = 59 left of 60.
        Assert.Equal((25, 59, 60), (Currencies.Premium, DailyPass.Instance!.DaysLeftToCollect, DailyPass.Instance.TotalDaysStartedWith));
    }

    /// <summary>The neighbour has no days to lose: three eggs are there each morning, also for who has played through the night.</summary>
    [Fact]
    public void TheNeighboursDayBeginsAtMidnight()
    {
        using var game = Begin();
        LocalDB.UpdateSubscribeState(state: true, isBuy: true);
        // The hours are steps that add up: 10:00, 23:00, 01:00 and 02:00. Only the first claim on
        // each side of midnight succeeds.
        Assert.Equal([true, false, true, false], new[] { 0, 13, 2, 1 }.Select(static hours =>
        {
            Clock.Step(hours * 3600);
            return TidyNeighbour.ClaimToday();
        }));
    }

    [Fact]
    public void TheShopNoLongerCountsWhatWasFetched()
    {
        using var game = Begin();
        LocalDB.UpdateSubscribeState(state: true, isBuy: true);
        Clock.Step(TimeSpan.FromDays(1).TotalSeconds);
        CommonUISystem.RefreshUberShop();
        var shop = CommonUISystem.Instance.mainPanel.UberShopButton;
        // Read after the refresh and before any claim. Only the differences are checked, so other
        // news in the shop doesn't matter.
        int news = shop.News;
        Assert.True(TidyNeighbour.ClaimToday());
        Assert.Equal(news - 1, shop.News);
        DailyPass.ShowDailyGemsCollectedDialogAndTryGiveGems();
        Assert.Equal(news - 2, shop.News);
    }

    [Fact]
    public void ASaveWithoutAMonthTakesTheMonthAway()
    {
        using var game = Begin();
        // Loading replaces what is in memory: the month bought in Begin has to go, as the empty
        // save knows none.
        ShopSaveManager.InitFromSaveData(new());
        Assert.Null(DailyPass.Instance);
    }

    static HeadlessGame Begin()
    {
        var game = new HeadlessGame("...", isHome: true);
        Clock.Set(Morning);
        DailyPass.NewDailyPassPurchased(Month);
        return game;
    }
}
