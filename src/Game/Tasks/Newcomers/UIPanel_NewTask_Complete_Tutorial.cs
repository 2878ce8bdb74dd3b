/*
 * Shows a finished newcomer's task and pays its reward. InitFromDefinition must bring the goal
 * before OnRefresh can fill the window; OnRefresh also parses the reward group that Confirm later
 * hands to the claim. Only a successful claim moves the newcomer's tasks and the lesson on.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A newcomer has done a task: what it was, and what it pays.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask_Complete_Tutorial : NewTaskPopup
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NewTask_Complete_Tutorial";

    readonly UIPrize taskIcon = new(150);
    readonly UILabel taskDesc = Text(size: Lead);
    readonly UIPrize RewardIcon = new(220);
    readonly UIButton _claim;

    Goal? goal;
    RewardItemSystem.RewardGroup? rewardGroup;

    public UIPanel_NewTask_Complete_Tutorial()
    {
        Window("UI/Goal/Done", 820, isFeast: true, tone: Red, content: Column(Gap,
            taskIcon, taskDesc, Over(new UISun(310), .5f, .5f, RewardIcon), _claim = Button(Yellow, "UI/Claim", Event_OnConfirm, 340)));
        // A tap beside the window answers just as the button does, so the reward isn't passed over
        // that way.
        bgMaskBtn.Tapped = Event_OnConfirm;
        ShipSetting = new();
    }

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is UIPanelData_NewTask_Complete_Tutorial data) goal = data.goal;
        else EngineLog.Error("vok> -,- UIPanelData_NewTask_Complete data <as> error");
    }

    public override void OnRefresh()
    {
        _claim.IsFocused = true;
        // After a definition of the wrong type there is no goal; the window keeps its empty fields
        // and Confirm does nothing.
        if (goal is null) return;
        taskIcon.Show(goal.IconPrefabName, 0, PrizeState.Taken);
        taskDesc.Text = goal.Text;
        rewardGroup = new RewardItemSystem.ParseRewardGroup().ParseData(goal.RewardPrefabName, GroupLibUseType.NewTutorTask);
        // Only the first item is pictured, though the claim gets the whole group. An empty group
        // leaves the picture as it was.
        if (rewardGroup is { groupData: [var first, ..] }) RewardIcon.Show(first.name, first.count);
    }

    public override void OnShowEnd() => AudioPlayer.Instance.PlaySound("popup_new_level");

    /// <summary>It pays as long as the player has the task.</summary>
    protected override void Confirm()
    {
        // The task must still be among the active ones, and the mark takes it out by its LocalID.
        // If the claim fails, nothing below runs.
        if (goal is null || !RewardItemSystem.Claim(NewTutorTaskSystem.activeTasks.Contains(goal), rewardGroup, RewardFromType.NewTutorTask, RewardIcon,
            mark: () => NewTutorTaskSystem.CodeRemoveTask(goal.LocalID))) return;
        NewTutorTaskSystem.GoOnAfter(goal.LocalID);
        if (UI_TutorManager.currentTutorStep is TutorStep.Tip_TapCoin or TutorStep.Tip_SoulEgg2) UI_TutorManager.GoNextTutor();
    }
}

/// <summary>The task that is done.</summary>
public sealed class UIPanelData_NewTask_Complete_Tutorial(Goal goal) : ModalDialogDefinition(UIPanel_NewTask_Complete_Tutorial.Path)
{
    public Goal goal { get; } = goal;
}
