/*
 * Shows the booster packs on offer as cards and books what is bought. UIPanel_BoosterPack makes
 * its cards when a refresh finds none, and refreshes them each time. On a card, UIChoice calls
 * Refresh whenever the choice changes, and the button either opens the choice or starts the
 * payment. After a purchase, BoosterPacks counts it, reports it and has the open page updated. A
 * pack's number, its index in UI_BoosterPack_Btn.Packs, links card, counter and purchase.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Three packs a week: the dew is fixed, the rest is the player's choice.</summary>
public sealed class UIPanel_BoosterPack : UI_BillingGroup_Item
{
    static readonly IReadOnlyList<Tone> Bgs = [Blue, Violet, Green, Yellow, Red];

    readonly UI_BoosterPack_Btn _offer;
    readonly Row PacksGrid = Row(Far);
    readonly List<BoosterPackCard> _cards = [];

    public UIPanel_BoosterPack(UI_BoosterPack_Btn offer)
    {
        _offer = offer;
        Whole = Column(Gap,
            Row(Far, Text("UI/Booster/Note", left: true), new UICountdown(static () => (long)UI_BoosterPack_Btn.TimeLeft.TotalSeconds, "UI/Offer/Ends")),
            PacksGrid);
    }

    public override void OnRefresh()
    {
        // The page has been seen: ShouldShowPip stays false until BeginWeek clears this flag.
        LocalDB.SetFlag(Consts.BPack_Pop, true);
        if (_cards.Count == 0)
        {
            var packs = UI_BoosterPack_Btn.Packs;
            // Three numbers in a row, from the one BeginWeek stored: 1 gives 1, 2 and 3. Those
            // without a pack are skipped. The pool is looked up anew at each opening and is empty
            // when no BoosterPackItem fits the player's power.
            foreach (int number in UI_BoosterPack_Btn.OfferedPacks)
                if (number < packs.Count) _cards.Add(new(packs[number], number, Bgs.ElementAtOrDefault(_offer.BgType) ?? Violet, () => _offer.BoosterPackItem?.PoolOf(number) ?? []));
            foreach (var card in _cards) PacksGrid.Add(card);
        }
        foreach (var card in _cards) card.Refresh();
    }

    public BoosterPackCard? CardOf(int number) => _cards.Find(card => card.Number == number);
}

/// <summary>A pack on its card. It says itself what is missing: "Choose" turns into the price.</summary>
public sealed class BoosterPackCard : UIAssembly
{
    /// <summary>
    /// Goes with InARow of UIChoice: three slots fill one row and may be 108 wide, while four or
    /// more wrap and shrink to 88.
    /// </summary>
    const int SlotsInARow = 3;

    readonly OfferPack _pack;
    readonly UICard _card;
    readonly UIPrice _button;
    readonly UIChoice _choice;

    /// <param name="number">0 for the smallest.</param>
    public BoosterPackCard(OfferPack pack, int number, Tone tone, Func<List<RewardItemSystem.RewardID>> pool)
    {
        (_pack, Number) = (pack, number);
        _choice = new(pack.Choices, pack.Choices <= SlotsInARow ? 108 : 88, UIPanel_BoosterPack_SelectPool.Path, pool, Refresh);
        _button = new(Event_ButtonClicked);
        var dew = new Component_Plume_DrawnObjectIcon(150);
        _card = new UICard(dew, _button, 420, 600, 180, _choice) { Tone = tone };
        Whole = _card;
        // Picture and title both come from the first reward, so a pack needs at least one.
        dew.Show(RewardItemSystem.PictureOf(pack.Rewards[0]));
        _card.Title.Text = Terms.Say("UI/Shop/DewAmount", pack.Rewards[0].count);
    }

    public int Number { get; }

    /// <summary>
    /// With a limit of 3, the third purchase leaves 0 and closes the card.
    /// </summary>
    bool IsSoldOut => UI_BoosterPack_Btn.LeftOf(Number) <= 0;

    public void Refresh()
    {
        _card.Left = IsSoldOut ? "" : Terms.Say("UI/Shop/Left", UI_BoosterPack_Btn.LeftOf(Number));
        // Redraws the slots, and empties the choice when sold out, but doesn't call back into
        // Refresh, so this can't loop.
        _choice.IsClosed = IsSoldOut;
        if (IsSoldOut) _button.Refuse("UI/Shop/SoldOut");
        else if (!_choice.IsComplete) _button.Say("UI/Booster/Choose", Blue);
        else _button.AskMoney(Offer.PriceOf(_pack.BillingID)).Button.IsFocused = true;
    }

    void Event_ButtonClicked()
    {
        // Follows the same order as Refresh, so that a tap does what the button says: nothing,
        // pay, or choose.
        if (IsSoldOut) return;
        // The choice travels with the payment, since ContentsOf can't name it from the billing ID.
        // The fixed rewards come first.
        if (_choice.IsComplete) Billing.PayWithPayload(Offer.Pack(_pack.BillingID, [.. _pack.Rewards, .. _choice.Chosen]));
        else _choice.Open();
    }
}

/// <summary>What comes of packs that the player has packed himself.</summary>
public sealed class BoosterPacks() : OfferFamily("BoosterPack")
{
    /// <summary>Only the player knows.</summary>
    public override BillingData? ContentsOf(int billingId, bool isFestival) => null;

    public override void OnBought(BillingData bought)
    {
        int number = NumberOf(bought);
        // Counted before UpdateOpen, so that the refreshed card already shows one less.
        UI_BoosterPack_Btn.CountPurchase(number);
        string things = string.Join(';', (bought.goodsList ?? []).Where(static it => it.goodsType == GoodsType.Item).Select(static it => it.goodsName));
        // Reported from 1 on: pack 0 is "boosterpack1". Only goods of type Item are named.
        QVAnalyticsHelper.TrackItems("boosterpack", $"boosterpack{number + 1}", things);
        UIPanel_BillingGroup.UpdateOpen();
    }

    /// <summary>
    /// Null unless the booster page is the open one and has a card for this pack.
    /// </summary>
    protected override Widget? ShownAt(BillingData bought) => UIPanel_BillingGroup.OpenPage is UIPanel_BoosterPack page && page ? page.CardOf(NumberOf(bought)) : null;

    static int NumberOf(BillingData bought) => UI_BoosterPack_Btn.Packs.FindIndex(pack => pack.BillingID == bought.billingId);
}
