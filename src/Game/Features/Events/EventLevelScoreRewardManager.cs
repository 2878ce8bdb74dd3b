namespace Corvalis.Brambleton;

/// <summary>What the player has got for his points in an event.</summary>
public static partial class EventLevelScoreRewardManager
{
    [NotBuilt]
    public static void SaveScoreRewardData() { }

    /// <param name="checkTip">Whether a new reward is shown at once.</param>
    [NotBuilt]
    public static void ScoreUpdated(bool checkTip) { }

    [NotBuilt]
    public static void LoadScoreRewardData() { }

    /// <summary>The next event begins with none.</summary>
    [NotBuilt]
    public static void ResetEventLevelScoreRewardData() { }

    /// <summary>Takes over the event that the server has announced.</summary>
    [NotBuilt]
    public static void UpdateCurEventLevelInfo() { }

    /// <summary>The rewards, in the order of their points; null before they were loaded.</summary>
    [NotBuilt]
    public static List<ScoreRewardData>? GetScoreRewardConfigList() => null;

    /// <summary>What has become of each.</summary>
    [NotBuilt]
    public static List<EventLevelScoreReward>? scoreRewardList => null;
}
