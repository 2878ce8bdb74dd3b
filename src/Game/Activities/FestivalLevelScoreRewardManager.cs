namespace Corvalis.Brambleton;

/// <summary>What the points of a festival bring.</summary>
public static partial class FestivalLevelScoreRewardManager
{
    [NotBuilt]
    public static void ScoreUpdated() { }
}
