namespace Corvalis.Brambleton;

public partial class EventPlace
{
    const float SecondsToRead = 1, SecondsToTapOn = 10;

    /// <summary>Between these, taps count points without another word.</summary>
    static double _tapsOnFrom, _tapsOnUntil;

    /// <summary>Whether he has tapped on since he was asked.</summary>
    static bool _tapsOn;

    /// <summary>Whoever taps on and on is asked only once. Who taps twice, as on coins, hasn't read it yet.</summary>
    public override bool SavesFromTap(DrawnObject thing)
    {
        if (!thing.HasCategory(CategoryID.EventPoint) || !IsWantedForMerges(thing)) return false;
        double now = Clock.RealTime;
        bool isNews = now >= _tapsOnUntil;
        if (isNews)
        {
            _tapsOnFrom = now + SecondsToRead;
            Toast.ShowTip("Event/PointsForMerging", type: TextTypeID.LocKey, holds: () => !_tapsOn && thing && !thing.IsDying);
        }
        _tapsOnUntil = now + SecondsToTapOn;
        _tapsOn = now >= _tapsOnFrom;
        return !_tapsOn;
    }

    static bool IsWantedForMerges(DrawnObject thing) => Game.CurrentLevel?.Data.ActiveStarGoals.Exists(goal =>
        goal is { m_completed: false, GoalType: GameActionTypeID.Match } && goal.TargetCategory != CategoryID.ANY && thing.HasCategory(goal.TargetCategory)) == true;
}
