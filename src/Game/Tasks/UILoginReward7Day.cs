/*
 * Arranges seven day cells, six in a grid and the last one large beside them, above a claim
 * button, and fills them by index from a sample week in Refresh.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A new player's calendar: six days, and a large present for the seventh.</summary>
public sealed class UILoginReward7Day : UIAssembly
{
    readonly UILoginReward7DayItem[] reward7DayItems;
    readonly UIButton claimBtn;

    public UILoginReward7Day()
    {
        // The index runs from 0, so 6 is the seventh day, which gets a size of 290 instead of 164.
        reward7DayItems = [.. Enumerable.Range(0, 7).Select(day => new UILoginReward7DayItem(day == 6 ? 290 : 164, Event_Claim))];
        Whole = Column(Far,
            Row(Far * 2, Grid(3, Far, reward7DayItems[..6]), Over(new UISun(440), .5f, .5f, reward7DayItems[6])),
            claimBtn = Button(Yellow, "UI/Claim", Event_Claim, 380, height: 96));
    }

    void Event_Claim() { }

    // A sample, until the rules fill it.
    public void Refresh()
    {
        // Counts the days already taken and is thereby also the index of the next one: with 2,
        // days 1 and 2 are Taken, day 3 is Ready and days 4 to 7 are Coming.
        const int Claimed = 2;
        (string Name, int Count)[] week =
        [
            ("Dragon_Grass_0", 1), ("Dragon_Grass_0", 1), ("Dragon_Grass_0", 1), ("Dragon_Grass_0", 1),
            ("Dragon_Grass_1_Root", 1), ("Premium_3_Root", 50), ("Dragon_Grass_Nest", 1),
        ];
        for (int i = 0; i < week.Length; i++)
            reward7DayItems[i].Show(i + 1, week[i].Name, week[i].Count, i < Claimed ? PrizeState.Taken : i == Claimed ? PrizeState.Ready : PrizeState.Coming);
        claimBtn.IsFocused = true;
    }
}
