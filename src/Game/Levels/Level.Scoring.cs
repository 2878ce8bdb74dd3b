namespace Corvalis.Brambleton;

public sealed partial class Level
{
    const int MostLeafPoints = 88888888;

    /// <summary>How much more the score counts, from the slowest to the fastest win.</summary>
    public static RangeF? s_speedBonusPointsMutliplierRange;

    /// <summary>How much land counts that is woken by the win itself.</summary>
    public static float s_winDeadTileRestorePointsMult;

    /// <summary>The score; never below 0.</summary>
    public int Points { get; private set; }

    /// <summary>What the maple leaves of this place have brought.</summary>
    public int LeafPoints { get; private set; }

    public void UpdatePointsCount(int pointsDelta, bool isBonusPoints = false)
    {
        Points = Math.Max(Points + pointsDelta, 0);
        GameActionHandler.RegisterCount(GameActionTypeID.Score, pointsDelta);
        if (isBonusPoints) GuiManager.SwapToBonusPointSoundAndVFX();
        GoalManager.ScoreUpdated();
    }

    public void UpdateLeafPoints(int delta)
    {
        LeafPoints = Math.Clamp(LeafPoints + delta, 0, MostLeafPoints);
        if (delta > 0) GoalManager.UpdateAllLeafFogGoalState();
    }

    /// <summary>Who is kept off the ranks of events has no points there.</summary>
    public void ForgetEventScore() => (Points, Data.HighScore) = (0, -1);

    /// <summary>The points of an event bring rewards, and a place on its ranks. Who is kept off the ranks has none.</summary>
    public void UpdateEventLevelScore(int delta)
    {
        if (!Data.IsEventLevel) return;
        Points = Math.Max(Points + delta, 0);
        if (Globals.CheckEventRankDeniedFromOuterSpace())
        {
            ForgetEventScore();
            delta = 1;
        }
        if (Data.IsCommonEventLevel) EventLevelScoreRewardManager.ScoreUpdated(checkTip: true);
        if (Data.IsFestivalLevel) FestivalLevelScoreRewardManager.ScoreUpdated(checkTip: true);
        if (delta < 1) return;

        bool isHighScore = Points > Data.HighScore;
        if (isHighScore) Data.HighScore = Points;
        TellRanks(isHighScore);
    }
}
