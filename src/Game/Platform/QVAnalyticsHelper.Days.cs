namespace Corvalis.Brambleton;

/// <remarks>What adds up over a day.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>The player is in: what the last day has brought is told.</summary>
    [NotBuilt]
    public static void UpdateNewDayStatus() { }

    [NotBuilt]
    public static void UpdateEconSpend(CurrencyID currency, int amount) { }
}
