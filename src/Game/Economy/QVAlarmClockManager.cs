namespace Corvalis.Brambleton;

/// <summary>Brings bonuses for stars to the home camp.</summary>
public static partial class QVAlarmClockManager
{
    /// <summary>Percent of their sleep that creatures don't need any more.</summary>
    [NotBuilt]
    public static int totalSleepReduction => 0;

    [NotBuilt]
    public static void OnEnterHome() { }

    [NotBuilt]
    public static void OnStarCountUpdated() { }
}
