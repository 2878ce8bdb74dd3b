/*
 * Sells one missed day of the month for premium currency. The day comes from
 * UILoginReward30Day.readyReissueDayIdx, which has to be set before this opens. OnShowBegin shows
 * prize and price; a tap on the price checks everything again, pays, hands over the prize through
 * GiveBack, announces the day and closes.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Asks whether a day that was missed is worth some dew.</summary>
[Panel(Path)]
public sealed class UIReissueLoginReward30Day : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Reissue";

    const int ReissuePremiumCost = 5;

    readonly UIPrize iconItem = new(210);
    readonly UILabel _day = Label("", Tokens.Lead);
    readonly UIPrice gemCostLabel;

    public UIReissueLoginReward30Day()
    {
        gemCostLabel = new(OnReissueLoginReward, 320);
        Window("UI/SignIn/Missed", 720, close: OnClose, content: Column(Tokens.Gap,
            _day, iconItem, Text("UI/SignIn/MissedNote", color: Tokens.Soft), gemCostLabel));
    }

    /// <summary>
    /// Counted from 1, while LoginReward30DayData counts from 0: day 5 is looked up at 4.
    /// </summary>
    static int Day => UILoginReward30Day.readyReissueDayIdx;

    /// <summary>
    /// The -1 left by a purchase fails the first test, so a second tap buys nothing.
    /// </summary>
    static bool IsDue => Day >= 1 && LocalDB.CanBuyMissedDay(Day) && LoginReward30DayData.Instance.Of(Day - 1) is { goodsType: not GoodsType.None };

    public override void OnShowBegin()
    {
        var good = LoginReward30DayData.Instance.Of(Day - 1);
        iconItem.Show(LoginRewardData.IconOf(good), good?.goodsCount ?? 0);
        _day.Text = Terms.Say("UI/DayCount", Day);
        gemCostLabel.Ask(CurrencyID.Premium, ReissuePremiumCost);
    }

    public void OnReissueLoginReward()
    {
        if (!IsDue || !Currencies.CanAffordOrTip(CurrencyID.Premium, ReissuePremiumCost, useInfoText: true)) return;
        // A copy, because the shared field is reset below before the message is sent.
        int day = Day;
        // If the purchase fails, the day stays noted and the panel open, so the player can try
        // again.
        if (!Deal.Buy(CurrencyID.Premium, ReissuePremiumCost, EnumEconSpendType.BUY_ITEM, () => GiveBack(day))) return;
        UILoginReward30Day.readyReissueDayIdx = -1;
        MsgFacade.SendMsg(MsgType.UpdateDailyRewardItemState, day);
        OnClose();
    }

    public void OnClose() => UIManager.Instance.CloseUIPanel(this);

    static void GiveBack(int day)
    {
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.Reissue, ReissuePremiumCost);
        RewardItemSystem.GiveReward(LoginReward30DayData.Instance.PrizeOf(day - 1).groupData, RewardFromType.DailyReward);
        LocalDB.ClaimMissedLoginReward30Day(day);
    }
}
