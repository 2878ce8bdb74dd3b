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
            ShopSaveManager.HardCoinPurchaseMade(pack);
            ShopSaveManager.PurchaseNow(pack);
        });
        GivePack(billingId, pack.Contents);
        Try(billingId, () => InnerMetrics.GemsPurchased += pack.NumberOfGems);
        if (Game.InAnEventArea) DelayInvoke.DelayDo(static () => UIManager.ShowUIFloatingText(Terms.Find("UI/BuyTips/InGarden")), .75f, ignoreTimeScale: true);
    }
}
