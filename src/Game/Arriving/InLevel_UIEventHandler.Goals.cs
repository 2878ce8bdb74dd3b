namespace Corvalis.Brambleton;

/// <remarks>The goals in their slots: how far they are, that they are done, and what they bring.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilProgress = .5f, SecondsUntilPraise = .8f;

    static UI_GoalContainer Goals => CommonUISystem.Instance.mainPanel.GoalContainer;

    public static bool SupportsGoal(int goalUIIndex) => Goals.GoalButtons_Group.Count > goalUIIndex;

    public static void GoalProgressedButNotComplete(int uiIndex, bool playProgressFeedback, Goal goal)
    {
        if (playProgressFeedback && SupportsGoal(uiIndex)) Game.Instance.StartRoutine(ShowProgress(uiIndex, goal));
        GoalManager.SetHomeGoalStarObjAndCount(uiIndex);
    }

    public static void CompleteGoal(int uiIndex, Goal goal)
    {
        if (SupportsGoal(uiIndex)) NewUI_PopupTaskComplete(uiIndex, goal);
    }

    /// <summary>A finished goal celebrates in its slot, and the player goes on playing. There he takes what it pays, or it comes by itself when the next one is done.
    /// Only the last goal of a chain is praised in a window.</summary>
    public static void NewUI_PopupTaskComplete(int uiIndex, Goal goal)
    {
        NewUI_ActivateGoalCompleteFeedback(uiIndex, goal);
        if (goal.GetNormalRewardPrefab() == "") return;
        DelayInvoke.DelayDo(() => Turns.Ask(Moment.Free, () => PayOthers(Game.Place.Lasts ? goal : null)), SecondsUntilPraise);
        if (IsLast(goal)) DelayInvoke.DelayDo(() => Turns.Ask(Moment.Gift, () =>
        {
            if (goal is { m_received: false, UIIndex: >= 0 } && Game.CurrentLevel is { State: LevelStateID.Playing }) UIManager.Show(new UIPanelData_NewTask_Complete(goal));
        }), SecondsUntilPraise);
    }

    static bool IsLast(Goal goal) => Game.CurrentLevel!.Data.ChainGoals.GetValueOrDefault(goal.ChainID)?[^1] == goal;

    /// <summary>What the player hasn't taken from the list yet.</summary>
    static void PayOthers(Goal? latest)
    {
        if (Game.CurrentLevel is not { State: LevelStateID.Playing } level) return;
        foreach (var goal in level.Data.ActiveStarGoals.ToArray())
            if (goal is { m_completed: true, m_received: false } && goal != latest) OnNextQuestClick(goal.UIIndex, ignoreIncomplete: false);
    }

    /// <summary>A finished goal shines and says so, unless the whole level is being celebrated.</summary>
    public static void NewUI_ActivateGoalCompleteFeedback(int uiIndex, Goal goal)
    {
        if (Game.CurrentLevel is not { State: not LevelStateID.Complete }) return;
        GoalManager.SetGoalButtonState(uiIndex, goal);
        var slot = Goals.GoalButtons_Group[uiIndex];
        slot.Popup.Show(goal.CountLabelText);
        slot.Celebrate();
        Sounds.Play(static it => it.SFX_QuestComplete);
        CloseLessonsOfGoals(uiIndex);
    }

    /// <summary>Hands over a finished goal's reward; the next one of its chain takes its place.</summary>
    public static void OnNextQuestClick(int index, bool ignoreIncomplete)
    {
        if (Game.CurrentLevel?.Data is not { } level) return;
        if (index >= level.ActiveStarGoals.Count)
        {
            if (UI_TutorManager.IsTutoring) UI_TutorManager.GoNextTutor();
            return;
        }
        var goal = level.ActiveStarGoals[index];
        if (!goal.m_completed)
        {
            if (!ignoreIncomplete) GoalManager.SetGoalButtonState(index, goal);
            return;
        }
        if (level.GoalRewardPrefab != "") goal.DropReward();
        else if (goal.RewardPrefabName != "") goal.DropEventLevelReward();
        else goal.ForceReceive();
        ShowNextGoals(level);
        NewUI_RetallyTotalStarCount();
        ForceUpdateHomeStarTally(playFeedback: true);
    }

    /// <summary>How many there are of what wins the level.</summary>
    public static void UpdateTopLevelGoal(int count) => CommonUISystem.Instance.mainPanel.TopLevelGoal.UpdateGoalCount(count);

    public static void ToWinGoal_InfoPanelToggle()
    {
        var panel = CommonUISystem.Instance.mainPanel.ToWinPanel;
        if (panel.IsShowing) panel.Hide();
        else ShowToWinInfoPanel();
    }

    public static void ShowToWinInfoPanel()
    {
        HideGoalInfoPanel();
        CommonUISystem.Instance.mainPanel.ToWinPanel.Show();
    }

    static void ShowNextGoals(LevelData level)
    {
        Sounds.Play(static it => it.SFX_ShortCelebration_1);
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        GoalManager.RefreshActiveGoals();
        GoalManager.UpdateGoalContainerIndex(level);
        for (int i = 0; i < level.ActiveStarGoals.Count; i++) GoalManager.SetGoalButtonState(i, level.ActiveStarGoals[i]);
    }

    /// <summary>Who has finished a goal needs no lesson about it.</summary>
    static void CloseLessonsOfGoals(int uiIndex)
    {
        if (Game.InAHomeArea) Close(TutorStep.Tip_HomeLevelGoal, TutorStep.Tip_HomeTaskReward_star1, TutorStep.Tip_HomeTaskReward_star2, TutorStep.Tip_HomeTaskReward_star3);
        else if (Game.InDemonIsland && uiIndex == 0) Close(TutorStep.Tip_DemonIsland_Task2);

        static void Close(params TutorStep[] lessons)
        {
            if (UI_TutorManager.IsTutoring || !UI_TutorManager.IsPending(lessons[0])) return;
            Turns.Ask(Moment.Free, () =>
            {
                if (!UI_TutorManager.IsTutoring) UI_TutorManager.MarkDone(lessons);
            });
        }
    }

    static IEnumerator<Wait?> ShowProgress(int uiIndex, Goal goal)
    {
        yield return Wait.Seconds(SecondsUntilProgress);
        if (goal.m_completed || goal.UIIndex != uiIndex || UIManager.HasUI) yield break;
        var slot = Goals.GoalButtons_Group[uiIndex];
        if (SoundSource.LatestFrame != Clock.Frame) Sounds.Play(static it => it.SFX_QuestProgressed);
        UIEffect.Play("ParticleRoot_GoalProgressUI", slot.SceneObject);
        GoalManager.SetHomeGoalStarObjAndCount(uiIndex);
    }
}
