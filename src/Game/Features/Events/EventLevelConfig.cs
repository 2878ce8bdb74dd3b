namespace Corvalis.Brambleton;

/// <summary>When levels of events are open, and for whom.</summary>
public static partial class EventLevelConfig
{
    /// <summary>With so many points, the player gets a place on the ranks.</summary>
    public const int RankOpenScoreLimit = 10;

    /// <summary>What can be taken at an event. Counted by number.</summary>
    public enum RemiansBeing
    {
        GoalComplete,
        ScoreReward1, ScoreReward2, ScoreReward3, ScoreReward4, ScoreReward5, ScoreReward6, ScoreReward7, ScoreReward8, ScoreReward9, ScoreReward10,
        DoubleScoreReward1, DoubleScoreReward2, DoubleScoreReward3, DoubleScoreReward4, DoubleScoreReward5,
        DoubleScoreReward6, DoubleScoreReward7, DoubleScoreReward8, DoubleScoreReward9, DoubleScoreReward10,
        FogUnlock, GemLuckyWheel, GemDiamondPack, GemShop, GemDoubleScoreReward, GemReclaim,
    }

    /// <summary>Whether there are ranks at all.</summary>
    [NotBuilt]
    public static bool rankOpend { get; set; }

    /// <summary>The pluck that events ask for.</summary>
    [NotBuilt]
    public static int dragonPowerLimit => 50;

    [NotBuilt]
    public static bool CheckEventOpened() => false;

    [NotBuilt]
    public static void RequestConfig() { }
}
