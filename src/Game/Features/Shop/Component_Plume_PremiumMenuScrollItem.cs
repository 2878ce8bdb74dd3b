/*
 * Builds the card for one pack that is sold for money and keeps it up to date. The constructor
 * lays out picture, prizes and button once and ends with UpdateInfo, which sets title and arrow
 * and leaves note, button and countdown to ShowState. ShowState also sets _nextLook, and OnUpdate
 * does nothing until that time has come. A press claims a waiting gift first, else introduces a
 * monthly pack, else starts a purchase.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A pack that costs money: what is in it, what it costs, and when there is more of it.</summary>
public sealed class Component_Plume_PremiumMenuScrollItem : UIAssembly
{
    const float Height = 626;
    const string Pulsing = "Pulse";

    readonly Component_Plume_DrawnObjectIcon m_mainIcon;
    readonly UIPrize[] drawnObjectIcons;
    readonly UIPrice m_button;
    readonly UICard _card;
    readonly UIArrow _arrow = new();
    readonly MonthlyPack? _month;
    /// <summary>
    /// The bundle as it was when the card was built; ShowsItsThings compares it with what the pack
    /// holds now.
    /// </summary>
    readonly List<BundleItem> _things;
    /// <summary>
    /// Real time of the next redraw by OnUpdate; infinity while nothing counts down.
    /// </summary>
    double _nextLook;

    /// <param name="isJar">Dew alone needs half the room.</param>
    public Component_Plume_PremiumMenuScrollItem(PremiumCurrencyPackDefinition pack, bool isJar = false)
    {
        (Pack, _month, _things) = (pack, MonthlyPack.Of(pack), pack.BundleItems);
        m_mainIcon = new(isJar ? 90 : 200);
        m_button = new(Event_Pressed, height: isJar ? 72 : 88);
        // A monthly pack with a thing of the day shows that alone, in place of its bundle.
        var things = _month?.ThingOfTheDay is { } daily ? [daily] : pack.BundleItems;
        // Items without a MatchObjectDefinition get no icon, so Celebrate doesn't let them fly
        // either.
        drawnObjectIcons = [.. things.Where(static it => MatchObjectDefinition.ContainsKey(it.BundleItemID)).Select(static it => new UIPrize(96).Show(it.BundleItemID, it.Amount))];
        bool hasThing = m_mainIcon.Show(pack.IconPrefab);
        Widget picture = hasThing ? m_mainIcon : Icon(pack.Picture, 180, 8);
        // Two jars with one Gap between them are exactly as tall as one full card: 2 * (Height -
        // Gap) / 2 + Gap = Height.
        _card = isJar
            ? new(picture, m_button, 316, (Height - Gap) / 2, 122)
            : new(picture, m_button, height: Height, stageHeight: 228, more: drawnObjectIcons.Length > 0 ? Row(Near, drawnObjectIcons) : null);
        // The tap looks up the definition of IconPrefab, so it is wired only when the icon could
        // show that prefab.
        if (hasThing) _card.FrameTapped = Event_MainIcon_Pressed;
        (_card.Tone, IsJar) = (pack.LimitToOneTimeOneDay ? Blue : Violet, isJar);
        Whole = Over(_card, .5f, 0, _arrow, dy: 56);
        UpdateInfo();
    }

    public PremiumCurrencyPackDefinition Pack { get; }

    /// <summary>What is in some packs depends on how much land sleeps.</summary>
    public bool ShowsItsThings => _things.SequenceEqual(Pack.BundleItems);

    bool IsJar { get; }

    /// <summary>What he has paid for before and may fetch today.</summary>
    bool HasGift => _month is { HasGift: true };

    /// <summary>Why it can't be had now; empty if it can.</summary>
    string Refusal
    {
        // A monthly pack answers for itself. Otherwise the week is asked before the day, so a pack
        // with both limits, bought today, says it is sold out for the week.
        get
        {
            if (_month is not null) return _month.Refusal;
            if (Pack.LimitToOneTimeOneWeek && ShopSaveManager.IsBuyThisWeek(Pack)) return "Misc/SOLDOUTWeek";
            return Pack.LimitToOneTimeOneDay && ShopSaveManager.IsBuyToday(Pack) ? "Misc/SOLDOUTToday" : "";
        }
    }

    /// <summary>
    /// Zero for a weekly pack, which makes ShowState leave out the countdown.
    /// </summary>
    TimeSpan ComesBackIn => _month?.ComesBackIn ?? (Pack.LimitToOneTimeOneWeek ? TimeSpan.Zero : ShopSaveManager.NextUpdateTime(Pack));

    /// <summary>Shows how it stands now.</summary>
    public void UpdateInfo()
    {
        _card.Title.Text = Terms.Find(Pack.PackNameKey);
        ShowState();
        bool isPointedAt = UberShopSystem.mSubscribeTips && HasGift;
        // Must run before the arrow is switched on below: the card pulses only when the arrow was
        // hidden, not on each later call.
        if (isPointedAt && !_arrow.SceneObject.Active) Pulse(1.1f, () => Pulse(.9f, () => Pulse(1, null)));
        _arrow.SceneObject.Active = isPointedAt;
    }

    /// <summary>It has come: its dew flies to the purse, the rest on board. Both were booked before.</summary>
    public void Celebrate()
    {
        // A subscription's dew doesn't fly here, as it is handed out day by day through Claim.
        if (!Pack.IsSubscription) UICollectEffect.CollectPremiumFlyAnimateOnUI(Pack.NumberOfGems, m_mainIcon.SceneObject, doDepth: false);
        GoodsShipManager.ReadyFlyToShip(RewardFromType.Billing,
            [.. drawnObjectIcons.Select(static icon => new FlyToShipData(icon.SceneObject.Position, icon.Thing.drawnObjectIcon.PrefabNameOfDrawnObject))]);
    }

    /// <summary>A card that is sold out counts down, and comes back by itself.</summary>
    protected override void OnUpdate()
    {
        if (Clock.RealTime < _nextLook) return;
        ShowState();
        // Reached only after a countdown tick. If the gift has become ready, ShowState has just
        // set _nextLook to infinity, so this runs once and not each frame.
        if (HasGift) _month!.RefreshHud();
    }

    void ShowState()
    {
        // A waiting gift outranks any refusal, otherwise a pack already paid for would look sold
        // out.
        string refusal = HasGift ? "" : Refusal;
        bool counts = refusal != "" && PremiumShopSystem.testNewCard && ComesBackIn > TimeSpan.Zero;
        _nextLook = counts ? Clock.RealTime + 1 : double.PositiveInfinity;
        _card.Left = counts ? UIGlobal.GetFormatTime((long)ComesBackIn.TotalSeconds) : AmountText;
        if (!IsJar) _card.Note = refusal != "" && Pack.IsSubscription ? DaysLeftText : Terms.Find(Pack.SizzleTextLocKey);
        if (HasGift) m_button.Say("UI/Claim", Yellow);
        else if (refusal != "") m_button.Refuse(refusal);
        else m_button.AskMoney(UIGlobal.GetKilnIdPrice(Pack));
    }

    string AmountText
    {
        get
        {
            if (Pack.NumberOfGems == 0) return "";
            return Pack.IsSubscription
                ? Terms.Say("UI/Dew/PerDay", Pack.SubscriptionDays, $"{Pack.NumberOfGems:n0}")
                : Terms.Say("UI/Shop/DewAmount", $"{Pack.NumberOfGems:n0}");
        }
    }

    static string DaysLeftText => Terms.Say("Script/Smart_Timed_Shop_Day_Left", DailyPass.Instance?.DaysLeftToCollect);

    void Event_MainIcon_Pressed() => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(Pack.IconPrefab), hideFirstUI: false);

    void Event_Pressed()
    {
        // Holds for claiming a gift too, not just for buying.
        if (!Billing.Ready) return;
        if (HasGift) Claim();
        else if (_month is not null) _month.Introduce(Pack);
        else Billing.TryMakePurchase(Pack);
    }

    void Claim()
    {
        _month!.FetchGift(SceneObject.Position);
        _month.RefreshHud();
        UberShopSystem.RefreshUberShop();
    }

    void Pulse(float size, Action? done) => Tween.Scale(_card.SceneObject, Pulsing, .5f, new(size)).Done = done;
}
