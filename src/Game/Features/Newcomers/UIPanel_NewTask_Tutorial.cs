/*
 * Lists new tasks in a popup, which ShowNewTaskPanel opens only for two or more at once, then
 * passes each goal on to the task strip.
 */
namespace Corvalis.Brambleton;

/// <summary>Tells a newcomer what there is to do.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask_Tutorial() : NewTaskListPopup(800, tellsPrize: false)
{
    public const string Path = Doors.Task;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is UIPanelData_NewTask_Tutorial { goals: var goals })
            Tell(goals, goals.Count > 1 ? AllOf("Tut/Header/Tip_HomeLevelGoal_1") : Terms.Find("UI/NewTask/Title_NewTask"));
        else EngineLog.Error("vok> -,- UIPanelData_NewTask_Tutorial data <as> error");
    }

    protected override bool SendToHud(Goal goal, Vector3 start, float delay)
    {
        // Welcome does nothing for a goal without an item, so the strip must be refreshed before
        // this popup opens, as ShowNewTaskPanel does.
        CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.Welcome(goal, start, delay);
        return true;
    }
}

/// <summary>What there is to do now.</summary>
public sealed class UIPanelData_NewTask_Tutorial(List<Goal> goals) : ModalDialogDefinition(UIPanel_NewTask_Tutorial.Path)
{
    public List<Goal> goals { get; } = goals;
}
