namespace Corvalis.Brambleton;

/// <summary>What an event offers for money: some of what counts there, somebody who lives there, pennies, and some things besides.</summary>
public sealed record QVTimedEventOffer(MatchObjectDefinition ResourceDefinition, int ResourceAmount, MatchObjectDefinition DragonDefinition, int GoldAmount, string[] SoftCurrencyRewards);

/// <summary>Knows what the running event offers, and hands it over.</summary>
public static class QVTimedEventOfferManager
{
    static QVTimedEventOffer? _timedEventOffer;

    public static QVTimedEventOffer? GetCurrentOffer() => _timedEventOffer;

    /// <summary>Without somebody who comes along, it offers nothing.</summary>
    public static void LoadTimedOffer(QVEventDefinition current) => _timedEventOffer =
        MatchObjectDefinition.Definitions.GetValueOrDefault(current.GetDragonId()) is { } somebody
        && MatchObjectDefinition.Definitions.GetValueOrDefault(current.GetEventResourceId()) is { } points
            ? new(points, current.GetEventCurrency(), somebody, current.GetSoftCurrency(), current.GetSoftCurrencyRewards())
            : null;

    /// <summary>By which the purchase is remembered.</summary>
    public static string GetUniqueEventIdForTimedOffer(QVEventDefinition current) => $"event_timed_offer_{current.GetLevelId()}";

    /// <summary>It is paid. The pennies are in the store's own pack.</summary>
    public static void OnPurchaseEventOffer(QVEventDefinition? current)
    {
        if (current is null || GetCurrentOffer() is not { } offer) return;
        int before = QVEventManager.GetCurrentEventCurrency();
        Deal.Close(() =>
        {
            ShopSaveManager.EventTimedOfferPurchased(GetUniqueEventIdForTimedOffer(current));
            QVEventManager.RecieveEventCurrency(offer.ResourceAmount, default);
            DropRewardsInsideOrb([.. offer.SoftCurrencyRewards, offer.DragonDefinition.PrefabName]);
        });
        QVEventManager.AnimateIncrease(before);
        Sounds.Play(static it => it.SFX_BuyFromShop);
    }

    /// <summary>From elsewhere they travel home by ship.</summary>
    static void DropRewardsInsideOrb(string[] things)
    {
        if (Game.IsAtHome) Level.BringHomeItems_Drop([.. things.Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>().Select(DrawnObject.Create_SaveData).OfType<SaveData_DrawnObject>()], BringHomeFromType.Level);
        else QVEventManager.Give(things, default);
    }
}
