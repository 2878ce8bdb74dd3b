namespace Corvalis.Brambleton;

/// <summary>What there is to do in a level.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask() : NewTaskListPopup(860, tellsPrize: true)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NewTask";

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        var (uiIndex, allGoals) = (UIPanelData_NewTask)definition;
        var goals = Game.CurrentLevel?.Data.ActiveStarGoals ?? [];
        if (allGoals) Tell(goals, AllOf(Game.InAHomeArea ? "Tut/Header/Tip_HomeLevelGoal_1" : "Tut/Header/Tip_DemonIslandLevelGoal_1"));
        else Tell(goals.Skip(uiIndex).Take(1), Terms.Find("UI/Goal/New"));
    }

    protected override bool SendToHud(Goal goal, Vector3 start, float delay)
    {
        if (!GoalManager.VerifyGoalIndex(goal.UIIndex)) return false;
        CommonUISystem.Instance.mainPanel.GoalContainer.GoalButtons_Group[goal.UIIndex].Welcome(goal, start, delay);
        return true;
    }
}

/// <summary>Tells of all goals of the level, or of the one that has just come.</summary>
/// <param name="uiIndex">Its place on the HUD.</param>
public sealed class UIPanelData_NewTask(int uiIndex, bool allGoals) : ModalDialogDefinition(UIPanel_NewTask.Path)
{
    public void Deconstruct(out int index, out bool all) => (index, all) = (uiIndex, allGoals);
}
