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
}
