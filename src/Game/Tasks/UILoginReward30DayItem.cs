/*
 * Lays a day's number and a reissue button over its prize, and lets Show set all three again for
 * whatever day the calendar hands it.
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

    public UILoginReward30DayItem(Action claimed, Action reissued)
    {
        iconItem = new(CellSize, claimed);
        missedDayObj = Round(Violet, Icon("1f4a7", 34, 2), reissued, 56);
        Whole = Over(Over(iconItem, .17f, .17f, bgCount), .86f, .84f, missedDayObj);
    }

    public void Show(int day, string prefabName, int count, PrizeState state)
    {
        // A missed day passes 0 in place of its real count.
        iconItem.Show(prefabName, state == PrizeState.Missed ? 0 : count, state);
        bgCount.Text = $"{day}";
        // Set on each call, so a cell that showed a missed day loses the button when it shows
        // another state.
        missedDayObj.SceneObject.Active = state == PrizeState.Missed;
    }
}
