using static Corvalis.Brambleton.Consts;

namespace Corvalis.Brambleton;

/// <summary>The shop's page for dew: who may go there, and what stands on it.</summary>
public static partial class PremiumShopSystem
{
    /// <summary>Runs once, when a month of dew begins.</summary>
    public static Action? BuyMonthlyCardCallBack;

    /// <summary>Runs once, when the tidy neighbour has moved in.</summary>
    public static Action? BuySubscribeCardCallBack;

    public static bool IsPremiumShopActive => Game.CanMakePurchase;

    /// <summary>Whether dew is sold by the jar, too.</summary>
    public static bool showGemOnlyCard => RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.gem_purchase, "show");

    /// <summary>Whether a card that is sold out says when it is back.</summary>
    public static bool testNewCard => RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.shop_interface, "show");

    public static void ShowPanel() => ShowPanel(Doors.Dew);

    /// <summary>Shows where he can fetch what he has paid for.</summary>
    public static void PointAtGift() => ShowPanel(Doors.Presents);

    public static void RunOnce(ref Action? callback)
    {
        var waiting = callback;
        callback = null;
        waiting?.Invoke();
    }

    /// <summary>The tidy neighbour; null where nobody sells him.</summary>
    public static PremiumCurrencyPackDefinition? GetSubscribeDefinition() => PremiumCurrencyPackDefinition.Definitions.FirstOrDefault(static pack => pack.IsNeighbour);

    /// <summary>All that is sold now, shelf by shelf: what lasts a month, what is there each day, packs, and dew by the jar.
    /// The first tag of a pack names its shelf.</summary>
    public static List<PremiumCurrencyPackDefinition>[] SortCatalogue()
    {
        List<PremiumCurrencyPackDefinition> months = [], days = [], packs = [], jars = [];
        PremiumCurrencyPackDefinition? neighbour = null, basket = null;
        foreach (var pack in PremiumCurrencyPackDefinition.Definitions)
            switch (pack.Tags.FirstOrDefault())
            {
                case PremiumShop_Tag_MonthlyCard:
                    months.Add(pack);
                    break;
                case PremiumShop_Tag_Subscription:
                    neighbour = pack;
                    break;
                case PremiumShop_Tag_DailyCard:
                    days.Add(pack);
                    break;
                case PremiumShop_Tag_LifeOneTimeCard when pack.SaveID == PremiumCurrencyPackDefinition.StarterPackSaveId:
                    basket = pack;
                    break;
                case PremiumShop_Tag_PrimaryPack when PaidOffer.Of(pack.StoreId) is { } offer && offer.IsOnShelf(pack):
                    days.Add(pack);
                    break;
                case PremiumShop_Tag_PackCard_1 or PremiumShop_Tag_PackCard_2:
                    packs.Add(pack);
                    break;
                case PremiumShop_Tag_DiamondCard when showGemOnlyCard:
                    jars.Add(pack);
                    break;
            }
        if (neighbour is not null) months.Add(neighbour);
        if (basket is not null && !LocalDB.GetStarterPackPaidState())
        {
            if (days.Count > 0) days.RemoveAt(0); // the first one waits behind the basket
            days.Add(basket);
        }
        return [Sort(months), Sort(days), Sort(packs), Sort(jars)];
    }

    static void ShowPanel(string page)
    {
        if (Game.InAwayLevel) Level.isOpenPremiumShopOrAD = true;
        UIManager.Show(Doors.Shop, page);
    }

    /// <summary>Dear ones first. Of two that cost the same, the one that can be had again and again.</summary>
    static List<PremiumCurrencyPackDefinition> Sort(List<PremiumCurrencyPackDefinition> packs) =>
    [
        .. packs.OrderByDescending(static pack => pack.IsSubscription).ThenByDescending(static pack => pack.Cost)
            .ThenBy(static pack => pack.LimitToOneTimeOneDay || pack.LimitToOneTimeOneWeek),
    ];
}
