namespace Corvalis.Brambleton;

/// <summary>Makes the game do one thing, and goes on by itself. What the thing is, the method of its name says.</summary>
public sealed partial class UI_TutorDoAction : UI_TutorAtomBaseData
{
    public enum ActionName
    {
        test, ChainReactionsForceOff, ChainReactionsForceOn, ChainReactionsReturn, PauseAllMonster, ResumeAllMonster, LockWorldCamera,
        RestoreWorldCamera, SwitchTabViewToCrimson, RunTutorLater, FinishTutor, OpenLimitlessWindow, CloseAllUI, RefreshUIGoal,
        UpdateTutorWakeUpElf, LetOneGetUp, UpdateMonsterHomeProgressLayer, ResetMonsterHomeProgressLayer, PauseMonsterUpdate, ResumeMonsterUpdate,
        SetMonsterPosition, SpawnBabyHomeLayer, UnspawnBabyHomeLayer, CheckBabyHomeLockIcon, HighLightSoulEgg, MergeRequiresOverlapForceOff,
        MergeRequiresOverlapReturn, ForceCompletedSoulDialog, TutorTrackEventSoulEgg1, TutorTrackEventSoulEgg2, PreferDragonMerge5ForceOff,
        PreferDragonMerge5Return, RunTutorPaidLand, UpdateLootOrbLayer, ResetLootOrbLayer, DisableBattlePassItemTween, ForceUnfoldMenu,
        ClearItemsForIslandStart, ReadyItemsForIslandStart, DestroyStartIsland, DemonIsland_WorkerChangeLayer, DemonIsland_WorkerUnlock,
        DemonIsland_WorkerFly, DemonIsland_Obstacle_OpenUI, DemonIsland_EvilFog_AddArrow, DemonIsland_ChangeMagicCraftsmanLayer,
        DemonIsland_UnlockFog_OpenUI, DemonIsland_EnableTouch, DemonIsland_StormPort_HighLightFog, DemonIsland_PullBtn_TipArrow, ShowBrokenShip,
        BlockAllInputEvent, RestoreAllInputEvent, DemonIsland_Unlock_Task, DemonIsland_FreeDig, DelayNextTutor,
        ShowDemonShipDragAnim, DemonIsland_AutoCastle2, BattlePass_ShowNewElfIntro, ElfDropLoot_TapBall, HiddenTapBallArrow, OpenGifts,
    }

    static bool? worldCameraOriginLockState;

    /// <summary>Seconds before it is done: 0 waits for the next frame. Below 0 it is done before anything else goes on.</summary>
    public float delayTimeDo;

    public ActionName action;

    /// <summary>Seconds after that.</summary>
    public float delayTimeNext;

    /// <summary>A lesson, for what is about one.</summary>
    public string paramValue1 = "";

    /// <summary>The lesson in its place where a setting from afar wants it.</summary>
    public string paramValue2 = "";

    public string remoteKey = "";

    Action Act
    {
        get
        {
            var method = typeof(UI_TutorDoAction).GetMethod($"{action}")!;
            return method.CreateDelegate<Action>(method.IsStatic ? null : this);
        }
    }

    /// <summary>It doesn't hold the next step up, unless it is told to.</summary>
    public override void OnBeginTutor()
    {
        var next = action == ActionName.DelayNextTutor ? UI_TutorManager.GoNextTutor : UI_TutorManager.NextFromHere();
        if (delayTimeDo < 0) Act();
        else After(MathF.Max(delayTimeDo, Clock.FrameTime), UI_TutorManager.UnlessAbandoned(Act));
        After(delayTimeDo + delayTimeNext, next);
    }

    /// <summary>Whoever couldn't do one lesson has time for whatever he likes before the next.</summary>
    public override void OnLeftOut()
    {
        if (action == ActionName.RunTutorLater) Turns.Ask(Moment.Free, Act);
        else Act();
    }

    /// <summary>A lesson is over: rules, creatures and view are the player's again.</summary>
    public static void ReturnAll()
    {
        (MergeRules.ChainReactionsForced, MergeRules.OverlapForced, MergeRules.OnlyFivesForced) = (null, null, null);
        Monster.PausedByGuide = Monster.PauseMonsterUpdateByGuide = false;
        LootOrb.CoroutineUpdate = true;
        Component_MonsterHome.pauseProgressUpdate = false;
        if (worldCameraOriginLockState is not null) ReturnCamera();
    }

    public static void ChainReactionsForceOff() => MergeRules.ChainReactionsForced = false;

    public static void ChainReactionsForceOn() => MergeRules.ChainReactionsForced = true;

    public static void ChainReactionsReturn() => MergeRules.ChainReactionsForced = null;

    public static void MergeRequiresOverlapForceOff() => MergeRules.OverlapForced = false;

    public static void MergeRequiresOverlapReturn() => MergeRules.OverlapForced = null;

    public static void PreferDragonMerge5ForceOff() => MergeRules.OnlyFivesForced = false;

    public static void PreferDragonMerge5Return() => MergeRules.OnlyFivesForced = null;

    public static void PauseAllMonster() => Monster.PausedByGuide = true;

    public static void ResumeAllMonster() => Monster.PausedByGuide = false;

    public static void PauseMonsterUpdate() => Monster.PauseMonsterUpdateByGuide = true;

    public static void ResumeMonsterUpdate() => Monster.PauseMonsterUpdateByGuide = false;

    public static void LockWorldCamera()
    {
        worldCameraOriginLockState ??= CameraManager.Instance.isLocked;
        CameraManager.Instance.isLocked = InputManager.IsZoomDisabled = true;
    }

    public static void RestoreWorldCamera() => ReturnCamera();

    public static void BlockAllInputEvent() => CommonUISystem.Instance.BlockAllInputEvent(true);

    public static void RestoreAllInputEvent() => CommonUISystem.Instance.BlockAllInputEvent(false);

    public static void test() => EngineLog.Error("It works !");

    static void ReturnCamera()
    {
        if (CameraManager.Exists) CameraManager.Instance.isLocked = worldCameraOriginLockState ?? CameraManager.Instance.isLocked;
        InputManager.IsZoomDisabled = false; // whoever has locked his own view may still zoom
        worldCameraOriginLockState = null;
    }
}
