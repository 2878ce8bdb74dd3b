namespace Corvalis.Brambleton;

/// <summary>What the player has got for his points in an event.</summary>
public static partial class EventLevelScoreRewardManager
{
    [NotBuilt]
    public static void SaveScoreRewardData() { }

    /// <param name="checkTip">Whether a new reward is shown at once.</param>
    [NotBuilt]
    public static void ScoreUpdated(bool checkTip) { }
}
