/*
 * Plays what guides the player: close-ups of the view, hands that point at things, lessons, and
 * the goal buttons at home. Each test has its own GameRun, enters home or opens a level, and lets
 * frames pass with Step or Until before it looks at the view, the HUD or the components in the
 * scene. Some set the current step of a lesson or guide directly instead of playing up to it. Many
 * step counts are chosen to fall before, during or after a movement, so changing one can make a
 * check look at another moment.
 */
namespace Corvalis.Brambleton.Tests;

public class GuideTests
{
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>The view and the HUD are the player's again when the bars have gone, also if the window changes its shape. Another one can't begin meanwhile.</summary>
    [Fact]
    public void ACloseUpGivesTheViewBack()
    {
        using var game = new GameRun();
        game.Enter();
        game.Until(static () => !CommonUISystem.Instance.IsOpeningCloudShowing);
        var cinematics = InLevel_UIEventHandler.Instance.QVCinematicController;
        float zoom = CameraManager.Instance.Zoom;
        Assert.True(cinematics.TryStartCinematic(CameraManager.Instance.Position2D, zoom: 3.5f));
        cinematics.EndCinematic(delay: 1.5f);
        // After these frames the close-up must still be on, as the next checks show: a second one
        // is refused and the HUD is hidden.
        game.Step(80);
        Assert.False(cinematics.TryStartCinematic(default, zoom: 5));
        Assert.True(Hud.IsMainPanelHide);
        Assert.Equal(3.5f, CameraManager.Instance.Zoom, .01f);
        // The window changes while the bars are in view, so they have to find their places anew:
        // one at the upper edge, one at the lower.
        Screen.Fit(new(960, 1080));
        var bars = UIManager.GetUIParent(UILayer.Background).Find("Bars")!.GetAll<Drawing>().ToList();
        Assert.Equal([0, Screen.Height], bars.Select(static it => it.PlaceOnScreen.Y));
        game.Step(110);
        Assert.False(cinematics.IsInCinematic || Hud.IsMainPanelHide);
        Assert.Equal(zoom, CameraManager.Instance.Zoom, .01f);
        // A bar is wholly out of sight when its middle is at least half its own height beyond the
        // edge. On a screen 1080 high, a bar of 200 must have its middle at -100 or less, or at
        // 1180 or more.
        Assert.All(bars, static it => Assert.True(MathF.Abs(it.PlaceOnScreen.Y - Screen.Middle.Y) >= Screen.Middle.Y + it.Size.Y / 2));
    }

    /// <summary>The parcel lets the boat go first. Nothing else can be done until the lesson has found it.</summary>
    [Fact]
    public void TheLessonAboutAParcelDoesntWaitForEver()
    {
        using var game = new GameRun();
        game.Enter();
        game.Until(static () => !CommonUISystem.Instance.IsOpeningCloudShowing);
        UI_TutorManager.StopCurrentTutor();
        // The delay keeps the parcel away while the lesson already runs, so the lesson has to wait
        // for something that isn't there yet.
        Level.BringHomeItems_Drop([DrawnObject.Create_SaveData(MatchObjectDefinition.Definitions["Vuzozuzazed_1"]!)!], BringHomeFromType.Level, delay: 2.5f);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_GetLevelElf2);
        game.Step(120);
        // No hand may show this early. If it did, the wait below would end at once and prove
        // nothing.
        Assert.False(HasTapHand());
        game.Until(HasTapHand);
        // Single also checks that just one orb has come, and returns it to be tapped.
        Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs)!).Tapped();
        game.Until(static () => !UI_TutorManager.IsTutoring);

        static bool HasTapHand() => Scenes.Components.Any(static it => it is Component_FingelGuide);
    }

    /// <summary>The second comes while the view is still on its way back from the first.</summary>
    [Fact]
    public void TwoCloseUpsInARowDontLeaveTheViewNear()
    {
        using var game = new GameRun();
        game.Enter();
        game.Until(static () => !CommonUISystem.Instance.IsOpeningCloudShowing);
        var cinematics = InLevel_UIEventHandler.Instance.QVCinematicController;
        // Taken before the first close-up, since any later value might be one from the middle of a
        // movement.
        float zoom = CameraManager.Instance.Zoom;
        for (int i = 0; i < 2; i++)
        {
            Assert.True(cinematics.TryStartCinematic(CameraManager.Instance.Position2D, zoom: 2));
            cinematics.EndCinematic(delay: 1.5f);
            game.Until(() => !cinematics.IsInCinematic);
            // Few enough frames that the view hasn't come back yet when the second round begins.
            // If the second close-up took the zoom of that moment for the usual one, the last
            // check would fail.
            game.Step(10);
        }
        game.Step(90);
        Assert.Equal(zoom, CameraManager.Instance.Zoom, .01f);
    }

    /// <summary>What takes the whole screen stays until he has seen enough.</summary>
    [Fact]
    public void ACloseUpCanBeWrittenDown()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        var cinematics = InLevel_UIEventHandler.Instance.QVCinematicController;
        int ends = 0;
        // One unit off in both directions, so that a view that never moved would fail the distance
        // check, being about 1.4 away where .1 is allowed.
        var place = CameraManager.Instance.Position2D - Vector2.One;
        var data = new CinematicsData("Close") { ScreenPositionX = place.X, ScreenPositionY = place.Y, CinematicDuration = 1 };
        // Nobody calls EndCinematic here: the duration in the data has to end it, and the counter
        // shows that the callback ran exactly once.
        Assert.True(cinematics.TryStartCinematic(data, () => ends++));
        game.Step(400);
        Assert.Equal((1, false, false), (ends, cinematics.IsInCinematic, InputManager.IsZoomDisabled));
        Assert.Equal(0, Vector2.Distance(place, CameraManager.Instance.Position2D), .1f);

        // The copy keeps the duration of 1 but names a screen takeover. The HUD must therefore
        // still be hidden after the wait, and come back only after the button is pressed.
        Assert.True(cinematics.TryStartCinematic(data with { screenTakeoverId = "TapArrow_Root" }, null));
        game.Step(120);
        Assert.True(Hud.IsMainPanelHide);
        Finger.Press("Okay");
        game.Step(120);
        Assert.False(Hud.IsMainPanelHide || InputManager.IsZoomDisabled);
    }

    /// <summary>Nothing leads to the steps at home by itself, but each ends.</summary>
    [Theory]
    [InlineData(GuidePlayManager.GUIDE_ENTER_LEVEL)]
    [InlineData(GuidePlayManager.GUIDE_WAIT_ENTER_LEVEL)]
    public void AStepAtHomeEndsAndLeavesNothingBehind(int step)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false); // the day's news
        GuidePlayManager.SetStep(step);
        game.Until(static () => GuidePlayManager.IsNoPlay);
        // The guide is already over here, and two more frames pass before the check that no mask
        // is left.
        game.Step(2);
        Newcomer.AssertThatAllIsFree(game);
        Assert.DoesNotContain(Scenes.Components, static it => it is Component_MainUIMask);
    }

    /// <summary>Newcomers play the B forms.</summary>
    [Fact]
    public void AHandShowsTheWayInTheFirstThreeLevels()
    {
        using var game = new GameRun();
        foreach (string level in (string[])["Level_1_1B", "Level_1_2B", "Level_1_3B"])
        {
            Assert.True(Game.Open(level));
            // These two waits are all that the test checks of the hand in each level.
            game.Until(static () => !HasHand); // that of the last one
            game.Until(static () => HasHand);
        }
    }

    /// <summary>It would point at things during the whole feast.</summary>
    [Fact]
    public void TheHandGoesWhenTheLevelIsWon()
    {
        using var game = new GameRun();
        Assert.True(Game.Open("Level_1_1"));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_LEVEL_START_1);
        // The hand has to be there first, or its absence after the victory would say nothing.
        game.Until(static () => Scenes.Components.Any(static it => it is Component_FingerMove));
        Game.LevelCompleted();
        game.Step(2);
        Assert.DoesNotContain(Scenes.Components, static it => it is Component_FingerMove);
    }

    /// <summary>He has gone his own way. What the wind brings meanwhile isn't on the board yet.</summary>
    [Fact]
    public void TheHandLeadsBackToTheTulipsWhileAnotherDriftsBy()
    {
        using var game = new GameRun();
        Assert.True(Game.Open("Level_1_1"));
        // Moves what lies at 2, 0 to 4, 2 and what lies at 2, 5 to 4, 3, so the pieces are no
        // longer where the level put them. Both cells must be occupied at the start.
        foreach (var (from, to) in new[] { (0, 2), (5, 3) }) Board.Instance.GetCell(2, from)!.Occupant!.PutOn(new(4, to, 1, 1));
        var drifting = DrawnObject.Create("Vuzozuzazed_1")!;
        drifting.SceneObject.Add<Component_WindCarried>().Init(0);
        // Far from the pieces, so a hand that took this one for a tulip of the board would be led
        // astray.
        drifting.SetRootPosition(new Vector2(-50, -50));
        game.Until(static () => HasHand);
    }

    /// <summary>The wind still brings things then, but nobody has to catch them any more.</summary>
    [Fact]
    public void NobodyWhoHasWonIsTaughtToCatchWhatDriftsBy()
    {
        using var game = new GameRun();
        Assert.True(Game.Open("Level_3_1"));
        game.Step(120);
        var thing = DrawnObject.Create("Vuzozuzazed_1")!;
        thing.SceneObject.Add<Component_WindCarried>().Init(0);
        thing.SetRootPosition(CameraManager.Instance.Position2D);
        // Shows that the hand does come for this thing before the level is won.
        game.Until(HasTapHand);
        Game.LevelCompleted();
        game.Step(200);
        // The thing must still be drifting. Otherwise the hand might be missing only because there
        // was nothing left to catch.
        Assert.True(Component_WindCarried.Has(thing));
        Assert.False(HasTapHand());

        static bool HasTapHand() => Scenes.Components.Any(static it => it is Component_TapHand);
    }

    /// <summary>A tap that a lesson at home left as the only way out has taught him little. His own has.</summary>
    [Theory]
    [InlineData("Life_Essence_Root", true, true)]
    [InlineData("Life_Essence_Root", false, false)]
    [InlineData("Life_Orb_1_Root", false, false)]
    public void AHandShowsWhatDaylightIsForUntilHeHasSetSomeFreeByHimself(string daylight, bool isInLesson, bool isShownAgain)
    {
        const string Words = "UI/Guide/Daylight";
        using var game = new GameRun();
        Assert.True(Game.Open("Level_2_1"));
        game.Step(60);
        var first = DrawnObject.CreateInFreeCell(daylight)!;
        game.Until(static () => Interface.FindText(Terms.Find(Words)) != null);
        // Set by hand, so that the tap counts as one made during a lesson. It is set back right
        // after the tap, or the second piece of daylight would appear during a lesson too.
        if (isInLesson) UI_TutorManager.currentTutorStep = TutorStep.SD_TapBall;
        first.Tapped();
        UI_TutorManager.currentTutorStep = TutorStep.None;
        game.Step(60);
        DrawnObject.CreateInFreeCell(daylight);
        // Fifteen seconds give the words time to come back. They must do so only in the first
        // case, where the tap was made in a lesson; after a tap of his own they stay away, for the
        // essence as for the orb.
        game.Step(15 * Clock.Rate);
        Assert.Equal(isShownAgain, Interface.FindText(Terms.Find(Words)) != null);
    }

    /// <summary>Once he has opened fog with a key, he knows it.</summary>
    [Fact]
    public void AHandTakesTheFirstKeyToItsKeyholeAndNoOther()
    {
        using var game = new GameRun();
        // Both levels are played in one game, so what was learnt with the key in the first still
        // holds in the second. The order of the two can't be changed.
        foreach (var (level, isFirst) in new[] { ("Level_2_2", true), ("Level_2_2B", false) })
        {
            Assert.True(Game.Open(level));
            game.Step(120);
            // Before there is a key no hand may show, so the one seen later is due to the key.
            Assert.False(HasHand);
            var key = DrawnObject.CreateInFreeCell("Hill_3")!;
            game.Step(180);
            Assert.Equal(isFirst, HasHand);
            // Find takes the first locked keyhole. The level must have one, as the result is used
            // without a check for null.
            key.FlyToKeyObjAndUnlockFog(new(Board.Instance.AllCells.Find(static cell => cell.IsLockedKeyhole)!));
            game.Step(300);
            Assert.False(HasHand);
        }
    }

    /// <summary>What he asks for goes before what nobody asked for, which comes back afterwards.</summary>
    [Theory]
    [InlineData("Level_1_1")]
    [InlineData("Level_2_2")]
    public void WhoeverAsksForHelpSeesNoSecondHand(string level)
    {
        using var game = new GameRun();
        Assert.True(Game.Open(level));
        if (level == "Level_2_2") DrawnObject.CreateInFreeCell("Hill_3"); // the key
        game.Until(static () => HasHand);
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.HealLandCell }, isTask: false);
        // Counted after every single frame, because two hands that overlap only for a moment would
        // be missed by a look at the end.
        int most = 0;
        for (int frame = 0; frame < 300; frame++)
        {
            game.Step(1);
            most = Math.Max(most, Scenes.Components.Count(static it => it is UIFinger));
        }
        Assert.Equal((1, true), (most, HasGoalHand()));
        // A match isn't the healing he asked about, yet as an action of his it has to end the
        // search. Then the hand that was there before must return.
        GameActionHandler.RegisterAction(GameActionTypeID.Match, DrawnObject.GetAllDrawnObjects()[0]);
        game.Until(static () => !HasGoalHand() && HasHand);

        static bool HasGoalHand() => Scenes.Components.Any(static it => it is GoalHand);
    }

    /// <summary>A boat may lie over what a lesson is about.</summary>
    [Fact]
    public void ABoatWaitsUntilTheLessonIsOver()
    {
        using var game = new GameRun();
        game.Enter();
        var ship = GoodsShipManager.CreateShipData(RewardFromType.None, GoodsShipType.World, generateSortOrderIdx: true);
        ship.CollectToOwnedLevel(Consts.LEVEL_HOME, [new() { prefabName = "Dragon_Grass_0" }]);
        GoodsShipManager.GenerateWorldShip(ship, fromFullScreenShip: false, showTween: true, posYOffsetIdx: 0, ignoreGoodsShip: false);
        game.Step(120);
        // This is the scale the boat is moving to, not the one it has: one when it is shown, zero
        // when it is hidden.
        Assert.Equal(Vector2.One, Boat!.m_localPositionAnimTarget.Scale);
        // The mask alone stands for a lesson here; no lesson is started.
        UI_TutorManager.Instance.ShowWorldMask([], []);
        game.Step(60);
        Assert.Equal(Vector2.Zero, Boat!.m_localPositionAnimTarget.Scale);
        UI_TutorManager.Instance.HideWorldMask();
        game.Step(60);
        Assert.Equal(Vector2.One, Boat!.m_localPositionAnimTarget.Scale);
    }

    /// <summary>Newcomers have no goals at home yet, but the chooser of levels asks for them.</summary>
    [Fact]
    public void GoalsOfALevelStayThere()
    {
        using var game = new GameRun();
        game.Enter();
        // The other level is visited first so that its goal buttons have a chance to stay behind
        // at home.
        Game.GoTo(Consts.LEVEL_START_2);
        game.Until(static () => Game.CurrentLevelID == Consts.LEVEL_START_2 && Game.IsPlayable);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(static () => Game.CurrentLevelID == Consts.LEVEL_HOME && Game.IsPlayable);
        Hud.GoalContainer.ShowGoalBtn(-1);
        int goals = Game.CurrentLevel!.Data.ActiveStarGoals.Count;
        // No more buttons can show than there are slots, hence the smaller number. Without goals
        // none may be active; with 5 goals and 3 slots it would be 3.
        Assert.Equal(Math.Min(goals, Hud.GoalContainer.GoalButtons_Group.Count), Hud.GoalContainer.GoalButtons_Group.Count(static slot => slot.SceneObject.Active));
    }

    /// <summary>
    /// Looks only for the hand that moves. Tests about a hand that taps or one for a goal have
    /// their own search.
    /// </summary>
    static bool HasHand => Scenes.Components.Any(static it => it is Component_FingerMove);

    /// <summary>
    /// Searched anew at each use, and null while no object with a ship root exists. The first test
    /// in the condition passes over objects that no longer count as there.
    /// </summary>
    static DrawnObject? Boat => DrawnObject.GetAllDrawnObjects().Find(static it => it && it.ShipRoot);
}
