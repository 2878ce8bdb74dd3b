/*
 * Shows the day's tasks in a scrolling list below a track with five parcels. The constructor hands
 * the prizes in DrawnObjects to the track, and OnRefresh later fills those same objects, so the
 * track needs no rebuilding. OnRefresh also adds a row for each sample task, and does all this
 * only while the list is empty.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Today's tasks, and the five parcels for those who do them.</summary>
[Panel("Prefabs/Plume/PremiumShop/UIPanel_DailyTask"), NotBuilt]
public sealed class UIPanel_DailyTask : PopupUIBase
{
    /// <summary>
    /// A constant 18720 seconds, which is 5 hours and 12 minutes.
    /// </summary>
    readonly UICountdown TimeToUpdate = new(static () => 5 * 3600 + 12 * 60, "UI/DailyTask/NewIn");
    readonly UIPrize[] DrawnObjects = [new(112), new(112), new(112), new(112), new(132)];
    readonly UITrack _track;
    readonly Column UiGrid = Column(Near);

    public UIPanel_DailyTask()
    {
        // Select counts from 0, so adding 1 places the parcels at steps 1 to 5 of the track.
        _track = new(Yellow, 1000, [.. DrawnObjects.Select(static (prize, i) => (i + 1, prize))]);
        Window("UI/DailyTask/Title", 1300, close: Event_XPressed, content: Column(Gap,
            Row(Gap, Fill(Wide(_track)), TimeToUpdate, Round(Blue, "?", Event_HelpClicked, 56)), Scroll(UiGrid, 600)));
    }

    void Event_HelpClicked() { }

    void Event_XPressed() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // The rows serve as the mark that the panel is filled; without this check each refresh
        // would append the tasks again.
        if (UiGrid.SceneObject.Children.Count > 0) return;
        _track.Value = 2;
        string[] chests = ["Magic_Coin_5_Root", "Premium_2_Root", "Mystery_Egg_1", "Clock_3", "Treasure_Chest"];
        PrizeState[] states = [PrizeState.Taken, PrizeState.Ready, PrizeState.Coming, PrizeState.Coming, PrizeState.Coming];
        // Chests, states and DrawnObjects share one index, so a sixth parcel needs an entry in all
        // three.
        for (int i = 0; i < chests.Length; i++) DrawnObjects[i].Show(chests[i], 0, states[i]);
        UI_DailyTask_Item[] tasks =
        [
            new("1f33b", "UI/DailyTask/Sample/Merge", 20, 20, "Magic_Coin_2_Root", 3),
            new("1f337", "UI/DailyTask/Sample/Harvest", 12, 20, "Premium_1_Root", 2),
            new("1f95a", "UI/DailyTask/Sample/Hatch", 1, 3, "Life_Orb_2_Root", 1),
            new("1fad0", "UI/DailyTask/Sample/Sell", 0, 5, "Dragon_Crimson_0", 1),
            new("2600-fe0f", "UI/DailyTask/Sample/Wake", 12, 12, "Magic_Coin_1_Root", 5, isPaid: true),
        ];
        // Each row has worked out its own state by now: 20 of 20 is Ready, 12 of 20 is Coming, and
        // the last, marked as paid, is Taken.
        foreach (var task in tasks) UiGrid.Add(Wide(task));
    }
}
