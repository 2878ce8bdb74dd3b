namespace Corvalis.Brambleton.Tests;

public sealed class AnalyticsTests
{
    readonly ScriptedSdk _sdk = new();

    public AnalyticsTests()
    {
        FreshStatics.Restore();
        Prefs.SetString("UidDvC", "me");
        VantorSdk.Services = _sdk;
        VantorSdk.Init();
        _sdk.Calls.Clear();
    }

    [Fact]
    public void EachEventNamesThePlayerAndWhetherHePays()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("tea");
        InnerMetrics.NumPurchasesMade++;
        QVAnalyticsHelper.FirebaseTrackEvent("tea", new() { ["num"] = 1.5, ["with"] = "milk, sugar" });
        QVAnalyticsHelper.TrackEventTargets("tea", new() { ["isPay"] = "maybe" }, QVAnalyticsHelper.TrackEventTarget.af);
        QVAnalyticsHelper.TrackItems("tea", "milk, sugar", 2.5);
        for (int i = 0; i < 2; i++) QVAnalyticsHelper.FirebaseTrackEventOnlyOnce("first");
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
        foreach (int power in new[] { 50, 40, 60 }) QVAnalyticsHelper.SetUserPropertyIfGreater("elf_power", power);
        Assert.Equal(["setUserProperty elf_power 50", "setUserProperty elf_power 60"], _sdk.Calls);
    }

    [Fact]
    public void TimeInLevelsAddsUpOverADay()
    {
        Prefs.SetInt("in.level.time", 100);
        QVAnalyticsHelper.StopInLevelTime();
        QVAnalyticsHelper.StartInLevelTime();
        Clock.Step(2.7);
        QVAnalyticsHelper.StopInLevelTime();
        QVAnalyticsHelper.StopInLevelTime();
        Assert.Equal(102, Prefs.GetInt("in.level.time"));
    }
}
