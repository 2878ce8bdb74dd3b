/*
 * Plays the half-weekly passes of the garden and of the island through a whole game run, by
 * setting the clock, earning levels, claiming and comparing what was delivered. Start opens a game
 * on the test's folder at a given UTC time and puts a scripted publisher in place, so a second
 * Start in the same test continues the save of the first. The passes are reached through their
 * static instances, so all steps of a test act on shared state. Tests that count deliveries
 * collect the expected names with PrizesOf while they earn, then compare them with the goods ship
 * or the bring-home data.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

public sealed class ScoredPassTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so the rows of a theory don't
    /// see each other's saves, while several runs within one test do.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    /// <summary>
    /// Read anew on each access, so no test clings to an instance over a restart.
    /// </summary>
    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    public void Dispose() => _folder.Dispose();

    /// <summary>Two passes a week, with half a day before each on which nothing counts.</summary>
    [Theory]
    [InlineData("2027-01-03T11:00", false, 1)] // Sunday
    [InlineData("2027-01-03T12:00", true, 72)]
    [InlineData("2027-01-06T11:00", true, 1)] // Wednesday
    [InlineData("2027-01-06T13:00", false, 11)]
    [InlineData("2027-01-07T00:00", true, 72)]
    [InlineData("2027-01-09T23:00", true, 1)]
    public void DeedsCountInTheirTime(string now, bool counts, int hoursLeft)
    {
        using var game = Start(now);
        // TimeLeft counts to the end of an open pass, and in a pause to the next opening. Sunday
        // 12:00 gives 72 hours, to Wednesday 12:00. Wednesday 13:00 gives 11, to Thursday 00:00,
        // when the second pass opens for 72 hours, to Sunday 00:00.
        Assert.Equal((counts, !counts, hoursLeft), (Pass.IsOpen(), Pass.VerifyForecast(), (int)Math.Round(Pass.TimeLeft().TotalHours)));
    }

    [Fact]
    public void WhatWasEarnedComesOnceAndTheNextPassStartsClean()
    {
        // Names of the goods that must arrive, one entry for each piece, written down at the
        // moment they are earned.
        List<string> owed = [];
        using (var game = Start("2027-01-04T09:00"))
        {
            Reach(3);
            // The second call must deliver nothing, for these prizes stand in the list just once.
            Pass.ReceiveAllUnlockedReward();
            Pass.ReceiveAllUnlockedReward();
            // Plays the publisher's answer to a purchase. The golden row then owes the levels 0 to
            // 2, which were reached before the payment, so they are added by hand. Reach(5) adds
            // the levels 3 and 4 in both rows, since isBuyVip is set by then.
            Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, 438, """{"billingId":438,"goodsList":null}""");
            owed.AddRange(PrizesOf(0, 3, isGolden: true));
            Reach(5);
        }
        using (var game = Start("2027-01-08T09:00"))
        {
            // On Friday the pass of Sunday to Wednesday is over and unsettled, while that of
            // Thursday runs already, so there is something to reclaim and yet no pause.
            Assert.True(Pass.ReclaimReady);
            Assert.False(Pass.VerifyForecast());
            game.Until(static () => !Pass.ReclaimReady);
            // ReclaimReady may fall before the goods are on their way, so the game gets more steps
            // before they are counted.
            game.Step(150);
            // Both sides are sorted, as the order of arrival doesn't matter. A prize that came
            // twice or not at all still fails.
            Assert.Equal(owed.Order(), GoodsShipManager.GetPerfabNameFromGoodsShip().Order());
            Assert.Equal((0, false, 1, false), (Pass.Score, Pass.isBuyVip, Pass.PlusIndex, Pass.TaskFinishedButNotReceived));
        }

        void Reach(int level)
        {
            // Must be read before the loop raises the level. The prizes owed are those from here
            // up to, but without, the target: from 3 to 5 these are the levels 3 and 4.
            int first = Pass.GetLevelByScoreNow();
            for (int i = first; i < level; i++) Pass.ForceFinishLevel();
            owed.AddRange(PrizesOf(first, level, isGolden: false));
            if (Pass.isBuyVip) owed.AddRange(PrizesOf(first, level, isGolden: true));
        }
    }

    /// <summary>In the weeks of the leaves, other prizes are paid. A tick stands on what was given.</summary>
    [Fact]
    public void ClaimedLevelsShowWhatTheyHavePaid()
    {
        string usual, leaves;
        using (var game = Start("2027-01-04T09:00"))
        {
            // The level with index 0 is claimed before the season changes, and that with index 1
            // after it, so one pass has paid from both lists.
            usual = Claim();
            ConsoleCommands.SetDragonPower(100);
            ConsoleCommands.LeafSeason(nameof(LeafActivityType.Winter));
            leaves = Claim();
        }
        using (var game = Start("2027-01-04T10:00"))
        {
            Assert.Equal(["Mystery_Egg_1", "Winter_LeafChest_2"], [usual, leaves]);
            // After the restart the two claimed levels must still name what they paid. The third
            // is unclaimed. Distinct folds the repeats that PrizesOf makes for a prize of several
            // pieces.
            Assert.Equal([usual, leaves, "Premium_1_Root"], PrizesOf(0, 3, isGolden: false).Distinct());
        }

        static string Claim()
        {
            // OnLook comes first, so that the pass takes up the season that holds now, before the
            // level is finished and paid.
            Pass.OnLook();
            Pass.ForceFinishLevel();
            Pass.ReceiveAllUnlockedReward();
            // After the first finished level the level is 1, and its prize has the index 0, hence
            // the minus one.
            return Pass.RewardsOf(Pass.GetLevelByScoreNow() - 1, isGolden: false)[0].name;
        }
    }

    /// <summary>The game stays open, and the leaves are over before the next pass begins.</summary>
    [Fact]
    public void AfterTheLeavesItPaysTheUsualPrizes()
    {
        using var game = Start("2027-01-04T09:00");
        // Copied into an array, because PrizesOf is lazy and would otherwise read the prizes of
        // the later season.
        string[] usual = [.. PrizesOf(0, 5, isGolden: false)];
        ConsoleCommands.SetDragonPower(100);
        ConsoleCommands.LeafSeason(nameof(LeafActivityType.Winter));
        Pass.OnLook();
        Assert.NotEqual(usual, PrizesOf(0, 5, isGolden: false));
        // 35 days are five whole weeks, so it is Monday morning again, in the same half of the
        // week. The season must be updated before the pass is initialized, as the prizes depend on
        // it.
        Clock.Step(TimeSpan.FromDays(35).TotalSeconds);
        LeafActivityManager.UpdateActivityType();
        Pass.Initialize(force: true);
        Assert.Equal(usual, PrizesOf(0, 5, isGolden: false));
    }

    [Fact]
    public void WhoeverComesInTheSecondInWhichTheWeekTurnsLosesNothing()
    {
        using var game = Start("2027-01-08T09:00");
        Pass.ForceFinishLevel();
        // The exact end of the pass that began on Thursday. The server's time is set to the same
        // second, so both clocks agree on the boundary, and the level earned on Friday must still
        // be reported as unclaimed.
        Clock.Set(DateTimeOffset.Parse("2027-01-10T00:00Z"));
        LocalDB.UpdateServerTime(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds());
        Pass.Initialize(force: true);
        Assert.True(Pass.TaskFinishedButNotReceived);
    }

    /// <summary>The publisher may end the passes: the one that runs is settled, and none follows in the other half of the week.</summary>
    [Fact]
    public void AfterTheLastPassThereIsNone()
    {
        // This run still has passes to come, and leaves one unclaimed level behind for the next
        // run to settle.
        using (var game = Start("2027-01-04T09:00")) Pass.ForceFinishLevel();
        using (var game = Start("2027-01-08T09:00", isLast: true))
        {
            game.Until(static () => !Pass.ReclaimReady);
            game.Step(150);
            // Friday lies in the second half of the week, in which a pass would otherwise run. The
            // Tuesday after it shows that the new week brings none either.
            Assert.False(Pass.IsOpen());
        }
        using (var game = Start("2027-01-12T09:00", isLast: true)) Assert.False(Pass.IsOpen());
    }

    /// <summary>A pass that began years ahead is settled when the clock is right again, and another one comes.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyWaitsForTheEndOfAPassThatAWrongClockHasShown(bool isNew)
    {
        List<string> owed = [];
        using (var game = Start("2029-01-02T09:00", isNew: isNew))
        {
            // A newcomer's pass runs only from Begin on, while that of the week is open by the
            // calendar.
            if (isNew) Pass.Begin();
            Pass.ForceFinishLevel();
            owed.AddRange(PrizesOf(0, 1, isGolden: false));
        }
        using (var game = Start("2027-01-05T09:00", isNew: isNew))
        {
            // The end stored in the save lies two years ahead of this clock. Waiting for it would
            // keep ReclaimReady up and the prize back.
            game.Until(static () => !Pass.ReclaimReady);
            game.Step(150);
            Assert.Equal(owed, GoodsShipManager.GetPerfabNameFromGoodsShip());
            // A newcomer is put into the pause before his next pass, while the others are in the
            // pass of this Tuesday at once. Neither may have more than 72 hours before him, which
            // a leftover date of 2029 would break.
            Assert.Equal(isNew, Pass.VerifyForecast());
            Assert.InRange(Pass.TimeLeft().TotalHours, 1, 72);
        }
    }

    /// <summary>Newcomers follow no week: three days, half a day's rest, and the next three.</summary>
    [Fact]
    public void NewcomersBeginWhenTheyLike()
    {
        using var game = Start("2027-01-05T20:00", isNew: true);
        // By the week a pass would be open on this Tuesday evening, but a newcomer has none before
        // Begin. From then on he gets the full 72 hours, not the 16 that are left until Wednesday
        // noon.
        Assert.False(Pass.IsOpen());
        Pass.Begin();
        Assert.Equal((true, 72, CategoryID.LifeFlowers), (Pass.IsOpen(), (int)Math.Round(Pass.TimeLeft().TotalHours), Pass.BattlePassDataGroup!.TargetCategory));

        Pass.ForceFinishLevel();
        // One hour past the end of the 72, which leaves 11 of the 12 hours of rest below.
        Clock.Step(TimeSpan.FromHours(73).TotalSeconds);
        // True while the finished level is unclaimed, false once it is paid.
        Assert.True(Pass.CheckReclaim());
        Pass.ReceiveAllUnlockedReward();
        Assert.False(Pass.CheckReclaim());
        Assert.Equal((false, true, 11), (Pass.IsOpen(), Pass.VerifyForecast(), (int)Math.Round(Pass.TimeLeft().TotalHours)));

        // 85 hours after Begin the rest is over by an hour, so the next pass can start, with no
        // points and another target.
        Clock.Step(TimeSpan.FromHours(12).TotalSeconds);
        Pass.GoOnWithNewcomer();
        Assert.Equal((true, 0, CategoryID.Eggs), (Pass.IsOpen(), Pass.Score, Pass.BattlePassDataGroup!.TargetCategory));
    }

    /// <summary>Who takes over the garden of an older game doesn't get the first passes twice, and stays in the one that he has begun.</summary>
    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 9)]
    public void AnotherGardenDoesNotMakeANewcomer(bool hasBegun, int score)
    {
        using var game = Start("2027-01-05T20:00", isNew: true);
        if (hasBegun) Pass.Begin();
        // The two scores tell the gardens apart: 5 is that of this one, 9 that of the one taken
        // over.
        Prefs.SetInt(Consts.MBP_BPScore, 5);
        // Starts from this game's own data and turns it into that of a player who knows the passes
        // but has no newcomer's mark.
        var there = SaveData_PlayerPrefs.GetSaveDataObject();
        there.DeleteKeyIfExist(SaveData_PlayerPrefs.NumberOf(Consts.MBP_NewPlayerType));
        there.SetValue(SaveData_PlayerPrefs.NumberOf(Consts.MBP_OpenBefore), 1);
        there.SetValue(SaveData_PlayerPrefs.NumberOf(Consts.MBP_BPScore), 9);
        // TakeOver runs before Import, while the local keys still tell whether a pass has begun
        // here. If so, 5 and the newcomer's state survive the import. If not, 9 comes in and he is
        // no newcomer any more.
        MiniBattlePassSystem.TakeOver(there);
        SaveData_PlayerPrefs.Import(there);
        Assert.Equal((score, hasBegun), (Prefs.GetInt(Consts.MBP_BPScore), Pass.IsNewComer));
    }

    /// <summary>The island's pass goes on twice a week, too. What it pays waits at home, also what was forgotten.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachPrizeOfThreePassesOfTheIslandComesOnce(bool isGolden)
    {
        using var game = Start("2027-01-04T09:00");
        Game.CurrentLevel!.Data.EventType = EventTypeID.DemonIsland;
        var pass = IslandBattlePassSystem.Instance;
        pass.LoadIslandBattlePassData();
        pass.UpdateReclaimTime();
        List<string> owed = [];
        // Days since the round before, and levels to reach. The rounds fall on Monday, Thursday
        // and the next Monday, so each lies in a pass of its own.
        foreach (var (later, reached) in (ReadOnlySpan<(double Days, int Levels)>)[(0, 3), (3, 6), (4, 2)])
        {
            Clock.Step(TimeSpan.FromDays(later).TotalSeconds);
            // False in the first round, where nothing has been earned. Later the old pass must be
            // paid before BeginNext, which sets its score and its golden row back.
            if (pass.CheckReclaim())
            {
                pass.ReceiveAllUnlockedReward();
                pass.BeginNext();
            }
            // Nothing of the pass before may leak into the new one, neither points nor the
            // purchase, so the golden row is paid for again in each round.
            Assert.Equal((true, 0, false, false), (pass.IsOpen(), pass.Score, pass.isBuyVip, pass.ReclaimReady));
            if (isGolden) Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, 449, """{"billingId":449,"goodsList":null}""");
            for (int i = 0; i < reached; i++) pass.ForceFinishLevel();
            owed.AddRange(PrizesOf(pass, 0, reached, isGolden: false));
            if (isGolden) owed.AddRange(PrizesOf(pass, 0, reached, isGolden: true));
        }
        // The last pass has no round after it that would settle it. The second call must add
        // nothing.
        for (int i = 0; i < 2; i++) pass.ReceiveAllUnlockedReward();
        Assert.Equal(owed.Order(), QVSaveLoad.LoadBringHomeData()!.m_drawnObjectsData!.Select(static gift => gift.m_prefabName!).Order());
    }

    [Fact]
    public void DeedsOnTheIslandBringPoints()
    {
        using var game = Start("2027-01-04T09:00");
        Game.CurrentLevel!.Data.EventType = EventTypeID.DemonIsland;
        IslandBattlePassSystem.Instance.LoadIslandBattlePassData();
        GameActionHandler.RegisterGain(Match, DrawnObject.CreateInFreeCell("Vuzozuzazed_3")!);
        Assert.Equal(85, IslandBattlePassSystem.Instance.Score);
        // A week later the pass is over. The init state is reset so that the data are loaded again
        // and not kept from before.
        Clock.Step(TimeSpan.FromDays(7).TotalSeconds);
        IslandBattlePassSystem.Instance.ResetDataInitState();
        IslandBattlePassSystem.Instance.LoadIslandBattlePassData();
        Assert.Equal((85, true), (IslandBattlePassSystem.Instance.Score, IslandBattlePassSystem.Instance.ReclaimReady)); // nobody has settled it yet
    }

    /// <summary>In its fourth week it is about luggage.</summary>
    [Fact]
    public void LuggageThatIsOpenedAndMergedBringsPoints()
    {
        using var game = Start("2027-01-25T09:00");
        Game.CurrentLevel!.Data.EventType = EventTypeID.DemonIsland;
        var pass = IslandBattlePassSystem.Instance;
        pass.LoadIslandBattlePassData();
        var chest = DrawnObject.CreateInFreeCell("DI_A_Chest_2")!;
        GameActionHandler.RegisterGain(Match, chest);
        // Merging the chest brings 3 points, and opening it brings 4 more below, so the two deeds
        // are told apart.
        Assert.Equal(3, pass.Score);
        game.Step(60);
        // The tap only brings up the window. It needs some steps before its button can be pressed,
        // and again before the opening has counted.
        chest.TriggerTapBehavior();
        game.Step(60);
        Finger.Press("Open");
        game.Step(60);
        Assert.Equal(3 + 4, pass.Score);
    }

    [Fact]
    public void TwoPassesInARowAreAboutDifferentThings()
    {
        using var game = Start("2027-01-04T09:00");
        var (small, island) = (DataAsset.Load<MiniBattlePassData>()!, DataAsset.Load<IslandBattlePassData>()!);
        AssertVaried(RemoteConfigKey.diamond_battlepass, small.MiniBattlePassPlusDataGroups, small.MiniBattlePassDataGroups);
        AssertVaried(RemoteConfigKey.island_battlepass, island.IslandBattlePassPlusDataGroups, island.IslandBattlePassDataGroups);

        static void AssertVaried(RemoteConfigKey key, params List<BattlePassDataGroup>[] halves)
        {
            // The built-in default is read here, not what the test's publisher answers. It lists
            // the weeks as numbers from 1, separated by commas.
            string[] weeks = $"{RemoteConfigData.DefaultOf(key)!["type"]}".Split(',');
            // The first week is appended so that the step from the last week back to the first is
            // checked, too. With the weeks 1 and 2, the titles run 1a 1b 2a 2b 1a 1b, and no two
            // neighbours may be equal.
            string[] titles = [.. weeks.Append(weeks[0]).SelectMany(week => halves.Select(groups => groups[int.Parse(week) - 1].Key_Title))];
            Assert.DoesNotContain(titles.Zip(titles.Skip(1)), static it => it.First == it.Second);
        }
    }

    /// <summary>He is at home all the time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverAsksAtNoonHearsOfTheNextPass(bool isIsland)
    {
        using var game = Start("2027-01-06T11:00"); // Wednesday
        if (isIsland) Game.CurrentLevel!.Data.EventType = EventTypeID.DemonIsland;
        if (isIsland) IslandBattlePassSystem.Instance.LoadIslandBattlePassData();
        ScoredPass pass = isIsland ? IslandBattlePassSystem.Instance : Pass;
        OfferButton button = isIsland ? CommonUISystem.Instance.mainPanel.IslandBattlePassBtn : CommonUISystem.Instance.mainPanel.MiniBattlePassBtn;
        // Kept before the clock moves, since BattlePassDataGroup names another pass afterwards.
        string last = Terms.Find(pass.BattlePassDataGroup!.Key_Title);
        // From an hour before the end to an hour after it. Nothing initializes the pass in
        // between, so the click itself has to bring it up to date.
        Clock.Step(TimeSpan.FromHours(2).TotalSeconds);
        button.Event_BtnClicked();
        game.Step(60);
        Assert.False(Interface.FindText(last));
        Assert.True(Interface.FindText(Terms.Find(pass.BattlePassDataGroup!.Key_Title)));
    }

    /// <summary>Until then, both halves of a week had the same list.</summary>
    [Fact]
    public void APassOfAnOlderGameEndsAsItHasBegun()
    {
        using var game = Start("2027-01-08T09:00", group: 3);
        // Without this key the running pass counts as one from an older game, and keeps the list
        // that both halves shared.
        Prefs.DeleteKey($"{Consts.MBP_VIPBuy}{ScoredPass.Days}List");
        Pass.Initialize(force: true);
        Assert.Equal((1, CategoryID.Eggs), (Pass.PlusIndex, Pass.BattlePassDataGroup!.TargetCategory));
        // A pass begun here gets the list of its own half. The step of seven days leads back to a
        // second half, so PlusIndex is 1 as before and only the list differs.
        Pass.BeginNext();
        Clock.Step(TimeSpan.FromDays(7).TotalSeconds);
        Pass.BeginNext();
        Assert.Equal((1, GameActionTypeID.Harvest), (Pass.PlusIndex, Pass.BattlePassDataGroup!.GoalType));

        // The index moves on while the key stays as it was, so the key no longer speaks for the
        // pass that runs, and the shared list holds again.
        Prefs.SetInt(Consts.MBP_BPIndex, Prefs.GetInt(Consts.MBP_BPIndex) + 1); // the next one has begun on another machine, with an older game
        Pass.Initialize(force: true);
        Assert.Equal(CategoryID.Eggs, Pass.BattlePassDataGroup!.TargetCategory);
    }

    /// <summary>There, fewer harvests were enough for all prizes.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatWasReachedInAnOlderGameStaysReached(bool isFromOlderGame)
    {
        using var game = Start("2027-01-04T09:00", group: 4);
        if (isFromOlderGame) Prefs.DeleteKey($"{Consts.MBP_VIPBuy}{ScoredPass.Days}List");
        // Enough for the last level by the shared list, but not by that of this half. It is
        // written past the pass, so Initialize has to read it again.
        Prefs.SetInt(Consts.MBP_BPScore, 2400);
        Pass.Initialize(force: true);
        Assert.Equal(isFromOlderGame, Pass.IsFinishAllTaskThisBP);
    }

    /// <summary>The last of his first passes ends while he is at home. That of the week runs already, and would last twice as long.</summary>
    [Fact]
    public void WhoeverHasSetOutIsNotAskedAgain()
    {
        using var game = Start("2027-01-04T09:00", isNew: true);
        ConsoleCommands.SetDragonPower(100);
        Pass.Begin();
        // From Monday 09:00 the steps lead to Thursday 10:00, an hour after the end of the first
        // pass, then to Thursday 22:00, when the rest is over, and then to Sunday 23:00, an hour
        // after the end of the second. The pass of the week has been open since Sunday noon.
        Clock.Step(TimeSpan.FromHours(73).TotalSeconds);
        Pass.CheckReclaim();
        Clock.Step(TimeSpan.FromHours(12).TotalSeconds);
        Pass.GoOnWithNewcomer();
        Clock.Step(TimeSpan.FromHours(73).TotalSeconds);
        CommonUISystem.Instance.mainPanel.MiniBattlePassBtn.Event_BtnClicked();
        game.Step(60);
        Assert.IsType<UIPanel_MiniBattlePass_Notice>(UIManager.GetLastShowingUI());
        Assert.False(Interface.FindText(Terms.Find("UI/Pass/SetOff")));
    }

    /// <summary>For a little dew, the level that was nearly reached counts, too.</summary>
    [Fact]
    public void AMissedLevelCanBeBoughtWhenThePassIsOver()
    {
        using var game = Start("2027-01-04T09:00");
        // A price of its own, so that the button can be found by its label and the purse is sure
        // to end at 10 - 7 = 3.
        MatchObjectDefinition.Definitions[Pass.RewardsOf(0, isGolden: false)[0].name]!.TakeHomeCost = 7;
        Currencies.Credit(CurrencyID.Premium, 10);
        Clock.Step(TimeSpan.FromDays(3).TotalSeconds);
        UIManager.Instance.OpenUIPanel("Prefabs/Plume/GameUI/UIPanel_ReclaimPanel_MiniBP");
        game.Step(60);
        Finger.Press("7");
        Assert.Equal((3, 1), (Currencies.Premium, Pass.GetLevelByScoreNow()));
    }

    /// <summary>Also over restarts. Whoever has earned something sees it again, and so does whoever could still miss something.</summary>
    [Fact]
    public void ThePassShowsItselfOnceADay()
    {
        // The rows share one save and build on each other, so their order matters. On the 7th the
        // third visit shows the pass again because of two new levels. On the 9th the second visit
        // does, with unclaimed prizes and 11 hours left before Sunday 00:00.
        foreach (var (now, levels, isShown) in (ReadOnlySpan<(string, int, bool)>)
            [("2027-01-07T09:00", 0, true), ("2027-01-07T13:00", 0, false), ("2027-01-07T17:00", 2, true), ("2027-01-07T21:00", 0, false),
            ("2027-01-09T09:00", 0, true), ("2027-01-09T13:00", 0, true), ("2027-01-09T17:00", 0, false)])
        {
            using var game = Start(now);
            for (int i = 0; i < levels; i++) Pass.ForceFinishLevel();
            // The time is given as the message, so a failure names its row.
            Assert.True(isShown == MiniBattlePassSystem.ShouldPopup(), now);
            if (!isShown) continue;
            // Opening the panel is what counts as having shown it, so the question must be
            // answered with no right afterwards.
            UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path);
            game.Step(60);
            Assert.False(MiniBattlePassSystem.ShouldPopup());
        }
    }

    [Fact]
    public void NobodyIsShownAPassThatIsEmpty()
    {
        using var game = Start("2027-01-07T09:00");
        while (!Pass.IsFinishAllTaskThisBP) Pass.ForceFinishLevel();
        // All levels are done but not yet claimed, which is still a reason to show the pass.
        // Claiming takes that reason away.
        Assert.True(MiniBattlePassSystem.ShouldPopup());
        Pass.ReceiveAllUnlockedReward();
        Assert.False(MiniBattlePassSystem.ShouldPopup());
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void APassThatShowsItselfNamesNoPrice(bool comesByItself, bool hasPrice)
    {
        using var game = Start("2027-01-04T09:00");
        if (comesByItself) Turns.Ask(Moment.Offer, Open);
        else Open();
        game.Step(300);
        // Found in both cases, which proves that the panel is open, so a missing golden row isn't
        // just a missing window.
        Assert.True(Interface.FindText("Provisions"));
        Assert.Equal(hasPrice, (bool)Interface.FindText("The golden row"));

        static void Open() => UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path);
    }

    /// <param name="group">Which deeds bring points just now.</param>
    [Theory]
    [InlineData(1, Match, "Vuzozuzazed_5", 16)]
    [InlineData(1, Match, "Green_Tree_5", 0)]
    [InlineData(1, Harvest, "Vuzozuzazed_5", 0)]
    [InlineData(2, Match, "Green_Tree_4", 6)]
    [InlineData(4, Harvest, "Vuzozuzazed_3", 14)]
    public void TheFartherUpAThingTheMorePoints(int group, GameActionTypeID deed, string thing, int points)
    {
        using var game = Start("2027-01-04T09:00", group);
        // Kind and deed must both fit the group: in group 1 a merged tree brings nothing, and
        // neither does a harvest of the right kind.
        GameActionHandler.RegisterGain(deed, DrawnObject.CreateInFreeCell(thing)!);
        Assert.Equal(points, Pass.Score);
    }

    /// <summary>Bramblings go on harvesting while the player reads.</summary>
    [Theory]
    [InlineData(false, false, 1, true)]
    [InlineData(true, false, 0, false)]
    [InlineData(false, true, 1, false)]
    public void StarsBurstOverNoWindow(bool isOpenBefore, bool isOpenedMeanwhile, int flights, bool bursts)
    {
        using var game = Start("2027-01-04T09:00");
        if (isOpenBefore) Open();
        GameActionHandler.RegisterGain(Match, DrawnObject.CreateInFreeCell("Vuzozuzazed_1")!);
        var top = UIManager.GetUIParent(UILayer.MostTop);
        // Counted before any step, so it tells whether a flight set out at all. With a window open
        // before, none does.
        Assert.Equal(flights, top.Children.Count(static it => it.Name == "CollectFlight"));
        if (isOpenedMeanwhile) Open();
        bool hasBurst = false;
        for (int i = 0; i < 120; i++)
        {
            // Looks after every single step, for a burst may be gone again by the end of the 120.
            game.Step(1);
            hasBurst |= top.GetAll<UIEffect>().Any();
        }
        // The points count in all three cases, whatever becomes of the stars.
        Assert.Equal((bursts, true), (hasBurst, Pass.Score > 0));

        static void Open() => UIManager.Instance.OpenUIPanel(UIPanel_BuyMiniBP_Tips.Path);
    }

    /// <summary>A player with some pluck, on a day by the server's clock.</summary>
    GameRun Start(string now, int group = 1, bool isNew = false, bool isLast = false)
    {
        var game = new GameRun(_folder.Path);
        // Set before Enter, so that the game already loads at this time. The Z makes it UTC.
        Clock.Set(DateTimeOffset.Parse($"{now}Z"));
        game.Enter();
        // Must stand before the pass is initialized, since its answer decides the group and
        // whether passes go on.
        VantorSdk.Services = new Publisher(group, isLast);
        VantorSdk.Init();
        LocalDB.UpdateServerTime(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds());
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        Prefs.SetInt(Consts.MBP_UnlockBefore, 1);
        Prefs.SetInt(Consts.BP_NewSeasonTip, 1); // the pass of the month would introduce itself first
        // Marks an experienced player, but just on a save that has no such mark yet, so a later
        // Start doesn't overwrite what the first run has stored.
        if (!isNew && !Prefs.HasKey(Consts.MBP_OpenBefore))
        {
            Prefs.SetInt(Consts.MBP_OpenBefore, 1);
            Prefs.SetInt(Consts.MBP_NewPlayerType, 2);
        }
        // Forced, as the time, the publisher's answer and the keys above have changed since the
        // game was entered.
        Pass.Initialize(force: true);
        CommonUISystem.Instance.mainPanel.MiniBattlePassBtn.OnPlaceReady();
        return game;
    }

    static IEnumerable<string> PrizesOf(int first, int end, bool isGolden) => PrizesOf(Pass, first, end, isGolden);

    /// <summary>
    /// The end is exclusive, and a prize of two pieces yields its name twice. The result is lazy:
    /// it reads the prizes when it is enumerated, not when it is called.
    /// </summary>
    static IEnumerable<string> PrizesOf(ScoredPass pass, int first, int end, bool isGolden) => Enumerable.Range(first, end - first)
        .SelectMany(level => pass.RewardsOf(level, isGolden)).SelectMany(static prize => Enumerable.Repeat(prize.name, prize.count));

    /// <summary>Opens the pass, and knows nothing else.</summary>
    sealed class Publisher(int group, bool isLast) : IPublisherSdk
    {
        public object? Call(string method, params object?[] arguments)
        {
            // Matches a call with this key as its sole argument. State 2 stands for the last pass,
            // 1 for passes that go on.
            if (arguments is ["diamond_battlepass"])
                return $$"""{"state":"{{(isLast ? 2 : 1)}}","unlock_power":16,"open_power":24,"start_time":"20220703","type":"{{group}}","plus":"1"}""";
            // Anything else gets a neutral answer of the type that the method's name suggests:
            // false, 0 or an empty text.
            return method.StartsWith("is") || method.StartsWith("has") ? false : method.EndsWith("Int") ? 0 : "";
        }
    }
}
