namespace Corvalis.Brambleton;

/// <summary>What the points of a festival bring.</summary>
public static partial class FestivalLevelScoreRewardManager
{
    /// <param name="checkTip">Whether a new reward is shown at once.</param>
    [NotBuilt]
    public static void ScoreUpdated(bool checkTip) { }
}
