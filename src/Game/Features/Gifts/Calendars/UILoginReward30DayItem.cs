/*
 * Draws one day of the month: its prize, its number and, on a missed day that can be bought back,
 * a round button. Whoever owns it hands over goods and day with InitItemData and then calls
 * UpdateState, which works out the rest from LocalDB. The button sells nothing itself: it notes
 * the day and opens the popup that does.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A day of the calendar, with its present.</summary>
public sealed class UILoginReward30DayItem : UIAssembly
{
    const float CellSize = 122;

    readonly UIPrize iconItem;
    readonly UILabel bgCount = Label("", Small, Soft);
    readonly Widget missedDayObj;
    GoodsData? goodsData;
    int dayIdx = 1;

    public UILoginReward30DayItem(Action claimed)
    {
        iconItem = new(CellSize, claimed);
        missedDayObj = Round(Violet, Icon("1f4a7", 34, 2), OnClaimMissedReward, 56);
        Whole = Over(Over(iconItem, .17f, .17f, bgCount), .86f, .84f, missedDayObj);
    }

    /// <param name="idx">The day of the month.</param>
    public void InitItemData(GoodsData? data, int idx) => (goodsData, dayIdx) = (data, idx);

    public void UpdateState()
    {
        int today = LocalDB.DayIdxInCurrentMonth;
        // Days count from 1. If today is 10, an untaken 9 is missed, 10 is Ready while its claim
        // is open, and 11 is Coming.
        bool isPaid = LocalDB.LoginRewardState30DayList.Contains(dayIdx), isMissed = !isPaid && dayIdx < today;
        var state = isPaid ? PrizeState.Taken
            : isMissed ? PrizeState.Missed
            : dayIdx == today && LocalDB.hasNormalLoginReward30Day ? PrizeState.Ready : PrizeState.Coming;
        iconItem.Show(LoginRewardData.IconOf(goodsData), isMissed ? 0 : goodsData?.goodsCount ?? 0, state);
        bgCount.Text = $"{dayIdx}";
        missedDayObj.SceneObject.Active = LocalDB.CanBuyMissedDay(dayIdx) && goodsData is { goodsType: not GoodsType.None };
    }

    /// <summary>Asks whether the day is worth some dew.</summary>
    public void OnClaimMissedReward()
    {
        // Must be set before the panel opens, which reads its day from this field.
        UILoginReward30Day.readyReissueDayIdx = dayIdx;
        UIManager.Instance.OpenUIPanel(UIReissueLoginReward30Day.Path, UILayer.Popup, ShowUIType.AddFirst, hideOpenUI: false);
    }
}
