/*
 * Shows the newcomers' pack, sells it and hands out its three parts. The window keeps no progress
 * of its own: prices, days and states come from UI_3DaysNewbiePack_Btn, which reads them from
 * stored flags. Paying only starts the order; NewcomersPack.OnBought stores the payment and
 * refreshes button and window. After that each claim goes through Receive, which draws everything
 * anew.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What a newcomer's three mornings hold.</summary>
[Panel(Path)]
public sealed class UIPanel_3DaysNewbiePack : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_3DaysNewbiePack";

    const string Event = "welcomepack";

    readonly UI_PackDay[] _days;
    readonly UICountdown timeLeft = new(static () => (long)UI_3DaysNewbiePack_Btn.SaleLeft.TotalSeconds, "UI/Offer/Ends");
    readonly UIPrice BuyBtn;

    public UIPanel_3DaysNewbiePack()
    {
        _days = [.. Enumerable.Range(0, 3).Select(day => new UI_PackDay(day + 1, height: 492, () => Receive(day), static () => UI_3DaysNewbiePack_Btn.SecondsToMidnight))];
        Window("UI/Newcomers/Title", 1400, close: Event_OnConfirm, tone: Blue, content: Column(Far,
            Row(Far, Text("UI/Newcomers/Note", left: true), timeLeft), Row(Gap, _days), BuyBtn = new(Event_BuyBtnClick, 380, 100)));
    }

    protected override bool IsOffered => UI_3DaysNewbiePack_Btn.IsOpen();

    protected override Widget Door => Button;

    static UI_3DaysNewbiePack_Btn Button => CommonUISystem.Instance.mainPanel.ThreeDaysNewbiePackBtn;

    public override void OnRefresh()
    {
        var packs = UI_3DaysNewbiePack_Btn.Days;
        // Goes by the packs, not by the cards, so the family may name at most three days.
        for (int day = 0; day < packs.Count; day++)
            _days[day].Show(packs[day].Rewards, UI_3DaysNewbiePack_Btn.StateOf(day), UI_3DaysNewbiePack_Btn.IsNext(day));
        bool isForSale = !UI_3DaysNewbiePack_Btn.HasPaid;
        BuyBtn.SceneObject.Active = timeLeft.SceneObject.Active = isForSale;
        if (!isForSale) return;
        BuyBtn.AskMoney(Offer.PriceOf(UI_3DaysNewbiePack_Btn.BillingID)).Button.IsFocused = true;
        QVAnalyticsHelper.TrackItems(Event, "show", 1);
    }

    static void Event_BuyBtnClick() => Billing.PayWithPayload(new(UI_3DaysNewbiePack_Btn.BillingID));

    /// <summary>After the last day the window closes by itself, and doesn't come back.</summary>
    void Receive(int day)
    {
        // The button checks the state again and claims only a Ready day, so a tap on any other day
        // changes and tracks nothing.
        if (!UI_3DaysNewbiePack_Btn.Receive(day, _days[day])) return;
        QVAnalyticsHelper.TrackItems(Event, $"receive{day + 1}", 1);
        Button.CheckStatus();
        OnRefresh();
    }
}

/// <summary>What comes of it: nothing at once, but a part on each of three days.</summary>
public sealed class NewcomersPack : PaidOffer
{
    public override IEnumerable<int> BillingIds => [UI_3DaysNewbiePack_Btn.BillingID];

    public override bool IsTold => false;

    public override void OnBought(BillingData bought)
    {
        // Has to come first: CheckStatus and OnRefresh both read this flag, and would still show
        // the pack as for sale.
        LocalDB.SetFlag(Consts.ThreeDaysNewbie_HasPaid, true);
        QVAnalyticsHelper.TrackItems("welcomepack", "buy", 1);
        CommonUISystem.Instance.mainPanel.ThreeDaysNewbiePackBtn.CheckStatus();
        // The order may arrive while the window isn't there. The var pattern matches null too, so
        // it is the second test that decides.
        if (UIManager.GetUIByPrefabName(UIPanel_3DaysNewbiePack.Path) is var panel && panel) panel.OnRefresh();
    }
}
