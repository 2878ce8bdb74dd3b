namespace Corvalis.Brambleton;

public partial class EventPlace
{
    protected override string? WhyToKeep(DrawnObject thing) => thing.HasCategory(CategoryID.EventPoint) && IsWantedForMerges(thing) ? "Event/PointsForMerging" : null;

    static bool IsWantedForMerges(DrawnObject thing) => Game.CurrentLevel?.Data.ActiveStarGoals.Exists(goal =>
        goal is { m_completed: false, GoalType: GameActionTypeID.Match } && goal.TargetCategory != CategoryID.ANY && thing.HasCategory(goal.TargetCategory)) == true;
}
