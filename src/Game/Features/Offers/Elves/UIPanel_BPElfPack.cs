/*
 * Draws the page of one pack of visitors, the small or the grown one, and hands a tap on its price
 * to Billing. The constructor builds the fixed parts once. OnRefresh fills in what depends on the
 * pack's Left, and so has to run again when that changes.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows everybody who is in a pack of visitors.</summary>
public sealed class UIPanel_BPElfPack : UI_BillingGroup_Item
{
    const float SizeOfThing = 186;

    const long Day = 24 * 60 * 60;

    readonly UI_ValueBPElfPack_Btn _visit;
    readonly ElfPack _pack;
    readonly Row IconItems = Row(Gap);
    readonly UILabel buyLimit = Label("", Small, Soft);
    readonly UIPrice buyBtn;

    public UIPanel_BPElfPack(UI_ValueBPElfPack_Btn visit, ElfPack pack, string note)
    {
        (_visit, _pack) = (visit, pack);
        buyBtn = new(Event_BuyClicked, 380, 100);
        Whole = Column(Far, Row(Far, Text(note, left: true), new UICountdown(() => visit.SecondsLeft, "UI/Offer/Ends")),
            Shells.Spotlit(Violet, IconItems), Column(Near, buyBtn, buyLimit));
    }

    public int BillingID => _pack.BillingID;

    string LeftText => Terms.Say("UI/Visit/Left", Math.Max(0, _pack.Left), _pack.BuyLimit);

    string PluckText => Terms.Say("UI/Visit/Pluck", _pack.DragonPower);

    public override void OnRefresh()
    {
        _pack.IsSeen = true;
        IconItems.Clear();
        foreach (var guest in _pack.RewardGroup.groupData) IconItems.Add(new UIPrize(SizeOfThing).Show(guest, _pack.Left > 0 ? PrizeState.Coming : PrizeState.Taken));
        // Tomorrow is promised just for a sold-out daily pack with more than 24 hours to go; with
        // exactly 86400 seconds left, the usual text stays.
        buyLimit.Text = _pack.Left <= 0 && _pack.IsDaily && _visit.SecondsLeft > Day ? Terms.Find("UI/Visit/Tomorrow") : $"{LeftText} · {PluckText}";
        if (_pack.Left > 0) buyBtn.AskMoney(Offer.PriceOf(BillingID)).Button.IsFocused = true;
        else buyBtn.Refuse("UI/Shop/SoldOut");
    }

    void Event_BuyClicked()
    {
        // Left is read again here, as it may have changed since the button was drawn.
        if (_pack.Left > 0) Billing.PayWithPayload(_pack.Goods);
    }
}
