namespace Corvalis.Brambleton.Tests;

/// <summary>A challenge runs against its clock, and more time can be bought.</summary>
public sealed class ChallengeTests : IDisposable
{
    const int Second = 60;

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheClockStandsStillWhileTheBoardDoes()
    {
        using var game = Open(seconds: 100);
        game.Step(5 * Second);
        Assert.Equal(95, ChallengeLevelController.TimeLeftInSeconds, tolerance: .1f);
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
        ChallengeLevelController.OnExtraTimePurchased();
        UIManager.Instance.CloseUIPanel(offer);
        game.Step(Second);
        Assert.InRange(ChallengeLevelController.TimeLeftInSeconds, 58, 60);
        ChallengeLevelController.OnExtraTimeCancelled();
        Assert.Equal(LevelStateID.Playing, Game.CurrentLevel!.State);

        ChallengeLevelController.AwardMoreTime(-ChallengeLevelController.TimeLeftInSeconds);
        UntilOffered(game).GoBack();
        Assert.Equal(LevelStateID.Resetting, Game.CurrentLevel.State);
    }

    [Fact]
    public void NobodyPlaysOnWithoutAClock()
    {
        using var game = Open(seconds: 1);
        UntilOffered(game);
        UIManager.Instance.CloseAllUI();
        UntilOffered(game);
    }

    [Fact]
    public void TheFirstTimeIsAGiftAndThenPricesRise()
    {
        using var game = Open(seconds: 100);
        Currencies.Credit(CurrencyID.Premium, 400);
        Game.CurrentLevel!.Data.TimesWon = 1;
        int[] prices = [.. Enumerable.Range(0, 5).Select(static _ =>
        {
            int before = Currencies.GetCurrencyAmount(CurrencyID.Premium);
            ChallengeLevelController.OnExtraTimePurchased();
            return before - Currencies.GetCurrencyAmount(CurrencyID.Premium);
        })];
        Assert.Equal([0, 50, 100, 200, 0], prices);
        Assert.Equal(4, Game.CurrentLevel.Data.TimesExitedWithoutEnd); // whoever leaves now pays more tea for the way back
        Assert.Equal(100 + 4 * 60, ChallengeLevelController.TimeLeftInSeconds, tolerance: .1f);
    }

    [Fact]
    public void WhatWasLeftAndBoughtIsThereTheNextTime()
    {
        using (var game = Open(seconds: 100))
        {
            ChallengeLevelController.OnExtraTimePurchased();
            ChallengeLevelController.OnExtraTimePurchased();
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var later = Open(seconds: 100);
        Assert.Equal((220, 1), (MathF.Round(ChallengeLevelController.TimeLeftInSeconds), ChallengeLevelController.NumPurchasesMade));
        Game.CurrentLevel!.Data.TimesWon = 1;
        Assert.Equal(100, ChallengeLevelController.GetTimeBoostCost());
    }

    /// <summary>Whoever wins it and never comes to choose gets what he could have had.</summary>
    [Fact]
    public void TheFirstPrizeComesTwiceAlsoToWhoIsCutOff()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        var first = LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE];
        Assert.Equal(2, BringHomeOffer.TakeRest(first).Count());
        first.TimesWon = 1;
        Assert.Single(BringHomeOffer.TakeRest(first));
    }

    /// <summary>The game ends before the win is counted, and the player goes on elsewhere, where nobody knows of that level.</summary>
    [Fact]
    public void APrizeThatWasTakenIsNotWonAgainOnAnotherMachine()
    {
        QVSyncObject memory;
        using (var game = Open(seconds: 100))
        {
            Game.CurrentLevel!.Data.GetChallengeV2Data()!.Reward = MatchObjectDefinition.Definitions["a"];
            UIManager.Show(Component_Plume_ChallengeVictory.Path);
            game.Step(Second);
            Find(Component_Plume_ChallengeVictory.Path)!.GoBack();
            Assert.Equal((0, 1), (Game.CurrentLevel.Data.TimesWon, QVSaveLoad.LoadBringHomeData()?.m_drawnObjectsData?.Count));
            memory = TownMemory.Collect();
        }
        using var elsewhere = new TemporaryFolder();
        using var later = Open(seconds: 100, elsewhere);
        TownMemory.TakeOver(memory);
        Assert.Equal(ChallengeLevelDifficultyID.Level2, Game.CurrentLevel!.Data.GetChallengeV2Data()!.Difficulty);
    }

    [Fact]
    public void WhoeverLooksForAClockIsLedToOneThatHeHasntBeaten()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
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
        UIManager.Show(Modal_Settings.Path);
        game.Step(Second);
        UberShopSystem.OpenPremiumShop();
        game.Step(Second);
        Assert.Equal(UberShopSystem.Dew, UberShopSystem.currentTabIndex);
        UIManager.Instance.CloseAllUI();
        game.Step(Second);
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
        ConsoleCommands.SetTimeLeft(60);
        run.Until(static () => TomeTip.AnyTutorialShowing);
        float left = ChallengeLevelController.TimeLeftInSeconds;
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true);
        run.Until(() => Find(Modal_ChallengeShopTutorial.Path));
        Find(Modal_ChallengeShopTutorial.Path)!.GoBack();
        run.Until(static () => UberShopSystem.IsAnyShopShowing);
        var offer = Component_Plume_ShopMenu.GetOffers(ShopButtonID.ChestShop)[0];
        Currencies.Credit(offer.CurrencyType, offer.GetCurrentCost());
        new ShopPurchase(offer).Event_Pressed();
        run.Step(5 * Second);
        Assert.Equal(left, ChallengeLevelController.TimeLeftInSeconds);

        int before = DrawnObject.GetDefObject(offer.PrefabName)?.Count ?? 0;
        UberShopSystem.uberShop!.GoBack();
        run.Until(static () => Find(FullScreenGoodsShip.Path));
        run.Until(static () => !UIManager.HasUI);
        run.Step(5 * Second);
        Assert.Equal((before + 1, false), (DrawnObject.GetDefObject(offer.PrefabName)!.Count, ChallengeLevelController.IsShopTutorialRunning));
        Assert.InRange(ChallengeLevelController.TimeLeftInSeconds, left - 10, left - 3);
    }

    static PopupUIBase? Find(string path) => UIManager.GetUIByPrefabName(path) is var panel && panel && panel.isShowUI ? panel : null;

    static PopupUIBase UntilOffered(HeadlessGame game)
    {
        for (int i = 0; i < 5 * Second; i++)
        {
            game.Step();
            if (UIManager.GetUIByPrefabName(Component_Plume_ModalBuyTime.Path) is var offer && offer) return offer;
        }
        throw new InvalidOperationException("Nobody offers more time.");
    }

    HeadlessGame Open(float seconds, TemporaryFolder? folder = null)
    {
        var game = new HeadlessGame("aa...\n..a..", (folder ?? _folder).Path);
        Game.CurrentLevel!.Data.IsChallenge = true;
        ChallengeLevelController.Init(seconds);
        return game;
    }
}
