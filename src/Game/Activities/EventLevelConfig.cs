namespace Corvalis.Brambleton;

/// <summary>When levels of events are open, and for whom.</summary>
public static partial class EventLevelConfig
{
    /// <summary>With so many points, the player gets a place on the ranks.</summary>
    public const int RankOpenScoreLimit = 10;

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
