/*
 * Shows a timed bundle's prizes, time left and price, and takes the order. ShowTimedBundle wraps
 * the bundle in a definition, InitFromDefinition fills the window from it, and the price button
 * calls OnPurchase. Gem bundles are paid and marked from here; the others go to Billing, and it is
 * the pack's OnBought that marks them.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers a chest that is there for a while.</summary>
public sealed class UIPanelData_TimedBundle(BundleData bundle) : ModalDialogDefinition(Modal_TimedBundle.Path)
{
    public BundleData bundleData => bundle;
}

/// <summary>Shows what is in the chest. It opens when it is paid, and the player takes it out himself.</summary>
[Panel(Path)]
public sealed class Modal_TimedBundle : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_TimedBundle";

    const int DearerByState = 100;

    readonly Row drawnObjectIcons = Row(Gap);
    readonly UIPrice _price;

    BundleData? _bundle;

    public Modal_TimedBundle() => Window("UI/Bundle/Title", 860, close: Hide, isFeast: true, content: Column(Far,
        drawnObjectIcons, new UICountdown(() => (long)TimeLeft, "UI/Offer/Ends"), _price = new(OnPurchase, 340)));

    /// <summary>
    /// The countdown may ask before a bundle is set, or when its timer is gone; both give 0.
    /// </summary>
    double TimeLeft => _bundle is null ? 0 : QVServices.GetTimerService().GetTimer(_bundle.ID)?.RemainingTime ?? 0;

    /// <summary>
    /// Each state above 1 adds 100 gems and state 0 takes 100 off, but the result never falls below
    /// 0: a cost of 300 is 300 at state 1 and 500 at state 3.
    /// </summary>
    int GetPremiumCostForTimedBundle => Math.Max(0, _bundle!.GemCost + DearerByState * (BrambletonAppConfig.PREMIUM_TIMED_BUNDLE_CHESTS_STATE - 1));

    PremiumCurrencyPackDefinition? GetCurrencyDefinition => PremiumCurrencyPackDefinition.GetBundlePackDefinition(_bundle!.PremiumPackID);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        _bundle = ((UIPanelData_TimedBundle)definition).bundleData;
        drawnObjectIcons.Clear();
        foreach (var item in _bundle.BundleItems?.Items ?? []) drawnObjectIcons.Add(new UIPrize(150).Show(item.ItemID, item.Count));
        // Whatever isn't paid in gems needs a pack from the catalogue; without one the price reads
        // as sold out.
        if (_bundle.PurchaseType == BundlePurchaseType.GEM) _price.Ask(CurrencyID.Premium, GetPremiumCostForTimedBundle);
        else if (GetCurrencyDefinition is { } pack) _price.AskMoney(UIGlobal.GetKilnIdPrice(pack));
        else _price.Refuse("Misc/SOLDOUT");
    }

    void OnPurchase()
    {
        // Held in a local, so that the callback of the deal marks the bundle that was paid, even
        // if the window has been given another by then.
        var bundle = _bundle!;
        if (!Game.CanMakePurchase)
            UIManager.Show(ModalDialogDefinition.Presets.NoPurchase());
        else if (bundle.PurchaseType != BundlePurchaseType.GEM)
        {
            Hide();
            if (GetCurrencyDefinition is { } pack) Billing.TryMakePurchase(pack);
        }
        else if (Currencies.CanAffordOrTip(CurrencyID.Premium, GetPremiumCostForTimedBundle, useInfoText: false))
        {
            Hide();
            Deal.Buy(CurrencyID.Premium, GetPremiumCostForTimedBundle, EnumEconSpendType.BUY_BUNDLE, () => QVServices.GetBundleService()!.MarkPurchased(bundle.ID));
        }
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}

public sealed partial class InLevel_UIEventHandler
{
    public static void ShowTimedBundle(BundleData bundle) => UIManager.Show(new UIPanelData_TimedBundle(bundle), hideFirstUI: true);
}
