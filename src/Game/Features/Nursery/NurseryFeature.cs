/*
 * Ties the cub's home to the moments of the game. OnTemplates defines the scenes that LoadBabyHome
 * and LoadBabyRoot look up, OnLoaded reads the wishes, and most other hooks load, lock or close
 * what InLevel_UIEventHandler holds. In the player's own camp the home needs both enough stars and
 * the lesson Tip_BabyHome behind him; while that lesson is pending the home stays closed, until
 * OnLesson brings the cub and opens it.
 */
namespace Corvalis.Brambleton;

/// <summary>The little one lives beside the home camp, and has wishes.</summary>
sealed class NurseryFeature() : Feature(order: 60)
{
    protected override IEnumerable<(string Word, Func<bool> Holds)> LessonTerms =>
    [
        ("nursery", static () => LevelDataManager.TotalStarsEarned >= BabyHomeKeeper.StarsWanted),
        ("suits", static () => LevelDataManager.TotalStarsEarned >= BabyHomeKeeper.StarsWantedForSuit),
    ];

    /// <summary>
    /// The same word that OnStarsCounted hands to Teach; the two have to match.
    /// </summary>
    protected override IEnumerable<string> LessonMoments => ["stars"];

    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files =>
        [(BabyTaskSystem.TaskFile, static () => new SaveData_BabyTask_TaskData()), (BabyTaskSystem.ChapterFile, static () => new SaveData_BabyTask_ChapterData())];

    protected internal override void OnTemplates()
    {
        Templates.Define(Consts.BabyHomePath, BabyHomeScene.Make);
        Templates.Define(Consts.BabyRootPath, BabyHomeScene.MakeBaby);
        Tutor_BabyHome.Define();
    }

    /// <summary>
    /// The player's record isn't used here: InitSystem loads the nursery's own two files.
    /// </summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => BabyTaskSystem.InitSystem();

    protected internal override void OnSurroundings(SceneObject around) => InLevel_UIEventHandler.Instance.LoadBabyHome();

    protected internal override void OnHudReady()
    {
        // Brings the cub only when its lesson is over; before that, OnLesson does it.
        bool isThere = Game.InAHomeArea && !UI_TutorManager.IsPending(TutorStep.Tip_BabyHome) && LevelDataManager.TotalStarsEarned >= BabyHomeKeeper.StarsWanted;
        if (isThere) InLevel_UIEventHandler.LoadBabyRoot();
        BabyTaskSystem.ShowOrHideBabyTaskPip();
    }

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsAHomeArea) InLevel_UIEventHandler.Instance.LockBabyHome();
    }

    protected internal override void OnPressed()
    {
        // During the two baby lessons a press leaves the menu open, because a tap on its button is
        // what moves them on.
        if (InLevel_UIEventHandler.IsBabyMenuShowing && UI_TutorManager.currentTutorStep is not (TutorStep.Tip_BabyHome or TutorStep.Tip_BabySuit))
            InLevel_UIEventHandler.CloseBabyMenu();
    }

    /// <summary>With so many stars the little one comes, and with some more it gets something to wear.</summary>
    protected internal override void OnStarsCounted()
    {
        if (Game.GameState != GameStateID.InLevel || Game.CurrentLevelID != Consts.LEVEL_HOME) return;
        // A running lesson or an open popup puts off the lock's refresh too, not only the
        // teaching.
        if (UI_TutorManager.IsTutoring || Component_Plume_IsModal.AreAnyPopupsShowing) return;
        // Comes before Teach: if that starts the cub's lesson, OnLesson opens the home, and a
        // later refresh could close it again.
        InLevel_UIEventHandler.Instance.LockBabyHome();
        UI_TutorManager.Teach("stars");
    }

    protected internal override void OnLessonOver() => UI_TutorDoAction.UnspawnBabyHomeLayer();

    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson != TutorStep.Tip_BabyHome) return;
        // Can be called again without harm to the scene, since LoadBabyRoot copies the cub only if
        // there is none yet.
        InLevel_UIEventHandler.LoadBabyRoot();
        InLevel_UIEventHandler.Instance.OpenBabyHome();
    }
}
