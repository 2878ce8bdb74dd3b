namespace Corvalis.Brambleton;

/// <summary>Brings bonuses for stars to the home camp.</summary>
public static partial class QVAlarmClockManager
{
    /// <summary>Percent of their sleep that creatures don't need any more.</summary>
    [NotBuilt]
    public static int totalSleepReduction => 0;

    /// <summary>The next offer that he hasn't taken, and that doesn't stand on the board yet.</summary>
    [NotBuilt]
    public static QVAlarmClock? GetNextAlarmClock() => null;

    [NotBuilt]
    public static QVAlarmClock? GetAlarmClockWithId(string id) => null;

    /// <summary>All clocks have become one, which saves half of all sleep.</summary>
    [NotBuilt]
    public static void OnAlarmsMerge() { }

    [NotBuilt]
    public static void OnEnterHome() { }

    [NotBuilt]
    public static void OnStarCountUpdated() { }
}

/// <summary>An alarm clock that can be had for a while.</summary>
public sealed class QVAlarmClock
{
    public string id = "";

    /// <summary>Seconds.</summary>
    public int timeout;

    public string attachedDrawnObjectGuid = "";
}
