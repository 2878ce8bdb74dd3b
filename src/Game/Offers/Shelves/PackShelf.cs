/*
 * Sells packs from a shelf that stands for a period, and keeps in Prefs how many of each were
 * sold. IsOpen does more than answer: when a later period has begun, it empties the counters
 * first. Packs for dew are counted in BuyForDew, those for money in ShelfPacks.OnBought, and both
 * then update the open panel. PackShelfPage makes a PackCard for each pack, and the cards read
 * what is left whenever they are refreshed.
 */
using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Packs of the table, side by side. Each is sold so many times while the shelf stands; with a new beginning, it is full again.</summary>
/// <param name="family">The packs' family in the table.</param>
/// <param name="note">What is said above them.</param>
public abstract class PackShelf(UIPanel_BillingGroup.BillingGroupType kind, int rank, string picture, string name, string family, string note)
    : UI_BillingGroup_Btn_Item(kind, rank, picture, name)
{
    const string Sold = "Shelf_Sold_";

    /// <summary>
    /// The family is part of both keys, so shelves of different families keep their beginnings and
    /// seen marks apart.
    /// </summary>
    readonly string _begun = $"Shelf_Begun_{family}", _seen = $"Shelf_Seen_{family}";

    public string Note => note;

    /// <summary>What stands on it now.</summary>
    public virtual List<OfferPack> Packs => OfferPack.Family(family);

    /// <summary>From when until when it stands; null if it doesn't.</summary>
    public abstract (DateTime Start, DateTime End)? Period { get; }

    public long SecondsLeft => Period is { } period ? (long)(period.End - Now).TotalSeconds : 0;

    /// <summary>
    /// Period has to be given by this same clock, as IsOpen and SecondsLeft compare the two.
    /// </summary>
    protected virtual DateTime Now => Clock.LocalDate;

    public static int LeftOf(OfferPack pack) => pack.Limit - Prefs.GetInt(CounterOf(pack));

    public static void CountPurchase(OfferPack pack) => Prefs.SetInt(CounterOf(pack), Prefs.GetInt(CounterOf(pack)) + 1);

    /// <summary>
    /// The start belongs to the period, the end doesn't. Begin has to come before the packs are
    /// looked at, or counts from the last period could keep a new shelf shut.
    /// </summary>
    public override bool IsOpen()
    {
        if (!Offer.IsTime || Period is not { } period || Now < period.Start || Now >= period.End) return false;
        Begin(period.Start.ToString(Offer.Day, CultureInfo.InvariantCulture));
        return Packs.Exists(static pack => LeftOf(pack) > 0);
    }

    /// <returns>False if it is gone, or the player can't pay; then he is told.</returns>
    public static bool BuyForDew(OfferPack pack)
    {
        if (LeftOf(pack) <= 0) return false;
        // Goods and count are handled in the callback that goes to Deal.Buy, so a refused payment
        // only brings up the message.
        bool isBought = Deal.Buy(CurrencyID.Premium, pack.Dew, EnumEconSpendType.BUY_ITEM, () =>
        {
            Globals.ClaimGoodsReward(pack.Goods.goodsList, RewardFromType.Default);
            CountPurchase(pack);
        });
        if (isBought) UIPanel_BillingGroup.UpdateOpen();
        else Currencies.ShowNotEnoughPremiumCurrency();
        return isBought;
    }

    /// <summary>
    /// IsOpen goes first because it may clear the seen mark for a new period, which is read right
    /// after.
    /// </summary>
    public override bool ShouldShowPip() => IsOpen() && !LocalDB.GetFlag(_seen);

    public override UI_BillingGroup_Item MakePage() => new PackShelfPage(this);

    public void MarkSeen() => LocalDB.SetFlag(_seen, true);

    /// <summary>Packs that take turns share the store's number.</summary>
    static string CounterOf(OfferPack pack) => pack.BillingID < 0 ? $"{Sold}{pack.ID}" : $"{Sold}{pack.BillingID}";

    /// <summary>Who sets his clock back finds it as he left it.</summary>
    void Begin(string day)
    {
        // Days are compared as text, so Offer.Day must give text that sorts by date. The same day
        // or an earlier one leaves the counters alone.
        if (string.CompareOrdinal(day, Prefs.GetString(_begun)) <= 0) return;
        Prefs.SetString(_begun, day);
        LocalDB.SetFlag(_seen, false);
        // Goes through the whole family and not Packs, which a shelf may narrow to a few of them.
        foreach (var pack in OfferPack.Family(family)) Prefs.SetInt(CounterOf(pack), 0);
    }
}

/// <summary>What comes of packs from a shelf.</summary>
public abstract class ShelfPacks(string family) : OfferFamily(family)
{
    public override void OnBought(BillingData bought)
    {
        if (OfferPack.Sold(bought.billingId) is { } pack) PackShelf.CountPurchase(pack);
        UIPanel_BillingGroup.UpdateOpen();
    }

    protected override Widget? ShownAt(BillingData bought) =>
        UIPanel_BillingGroup.OpenPage is PackShelfPage page && page ? page.CardOf(bought.billingId) : null;
}

public sealed class PackShelfPage : UI_BillingGroup_Item
{
    const int Wide = 420, Narrow = 316, MostWide = 3;

    readonly PackShelf _shelf;
    readonly List<PackCard> _cards;

    public PackShelfPage(PackShelf shelf)
    {
        _shelf = shelf;
        var packs = shelf.Packs;
        // Up to three packs get cards 420 wide, four or more get 316. The cards are made once; a
        // refresh changes only what they say.
        _cards = [.. packs.Select(pack => new PackCard(pack, packs.Count > MostWide ? Narrow : Wide))];
        Whole = Column(Gap, Row(Far, Text(shelf.Note, left: true), new UICountdown(() => shelf.SecondsLeft, "UI/Offer/Ends")), Row(Gap, [.. _cards]));
    }

    public override void OnRefresh()
    {
        _shelf.MarkSeen();
        foreach (var card in _cards) card.Refresh();
    }

    public PackCard? CardOf(int billingId) => _cards.Find(card => card.Pack.BillingID == billingId);
}

/// <summary>A pack with all that is in it.</summary>
public sealed class PackCard : UIAssembly
{
    readonly UICard _card;
    readonly UIPrice _button;

    public PackCard(OfferPack pack, float width)
    {
        Pack = pack;
        var rewards = pack.Rewards;
        var picture = new Component_Plume_DrawnObjectIcon(170);
        // The first reward gives the picture, so a pack needs at least one. A single reward gets
        // no row of things, and its card is 480 high instead of 600.
        picture.Show(Offer.PictureOf(rewards[0]));
        var things = rewards.Count > 1 ? Row(Near, [.. rewards.Select(static reward => new UIPrize(108).Show(reward))]) : null;
        Whole = _card = new UICard(picture, _button = new(Buy), width, things ? 600 : 480, 220, things) { Tone = Violet };
        _card.Title.Text = pack.Name != "" ? Terms.Find(pack.Name) : Thing?.Name ?? "";
    }

    public OfferPack Pack { get; }

    MatchObjectDefinition? Thing => MatchObjectDefinition.GetDefinition(Pack.Rewards[0].name);

    public void Refresh()
    {
        int left = PackShelf.LeftOf(Pack);
        // The number is shown only from two upwards; the last one stands without it.
        _card.Left = left > 1 ? Terms.Find("UI/Shop/Left").Replace("{0}", $"{left}") : "";
        if (left <= 0) _button.Refuse("UI/Shop/SoldOut");
        else if (Pack.Dew > 0) _button.Ask(CurrencyID.Premium, Pack.Dew);
        else _button.AskMoney(Offer.PriceOf(Pack.BillingID));
    }

    void Buy()
    {
        // Looks again at what is left, since the button may have been drawn before the last sale.
        // BuyForDew checks once more after the player has confirmed.
        if (PackShelf.LeftOf(Pack) <= 0) return;
        if (Pack.Dew <= 0) Billing.PayWithPayload(Pack.Goods);
        else UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", Thing?.Name),
            CurrencyID.Premium, Pack.Dew, obscureScreen: true, Thing, showSpinningRaysForFocalObject: true, () => PackShelf.BuyForDew(Pack), eventCancelled: null));
    }
}
