namespace Corvalis.Brambleton;

/// <summary>What an event offers for money: some of what counts there, somebody who lives there, and pennies.</summary>
/// <param name="EventCurrencySprite">The picture of what counts there.</param>
public sealed record QVTimedEventOffer(
    string EventCurrencySprite, MatchObjectDefinition ResourceDefinition, int ResourceAmount, MatchObjectDefinition DragonDefinition, int GoldAmount);

/// <summary>Knows what the running event offers, and hands it over.</summary>
public static class QVTimedEventOfferManager
{
    [NotBuilt]
    public static QVTimedEventOffer? GetCurrentOffer() => null;

    /// <summary>It is paid.</summary>
    [NotBuilt]
    public static void OnPurchaseEventOffer(QVEventDefinition? currentEvent) { }
}
