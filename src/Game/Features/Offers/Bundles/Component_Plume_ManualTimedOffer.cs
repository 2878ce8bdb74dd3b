/*
 * Runs a home-camp button for one timed bundle and delivers the bundle when it is bought.
 * CheckStatus asks IsOpen, which doesn't only answer: it also starts the timer, closes an offer
 * that has run out and queues the first presentation. The saved status, the timer and the
 * presented flag decide together whether the button stays. LitterPack gives the items, marks the
 * bundle as purchased and has the button check itself again.
 */
namespace Corvalis.Brambleton;

/// <summary>A litter of bramblings: once for each player, and for some days only. It waits for the publisher to want it.</summary>
public sealed class Component_Plume_ManualTimedOffer() : OfferButton(order: 175, "1fab9", "HUD/Litter")
{
    const string Litter = KHConsts.BUNDLE__BABY_DRAGON_PACK_2, WasPresented = "did_present_baby_dragon_bundle_2";
    const int PowerWanted = 13;

    static IBundleService? Service => QVServices.GetBundleService();

    static TimerData? Timer => QVServices.GetTimerService().GetTimer(Litter);

    protected override TimeSpan? TimeLeft => Timer is { } timer ? TimeSpan.FromSeconds(timer.RemainingTime) : null;

    /// <summary>
    /// The place is tested first, so that away from home IsOpen doesn't run and no time begins.
    /// </summary>
    public override void CheckStatus() => SceneObject.Active = Game.InAHomeArea && IsOpen();

    public override void Event_BtnClicked()
    {
        if (Service?.GetBundle(Litter) is { } bundle) InLevel_UIEventHandler.ShowTimedBundle(bundle);
    }

    /// <summary>Its time begins when it is shown first; then it also shows itself.</summary>
    bool IsOpen()
    {
        var saved = QVServices.GetDB();
        bool isNew = !saved.GetBool(WasPresented);
        if (DrawnObject.TotalDragonPower < PowerWanted || ShopSaveManager.HasPurchasedTimedBundleChest(Litter) || Service is not { } service
            || service.GetBundle(Litter) is null || PremiumCurrencyPackDefinition.Find(Litter) is null) return false;
        // The setting only bars players who haven't been shown the offer yet; for the others it
        // goes on even when switched off. A status that was never saved counts as ACTIVE, while
        // EXPIRED or PURCHASED closes the offer.
        if (isNew && !BrambletonAppConfig.BABY_DRAGON_PACK_2_ENABLED || saved.GetInt(Litter, (int)BundleStatus.ACTIVE) != (int)BundleStatus.ACTIVE) return false;
        if (Timer is { RemainingTime: <= 0 })
        {
            saved.SetInt(Litter, (int)BundleStatus.EXPIRED);
            service.StopBundleTimer(Litter);
            return false;
        }
        if (Timer is null)
        {
            saved.SetInt(Litter, (int)BundleStatus.ACTIVE);
            service.StartBundleTimer(Litter, listen: true);
        }
        // Until Present has run, each check that gets this far asks for a turn again. IsDue reads
        // the flag anew, so a turn left over after that isn't due.
        if (isNew) Turns.Ask(new(Moment.Price, Present) { IsDue = static () => Game.IsAtHome && !QVServices.GetDB().GetBool(WasPresented) });
        return true;
    }

    void Present()
    {
        QVServices.GetDB().SetBool(WasPresented, true, flush: true);
        Event_BtnClicked();
    }
}

/// <summary>All of them come at once.</summary>
public sealed class LitterPack : CataloguePack
{
    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID == KHConsts.BUNDLE__BABY_DRAGON_PACK_2;

    public override void Give(BillingData bought) => Globals.ClaimGoodsReward(
        [.. (LootListDefinition.Find(KHConsts.BUNDLE__BABY_DRAGON_PACK_2)?.Items ?? []).Select(static it => new GoodsData(GoodsType.Item, it.ItemID, it.Count))], RewardFromType.Billing);

    protected override void OnBought(PremiumCurrencyPackDefinition pack)
    {
        // Marked first, as CheckStatus reads the purchase to hide the button.
        QVServices.GetBundleService()?.MarkPurchased(pack.SaveID);
        CommonUISystem.Instance.mainPanel.LitterBtn.CheckStatus();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_ManualTimedOffer LitterBtn { get; } = new();
}
