namespace Corvalis.Brambleton;

/// <remarks>Packs of the catalogue: they are known by their store ids.</remarks>
public static partial class Billing
{
    static void GiveCataloguePack(int billingId)
    {
        if (PremiumCurrencyPackDefinition.FindByStoreId(billingId) is not { } pack)
        {
            GuiManager.ErrorMessage($"OnPaymentEventSuccess Could not find purchasable item definition with Kiln IAP itemID: {billingId}");
            return;
        }
        Try(billingId, () =>
        {
            if (LandForSale.Of(pack) is not null) return; // it is remembered as land
            ShopSaveManager.HardCoinPurchaseMade(pack);
            ShopSaveManager.PurchaseNow(pack);
        });
        GivePack(billingId, PaidOffer.Of(billingId)?.ContentsOf(billingId, Game.InAFestivalArea) ?? pack.Contents);
        if (!pack.IsSubscription) Try(billingId, () => InnerMetrics.GemsPurchased += pack.NumberOfGems);
        if (pack.IsGooglePlayPack) Try(billingId, () => ThankForCode(pack));
        if (Game.InAnEventArea || Game.InAwayLevel) DelayInvoke.DelayDo(static () => UIManager.ShowUIFloatingText(Terms.Find("UI/BuyTips/InGarden")), .75f, ignoreTimeScale: true);
    }

    /// <summary>Who has come with a code sees what it was good for, ship or not.</summary>
    static void ThankForCode(PremiumCurrencyPackDefinition pack)
    {
        string thanks = Terms.Find("UI/ConfirmDailyPass/GoogleBuy_Title"), body = Terms.Find("UI/ConfirmDailyPass/GoogleBuy_Tip");
        ShowGoods(pack.Contents.goodsList ?? [], thanks, body.Replace("{0}", $"{pack.NumberOfGems}"), thanks);
    }
}
