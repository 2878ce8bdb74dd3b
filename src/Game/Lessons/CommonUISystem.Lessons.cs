using XUtils;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>Which lesson comes next at home. One that has nothing to be about counts as learnt, so that no player ever waits for it.</remarks>
public sealed partial class CommonUISystem
{
    const double SecondsOfArrival = 5;

    /// <summary>He has been at home for a while. Just after his arrival, the pluck there is only being counted up.</summary>
    public static bool IsPluckCounted => Game.InAHomeArea && Exists && Clock.Uptime > Instance.EnterLevelTimer + SecondsOfArrival;

    /// <summary>Begins the lesson whose turn it is, if there is one.</summary>
    public void TeachNext()
    {
        SettleEssence();
        SettleBeginnings();
        UI_TutorManager.Teach("home");
    }

    /// <summary>Fog has lifted, and there may be something new to learn about what lay under it. A reward that came with the pluck goes first.</summary>
    public static void TeachWhatFogHid()
    {
        Calm.CountSight();
        Turns.Ask(Moment.Seen, static () =>
        {
            if (IsAtHome && !IsSomethingUp) Instance.TeachNext();
        });
    }

    /// <summary>A lesson that nothing can be touched before may have been refused, or was cut off. It comes now, or not at all.</summary>
    public static void FreeWhoeverWaits()
    {
        if (!IsAtHome || IsSomethingUp || Instance.IsOpeningCloudShowing || Game.IsFlyDragonToUnFog || !DrawnObject.IsLessonNear) return;
        Instance.TeachNext();
    }

    /// <summary>Begins the lesson whose turn it is, and then shows what is new today.</summary>
    IEnumerator<Wait?> CheckTutor()
    {
        yield return Wait.Seconds(.3);
        yield return Wait.Until(() => !IsOpeningCloudShowing && !mainPanel.IsBannerUp);

        yield return Wait.Until(static () => !IsSomethingUp);
        if (!IsAtHome) yield break;
        if (GuidePlayManager.IsGuideStep(GuidePlayManager.GUIDE_INTERRUPT))
        {
            TeachNext();
            if (!UI_TutorManager.IsTutoring) UI_TutorManager.Teach("arrival"); // one is enough for each
        }
        yield return Wait.Until(static () => !UI_TutorManager.IsTutoring);
        if (!IsAtHome || UI_TutorManager.Teach("island")) yield break;

        yield return Wait.Seconds(.2);
        CheckHomeAutoPushUI();
    }

    /// <summary>Nobody is taught in the middle of a move: he would have to do it again.</summary>
    static bool IsSomethingUp => Component_Plume_IsModal.AreAnyPopupsShowing || TomeTip.AnyTutorialShowing || UI_TutorManager.IsTutoring || Calm.IsAtWork;

    static bool IsPending(TutorStep lesson) => UI_TutorManager.IsPending(lesson);

    static bool IsOpen(FogGroupID group) => Game.CurrentLevel!.Data.FogGoals.GetValueOrDefault(group) is { m_completed: true };

    /// <summary>There are two ways to teach the same: a drag, or a double tap. A setting from afar says which, and the other one is left out, however often this is asked before its turn.</summary>
    static void SettleEssence()
    {
        bool isDrag = RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.tutorials, "show");
        if (!IsPending(SD_MergeStep2)) UI_TutorManager.MarkDone(isDrag ? Tome_Essence : Tome_Essence_drag);
    }

    /// <summary>Whoever has paid for the first fog knows how to merge. Without a penny, none can be explained.</summary>
    static void SettleBeginnings()
    {
        if (!IsPending(Tip_ItemStore) || !IsOpen(FogGroupID.A)) return;
        UI_TutorManager.MarkDone(FirstMerges);
        if ((Tools.GetDefAvailableObject("Magic_Coin_1_Root", removeInFog: true)?.Count ?? 0) == 0) UI_TutorManager.MarkDone(Tip_TapCoin);
    }

    /// <summary>They follow the tasks of newcomers at once.</summary>
    public static void ShowHomeGoals()
    {
        Acquaintance.Fill();
        var home = Game.CurrentLevel!.Data;
        home.TryUpdateActiveGoalSetIfChainsExist(force: true);
        GoalManager.SetLevelGoalsTextAndState(home.ActiveStarGoals, home.LevelID);
    }
}
