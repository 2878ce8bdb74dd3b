namespace Corvalis.Brambleton;

/// <summary>Numbers and switches that the publisher may change from afar.</summary>
public static partial class BrambletonAppConfig
{
    /// <summary>Which test of purple stars the player is in; 0 is none.</summary>
    [NotBuilt]
    public static int PURPLE_STARS_AB_TEST => 0;

    /// <summary>How much more often locked chests drop.</summary>
    [NotBuilt]
    public static float LOCKED_CHEST_FREQUENCY_MULTIPLIER => 1;

    /// <summary>How much more dragon power they ask for.</summary>
    [NotBuilt]
    public static float LOCKED_CHEST_APPEARANCE_MULTIPLIER => 1;

    /// <summary>Whether the player wakes sleeping creatures himself.</summary>
    [NotBuilt]
    public static bool MANUAL_WAKE_SLEEP_ENABLED => false;
}
