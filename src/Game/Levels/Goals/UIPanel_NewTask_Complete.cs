namespace Corvalis.Brambleton;

/// <summary>The last goal of its kind is reached: what it was, and what it pays. However it closes, the player gets that.</summary>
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
    }

    public override void OnRemove()
    {
        base.OnRemove();
        HandOver();
    }

    protected override void Confirm() => HandOver();

    /// <summary>Whoever has left meanwhile gets the reward when he is back.</summary>
    void HandOver()
    {
        if (goal is { m_received: false, UIIndex: >= 0 and var place } && !Game.IsChangingScenes && Game.CurrentLevel is { State: LevelStateID.Playing })
            InLevel_UIEventHandler.OnNextQuestClick(place, ignoreIncomplete: false);
    }
}

/// <summary>The goal that is reached.</summary>
public sealed class UIPanelData_NewTask_Complete(Goal goal) : ModalDialogDefinition(UIPanel_NewTask_Complete.Path)
{
    public Goal Goal => goal;
}
