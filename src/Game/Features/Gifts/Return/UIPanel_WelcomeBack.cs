/*
 * Lists the return packs as cards, with one countdown for the whole offer and one for the current
 * day. OnRefresh makes all cards anew from UI_WelcomeBack_Btn. A card reads its remaining count
 * only while it is built, so a purchase shows only after another refresh.
 */
using XUtils;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The five packs side by side. What is sold out goes to the end.</summary>
public sealed class UIPanel_WelcomeBack : UI_BillingGroup_Item
{
    readonly Row UiGrid = Row(Near);
    List<UI_WelcomeBack_Item> WelcomeBackItems = [];

    public UIPanel_WelcomeBack() => Whole = Column(Gap,
        Row(Far, Text("UI/WelcomeBack/Note", left: true), new UICountdown(static () => (long)UI_WelcomeBack_Btn.TimeLeft.TotalSeconds, "UI/Offer/Ends")),
        UiGrid,
        new UICountdown(static () => Tools.GetCurrentDayRemainSeconds(), "UI/WelcomeBack/Today"));

    public override void OnRefresh()
    {
        // False sorts before true, so packs still to be had come first, each part by billing
        // number. If 442 is sold out, it stands behind 443.
        WelcomeBackItems = [.. UI_WelcomeBack_Btn.Packs.Select(static pack => new UI_WelcomeBack_Item(pack))
            .OrderBy(static item => item.isSoldOut).ThenBy(static item => item.BillingID)];
        UiGrid.Clear();
        foreach (var item in WelcomeBackItems) UiGrid.Add(item);
        // ShouldShowPip reads this flag, so the tab loses its mark once the page has been
        // refreshed.
        LocalDB.SetFlag(Consts.WelcomeBack_Pip, true);
    }

    /// <summary>
    /// Null if no card of the last refresh has that number.
    /// </summary>
    public Widget? CardOf(int billingId) => WelcomeBackItems.Find(item => item.BillingID == billingId);
}

/// <summary>A pack on its card.</summary>
public sealed class UI_WelcomeBack_Item : UIAssembly
{
    const float Width = 258, Height = 580, Stage = 170;

    public UI_WelcomeBack_Item(OfferPack pack)
    {
        // Zero or less counts as sold out; the label below never shows a negative number.
        int left = UI_WelcomeBack_Btn.LeftOf(pack);
        (BillingID, isSoldOut) = (pack.BillingID, left <= 0);
        var rewards = pack.Rewards;
        var card = new PackCard(() => Billing.PayWithPayload(pack.Goods), Width, Height, Stage);
        card.Show(Terms.Find(pack.Name), rewards[0], rewards);
        card.Card.Tag.Text = pack.Sticker;
        card.Card.Left = UI_WelcomeBack_Btn.IsDaily(pack) ? Terms.Say("UI/Shop/Left", Math.Max(0, left)) : Terms.Find("UI/WelcomeBack/Once");
        if (isSoldOut) card.Price.Refuse("UI/Shop/SoldOut");
        else card.Price.AskMoney(Offer.PriceOf(BillingID));
        Whole = card;
    }

    public int BillingID { get; }

    public bool isSoldOut { get; }
}
