namespace Corvalis.Brambleton;

/// <summary>Keeps the tasks of the day.</summary>
[Listens(nameof(Listen))]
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

    static void Listen()
    {
        GameActionHandler.OnCount += static (deed, count) =>
        {
            if (deed == GameActionTypeID.Diamond) GenericSatisfyOnce_GoalChecker(TaskType.Diamond, count);
            else GenericSatisfyOnce_GoalChecker(deed);
        };
        GameActionHandler.OnGain += static (deed, thing) => { if (deed == GameActionTypeID.MatchOnDeadLand) MatchOnDeadLand(thing); };
    }
}
