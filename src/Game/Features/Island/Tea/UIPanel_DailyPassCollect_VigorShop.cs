/*
 * Shows the weekly tea of one menu card, either as an offer with a price or as progress through
 * the days. Open passes the card to Show, which reads the card's offer and switches the widgets to
 * one of the two looks. Buying goes through the same offer and then calls Show again, so the panel
 * changes its look without being closed. The card has to be set by Show before the buy button can
 * work.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tea for a week: what it is, for whoever hasn't got it, and after that how much of the week is over.</summary>
[Panel(Path)]
public sealed class UIPanel_DailyPassCollect_VigorShop : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DailyPassCollect_VigorShop";

    readonly UILabel _sips = Label("", Headline, White, Night);
    readonly UILabel _words = Text(size: Lead);
    readonly UIProgress progress = Progress(Green, 520);
    readonly UILabel nextDay = Text(color: Soft);
    readonly UIPrice buyBtn;
    readonly UIButton okBtn;
    /// <summary>
    /// Set by Show and read again by Event_Buy, so the purchase goes through the card that was
    /// shown last.
    /// </summary>
    Component_Plume_IslandMenu_Scroll_Item _item = null!;

    public UIPanel_DailyPassCollect_VigorShop()
    {
        Window("UI/IslandTea/Card", 820, close: Event_ClickCloseBtn, isFeast: true, content: Column(Far,
            Over(Icon("1fad6", 230, 9), .9f, .9f, _sips), _words, progress, nextDay,
            buyBtn = new(Event_Buy, 320), okBtn = Button(Green, "UI/Btn/OK", Event_ClickCloseBtn, 320)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public static void Open(Component_Plume_IslandMenu_Scroll_Item card)
    {
        // The pattern also guards against a panel that didn't open: then nothing is shown and the
        // card stays as it was.
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.Tip, hideOpenUI: false) is UIPanel_DailyPassCollect_VigorShop panel) panel.Show(card);
    }

    void Show(Component_Plume_IslandMenu_Scroll_Item card)
    {
        _item = card;
        var offer = card.Offer;
        bool isForSale = offer.State == IslandTeaState.ForSale;
        _sips.Text = $"{offer.RewardCount}";
        _words.Text = isForSale
            ? Terms.Say("UI/DemonIsland/Billing/Tips_04", offer.RewardCount, offer.SubscriptionDays - 1) // the last morning is a present
            : Terms.Say("Dialogs/DailyPassCollect_Num", offer.DaysReceived, offer.SubscriptionDays);
        // The cast keeps the fraction: 3 of 7 days fill the bar to about 0.43.
        progress.Value = (float)offer.DaysReceived / offer.SubscriptionDays;
        progress.SceneObject.Active = nextDay.SceneObject.Active = okBtn.SceneObject.Active = !isForSale;
        nextDay.Text = Terms.Find(offer.IsLastMorning ? "UI/IslandTea/EndDay" : "UI/IslandTea/NextDay");
        buyBtn.SceneObject.Active = isForSale;
        // What follows is for the offer alone: the price on the button and the report that it was
        // seen. A week that is already running is not reported as shown.
        if (!isForSale) return;
        buyBtn.Ask(offer.CurrencyType, offer.Cost).Button.IsFocused = true;
        VantorSdk.TrackEvent("demonisland_shop3", $"itemid_weeklyCard,show,1,{QVAnalyticsHelper.premiumUser}");
    }

    void Event_Buy()
    {
        var offer = _item.Offer;
        // The order matters: the purse is asked first, and if it holds too little, Buy is not
        // called at all. A purchase that fails ends here too, before anything is reported.
        if (!Currencies.CanAffordOrTip(offer.CurrencyType, offer.Cost, useInfoText: false) || !offer.Buy()) return;
        VantorSdk.TrackEvent("demonisland_shop3", $"itemid_weeklyCard,consume{offer.Cost},{QVAnalyticsHelper.premiumUser}");
        _item.ShowTea();
        // Reads the offer's state anew, so that price and progress can change places while the
        // panel stays open.
        Show(_item);
    }

    void Event_ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this);
}
