/*
 * Checks how the clock of a challenge runs, stops and is saved, how more time is offered, bought
 * or refused, and which prizes and shops belong to it. Tests of a single rule get a small board
 * from Open, which turns the level into a challenge and starts ChallengeLevelController;
 * UntilOffered then steps until the clock has run out and the offer stands. Tests that travel
 * between real levels or start again from disk use GameRun, with Win as the short way to the
 * choice of prizes. The folder lives for one test case, so a second game in the same test finds
 * what the first has saved.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A challenge runs against its clock, and more time can be bought.</summary>
public sealed class ChallengeTests : IDisposable
{
    /// <summary>
    /// Frames in a second: 5 * Second steps bring a clock of 100 down to 95.
    /// </summary>
    const int Second = 60;

    /// <summary>
    /// xUnit builds a new instance for each case, so no case sees the saves of another. The games
    /// are disposed inside the test methods and so before the folder.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheClockStandsStillWhileTheBoardDoes()
    {
        using var game = Open(seconds: 100);
        game.Step(5 * Second);
        Assert.Equal(95, ChallengeLevelController.TimeLeftInSeconds, tolerance: .1f);
        // While this panel is open, another five seconds of frames must leave the clock at 95.
        UIManager.Show(Modal_Settings.Path);
        game.Step(5 * Second);
        Assert.Equal(95, ChallengeLevelController.TimeLeftInSeconds, tolerance: .1f);
    }

    [Fact]
    public void WhenTimeIsUpThePlayerBuysMoreOrBeginsAnew()
    {
        using var game = Open(seconds: 1);
        var offer = UntilOffered(game);
        Assert.Equal(0, ChallengeLevelController.TimeLeftInSeconds);
        // The time is bought before the offer is closed. Closing it with the clock still at zero
        // would bring the offer back.
        ChallengeLevelController.OnExtraTimePurchased();
        UIManager.Instance.CloseUIPanel(offer);
        game.Step(Second);
        Assert.InRange(ChallengeLevelController.TimeLeftInSeconds, 58, 60);
        // A refusal that comes when there is time again must change nothing, so the level is still
        // being played.
        ChallengeLevelController.OnExtraTimeCancelled();
        Assert.Equal(LevelStateID.Playing, Game.CurrentLevel!.State);

        // A negative award takes away exactly what is left, so the clock is at zero again without
        // a minute of waiting.
        ChallengeLevelController.AwardMoreTime(-ChallengeLevelController.TimeLeftInSeconds);
        UntilOffered(game).GoBack();
        Assert.Equal(LevelStateID.Resetting, Game.CurrentLevel.State);
        game.Step(2 * Second);
        Assert.True((bool)Interface.FindText(Terms.Find("UI/Challenge/Lost")));
        Assert.Equal(LevelStateID.Resetting, Game.CurrentLevel.State); // he can read it
    }

    /// <summary>The bell may ring in the middle of a merge: a tap is on its way then, or the next thing is dragged.</summary>
    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(18, 0, false)]
    [InlineData(Second, 300, false)]
    [InlineData(Second, 0, true)]
    public void OnlyWhoMeansItRefusesMoreTime(int framesUntilPress, float way, bool isMeant)
    {
        Vector2 besideTheWindow = new(100, 540);

        using var game = Open(seconds: 1);
        UntilOffered(game);
        // Presses after 0 and 18 frames come too early to be meant. After a full second a press
        // that travels 300 is a drag and doesn't count either; only the one that stays in place
        // refuses.
        game.Step(framesUntilPress);
        Input.Press(besideTheWindow);
        game.Step(5);
        Input.Move(besideTheWindow + new Vector2(0, way));
        game.Step(5);
        Input.Release(Input.Pointer);
        game.Step(Second);
        Assert.Equal(isMeant ? LevelStateID.Resetting : LevelStateID.Playing, Game.CurrentLevel!.State);
    }

    /// <summary>Nor does Escape, if he has struck it for something else.</summary>
    [Fact]
    public void EscapeRefusesOnlyWhatHeHasSeen()
    {
        using var game = Open(seconds: 1);
        UntilOffered(game);
        // Ten frames are too few for him to have seen the offer. The second press comes 70 frames
        // after it appeared and counts.
        game.Step(10);
        AndroidBackPathItem.AndroidBackButtonPressed();
        Assert.Equal(LevelStateID.Playing, Game.CurrentLevel!.State);
        game.Step(Second);
        AndroidBackPathItem.AndroidBackButtonPressed();
        Assert.Equal(LevelStateID.Resetting, Game.CurrentLevel.State);
    }

    /// <summary>Not below the button with which he answers.</summary>
    [Fact]
    public void WhatHeHoldsThenLiesWhereHeLetsItGo()
    {
        using var game = Open(seconds: 1);
        // Rows count from the bottom, so this picks up the single piece in the lower row.
        game.Press((2, 0));
        game.Step(5);
        game.Move((4, 0));
        UntilOffered(game);
        game.Lift((4, 0));
        // The pointer goes on to the other end after he has let go. The piece must stay at (4, 0),
        // the last cell of the lower row, and not follow.
        game.Move((0, 0));
        game.Step(Second);
        UIManager.Instance.CloseAllUI();
        game.Step(Second);
        Assert.Equal("aa...\n....a", game.Board);
    }

    /// <summary>As it falls, it may win. He still sees the question for a moment, and buys nothing with it.</summary>
    [Fact]
    public void NobodyPaysForTimeOnceHeHasWon()
    {
        using var game = Open(seconds: 1);
        (Game.CurrentLevel!.Data.LevelCompletion_PrefabName, Game.CurrentLevel.Data.LevelCompletion_PrefabAmount) = ("b", 1);
        // The level is now won by one "b". The piece picked up here is the third "a"; moved up to
        // (2, 1) it lies beside the other two, and their merge makes the "b".
        game.Press((2, 0));
        game.Step(5);
        game.Move((2, 1));
        // The offer appears while he still holds the piece, so the winning merge happens behind
        // it.
        UntilOffered(game);
        game.Lift((2, 1));
        game.Step(Second);
        Assert.Equal(LevelStateID.Complete, Game.CurrentLevel.State);
        // The purchase comes after the win and must add nothing: the clock stays at zero.
        ChallengeLevelController.OnExtraTimePurchased();
        Assert.Equal(0, ChallengeLevelController.TimeLeftInSeconds);
    }

    [Fact]
    public void NobodyPlaysOnWithoutAClock()
    {
        using var game = Open(seconds: 1);
        UntilOffered(game);
        // Closes the offer without buying or refusing. It has to come back, and UntilOffered
        // throws if it doesn't.
        UIManager.Instance.CloseAllUI();
        UntilOffered(game);
    }

    [Fact]
    public void TheFirstTimeIsAGiftAndThenPricesRise()
    {
        using var game = Open(seconds: 100);
        Currencies.Credit(CurrencyID.Premium, 400);
        Game.CurrentLevel!.Data.TimesWon = 1;
        // Each price is measured as the fall in premium currency around one purchase, so a
        // purchase that doesn't take place shows as 0.
        int[] prices = [.. Enumerable.Range(0, 5).Select(static _ =>
        {
            int before = Currencies.GetCurrencyAmount(CurrencyID.Premium);
            ChallengeLevelController.OnExtraTimePurchased();
            return before - Currencies.GetCurrencyAmount(CurrencyID.Premium);
        })];
        // The two zeros differ. The first is the gift, which adds its minute; the last is a
        // purchase that isn't made, as the clock below has gained four minutes and not five: 100 +
        // 4 * 60 = 340.
        Assert.Equal([0, 50, 100, 200, 0], prices);
        Assert.Equal(4, Game.CurrentLevel.Data.TimesExitedWithoutEnd); // whoever leaves now pays more tea for the way back
        Assert.Equal(100 + 4 * 60, ChallengeLevelController.TimeLeftInSeconds, tolerance: .1f);
    }

    [Fact]
    public void WhatWasLeftAndBoughtIsThereTheNextTime()
    {
        using (var game = Open(seconds: 100))
        {
            game.Step(5 * Second);
            ChallengeLevelController.OnExtraTimePurchased();
            ChallengeLevelController.OnExtraTimePurchased();
            Assert.Equal(5, ChallengeLevelController.TotalTimeTaken, tolerance: .1f);
            // Saved and flushed while the game still runs, so that the next one finds it on disk.
            QVSaveLoad.SaveLevel(Game.CurrentLevel!);
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        // Open starts the clock with 100 again, but what was saved has to win: 100 - 5 + 2 * 60 =
        // 215. Only one of the two purchases is counted, since the first was a gift.
        using var later = Open(seconds: 100);
        Assert.Equal((215, 1), (MathF.Round(ChallengeLevelController.TimeLeftInSeconds), ChallengeLevelController.NumPurchasesMade));
        Assert.Equal(5, ChallengeLevelController.TotalTimeTaken, tolerance: .1f);
        Game.CurrentLevel!.Data.TimesWon = 1;
        // After the gift and the one for 50, the third costs 100, so the row of prices goes on
        // after a restart.
        Assert.Equal(100, ChallengeLevelController.GetTimeBoostCost());
    }

    /// <summary>He leaves with little time, and hears what the way back costs. The card, and what is said on arriving, promise no more than that time.</summary>
    [Fact]
    public void WhoeverGoesOnReadsHowMuchTimeIsLeft()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        var played = LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE];
        GoThere();
        run.Step(10 * Second);
        UIManager.Instance.CloseAllUI();
        // Little time and no energy are set just before he asks to leave, so the way back has a
        // price to describe.
        ConsoleCommands.SetTimeLeft(20);
        Currencies.SetCurrencyAmount(CurrencyID.Energy, 0, allowOverflowOfCap: false);
        InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
        run.Step(Second);
        Assert.True(Interface.FindText(Component_Plume_ModalLevelOptions.DescribeWayBack($"{Game.Place.Leaving}/Desc")));
        ((Modal_ChallengeExit)UIManager.GetLastShowingUI()!).Leave();
        run.Until(static () => Game.IsChangingScenes);
        // Taken as text once he is on his way out, so it is the time he leaves with. The card at
        // home and the greeting on his return are both searched for this very string.
        string left = UIGlobal.GetFormatTime((long)ChallengeLevelController.TimeLeftInSeconds);
        run.Until(static () => Game.IsPlayable && Game.InHomeCampArea);
        UIManager.Show(new LevelInfoModalDialogDefinition(played));
        run.Step(Second);
        Assert.True(Interface.FindText(Terms.Join("{0} {1}", Terms.Find("Script/Time Limit"), left).ToString()));
        Assert.True(Interface.FindText(Terms.Find("Script/Level_Continue")));
        GoThere();
        run.Until(() => Interface.FindText(left));

        // Waits for the right level as well as for a playable one, because home is playable too.
        void GoThere()
        {
            Game.LoadLevel(played.LevelID);
            run.Until(() => Game.IsPlayable && Game.CurrentLevelID == played.LevelID);
        }
    }

    /// <summary>Whoever wins it and never comes to choose gets what he could have had.</summary>
    [Fact]
    public void TheFirstPrizeComesTwiceAlsoToWhoIsCutOff()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        var first = LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE];
        // Before the first win there are two things to hand over, and after it just one. So the
        // win may only be noted once the rest has been taken.
        Assert.Equal(2, BringHomeOffer.TakeRest(first).Count());
        first.TimesWon = 1;
        Assert.Single(BringHomeOffer.TakeRest(first));
    }

    /// <summary>The game is killed as soon as he has taken his prize.</summary>
    [Fact]
    public void EachOfThreeWinsHasItsOwnPrizeWhereverThePlugIsPulled()
    {
        var plug = new PulledPlug(_folder);
        List<string> expected = [], taken = [];
        using (var run = new GameRun(_folder.Path))
        {
            run.Enter();
            string played = Consts.LEVEL_START_4_CHALLENGE;
            for (int wins = 1; wins <= LevelManager.WinsOfChallenge; wins++)
            {
                Game.LoadLevel(played);
                run.Until(() => Game.IsPlayable && Game.CurrentLevelID == played);
                var level = Game.CurrentLevel!;
                // Read before the win, and counted from zero: the first win takes reward 0.
                expected.Add(level.Data.GetChallengeReward(wins - 1)!.PrefabName);
                Win(run).GoBack();
                // Pulled right after the prize is taken and before he is home. Each pull leaves a
                // disk in plug.Left, and the games below start from these.
                plug.Pull();
                taken.AddRange(QVSaveLoad.LoadBringHomeData()!.m_drawnObjectsData!.Select(static it => it.m_prefabName!));
                run.Until(static () => Game.InHomeCampArea && Game.IsPlayable);
                Assert.Equal(wins, level.Data.TimesWon);
            }
        }
        Assert.Equal(expected, taken);
        foreach (var (i, disk) in plug.Left.Index())
        {
            using var run = new GameRun(disk);
            run.Enter();
            string played = Consts.LEVEL_START_4_CHALLENGE;
            // Disk 0 was left after the first win and must know of one, and so on. The level that
            // was won must have no saved board left, or he would go on in a game that is over.
            Assert.Equal((i + 1, false), (LevelDataManager.LevelData[played].TimesWon, QVSaveLoad.HasGameData(played)));
        }
    }

    /// <summary>Where the first one stood for free, the next one asks, and is paid once.</summary>
    [Fact]
    public void ASecondPrizeForDewIsOnlyBoughtByWhoMeansIt()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        // One win is already noted, so the second prize is no longer free.
        LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE].TimesWon = 1;
        Game.LoadLevel(Consts.LEVEL_START_4_CHALLENGE);
        run.Until(static () => Game.IsPlayable && Game.CurrentLevelID == Consts.LEVEL_START_4_CHALLENGE);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 17, allowOverflowOfCap: true);
        var offer = Win(run);
        foreach (bool means in new[] { false, true })
        {
            // In the second round this proves that going back from the question cost nothing.
            Assert.Equal(17, Currencies.Premium);
            offer.SceneObject.GetAll<UIPrice>().Single().Button.Tapped!();
            run.Step(Second);
            var question = (Component_Plume_ModalConfirmPurchase)UIManager.GetLastShowingUI()!;
            if (means) question.SceneObject.GetAll<UIPrice>().Single().Button.Tapped!();
            else question.GoBack();
            run.Step(Second);
        }
        // Of 17 there are 2 left, so 15 were paid, and only once. Both the prize and the bought
        // one are on their way home.
        Assert.Equal((2, 2), (Currencies.Premium, QVSaveLoad.LoadBringHomeData()!.m_drawnObjectsData!.Count));
    }

    [Fact]
    public void WhoeverLooksForAClockIsLedToOneThatHeHasntBeaten()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        // No challenge is offered until the ordinary level has been won, and none once the
        // challenge itself has been won a single time.
        Assert.Null(LevelManager.OpenChallenge);
        LevelDataManager.LevelData[LevelManager.FormOf(Consts.LEVEL_START_4)].TimesWon = 1;
        Assert.Equal(Consts.LEVEL_START_4_CHALLENGE, LevelManager.OpenChallenge?.showLevelID);
        LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE].TimesWon = 1;
        Assert.Null(LevelManager.OpenChallenge);
    }

    /// <summary>The shop of a challenge opens on its cases, but not for whoever wants dew, even if a panel has to go first.</summary>
    [Fact]
    public void WhoeverAsksForDewIsLedToIt()
    {
        using var game = Open(seconds: 100);
        // Stands in the way on purpose: the wish for dew has to survive until this panel is gone.
        UIManager.Show(Modal_Settings.Path);
        game.Step(Second);
        UberShopSystem.OpenPremiumShop();
        game.Step(Second);
        Assert.Equal(UberShopSystem.Dew, UberShopSystem.currentTabIndex);
        UIManager.Instance.CloseAllUI();
        game.Step(Second);
        // Opened without a wish, the same shop shows the cases. So the tab found above was chosen
        // and isn't just the first one.
        UberShopSystem.OpenUberShop();
        game.Step(Second);
        Assert.Equal(UberShopSystem.Cases, UberShopSystem.currentTabIndex);
    }

    /// <summary>What he buys there lies on the board of the challenge. While he looks around, no time goes by.</summary>
    [Fact]
    public void WhoRunsShortOfTimeIsLedToTheShopOnce()
    {
        using var run = new GameRun(_folder.Path);
        Assert.True(Game.Open("Level_2_1B_Challenge"));
        run.Step(5 * Second); // the level says what it wants
        UIManager.Instance.CloseAllUI();
        run.Until(static () => TomeTip.AnyTutorialShowing);
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true);
        run.Step(8 * Second); // three, two, one, go
        Assert.False(ChallengeLevelController.IsShopTutorialRunning);
        Input.Press(Screen.Middle); // he is in the middle of something
        run.Step(3);
        Input.Release(Screen.Middle);
        run.Step(3);
        // Sets the clock low instead of waiting. The hint hadn't come before, so this is what
        // calls it.
        ConsoleCommands.SetTimeLeft(30);
        run.Until(static () => TomeTip.AnyTutorialShowing);
        // Kept to be compared without tolerance: not one frame of the hint, the shop or the
        // purchase may run on the clock.
        float left = ChallengeLevelController.TimeLeftInSeconds;
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true);
        run.Until(() => Find(Modal_ChallengeShopTutorial.Path));
        Find(Modal_ChallengeShopTutorial.Path)!.GoBack();
        run.Until(static () => UberShopSystem.IsAnyShopShowing);
        var offer = Component_Plume_ShopMenu.GetOffers(ShopButtonID.ChestShop)[0];
        // Gives him exactly what the offer costs, whatever he had before.
        Currencies.Credit(offer.CurrencyType, offer.GetCurrentCost());
        new ShopPurchase(offer).Event_Pressed();
        run.Step(5 * Second);
        Assert.Equal(left, ChallengeLevelController.TimeLeftInSeconds);

        // Counted after the purchase but before the shop is closed, as the goods only arrive by
        // ship afterwards. None may be there yet, hence the fallback to 0.
        int before = DrawnObject.GetDefObject(offer.PrefabName)?.Count ?? 0;
        UberShopSystem.uberShop!.GoBack();
        run.Until(static () => Find(FullScreenGoodsShip.Path));
        run.Until(static () => !UIManager.HasUI);
        run.Step(5 * Second);
        Assert.Equal((before + 1, false), (DrawnObject.GetDefObject(offer.PrefabName)!.Count, ChallengeLevelController.IsShopTutorialRunning));
        // The clock runs again after the delivery: at least three seconds have gone, but no more
        // than ten.
        Assert.InRange(ChallengeLevelController.TimeLeftInSeconds, left - 10, left - 3);
    }

    /// <summary>
    /// A panel can exist without being shown, so both are checked, and a hidden one counts as null.
    /// </summary>
    static PopupUIBase? Find(string path) => UIManager.GetUIByPrefabName(path) is var panel && panel && panel.isShowUI ? panel : null;

    /// <returns>What offers him his prize.</returns>
    static PopupUIBase Win(GameRun run)
    {
        Game.LevelCompleted();
        // The condition also acts: while waiting, it dismisses the panel of the completed level,
        // behind which the choice of prizes would not come up.
        run.Until(static () =>
        {
            if (CommonUISystem.uiPanel_LevelComplete is var win && win) win.GoBack();
            return Find(Component_Plume_ChallengeVictory.Path);
        });
        return Find(Component_Plume_ChallengeVictory.Path)!;
    }

    static PopupUIBase UntilOffered(HeadlessGame game)
    {
        // Steps 300 frames at most, so the clock has to be nearly empty when this is called.
        // Throwing makes a missing offer fail the test by itself.
        for (int i = 0; i < 5 * Second; i++)
        {
            game.Step();
            if (UIManager.GetUIByPrefabName(Component_Plume_ModalBuyTime.Path) is var offer && offer) return offer;
        }
        throw new InvalidOperationException("Nobody offers more time.");
    }

    HeadlessGame Open(float seconds, TemporaryFolder? folder = null)
    {
        // Three of a kind with two already side by side, so that moving the third is enough for a
        // merge.
        var game = new HeadlessGame("aa...\n..a..", (folder ?? _folder).Path);
        Game.CurrentLevel!.Data.IsChallenge = true;
        ChallengeLevelController.Init(seconds);
        return game;
    }
}
