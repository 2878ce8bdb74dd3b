/*
 * Checks that the interface still fits after the window has changed its shape. Screen.Fit sets the
 * new size, Step lets the layout follow, and then places on the screen are compared, mostly as
 * boxes from BoxOf. Some cases change the shape while something is already open, others before it
 * opens. Those that need a whole game keep it in the temporary folder, while the others use a
 * small board.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

/// <summary>The player pulls at the window, or fills half of the screen with it.</summary>
public sealed class ChangedShapeTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    /// <summary>
    /// It is looked up at each use, so it belongs to the game that runs now.
    /// </summary>
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>
    /// By then the case has disposed its own game, so the folder is no longer in use.
    /// </summary>
    public void Dispose() => _folder.Dispose();

    /// <summary>There may be a bin on it.</summary>
    [Fact]
    public void TheBarAboutAThingLeavesTheButtonsAtTheFootFree()
    {
        using var game = new HeadlessGame("a", isHome: true);
        // The tap selects the thing, which brings up the bar before the window gets narrow.
        game.Tap((0, 0));
        game.Step(60);
        Screen.Fit(new(640, 1080));
        game.Step();
        var bar = Hud.ObjectInfoBar.Place.SceneObject.GetAll<UIInfoBar>().Single();
        Assert.False(BoxOf(bar).IntersectsWith(BoxOf(Hud.UberShopButton)));
    }

    /// <summary>In a narrow window, the purse stands there, too.</summary>
    [Fact]
    public void WhatWinsTheLevelCanBeReadAndTappedAway()
    {
        using var game = new HeadlessGame("b");
        (Game.CurrentLevel!.Data.LevelCompletion_PrefabName, Game.CurrentLevel.Data.LevelCompletion_PrefabAmount) = ("b", 3);
        Screen.Fit(new(640, 1200));
        Hud.TopLevelGoal.SceneObject.Active = true;
        Hud.ToWinPanel.Show();
        game.Step(30);
        var purse = BoxOf(Hud.Bar_Coins);
        // The two have to overlap, or the tap on the purse wouldn't show that the panel takes it.
        Assert.True(BoxOf(Hud.ToWinPanel).IntersectsWith(purse));
        var place = new Vector2(purse.MidX, purse.MidY);
        Input.Press(place);
        game.Step();
        Input.Release(place);
        game.Step(30);
        Assert.False(Hud.ToWinPanel.IsShowing);
    }

    [Fact]
    public void TheHillKeepsItsPage()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        LevelManager.ShowLevelPanel(null);
        game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_ChooseLevel);
        var hill = UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIWrapContent_ChooseLevelPage>().Single();
        hill.ShowPage(1, glides: false);
        game.Step(60);
        Screen.Fit(new(640, 600));
        // One step is enough: the page must stand in the middle at once, without gliding there.
        game.Step(1);
        var page = hill.Pages.ElementAt(1);
        Assert.Equal(Screen.Middle, page.PlaceOnScreen);
        Assert.Equal(Screen.Height, page.SceneObject.GetAll<Drawing>().First(static it => it.PlaceOnScreen.X == Screen.Width).Size.Y); // the clouds behind which the next one begins
    }

    [Fact]
    public void TheBoatStaysOffTheShoreOfTheHill()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        UIManager.Instance.OpenUIPanel(UIPanel_WorldMap.Path);
        game.Step(60);
        Screen.Fit(new(960, 1080));
        game.Step(60);
        // Dividing by the height makes it a share of the screen, so the boat has to lie in the
        // last six hundredths before 1.
        Assert.InRange(WorldMapManager.Instance.Land.Boat.PlaceOnScreen.Y / Screen.Height, .94f, 1);
    }

    /// <summary>Half of a usual display is a tall window.</summary>
    [Fact]
    public void NothingCoversASuitcaseInTheTallTree()
    {
        const float Margin = 60; // of its picture

        using var game = new GameRun(_folder.Path);
        game.Enter();
        Screen.Fit(new(960, 1009));
        ConsoleCommands.Climb(5);
        game.Until(static () => Interface.Find("_goals"));
        game.Step(600);
        var ahead = BoxOf(Interface.Find("_goals")!);
        // Each suitcase is made smaller by the margin first, so the goals may cover the edge of
        // its picture but nothing further in.
        Assert.All(UIManager.GetLastShowingUI()!.SceneObject.GetAll<ForestBoxItem>(), it => Assert.False(BoxOf(it).Inset(Margin).IntersectsWith(ahead)));
    }

    /// <summary>
    /// The box holds the place and size of this moment, so it has to be taken after the step that
    /// follows a change of shape.
    /// </summary>
    static SKRect BoxOf(Widget it) => Boxes.Around(it.PlaceOnScreen.X, it.PlaceOnScreen.Y, it.Size.X, it.Size.Y);
}
