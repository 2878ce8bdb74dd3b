namespace Corvalis.Brambleton.Tests;

/// <summary>He shakes the old maple, opens what holds leaves, has huts of them built, and blows their balls at the fog. If his purse is well filled, he buys a heap.</summary>
sealed class LeafHabit : Habit
{
    /// <summary>So many pennies stay there.</summary>
    const int Savings = 400;

    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (Feature.Season is null) return null;
        if (LeafTreeKeeper.HasBall) return ("maple", Scenes.Components.OfType<LeafTreeKeeper>().First().On_GameObject_Tapped);
        var things = DrawnObject.GetAllDrawnObjects().FindAll(static it => it.Idle && !it.Dead);
        var bag = things.Find(it => it.HasCategory(CategoryID.MapleChest) && player.Try(it));
        if (bag) return ("bag of leaves", bag!.ConfirmedTap);
        var heap = Component_Plume_ShopMenu.GetOffers(ShopButtonID.ChestShop).Find(static it => it.ObjectDef!.IsLeafActivityObject && !it.IsSoldOut && it.CanPay() && (it.BaseCost == 0 || it.CurrencyType == CurrencyID.Emblems && Currencies.Emblems >= Savings));
        if (heap is not null) return ("leaves from the shop", () => new ShopPurchase(heap).CompletePurchase());
        var ball = things.Find(static it => it.Definition.LeafActivityObjPoint > 0 && !it.Definition.Matchable);
        if (ball) return ("leaves", ball!.ConfirmedTap);
        var hut = things.Find(it => it.leafConstructible && it.leafConstructible!.needActivate && player.Try(it));
        return hut ? ("hut", () => Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(hut!)) : null;
    }
}
