namespace Corvalis.Brambleton.Tests;

public sealed class AnalyticsTests
{
    readonly ScriptedSdk _sdk = new();

    public AnalyticsTests()
    {
        FreshStatics.Restore();
        // This is the name that appears as roleId in the events below.
        Prefs.SetString("UidDvC", "me");
        VantorSdk.Services = _sdk;
        VantorSdk.Init();
        // Whatever the start itself has sent must not be counted among the events of a test.
        _sdk.Calls.Clear();
    }

    [Fact]
    public void EachEventNamesThePlayerAndWhetherHePays()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("tea");
        // One purchase is enough to turn isPay from 0 to 1 in the events after it.
        InnerMetrics.NumPurchasesMade++;
        QVAnalyticsHelper.FirebaseTrackEvent("tea", new() { ["num"] = 1.5, ["with"] = "milk, sugar" });
        QVAnalyticsHelper.TrackEventTargets("tea", new() { ["isPay"] = "maybe" }, QVAnalyticsHelper.TrackEventTarget.af);
        QVAnalyticsHelper.TrackItems("tea", "milk, sugar", 2.5);
        for (int i = 0; i < 2; i++) QVAnalyticsHelper.FirebaseTrackEventOnlyOnce("first");
        // Commas part the fields, so the one in "milk, sugar" becomes a dash. An isPay that the
        // caller gives is kept, and the event told only once appears once for two calls.
        Assert.Equal(
            [
                "trackEvent tea roleId,me,isPay,0",
                "trackEvent tea num,1.5,with,milk- sugar,roleId,me,isPay,1,",
                "trackEventToAppsflyer tea isPay,maybe,roleId,me,",
                "trackEvent tea milk- sugar,2.5,roleId,me,isPay,1",
                "trackEvent first roleId,me,isPay,1",
            ], _sdk.Calls);
    }

    [Fact]
    public void OnlyGrowingPropertiesAreTold()
    {
        // 40 is less than the 50 already told, so it is dropped; 60 is sent.
        foreach (int power in new[] { 50, 40, 60 }) QVAnalyticsHelper.SetUserPropertyIfGreater("elf_power", power);
        Assert.Equal(["setUserProperty elf_power 50", "setUserProperty elf_power 60"], _sdk.Calls);
    }

    /// <summary>The sums of a day are told on the next one, and only once.</summary>
    [Fact]
    public void ADayIsToldWhenTheNextHasBegun()
    {
        using var game = new HeadlessGame("...", isHome: true);
        VantorSdk.Services = _sdk;
        VantorSdk.Init();
        Prefs.SetInt("LoginDayCount", 3);
        Currencies.UpdateCurrencyAmount(CurrencyID.Premium, 50);
        // The 50 gained don't count as spent: the sum told below is 20, not 30.
        Currencies.UpdateCurrencyAmount(CurrencyID.Premium, -20);
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.WakeElf, 20);
        LocalDB.UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo.Mine, 7);
        string[] first = Told(day: 4), second = Told(day: 5), sameDay = Told(day: 5);

        Assert.Contains(first, static it => it.StartsWith("spend_diamond_num num,20,"));
        Assert.Contains(first, static it => it.StartsWith("gems_consume ") && it.Contains(",wakeelf,20,"));
        Assert.Contains(first, static it => it.StartsWith("potion_consume obstacle,0,mine,7,"));
        Assert.Contains(first, static it => it.StartsWith("day_userdata day,1,level,") && it.Contains(",demonisland_area_horn,none,"));
        // The sums start anew once they are told, so neither the 20 nor the 7 may come up on day
        // 5. Asked again on the same day, nothing is sent at all.
        Assert.DoesNotContain(second, static it => it.StartsWith("spend_diamond_num") || it.Contains(",20,") || it.Contains(",7,"));
        Assert.Empty(sameDay);

        string[] Told(int day)
        {
            _sdk.Calls.Clear();
            // The clock moves before the telling, since the change of day is what sets it off.
            Clock.Set(new(2026, 3, day, 12, 0, 0, TimeSpan.Zero));
            QVAnalyticsHelper.TellLastDay();
            // Keeps the tracked events alone and cuts off the prefix, so that the checks can start
            // with the event's name.
            return [.. _sdk.Calls.Where(static call => call.StartsWith("trackEvent ")).Select(static call => call["trackEvent ".Length..])];
        }
    }

    [Theory]
    [InlineData(6.9, 5, false, false, false)]
    [InlineData(7.5, 4, true, false, false)]
    [InlineData(2, 7, false, true, true)]
    public void MilestonesAreReachedInTimeOrNever(double days, int chests, bool isWeekOld, bool hasFive, bool hasSeven)
    {
        Clock.Set(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
        // Puts the first session the given number of days back. At 6.9 days the week isn't full,
        // and five chests come too late to count; at 2 days seven chests reach both marks.
        InnerMetrics.Init(new() { TimeStamp_FirstSession = new TimeStamp(Clock.UtcDate.AddDays(-days), NoUTC: false).GetSaveDataObject() });
        AdjustEvents.OnLaunch();
        for (int i = 0; i < chests; i++) AdjustEvents.OnChestOpenedWithGem();
        Assert.Equal((isWeekOld, hasFive, hasSeven), (InnerMetrics.eventSentDay7, InnerMetrics.EventSent5PlusChestsOpenedWithGem, InnerMetrics.EventSent7PlusChestsOpenedWithGem));
    }

    [Fact]
    public void TimeInLevelsAddsUpOverADay()
    {
        Prefs.SetInt("in.level.time", 100);
        // Nothing was started yet, so this stop must leave the 100 as they are.
        QVAnalyticsHelper.StopInLevelTime();
        QVAnalyticsHelper.StartInLevelTime();
        // 2.7 seconds count as 2 whole ones, which gives 102. The second stop below finds no
        // running time and adds nothing.
        Clock.Step(2.7);
        QVAnalyticsHelper.StopInLevelTime();
        QVAnalyticsHelper.StopInLevelTime();
        Assert.Equal(102, Prefs.GetInt("in.level.time"));
    }
}
