namespace Corvalis.Brambleton;

/// <summary>Lessons, tips, and the hand that leads newcomers.</summary>
sealed class LessonsFeature() : Feature(order: 0)
{
    protected override IEnumerable<string> Memories => TapGuide.Memories;

    /// <summary>Those of the core: at home and at each arrival there, when something wakes or fog lifts, with a level that is won and what it brings, when all are asleep, and so on.</summary>
    protected override IEnumerable<string> LessonMoments =>
        ["home", "arrival", "woken *", "fog *", "won *", "rewards *", "prize", "asleep", "pennies", "pluck", "hub", "friends"];

    internal override IEnumerable<StartUpStep> GetSteps() =>
    [
        new("Tome Tips", LoadScriptID.TomeTips, LoadTips, EndsFrame: true),
        new("Tutorial", LoadScriptID.LoadTutorial, static () => { _ = UI_TutorManager.ReadAhead(); }),
    ];

    /// <summary>Whoever takes over another save has played before.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (Game.IsLoaded) GuidePlayManager.ReloadGameLoad();
    }

    /// <summary>Whoever begins with the lessons is known by that from now on.</summary>
    protected internal override void OnStarted()
    {
        GuidePlayManager.Begin();
        if (!GuidePlayManager.IsGuideStep(GuidePlayManager.GUIDE_GAME_START)) return;
        Prefs.SetInt(UI_TutorManager.KeyFirstGamePlay, 1);
        GuidePlayManager.FinishStep(GuidePlayManager.GUIDE_GAME_START);
    }

    protected internal override void OnFirstPlace()
    {
        if (GuidePlayManager.IsGuideStep(GuidePlayManager.GUIDE_START_PLAYANIMATION)) GuidePlayManager.FinishStep(GuidePlayManager.GUIDE_START_PLAYANIMATION);
    }

    /// <summary>Before the HUD decides what it shows.</summary>
    protected internal override void OnArriving(LevelData place)
    {
        if (place.IsAHomeArea || place.IsDemonIsland) UI_TutorManager.LeaveOutWhatLiesBehind();
    }

    protected internal override void OnHome(bool isNewcomer)
    {
        if (!UI_TutorManager.IsPending(TutorStep.SD_DragonEggs)) LessonsOfMerges.TellOfFog();
    }

    /// <summary>Whoever has merged the first eggs before the hand came hears of fog all the same.</summary>
    protected internal override void OnLessonLeftOut(TutorStep lesson)
    {
        if (lesson == TutorStep.SD_DragonEggs) LessonsOfMerges.TellOfFog();
    }

    protected internal override void OnBackFromWin(LevelData level, bool isFirst)
    {
        if (isFirst) CommonUISystem.Instance.StartRoutine(Teach());

        IEnumerator<Wait?> Teach()
        {
            yield return Wait.Until(static () => !CommonUISystem.Instance.mainPanel.IsBannerUp);
            UI_TutorManager.Teach("won", level.LevelID);
        }
    }

    /// <summary>They follow the tasks of newcomers at once.</summary>
    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_HomeLevelGoal) CommonUISystem.ShowHomeGoals();
    }

    /// <summary>What the owl says of Dream Eggs has pictures, too. Whom the hand has just led needs none.</summary>
    protected internal override void OnTipRead(string tip)
    {
        if (tip == $"{GameTipTypeID.Tip_SoulEgg3}" && UI_TutorManager.currentTutorStep != TutorStep.Tip_SoulEgg2) Turns.Ask(Moment.Free, static () => UIManager.Show(UIPanel_NewFunctionTips_SoulEgg.Path));
    }

    protected internal override void OnPlaceReady(LevelData place) => InLevel_UIEventHandler.Instance.GuideFirstSteps();

    protected internal override void OnPluck()
    {
        if (CommonUISystem.IsPluckCounted) UI_TutorManager.Teach("pluck");
    }

    protected internal override void OnWoken(DrawnObject thing) => LessonsOfThings.Begin(thing);

    protected internal override void OnGone(DrawnObject thing) => LessonsOfThings.End(thing);

    /// <summary>Nobody talks while the player sees for the first time what lies there.</summary>
    protected internal override void OnFogLifting(FogGroupID fog)
    {
        Calm.CountLand();
        Patience.CountWord();
    }

    protected internal override void OnFogLifted(FogGroupID fog) => LessonsOfFog.Begin(fog);

    protected internal override void OnLeaving() => BouncingArrow.SceneExitCleanup();

    static float LoadTips()
    {
        TomeTip.LoadTips(out float share);
        if (share >= 1) TomeTip.CleanUpAfterLoad();
        return share;
    }
}
