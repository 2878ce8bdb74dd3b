namespace Corvalis.Brambleton.Tests;

public class AdvertTests
{
    /// <summary>One that was done before the film had ended leaves it for the next. What costs no more than a film saves is done with it, too.</summary>
    [Fact]
    public void TheFirstFilmOfADaySkipsAGoalAndTheOthersMakeOneCheaper()
    {
        using var game = new HeadlessGame("...", isHome: true);
        BeginFilms(settings: "");
        int[] prices = [20, 20, 3, 20];
        Goal[] goals = [.. prices.Select(static (price, i) => new Goal { LocalID = $"G{i}", GoalType = GameActionTypeID.Match, TimesToComplete = 9, SkipCostGems = price })];
        Goal done = new() { SkipCostGems = 20 };
        foreach (var goal in (Goal[])[done, .. goals]) Watch(goal);
        Assert.Equal([true, false, true, false], goals.Select(static goal => goal.m_completed));
        Assert.Equal([20, 17, 3, 20], goals.Select(InLevel_UIEventHandler.GetSkipCost));

        Clock.Step(TimeSpan.FromDays(1).TotalSeconds);
        for (int start = 0; start < 2; start++) LocalDB.CheckNewDay(); // he looks at his goals only the second time
        Watch(goals[3]);
        Assert.True(goals[3].m_completed);

        void Watch(Goal goal)
        {
            SkipGoalVideoAD.ShowAD(goal);
            done.ForceComplete();
            VantorSdkListener.Receive("onReceiveReward", "0|1|Default");
            game.Step(180);
        }
    }

    /// <summary>The game is killed right after the film.</summary>
    [Fact]
    public void ACupForAFilmIsSavedAtOnce()
    {
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (var game = new GameRun(folder.Path))
        {
            game.Enter();
            game.Step(300);
            BeginFilms(settings: "");
            Currencies.SetCurrencyAmount(CurrencyID.Energy, 3, allowOverflowOfCap: false);
            Currencies.ShowNotEnoughEnergyDialog();
            game.Step(60);
            Interface.Find("adButton")!.Tapped!();
            game.Step(60);
            ((UIPanel_Dialogue_AdConfirm)UIManager.GetLastShowingUI()!).Click_OKBtn();
            game.Step(1);
            VantorSdkListener.Receive("onReceiveReward", "0|1|Energy");
            game.Until(static () => Currencies.Energy == 4);
            plug.PullUnsaved();
        }
        using var next = new GameRun(plug.Left[0]);
        next.Enter();
        Assert.Equal(4, Currencies.Energy);
    }

    /// <summary>What the publisher leaves out stays as it was built: for those who are farther up the hill. Whoever has paid is left in peace.</summary>
    [Theory]
    [InlineData("", false, 0)]
    [InlineData("""{"show":true}""", false, 0)]
    [InlineData("""{"show":true,"level":[{"start_level":0,"end_level":9,"times":3}]}""", false, 1)]
    [InlineData("""{"show":true,"level":[{"start_level":0,"end_level":9,"times":3}]}""", true, 0)]
    public void AfterSoManyLevelsComesAnAdvert(string settings, bool hasPaid, int expected)
    {
        using var game = new HeadlessGame(".");
        LocalDB.UpdateAdRemovedState(hasPaid);
        var sdk = BeginFilms(settings);
        for (int level = 0; level < 4; level++) InterstitialAD_FinishLevel.ShowAD();
        Assert.Equal(expected, sdk.Calls.Count(static call => call.StartsWith("showFullAd")));
    }

    /// <summary>Whoever goes home from the hill sees as many as the publisher wants. Those that weren't ready count, too, and the next day begins anew.</summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void TheWayHomeHasItsAdvertsEachDay(bool isReady, int expected)
    {
        using var game = new HeadlessGame(".", isHome: true);
        var sdk = BeginFilms("""{"show":true,"level":-1,"times":2}""");
        sdk.Answers["hasFull"] = isReady;
        for (int i = 0; i < 4; i++) InterstitialAD_BackHome.ShowAD();
        Assert.Equal((expected, 0), (sdk.Calls.Count(static call => call.StartsWith("showFullAd")), Prefs.GetInt("InterAD_GardenTimes")));
        Assert.True(Prefs.HasKey("InterAD_GardenTimes_Watch"));
    }

    static ScriptedSdk BeginFilms(string settings)
    {
        var sdk = new ScriptedSdk { Answers = { ["hasRewardAd"] = true, ["hasFull"] = true, ["getRemoteConfigString"] = settings } };
        VantorSdk.Services = sdk;
        VantorSdk.Init();
        return sdk;
    }
}
