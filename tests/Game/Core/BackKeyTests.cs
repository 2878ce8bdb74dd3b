/*
 * Checks what the back key does at home, in levels and in challenges: close what is open, offer a
 * way out, or do nothing. Nearly every test sets up a state and then calls GoBack, which strikes
 * Escape, lets 60 frames pass and returns the name of the panel then in front, or an empty text if
 * there is none. Because a strike changes what the next one meets, the order of the calls is part
 * of each test.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Where the back key leads.</summary>
public class BackKeyTests
{
    [Fact]
    public void AtHomeItClosesWhatIsInFrontAndThenAsksWhetherToLeave()
    {
        using var game = new HeadlessGame(".", isHome: true);
        UIManager.Show(Modal_Settings.Path);
        game.Step(30);
        // The calls run from left to right: the first closes the settings, the second brings up
        // the question, and the third closes that again.
        Assert.Equal(("", "UIPanel_GenericPopup2", ""), (GoBack(game), GoBack(game), GoBack(game)));
    }

    [Fact]
    public void ItClosesTheDrawerBeforeAnybodyThinksOfLeaving()
    {
        using var game = new HeadlessGame(".", isHome: true);
        CommonUISystem.Instance.mainPanel.OfferShelf.IsOpen = true;
        Assert.Equal("", GoBack(game));
        Assert.False(CommonUISystem.Instance.mainPanel.OfferShelf.IsOpen);
    }

    [Fact]
    public void ItFoldsAwayWhatIsSeldomUsed()
    {
        using var game = new HeadlessGame(".", isHome: true);
        var menu = CommonUISystem.Instance.mainPanel.InfoldBtn;
        menu.ForceUnfold();
        // GoBack runs before IsOpen is read, so the menu is looked at after the key. Folding it
        // uses up that strike, and only the next one brings the question.
        Assert.Equal(("", false), (GoBack(game), menu.IsOpen));
        Assert.Equal("UIPanel_GenericPopup2", GoBack(game));
    }

    [Fact]
    public void ItClosesWhatHangsOverAThing()
    {
        using var game = new HeadlessGame("a", isHome: true);
        WorldBubble.ShowOver(Board.Instance.GetCell(0, 0)!.Occupant!, news: null);
        Assert.Equal("", GoBack(game));
        Assert.Null(Component_WorldPopup.CurrentScenePopWorldUI);
    }

    [Fact]
    public void NobodyGoesBackWhileTheGameIsBusy()
    {
        using var game = new HeadlessGame(".", isHome: true);
        UIMostTopInteractiveMask.Instance.Open();
        Assert.Equal("", GoBack(game));
        // The mask goes away by itself within these 41 * 60 = 2460 frames, though nothing here
        // closes it.
        game.Step(41 * 60);
        Assert.False(UIMostTopInteractiveMask.Instance.IsShowing); // nobody waits for ever
    }

    /// <summary>Prizes fly to the boat for a second, in which nothing can be tapped.</summary>
    [Fact]
    public void WhoHasTakenAPrizeMayLeaveBeforeItHasLanded()
    {
        using var game = new HeadlessGame(".", isHome: true);
        UIManager.Show(Modal_Settings.Path);
        game.Step(30);
        CommonUISystem.Instance.BlockAllInputEvent(true);
        // With input blocked and no prize in the air, the key does nothing and the settings stay
        // in front.
        Assert.Equal("UIPanel_Setting", GoBack(game));
        // The same block no longer holds the key back while a prize flies. The block is lifted
        // only by the callback, once the flight is over.
        FlyToShipManager.FlyToShip([new(default, "Life_Orb_1_Root")], default, static () => CommonUISystem.Instance.BlockAllInputEvent(false));
        Assert.Equal("", GoBack(game));
        game.Step(60);
        Assert.False(CommonUISystem.Instance.InputBlock);
    }

    /// <param name="isOffered">Whether it asks how to leave the level.</param>
    [Theory]
    [InlineData(3, 0, false)]
    [InlineData(3, 1, true)]
    [InlineData(6, 0, true)]
    public void InTheFirstLevelsNobodyGetsLost(int number, int timesWon, bool isOffered)
    {
        // Level 3 offers no way out until it has been won once, while level 6 does so even if it
        // never was.
        using var game = new HeadlessGame(".");
        (Game.CurrentLevel!.Data.LevelIndex, Game.CurrentLevel.Data.TimesWon) = (number, timesWon);
        UIManager.Show(Modal_Settings.Path);
        game.Step(30);
        // The first strike only closes the settings. Whether leaving is offered shows with the
        // second.
        Assert.Equal("", GoBack(game));
        GoBack(game);
        Assert.Equal(isOffered, CommonUISystem.Instance.Modal_LevelOptions.isShowUI);
        // Closes the options if they came up, so that in all cases nothing is left open.
        GoBack(game);
        Assert.False(UIManager.HasUI);
    }

    [Fact]
    public void AWonLevelCantBeThrownAway()
    {
        using var game = new HeadlessGame(".");
        (Game.CurrentLevel!.Data.LevelIndex, Game.CurrentLevel.Data.TimesWon) = (6, 1);
        Game.CurrentLevel.SetState(LevelStateID.Complete);
        GoBack(game);
        Assert.False(CommonUISystem.Instance.Modal_LevelOptions.isShowUI);
        Game.CurrentLevel.SetState(LevelStateID.Resetting);
        // A level that is complete refuses to be reset and keeps its state.
        Assert.Equal(LevelStateID.Complete, Game.CurrentLevel.State);
    }

    /// <summary>Folk may do the last bit while he thinks it over.</summary>
    [Fact]
    public void NobodyIsAskedToLeaveALevelThatHasJustBeenWon()
    {
        using var game = new HeadlessGame(".");
        (Game.CurrentLevel!.Data.LevelIndex, Game.CurrentLevel.Data.TimesWon) = (6, 1);
        GoBack(game);
        Assert.True(CommonUISystem.Instance.Modal_LevelOptions.isShowUI);
        // The level is won while the question is open; the panel must then close without another
        // key.
        Game.CurrentLevel.SetState(LevelStateID.Complete);
        game.Step(60);
        Assert.False(UIManager.HasUI);
    }

    [Fact]
    public void InAChallengeHelpIsOfferedBeforeThePlayerLeaves()
    {
        using var game = new HeadlessGame(".");
        (Game.CurrentLevel!.Data.LevelIndex, Game.CurrentLevel.Data.IsChallenge) = (6, true);
        // A challenge has a panel of its own in place of the usual options.
        Assert.Equal("UIPanel_ExitChallengeLevel", GoBack(game));
    }

    /// <returns>The panel that is then in front.</returns>
    static string GoBack(HeadlessGame game)
    {
        Input.Strike(Key.Escape);
        // Gives panels time to open or close before the one in front is read.
        game.Step(60);
        var front = UIManager.GetLastShowingUI();
        // Cuts the path after its last slash. Without a slash, LastIndexOf gives -1, the cut
        // begins at 0 and the whole name stays.
        return front ? front.prefabName[(front.prefabName.LastIndexOf('/') + 1)..] : "";
    }
}
