namespace Corvalis.Brambleton;

/// <summary>Answers all questions about the tuning of energy.</summary>
public static class ChaliceTestManager
{
    const int MoreForNewPlayers = 8;

    public static int GetChaliceCap() => Globals.CurrencyBaseStorageAmounts.GetValueOrDefault(CurrencyID.Energy);

    /// <summary>A new player begins with more than fits.</summary>
    public static int GetChaliceStartingCount() => GetChaliceCap() + MoreForNewPlayers;

    public static int GetChaliceRefreshDurationInSeconds(int defaultDuration) => defaultDuration;

    public static int GetChaliceCostForLevel(string levelId, int defaultCost) => defaultCost;
}
