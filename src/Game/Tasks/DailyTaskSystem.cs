namespace Corvalis.Brambleton;

/// <summary>Keeps the tasks of the day.</summary>
public static partial class DailyTaskSystem
{
    [NotBuilt]
    public static void Initialize() { }

    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action) { }

    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(TaskType type, int amount) { }

    /// <param name="merged">What has left sleeping land.</param>
    [NotBuilt]
    public static void MatchOnDeadLand(DrawnObject merged) { }

    /// <summary>Chooses what fits a player with this much pluck, once a day.</summary>
    [NotBuilt]
    public static void UpdateDailyTaskData(int dragonPower) { }
}
