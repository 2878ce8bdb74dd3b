/*
 * Turns the store id of a paid pack into its contents and passes them to GivePack, which hands
 * them over. What belongs to the catalogue alone is done around that: the shop's record, the count
 * of gems and a hint for goods that wait elsewhere.
 */
namespace Corvalis.Brambleton;

/// <remarks>Packs of the catalogue: they are known by their store ids.</remarks>
public static partial class Billing
{
    static void GiveCataloguePack(int billingId)
    {
        if (PremiumCurrencyPackDefinition.FindByStoreId(billingId) is not { } pack)
        {
            EngineLog.Error($"OnPaymentEventSuccess Could not find purchasable item definition with Kiln IAP itemID: {billingId}");
            Try(billingId, MarkPayer); // he has paid all the same
            return;
        }
        Try(billingId, () =>
        {
            // This leaves only the step, not the method: LandForMoney skips the shop's record, but
            // its contents are still given below.
            if (PaidOffer.Of(billingId) is CataloguePack { RemembersItself: true }) return;
            ShopSaveManager.HardCoinPurchaseMade(pack);
            ShopSaveManager.PurchaseNow(pack);
        });
        // An offer's own contents come first. A CataloguePack answers null here, so its pack's
        // contents are taken.
        var contents = PaidOffer.Of(billingId)?.ContentsOf(billingId, Game.InAFestivalArea) ?? pack.Contents;
        GivePack(billingId, contents);
        if (!pack.IsSubscription) Try(billingId, () => InnerMetrics.GemsPurchased += pack.NumberOfGems);
        bool isSent = contents.goodsList?.Any(static it => it.goodsType == GoodsType.Item) == true; // all else is in his purse
        if (isSent && Game.InAwayLevel) DelayInvoke.DelayDo(static () => UIManager.ShowUIFloatingText(Terms.Find("UI/BuyTips/InGarden")), .75f, ignoreTimeScale: true);
    }
}
