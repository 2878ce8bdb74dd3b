/*
 * Turns game events, such as coming home, a win, lifted fog or a lesson, into calls on
 * NewTutorTaskSystem and the task strip, and keeps no state itself. The tasks and two saved flags
 * live in that system: OnFogLifted raises NotFinishedLevelFour and OnLesson lowers it when the
 * hard level's lesson begins, while OnHome lowers NotFinishedLevelOne once its task is given.
 */
namespace Corvalis.Brambleton;

/// <summary>The first tasks at home lead from one thing to the next.</summary>
sealed class NewcomersFeature() : Feature(order: 10)
{
    protected override IEnumerable<(string Word, Func<bool> Holds)> LessonTerms =>
    [
        ("expected", static () => NewTutorTaskSystem.NotFinishedLevelFour), ("tasked", static () => NewTutorTaskSystem.HasAnyTask),
        ("harvested", static () => !NewTutorTaskSystem.HasTaskRunning("HarvestMagicBall")),
    ];

    protected internal override bool LeadsToFog => CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.LeadsToFog;

    /// <summary>
    /// Dropping the cached list makes the next use of activeTasks restore it from the preferences.
    /// </summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => NewTutorTaskSystem.ReadTasks();

    protected internal override void OnPluck()
    {
        GoalManager.DragonPowerChanged_Tutor();
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.CheckStatus();
    }

    protected internal override void OnVeteran() => NewTutorTaskSystem.EndFirstTasks();

    /// <summary>A task may have waited until the first level was won.</summary>
    protected internal override void OnHome(bool isNewcomer)
    {
        OldPlayers.SpareTheLessons();
        // The flag falls only when the turn comes, so a request that is lost before then is made
        // again at the next homecoming.
        if (!isNewcomer && NewTutorTaskSystem.NotFinishedLevelOne) Turns.Ask(Moment.Free, static () =>
        {
            NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_02");
            NewTutorTaskSystem.NotFinishedLevelOne = false;
        });
    }

    protected internal override void OnWon(LevelData level)
    {
        // Only the win that brings the count to 1 is passed on; a first challenge win counts for
        // both kinds of goal.
        if (level.TimesWon != 1) return;
        GoalManager.GenericSatisfyOnce_Tutor_GoalChecker(GameActionTypeID.CompleteLevel);
        if (level.IsChallenge) GoalManager.GenericSatisfyOnce_Tutor_GoalChecker(GameActionTypeID.CompleteChallengeLevel);
    }

    /// <summary>The task of the Dream Eggs goes with their lessons, and the next one leads to the levels. Whom nobody sends farther out any more is no newcomer.</summary>
    protected internal override void OnLessonLeftOut(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_CompleteLevel_hard && !NewTutorTaskSystem.HasTaskRunning("CompleteLevel_hard")) NewTutorTaskSystem.EndFirstTasks();
        if (lesson != TutorStep.Tip_SoulEgg2) return;
        HudRules.Apply(CommonUISystem.Instance.mainPanel, Game.CurrentLevel!.Data.Place.Hud);
        // Paying it calls GoOnAfter, which brings the next task; removing it here would lose the
        // reward too.
        if (NewTutorTaskSystem.activeTasks.Exists(static task => task is { LocalID: "MergeSoulEgg", m_completed: true })) return; // its reward leads on
        NewTutorTaskSystem.CodeRemoveTask("MergeSoulEgg");
        if (!LevelDataManager.WasWon(LevelManager.FormOf(Consts.LEVEL_START_1))) return;
        NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_02");
        // Needed when the task was there already, since adding it is skipped then. With the third
        // level won but not the fourth, the count becomes 2.
        NewTutorTaskSystem.CheckCompleteLevel02();
    }

    protected internal override void OnFogLifted(FogGroupID fog)
    {
        string? task = fog switch { FogGroupID.A => "ClickCoins", FogGroupID.B => "ElfHarvest", _ => null };
        if (task is not null) NewTutorTaskSystem.AddNewTaskFromCoding(task);
        if (fog == FogGroupID.D && !LevelDataManager.WasWon(LevelManager.FormOf(Consts.LEVEL_START_4))) NewTutorTaskSystem.NotFinishedLevelFour = true;
        CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.CheckStatus();
    }

    protected internal override void OnLessonOver()
    {
        CommonUISystem.Instance.mainPanel.CloseProfileTaskTip();
        CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.Refresh();
    }

    protected internal override void OnTipRead(string tip)
    {
        if (tip == UIPanel_BaseGuideAnim.Path) NewTutorTaskSystem.TryShowTaskTipAfterAnim();
    }

    protected internal override void OnLesson(TutorStep lesson)
    {
        // Unlike CloseProfileTaskTip, this also forgets the current hint, so one that waits behind
        // an animation won't appear later.
        NewTutorTaskSystem.CloseProfileTip();
        CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.Refresh();
        if (lesson != TutorStep.Tip_CompleteLevel_hard) return;
        NewTutorTaskSystem.NotFinishedLevelFour = false;
        // Pay removes the task and may add the next one, so the loop runs over a copy.
        foreach (var task in NewTutorTaskSystem.activeTasks.ToArray())
            if (task.m_completed) NewTutorTaskSystem.Pay(task); // below the dusk, nobody could take it
    }
}
