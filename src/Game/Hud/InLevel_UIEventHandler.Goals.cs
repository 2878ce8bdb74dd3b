/*
 * Takes a goal through its slot: progress brings a notice, completion a celebration, and a tap
 * claims the reward or tells what is asked. GoalProgressedButNotComplete and CompleteGoal get both
 * slot and goal from their caller, while the tap methods use the slot's index to find the goal in
 * ActiveStarGoals, so the two orders must match. Progress notices and a level's rewards come after
 * a wait, and then look again whether they still fit.
 */
namespace Corvalis.Brambleton;

/// <remarks>The goals in their slots: how far they are, that they are done, and what they bring.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilProgress = .5f, SecondsUntilReward = 1.5f;

    static UI_GoalContainer Goals => CommonUISystem.Instance.mainPanel.GoalContainer;

    /// <summary>
    /// Checks the upper end alone: with three slots, 2 passes and 3 doesn't. The index has to be 0
    /// or more.
    /// </summary>
    public static bool SupportsGoal(int goalUIIndex) => Goals.GoalButtons_Group.Count > goalUIIndex;

    public static void GoalProgressedButNotComplete(int uiIndex, bool playProgressFeedback, Goal goal)
    {
        if (playProgressFeedback && SupportsGoal(uiIndex)) Game.Instance.StartRoutine(ShowProgress(uiIndex, goal));
        // Done at once, with or without the notice, which comes half a second later.
        GoalManager.SetHomeGoalStarObjAndCount(uiIndex);
    }

    /// <summary>Celebrates a goal in its slot. In a level, its reward comes by itself.</summary>
    public static void CompleteGoal(int uiIndex, Goal goal)
    {
        if (!SupportsGoal(uiIndex) || Game.CurrentLevel is not { } level || level.State == LevelStateID.Complete) return;
        GoalManager.SetGoalButtonState(uiIndex, goal);
        var slot = Goals.GoalButtons_Group[uiIndex];
        slot.Popup.Show(goal.CountLabelText, isComplete: true);
        slot.Celebrate();
        if (AudioManager.Exists) AudioManager.Instance.Play(AudioManager.Instance.SFX_QuestComplete);
        // At home and in events the reward waits for a tap instead. Here it drops after 1.5
        // seconds, unless the player is in another level by then, where it would land in the wrong
        // place.
        if (level.Data is { IsAHomeArea: false, EventType: EventTypeID.NONE, GoalRewardPrefab: not "" })
            DelayInvoke.DelayDo(() => { if (Game.CurrentLevel == level) goal.DropReward(); }, SecondsUntilReward);
    }

    /// <summary>A tap on a goal: a finished one hands over its reward, an open one says what it asks for.</summary>
    public static void GoalTapped(int index)
    {
        if (Game.CurrentLevel?.Data is not { } level || index >= level.ActiveStarGoals.Count) return;
        var goal = level.ActiveStarGoals[index];
        Goals.HideAllGoalProgressPopup();
        if (goal.m_completed && (level.IsAHomeArea || level.IsEventLevel || level.IsDemonIsland))
        {
            OnNextQuestClick(index, ignoreIncomplete: false);
            return;
        }
        goal.EverViewed = true;
        GoalManager.SetGoalButtonState(index, goal);
        Goals.GoalButtons_Group[index].Popup.Tell(goal.Text);
    }

    /// <summary>Hands over a finished goal's reward; the next one of its chain takes its place.</summary>
    public static void OnNextQuestClick(int index, bool ignoreIncomplete)
    {
        if (Game.CurrentLevel?.Data is not { } level) return;
        if (index >= level.ActiveStarGoals.Count)
        {
            // There is nothing to hand over at this index, but a running lesson still moves on.
            if (UI_TutorManager.IsTutoring) UI_TutorManager.GoNextTutor();
            return;
        }
        var goal = level.ActiveStarGoals[index];
        if (!goal.m_completed)
        {
            if (!ignoreIncomplete) GoalManager.SetGoalButtonState(index, goal);
            return;
        }
        // The level's own reward goes first: if the goal names one too, DropReward alone is
        // called. ForceReceive is left for goals where neither is named.
        if (level.GoalRewardPrefab != "") goal.DropReward();
        else if (goal.RewardPrefabName != "") goal.DropEventLevelReward();
        else goal.ForceReceive();
        if (AudioManager.Exists) AudioManager.Instance.Play(AudioManager.Instance.SFX_ShortCelebration_1);
        // The chains move on before the slots are set, so that the loop below finds the new goals.
        // It reads their count afresh, as that may have changed.
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        GoalManager.RefreshActiveGoals();
        GoalManager.UpdateGoalContainerIndex(level);
        for (int i = 0; i < level.ActiveStarGoals.Count; i++) GoalManager.SetGoalButtonState(i, level.ActiveStarGoals[i]);
        // Counted before the tally is updated, so that it can show the new stars.
        LevelDataManager.ReTallyNumStarsEarned();
        ForceUpdateHomeStarTally(playFeedback: true);
    }

    /// <summary>How many there are of what wins the level.</summary>
    public static void UpdateTopLevelGoal(int count) => CommonUISystem.Instance.mainPanel.TopLevelGoal.UpdateGoalCount(count);

    public static void ToWinGoal_InfoPanelToggle()
    {
        var panel = CommonUISystem.Instance.mainPanel.ToWinPanel;
        // Asks the panel itself, so a tap still does the right thing after ToggleGoalInfoPanel has
        // hidden it.
        if (panel.IsShowing) panel.Hide();
        else panel.Show();
    }

    static IEnumerator<Wait?> ShowProgress(int uiIndex, Goal goal)
    {
        yield return Wait.Seconds(SecondsUntilProgress);
        // Much can change in half a second. If a goal at 4 of 5 gets its fifth meanwhile,
        // CompleteGoal shows its own notice, and this one must not replace it. The same goes for a
        // goal that has changed its slot, or when other UI is open.
        if (goal.m_completed || goal.UIIndex != uiIndex || UIManager.HasUI) yield break;
        var slot = Goals.GoalButtons_Group[uiIndex];
        slot.Popup.Show(goal.CountLabelText, isComplete: false);
        // Stays silent if a sound already belongs to this frame, so that sounds don't pile up.
        if (AudioManager.Exists && SoundSource.LatestFrame != Clock.Frame) AudioManager.Instance.Play(AudioManager.Instance.SFX_QuestProgressed);
        UIEffect.Play("ParticleRoot_GoalProgressUI", slot.SceneObject);
        GoalManager.SetHomeGoalStarObjAndCount(uiIndex);
    }
}
