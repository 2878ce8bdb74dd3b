/*
 * Shows one day with its number above the prize. InitItemData gives it goods and place;
 * UpdateState then compares that place with the number of claims in LocalDB.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One of a new player's first seven days.</summary>
public sealed class UILoginReward7DayItem : UIAssembly
{
    readonly UIPrize iconItem;
    readonly UILabel normalDayIdxNum = Label("", Body, Soft);
    GoodsData? goodsData;
    int dayIdx;

    public UILoginReward7DayItem(float size, Action claimed)
    {
        iconItem = new(size, claimed);
        Whole = Column(6, normalDayIdxNum, iconItem);
    }

    /// <param name="idx">Counted from 0.</param>
    public void InitItemData(GoodsData data, int idx) => (goodsData, dayIdx) = (data, idx);

    public void UpdateState()
    {
        int claims = LocalDB.loginReward7DayIdx;
        // After two claims, indexes 0 and 1 are Taken, and 2 is Ready only while a claim is open,
        // otherwise Coming like those behind it.
        bool isToday = dayIdx == claims && LocalDB.hasNormalLoginReward7Day;
        normalDayIdxNum.Text = Terms.Say("UI/DayCount", dayIdx + 1);
        iconItem.Show(LoginRewardData.IconOf(goodsData), goodsData?.goodsCount ?? 0, dayIdx < claims ? PrizeState.Taken : isToday ? PrizeState.Ready : PrizeState.Coming);
    }
}
