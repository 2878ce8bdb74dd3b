/*
 * Builds the window once in the constructor and fills it in OnRefresh. The left column holds the
 * creature, the season's name and remaining time, three bars and the gold button; beside it stand
 * the task with its progress and a row of levels that scrolls sideways. OnRefresh puts in fixed
 * sample values and makes one UI_BattlePassItem for each index that its two prize lists share. The
 * filled row is also the mark that this was done, so later refreshes change nothing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The pass of the month: who can be won, what is to do next, and thirty levels in a row.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_BattlePass"), NotBuilt]
public sealed class UIPanel_BattlePass : PopupUIBase
{
    /// <summary>
    /// Width of the season column. The gold button takes 48 less, 312, which leaves room for the
    /// column's padding of 24 on either side.
    /// </summary>
    const float Side = 360;

    readonly Component_Plume_DrawnObjectIcon monsterContainer = new(196);
    readonly UILabel seasonName = Label("", Lead);
    readonly UICountdown seasonRemainTime = new(static () => 12 * 86400 + 4 * 3600);
    readonly UIProgress[] buffSliderArray = [Buff(), Buff(), Buff()];
    readonly UIButton activeGoldPassBtn;
    readonly UIPrice SkipBtn;
    readonly UILabel battlePassTask = Text(size: 32, left: true);
    readonly UIProgress battlePassProgressSlider = Wide(Progress(Green, 300, 38));
    readonly Component_Plume_DrawnObjectIcon RightLevelTagIcon = new(110);
    readonly UILabel RightTagLabel = Label(size: Lead);

    /// <summary>The next great prize looks in from the right until its level comes into view.</summary>
    readonly Surface RightLevel10Tag;
    readonly Row battlePassItemsArray = Row(0);

    public UIPanel_BattlePass()
    {
        string[] buffs = ["1f4a8", "2615", "1f4aa"];
        var season = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(24, 18, 24, 22), Column(Near,
            Over(new UISun(210), .5f, .5f, monsterContainer), seasonName,
            Row(Near, seasonRemainTime, Round(Blue, "?", Event_HelpClicked, 56)),
            Wide(Column(6, [.. buffSliderArray.Select((bar, i) => Wide(Row(Near, Icon(buffs[i], 44, 3), Fill(bar))))])),
            activeGoldPassBtn = Button(Yellow, "UI/Pass/Gold", Event_BuyGold, Side - 48, "1f3ab"))) { Width = Side };
        // Has to exist before the Window call below, which lays it over the scrolling row.
        RightLevel10Tag = new(static (canvas, place) => canvas.Frame(place, 34, 8), new(18, 14, 18, 12), Column(0, RightLevelTagIcon, RightTagLabel));
        Window("UI/Pass/Title", 1660, close: Event_Close, content: Row(Far, season, Fill(Column(Gap,
            Plate(Row(Gap, new UISlot("1f31e", 92), Fill(Column(8, battlePassTask, battlePassProgressSlider)),
                SkipBtn = new(Event_BuyLevel, 150, 72))),
            Over(Scroll(battlePassItemsArray, 1160, across: true), 1, .24f, RightLevel10Tag, dx: -54)))));
    }

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);

    void Event_BuyGold() { }

    void Event_HelpClicked() { }

    void Event_BuyLevel() { }

    static UIProgress Buff() => Progress(Yellow, 200, 36);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // Without this return, a second refresh would add the ten levels to the row again.
        if (battlePassItemsArray.SceneObject.Children.Count > 0) return;
        monsterContainer.Show("Dragon_Pegasus_3_Root");
        RightLevelTagIcon.Show("Dragon_Pegasus_2_Root");
        RightTagLabel.Text = "10";
        // Only works after Show above, since the name is read from the creature that it has put
        // into the container.
        seasonName.Text = monsterContainer.DrawnObj!.Definition.Name;
        foreach (var bar in buffSliderArray) bar.Text = Terms.Find("OtherSystem/BattlePass/Inactive");
        SkipBtn.Ask(CurrencyID.Premium, 30);
        battlePassTask.Text = Terms.Find("UI/Pass/Sample");
        (battlePassProgressSlider.Value, battlePassProgressSlider.Text) = (8 / 12f, "8/12");
        // Paired by index with the free prizes below. The loop runs to this list's length, so a
        // shorter free list would make it fail, and extra free prizes would not be shown.
        string[] gold =
        [
            "Magic_Coin_4_Root", "Premium_2_Root", "Dragon_Pegasus_0", "Clock_3", "Life_Orb_5_Root",
            "Dragon_Pegasus_Nest", "Premium_4_Root", "Dream_5", "Treasure_Chest", "Dragon_Pegasus_2_Root",
        ];
        string[] free =
        [
            "Magic_Coin_2_Root", "Vuzozuzazed_3", "Premium_1_Root", "Green_Tree_3", "Life_Orb_2_Root",
            "Magic_Coin_3_Root", "Mystery_Egg_1", "Hill_3", "Premium_2_Root", "RainbowFlower_4",
        ];
        // Counts finished levels: with 4, levels 1 to 4 are full, level 5 is under way and the
        // others are empty.
        const int Reached = 4;
        for (int i = 0; i < gold.Length; i++)
        {
            // The index starts at 0, the level shown at 1. The .67 of level 5 agrees with the 8/12
            // on the progress bar above.
            var item = new UI_BattlePassItem(i + 1, static () => { }, static () => { }) { Done = i < Reached ? 1 : i == Reached ? .67f : 0 };
            // Indexes 0 to 2 are taken, index 3, the last one reached, is ready to be claimed, and
            // from index 4 on prizes are still to come.
            var state = i < Reached - 1 ? PrizeState.Taken : i < Reached ? PrizeState.Ready : PrizeState.Coming;
            item.Show((gold[i], i % 3 + 1, PrizeState.Locked), (free[i], i % 2 + 1, state));
            battlePassItemsArray.Add(item);
        }
    }
}
