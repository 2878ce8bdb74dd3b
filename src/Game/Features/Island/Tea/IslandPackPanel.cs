/*
 * Builds the window of one IslandOffer, with a card for each of its packs, and starts the payment
 * when a price is pressed. The constructor makes the cards and fills _packs, which OnRefresh, Buy
 * and Finish then go through. Payment only begins here; IslandPacks.OnBought marks the offer as
 * bought and then calls Finish. The subclasses only bind an offer to its terms and its name in the
 * reports.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Sells the packs of one offer: tea, and what comes with it.</summary>
public abstract class IslandPackPanel : OfferPanel
{
    const float CardWidth = 400;

    readonly IslandOffer _offer;
    readonly string _reportedAs;
    readonly List<(OfferPack Pack, UIPrice Price)> _packs = [];

    /// <param name="words">The term of its name; its note has "Note" behind it.</param>
    protected IslandPackPanel(IslandOffer offer, string words, string reportedAs)
    {
        (_offer, _reportedAs) = (offer, reportedAs);
        // The spread runs MakeCard for each pack at once, so _packs is filled in the order of the
        // cards before the window is made.
        UICard[] cards = [.. offer.Contents.Select(MakeCard)];
        // Hours is 0 for Once, which has no end to count down to.
        var time = offer.Hours > 0 ? new UICountdown(() => (long)offer.TimeLeft.TotalSeconds, "UI/Offer/Ends") : null;
        // Wide enough for the cards but at least 860: one card asks for 520 and one Far, two for
        // 920 and two.
        Window(words, Math.Max(860, cards.Length * (CardWidth + Far) + 120), close: Event_OnBtnCloseClicked, isFeast: true, content: Column(Gap,
            Text($"{words}Note"), time, Row(Far, cards)));
    }

    protected override bool IsOffered => _offer.IsOpen;

    /// <summary>
    /// Null if no button leads to this offer.
    /// </summary>
    protected override Widget? Door => CommonUISystem.Instance.mainPanel.Features.OfType<IslandOfferButton>().FirstOrDefault(it => it.Offer == _offer);

    public override void OnRefresh()
    {
        foreach (var (pack, price) in _packs) price.AskMoney(Offer.PriceOf(pack.BillingID)).Button.IsFocused = true;
        if (_reportedAs != "") Report("show");
    }

    /// <summary>It was paid for: its tea flies from the price, and the window goes.</summary>
    public virtual void Finish(int billingId, int sips)
    {
        // Find gives a default pair when no pack matches; its Price is null then, so nothing flies
        // but the window still goes.
        var price = _packs.Find(it => it.Pack.BillingID == billingId).Price;
        if (price) DemonIslandManager.GetIslandEnergyEffect(price.SceneObject, sips, isDepth: true);
        Event_OnConfirm();
    }

    protected virtual void Event_OnBtnCloseClicked() => Event_OnConfirm();

    UICard MakeCard(OfferPack pack)
    {
        var price = new UIPrice(() => Buy(pack));
        var sips = Label("", Headline, White, Night);
        sips.Text = $"{IslandPacks.SipsIn(pack.Goods)}";
        var things = pack.Rewards.Where(static it => it.type == nameof(GoodsType.Item)).Select(static it => new UIPrize(112).Show(it)).ToArray();
        var card = new UICard(Over(Icon("1fad6", 190, 9), .88f, .86f, sips), price, CardWidth, things.Length > 0 ? 600 : 480, 270, things.Length > 0 ? Row(Near, things) : null) { Tone = Blue };
        card.Title.Text = Terms.Find("UI/DemonIsland/Vigor");
        _packs.Add((pack, price));
        return card;
    }

    void Buy(OfferPack pack)
    {
        // With several packs the name carries the place, counted from 1, and then a 1: the second
        // pack reports click_id21.
        if (_reportedAs != "") Report(_packs.Count > 1 ? $"click_id{_packs.FindIndex(it => it.Pack == pack) + 1}1" : "click");
        Billing.PayWithPayload(pack.Goods);
    }

    void Report(string deed) => VantorSdk.TrackEvent(_reportedAs, $"{deed},1,{QVAnalyticsHelper.premiumUser}");
}

/// <summary>
/// The path must equal the Panel of the offer, since the buttons and Push open the window by that.
/// </summary>
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_WeekendVigorPack")]
public sealed class UIPanel_WeekendVigorPack() : IslandPackPanel(IslandOffer.Weekend, "UI/IslandPack/Weekend", "weekend_pack");

[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_WorkdayVigorPack")]
public sealed class UIPanel_WorkdayVigorPack() : IslandPackPanel(IslandOffer.Workday, "UI/IslandPack/Workday", "weekday_pack");

[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_VigorSupplyPack")]
public sealed class UIPanel_VigorSupplyPack() : IslandPackPanel(IslandOffer.Supply, "UI/IslandPack/Supply", "daily_potionpack");

[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_QuickBuildPack")]
public sealed class UIPanel_QuickBuildPack() : IslandPackPanel(IslandOffer.QuickBuild, "UI/IslandPack/QuickBuild", "");

/// <summary>It has no button: once closed, it is gone until tomorrow.</summary>
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_VigorValuePack")]
public sealed class UIPanel_VigorValuePack() : IslandPackPanel(IslandOffer.Once, "UI/IslandPack/Once", "potion_pack");
