namespace Corvalis.Brambleton;

/// <summary>What the player has got for his points in an event.</summary>
public static class EventLevelScoreRewardManager
{
    public static bool isPayVip => Feast.Event.HasTicket;

    public static List<EventLevelScoreReward> scoreRewardList => Feast.Event.Progress;

    public static List<ScoreRewardData> GetScoreRewardConfigList() => Feast.Event.Prizes;

    public static void LoadScoreRewardData() => Feast.Event.LoadPrizes();

    /// <param name="checkTip">Whether a new reward is shown at once.</param>
    public static void ScoreUpdated(bool checkTip) => Feast.Event.CountPoints(checkTip);

    /// <summary>The next event begins with none.</summary>
    public static void ResetEventLevelScoreRewardData() => Feast.Event.ForgetPrizes();
}

/// <summary>The same for festivals.</summary>
public static class FestivalLevelScoreRewardManager
{
    public static bool isPayVip => Feast.Festival.HasTicket;

    public static List<EventLevelScoreReward> scoreRewardList => Feast.Festival.Progress;

    public static List<ScoreRewardData> GetScoreRewardConfigList() => Feast.Festival.Prizes;

    public static void LoadScoreRewardData() => Feast.Festival.LoadPrizes();

    public static void ScoreUpdated(bool checkTip) => Feast.Festival.CountPoints(checkTip);

    public static void ResetFestivalLevelScoreRewardData() => Feast.Festival.ForgetPrizes();
}
