/*
 * Brings a HeadlessGame to the point where a place is ready or its options button is pressed, and
 * checks what is then corrected, shown or granted. Visit is the shared way into a place: it
 * registers data under one fixed key, opens the board and steps one frame. The games' state is
 * reached through static managers, which the tests set and read once their game is built. Only the
 * point table needs no game: a third reward that is listed but not received gives 100 + 200 + 301
 * / 2 = 450, while a list that ends after two gives 300.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What is put right, shown and asked when a place is ready.</summary>
public class ReadyTests
{
    /// <summary>The third reward takes 301: half of it is given back to whoever has the first two.</summary>
    [Theory]
    [InlineData("free free -", 450)]
    [InlineData("free paid -", 450)]
    [InlineData("free - -", 200)]
    [InlineData("free reached -", 450)]
    [InlineData("free free free", 601)]
    [InlineData("free free", 300)]
    [InlineData("- - -", 0)]
    public void RewardsProveThePointsOfAnEvent(string received, int points) => Assert.Equal(points, LostEventPoints.Count(
        [new(100), new(200), new(301)],
        [.. received.Split(' ').Select(static how => new EventLevelScoreReward(how == "free" ? 1 : 0, how == "paid" ? 1 : 0) { isCompleted = how == "reached" })]));

    /// <summary>
    /// The limit lies between 589 and 590. A last version of 0 is smaller still, yet the flower
    /// keeps its seven taps, so a plain "less than" would not pass.
    /// </summary>
    [Theory]
    [InlineData(589, 1)]
    [InlineData(590, 7)]
    [InlineData(0, 7)]
    public void PrismFlowersOfOldVersionsCanBeTappedOnce(int lastVersion, int taps)
    {
        using var game = new HeadlessGame("...");
        var flower = MatchObjectDefinition.Definitions["x"]!;
        flower.Categories = [CategoryID.PrismFlowers];
        flower.NumTaps = new(7, 7);
        Visit(game, EventTypeID.NONE, isHome: true, "x..");
        // Written only after the visit, so that the direct call to CurrentLevelReady is what meets
        // this version.
        Prefs.SetInt("LastVerCode.", lastVersion);
        InLevel_UIEventHandler.Instance.CurrentLevelReady();
        Assert.Equal(taps, DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.PrismFlowers).Single().m_startingTaps);
    }

    [Theory]
    [InlineData(EventTypeID.CommonScoreCollection)]
    [InlineData(EventTypeID.FestivalScoreCollection)]
    public void TheRulesOfAnEventAreShownOnce(EventTypeID kind)
    {
        using var game = new HeadlessGame("...");
        Visit(game, kind);
        game.Step(70);
        Assert.True(UIManager.GetUIByPrefabName(UIPanel_Common_GameRules.Path));

        // Without closing them, the rules of the first visit would still count as UI at the end.
        UIManager.Instance.CloseAssignUI(UIPanel_Common_GameRules.Path);
        game.Step(60);
        // Visit puts new LevelData under the same key, so that the rules have been shown can't be
        // remembered in the level's data.
        Visit(game, kind);
        game.Step(70);
        Assert.False(UIManager.HasUI);
    }

    [Fact]
    public void WhoeverWantsToLeaveAChallengeIsOfferedHelpAndAskedOnce()
    {
        using var game = new HeadlessGame("...");
        LevelDataManager.LevelData["Test"].IsChallenge = true;
        InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
        var help = Assert.IsType<Modal_ChallengeExit>(UIManager.GetLastShowingUI());
        game.Step(30);
        help.Leave();
        // Stops at the first frame of the change of scenes, or gives up after 30. The options must
        // not have opened on the way.
        for (int i = 0; i < 30 && !Game.IsChangingScenes; i++) game.Step();
        Assert.Equal((true, false), (Game.IsChangingScenes, CommonUISystem.Instance.Modal_LevelOptions.SceneObject.ActiveInTree));
    }

    /// <summary>With time enough he is asked as in any level.</summary>
    [Fact]
    public void HelpAgainstTheClockIsOfferedWhenItRunsShort()
    {
        using var game = new HeadlessGame("...");
        LevelDataManager.LevelData["Test"].IsChallenge = true;
        // With 100 seconds on the clock the button opens the usual options. The test above sets no
        // time and gets Modal_ChallengeExit from the same call.
        ChallengeLevelController.Init(100);
        InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
        Assert.IsType<Component_Plume_ModalLevelOptions>(UIManager.GetLastShowingUI());
    }

    /// <summary>Whoever leaves hears how much he has for the way back.</summary>
    [Fact]
    public void TeaIsMadeWhileHeIsInALevel()
    {
        using var game = new HeadlessGame("...");
        Currencies.ResetEnergyFromFullEnergy();
        Currencies.Charge(CurrencyID.Energy, Currencies.Energy);
        // Energy was charged down to nothing, and now a day goes by at once. No frame is stepped
        // afterwards, so it has to be full by the time the button's handler returns.
        Clock.Set(new(Clock.LocalDate.AddDays(1), TimeSpan.Zero));
        InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
        Assert.True(Currencies.IsFull(CurrencyID.Energy));
    }

    static void Visit(HeadlessGame game, EventTypeID kind, bool isHome = false, string board = "...")
    {
        LevelDataManager.LevelData["There"] = new() { LevelID = "There", IsAHomeArea = isHome, EventType = kind };
        Level.Open(new("There", BoardText.Read(board)));
        game.Step();
    }
}
