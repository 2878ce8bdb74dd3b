/*
 * Sells two fixed packs and the basket the player fills himself, and brings the way there into the
 * main panel. The window starts or takes up the clock in InitPanel, then OnRefresh fills both
 * packs from TimeLimitedPackData. Its slots work on the basket of UIPanelOptionalChoose, which an
 * empty slot opens, so OnShowBegin has to redraw them on the way back. The main panel shows or
 * hides the button by the time left, and closes both windows when there is none.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Two packs that end soon, and a basket to fill.</summary>
[Panel(Path)]
public sealed class UIPanelTimeLimitedPack : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_SpecialBilling";

    readonly UIPackContents _first = new(), _second = new();
    /// <summary>
    /// The packs are looked up at the tap and not when the window is built, so the buttons hold no
    /// pack of their own.
    /// </summary>
    readonly UIPrice pos1PriceLabel = new(static () => Buy(TimeLimitedPackData.GetPos1Data), 300), pos2PriceLabel = new(static () => Buy(TimeLimitedPackData.GetPos2Data), 300);
    readonly OptionalSlot[] optionalBillingItemList;
    readonly OptionalPrice _price = new(UIPanelOptionalChoose.Basket);

    public UIPanelTimeLimitedPack()
    {
        var basket = UIPanelOptionalChoose.Basket;
        // Unlike the slots in the choosing window, these get an action for the empty place, which
        // leads to that window.
        optionalBillingItemList = [.. Enumerable.Range(0, basket.Slots).Select(slot => new OptionalSlot(basket, slot, UpdateOptionalBillingItems, Choose))];
        Window("UI/Pack/Limited Pack", 1560, close: OnClose, isFeast: true, content: Column(Far,
            Row(Far, Plate(Column(Gap, _first, pos1PriceLabel)), Plate(Column(Gap, _second, pos2PriceLabel))),
            Plate(Row(Far, Row(Near, [.. optionalBillingItemList]), _price)),
            new UICountdown(static () => (long)TimeLimitedPackData.GetRemainSeconds(), "UI/Offer/Ends")));
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .84f) };
    }

    public override void InitPanel()
    {
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        // Reads the settings if that hasn't happened yet, then either starts the clock or works
        // out the rest from the stored start.
        TimeLimitedPackData.ResetRemainSeconds();
    }

    public override void OnRefresh()
    {
        Show(TimeLimitedPackData.GetPos1Data, _first, pos1PriceLabel);
        Show(TimeLimitedPackData.GetPos2Data, _second, pos2PriceLabel);
    }

    /// <summary>Whoever comes back from choosing sees what he has chosen.</summary>
    public override void OnShowBegin() => UpdateOptionalBillingItems();

    static void Show(TimeLimitedData? pack, UIPackContents contents, UIPrice price)
    {
        // A pack that the settings don't give leaves its contents and its price button as they
        // were built.
        if (pack is null) return;
        // The type travels as the name of its enum value, the form that Offer.Pack parses back
        // into a GoodsType.
        contents.Show([.. pack.goodsList.Select(static it => new RewardItemSystem.RewardID(it.goodsName ?? "", it.goodsCount) { type = $"{it.goodsType}" })]);
        price.AskMoney(Offer.PriceOf(pack.billingId));
    }

    static void Buy(TimeLimitedData? pack)
    {
        // A missing pack and one without goods both end here, before any payment is asked for.
        // Goods puts the dew in front of the rest.
        if (pack is { goodsList.Count: > 0 }) Billing.PayWithPayload(pack.Goods);
    }

    /// <summary>
    /// Serves both as the slots' callback and on showing, so a step in one slot also renews the
    /// price.
    /// </summary>
    void UpdateOptionalBillingItems()
    {
        foreach (var slot in optionalBillingItemList) slot.Refresh();
        _price.Refresh();
    }

    static void Choose() => UIManager.Instance.OpenUIPanel(UIPanelOptionalChoose.Path);

    void OnClose() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

/// <summary>The way there, as long as time is left.</summary>
public sealed class UI_OptionalBilling_Btn() : OfferButton(order: 255, "1f9fa", "UI/Basket/Title")
{
    protected override TimeSpan? TimeLeft => TimeSpan.FromSeconds(TimeLimitedPackData.GetRemainSeconds());

    public override void CheckStatus() => SceneObject.Active = TimeLimitedPackData.GetRemainSeconds() > 0;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanelTimeLimitedPack.Path, UILayer.Normal);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_OptionalBilling_Btn OptionalBillingBtn { get; } = new();

    /// <summary>It is for newcomers who have bought something before.</summary>
    internal void CountDownPack(LevelData place)
    {
        // All four conditions must hold. GetRemainSeconds gives 0 while the offer rests, so this
        // comes out false and the button is hidden.
        bool isOffered = place.IsAHomeArea && LevelDataManager.WasWon(Consts.LEVEL_START_1)
            && TimeLimitedPackData.GetRemainSeconds() > 0 && InnerMetrics.NumPurchasesMade > 0;
        if (isOffered) StartCountDownTimeLimitedPackTime();
        else StopCountDownTimeLimitedPackTime();
    }

    /// <summary>An offer whose time is over is gone, with the windows that belong to it.</summary>
    public void StartCountDownTimeLimitedPackTime()
    {
        // CheckStatus must come first, because the next line reads its result from Active: if time
        // is left the button is on and the windows stay open.
        OptionalBillingBtn.CheckStatus();
        if (OptionalBillingBtn.SceneObject.Active) return;
        // The choosing window is closed before the pack window from which it can be opened. One
        // that isn't there tests as false and is passed over.
        foreach (string path in (string[])[UIPanelOptionalChoose.Path, UIPanelTimeLimitedPack.Path])
            if (UIManager.GetUIByPrefabName(path) is var panel && panel) UIManager.Instance.CloseUIPanel(panel);
    }

    /// <summary>
    /// Hides the button alone; windows that are already open stay.
    /// </summary>
    public void StopCountDownTimeLimitedPackTime() => OptionalBillingBtn.SceneObject.Active = false;
}
