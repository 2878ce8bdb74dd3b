namespace Corvalis.Brambleton;

/// <remarks>What counts for the newcomer's tasks.</remarks>
public sealed partial class GoalManager
{
    public static void GenericSatisfyOnce_Tutor_GoalChecker(GameActionTypeID kind) => ForOpenTasks(kind, static task => task.SatisfyOnceTutorTask());

    public static void DragonPowerChanged_Tutor() =>
        ForOpenTasks(GameActionTypeID.DragonPower, static task => task.SetSatisfactionCount_Tutor(DrawnObject.TotalDragonPower));

    public static void HaveHealedLandTotal_Tutor() =>
        ForOpenTasks(GameActionTypeID.HaveHealedLand, static task => task.SetSatisfactionCount_Tutor(Board.Instance.LivingCells.Count));

    /// <summary>From the last to the first, since a finished task may leave the list.</summary>
    static void ForOpenTasks(GameActionTypeID kind, Action<Goal> count)
    {
        var tasks = NewTutorTaskSystem.activeTasks;
        for (int i = tasks.Count - 1; i >= 0; i--)
            if (!tasks[i].m_completed && tasks[i].GoalType == kind) count(tasks[i]);
    }
}
