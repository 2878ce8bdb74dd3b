namespace Corvalis.Brambleton;

/// <summary>Gives dew every day for a month.</summary>
public sealed class DailyPass
{
    /// <summary>Null while the player has none.</summary>
    [NotBuilt]
    public static DailyPass? Instance => null;

    /// <summary>Whether today's dew still waits.</summary>
    [NotBuilt]
    public static bool HasGemsToCollectToday => false;

    [NotBuilt]
    public static void Debug_ClearDailyPass() { }

    [NotBuilt]
    public static void Debug_SetTodayAsNotCollected() { }

    [NotBuilt]
    public static void Debug_SetDaysLeft(int days) { }
}
