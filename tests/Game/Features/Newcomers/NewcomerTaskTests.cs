/*
 * Follows a newcomer through his first tasks: how they are given, counted, saved and paid, and
 * which one comes next. Begin enters the game and switches the tasks on, AddNewTaskFromCoding
 * gives one, and Finish fulfils it and closes panels with AnswerAll until it no longer runs. The
 * tasks themselves are kept in the static NewTutorTaskSystem, and Strip is where the player sees
 * them. For a restart, a first GameRun is disposed of before a second one enters with isTaught
 * set, on the same folder or on what a pulled plug has left.
 */
namespace Corvalis.Brambleton.Tests;

public class NewcomerTaskTests
{
    /// <summary>
    /// Looked up at each use, because a second game has its own main panel.
    /// </summary>
    static UI_GoalContainer_Tutor Strip => CommonUISystem.Instance.mainPanel.GoalContainer_Tutor;

    /// <summary>He picks pennies up and is paid once, though the game was left before he had taken it.</summary>
    [Fact]
    public void ATaskIsKeptUntilItIsPaid()
    {
        using var folder = new TemporaryFolder();
        // The block ends the first game before the second one opens the same folder.
        using (var game = new GameRun(folder.Path))
        {
            Begin(game);
            // The third name gives no task, so two are running afterwards.
            NewTutorTaskSystem.AddNewTaskFromCoding("ClickCoins", "UpgradeDragonPower_01", "Nothing");
            Answer<UIPanel_NewTask_Tutorial>(game);
            Assert.Equal(2, NewTutorTaskSystem.activeTasks.Count);
            game.Until(static () => Strip.SceneObject.Active);
            // Reading Penny makes a new coin each time, so these are three different ones.
            for (int i = 0; i < 3; i++) GameActionHandler.RegisterAction(GameActionTypeID.Activate, Penny);
            // Each task is saved as its name and how far it has come, and a semicolon parts them:
            // three coins here, and nothing yet for the other.
            Assert.Equal("ClickCoins,3;UpgradeDragonPower_01,0", Prefs.GetString("NTTS_LTN"));
            Game.SaveLevelOrCamp();
            game.Step(200);
            // The coins are done, but nobody has been paid and no window shows. In this state the
            // game is left.
            Assert.Equal((2, false), (NewTutorTaskSystem.activeTasks.Count, UIManager.HasUI));
        }
        using (var game = new GameRun(folder.Path, isTaught: true))
        {
            game.Enter();
            // Counted before the payment can come, so that the difference below is the reward
            // alone.
            int before = Tuppences;
            // The pattern fits only when the second task is the last one left, which means that
            // the first was paid and taken off.
            game.Until(static () => NewTutorTaskSystem.activeTasks is [{ LocalID: "UpgradeDragonPower_01" }]);
            Assert.Equal(before + 2, Tuppences);
        }
    }

    /// <summary>Home from a level that is won, the hill opens over the praise.</summary>
    [Fact]
    public void ThePraiseComesBackWhenAnotherPanelPushesItAway()
    {
        using var game = new GameRun();
        Begin(game);
        NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_hard");
        NewTutorTaskSystem.activeTasks[0].SatisfyOnceTutorTask();
        game.Step(60 * Clock.Rate); // he has just closed a window
        game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_NewTask_Complete_Tutorial);
        LevelManager.ShowLevelPanel(null);
        game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_ChooseLevel);
        game.Step(100);
        // The praise was pushed away and not answered, so the task must still be there.
        Assert.True(NewTutorTaskSystem.HasTaskRunning("CompleteLevel_hard"));
        // The hill is closed on the way, since Answer sends other panels back until the praise
        // shows again.
        Answer<UIPanel_NewTask_Complete_Tutorial>(game);
        Assert.False(NewTutorTaskSystem.HasTaskRunning("CompleteLevel_hard"));
    }

    /// <summary>Each task that is paid leads on, until nothing follows on the hardest one. What is still open then can be done and is paid.</summary>
    [Fact]
    public void OneTaskLeadsToAnother()
    {
        using var game = new GameRun();
        Begin(game);
        DrawnObject.CreateInFreeCell("Elf_CrimsonElvess_Nest_Tutorial");
        // An empty name means that nothing follows. MergeSoulEgg is such a case as long as the
        // first level isn't won; what would come after it waits.
        foreach (var (task, next) in new[]
        {
            ("UpgradeDragonPower_01", "ClickNest"), ("ElfHarvest", "CompleteLevel"), ("CompleteLevel", "UpgradeDragonPower_02"), ("MergeSoulEgg", ""),
            ("CompleteLevel_02", "UpgradeDragonPower_03"),
        })
        {
            // The pair before may have led to this task already, as ElfHarvest leads to
            // CompleteLevel.
            if (!NewTutorTaskSystem.HasTaskRunning(task)) NewTutorTaskSystem.AddNewTaskFromCoding(task);
            Finish(game, task);
            // The task stands on both sides only so that a failure names it.
            Assert.Equal((task, next != ""), (task, NewTutorTaskSystem.HasTaskRunning(next)));
        }
        Assert.True(NewTutorTaskSystem.NotFinishedLevelOne);
        NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_hard");
        Finish(game, "CompleteLevel_hard");
        // Being finished means that no new tasks come. The one still open stays, and so does the
        // strip.
        Assert.Equal((true, true, true), (NewTutorTaskSystem.IsFinished, NewTutorTaskSystem.HasTaskRunning("UpgradeDragonPower_03"), Strip.SceneObject.Active));
        // Goes through a copy, because each finished task leaves the list.
        foreach (var open in NewTutorTaskSystem.activeTasks.ToArray()) Finish(game, open.LocalID);
        Assert.False(NewTutorTaskSystem.HasAnyTask);
        // With no tasks left, the strip shows a single way onwards, a goal that lifts fog.
        Assert.True(Assert.Single(Strip.SceneObject.GetAll<UI_GoalContainer_Tutor_Item>()).Goal.IsFogGoal); // beside the goals of home
        Assert.True(CommonUISystem.Instance.mainPanel.SceneObject.Active);
        Assert.NotEmpty(Game.CurrentLevel!.Data.ActiveStarGoals);
    }

    /// <summary>Somebody quick has won the levels before he is sent there.</summary>
    [Fact]
    public void WhoHasWonTheFirstLevelsGetsWhatFollowsOnThem()
    {
        using var game = new GameRun();
        Begin(game);
        // With both levels won, MergeSoulEgg skips CompleteLevel_02 and goes straight to the task
        // after it.
        foreach (string level in new[] { Consts.LEVEL_START_1, Consts.LEVEL_START_4 }) LevelDataManager.LevelData[LevelManager.FormOf(level)]!.TimesWon = 1;
        NewTutorTaskSystem.AddNewTaskFromCoding("MergeSoulEgg");
        Finish(game, "MergeSoulEgg");
        Assert.Equal((false, true), (NewTutorTaskSystem.HasTaskRunning("CompleteLevel_02"), NewTutorTaskSystem.HasTaskRunning("UpgradeDragonPower_03")));
    }

    /// <summary>The next task has waited for the first win, and he left the game on his way home.</summary>
    [Fact]
    public void WhatWaitsForTheFirstWinComesAfterARestartToo()
    {
        using var folder = new TemporaryFolder();
        using (var game = new GameRun(folder.Path))
        {
            Begin(game);
            // Set by hand to what MergeSoulEgg leaves behind when the first level isn't won yet.
            NewTutorTaskSystem.NotFinishedLevelOne = true;
            var level = LevelDataManager.LevelData[LevelManager.FormOf(Consts.LEVEL_START_1)]!;
            level.CountWin(points: 1, seconds: 1);
            // The win is written at once and the game ends right after it, so the waiting task has
            // to be given by the next run.
            QVSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
        }
        using var later = new GameRun(folder.Path, isTaught: true);
        later.Enter();
        AnswerAll(later, until: null);
        Assert.Equal((true, false), (NewTutorTaskSystem.HasTaskRunning("CompleteLevel_02"), NewTutorTaskSystem.NotFinishedLevelOne));
    }

    /// <summary>He has got his reward, and a window still shows when the game is killed.</summary>
    [Theory]
    [InlineData("ElfHarvest", "CompleteLevel")]
    [InlineData("CompleteLevel", "UpgradeDragonPower_02")]
    [InlineData("CompleteLevel_02", "UpgradeDragonPower_03")]
    public void WhatFollowsIsntLostWithTheGame(string task, string next)
    {
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (var game = new GameRun(folder.Path))
        {
            Begin(game);
            game.Step(300);
            NewTutorTaskSystem.AddNewTaskFromCoding(task);
            // An open window makes whatever follows the payment wait, so the game is killed
            // between the two.
            UIManager.Instance.OpenUIPanel(Modal_Settings.Path, UILayer.Normal);
            game.Step(60);
            Assert.True(NewTutorTaskSystem.Pay(NewTutorTaskSystem.activeTasks.Single()));
            plug.PullUnsaved();
        }
        // Starts from what the plug has left and not from the first folder, where the first game
        // may still have saved something as it ended.
        using var later = new GameRun(plug.Left[0], isTaught: true);
        later.Enter();
        AnswerAll(later, until: null);
        Assert.Contains(next, NewTutorTaskSystem.activeTasks.Select(static it => it.LocalID));
    }

    /// <summary>He has been on the hill before he is sent there, and afterwards nobody asks for anything.</summary>
    [Fact]
    public void HeAlwaysHasANextStep()
    {
        using var game = new GameRun();
        Begin(game);
        LevelDataManager.LevelData[LevelManager.FormOf(Consts.LEVEL_START_1)]!.TimesWon = 1;
        NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel");
        // Nobody fulfils the task here. The earlier win has to do that, or this wouldn't return.
        AnswerAll(game, until: "CompleteLevel");
        Assert.True(NewTutorTaskSystem.HasTaskRunning("UpgradeDragonPower_02"));
        Finish(game, "UpgradeDragonPower_02");
        // After this one no task follows, and yet the strip must keep one item that shows where to
        // go.
        Assert.False(NewTutorTaskSystem.HasAnyTask);

        Assert.Single(Strip.SceneObject.GetAll<UI_GoalContainer_Tutor_Item>());
        NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_hard"); // takes nothing away that he has begun
        game.Step(2 * Clock.Rate); // a tap at once would be meant for what stood there before
        var way = FindWay();
        // Of the fogs that want power and aren't done, the one that wants least is shown: with 20
        // and 50 open, it is the 20.
        Assert.Equal(Game.CurrentLevel!.Data.FogGoals.Values.Where(static fog => fog is { GoalType: GameActionTypeID.DragonPower, m_completed: false }).Min(static fog => fog.TimesToComplete), way.Goal.TimesToComplete);
        Tap();
        game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_GoalFogInfo_ElfPowerPanel);
        UIManager.Instance.CloseAllUI();

        var fog = Board.Instance.GetFogArea(way.Goal.FogGroup)!;
        // One short of what is wanted. The label has to count what he owns, even while the meter
        // at the fog still stands at 0: if 20 are wanted, it begins with "19 /".
        DrawnObject.TotalDragonPower = way.Goal.TimesToComplete - 1;
        fog.ForceSetTextAndProgressMeter(0); // all of it is still on its way there
        Assert.StartsWith($"{DrawnObject.TotalDragonPower} /", way.Goal.CountLabelText);

        DrawnObject.TotalDragonPower = way.Goal.TimesToComplete;
        GoalManager.DragonPowerChanged();
        // The camera goes as far from the icon as the board allows, so that the fog is out of
        // sight when the power is enough.
        CameraManager.Instance.Position2D = Board.Instance.AllCells.MaxBy(cell => Vector2.Distance(cell.Center, fog.DragonPowerIcon))!.Center;
        Game.CheckToUnfogInHomeAreaAfterAddDragonPower(default, 1);
        // Looks once a second for twenty seconds, as a flight could also begin late.
        for (int second = 0; second < 20; second++)
        {
            game.Step(Clock.Rate);
            Assert.False(Game.IsFlyDragonToUnFog); // he goes there when he likes
        }
        // The same item, not another one made for the next fog.
        Assert.Same(way, FindWay()); // until it lifts
        Tap();
        game.Until(() => fog.IsLifting);

        // Single also fails if there are two ways at once.
        static UI_GoalContainer_Tutor_Item FindWay() => Strip.SceneObject.GetAll<UI_GoalContainer_Tutor_Item>().Single(static it => it.Goal.IsFogGoal);

        // Calls the handler of the first widget that has one, without a finger on the screen.
        void Tap() => way.Slot.SceneObject.GetAll<Widget>().First(static it => it.Tapped is not null).Tapped!();
    }

    /// <summary>He has won levels that lie behind the last lesson.</summary>
    [Fact]
    public void WhoIsNoNewcomerAnyMoreKeepsWhatHeHasBegun()
    {
        using var game = new GameRun();
        Begin(game);
        NewTutorTaskSystem.AddNewTaskFromCoding("UpgradeDragonPower_02");
        // Ends the series of tasks but not the one that is running, which can still be done and
        // paid.
        NewTutorTaskSystem.EndFirstTasks();
        Assert.Equal((true, true), (NewTutorTaskSystem.IsFinished, NewTutorTaskSystem.HasTaskRunning("UpgradeDragonPower_02")));
        Assert.NotEmpty(Game.CurrentLevel!.Data.ActiveStarGoals);
        Finish(game, "UpgradeDragonPower_02");
        Assert.False(NewTutorTaskSystem.HasAnyTask);
    }

    /// <summary>During a lesson a tap on it does nothing.</summary>
    [Fact]
    public void ATaskThatIsDoneGlowsOnlyWhenItCanBePaid()
    {
        using var game = new GameRun();
        Begin(game);
        NewTutorTaskSystem.AddNewTaskFromCoding("UpgradeDragonPower_01");
        // Marked as done without being paid, and the strip is then told to look again.
        NewTutorTaskSystem.activeTasks[0].m_completed = true;
        Strip.CheckStatus();
        Assert.True(Glows());
        // From here on nobody calls CheckStatus: the strip has to notice by itself that a lesson
        // begins and ends.
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tome_TapEggNests);
        Assert.Equal((true, false), (UI_TutorManager.IsTutoring, Glows()));
        UI_TutorManager.StopCurrentTutor();
        Assert.True(Glows());

        static bool Glows() => Strip.SceneObject.GetAll<UIGoal>().Single().State == PrizeState.Ready;
    }

    /// <summary>The only level against the clock was won before anybody asked for it.</summary>
    [Fact]
    public void WhatWasWonTooEarlyStillEndsTheTasks()
    {
        using var game = new GameRun();
        Begin(game);
        LevelDataManager.LevelData[Consts.LEVEL_START_4_CHALLENGE]!.TimesWon = 1;
        NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_hard");
        // The win from before fulfils the task, and as the hardest one it ends the series when it
        // is paid.
        AnswerAll(game, until: "CompleteLevel_hard");
        Assert.True(NewTutorTaskSystem.IsFinished);
    }

    /// <summary>It waits for a quiet moment. Until then, others may speak.</summary>
    [Fact]
    public void ALessonDoesntTakeTheHintAwayThatATaskStillHasToGive()
    {
        using var game = new GameRun();
        Begin(game);
        game.Step(300);
        NewTutorTaskSystem.AddNewTaskFromCoding("ElfHarvest");
        // Begins right after the task is given, before its hint has had a quiet moment.
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_PaidLand);
        Newcomer.Learn(game);
        // Waits up to two minutes but looks after each step, so that even a short hint is seen.
        for (int i = 0; i < 120 * Clock.Rate && !HasHint; i++) game.Step(1);
        Assert.True(HasHint);
    }

    /// <summary>
    /// ActiveInTree also asks whether everything around the hint is shown.
    /// </summary>
    static bool HasHint => CommonUISystem.Instance.mainPanel.taskProfileTip.SceneObject.ActiveInTree;

    /// <summary>They stand about where they like. One is taken to two others.</summary>
    [Fact]
    public void GrownBramblingsMerge()
    {
        using var game = new GameRun();
        Begin(game);
        foreach (var fog in new[] { FogGroupID.A, FogGroupID.B0, FogGroupID.B }) Board.Instance.GetFogArea(fog)!.Unfog();
        NewTutorTaskSystem.AddNewTaskFromCoding("UpgradeDragonPower_03");
        AnswerAll(game, until: null);
        // ToList makes them once and for all. Without it, each look at the sequence would create
        // three more.
        var all = Enumerable.Range(0, 3).Select(static _ => DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root")!).ToList();
        AnswerAll(game, until: null);
        // Otherwise they would wander off from the places that they are given next.
        Monster.PauseMonsterUpdateByGuide = true;
        // Centres of three cells side by side, at x 20.5, 21.5 and 22.5. The first is dragged onto
        // the second, which has the third beside it.
        for (int i = 0; i < 3; i++) all[i].SetRootPosition(Board.MapGridToWorld(20.5f + i, 12.5f));
        CameraManager.Instance.Position2D = all[1].Position2D;
        // The camera and what is drawn follow in this step; only then do the places on the screen
        // hold.
        game.Step(1);
        var (from, to) = (OnScreen(all[0]), OnScreen(all[1]));
        // A drag as a hand would do it: press, go half way, arrive, rest there for 20 steps and
        // let go. The steps between give the game time to see each part.
        Input.Press(from);
        game.Step(2);
        Input.Move(Vector2.Lerp(from, to, .5f));
        game.Step(5);
        Input.Move(to);
        game.Step(20);
        Input.Release(to);
        game.Until(static () => DrawnObject.GetDefObject("Dragon_Crimson_2_Root") is [_]);
        AnswerAll(game, until: "UpgradeDragonPower_03");

        static Vector2 OnScreen(DrawnObject it) => CameraManager.Instance.Camera.ToScreen(it.DrawnCenter);
    }

    /// <summary>
    /// The task must be running. Its own introduction is closed first, then it is fulfilled as
    /// often as it asks, and closing what opens after that gets it paid.
    /// </summary>
    static void Finish(GameRun game, string task)
    {
        AnswerAll(game, until: null);
        var goal = NewTutorTaskSystem.activeTasks.Find(it => it.LocalID == task)!;
        while (!goal.m_completed) goal.SatisfyOnceTutorTask();
        AnswerAll(game, until: task);
    }

    /// <summary>Closes whatever opens, and waits for what may come after it.</summary>
    static void AnswerAll(GameRun game, string? until)
    {
        // Without a task, it ends after three rounds of 100 steps in which no panel showed. With
        // one, it also goes on for as long as that task runs.
        for (int quiet = 0; quiet < 3 || until is not null && NewTutorTaskSystem.HasTaskRunning(until); quiet++)
        {
            game.Step(100);
            var panel = UIManager.GetLastShowingUI();
            if (!panel) continue;
            panel.GoBack();
            // The loop adds one, so counting starts again at 0: a closed panel may bring another.
            quiet = -1;
        }
    }

    static int Tuppences => DrawnObject.GetObjectCountOfType(MatchObjectDefinition.GetDefinition("Magic_Coin_2_Root")!);

    static DrawnObject Penny => DrawnObject.CreateInFreeCell("Magic_Coin_1_Root")!;

    static void Begin(GameRun game)
    {
        game.Enter();
        // Switched on only after entering. The runs that stand for a restart don't do this and
        // have to get on with what was saved.
        UI_TutorManager.HasFirstTasks = true;
    }

    /// <summary>Other panels may come first.</summary>
    static void Answer<T>(GameRun game) where T : NewTaskPopup
    {
        // Sends back whatever isn't the panel asked for and keeps stepping until that one is on
        // top.
        game.Until(static () =>
        {
            var panel = UIManager.GetLastShowingUI();
            if (panel && panel is not T) panel.GoBack();
            return panel is T;
        });
        // The panel gets time to open before it is closed, and what the answer sets off gets time
        // afterwards.
        game.Step(100);
        UIManager.GetLastShowingUI()!.GoBack();
        game.Step(120);
    }
}
