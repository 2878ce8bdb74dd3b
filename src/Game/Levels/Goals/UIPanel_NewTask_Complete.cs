namespace Corvalis.Brambleton;

/// <summary>A goal is reached: what it was, and what it pays. However it closes, the player gets that.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask_Complete : TaskDonePopup
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NewTask_Complete";

    Goal goal = new();

    public override void InitFromDefinition(ModalDialogDefinition definition) => goal = ((UIPanelData_NewTask_Complete)definition).Goal;

    public override void OnRefresh()
    {
        Praise(goal);
        RewardIcon.Show(goal.GetNormalRewardPrefab(), 1);
        InLevel_UIEventHandler.NewUI_ActivateGoalCompleteFeedback(goal.UIIndex, goal);
    }

    public override void OnRemove()
    {
        base.OnRemove();
        HandOver();
    }

    protected override void Confirm() => HandOver();

    /// <summary>The next goal of its chain takes its place; in a level the player sees that for himself. Whoever has left meanwhile gets the reward when he is back.</summary>
    void HandOver()
    {
        int place = goal.UIIndex;
        if (goal.m_received || place < 0 || Game.IsChangingScenes || Game.CurrentLevel is not { State: LevelStateID.Playing }) return;
        InLevel_UIEventHandler.OnNextQuestClick(place, ignoreIncomplete: false);
        if (!Game.Place.Lasts) return;
        if (goal.UIIndex >= 0 || Game.CurrentLevel.Data.ActiveStarGoals.ElementAtOrDefault(place) is not { m_completed: false } next || next.ChainID != goal.ChainID) return;
        Game.WhenNothingShows(() =>
        {
            if (next is { m_completed: false, UIIndex: >= 0 }) UIManager.Show(new UIPanelData_NewTask(next.UIIndex, allGoals: false));
        });
    }
}

/// <summary>The goal that is reached.</summary>
public sealed class UIPanelData_NewTask_Complete(Goal goal) : ModalDialogDefinition(UIPanel_NewTask_Complete.Path)
{
    public Goal Goal => goal;
}
