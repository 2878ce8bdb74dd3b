namespace Corvalis.Brambleton;

public partial class EventPlace
{
    const float SecondsToAnswer = 10;

    /// <summary>The thing that he was asked about, and until when his next tap on it is the answer.</summary>
    static DrawnObject? _asked;
    static double _answerableUntil;

    /// <summary>Each one is asked about by itself: a yes to one candle costs no other.</summary>
    public override bool SavesFromTap(DrawnObject thing)
    {
        if (!thing.HasCategory(CategoryID.EventPoint) || !IsWantedForMerges(thing)) return false;
        if (thing == _asked && Clock.RealTime < _answerableUntil)
        {
            _asked = null;
            return false;
        }
        (_asked, _answerableUntil) = (thing, Clock.RealTime + SecondsToAnswer);
        Toast.ShowTip("Event/PointsForMerging", type: TextTypeID.LocKey, holds: () => thing == _asked && !thing.IsDying);
        return true;
    }

    static bool IsWantedForMerges(DrawnObject thing) => Game.CurrentLevel?.Data.ActiveStarGoals.Exists(goal =>
        goal is { m_completed: false, GoalType: GameActionTypeID.Match } && goal.TargetCategory != CategoryID.ANY && thing.HasCategory(goal.TargetCategory)) == true;
}
