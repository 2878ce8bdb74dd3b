/*
 * Fills the page of the three-day pack in the billing group. Before payment it shows price and
 * time left; afterwards only the days remain, each with the state that UI_3DaysPack_Btn works out
 * from the day of purchase. Paying and claiming both leave the stored state to others, and a
 * successful claim ends by updating the open group.
 */
using XUtils;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the three days hold, and what of it can be received today.</summary>
public sealed class UIPanel_3DaysPack : UI_BillingGroup_Item
{
    const string Event = "threedays_pack";

    /// <summary>
    /// Needed as an instance because it holds the rewards read from the settings; the rest is asked
    /// of the type.
    /// </summary>
    readonly UI_3DaysPack_Btn _offer;
    readonly UI_PackDay[] _days;
    readonly UICountdown timeLeft = new(static () => (long)UI_3DaysPack_Btn.TimeLeft.TotalSeconds, "UI/Offer/Ends");
    readonly UIPrice BuyPriceBtn;

    public UIPanel_3DaysPack(UI_3DaysPack_Btn offer)
    {
        _offer = offer;
        _days = [.. Enumerable.Range(0, UI_3DaysPack_Btn.Days).Select(day => new UI_PackDay(day + 1, height: 370, () => Receive(day), static () => Tools.GetCurrentDayRemainSeconds()))];
        BuyPriceBtn = new(Event_BuyBtnClick, 380, 100);
        Whole = Column(Far, Row(Far, Text("UI/ThreeDays/Note", left: true), timeLeft), Row(Gap, _days), BuyPriceBtn);
    }

    public override void OnRefresh()
    {
        // Seeing the page puts out the pip until BeginWeek zeroes this, unless a part is ready.
        LocalDB.SetFlag(Consts.ThreeDays_PipThisTime, true);
        ShowDays();
        bool isForSale = !UI_3DaysPack_Btn.HasPaid;
        BuyPriceBtn.SceneObject.Active = timeLeft.SceneObject.Active = isForSale;
        if (!isForSale) return;
        BuyPriceBtn.AskMoney(Offer.PriceOf(UI_3DaysPack_Btn.BillingID)).Button.IsFocused = true;
        QVAnalyticsHelper.TrackItems(Event, "show", 1, "purchase_id", UI_3DaysPack_Btn.BillingID);
    }

    void ShowDays()
    {
        for (int day = 0; day < _days.Length; day++)
        {
            // Only the day right after a received one counts down. With day 0 taken on the day of
            // purchase, day 1 does, but day 2 doesn't, as day 1 is still Coming.
            bool isNext = day > 0 && UI_3DaysPack_Btn.StateOf(day) == PrizeState.Coming && UI_3DaysPack_Btn.StateOf(day - 1) == PrizeState.Taken;
            _days[day].Show(_offer.RewardsOf(day).groupData, UI_3DaysPack_Btn.StateOf(day), isNext);
        }
    }

    static void Event_BuyBtnClick()
    {
        QVAnalyticsHelper.TrackItems(Event, "click_time", 1, "purchase_id", UI_3DaysPack_Btn.BillingID);
        Billing.PayWithPayload(new(UI_3DaysPack_Btn.BillingID));
    }

    void Receive(int day)
    {
        if (!_offer.Receive(day, _days[day])) return;
        if (day < UI_3DaysPack_Btn.Days - 1) QVAnalyticsHelper.TrackItems(Event, $"receive_day{day + 1}", 1, "purchase_id", UI_3DaysPack_Btn.BillingID);
        else
        {
            // A missed part can't be made up for: with the first and third received but not the
            // second, this tells 0.
            bool hasAll = Enumerable.Range(0, UI_3DaysPack_Btn.Days).All(UI_3DaysPack_Btn.HasReceived);
            QVAnalyticsHelper.TrackItems(Event, $"receive_day{day + 1}", 1, "purchase_id", UI_3DaysPack_Btn.BillingID, "receive_all", hasAll ? 1 : 0);
        }
        UIPanel_BillingGroup.UpdateOpen();
    }
}
