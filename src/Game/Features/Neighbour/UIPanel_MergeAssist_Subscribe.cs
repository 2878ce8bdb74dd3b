/*
 * Holds two windows of the monthly subscription: the offer with its price, and the notice that
 * today's eggs have come. The offer starts the purchase through Billing and doesn't close itself
 * then; TidyNeighbour closes it once the pack is bought. The notice gives nothing itself, as its
 * callers open it after a claim that succeeded.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The tidy neighbour introduces himself: what he does, what he brings, and what he takes a month.</summary>
[Panel(Path)]
public sealed class UIPanel_MergeAssist_Subscribe : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_MergeAssist_Subscribe";

    readonly UIPrize _eggs = new(150);
    readonly UIPrice costBtn;

    public UIPanel_MergeAssist_Subscribe() => Window("UI/Dew/Neighbour", 900, close: Event_OkayClicked, content: Column(Far,
        Row(Far, Icon("1f9f9", 200, 8), _eggs), Text("UI/Neighbour/Offer"), Text("UI/Subscribe/Month", color: Soft), costBtn = new(Event_BuyClicked, 340)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        _eggs.Show(TidyNeighbour.EggsOfTheDay.BundleItemID, TidyNeighbour.EggsOfTheDay.Amount);
        // Without a pack the eggs are shown, but the price stays as it was.
        if (PremiumShopSystem.GetSubscribeDefinition() is not { } pack) return;
        costBtn.AskMoney(UIGlobal.GetKilnIdPrice(pack)).Button.IsFocused = true;
    }

    static void Event_BuyClicked()
    {
        // The pack is looked up anew at the tap; if there is none, no purchase starts.
        if (PremiumShopSystem.GetSubscribeDefinition() is { } pack) Billing.TryMakePurchase(pack);
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

/// <summary>He has left today's eggs at the door.</summary>
[Panel(Path)]
public sealed class UIPanel_ConfirmSubscribe : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ConfirmSubscribe";

    /// <summary>
    /// Picture and amount are set once, in the constructor, since the day's eggs are a fixed value.
    /// </summary>
    public UIPanel_ConfirmSubscribe() => Window("UI/Dew/Neighbour", 760, close: Event_OkayClicked, isFeast: true, content: Column(Far,
        Over(new UISun(330), .5f, .5f, new UIPrize(230).Show(TidyNeighbour.EggsOfTheDay.BundleItemID, TidyNeighbour.EggsOfTheDay.Amount)),
        Text("UI/Neighbour/Eggs"), Button(Green, "Script/Button_Okay", Event_OkayClicked, 300)));

    public static void Open() => UIManager.Instance.OpenUIPanel(Path, UILayer.Tip, hideOpenUI: false);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
