namespace Corvalis.Brambleton;

/// <summary>What an event offers for money: some of what counts there, somebody who lives there, and pennies.</summary>
public sealed record QVTimedEventOffer(MatchObjectDefinition ResourceDefinition, int ResourceAmount, MatchObjectDefinition DragonDefinition, int GoldAmount);

/// <summary>Knows what the running event offers, and hands it over.</summary>
public static class QVTimedEventOfferManager
{
    public static QVTimedEventOffer? GetCurrentOffer() =>
        QVEventManager.eventDefinition is { CustomData: var it } && MatchObjectDefinition.Definitions.GetValueOrDefault(it.event_dragon_id) is { } somebody
        && MatchObjectDefinition.Definitions.GetValueOrDefault(it.event_resource_id) is { } points
            ? new(points, it.event_currency, somebody, it.soft_currency)
            : null;

    /// <summary>It is paid.</summary>
    public static void OnPurchaseEventOffer(QVEventDefinition? currentEvent)
    {
        if (currentEvent is null || GetCurrentOffer() is not { } offer) return;
        QVEventManager.RecieveEventCurrency(offer.ResourceAmount, default);
        Deal.Close(() => QVEventManager.Give([.. currentEvent.CustomData.soft_currency_rewards, offer.DragonDefinition.PrefabName], RewardFromType.Billing));
    }
}
