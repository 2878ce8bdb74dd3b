namespace Corvalis.Brambleton;

public partial class EventPlace
{
    const float SecondsToTapOn = 10;

    /// <summary>Until when taps count points without another word.</summary>
    static double _tapsOnUntil;

    /// <summary>Whoever taps on and on is asked only once.</summary>
    public override bool SavesFromTap(DrawnObject thing)
    {
        if (!thing.HasCategory(CategoryID.EventPoint) || !IsWantedForMerges(thing)) return false;
        bool isAsked = Clock.RealTime < _tapsOnUntil;
        _tapsOnUntil = Clock.RealTime + SecondsToTapOn;
        if (!isAsked) Toast.ShowTip("Event/PointsForMerging", type: TextTypeID.LocKey);
        return !isAsked;
    }

    static bool IsWantedForMerges(DrawnObject thing) => Game.CurrentLevel?.Data.ActiveStarGoals.Exists(goal =>
        goal is { m_completed: false, GoalType: GameActionTypeID.Match } && goal.TargetCategory != CategoryID.ANY && thing.HasCategory(goal.TargetCategory)) == true;
}
