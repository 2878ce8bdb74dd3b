/*
 * Shows one ShopOffer as a card and hands presses to a ShopPurchase, which reports back through
 * callbacks for a refusal, an opening or a purchase. UpdateInfo sets picture and texts and then
 * calls ShowState, which picks the price button for the offer's state. While an offer is due to
 * come back, OnUpdate repeats ShowState about once a second. A refusal fades in a bubble with the
 * reason and may then lead on to help with coins.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A card of any shop: locked behind stars, ready to be opened, for sale, sold out, or back in a while. A tap on it buys.</summary>
public sealed class CommonShopCardItem : UIAssembly
{
    const string Unknown = "Dialogs/DragonBook_QuestionMarks";
    const string Bouncing = "Bounce", Refusing = "Refuse";

    readonly Component_Plume_DrawnObjectIcon m_drawnShopItemIcon = new(210);
    readonly UIPrice _buyContainerGO;
    readonly UICard _card;

    /// <summary>Marks what belongs to the leaves' season.</summary>
    readonly Widget MaplePip = Icon("1f341", 76, 5);

    readonly UIArrow _arrow = new();
    readonly UILabel _refusal = Label("", Small), _missing = Label("", Small);
    readonly Surface _refusalGround;
    readonly ShopPurchase _purchase;
    /// <summary>
    /// The real time of the next look. ShowState sets it to infinity when there is nothing to wait
    /// for, which stops the ticking until ShowState runs again and finds a wait.
    /// </summary>
    double _nextLook;

    /// <summary>He has pressed nothing since he was refused: whoever looks at something else stays there.</summary>
    bool _waitsForHelp;

    public CommonShopCardItem(ShopOffer offer)
    {
        Offer = offer;
        // Card and purchase share the same icon object, so it has to exist before this.
        _purchase = new(offer) { Refused = Refuse, Opened = CelebrateOpening, Bought = UberShopSystem.HideArrows, Picture = m_drawnShopItemIcon };
        _buyContainerGO = new(_purchase.Event_Pressed);
        _card = new(m_drawnShopItemIcon, _buyContainerGO);
        _refusalGround = Shells.Tooltip(Column(4, Wide(_refusal), Wide(_missing)));
        _refusalGround.Width = 380;
        _refusalGround.Alpha = 0;
        var card = Over(_card, .1f, .42f, MaplePip);
        // Only offers from ShopMenu_ItemDefinition can carry the mark, and only if their tags
        // contain the current season. Without a season it stays hidden.
        MaplePip.SceneObject.Active = Feature.Season is { } season && offer is ShopMenu_ItemDefinition { Tags: var tags } && tags.Contains(season);
        Whole = Over(Over(card, .5f, 1, _refusalGround, dy: -220), .5f, 0, _arrow, dy: 56);
        ShowArrow(false);
        UpdateInfo();
    }

    public ShopOffer Offer { get; }

    /// <summary>Shows how the offer stands now.</summary>
    public void UpdateInfo()
    {
        // A thing already discovered keeps its name while the offer is closed, but description and
        // level wait until it is unlocked.
        bool isKnown = Offer.Unlocked, hasName = isKnown || Offer.ObjectDef?.m_discoveryState == DiscoveryItemStateID.Discovered;
        m_drawnShopItemIcon.Show(Offer.PrefabName);
        m_drawnShopItemIcon.Filter = isKnown ? null : Pictures.Faded(.5f);
        _card.IsLocked = Offer.Locked;
        _card.Tone = Offer.CurrencyType == CurrencyID.Premium ? Violet : Yellow;
        _card.Title.Text = hasName ? Offer.ObjectDef?.Name ?? "" : Terms.Find(Unknown);
        _card.Note = isKnown ? Offer.ObjectDef?.DescriptionShort_Base ?? "" : Offer.ReadyToUnlock ? Terms.Find("UI/Shop/AfterLook") : "";
        _card.Rank = isKnown ? Offer.ObjectDef?.GetVisibleLevelText() ?? "" : "";
        _card.Tag.Text = Offer.ReadyToUnlock ? Terms.Find("Dialogs/Shop_Label_New") : "";
        ShowState();
    }

    /// <summary>Points at it, and lets it jump.</summary>
    public void ShowArrowAndAnimation()
    {
        ShowArrow(true);
        Tween.Stop(_card.SceneObject, Bouncing);
        // Each step starts when the one before is done, and the last returns the card to size 1.
        // Stopping the running tween first keeps two chains from pulling at the same scale.
        Bounce(1.1f, () => Bounce(.9f, () => Bounce(1, null)));
    }

    /// <summary>
    /// Away from a home area the arrow stays hidden even when asked for.
    /// </summary>
    public void ShowArrow(bool isShown) => _arrow.SceneObject.Active = isShown && Game.InAHomeArea;

    /// <summary>Counts down until there is a new one.</summary>
    protected override void OnUpdate()
    {
        // Stands before the time check, so a press is noticed on every update and not just once a
        // second.
        if (Input.WasPressed) _waitsForHelp = false;
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        ShowState();
        // Reached only if the last ShowState saw a wait, so a card that is sold out for good
        // doesn't unload the shop.
        if (Offer.Left == 0 && Offer.ComesBackIn == TimeSpan.Zero) UberShopSystem.Unload(); // he has waited for it
    }

    void ShowState()
    {
        var wait = Offer.ComesBackIn;
        _nextLook = wait > TimeSpan.Zero ? Clock.RealTime + 1 : double.PositiveInfinity;
        _card.Left = wait > TimeSpan.Zero ? UIGlobal.GetFormatTime((long)wait.TotalSeconds) : Offer.Unlocked ? Offer.Stock : "";
        // The order matters: lock and opening come before any price, and sold out comes before the
        // cost, or an empty offer would still ask for money. A cost of 0 falls through to the free
        // label.
        if (Offer.Locked) _buyContainerGO.Count("2b50", $"{LevelDataManager.TotalStarsEarned}/{Offer.StarsToUnlock}").Button.IsEnabled = true; // it says where stars come from
        else if (Offer.ReadyToUnlock) _buyContainerGO.Say("Script/TapToUnlock", Blue);
        else if (Offer.IsSoldOut) _buyContainerGO.Refuse(Offer.SoldOutTerm);
        else if (Offer.GetCurrentCost() is > 0 and var cost) _buyContainerGO.Ask(Offer.CurrencyType, cost).IsRising = Offer.GetsDearer;
        else _buyContainerGO.Say("Script/FreeExclamation", Green); // a free one stands among prices in dew
        _buyContainerGO.Button.IsFocused = Offer.ReadyToUnlock;
        // Comes last because the branches above decide whether the button is enabled, and the
        // frame must take taps exactly when the button does.
        _card.FrameTapped = _buyContainerGO.Button.IsEnabled ? _purchase.Event_Pressed : null;
    }

    /// <summary>Says why not, right at the price. Only who has read that is led to where pennies are.</summary>
    void Refuse(string reason)
    {
        const float Shown = 2, Fading = .2f;

        // Further presses are dropped until the bubble has faded out, so the first reason stays
        // and two fades don't fight over the alpha.
        if (_refusalGround.Alpha > 0) return;
        _waitsForHelp = !Offer.Locked;
        _refusal.Text = reason;
        // With a price of 50 and 30 in hand, this says 20. A locked offer hides the line, since
        // stars are what it lacks.
        string missing = Terms.Say("UI/Shop/Missing", Offer.GetCurrentCost() - Currencies.GetCurrencyAmount(Offer.CurrencyType));
        // The currency is tested first, so the board is searched only for offers priced in
        // emblems.
        bool lieAbout = Offer.CurrencyType == CurrencyID.Emblems && DrawnObject.GetAllDrawnObjects().Exists(IsLoosePenny);
        _missing.SceneObject.Active = !Offer.Locked;
        _missing.Text = lieAbout ? Terms.Join("{0} {1}", missing, Terms.Find("UI/Shop/LoosePennies")) : missing;
        // Fades in over .2, stays for 2 and fades out over .2. The stay ignores the time scale, so
        // slowed or halted game time doesn't hold the bubble up.
        Tween.Value(SceneObject, Refusing, Fading, share => _refusalGround.Alpha = share).Done = () => DelayInvoke.DelayDo(Fade, Shown, ignoreTimeScale: true);

        void Fade()
        {
            // The delay can outlast the card, so this checks that it still exists before touching
            // it.
            if (!this) return;
            Tween.Value(SceneObject, Refusing, Fading, share => _refusalGround.Alpha = 1 - share);
            // Help comes only for emblems, if the offer wasn't locked, nothing was pressed since
            // and the card is still on screen.
            if (Offer.CurrencyType == CurrencyID.Emblems && _waitsForHelp && SceneObject.ActiveInTree) UberShopSystem.ShowShortCoin();
        }
    }

    /// <summary>
    /// Counts only coins on the board that are free to use; icons and coins that are otherwise
    /// engaged are left out.
    /// </summary>
    static bool IsLoosePenny(DrawnObject thing) =>
        thing && !thing.IsIcon && thing.Definition.PrefabName.StartsWith("Magic_Coin_", StringComparison.Ordinal) && thing.AvailableForGeneralUse();

    /// <summary>
    /// Unlocking changes name, note, rank and tag as well as the button, so the whole card is
    /// filled anew.
    /// </summary>
    void CelebrateOpening()
    {
        UIEffect.Play("fx_click_ShopItem_Unlock", _card.Title.SceneObject);
        UpdateInfo();
    }

    void Bounce(float size, Action? done) => Tween.Scale(_card.SceneObject, Bouncing, .5f, new(size)).Done = done;
}
