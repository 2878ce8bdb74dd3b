namespace Corvalis.Brambleton;

/// <summary>What the player has got for his points in an event.</summary>
public static partial class EventLevelScoreRewardManager
{
    [NotBuilt]
    public static void SaveScoreRewardData() { }

    [NotBuilt]
    public static void ScoreUpdated() { }
}
