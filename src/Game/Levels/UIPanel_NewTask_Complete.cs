using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A goal is reached: what it was, and what it pays. However it closes, the player gets that.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask_Complete : NewTaskPopup
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NewTask_Complete";

    readonly UIPrize taskIcon = new(150);
    readonly UILabel taskDesc = Text(size: Lead);
    readonly UIPrize RewardIcon = new(220);
    readonly UIButton _claim;
    Goal goal = new();

    public UIPanel_NewTask_Complete()
    {
        Window("UI/Goal/Done", 820, isFeast: true, tone: Red, content: Column(Gap,
            taskIcon, taskDesc, Over(new UISun(310), .5f, .5f, RewardIcon), _claim = Button(Yellow, "UI/Claim", Event_OnConfirm, 340)));
        bgMaskBtn.Tapped = Event_OnConfirm;
    }

    public override void InitFromDefinition(ModalDialogDefinition definition) => goal = ((UIPanelData_NewTask_Complete)definition).Goal;

    public override void OnRefresh()
    {
        taskIcon.Show(goal.IconPrefabName, 0, PrizeState.Taken);
        taskDesc.Text = goal.Text;
        RewardIcon.Show(goal.GetNormalRewardPrefab(), 1);
        _claim.IsFocused = true;
        InLevel_UIEventHandler.NewUI_ActivateGoalCompleteFeedback(goal.UIIndex, goal);
    }

    public override void OnShowEnd() => AudioPlayer.Instance.PlaySound("popup_new_level");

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
        if (!Game.InAHomeArea && !Game.InAnEventArea && !Game.InDemonIsland) return;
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
