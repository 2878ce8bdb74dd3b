namespace Corvalis.Brambleton;

/// <remarks>What adds up over a day.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>The player is in: what the last day has brought is told.</summary>
    [NotBuilt]
    public static void UpdateNewDayStatus() { }

    /// <summary>Tells what the player's pennies are worth, those on the board included.</summary>
    [NotBuilt]
    public static void TrackOrrinEventAfterPurchase(string productId) { }

    [NotBuilt]
    public static void TrackOrrinEventPlayerFirstPurchase() { }

    [NotBuilt]
    public static void TrackOrrinEventPlayerCoinStock() { }

    /// <summary>Tells which wonders stand in the camp.</summary>
    [NotBuilt]
    public static void TrackOrrinEventGardenWonder() { }

    [NotBuilt]
    public static void UpdateEconSpend(CurrencyID currency, int amount) { }
}
