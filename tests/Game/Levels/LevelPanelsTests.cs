/*
 * Checks the panels, cards and buttons around a level by changing game state and then reading the
 * interface back. The clock test builds a bare HeadlessGame; the others start a GameRun on the
 * temporary folder, call Enter and then mark levels as won or fill the inventory. Where a panel is
 * read, the game is stepped first, because the interface catches up over several frames. xUnit
 * makes a new instance for each test case, so the folder, and the progress saved in it, isn't
 * shared between cases.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What stands around a level: its clock, what waits at home, and the way home as a list.</summary>
public sealed class LevelPanelsTests : IDisposable
{
    const string Played = "Level_2_3B";

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// A quarter of the 100 seconds set below is 25, and the bound is strict: 24 offers more time,
    /// 25 doesn't. 59.9 reads as 59s because the fraction is cut off, not rounded.
    /// </summary>
    [Theory]
    [InlineData(24, true, "24s")]
    [InlineData(25, false, "25s")]
    [InlineData(61, false, "1m 1s")]
    [InlineData(59.9f, false, "59s")]
    [InlineData(-1, true, "0s")]
    public void ALevelsClockOffersMoreInItsLastQuarter(float seconds, bool offersMore, string shown)
    {
        using var game = new HeadlessGame("...");
        LanguageManager.SelectStartupLanguage();
        Game.CurrentLevel!.Data.IsChallenge = true;
        var clock = new Component_Plume_LevelTimer();
        clock.SetTimerValue(seconds, 100, isPaused: false);
        clock.OnTimerClicked();
        game.Step(2);
        // A tap opens a panel only while time can be bought, so both flags must equal offersMore.
        // The test itself raises -1 to 0 before formatting.
        Assert.Equal((offersMore, offersMore, shown),
            (clock.isBuyTimeActive, UIManager.HasUI, Component_Plume_LevelTimer.FormatTimeSpan(Math.Max(0, seconds))));
    }

    [Fact]
    public void ALevelNeedsAsManyWinsForItsRegularsAsItSays()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        var level = LevelDataManager.LevelData["Level_1_4"];
        // Each round reads WinsToNextReward afresh, so the rewards needn't lie equally far apart.
        // If it says 3, the promise falls 3, 2, 1 and the wins return 0, 0 and 1 rewards.
        for (int reward = 0; reward < 4; reward++)
            for (int promised = level.WinsToNextReward; promised > 0; promised--)
            {
                Assert.Equal(promised, level.WinsToNextReward);
                Assert.Equal(promised == 1 ? 1 : 0, level.CountWin(points: 1, seconds: 1).Count);
                // CountWin has already raised TimesWon here, so 1 means the very first win, which
                // names a reward even if the regular one is still some wins away.
                Assert.Equal(promised == 1 || level.TimesWon == 1, level.RewardPrefabNameEarned != ""); // what he hears of at home
            }
    }

    [Fact]
    public void WhereAChallengeStandsTheStarsOfItsLevelAreStillShown()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        var level = LevelDataManager.LevelData["Level_2_1B"];
        (level.TimesWon, level.MaxStarsAchieved) = (1, 2);
        // The lookup uses the index of the level just marked as won, yet has to return a
        // challenge. The assertion checks that as well, or the stars would prove nothing about
        // challenges.
        var challenge = LevelManager.GetActiveLevelData(level.LevelIndex)!;
        UIManager.Show(new LevelInfoModalDialogDefinition(challenge));
        run.Step(30);
        var card = UIManager.GetUIByPrefabName(LevelInfoModalDialogDefinition.Path)!;
        Assert.Equal((true, 2), (challenge.IsChallenge, card.SceneObject.GetAll<UIStars>().Single().Won));
    }

    /// <summary>The shop is one tap away from the hill.</summary>
    [Fact]
    public void WhoeverComesBackToTheHillFindsItsLevels()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        LevelManager.ShowLevelPanel(null);
        run.Step(200);
        var hill = UIManager.GetLastShowingUI()!;
        int levels = CountLevels();
        UberShopSystem.OpenUberShop();
        run.Step(100);
        Assert.False(hill.SceneObject.ActiveInTree);
        UIManager.GetLastShowingUI()!.GoBack();
        run.Step(100);
        Assert.True(hill.SceneObject.ActiveInTree);
        // Demanding more than zero keeps two empty hills from passing as equal. The second count
        // is taken only now, after the return from the shop.
        Assert.Equal((true, levels), (levels > 0, CountLevels()));

        int CountLevels() => hill.SceneObject.GetAll<ChooseLevelPageItem>().Count(static it => it.SceneObject.ActiveInTree);
    }

    [Fact]
    public void WhoeverLeavesTheHillBeforeItHasWokenUpFindsTheNewLevelAndTheStar()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        // Seven wins make level 8 the new one that the hill has to show.
        for (int level = 1; level <= 7; level++) LevelManager.GetActiveLevelData(level)!.TimesWon = 1;
        var won = LevelManager.GetActiveLevelData(7)!;
        won.MaxStarsAchieved = 1;
        LevelManager.lastEnterLevelInfo = new(won.LevelID, 7, 0, 1);
        LevelManager.ShowFinishedLevel();
        // Only 40 steps pass before the shop covers the hill, against 200 in the test above, so
        // the player leaves while the finished level is still being shown.
        run.Step(40);
        UberShopSystem.OpenUberShop();
        run.Step(100);
        UIManager.GetLastShowingUI()!.GoBack();
        run.Step(100);
        var levels = UIManager.GetLastShowingUI()!.SceneObject.GetAll<ChooseLevelPageItem>();
        Assert.Equal((1, true), (levels.First(static it => it.LevelData?.LevelIndex == 7).SceneObject.GetAll<UIStars>().Single().Won, levels.Any(static it => it.LevelData?.LevelIndex == 8)));
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void ACardSaysWhyItsSuitcaseCantComeAlong(int suitcases, bool isSaid)
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        for (int level = 1; level <= 9; level++) LevelManager.GetActiveLevelData(level)!.TimesWon = 1;
        // The third suitcase takes the last room: with two the card gives the usual 30m, with
        // three it gives the reason instead, and one text excludes the other.
        for (int i = 0; i < suitcases; i++) VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
        UIManager.Show(new LevelInfoModalDialogDefinition(LevelManager.GetActiveLevelData(10)!));
        run.Step(60);
        Assert.Equal((isSaid, !isSaid), (IsSaid("UI/Level/NoRoom"), IsSaid("UI/Level/UsuallyOpens", "30m")));

        static bool IsSaid(string term, string time = "") => Interface.FindText(Terms.Say(term, time));
    }

    [Fact]
    public void ALevelTellsWhatWaitsAtHomeUntilThePlayerIsThere()
    {
        using var run = new GameRun(_folder.Path);
        run.Enter();
        GoTo(run, Played);
        Assert.False(Interface.Find("LevelLootButton"));
        VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, allowOverflowOfCap: true);
        // Collected away from home, the content is counted as waiting there. The button appears
        // with a count of 1, and the visit home brings it back to 0.
        Assert.True(VictoryChestManager.CollectChest(VictoryChestManager.chestsInventory[0]));
        run.Step(2);
        Assert.Equal((true, 1), ((bool)Interface.Find("LevelLootButton")!, Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount));
        GoTo(run, Consts.LEVEL_HOME);
        Assert.Equal(0, Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount);
        GoTo(run, Played);
        Assert.False(Interface.Find("LevelLootButton"));
    }

    /// <summary>He may change his mind; dew goes when he does.</summary>
    [Fact]
    public void FromAListThePlayerPaysForWhatIsTickedWhenHeGoes()
    {
        const int Dew = 30;
        using var run = new GameRun(_folder.Path);
        run.Enter();
        foreach (string won in new[] { Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B }) LevelDataManager.LevelData[won].TimesWon = 1;
        GoTo(run, Played);
        Game.LevelCompleted();
        run.Step(2);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, Dew, allowOverflowOfCap: true);
        var menu = (Component_Plume_BringHomeMenu)UIManager.Instance.OpenUIPanel(Component_Plume_BringHomeMenu.Path)!;
        menu.AddAllMenuItems(Game.CurrentLevel!.Data);
        var free = menu.Plume_MenuItems.FindAll(static item => item.Price == 0);
        var dear = menu.Plume_MenuItems.Find(static item => item.Price > 0)!;
        // free[1] is toggled twice and ends unticked, so free[0] and dear remain. Ticking costs
        // nothing yet; the price is taken once GoBack closes the menu.
        foreach (var item in (Component_Plume_BringHomeMenuItem[])[free[0], free[1], dear, free[1]]) menu.Toggle(item);
        Assert.Equal(Dew, Currencies.Premium);
        menu.GoBack();
        run.Until(static () => Game.InHomeCampArea && Game.IsPlayable);
        // A free thing arrives as often as its Count says. Mystery_Egg_3 wasn't ticked here but is
        // expected along with the rest.
        string[] expected = [.. Enumerable.Repeat(free[0].Thing.Definition.PrefabName, free[0].Thing.Count), dear.Thing.Definition.PrefabName, "Mystery_Egg_3"];
        // Gifts can arrive in loot orbs or by the goods ship, so both are joined. Their order
        // doesn't matter, hence the sorting on both sides.
        var gifts = DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).SelectMany(static it => it.CustomLootBundle.GetAllListPrefabNames())
            .Concat(GoodsShipManager.GetPerfabNameFromGoodsShip());
        Assert.Equal((Dew - dear.Price, string.Join(' ', expected.Order())), (Currencies.Premium, string.Join(' ', gifts.Order())));
    }

    /// <summary>
    /// Waits for the place as well as for IsPlayable, since the level being left may still count as
    /// playable. The 30 further steps let the interface settle before it is searched.
    /// </summary>
    static void GoTo(GameRun run, string place)
    {
        Game.LoadLevel(place);
        run.Until(() => Game.IsPlayable && Game.CurrentLevelID == place);
        run.Step(30);
    }
}
