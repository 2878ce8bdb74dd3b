/*
 * Sells a chest whose pack the player completes with three things of his choice.
 * ChestAutomaticRegister opens the window and hands itself over; UpdateDrawnObjectChest shows the
 * fixed rewards, and the choice draws on the chest's pool. One button serves both steps: it opens
 * the choice until that is complete, then pays. OptionalChests.OnBought counts the purchase, and
 * removes chest and window if the window is still open with its chest.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A chest with dew and room for three things more, which the player chooses.</summary>
[Panel(Path)]
public sealed class UIPanel_DeluxeOptionalChest : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_DeluxeOptionalChest";

    const int ChooseCount = 3;

    readonly UILabel _title;
    readonly UIChoice _choice;
    readonly UIPrice _buy;

    public UIPanel_DeluxeOptionalChest()
    {
        // Made before the window, which takes it as content. The pool is read through a function
        // because Chest is still null here.
        _choice = new(ChooseCount, 150, UIPanel_BoosterPack_SelectPool.ChestPath, () => Chest ? Chest.Pool : [], ShowButton);
        _title = Window("", 980, close: Event_OnConfirm, isFeast: true, tone: Violet, content: Column(Far,
            Contents, _choice, new UICountdown(() => Chest ? Chest.SecondsLeft : 0, "UI/Offer/Ends"), _buy = new(Event_ButtonClicked, 380, 100)));
    }

    public UIPackContents Contents { get; } = new();

    public ChestAutomaticRegister? Chest { get; private set; }

    protected override bool IsOffered => Chest;

    public void UpdateDrawnObjectChest(ChestAutomaticRegister chest)
    {
        // Set first, since ShowButton does nothing without a chest.
        Chest = chest;
        _title.Text = chest.drawnObject.Definition.Name;
        Contents.Show(chest.Pack.Rewards, chest.Pack.Sticker, chest.Pack.BillingID);
        ShowButton();
        chest.Report("show", 1);
    }

    public override void Close() => Event_OnConfirm();

    void ShowButton()
    {
        if (!Chest) return;
        if (_choice.IsComplete) _buy.AskMoney(Offer.PriceOf(Chest.Pack.BillingID)).Button.IsFocused = true;
        else _buy.Say("UI/Booster/Choose", Blue);
    }

    void Event_ButtonClicked()
    {
        if (!_choice.IsComplete) _choice.Open();
        else if (Chest)
        {
            Chest.Report("click_time", 1);
            // Only chosen goods of type Item are named in the report; other kinds are bought all
            // the same, but not listed.
            string things = string.Join(',', _choice.Chosen.Where(static it => it.type == nameof(GoodsType.Item)).Select(static it => it.name));
            Chest.Report("purchase_items", things, "purchase_area", OpenFogs);
            // The chosen things go along with the payment, because ContentsOf can't tell them
            // afterwards and gives null.
            Billing.PayWithPayload(Offer.Pack(Chest.Pack.BillingID, [.. Chest.Pack.Rewards, .. _choice.Chosen]));
        }
    }

    /// <summary>
    /// At home the finished fog goals are counted; elsewhere the current level isn't the home, so a
    /// number kept before entering it is used.
    /// </summary>
    static int OpenFogs =>
        Game.InAHomeArea ? Game.CurrentLevel!.Data.FogGoals.Values.Count(static goal => goal.m_completed) : LocalDB.GetHomeDataBeforeEnterLevel()[4];
}

/// <summary>What comes of it. The chest goes with its window; if that was closed meanwhile, it stays until its time is over.</summary>
public sealed class OptionalChests() : OfferFamily("OptionalChest")
{
    static UIPanel_DeluxeOptionalChest? OpenPanel => UIManager.GetUIByPrefabName(UIPanel_DeluxeOptionalChest.Path) as UIPanel_DeluxeOptionalChest;

    /// <summary>Only the player knows.</summary>
    public override BillingData? ContentsOf(int billingId, bool isFestival) => null;

    public override void OnBought(BillingData bought)
    {
        // Counted for each billing ID by itself, and before the window is looked for, so a
        // purchase counts even with the window closed.
        string key = Consts.DeluxeOptionalChest_CountBuyTime + bought.billingId;
        int count = Prefs.GetInt(key) + 1;
        Prefs.SetInt(key, count);
        var panel = OpenPanel;
        var chest = panel ? panel.Chest : null;
        // Without the chest its birthplace isn't known, so this report goes out without it.
        if (!panel || !chest)
        {
            QVAnalyticsHelper.TrackItems("deluxe_optional_chest", "purchase_time", 1, "user_purchase_time", count, "price", bought.billingId);
            return;
        }
        chest.Report("purchase_time", 1, "user_purchase_time", count);
        GameActionHandler.RegisterGain(GameActionTypeID.Activate, chest.drawnObject);
        chest.drawnObject.DestroyDrawnObject();
        panel.Close();
    }

    protected override Widget? ShownAt(BillingData bought) => OpenPanel is var panel && panel ? panel.Contents.Dew : null;
}
