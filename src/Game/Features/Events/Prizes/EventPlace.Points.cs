namespace Corvalis.Brambleton;

public partial class EventPlace
{
    protected override string? WhyToKeep(DrawnObject thing) => thing.HasCategory(CategoryID.EventPoint) && IsWantedForMerges(thing) ? "Event/PointsForMerging" : null;

    /// <summary>The last of a chain is all that can become of it.</summary>
    static bool IsWantedForMerges(DrawnObject thing) => thing.Definition.Matchable && Game.CurrentLevel?.Data.ActiveStarGoals.Exists(goal =>
        goal is { m_completed: false, GoalType: GameActionTypeID.Match } && goal.TargetCategory != CategoryID.ANY && thing.HasCategory(goal.TargetCategory)) == true;
}
