using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>Offers made to some players only. Whatever a server says is checked before anybody sees it.</summary>
public static class CRMOfferManager
{
    const string LoginCount = "crm_logincount", LastLogin = "crm_lastlogindate", LandOffer = "crm_premium_land_offer_";

    /// <summary>How many offers of each kind there are, which land they bring, and which land the player must have already.</summary>
    static readonly (string Kind, int Count, GameActionTypeID[] Lands, GameActionTypeID? After)[] LandOffers =
    [
        ("1", 4, [PremiumLand], null), ("2", 3, [PremiumLand2], null), ("3", 4, [PremiumLand3], PremiumLand),
        ("1and2", 5, [PremiumLand, PremiumLand2], null), ("2and3", 5, [PremiumLand2, PremiumLand3], PremiumLand),
    ];

    static readonly string[] Numbers = ["one", "two", "three", "four", "five"];

    /// <summary>Days on which the player has come, one after the other.</summary>
    public static int LoginCounter => QVServices.GetDB().GetInt(LoginCount);

    public static bool IsValidOffer(KHCRMOffer offer)
    {
        if (PremiumCurrencyPackDefinition.GetCRMOffer(offer.BundleId) is null) return false;
        if (offer.BundleId.StartsWith("crm_offer", StringComparison.Ordinal)) return offer.OfferedItems.TrueForAll(static it => MatchObjectDefinition.ContainsKey(it.ItemId));
        var (_, _, lands, after) = FindLands(offer.BundleId);
        return lands is { Length: > 0 } && !lands.Any(IsBought) && (after is not { } first || IsBought(first));
    }

    /// <summary>Hands over what is offered. Call it within a <see cref="Deal"/>.</summary>
    public static void OnPurchaseCRMOffer(KHCRMOffer offer)
    {
        foreach (var item in offer.OfferedItems)
            switch (item.Type)
            {
                case OfferItemType.COIN:
                    Currencies.Credit(CurrencyID.Emblems, item.Amount, EnumEconEarnType.CRM_OFFER);
                    break;
                case OfferItemType.STONE:
                    Currencies.Credit(CurrencyID.Stone, item.Amount, EnumEconEarnType.CRM_OFFER);
                    break;
                case OfferItemType.GEM:
                    Currencies.Credit(CurrencyID.Premium, item.Amount, EnumEconEarnType.CRM_OFFER);
                    LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Reward, item.Amount);
                    break;
                case OfferItemType.IN_GAME_ITEM or OfferItemType.MONSTER:
                    UIGlobal.GiveReward(new(item.ItemId, item.Amount, RewardFromType.Billing), ShowTip: false);
                    break;
            }
    }

    /// <summary>What he has already stays as it is.</summary>
    public static void OnPurchasePremiumLandOffer(string packId)
    {
        foreach (var land in FindLands(packId).Lands ?? [])
            if (!IsBought(land)) LandForSale.Of(land)!.Complete();
    }

    public static void UpdateLoginCounter() => LocalDB.RequestServerPDTTime(CountLogin);

    /// <summary>A day that he has missed takes him back to the beginning.</summary>
    public static void CountLogin()
    {
        if (!LocalDB.serverTimeRequestedBefore) return;
        var now = DateTimeOffset.FromUnixTimeSeconds(LocalDB.GetServerSecTimeNow()).UtcDateTime;
        var saved = QVServices.GetDB();
        long last = saved.GetLong(LastLogin, now.ToFileTimeUtc());
        int days = (now.Date - DateTime.FromFileTimeUtc(last).Date).Days;
        if (days != 0) saved.SetInt(LoginCount, days == 1 ? LoginCounter + 1 : 0, flush: true);
        saved.SetLong(LastLogin, now.ToFileTimeUtc(), flush: true);
    }

    static (string Kind, int Count, GameActionTypeID[] Lands, GameActionTypeID? After) FindLands(string packId) =>
        Array.Find(LandOffers, it => Numbers.Take(it.Count).Any(number => packId == $"{LandOffer}{it.Kind}_{number}"));

    static bool IsBought(GameActionTypeID land) => land switch
    {
        PremiumLand => ShopSaveManager.DidPurchasePremiumLand,
        PremiumLand2 => ShopSaveManager.DidPurchasePremiumLand2,
        _ => ShopSaveManager.DidPurchasePremiumLand3,
    };
}

/// <summary>Land that was offered to this player only.</summary>
public sealed class LandOffer : CataloguePack
{
    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID.StartsWith("crm_premium_land_offer", StringComparison.Ordinal);

    protected override void OnBought(PremiumCurrencyPackDefinition pack) => CRMOfferManager.OnPurchasePremiumLandOffer(pack.SaveID);
}
