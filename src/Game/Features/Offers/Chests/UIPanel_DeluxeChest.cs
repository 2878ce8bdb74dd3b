/*
 * Sells the newcomers' chest and clears up after the purchase. DeluxeNewbieChest opens the window
 * and then hands itself over through UpdateDrawnObjectChest; OnRefresh looks up the pack and shows
 * its contents and price, and the button sends the pack's goods to Billing.
 * NewcomersChest.OnBought then counts the purchase, moves the player's pack progress on, and
 * removes the chest and the window.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What is in the newcomers' chest. It is there as long as the chest is.</summary>
[Panel(Path)]
public sealed class UIPanel_DeluxeChest : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_SuperDeluxeChest";

    readonly UIPrice _buy;
    OfferPack? _pack;

    /// <summary>
    /// The countdown asks for the chest each time, as it is set only after the window was opened;
    /// until then it gets 0.
    /// </summary>
    public UIPanel_DeluxeChest() => Window("Obj/Name/Element_GiftChest_Novice", 980, close: Event_OnConfirm, isFeast: true, tone: Green, content: Column(Far,
        Contents, new UICountdown(() => Chest ? Chest.SecondsLeft : 0, "UI/Offer/Ends"), _buy = new(Event_BuyBtnClickB, 380, 100)));

    public UIPackContents Contents { get; } = new();

    public DeluxeNewbieChest? Chest { get; private set; }

    protected override bool IsOffered => Chest;

    public override void OnRefresh()
    {
        _pack = OfferPack.Find("DeluxeChest_2");
        // Without a pack the window keeps what it showed before.
        if (_pack is null) return;
        Contents.Show(_pack.Rewards, _pack.Sticker);
        _buy.AskMoney(Offer.PriceOf(_pack.BillingID)).Button.IsFocused = true;
        QVAnalyticsHelper.TrackItems("area_chest", "show", 1);
    }

    public void UpdateDrawnObjectChest(DeluxeNewbieChest chest) => Chest = chest;

    public override void Close() => Event_OnConfirm();

    void Event_BuyBtnClickB()
    {
        Prefs.SetInt(Consts.DeluxeChest_BigClick, Prefs.GetInt(Consts.DeluxeChest_BigClick) + 1);
        Billing.PayWithPayload(_pack?.Goods);
    }
}

/// <summary>What comes of it: the chest goes, and whoever has bought it needn't begin with the first of the other packs.</summary>
public sealed class NewcomersChest() : OfferFamily("DeluxeChest")
{
    const int NextPack = 2;

    static UIPanel_DeluxeChest? OpenPanel => UIManager.GetUIByPrefabName(UIPanel_DeluxeChest.Path) as UIPanel_DeluxeChest;

    public override void OnBought(BillingData bought)
    {
        QVAnalyticsHelper.TrackItems("area_chest", "buy", 1);
        Prefs.SetInt(Consts.DeluxeChest_BigBuy, Prefs.GetInt(Consts.DeluxeChest_BigBuy) + 1);
        // Progress only goes up: 0 becomes 2, while 3 stays 3.
        UI_PrimaryPack_Btn.Progress = Math.Max(UI_PrimaryPack_Btn.Progress, NextPack);
        CommonUISystem.Instance.mainPanel.PrimaryPackBtn.CheckStatus();
        // Looked for on the board, not taken from the window, so the chest goes even if that was
        // closed. Outside a home area none is found.
        if (DeluxeNewbieChest.IsOpen(out var chest))
        {
            GameActionHandler.RegisterGain(GameActionTypeID.Activate, chest.drawnObject);
            chest.drawnObject.DestroyDrawnObject();
        }
        if (OpenPanel is var panel && panel) panel.Close();
    }

    protected override Widget? ShownAt(BillingData bought) => OpenPanel is var panel && panel ? panel.Contents.Dew : null;
}
