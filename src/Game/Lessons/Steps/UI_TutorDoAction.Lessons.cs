using XUtils;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>One lesson leads to another.</remarks>
public sealed partial class UI_TutorDoAction
{
    const float SecondsUntilLesson = .6f;

    /// <summary>Begins another lesson when this one has ended.</summary>
    public void RunTutorLater()
    {
        bool isOtherWanted = paramValue2 != "" && Enum.TryParse<RemoteConfigKey>(remoteKey, ignoreCase: true, out var key) && RemoteConfigData.GetRemoteConfigBoolean(key, "show");
        if (!Enum.TryParse<TutorStep>(isOtherWanted ? paramValue2 : paramValue1, ignoreCase: true, out var lesson)) return;
        DelayInvoke.DelayDo(() => UI_TutorManager.Instance.StartRoutine(RunWhenAnswered(lesson)), SecondsUntilLesson);
    }

    /// <summary>The thing that he has tapped for this lesson may still ask him something.</summary>
    static IEnumerator<Wait?> RunWhenAnswered(TutorStep lesson)
    {
        const float LongestWait = 20;
        double end = Clock.Time + LongestWait;
        while (Component_WorldPopup.CurrentScenePopWorldUI && Clock.Time < end) yield return null;
        Run(lesson);
    }

    public void FinishTutor()
    {
        if (paramValue1 != "") UI_TutorManager.UpdateTutorState(paramValue1, isPending: false);
    }

    public static void RunTutorPaidLand() =>
        UI_TutorManager.TeachInTurn(Tip_PaidLand);

    public static void DelayNextTutor() => UI_TutorManager.GoNextTutor();

    /// <summary>The first time that somebody is woken costs nothing.</summary>
    public static void UpdateTutorWakeUpElf() => Prefs.SetInt("FirstWakeUpElf", 1);

    /// <summary>Somebody is there for whatever the player wants to do at home.</summary>
    public static void LetOneGetUp() => Component_MonsterHome.AwakeABestDragon();

    public static void ForceCompletedSoulDialog() => TomeTip.GetTip(GameTipTypeID.Tip_SoulEgg3)?.ForceSaveCompletedState();

    public static void TutorTrackEventSoulEgg1() { }

    public static void TutorTrackEventSoulEgg2() { }

    /// <summary>It may have become superfluous meanwhile, or the player has gone.</summary>
    static void Run(TutorStep lesson)
    {
        if (UI_TutorManager.IsTutoring || Calm.IsAtWork && !UIManager.HasUI)
        {
            Turns.Ask(Moment.Free, () => Run(lesson));
            return;
        }
        if (Game.InDemonIsland && UI_TutorManager.IsPending(lesson) && UI_TutorManager.CanBeTaught(lesson)) UI_TutorManager.RunTutorWithTutorStep(lesson);
        if (!Game.InAHomeArea) return;
        if (!UI_TutorManager.IsPending(lesson) || !UI_TutorManager.CanBeTaught(lesson))
        {
            CommonUISystem.Instance.TeachNext();
            return;
        }
        if (lesson == Tip_SoulEgg2) CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel.SceneObject.Active = true;
        if (UI_TutorManager.CanWait(lesson)) UI_TutorManager.TeachInTurn(lesson);
        else UI_TutorManager.RunTutorWithTutorStep(lesson);
    }
}
