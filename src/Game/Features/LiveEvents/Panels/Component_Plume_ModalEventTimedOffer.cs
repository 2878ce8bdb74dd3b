/*
 * Shows the money offer of an event and starts its purchase. Open marks the offer as shown, opens
 * the panel and fills it through Show; the countdown closes it when the event's time is up.
 * Purchase only starts the payment, and the goods come by another way: EventOffer recognises the
 * pack once it is bought and hands it to QVTimedEventOfferManager.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers what the running event has for money. When the event is over, so is the offer.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalEventTimedOffer : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EventTimedOffer";

    const string ShownFor = "Offer shown for: ";

    readonly UIPrize ResourceIcon = new(170), DragonIcon = new(230), GoldAmountLabel = new(170);
    readonly UILabel DragonName = Text("", Lead);
    readonly UIPrice _price;

    /// <summary>
    /// The event that the panel was opened for. The countdown follows this one, even if
    /// QVEventManager has another by then.
    /// </summary>
    QVEventDefinition? _event;

    public Component_Plume_ModalEventTimedOffer() => Window("UI/Offer/Event", 900, close: Hide, isFeast: true, content: Column(Far,
        Row(Gap, ResourceIcon, DragonIcon, GoldAmountLabel), DragonName, new UICountdown(() => SecondsLeft, "UI/Offer/Ends") { Ended = Hide },
        _price = new(Purchase, 340)));

    /// <summary>Whether the player has seen the offer of the running event.</summary>
    public static bool OfferShown
    {
        // The event's name is part of the key, so an event with another name begins as not shown.
        get => QVServices.GetDB().GetBool(ShownFor + QVEventManager.eventDefinition?.GetEventName());
        set => QVServices.GetDB().SetBool(ShownFor + QVEventManager.eventDefinition?.GetEventName(), value, flush: true);
    }

    /// <summary>
    /// Zero until Show has set the event.
    /// </summary>
    long SecondsLeft => (long)(_event?.GetTimeUntilEventEnds().TotalSeconds ?? 0);

    /// <param name="price">As the store writes it.</param>
    public static void Open(QVEventDefinition running, QVTimedEventOffer offer, string price)
    {
        // Set before the panel opens, so the offer counts as shown whether or not the panel comes
        // up.
        OfferShown = true;
        if (UIManager.Instance.OpenUIPanel(Path) is Component_Plume_ModalEventTimedOffer panel) panel.Show(running, offer, price);
    }

    void Show(QVEventDefinition running, QVTimedEventOffer offer, string price)
    {
        _event = running;
        ResourceIcon.Show(offer.ResourceDefinition.PrefabName, offer.ResourceAmount);
        DragonIcon.Show(offer.DragonDefinition.PrefabName, 1);
        GoldAmountLabel.Show("Magic_Coin_3_Root", offer.GoldAmount);
        DragonName.Text = offer.DragonDefinition.Name;
        _price.AskMoney(price);
    }

    void Purchase()
    {
        // The pack is looked up anew at the tap; if there is none, the panel just closes.
        if (PremiumCurrencyPackDefinition.GetTimedEventOffer() is { } pack) Billing.TryMakePurchase(pack);
        // Needn't wait for the store, since OnBought doesn't use this panel.
        Hide();
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>The event hands it over.</summary>
public sealed class EventOffer : CataloguePack
{
    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID == KHConsts.STORE_TYPE__EVENT_TIMED_OFFER;

    /// <summary>
    /// Uses the event that is current when the purchase comes through, not the one that the panel
    /// was opened for.
    /// </summary>
    protected override void OnBought(PremiumCurrencyPackDefinition pack) => QVTimedEventOfferManager.OnPurchaseEventOffer(QVEventManager.eventDefinition);
}
