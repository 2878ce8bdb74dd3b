/*
 * Gathers the calls for spending, named events and interface events; their bodies are empty and
 * marked NotBuilt, so a caller can count on no effect from them.
 */
namespace Corvalis.Brambleton;

/// <summary>Tells the publisher what players do.</summary>
public static partial class QVAnalyticsHelper
{
    [NotBuilt]
    public static void UpdateEconSpend(CurrencyID currency, int amount) { }

    [NotBuilt]
    public static void SendEconSpendEvent(CurrencyID currency, EnumEconSpendType type, string levelId, MatchObjectDefinition? source, int amount) { }

    [NotBuilt]
    public static void FirebaseTrackEvent(string eventName, Dictionary<string, object>? values = null) { }

    [NotBuilt]
    public static void SendUIEvent(string place, string name) { }
}
