namespace Corvalis.Brambleton;

/// <remarks>What adds up over a day.</remarks>
public static partial class QVAnalyticsHelper
{
    [NotBuilt]
    public static void UpdateEconSpend(CurrencyID currency, int amount) { }
}
