namespace Corvalis.Brambleton;

/// <remarks>Shows the goals in their slots on the HUD.</remarks>
public sealed partial class GoalManager
{
    static UI_GoalContainer Container => CommonUISystem.Instance.mainPanel.GoalContainer;

    /// <summary>Whether the HUD has a place of that number, and the level a goal for it.</summary>
    public static bool VerifyGoalIndex(int index)
    {
        if (index < 0 || index >= Container.GoalButtons_Group.Count || Game.CurrentLevel?.Data is not { } level) return false;
        return index < (level.EventType != EventTypeID.NONE ? level.ChainGoals.Count : level.ActiveStarGoals.Count);
    }

    public static void SetLevelGoalsTextAndState(List<Goal>? goals, string requestingLevelID)
    {
        if (goals is null)
        {
            EngineLog.Notice($"Entering a level with no goals defined: {requestingLevelID}");
            return;
        }
        for (int i = 0; i < Container.GoalButtons_Group.Count; i++)
            if (i < goals.Count) SetGoalButtonState(i, goals[i]);
            else Container.HideGoalBtn(i);
    }

    public static void SetGoalButtonState(int index, Goal goal)
    {
        if (VerifyGoalIndex(index)) Container.UpdateGoalBtnsState(index, goal);
    }

    public static void SetHomeGoalStarObjAndCount(int index)
    {
        if (VerifyGoalIndex(index) && index < StarGoals!.Count) Container.GoalButtons_Group[index].ShowCount(StarGoals[index]);
    }

    public static void SetHomeGoalStarObjAndCount()
    {
        for (int i = 0; VerifyGoalIndex(i); i++) SetHomeGoalStarObjAndCount(i);
    }

    /// <summary>A chain that has come to its end needs no slot any more.</summary>
    public static void UpdateGoalContainerIndex(LevelData level)
    {
        if (!level.Place.Lasts) return;
        int open = Enum.GetValues<GoalChainID>().Count(level.HasUncompletedGoals);
        for (int i = Math.Max(open, level.ActiveStarGoals.Count); i < Container.GoalButtons_Group.Count; i++) Container.HideGoalBtn(i);
    }
}
