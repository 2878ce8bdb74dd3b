using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>Some land is bought: with gems, or in the shop.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>In dew. What costs money has none.</summary>
    public int Price => m_fogGoal!.SkipCostGems > 0 ? m_fogGoal.SkipCostGems : Offer is { IsForDew: true, Pack: { } pack } ? (int)pack.Cost : 0;

    /// <summary>What its sign said before, and says until the land is ready to be bought.</summary>
    public int FormerPrice => Offer?.PriceForStrangers(Price) ?? Price;

    /// <summary>How the shop sells it; null for what isn't for sale.</summary>
    public LandForSale? Offer => LandForSale.Of(Kind);

    /// <summary>Whether the player has paid for it. If the game ends before all of its fog is gone, the rest lifts the next time.</summary>
    public bool IsBought => IsAnyPremiumType && (m_fogGoal!.m_received || WasPaidInShop);

    /// <summary>There may be several lands for gems at home, so each knows by itself whether it is paid.</summary>
    bool WasPaidInShop => Kind switch
    {
        PremiumLand => ShopSaveManager.DidPurchasePremiumLand,
        PremiumLand2 => ShopSaveManager.DidPurchasePremiumLand2,
        PremiumLand3 => ShopSaveManager.DidPurchasePremiumLand3,
        PremiumLand0 => ShopSaveManager.DidPurchasePremiumLand0,
        IslandPremiumLand1 => ShopSaveManager.DidPurchaseIslandPremiumLand1,
        IslandPremiumLand2 => ShopSaveManager.DidPurchaseIslandPremiumLand2,
        IslandGemLand1 => ShopSaveManager.DidPurchaseIslandGemLand1,
        IslandGemLand2 => ShopSaveManager.DidPurchaseIslandGemLand2,
        _ => false,
    };

    /// <returns>Whether it lifts; if the player can't pay, he is told so. What costs money lifts when that is paid.</returns>
    public bool TryBuy()
    {
        if (IsAnyIslandPremiumType) TrackOnIsland("purchase");
        if (Offer is { IsForDew: false, Pack: { } pack })
        {
            if (IsReady && !IsBought) Billing.TryMakePurchase(pack);
            return false;
        }
        if (m_inCompletionPhase || !IsReady || Price <= 0 || !Currencies.CanAffordOrTip(CurrencyID.Premium, Price, useInfoText: true)) return false;
        return Deal.Buy(CurrencyID.Premium, Price, EnumEconSpendType.UNLOCK, give: () =>
        {
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.GemLand, Price);
            if (Kind == GemLand1) QVAnalyticsHelper.FirebaseTrackEvent("buy_premiumland4");
            Offer?.MarkBought();
            m_fogGoal!.ForceReceive();
            Unfog();
        });
    }

    void OfferLand()
    {
        if (IsReady && IsBought)
        {
            Unfog();
            return;
        }
        if (IsAnyIslandPremiumType)
        {
            if (TryAskForPiece()) return;
            TrackOnIsland("click");
            UIManager.Show(new UIPanelData_PremiumLand(this), hideFirstUI: false);
            return;
        }
        InLevel_UIEventHandler.TryShowPremiumLandFogGoalInfoPanel(this);
    }

    void TrackOnIsland(string deed) => VantorSdk.TrackEvent("demonisland_premiumland", $"{deed}_{Kind},1,{QVAnalyticsHelper.premiumUser}");
}
