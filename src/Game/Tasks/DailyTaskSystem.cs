namespace Corvalis.Brambleton;

/// <summary>The tasks of the day.</summary>
public static partial class DailyTaskSystem
{
    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(TaskType type, int amount) { }
}
