/*
 * Offers the starter pack of the catalogue for a limited time, with a button and a window for its
 * contents and price. ActivePopupCheck stores the first day, and Left counts from it for the
 * button, the countdown and IsOffered, so the day must be stored before the window has anything to
 * offer. The pack is looked up by its SaveID at each use; if it is missing, a refresh changes
 * nothing and a tap buys nothing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The basket to begin with, for two days. The store sells it now, so nobody opens this window any more.</summary>
public sealed class UI_NewbieGift_Btn() : OfferButton(order: 260, "1f9fa", "UI/Dew/Basket")
{
    /// <summary>
    /// Counted from midnight of the first day: whoever gets the button at 18:00 has 30 hours, not
    /// 48.
    /// </summary>
    const int Days = 2;

    protected override TimeSpan? TimeLeft => Left;

    /// <summary>Its days are counted on the player's wall; the first has begun at midnight.</summary>
    public static TimeSpan Left => (DateForm.Day.Past(Consts.NG_Time, Clock.LocalDate) ?? default).AddDays(Days) - Clock.LocalDate;

    public static PremiumCurrencyPackDefinition? starterPackDef =>
        PremiumCurrencyPackDefinition.Definitions.FirstOrDefault(static pack => pack.SaveID == PremiumCurrencyPackDefinition.StarterPackSaveId);

    /// <summary>Opens the window.</summary>
    public void ActivePopupCheck()
    {
        // Starts the count and shows the button; the window itself opens on a tap, through
        // Event_BtnClicked.
        DateForm.Day.Store(Consts.NG_Time, Clock.LocalDate);
        SceneObject.Active = true;
    }

    public override void CheckStatus() => SceneObject.Active = false;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_NewbieGift.Path, UILayer.Normal);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_NewbieGift_Btn NewbieGiftBtn { get; } = new();
}

/// <summary>What is in the basket.</summary>
[Panel(Path)]
public sealed class UIPanel_NewbieGift : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_NewbieGIft";

    const int ShownThings = 2;

    readonly UIPackContents _contents = new();
    readonly UIPrice PriceText;

    public UIPanel_NewbieGift() => Window("UI/Dew/Basket", 980, close: Event_OnConfirm, isFeast: true, content: Column(Far,
        _contents, new UICountdown(static () => (long)UI_NewbieGift_Btn.Left.TotalSeconds, "UI/Offer/Ends"), PriceText = new(Event_BuyPressed, 380, 100)));

    /// <summary>
    /// With no stored day, Left is far below zero, so the offer counts as over.
    /// </summary>
    protected override bool IsOffered => UI_NewbieGift_Btn.Left > TimeSpan.Zero;

    public override void OnRefresh()
    {
        if (UI_NewbieGift_Btn.starterPackDef is not { } pack) return;
        PriceText.AskMoney(UIGlobal.GetKilnIdPrice(pack));
        // The dew is a number of the pack and not one of its BundleItems, so a reward is made for
        // it here to stand first.
        var dew = new RewardItemSystem.RewardID("Premium_1_Root", pack.NumberOfGems) { type = nameof(GoodsType.Premium) };
        // A pack with three bundle items shows the dew and the first two; one with fewer shows
        // what it has.
        _contents.Show([dew, .. pack.BundleItems.Take(ShownThings).Select(static it => new RewardItemSystem.RewardID(it.BundleItemID, it.Amount))]);
    }

    static void Event_BuyPressed()
    {
        // Both are checked at the tap: no purchase starts before Billing is ready or without a
        // pack.
        if (Billing.Ready && UI_NewbieGift_Btn.starterPackDef is { } pack) Billing.TryMakePurchase(pack);
    }
}
