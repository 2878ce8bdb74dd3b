/*
 * Stacks a day's label above its prize, whose size and claim callback come from the owner, and
 * takes its content from Show.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One of a new player's first seven days.</summary>
public sealed class UILoginReward7DayItem : UIAssembly
{
    readonly UIPrize iconItem;
    readonly UILabel normalDayIdxNum = Label("", Body, Soft);

    public UILoginReward7DayItem(float size, Action claimed)
    {
        iconItem = new(size, claimed);
        Whole = Column(6, normalDayIdxNum, iconItem);
    }

    public void Show(int day, string prefabName, int count, PrizeState state)
    {
        iconItem.Show(prefabName, count, state);
        // Expects the day counted from 1 and puts it where the term has {0}.
        normalDayIdxNum.Text = Terms.Find("UI/DayCount").Replace("{0}", $"{day}");
    }
}
