/*
 * Plays the game's lessons for a new player inside a simulated run and checks what is pending,
 * running or shown afterwards. Each test opens a GameRun, enters a level and sets the scene by
 * changing the board, the camera, the clock or a lesson's pending mark. It then moves time on with
 * Step or Until, while input comes from raw presses or from Newcomer.Learn, which carries out what
 * the lessons ask for. The results are read from static state such as UI_TutorManager,
 * Board.Instance and UIManager, so a run has to be entered before they are used. Tests about
 * quitting open a second run on the same folder, once the first has been disposed.
 */
namespace Corvalis.Brambleton.Tests;

public class LessonTests
{
    /// <summary>
    /// The order plays no part in the checks, which ask of each step whether it is still pending.
    /// The length does: the test about quitting takes it as the least number of places where a
    /// player can be interrupted.
    /// </summary>
    static readonly TutorStep[] FirstLessons =
    [
        TutorStep.SD_MysteryIsland, TutorStep.SD_DragonEggs, TutorStep.SD_MergeStep1, TutorStep.SD_MergeStep2, TutorStep.Tome_Essence_drag,
        TutorStep.SD_TapBall, TutorStep.SD_MergeStep3,
    ];

    /// <summary>What can wait comes when he has played for so long.</summary>
    const int SecondsOfQuiet = 60;

    /// <summary>
    /// The plain way through: no step is started by hand, and Newcomer.Learn follows whatever comes
    /// up until nothing is left.
    /// </summary>
    [Fact]
    public void WhoeverDoesWhatIsShownLearnsAllAndLiftsTheFirstFog()
    {
        // With isTaught: true, lessons come up by themselves after Enter. Tests that leave it out
        // mark a lesson as pending and set it going on their own.
        using var game = new GameRun(isTaught: true);
        game.Enter();
        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        Assert.DoesNotContain(FirstLessons, UI_TutorManager.IsPending);
        // The fog may lift some time after the last step is done, so this waits for it. A lifted
        // area counts as false here.
        game.Until(static () => !Board.Instance.GetFogArea(FogGroupID.A));
    }

    /// <summary>He quits as soon as another step has begun, and comes back.</summary>
    [Fact]
    public void NobodyIsLockedOutWhenHeQuitsInTheMiddleOfALesson()
    {
        using var folder = new TemporaryFolder();
        // Kept outside the loop, because it has to remember across the runs where the player has
        // already quit.
        var seen = new HashSet<string> { "" };
        // Each pass is one sitting. Add gives true only for a place not met before, so Learn stops
        // there and returns true, and the run is disposed in the middle of the lesson. A pass that
        // meets nothing new plays to the end, gives false, and is the one whose outcome is
        // checked.
        for (bool wasStopped = true; wasStopped;)
        {
            // Declared inside the loop so that it is disposed at the end of each pass, also after
            // continue. The next run then starts from what this one has left in the folder.
            using var game = new GameRun(folder.Path, isTaught: true);
            game.Enter();
            wasStopped = Newcomer.Learn(game, () => seen.Add(Newcomer.Place));
            if (wasStopped) continue;
            Newcomer.AssertThatAllIsFree(game);
            Assert.DoesNotContain(FirstLessons, UI_TutorManager.IsPending);
            // Goes beyond the pending marks: a thing on the open board must really accept a touch
            // again.
            Assert.True(DrawnObject.GetAllDrawnObjects().First(static it => !it.Dead && !it.InFog).IsInASelectableState());
        }
        // The set starts with one entry, so a count above 7 means that he has quit in at least
        // seven different places. Without this the test would pass even if Learn were hardly ever
        // interrupted.
        Assert.True(seen.Count > FirstLessons.Length);
    }

    /// <summary>The picture of the first one had flown off, and was never seen again.</summary>
    [Fact]
    public void WhateverIsNewShowsItsPicture()
    {
        using var game = new GameRun();
        game.Enter();
        // Two lessons in one run, because the second shows whether the panel has recovered from
        // the flight of the first one's picture.
        foreach (string lesson in (string[])["Tip_Event_Festival", "Tip_Friend"])
        {
            UI_TutorManager.RunTutorWithName(lesson);
            // The pattern fails on null and on a panel that is there but not shown, so the wait
            // goes on in both cases.
            game.Until(static () => UIManager.GetLastShowingUI() is UIPanelSysUnlockedTip { isShowUI: true });
            // Single throws unless the panel holds exactly one icon, so a missing or doubled
            // picture fails here too, not just a faded one.
            Assert.Equal(1, UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIIcon>().Single().Alpha);
            game.Until(static () => !UIManager.HasUI);
            // Two seconds for the rest of the flight after the panel has closed. The lesson is
            // then stopped, so that the next one doesn't meet it still running.
            game.Step(2 * Clock.Rate);
            UI_TutorManager.StopCurrentTutor();
        }
    }

    /// <summary>All places on the shelf are taken, so its button lies in the drawer.</summary>
    [Fact]
    public void WhateverIsNewFliesIntoTheOpenDrawer()
    {
        using var game = new GameRun();
        game.Enter();
        // Five blank drawings of equal size. Three find a place on the shelf, which leaves all[3]
        // and all[4] for the drawer.
        Widget[] all = [.. Enumerable.Range(0, 5).Select(static _ => new Drawing(100, 100, static (_, _) => { }))];
        Kit.Pin(GuiManager.UIRoot, .5f, .5f, new UIShelf(3, 3, static _ => 0, all));
        game.Step(5 * Clock.Rate);
        // A panel that came up on entering would be in the way of the one opened next.
        game.Until(static () => !UIManager.HasUI);
        bool hasArrived = false;
        ((UIPanelSysUnlockedTip)UIManager.Instance.OpenUIPanel(UIPanelSysUnlockedTip.Path)!)
            .ShowTutorIcon(all[3], showTime: 1, flyTime: .5f, "UI/Dew/Neighbour", "", "", () => hasArrived = true);
        game.Until(() => hasArrived);
        // Both widgets of the drawer are looked at, not only the one aimed at: the drawer opens as
        // a whole when the picture arrives, and two seconds later it has closed as a whole.
        Assert.Equal((1, 1), Look());
        game.Step(2 * Clock.Rate);
        Assert.Equal((0, 0), Look());

        (float, float) Look()
        {
            // The size itself is thrown away. The read matters only for what the getter does, and
            // it comes before the alphas are read, so keep this order.
            _ = all[0].Size;
            return (all[3].Alpha, all[4].Alpha);
        }
    }

    /// <summary>The lesson itself is over at once.</summary>
    [Fact]
    public void TheDrawerStaysOpenWhileAnArrowPointsIntoIt()
    {
        using var game = new GameRun();
        game.Enter();
        game.Until(static () => !UIManager.HasUI);
        Widget[] all = [.. Enumerable.Range(0, 5).Select(static _ => new Drawing(100, 100, static (_, _) => { }))];
        Kit.Pin(GuiManager.UIRoot, .5f, .5f, new UIShelf(3, 3, static _ => 0, all));
        game.Step(5 * Clock.Rate);
        // The drawer is brought out first and the arrow set on its content afterwards. From here
        // on nothing but time passes, so the arrow alone has to account for how long the drawer
        // stays open.
        UIShelf.Bring(all[4]);
        BouncingArrow.PointAt(all[4]);
        // Three seconds in, the drawer must still be open. After six more, nine in all, it must
        // have closed by itself.
        game.Step(3 * Clock.Rate);
        Assert.Equal(1, Look());
        game.Step(6 * Clock.Rate);
        Assert.Equal(0, Look());

        float Look()
        {
            _ = all[0].Size;
            return all[4].Alpha;
        }
    }

    /// <summary>
    /// The pending mark has to outlive a restart, and the word still has to wait for a quiet moment
    /// instead of coming up on entry.
    /// </summary>
    [Fact]
    public void WhoeverQuitsBeforeTheWordOnFogHearsItWhenHeIsBack()
    {
        using var folder = new TemporaryFolder();
        // The block disposes the first run before the second one opens the same folder. With a
        // plain using declaration both would be alive at once.
        using (var game = new GameRun(folder.Path))
        {
            game.Enter();
            UI_TutorManager.UpdateTutorState(TutorStep.Tip_EvilFog, isPending: true);
        }
        using var next = new GameRun(folder.Path, isTaught: true);
        next.Enter();
        // Ten seconds are too short for the word to come, so the mark must still be untouched.
        // This shows that it was carried over and not used up by the restart.
        next.Step(10 * Clock.Rate);
        Assert.True(UI_TutorManager.IsUnmarked(TutorStep.Tip_EvilFog));
        // Nobody touches anything during this minute, which is the quiet that the word waits for.
        // Once the tip shows, the mark must be gone.
        next.Step(SecondsOfQuiet * Clock.Rate);
        next.Until(static () => TomeTip.AnyTutorialShowing);
        Assert.False(UI_TutorManager.IsUnmarked(TutorStep.Tip_EvilFog));
    }

    /// <summary>The word on fog follows on the first lesson, which has nothing left to show.</summary>
    [Fact]
    public void WhoeverMergesTheFirstEggsBeforeTheHandComesHearsOfFog()
    {
        using var game = new GameRun();
        game.Enter();
        // ToArray takes a copy first, since destroying the eggs may change the list that is being
        // walked through.
        foreach (var egg in DrawnObject.GetDefObject("Dragon_Crimson_0")!.ToArray()) egg.DestroyDrawnObject_Immediate();
        // Both are marked, although the first has lost its eggs. The point is that a lesson with
        // nothing to show must not keep the one after it from coming.
        foreach (var step in new[] { TutorStep.SD_DragonEggs, TutorStep.Tip_EvilFog }) UI_TutorManager.UpdateTutorState(step, isPending: true);
        CommonUISystem.Instance.TeachNext();
        // Looks after every frame, for two minutes at most, and ends early when the tip opens.
        // Running out of time doesn't fail here but in the comparison below, which then shows both
        // values.
        for (int i = 0; i < 2 * SecondsOfQuiet * Clock.Rate && !TomeTip.AnyTutorialShowing; i++) game.Step(1);
        Assert.Equal((true, false), (TomeTip.AnyTutorialShowing, UI_TutorManager.IsUnmarked(TutorStep.Tip_EvilFog)));
    }

    /// <summary>The hand shows one way to merge them, but there are others. Beside one of the others is near enough.</summary>
    [Theory]
    [InlineData(14, 19)]
    [InlineData(15, 18)]
    [InlineData(15, 19)]
    public void DreamEggsMergeWithWhicheverPartnerHeLikes(int x, int y)
    {
        using var game = new GameRun();
        FindDreamEggs(game);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_SoulEgg1);
        // The first merge always goes the same way. Only the second one, with the egg that comes
        // of it, varies with x and y.
        Drag((15, 17), (17, 18), "Element_SoulEgg_5");
        game.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.Tip_SoulEgg2);
        // The cell is read from the egg and not written down, because it is known only after the
        // first merge.
        var egg = DrawnObject.GetDefObject("Element_SoulEgg_6")![0].m_metaCell!.Anchor;
        Drag((egg.XIndex, egg.YIndex), (x, y), "Element_SoulEgg_6");
        Newcomer.Learn(game);
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg2));
        // An empty list means that the partners were used up as well. An egg that was merely put
        // down somewhere would still be in it.
        Assert.Empty(DrawnObject.GetDefObject("Element_SoulEgg_6")!);

        void Drag((int X, int Y) from, (int X, int Y) to, string thing)
        {
            // Learn plays on until the mask lights up the given kind of thing. It has to return
            // true, since false would mean that the lessons ended before that mask came.
            Assert.True(Newcomer.Learn(game, () => Newcomer.Step is UI_TutorShowWorldMask mask && mask.highlightPrefabName == thing));
            // Time for the mask and the view to come to rest. OnScreen is worked out after it, so
            // the drag starts where the egg is then seen.
            game.Step(180);
            game.Do(new PlayHand().Drag(OnScreen(from), OnScreen(to)));
            game.Step(120);
        }

        // Adding a half to each index gives the middle of the cell: (15, 17) becomes (15.5, 17.5)
        // on the grid, then a place in the world, then one on the screen.
        static Vector2 OnScreen((int X, int Y) cell) => CameraManager.Instance.Camera.ToScreen(Board.MapGridToWorld(cell.X + .5f, cell.Y + .5f));
    }

    /// <summary>Whoever carries the egg to either of the others, or beside them, has done what was asked.</summary>
    [Theory]
    [InlineData(TutorStep.SD_MergeStep1, "PlainGrass", 22, 13)]
    [InlineData(TutorStep.SD_DragonEggs, "Dragon_Crimson_0", 20, 11)]
    [InlineData(TutorStep.SD_DragonEggs, "Dragon_Crimson_0", 21, 12)]
    [InlineData(TutorStep.SD_MergeStep3, "Dragon_Rock_0", 27, 14)]
    [InlineData(TutorStep.SD_MergeStep3, "Dragon_Rock_0", 27, 15)]
    public void TheFirstEggsMergeWhereverTheyMeet(TutorStep lesson, string egg, int x, int y)
    {
        using var game = new GameRun();
        game.Enter();
        // Marked as pending before it is started, because this run begins without isTaught.
        UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(lesson);
        // When no lesson runs the expression is null, which matches no type, so Learn just goes
        // on. It stops at the first entry that lights up something on the board.
        Newcomer.Learn(game, static () => UI_TutorManager.CurrentRunningTutorData_?.GetDataByIndex(UI_TutorManager.CurrentRunningDataIndex_) is UI_TutorShowWorldMask);
        game.Step(180);
        int before = Living().Count();
        // Takes the egg furthest to the left, the one with the smallest XIndex, and drops it in
        // the middle of the cell from the test data, such as (22.5, 13.5) for 22 and 13.
        game.Do(new PlayHand().Drag(OnScreen(Living().MinBy(static it => it.m_metaCell!.Anchor.XIndex)!.m_metaCell!.Anchor.Center), OnScreen(Board.MapGridToWorld(x + .5f, y + .5f))));
        game.Step(120);
        // Three fewer of the same kind means that the carried one and both others have merged. A
        // drop without a merge would leave the number as it was.
        Assert.Equal(before - 3, Living().Count());

        // Evaluated anew on each call, so the count after the drag doesn't reuse what was found
        // before it.
        IEnumerable<DrawnObject> Living() => DrawnObject.GetDefObject(egg)!.Where(static it => !it.Dead && !it.InFog);

        static Vector2 OnScreen(Vector2 place) => CameraManager.Instance.Camera.ToScreen(place);
    }

    /// <summary>While somebody harvests, the board is bright and no hand shows. The next lesson begins when he has put down what he holds.</summary>
    [Theory]
    [InlineData(TutorStep.Tome_Essence_drag, 0, 1, false, 0)]
    [InlineData(TutorStep.Tome_Essence_drag, 0, 2, true, 0)]
    [InlineData(TutorStep.Tome_Essence_drag, 1, 0, false, 3)] // that one lies alone
    [InlineData(TutorStep.SD_TapBall, 0, 1, false, 0)] // its Glint is still being carried
    public void WhoeverMergesByHimselfBetweenTwoLessonsIsntCutOff(TutorStep lesson, int dragged, int partner, bool holdsItForLong, int left)
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        // Stops in the gap: the step is already the current one, but it only waits and doesn't
        // guide him yet.
        Newcomer.Learn(game, () => UI_TutorManager.currentTutorStep == lesson && UI_TutorManager.OnlyWaits);
        // The array holds on to these very eggs, so they can be asked about later, even when the
        // merge has destroyed them.
        var eggs = DrawnObject.GetDefObject("Dragon_Rock_0")!.Where(static it => !it.Dead && !it.InFog).ToArray();
        var camera = CameraManager.Instance.Camera;
        // Pressed, held for a few frames and only then moved, so that the game takes it for a drag
        // and not for a tap.
        Input.Press(camera.ToScreen(eggs[dragged].DrawnCenter));
        game.Step(5);
        Input.Move(camera.ToScreen(eggs[partner].DrawnCenter));
        game.Step(10);
        // He holds the egg until the waiting step has ended, then for 120 frames more. The next
        // lesson must not begin in that time, because it would take the egg out of his hand.
        if (holdsItForLong)
        {
            game.Until(static () => !UI_TutorManager.IsTutoring);
            game.Step(120);
            Assert.False(UI_TutorManager.IsTutoring);
        }
        // Let go where the pointer already is, so the drop adds no movement of its own.
        Input.Release(Input.Pointer);
        game.Step(60);
        // The 3 makes sure that the board held what the test data counts on. A destroyed egg
        // counts as false, so it and one that is still dying are both left out of what remains.
        Assert.Equal((3, left), (eggs.Length, eggs.Count(static egg => egg && !egg.IsDying)));

        // The rest must still be learnable to the end, although the eggs of a later step may be
        // gone by now.
        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        Assert.DoesNotContain(FirstLessons, UI_TutorManager.IsPending);
        game.Until(static () => !Board.Instance.GetFogArea(FogGroupID.A));
    }

    /// <summary>Nothing tells a newcomer that another lesson will point at these eggs. Wherever he drops one, they merge or are back in their places.</summary>
    [Theory]
    [InlineData(TutorStep.Tome_Essence_drag, 27, 14, 15, 0)]
    [InlineData(TutorStep.Tome_Essence_drag, 23, 15, 15, 3)]
    [InlineData(TutorStep.SD_TapBall, 27, 14, 15, 0)]
    [InlineData(TutorStep.SD_TapBall, 23, 15, 15, 3)]
    [InlineData(TutorStep.SD_TapBall, 23, 15, 240, 3)] // their lesson takes it out of his hand
    public void EggsComeAlongBeforeTheirLesson(TutorStep lesson, int x, int y, int frames, int left)
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        Newcomer.Learn(game, () => UI_TutorManager.currentTutorStep == lesson && UI_TutorManager.OnlyWaits);
        var eggs = DrawnObject.GetDefObject("Dragon_Rock_0")!.Where(static it => !it.Dead && !it.InFog).ToArray();
        // Noted before the drag, as an egg's cell changes when it is carried. The order is that of
        // the eggs, so the two lists can be compared one by one.
        var places = eggs.Select(static it => it.m_metaCell!.Anchor).ToArray();
        var camera = CameraManager.Instance.Camera;
        // The one furthest to the left is the one that gets carried.
        var lone = eggs.MinBy(static it => it.m_metaCell!.Anchor.XIndex)!;
        Input.Press(camera.ToScreen(lone.DrawnCenter));
        game.Step(5);
        Input.Move(camera.ToScreen(Board.MapGridToWorld(x + .5f, y + .5f)));
        game.Step(15);
        // Proves that the egg has really been picked up. While it has no cell the value is null,
        // which differs from its old place too. Without this check, the rows that expect three
        // eggs would pass if the drag had never begun.
        Assert.NotEqual(places[Array.IndexOf(eggs, lone)], lone.m_metaCell?.Anchor);
        // Fifteen frames have gone by already. With 15 nothing is added, and with 240 he holds it
        // for 225 more, long enough for its lesson to begin.
        game.Step(frames - 15);
        Input.Release(Input.Pointer);
        game.Step(60);
        Assert.Equal(left, eggs.Count(static egg => egg && !egg.IsDying));
        // Checked only when eggs are left, since merged ones have no place to compare.
        if (left > 0) Assert.Equal(places, eggs.Select(static it => it.m_metaCell!.Anchor));

        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        Assert.DoesNotContain(FirstLessons, UI_TutorManager.IsPending);
    }

    /// <summary>He could do nothing else while he reads it.</summary>
    [Fact]
    public void TheOwlWaitsUntilHeHasPaused()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(10 * Clock.Rate);
        // An empty cell, so that the taps count as play but pick up or open nothing.
        var place = CameraManager.Instance.Camera.ToScreen(Board.Instance.EmptyLivingCells.First().Center);
        // One tap before the tip is asked for, so that he is already busy at that moment.
        Work();
        TomeTip.GetTip(GameTipTypeID.Tip_EvilFog)!.Show();
        // Ten rounds of a tap and two seconds of rest make over twenty seconds of play. None of
        // these short rests may count as a pause.
        for (int i = 0; i < 10; i++) Work();
        Assert.False(TomeTip.AnyTutorialShowing);
        game.Until(static () => TomeTip.AnyTutorialShowing);

        void Work()
        {
            Input.Press(place);
            game.Step(5);
            Input.Release(place);
            game.Step(2 * Clock.Rate);
        }
    }

    /// <summary>Its dusk comes when he has seen that, and so does the view of it. But taps are kept away from the start.</summary>
    [Fact]
    public void TheNextLessonHasBegunWhileLandWakes()
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        // The guide component is waited for as well, because the step can be current before
        // anything of it is on the scene.
        Newcomer.Learn(game, static () => UI_TutorManager.currentTutorStep == TutorStep.SD_MergeStep2 && Scenes.Components.Any(static it => it is Component_FingelGuide));
        game.Step(3);
        // Makes sure that the land is still waking. Otherwise the checks below would say nothing
        // about the time in between.
        Assert.True(Component_LifeParticle.IsAtWork);
        // The spotlight already lies on top at this point of the screen, so it catches taps
        // although its dusk isn't seen yet.
        Assert.IsType<UISpotlight>(Pointer.FindAt(new(740, 60)));

        // Moves the view five units aside and keeps the new position, so that a later glide
        // towards the lesson can be measured from there.
        var view = CameraManager.Instance.Position2D -= new Vector2(5, 0);
        game.Until(static () => !Component_LifeParticle.IsAtWork);
        // Up to the end of the waking the view has stayed within a tenth of a unit. One second
        // later it must have moved by at least 1.
        Assert.InRange(Way(), 0, .1f);
        game.Step(Clock.Rate);
        Assert.InRange(Way(), 1, 10);

        float Way() => Vector2.Distance(view, CameraManager.Instance.Position2D);
    }

    /// <summary>His bramblings are on their way to open that door, and to rake those leaves.</summary>
    [Theory]
    [InlineData("House_of_Cards", true)]
    [InlineData("Stuck_Door", false)]
    [InlineData("Leaf_Pile", false)]
    public void OnlyWhatReallyStaysIsCalledRooted(string kind, bool isRooted)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(10 * Clock.Rate);
        // Selecting a thing that can't be moved is what brings the tip. The doors and leaves look
        // just as fixed, but must stay without it.
        DrawnObject.CreateInFreeCell(kind)!.Select();
        game.Step(5 * Clock.Rate);
        Assert.Equal(isRooted, TomeTip.AnyTutorialShowing);
    }

    /// <summary>He has touched it and played on, so his first pause is the end of the level.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyGivesAdviceOnceALevelIsOver(bool isWon)
    {
        using var game = new GameRun();
        Assert.True(Game.Open("Level_2_3B"));
        game.Step(10 * Clock.Rate);
        UIManager.Instance.CloseAllUI();
        game.Step(Clock.Rate);
        // Touches the kind of thing whose selection is known to bring a tip, so there is advice
        // waiting when the level ends.
        game.Tap(DrawnObject.CreateInFreeCell("House_of_Cards")!.Position2D);
        if (isWon) Game.LevelCompleted();
        else Game.Defeated();
        // Looks once a second for fifteen seconds, starting right after the end. A tip that closes
        // again before the last look can still be caught.
        for (int i = 0; i < 15; i++)
        {
            Assert.False(TomeTip.AnyTutorialShowing);
            game.Step(Clock.Rate);
        }
    }

    /// <summary>The view goes to his first Dream Egg when the owl tells of it, and not before.</summary>
    [Fact]
    public void NobodyLosesHisViewToADreamEggWhileHePlays()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(10 * Clock.Rate);
        // Noted before the egg appears, so that any move of the view on its account shows up.
        var view = CameraManager.Instance.Position2D;
        var place = CameraManager.Instance.Camera.ToScreen(Board.Instance.EmptyLivingCells.First().Center);
        DrawnObject.CreateInFreeCell("Element_SoulEgg_6");
        // Five taps with two and a half seconds between them, which is too short a rest for the
        // owl to speak.
        for (int i = 0; i < 5; i++)
        {
            Input.Press(place);
            game.Step(5);
            Input.Release(place);
            game.Step(5 * Clock.Rate / 2);
        }
        // The position must be exactly the same, since even the start of a glide would disturb him
        // while he plays.
        Assert.Equal((view, false), (CameraManager.Instance.Position2D, TomeTip.AnyTutorialShowing));
        game.Until(static () => TomeTip.AnyTutorialShowing);
        game.Step(Clock.Rate);
        Assert.NotEqual(view, CameraManager.Instance.Position2D);

        // Closes the tip as a whole, without waiting for its text to end, because the panel about
        // the egg comes only after it.
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true);
        game.Step(3 * Clock.Rate);
        Assert.IsType<UIPanel_NewFunctionTips_SoulEgg>(UIManager.GetLastShowingUI()); // not minutes later, when the egg may be gone
    }

    /// <summary>
    /// A lesson may be under way when he opens a window. Its words have to wait until that window
    /// is closed, but must not be lost.
    /// </summary>
    [Fact]
    public void ALessonSpeaksWhenHeHasClosedWhatHeHasOpened()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_PaidLand);
        UIManager.Instance.OpenUIPanel(Modal_Settings.Path); // while it leads him there
        game.Step(120);
        // After 120 frames the settings are still open, so silence here means that the lesson
        // holds back its tip.
        Assert.False(UI_TutorManager.Instance.IsCurrentTutorShowingTip);
        UIManager.Instance.CloseAllUI();
        game.Until(static () => UI_TutorManager.Instance.IsCurrentTutorShowingTip);
    }

    /// <summary>A window with a task goes first, and something else may ask for the lesson meanwhile.</summary>
    [Fact]
    public void ALessonThatIsAskedForTwiceComesOnce()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        UIManager.Instance.OpenUIPanel(Doors.Task);
        // Both requests come while the task window is open, so neither can begin at once and the
        // second meets the first still waiting.
        for (int i = 0; i < 2; i++) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_PaidLand);
        UIManager.Instance.CloseAllUI();
        game.Until(static () => UI_TutorManager.IsTutoring);
        UI_TutorManager.StopCurrentTutor();
        // Had the second request been kept apart, it would begin within these five seconds, now
        // that the first has been stopped.
        game.Step(5 * Clock.Rate);
        Assert.False(UI_TutorManager.IsTutoring);
    }

    /// <summary>Before a lesson and during it, nobody wonders whether he has missed the thing.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatHasToWaitForItsTurnTrembles(bool isTeaching)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        // A pending lesson is enough for the first case: nothing runs yet, but the grass is
        // already being kept for its turn.
        UI_TutorManager.UpdateTutorState(TutorStep.SD_MergeStep3, isPending: true);
        if (isTeaching)
        {
            UI_TutorManager.RunTutorWithTutorStep(TutorStep.SD_MergeStep3);
            game.Step(120);
            // Gets the spoken part out of the way, so that the press below meets the lesson's own
            // stage and not its dialog.
            UI_TutorManager.Instance.guideTomeTipDlg.Tapped(forceComplete: true);
            game.Step(120);
        }
        // During the lesson it is whatever stands on cell (27, 14), before it any living grass
        // outside the fog.
        var thing = isTeaching ? Board.Instance.GetCell(27, 14)!.Occupant! : DrawnObject.GetDefObject("PlainGrass")!.First(static it => !it.Dead && !it.InFog);
        Input.Press(CameraManager.Instance.Camera.ToScreen(thing.DrawnCenter));
        game.Step(5);
        // The tremble is asked for on the pressed thing itself, and the first value confirms that
        // the case was set up as meant.
        Assert.Equal((isTeaching, true), (UI_TutorManager.IsTutoring, Tween.IsKindRunning(thing.SceneObject, "ShakePosition")));
    }

    /// <summary>The first areas at home open up the game step by step, and never two of them at once.</summary>
    [Theory]
    [InlineData(FogGroupID.C, TutorStep.Tip_SoulEgg1, TutorStep.Tip_Discovery)]
    [InlineData(FogGroupID.C, TutorStep.Tip_Discovery, TutorStep.Tip_BattlePass)]
    [InlineData(FogGroupID.D, TutorStep.Tip_CompleteLevel_hard, TutorStep.Tip_BattlePass)]
    public void LiftedFogIsFollowedByTheLessonThatIsDue(FogGroupID fog, TutorStep due, TutorStep later)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        // Lifted directly and in a fixed order for every row, so the rows differ only in which
        // area is reported below.
        foreach (var group in new[] { FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C, FogGroupID.D }) Board.Instance.GetFogArea(group)!.Unfog();
        LevelDataManager.LevelData[LevelManager.FormOf(Consts.LEVEL_START_4)].TimesWon = 1;
        game.Step(300);
        // Both are marked, so the choice between them is left to the game. For C the rows together
        // give an order: Tip_SoulEgg1 comes before Tip_Discovery, and that before Tip_BattlePass.
        foreach (var lesson in new[] { due, later }) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        // The area is handed over by its name, so FogGroupID.C arrives as the text C.
        UI_TutorManager.Teach("fog", $"{fog}");
        for (int i = 0; i < 4 * SecondsOfQuiet * Clock.Rate && !UI_TutorManager.IsTutoring; i++) game.Step(1);
        Assert.Equal(due, UI_TutorManager.currentTutorStep);
        Newcomer.Learn(game);
        // The one that was due is done, while the other still waits and has not been started in
        // its wake.
        Assert.Equal((false, true), (UI_TutorManager.IsPending(due), UI_TutorManager.IsPending(later)));
    }

    /// <summary>A lesson has waited for its turn, and he has merged the eggs meanwhile. What would follow on it mustn't hold up anything.</summary>
    [Fact]
    public void WhoHasFoundOutByHimselfIsNeverLockedOut()
    {
        using var game = new GameRun();
        FindDreamEggs(game);
        // Only asks for the lesson. It still waits for its turn when the eggs are taken away in
        // the next line.
        UI_TutorManager.Teach("fog", "C");
        foreach (var egg in DrawnObject.GetDefObject("Element_SoulEgg_5")!.ToArray()) egg.DestroyDrawnObject_Immediate();
        for (int i = 0; i < 2 * SecondsOfQuiet * Clock.Rate && UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg1); i++) game.Step(1);
        game.Step(Clock.Rate);
        // The second Dream Egg lesson was marked too and depends on the first. IsLessonNear must
        // be false all the same, or the player would be held up by a lesson that can't come.
        Assert.Equal((false, false), (UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg1), DrawnObject.IsLessonNear));
    }

    /// <summary>He has quit while it waited for its turn.</summary>
    [Theory]
    [InlineData(TutorStep.Tome_DeadLand)]
    [InlineData(TutorStep.Tip_TapCoin)]
    [InlineData(TutorStep.Tip_GetLevelElf2)]
    public void ALessonThatWaitedComesAfterARestart(TutorStep lesson)
    {
        using var folder = new TemporaryFolder();
        using (var game = new GameRun(folder.Path))
        {
            game.Enter();
            var level = LevelDataManager.LevelData[LevelManager.FormOf(Consts.LEVEL_START_4)];
            level.TimesWon = 1;
            // The win is changed in memory only, so it has to be written out for the second run to
            // find it.
            QVSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
            // The penny and the parcel are there for every row, so that the lessons on coins and
            // parcels have something to point at after the restart.
            DrawnObject.CreateInFreeCell("Magic_Coin_1_Root");
            LootOrb.CreateFromInstance(DrawnObject.CreateInFreeCell("PlainGrass")!);
            UI_TutorManager.UpdateTutorState(lesson, isPending: true);
            game.Step(60);
            // Saves the board after the new things have had 60 frames to settle. They have to be
            // in the folder before the run is disposed.
            QVSaveLoad.AutoSaveLevel();
        }
        using var later = new GameRun(folder.Path, isTaught: true);
        later.Enter();
        // Waits for this lesson by name, for three minutes at most, since other lessons may come
        // up before it.
        for (int i = 0; i < 3 * SecondsOfQuiet * Clock.Rate && UI_TutorManager.currentTutorStep != lesson; i++) later.Step(1);
        Assert.Equal(lesson, UI_TutorManager.currentTutorStep);
    }

    /// <summary>They are much alike. A lesson about anything else can come on the same day.</summary>
    [Theory]
    [InlineData(TutorStep.Tip_FreeReward, 0, false)]
    [InlineData(TutorStep.Tip_FreeReward, 1, true)]
    [InlineData(TutorStep.Tip_MergeAssist, 0, true)]
    public void OnlyOneListOfPrizesOpensInADay(TutorStep next, int daysLater, bool begins)
    {
        // The run starts at noon on a fixed day, so that moving the clock on by an hour can't slip
        // past midnight.
        using var game = new GameRun(now: new(2027, 3, 1, 12, 0, 0));
        game.Enter();
        game.Step(300);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_BattlePass);
        // Being started is enough to use up the day. It doesn't have to be played to its end.
        UI_TutorManager.StopCurrentTutor();
        // With 0 it is 13 o'clock on the same day, with 1 the same hour on the next.
        Clock.Set(new(2027, 3, 1 + daysLater, 13, 0, 0, TimeSpan.Zero));
        UI_TutorManager.UpdateTutorState(next, isPending: true);
        UI_TutorManager.TeachInTurn(next);
        for (int i = 0; i < 4 * SecondsOfQuiet * Clock.Rate && !UI_TutorManager.IsTutoring; i++) game.Step(1);
        // When it may not begin, None has to hold for the full four minutes, as the loop ends
        // early only for a lesson that starts.
        Assert.Equal(begins ? next : TutorStep.None, UI_TutorManager.currentTutorStep);
    }

    /// <summary>He has opened parcels for long.</summary>
    [Fact]
    public void WhoHasOpenedAParcelIsntToldHow()
    {
        using var game = new GameRun();
        game.Enter();
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_GetLevelElf2, isPending: true);
        // The parcel is made from a piece of grass, and the lesson on it is only marked, never
        // started. The tap alone has to settle it.
        var parcel = LootOrb.CreateFromInstance(DrawnObject.CreateInFreeCell("PlainGrass")!)!;
        game.Step(120);
        parcel.ConfirmedTap();
        game.Step(120);
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tip_GetLevelElf2));
    }

    /// <summary>The post may have brought him another one. The book of the town's folks follows all the same.</summary>
    [Theory]
    [InlineData("Dragon_Crimson_Nest", true)]
    [InlineData("Dragon_Crimson_Nest", false)]
    [InlineData("Elf_CrimsonElvess_Nest_Tutorial", true)]
    public void WhoHasTakenAnEggOutOfANestIsntToldHow(string kind, bool hasSeenOurs)
    {
        using var game = new GameRun();
        game.Enter();
        // Lifts the first two areas only when the row says so. This decides whether taking an egg
        // counts as having learned it.
        if (hasSeenOurs) foreach (var fog in new[] { FogGroupID.A, FogGroupID.B0 }) Board.Instance.GetFogArea(fog)!.Unfog();
        game.Step(300);
        foreach (var lesson in new[] { TutorStep.Tome_TapEggNests, TutorStep.Tip_DragonBook }) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        var nest = DrawnObject.CreateInFreeCell(kind)!;
        game.Step(60);
        nest.ConfirmedTap();
        game.Step(60);
        // Without those areas lifted the lesson must stay pending, even though he has just tapped
        // a nest of his own.
        Assert.Equal(!hasSeenOurs, UI_TutorManager.IsPending(TutorStep.Tome_TapEggNests));
        if (!hasSeenOurs) return;
        // Nobody asks for the book here. It has to follow by itself on the lesson that was settled
        // by the tap.
        for (int i = 0; i < 2 * SecondsOfQuiet * Clock.Rate && !UI_TutorManager.IsTutoring; i++) game.Step(1);
        Assert.Equal(TutorStep.Tip_DragonBook, UI_TutorManager.currentTutorStep);
    }

    /// <summary>
    /// The lesson on coins already waits for its turn when he takes one up himself, so it has to be
    /// dropped from the queue and not only from the list of pending ones.
    /// </summary>
    [Fact]
    public void WhoHasTakenAPennyIsntToldHow()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        var pennies = Enumerable.Range(0, 3).Select(static _ => DrawnObject.CreateInFreeCell("Magic_Coin_1_Root")!).ToArray();
        foreach (var lesson in new[] { TutorStep.Tip_TapCoin, TutorStep.Tip_ItemStore }) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        UI_TutorManager.TeachInTurn(TutorStep.Tip_TapCoin);
        game.Step(60);
        // Two more pennies stay on the board, so the lesson can't be left out merely for want of
        // things to show.
        pennies[0].Select();
        pennies[0].Deselect();
        for (int i = 0; i < 2 * SecondsOfQuiet * Clock.Rate && !UI_TutorManager.IsTutoring; i++) game.Step(1);
        // Only this lesson is ruled out. Tip_ItemStore is marked too and may well have begun.
        Assert.NotEqual(TutorStep.Tip_TapCoin, UI_TutorManager.currentTutorStep);
    }

    /// <summary>It would light up nothing. The next penny that wakes brings it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatHasWokenIsTaughtOnlyWhileItIsThere(bool stays)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        foreach (var lesson in new[] { TutorStep.Tip_TapCoin, TutorStep.Tip_ItemStore }) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        var penny = DrawnObject.CreateInFreeCell("Magic_Coin_1_Root")!;
        game.Step(60);
        (penny.DeathComponent = penny.SceneObject.Add<Component_FilledWithDeath>()).InitDeadLevel(1);
        // Takes the death off again, which is the waking that calls for the lesson. It was put on
        // by hand just before.
        penny.TryRemoveDeathComponents();
        game.Step(60);
        // Removed after 60 frames, when the waking has been noticed but the lesson has not begun
        // yet.
        if (!stays) penny.DestroyDrawnObject_Immediate();
        for (int i = 0; i < 2 * SecondsOfQuiet * Clock.Rate && !UI_TutorManager.IsTutoring; i++) game.Step(1);
        Assert.Equal(stays, UI_TutorManager.currentTutorStep == TutorStep.Tip_TapCoin);
        // Pending in both cases, for different reasons: either it runs and isn't finished, or it
        // was skipped and is kept for another penny.
        Assert.True(UI_TutorManager.IsPending(TutorStep.Tip_TapCoin));
    }

    /// <summary>Something wakes while he still looks at how merging goes. Closing that belongs to no step.</summary>
    [Fact]
    public void AWindowThatMakesWayForALessonTakesNoStepOfIt()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DrawnObject.CreateInFreeCell("Magic_Coin_1_Root");
        game.Step(120);
        // Opened before the lesson starts, so that the lesson has to close it. This closing must
        // not be taken for something he did in answer to a step.
        UIManager.Instance.OpenUIPanel(new UIPanelData_BaseGuideAnim("MergeHeal"));
        game.Step(60);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_TapCoin, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_TapCoin);
        game.Step(120);
        // The index is still 0, so the lesson stands at its first entry. Had the closing counted,
        // it would have moved on.
        Assert.Equal((TutorStep.Tip_TapCoin, 0), (UI_TutorManager.currentTutorStep, UI_TutorManager.CurrentRunningDataIndex_));
    }

    /// <summary>The view can't be moved during a lesson, and he may have looked elsewhere when it began.</summary>
    [Fact]
    public void WhatIsLitIsSeen()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        var penny = DrawnObject.CreateInFreeCell("Magic_Coin_1_Root")!;
        game.Step(120);
        // Puts the view twelve units to the right of the penny before the lesson begins.
        CameraManager.Instance.Position2D = penny.Position2D + new Vector2(12, 0);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_TapCoin, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_TapCoin);
        game.Step(60);
        Assert.InRange(CameraManager.Instance.Camera.ToScreen(penny.DrawnCenter).X, 0, Screen.Width);
        // The same once more while the lesson runs: the view is pushed off and the window changes
        // its size, and the penny must still come back into sight.
        CameraManager.Instance.Position2D = penny.Position2D + new Vector2(6, 0);
        Screen.Fit(new(800, 600));
        game.Step(60);
        Assert.InRange(CameraManager.Instance.Camera.ToScreen(penny.DrawnCenter).X, 0, Screen.Width);
        Newcomer.Learn(game);
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tip_TapCoin));
    }

    /// <summary>It would fling the view to the island's edge, and leave him there in the dark.</summary>
    [Fact]
    public void ATouchWhileTheViewTravelsDoesntTakeItElsewhere()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        var nest = DrawnObject.CreateInFreeCell("Elf_CrimsonElvess_Nest_Tutorial")!;
        game.Step(120);
        // The nest lies off the middle, so the lesson has to make the view travel. Twelve frames
        // later it is still on its way.
        CameraManager.Instance.Position2D = nest.Position2D + new Vector2(6, 0);
        UI_TutorManager.UpdateTutorState(TutorStep.Tome_TapEggNests, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tome_TapEggNests);
        game.Step(12);
        Input.Press(Screen.Middle);
        // Swipes to the right by 30 a frame. Fourteen steps make 420, which is where the finger is
        // then lifted, so the release adds no jump.
        for (int i = 1; i <= 14; i++)
        {
            game.Step(1);
            Input.Move(Screen.Middle + new Vector2(i * 30, 0));
        }
        Input.Release(Screen.Middle + new Vector2(420, 0));
        game.Step(200);
        Assert.InRange(CameraManager.Instance.Camera.ToScreen(nest.DrawnCenter).X, 0, Screen.Width);
        // Being in view isn't enough: the nest must also take the tap that ends its lesson.
        Newcomer.Learn(game);
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tome_TapEggNests));
    }

    /// <summary>The pluck that lifts the fog has also done a task, whose reward opens first.</summary>
    [Fact]
    public void WhatFogHasHiddenIsTaughtAfterTheReward()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DrawnObject.CreateInFreeCell("Elf_CrimsonElvess_Nest_Tutorial");
        // Sets the goal as reached without lifting any fog, so the lesson can only come from the
        // call to TeachWhatFogHid.
        Game.CurrentLevel!.Data.FogGoals[FogGroupID.B0].m_completed = true;
        UI_TutorManager.UpdateTutorState(TutorStep.Tome_TapEggNests, isPending: true);
        // A window is open before the lesson is asked for, and it stays open for the whole quiet
        // minute. That time alone would otherwise be enough for a lesson to begin.
        UIManager.Show(Modal_Settings.Path);
        game.Step(60);
        CommonUISystem.TeachWhatFogHid();
        game.Step(SecondsOfQuiet * Clock.Rate);
        Assert.False(UI_TutorManager.IsTutoring);
        // Closed the way a player would do it. The lesson must have been kept, since nobody asks
        // for it again.
        UIManager.GetLastShowingUI()!.GoBack();
        game.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.Tome_TapEggNests);
    }

    /// <summary>The first tap on the nest does a task, but two more are wanted. The next lesson leaves him time to merge what he has got.</summary>
    [Fact]
    public void ATaskThatALessonHasDoneIsPaidBetweenLessons()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        UI_TutorManager.HasFirstTasks = true;
        DrawnObject.CreateInFreeCell("Elf_CrimsonElvess_Nest_Tutorial");
        // Things to merge, so that there is something he can do in the pause between the two
        // lessons.
        for (int i = 0; i < 5; i++) DrawnObject.CreateInFreeCell("Dragon_Green_0");
        NewTutorTaskSystem.AddNewTaskFromCoding("ClickNest");
        game.Step(200);
        foreach (var lesson in new[] { TutorStep.Tome_TapEggNests, TutorStep.Tip_DragonBook }) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tome_TapEggNests);
        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        // The task goes away after Learn has returned and before the next lesson begins, which the
        // following check on Tip_DragonBook confirms.
        game.Until(static () => !NewTutorTaskSystem.HasTaskRunning("ClickNest"));
        Assert.True(UI_TutorManager.IsPending(TutorStep.Tip_DragonBook));
        Assert.True(DrawnObject.GetDefObject("Dragon_Green_0")![0].IsInASelectableState());
        game.Step(SecondsOfQuiet * Clock.Rate);
        // The second lesson isn't started by the test. It must get its turn by itself after the
        // minute in which he was free to merge.
        game.Until(static () => !UI_TutorManager.IsPending(TutorStep.Tip_DragonBook));
    }

    /// <summary>Nobody could close it below the dusk.</summary>
    [Fact]
    public void APanelThatIsOpenedWhileTheViewGlidesDoesntStayInTheWay()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DrawnObject.CreateInFreeCell("Elf_CrimsonElvess_Nest_Tutorial");
        game.Step(120);
        UI_TutorManager.UpdateTutorState(TutorStep.Tome_TapEggNests, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tome_TapEggNests);
        // Ten frames in, the lesson has begun but its view still glides, and a panel can slip in
        // at that moment.
        game.Step(10);
        UIManager.Show(Modal_Settings.Path);
        game.Step(120);
        // The panel has to give way and not the lesson, so both are checked.
        Assert.True(UI_TutorManager.IsTutoring);
        Assert.False(UIManager.HasUI);
        Newcomer.Learn(game);
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tome_TapEggNests));
    }

    /// <summary>Things that a lesson is about may be gone before it begins, or while it runs.</summary>
    [Theory]
    [InlineData("Dragon_Crimson_0")]
    [InlineData("PlainGrass")]
    [InlineData("Vuzozuzazed_1")]
    [InlineData("Dragon_Rock_0")]
    public void ALessonWithoutItsThingsIsLeftOut(string thing)
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        // These eggs vanish while their lesson runs. The other kinds are gone before their turn
        // comes, so both cases are covered.
        if (thing == "Dragon_Crimson_0") game.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.SD_DragonEggs);
        // Those in the fog are spared, because the lessons can't point at them yet.
        foreach (var it in DrawnObject.GetDefObject(thing)!.Where(static it => !it.InFog).ToArray()) it.DestroyDrawnObject_Immediate();
        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        Assert.DoesNotContain(FirstLessons, UI_TutorManager.IsPending);
    }

    /// <summary>
    /// Leaving the island in the middle of a lesson must neither hold him up in the other level nor
    /// count as having learned it.
    /// </summary>
    [Fact]
    public void WhoGoesElsewhereLeavesTheLessonBehindAndFindsItAgain()
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        game.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.SD_DragonEggs);
        Game.GoTo(Consts.LEVEL_START_2);
        // Both conditions are needed, as the level's ID alone doesn't tell whether it can be
        // played yet.
        game.Until(static () => Game.CurrentLevelID == Consts.LEVEL_START_2 && Game.IsPlayable);
        Newcomer.AssertThatAllIsFree(game);
        Game.GoTo(Consts.LEVEL_HOME);
        // The same step has to come up again on his return, not the one after it.
        game.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.SD_DragonEggs);
    }

    /// <summary>Players of before the lessons have a save, but no word on the guide in it.</summary>
    [Fact]
    public void WhoHasPlayedBeforeIsTaughtNothing()
    {
        using var folder = new TemporaryFolder();
        using (var game = new GameRun(folder.Path, isTaught: true))
        {
            game.Enter();
            // Turns the save into one from before the lessons: the two keys go and everything else
            // in the folder stays.
            foreach (string key in new[] { "_game_guide_step", "_game_firstplay_fortutor" }) Prefs.DeleteKey(key);
            game.Step(300);
        }
        // isTaught is on here as well, so only the state of the save can be the reason why no
        // lesson comes.
        using (var game = new GameRun(folder.Path, isTaught: true))
        {
            game.Enter();
            game.Step(300);
            Newcomer.AssertThatAllIsFree(game);
            Assert.DoesNotContain(FirstLessons, UI_TutorManager.IsPending);
        }
    }

    /// <summary>He enters, and the fog has lifted from them. Their lessons are still to come.</summary>
    static void FindDreamEggs(GameRun game)
    {
        // Call it once at the start of a run, in place of Enter. The lessons are marked last,
        // after the fog has had 300 frames to clear, and starting them is left to the caller.
        game.Enter();
        foreach (var fog in new[] { FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C }) Board.Instance.GetFogArea(fog)!.Unfog();
        game.Step(300);
        foreach (var lesson in new[] { TutorStep.Tip_SoulEgg1, TutorStep.Tip_SoulEgg2 }) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
    }
}
