/*
 * Shows a set of event packs as cards, up to three for money and a free one, and sells or claims
 * them. EventPacks holds the rules and keeps the counts in preferences; the panels only draw them,
 * so OnRefresh must run after each change, as EventPackOffer does after a purchase. The two sealed
 * panels choose the set and its texts, and their static methods clear its counts. EventPackCard
 * draws one pack in either form.
 */
using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event's packs side by side; the last one is free for whoever has all others.</summary>
public abstract class EventPackPanel : OfferPanel
{
    const int MostPaid = 3;

    readonly EventPacks _packs;
    readonly EventPackCard[] _paid;
    readonly EventPackCard _free;

    /// <param name="note">How often they are sold, and what the last one takes.</param>
    protected EventPackPanel(EventPacks packs, string title, string note, float width = 1640)
    {
        _packs = packs;
        // A tap looks up its pack by place at that moment. OnRefresh hides the cards that have no
        // pack, which keeps the place within the list.
        _paid = [.. Enumerable.Range(0, MostPaid).Select(place => new EventPackCard(() => Billing.PayWithPayload(_packs.Paid[place].Goods)))];
        _free = new(Event_FreePressed);
        Window(title, width, close: Event_OnConfirm, tone: Blue, content: Column(Far,
            Row(Far, Text(note, left: true), new UICountdown(static () => (long)EventPacks.TimeLeft.TotalSeconds, "UI/Offer/Ends")),
            Row(Gap, [.. _paid, _free])));
        ShipSetting!.levelShipPos = ShipPlace(.07f, .84f);
    }

    /// <summary>
    /// Taking the free pack ends the offer until the counts are reset.
    /// </summary>
    protected override bool IsOffered => Game.InAnEventArea && EventPacks.TimeLeft > TimeSpan.Zero && !_packs.IsFreeTaken;

    public override void OnRefresh()
    {
        // Paid builds a new list whenever it is read, so it is read once for the whole loop.
        var paid = _packs.Paid;
        for (int i = 0; i < MostPaid; i++)
        {
            _paid[i].SceneObject.Active = i < paid.Count;
            if (i < paid.Count) _paid[i].ShowPaid(paid[i], _packs.LeftOf(paid[i]));
        }
        _free.ShowFree(_packs.Free, _packs.IsUnlocked);
    }

    /// <summary>
    /// The time left is reckoned by the server's clock, so that is asked for on opening.
    /// </summary>
    public override void OnShowBegin() => LocalDB.RequestServerPDTTime();

    void Event_FreePressed()
    {
        // If the free pack isn't due or was taken already, the panel stays open and nothing
        // changes.
        if (!_packs.ClaimFree()) return;
        EventPackButton.CheckAll();
        Event_OnConfirm();
    }
}

[Panel(Path)]
public sealed class UIPanel_Halloween_PaidPack1() : EventPackPanel(EventPacks.First, "UI/EventPack/Title1", "UI/EventPack/Note1")
{
    public const string Path = "Prefabs/Plume/EventUI/Common/GiftPack/UIPanel_Event_PaidPack1";

    /// <summary>
    /// EventPacks.First is a new object at each call; the reset still reaches the panel because the
    /// counts are in preferences.
    /// </summary>
    public static void ResetBuyInfo() => EventPacks.First.Reset(isFestival: false);

    /// <summary>
    /// The kind is passed in because the player may be elsewhere by now, and the set would
    /// otherwise go by where he is.
    /// </summary>
    public static void ResetFestivalBuyInfo() => EventPacks.First.Reset(isFestival: true);
}

[Panel(Path)]
public sealed class UIPanel_Halloween_PaidPack2 : EventPackPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/GiftPack/UIPanel_Event_PaidPack2";

    /// <summary>What is in these goes to the event and home, too.</summary>
    public UIPanel_Halloween_PaidPack2() : base(EventPacks.Second, "UI/EventPack/Title2", "UI/EventPack/Note2", 1260) => ShipSetting!.extraHomeShip = true;

    public static void ResetBuyInfo() => EventPacks.Second.Reset(isFestival: false);

    public static void ResetFestivalBuyInfo() => EventPacks.Second.Reset(isFestival: true);
}

/// <summary>A pack on its card: what is most in it on the stage, the rest below.</summary>
public sealed class EventPackCard : UIAssembly
{
    const int MostOthers = 4;

    readonly UIPrize _first = new(170);
    readonly UIPrize[] _others = [.. Enumerable.Range(0, MostOthers).Select(static _ => new UIPrize(79))];
    readonly UIPrice _button;
    readonly UICard _card;

    public EventPackCard(Action tapped)
    {
        _button = new(tapped);
        Whole = _card = new(_first, _button, 376, 560, 220, Row(4, _others)) { Tone = Violet };
    }

    public void ShowPaid(OfferPack pack, int left)
    {
        // A pack sold twice and bought twice has 0 left: it is shown as taken, without a number,
        // and its button refuses.
        Show(pack, left > 0 ? PrizeState.Coming : PrizeState.Taken);
        _card.Left = left > 0 ? Terms.Say("UI/Shop/Left", left) : "";
        if (left > 0) _button.AskMoney(Offer.PriceOf(pack.BillingID));
        else _button.Refuse("UI/Shop/SoldOut");
    }

    public void ShowFree(OfferPack pack, bool isUnlocked)
    {
        Show(pack, isUnlocked ? PrizeState.Ready : PrizeState.Locked);
        _card.Tone = Yellow;
        if (isUnlocked) _button.Say("UI/Claim", Yellow).Button.IsFocused = true;
        else _button.Refuse("Script/FreeExclamation");
    }

    /// <summary>The note says its points.</summary>
    void Show(OfferPack pack, PrizeState state)
    {
        var rewards = pack.Rewards;
        _first.Show(rewards[0], state);
        for (int i = 0; i < MostOthers; i++)
        {
            // The first reward is on the stage, so place i holds reward i + 1. With three rewards,
            // places 0 and 1 are filled and the other two hidden; a sixth reward would not be
            // shown.
            _others[i].SceneObject.Active = i + 1 < rewards.Count;
            if (i + 1 < rewards.Count) _others[i].Show(rewards[i + 1], state);
        }
        // The note must be empty or a whole number, since int.Parse throws on anything else.
        // "12000" is shown with its thousands grouped.
        _card.Title.Text = pack.Note == "" ? "" : Terms.Say("UI/EventPack/Points", $"{int.Parse(pack.Note, CultureInfo.InvariantCulture):n0}", Feast.Here?.PointsName ?? "");
    }
}
