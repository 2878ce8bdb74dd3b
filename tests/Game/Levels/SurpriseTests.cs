/*
 * Plays real levels and checks events that come up during play: offers after a win, applause,
 * doors that change, and what the owl says. The constructor starts a GameRun for each test case,
 * sets the guide step and seeds the random numbers; after that Open has to load a level before
 * things can be created in it. The tests on the owl wait for her to speak and then drag something,
 * to see that her words don't hold the player up.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What happens now and then on the hill, with the levels and things that there really are.</summary>
public sealed class SurpriseTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly GameRun _run;

    public SurpriseTests()
    {
        _run = new(_folder.Path);
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        // With a fixed seed the random offers come out alike in each run, as long as the same
        // draws are made in the same order. Another seed or an extra draw may change what they
        // contain.
        Globals.s_randomNumberGenerator = new(3);
    }

    public void Dispose()
    {
        // The run was started on the folder's path, so it ends before the folder is removed.
        _run.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void WinsOfferBoxesOfEggsCratesOfNestsAndSomethingSpecial()
    {
        Open("Level_5_8");
        foreach (var won in LevelDataManager.LevelData.Values) won.TimesWon = 2;
        // ToList draws the 500 offers once. Left lazy, each later query would construct new offers
        // and look at different ones.
        var offers = Enumerable.Range(0, 500).Select(static _ => new BringHomeOffer(Game.CurrentLevel!.Data)).ToList();
        // An offer can have empty places; OfType drops the nulls among the free things, and the
        // priced ones are checked with a null-conditional access below.
        var free = offers.SelectMany(static it => it.Free).OfType<BringHomeThing>().Select(static it => it.Definition).Distinct().ToList();
        Assert.Contains(free, static it => it.Categories.Contains(CategoryID.EggChests));
        Assert.Contains(free, static it => it.Categories.Contains(CategoryID.NestVaults));
        Assert.Contains(offers, static it => it.Priced.Any(static thing => thing?.Definition.PrefabName == "Mystery_Egg_SuperNest"));
    }

    [Fact]
    public void WhoHasManyStarsIsApplauded()
    {
        Open("Level_2_1");
        var tulips = DrawnObject.CreateInFreeCell("Vuzozuzazed_4")!;
        tulips.DropBonusPoints();
        Assert.Equal(0, CountOf("Applause"));
        // Exactly the minimum is enough: the same call that brought nothing before now brings one
        // applause.
        ConsoleCommands.SetStars(Globals.DropBonusPoints_MinStars);
        tulips.DropBonusPoints();
        _run.Step(60);
        Assert.Equal(1, CountOf("Applause"));

        ConsoleCommands.HealAllLand();
        // Waking the land may itself change the points, so they are read only after 300 steps; the
        // difference is then the applause's Strength, cut to a whole number.
        _run.Step(300);
        var applause = DrawnObject.GetDefObject("Applause")!.Single();
        int points = Game.CurrentLevel!.Points;
        applause.Tapped();
        _run.Step(300);
        Assert.Equal((0, points + (int)applause.Strength), (CountOf("Applause"), Game.CurrentLevel.Points));
    }

    /// <summary>Doors that nobody has opened have something growing in them when the level is won.</summary>
    [Fact]
    public void AWinTurnsWhatWasLeftIntoLife()
    {
        Open("Level_4_6");
        Assert.Equal(4, CountOf("Stuck_Door"));
        Game.LevelCompleted();
        // Runs on until the last of the four doors has gone, as the change takes time after the
        // win.
        _run.Until(static () => CountOf("Stuck_Door") == 0);
    }

    /// <summary>Newcomers play the other form of the level, too.</summary>
    [Theory]
    [InlineData("Level_1_3")]
    [InlineData("Level_1_3B")]
    public void TheFirstHelperIsANewsForTheOwl(string level)
    {
        Open(level);
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        _run.Until(static () => TomeTip.AnyTutorialShowing);
        // The tip passes in either state: recorded as shown, or still open with its dialog
        // incomplete.
        Assert.True(TomeTip.EverShown(GameTipTypeID.Tip_DoubleTap) || TomeTip.GetTip(GameTipTypeID.Tip_DoubleTap) is { DialogComplete: false });
    }

    /// <summary>Whoever drags on over her words isn't held up by them.</summary>
    [Fact]
    public void TheOwlLetsGoOnWhoeverDragsAThing()
    {
        Open("Level_1_3B");
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        _run.Until(static () => TomeTip.AnyTutorialShowing);
        _run.Step(30);
        var egg = DrawnObject.GetDefObject("Dragon_Crimson_0")![0];
        var place = CameraManager.Instance.Camera.ToScreen(egg.DrawnCenter);
        Input.Press(place);
        _run.Step(2);
        // Draws the pointer 50 pixels to the right in five moves, with steps between them so that
        // the game sees a drag and not one jump. The egg must be held and the owl silent.
        for (int i = 1; i <= 5; i++)
        {
            Input.Move(place + new Vector2(10 * i, 0));
            _run.Step(2);
        }
        Assert.Equal((true, false), (MasterObjectMover.Instance.IsDragObject(egg), TomeTip.AnyTutorialShowing));
    }

    /// <summary>So does one who begins while she is still about to speak.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    public void AtHomeHeDragsOnThroughALessonThatIsOnlyWords(int framesBefore)
    {
        Open("Level_Home_Ex");
        _run.Step(5 * Clock.Rate);
        var egg = DrawnObject.CreateInFreeCell("Dragon_Green_0")!;
        _run.Step(2 * Clock.Rate);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_AllAsleep);
        _run.Step(framesBefore);
        AssertThatHeCanMove(egg);
    }

    /// <summary>What the owl says of the clock comes before it runs, and then the first drag counts.</summary>
    [Fact]
    public void TheOwlDoesNotSpeakIntoAChallenge()
    {
        Open("Level_2_1B_Challenge");
        _run.Until(static () => TomeTip.AnyTutorialShowing);
        // While the owl speaks, the countdown must not be open yet. Completing her words lets it
        // come, and only when it has gone does the drag start.
        Assert.False(UIManager.HasUI);
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true);
        _run.Until(static () => UIManager.GetUIByPrefabName(Component_Plume_ModalChallengeCountdown.Path));
        _run.Until(static () => !UIManager.HasUI);
        AssertThatHeCanMove(DrawnObject.GetDefObject("Dragon_Green_0")![0]);
        _run.Step(5 * Clock.Rate);
        Assert.False(TomeTip.AnyTutorialShowing);
    }

    void AssertThatHeCanMove(DrawnObject thing)
    {
        var from = thing.m_metaCell!.Anchor;
        // First throws if the thing has no free, awake and clear neighbour, so the level must
        // offer one.
        var to = from.Neighbors.First(static it => it is { Occupied: false, Dead: false, Fogged: false });
        var camera = CameraManager.Instance.Camera;
        var place = camera.ToScreen(thing.DrawnCenter);
        // The drag covers the distance between the two cells on the screen, not the way to the
        // target's centre, so a thing drawn off its cell's centre still lands in the right cell.
        _run.Do(new PlayHand().Drag(place, place + camera.ToScreen(to.Center) - camera.ToScreen(from.Center)));
        _run.Step(Clock.Rate);
        Assert.Equal(to, thing.m_metaCell?.Anchor);
    }

    static int CountOf(string kind) => DrawnObject.GetObjectCountOfType(MatchObjectDefinition.GetDefinition(kind)!);

    /// <summary>
    /// Fails at once if the level can't be opened, then gives it 60 steps to set itself up.
    /// </summary>
    void Open(string level)
    {
        Assert.True(Game.Open(level));
        _run.Step(60);
    }
}
