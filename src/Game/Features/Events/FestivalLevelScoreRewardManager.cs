namespace Corvalis.Brambleton;

/// <summary>What the points of a festival bring.</summary>
public static partial class FestivalLevelScoreRewardManager
{
    /// <param name="checkTip">Whether a new reward is shown at once.</param>
    [NotBuilt]
    public static void ScoreUpdated(bool checkTip) { }

    [NotBuilt]
    public static void LoadScoreRewardData() { }

    /// <summary>The next festival begins with none.</summary>
    [NotBuilt]
    public static void ResetFestivalLevelScoreRewardData() { }

    /// <summary>Takes over the festival that the server has announced.</summary>
    [NotBuilt]
    public static void UpdateCurFestivalLevelInfo() { }

    /// <summary>The rewards, in the order of their points; null before they were loaded.</summary>
    [NotBuilt]
    public static List<ScoreRewardData>? GetScoreRewardConfigList() => null;

    /// <summary>What has become of each.</summary>
    [NotBuilt]
    public static List<EventLevelScoreReward>? scoreRewardList => null;
}
