/*
 * Offers three ways to more island tea: a pot for a price, a film, and the lucky draw. IslandTea
 * and IslandLuck hold the rules and the counts, while the panel asks them once a second and puts
 * their answers on three cards. OnRefresh starts that clock anew, and OnUpdate keeps it going.
 * Purchases and films both end in ShowTea, which tells the player what he got and has the cards
 * brought up to date. The draw has a panel of its own.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where island tea comes from: bought, for a film, or by luck.</summary>
[Panel(Path)]
public sealed class UIPanel_EnergyShop : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_EnergyShop";

    const string UsualNote = "UI/Pot/FullNote";

    /// <summary>Priced in coins or gems, whichever is due.</summary>
    readonly UIPrice _price;
    readonly UIPrice adBtn;
    readonly UIPrice LuckyBtn;
    readonly UICard _bought;
    readonly UICard _film;
    readonly UICard _draw;
    /// <summary>
    /// Both are measured in Clock.RealTime: when the panel was last refreshed, and when the cards
    /// are next due to be updated. Setting the second to 0 makes the next OnUpdate do it at once.
    /// </summary>
    double _openedAt, _nextLook;

    public UIPanel_EnergyShop()
    {
        (_price, adBtn, LuckyBtn) = (new(Event_BuyClicked), new(Event_ClickADBtn), new(Event_LuckyDrawClicked));
        Window("UI/DemonIsland/Vigor", 1400, close: Event_OnBtnCloseClicked, content: Row(Far,
            _bought = Card("1fad6", $"{IslandTea.Pot}", _price, Yellow), _film = Card("1f3ac", $"{IslandTea.VideoReward}", adBtn, Blue), _draw = Card("1f0cf", "?", LuckyBtn, Violet)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        (_bought.Title.Text, _film.Title.Text, _draw.Title.Text) = (Terms.Find("UI/Pot/Full"), Terms.Find("UI/Pot/Film"), Terms.Find("UI/Pot/Luck"));
        _film.Note = Terms.Find("UI/Pot/FilmNote");
    }

    public override void OnRefresh()
    {
        (_openedAt, _nextLook) = (Clock.RealTime, 0);
        // A film counts as shown only if it could be played at this moment, not while it pauses or
        // has run out for the day.
        if (IslandTea.FilmStatus == VideoStatus.Available)
        {
            IslandTea.Report("show");
            QVAnalyticsHelper.FirebaseTrackEvent("islandenergyrefill_video_show");
        }
        // The lesson on buying waits until no other lesson is running and the one on mines is
        // done; once done itself, it doesn't come again.
        if (UI_TutorManager.IsTutoring || !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_EnergyBuy) || UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Mine)) return;
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_EnergyBuy);
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_EnergyShop, TutorStep.Tip_DemonIsland_EnergyBuy);
    }

    /// <summary>One sees the pot fill.</summary>
    public override void OnShowBegin() => CommonUISystem.Instance.mainPanel.SetIslandEnergyBtnDepth(showFront: true);

    public override void OnHideBegin() => CommonUISystem.Instance.mainPanel.SetIslandEnergyBtnDepth(showFront: false);

    /// <summary>All that changes here changes by the second.</summary>
    protected override void OnUpdate()
    {
        // Formatting texts and asking for prices in each frame would be waste, since the
        // countdowns change by whole seconds.
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        ShowPrice();
        _film.Left = IslandTea.VideoTimesLeftToday > 0 ? Terms.Say("UI/Shop/Left", IslandTea.VideoTimesLeftToday) : "";
        adBtn.ShowFilm(IslandTea.FilmStatus, IslandTea.PauseBetweenFilms, _openedAt);
        UpdateLuckyDrawBtn();
    }

    /// <summary>
    /// Follows IslandTea.Price through its steps: the first pot is free, the next costs 1000 coins,
    /// and those after it 30, 60, 90 gems and so on up to 210. An amount of 0 has to be caught
    /// here, so that the button says it is free instead of asking for nothing.
    /// </summary>
    void ShowPrice()
    {
        var (currency, amount) = IslandTea.Price;
        if (amount == 0) _price.Say("UI/Btn/Free", Green);
        else _price.Ask(currency, amount);
        _price.Button.IsFocused = true;
        _bought.Note = IslandTea.SecondsUntilCheap is > 0 and var left ? Terms.Say("UI/Pot/Cheap", UIGlobal.GetFormatTime(left)) : Terms.Find(UsualNote);
    }

    /// <summary>
    /// SecondsLeft serves both states: while the draw is open it is the time left on the card, and
    /// while it is closed it is the wait shown on the button.
    /// </summary>
    void UpdateLuckyDrawBtn()
    {
        if (IslandLuck.IsOpen) LuckyBtn.Say("UI/Pot/Draw", Blue);
        else LuckyBtn.Count("23f0", UIGlobal.GetFormatTime(IslandLuck.SecondsLeft));
        _draw.Note = Terms.Find(IslandLuck.IsDrawn ? "UI/Pot/Drawn" : "UI/Pot/LuckNote");
        _draw.Left = IslandLuck.IsOpen ? UIGlobal.GetFormatTime(IslandLuck.SecondsLeft) : "";
    }

    static UICard Card(string picture, string amount, Widget button, Tone tone)
    {
        var much = Label("", Headline, White, Night);
        much.Text = amount;
        return new(Over(Icon(picture, 200, 9), .86f, .86f, much), button, 400, 550, 260) { Tone = tone };
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>Dew is asked for twice.</summary>
    void Event_BuyClicked()
    {
        // The price is held from here on, so the player pays what he was asked for, even if
        // IslandTea.Price changes while the confirmation is open.
        var price = IslandTea.Price;
        if (!Currencies.CanAffordOrTip(price.Currency, price.Amount, useInfoText: false)) return;
        if (price.Currency != CurrencyID.Premium) Buy(price);
        else UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", Terms.Find("UI/DemonIsland/Vigor")),
            price.Currency, price.Amount, obscureScreen: true, null, false, () => Buy(price), null), hideFirstUI: false, uiLayer: UILayer.Tip);
    }

    void Buy((CurrencyID, int) price)
    {
        // False means that nothing was bought, so neither sound nor tea may follow.
        if (!IslandTea.Buy(price)) return;
        Sounds.Play(static it => it.SFX_BuyFromShop);
        ShowTea(IslandTea.Pot, _price);
    }

    void Event_ClickADBtn() => IslandTea.Watch(() => ShowTea(IslandTea.VideoReward, adBtn));

    void ShowTea(int sips, Widget from)
    {
        // Price and films left have just changed; this has them shown in the next frame instead of
        // up to a second later.
        _nextLook = 0;
        UIManager.ShowUIFloatingText(Terms.Say("UI/DemonIsland/Reward_Vigor", sips));
        // The panel may be gone when a film ends. The floating text appears all the same, but the
        // effect needs a button to start from.
        if (this) DemonIslandManager.GetIslandEnergyEffect(from.SceneObject, sips, isDepth: false);
    }

    void Event_LuckyDrawClicked() => UIManager.Instance.OpenUIPanel(UIPanel_EnergyShop_LuckyDraw.Path);
}
