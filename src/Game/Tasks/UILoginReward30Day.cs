/*
 * Lays out a month as a grid of 31 day cells, with today's prize large beside it. The constructor
 * creates the cells and buttons once, and Refresh writes names, counts and states into them from a
 * sample list. Each state comes from comparing the day's number with two constants. Cells and list
 * are matched by index, so their lengths have to agree.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The month's calendar: a present for each day, and today's one large beside it.</summary>
public sealed class UILoginReward30Day : UIAssembly
{
    /// <summary>
    /// With 31 days this makes three full rows and a last one of 7.
    /// </summary>
    const int DaysInARow = 8;

    readonly UILoginReward30DayItem[] reward30DayItems;
    readonly UIPrize _today = new(210);
    readonly UILabel _day = Label("", Title);
    readonly UIButton claimBtn;
    readonly UIButton videoBtn;
    readonly UILabel nextDayBtn = Text("UI/SignIn/Tomorrow", Small, Soft);

    public UILoginReward30Day()
    {
        // Refresh indexes these cells by its list of prizes, which also has 31 entries; fewer
        // cells would make it run past the end.
        reward30DayItems = [.. Enumerable.Range(0, 31).Select(_ => new UILoginReward30DayItem(Event_Claim, Event_Reissue))];
        var present = Over(new UISun(290), .5f, .5f, _today);
        var today = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(28, 24, 28, 28), Column(Gap,
            _day, present,
            claimBtn = Button(Yellow, "UI/Claim", Event_Claim, 300),
            videoBtn = Button(Paper, "UI/SignIn/Double", Event_Video, 300, "1f3ac", 76), nextDayBtn)) { Width = 360 };
        Whole = Row(Far, Grid(DaysInARow, Near, reward30DayItems), today);
    }

    void Event_Claim() { }

    void Event_Video() { }

    void Event_Reissue() { }

    // A sample, until the rules fill it.
    public void Refresh()
    {
        // Both are day numbers counted from 1, whereas the list below is indexed from 0.
        const int Today = 16, Missed = 11;
        (string Name, int Count)[] month =
        [
            ("Vuzozuzazed_2", 2), ("Life_Orb_2_Root", 2), ("RainbowFlower_3", 2), ("Green_Tree_2", 2), ("Magic_Coin_3_Root", 2), ("Hill_2", 1),
            ("Vuzozuzazed_4", 1), ("Mystery_Egg_1", 3), ("Vuzozuzazed_4", 1), ("Life_Orb_3_Root", 2), ("RainbowFlower_4", 2), ("Green_Tree_3", 1),
            ("Magic_Coin_3_Root", 4), ("Hill_3", 2), ("Vuzozuzazed_4", 2), ("Premium_2_Root", 10), ("Vuzozuzazed_5", 1), ("Life_Orb_4_Root", 2),
            ("RainbowFlower_4", 4), ("Green_Tree_4", 1), ("Magic_Coin_4_Root", 4), ("Hill_3", 3), ("Vuzozuzazed_5", 2), ("Premium_2_Root", 10),
            ("Vuzozuzazed_5", 2), ("Life_Orb_5_Root", 2), ("RainbowFlower_5", 2), ("Green_Tree_4", 2), ("Magic_Coin_5_Root", 2), ("Hill_4", 1),
            ("Mystery_Egg_2", 3),
        ];
        for (int i = 0; i < month.Length; i++)
        {
            int day = i + 1;
            // Missed has to be tested before the comparison with Today, since 11 < 16 would make
            // that day Taken. Days 1 to 10 and 12 to 15 come out Taken, 11 Missed, 16 Ready, and
            // 17 to 31 Coming.
            var state = day == Missed ? PrizeState.Missed : day < Today ? PrizeState.Taken : day == Today ? PrizeState.Ready : PrizeState.Coming;
            reward30DayItems[i].Show(day, month[i].Name, month[i].Count, state);
        }
        // Day 16 is entry 15 of the list, so the large prize is Premium_2_Root with a count of 10.
        _today.Show(month[Today - 1].Name, month[Today - 1].Count);
        // The number replaces the literal {0} in the term; a translation without it would show no
        // day.
        _day.Text = Terms.Find("UI/DayCount").Replace("{0}", $"{Today}");
        nextDayBtn.SceneObject.Active = false;
    }
}
