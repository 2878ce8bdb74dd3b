namespace Corvalis.Brambleton;

/// <summary>Lets a challenge run against the clock, and sells more time.</summary>
public static partial class ChallengeLevelController
{
    /// <summary>Dew that was spent in this challenge.</summary>
    public static int trackEventSpendDiamond { get; set; }

    /// <summary>Below 0 as long as no time was set.</summary>
    [NotBuilt]
    public static float TimeLeftInSeconds => -1;

    /// <summary>How often more time was bought in this level.</summary>
    [NotBuilt]
    public static int NumPurchasesMade => 0;

    /// <summary>Whether the clock stands still because a newcomer is led to the shop.</summary>
    [NotBuilt]
    public static bool IsShopTutorialRunning => false;

    [NotBuilt]
    public static void SetSavedData(float timeLeft, int numPurchases) { }

    /// <summary>The clock starts, with what was left of it when the level was saved.</summary>
    [NotBuilt]
    public static void Init(float totalSeconds) { }

    /// <summary>Other levels have no clock.</summary>
    [NotBuilt]
    public static void SetAsDisabled() { }

    [NotBuilt]
    public static void SetPaused(bool isPaused) { }

    /// <summary>The level is won: nothing runs out any more.</summary>
    [NotBuilt]
    public static void Deactivate() { }

    /// <summary>Seconds of play.</summary>
    [NotBuilt]
    public static float TotalTimeTaken => 0;
}
