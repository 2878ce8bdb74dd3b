/*
 * Builds the sale page from the BlackFridayRewardItem that its button holds. The constructor lays
 * out the row of things, the countdown and the price button once, and OnRefresh fills them from
 * the sale of the moment. A tap on the price hands the goods of the sale to Billing. The page
 * keeps no copy of the sale: it asks the button again through Sale, which may be null, so the code
 * checks for that before it uses it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The sale of the month in its dress. Where its things aren't drawn yet, there are question marks, and a tap tells what they may turn out to be.</summary>
public sealed class UIPanel_BlackFriday : UI_BillingGroup_Item
{
    const float SizeOfDew = 250, SizeOfThing = 200;

    readonly UI_BlackFriday_Btn _offer;
    readonly Row _things = Row(Far);
    readonly UILabel buyLimitText = Label("", Small, Soft);
    readonly UIPrice buyBtn;

    public UIPanel_BlackFriday(UI_BlackFriday_Btn offer)
    {
        _offer = offer;
        // The tips and the tone are chosen here only, so a later refresh doesn't change them. The
        // countdown asks for Sale each time it runs and gets 0 seconds if there is none.
        Whole = Column(Far,
            Row(Far, Text(Sale?.useGroup == true ? "UI/BlackFriday/Tips" : "UI/BlackFriday/Tips2", left: true),
                new UICountdown(() => Sale is { } sale ? (long)(sale.endTime - Clock.LocalDate).TotalSeconds : 0, "UI/Offer/Ends")),
            Shells.Spotlit(FestivalDress.Of(Sale).Tone, _things),
            Column(Near, buyBtn = new(Event_BuyPressed, 380, 100), buyLimitText));
    }

    /// <summary>From here dew flies into the purse.</summary>
    public Widget Things => _things;

    BlackFridayRewardItem? Sale => _offer.blackFridayRewardItem;

    public override void OnRefresh()
    {
        if (Sale is not { } sale) return;
        _offer.MarkSeen();
        // Without this, a second refresh would add the same slots again behind the first ones.
        _things.Clear();
        foreach (var reward in sale.rewardGroup.groupData) _things.Add(MakeSlot(reward, sale.useGroup));
        buyLimitText.Text = Terms.Say("UI/Visit/Left", Math.Max(0, sale.Left), sale.buyLimit);
        if (sale.Left <= 0) buyBtn.Refuse("UI/Shop/SoldOut");
        else buyBtn.AskMoney(PriceOf(sale)).Button.IsFocused = true;
    }

    static Widget MakeSlot(RewardItemSystem.RewardID reward, bool isHidden)
    {
        // Premium is tested before isHidden, so dew is shown openly even in a sale with question
        // marks. There, another reward with a count of 3 becomes a slot marked x3, and a count of
        // 1 gets no mark.
        if (reward.type == nameof(GoodsType.Premium)) return new UIPrize(SizeOfDew).Show(reward);
        if (!isHidden) return new UIPrize(SizeOfThing).Show(reward);
        return new Surface(static (_, _) => { }, default, new UISlot("2753", SizeOfThing) { Count = reward.count > 1 ? $"x{reward.count}" : "" }) { Tapped = Event_PreviewWindow };
    }

    /// <summary>
    /// The store's own price comes first; sale.price is used only if there is no payment data or no
    /// price in it.
    /// </summary>
    static string PriceOf(BlackFridayRewardItem sale) => UIGlobal.GetPaymentDataByBillingId(sale.payID)?["price"]?.ToString() ?? sale.price;

    static void Event_PreviewWindow() => UIManager.Instance.OpenUIPanel(UIPanel_PrizePool.Path, UILayer.PopupNear, hideOpenUI: false);

    void Event_BuyPressed()
    {
        // Left is read again at the tap, so a sale that is missing or sold out by then starts no
        // payment.
        if (Sale is { Left: > 0 } sale) Billing.PayWithPayload(sale.Goods);
    }
}

/// <summary>A picture and a colour for each kind of sale.</summary>
public sealed record FestivalDress(string Picture, Tone Tone)
{
    /// <summary>
    /// FestivalBg is the index into this list, so the order must follow the enum: value 3 gives the
    /// fourth entry, the green one.
    /// </summary>
    static readonly FestivalDress[] All =
    [
        new("1f6cd-fe0f", Violet), new("1f383", Violet), new("1f967", Yellow), new("1f384", Green), new("1f305", Blue), new("1f5a5-fe0f", Blue), new("1f375", Red),
        new("1f340", Green), new("1f95a", Yellow), new("1f337", Red), new("1f31e", Yellow), new("1f382", Red), new("1f514", Blue), new("1fad0", Violet),
    ];

    public static FestivalDress Of(BlackFridayRewardItem? sale) => All[(int)(sale?.FestivalBg ?? default)];
}
