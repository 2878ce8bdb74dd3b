/*
 * Hands over what was bought, for packs of the catalogue and for those with a record alike.
 * GivePack does it in steps, each in a Try of its own, so that one that fails doesn't hold up the
 * next: goods first, then the offer's own doings, the message and the counting. Tell and ShowGoods
 * make the window.
 */
namespace Corvalis.Brambleton;

/// <remarks>Packs that bring their own record.</remarks>
public static partial class Billing
{
    static void GivePack(int billingId, BillingData pack)
    {
        var offer = PaidOffer.Of(billingId);
        // Only an offer that says so goes uncounted; a purchase without any offer is counted.
        bool isCounted = offer is not { IsCounted: false };
        Try(billingId, static () => GameActionHandler.RegisterCount(GameActionTypeID.Buy));
        Try(billingId, () =>
        {
            if (offer is null) Globals.ClaimGoodsReward(pack.goodsList, RewardFromType.Billing);
            else offer.Give(pack with { billingId = billingId });
        });
        // The record gets the number the store has answered with, since its own may be another,
        // such as the 0 it has by default. CataloguePack.OnBought looks its pack up by this
        // number.
        Try(billingId, () => offer?.OnBought(pack with { billingId = billingId }));
        Try(billingId, () => Tell(pack, offer));
        if (isCounted) Try(billingId, () => CountPurchase(billingId, UIGlobal.GetPaymentUSDPrice(billingId)));
        Try(billingId, Celebrate);
        Try(billingId, MarkPayer);
    }

    /// <summary>Whatever goes on board of the post boat is seen there.</summary>
    static void Tell(BillingData pack, PaidOffer? offer)
    {
        // A list that is null or empty has no first entry and ends here too. The first entry alone
        // chooses the title, the words and the number in them, though the window gets the whole
        // list.
        if (Game.GoodsShipOn || pack.goodsList is not [var first, ..] || offer is { IsTold: false }) return;
        var (title, body) = first.goodsType switch
        {
            GoodsType.UnlimitedWork => (NameOf("Element_UnlimitedElfEnergy_1"), Terms.Find("Script/Dialog_BoughtUnlimitedEnergy_Body")),
            GoodsType.Item => (NameOf(first.goodsName), Terms.Join("{0}{1}", Terms.Find("Dialogs/DailyPassCollect_YouGot"), NameOf(first.goodsName))),
            GoodsType.IslandEnergy => (Terms.Find("Dialogs/Event_Reward_Popup_Reward"), Terms.Find("Script/Dialog_BoughtGems_Body")),
            _ => (Terms.Find("Dialogs/BoughtGems_Title"), Terms.Find("Script/Dialog_BoughtGems_Body")),
        };
        // The offer hears of it only once the window is closed, and not at all if Tell has
        // returned above.
        void Close() => offer?.OnTold(pack);
        ShowGoods(pack.goodsList, title, Terms.Fill(body, first.goodsCount), subText: "", Close);
    }

    /// <summary>Shows what the player has got.</summary>
    public static void ShowGoods(IReadOnlyList<GoodsData> goods, string title, string body, string subText, Action? closed = null) => UIManager.Show(
        new ModalDefinition_DailyPassConfirm_v2(goods, title, body, subText, UIBtnType.Green, Terms.Find("UI/Btn/OK"), closed, closed, true),
        uiLayer: UILayer.Tip, hideFirstUI: false);

    static string NameOf(string? prefabName) => MatchObjectDefinition.GetDefinition(prefabName ?? "")?.Name ?? "";
}
