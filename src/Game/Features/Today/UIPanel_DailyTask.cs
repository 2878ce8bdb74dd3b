/*
 * Shows today's tasks as rows and the five chests on a track, all read from DailyTaskSystem.
 * OnRefresh renews the list if the day has changed, rebuilds the rows and ends in
 * UpdateChestStats, which each row also gets as a callback. A tap on a chest goes through
 * Event_ChestReceive, which checks the day again before it claims.
 */
using XUtils;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Today's tasks, and the five chests for those who do them.</summary>
[Panel(Path)]
public sealed class UIPanel_DailyTask : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_DailyTask";

    readonly UICountdown TimeToUpdate = new(static () => Tools.GetCurrentDayRemainSeconds(), "UI/DailyTask/NewIn");
    readonly UIPrize[] DrawnObjects;
    readonly UITrack _track;
    readonly Column UiGrid = Column(Near);

    public UIPanel_DailyTask()
    {
        DrawnObjects = [.. new[] { 112, 112, 112, 112, 132 }.Select(size => new UIPrize(size, Event_ChestReceive))];
        _track = new(Yellow, 1000, [.. DrawnObjects.Select(static (prize, i) => (i + 1, prize))]) { Term = "UI/DailyTask/Done" };
        Window("UI/DailyTask/Title", 1300, close: Close, content: Column(Gap,
            Row(Gap, Fill(Wide(_track)), TimeToUpdate, Round(Blue, "?", Event_HelpClicked, 56)), Scroll(UiGrid, 600)));
        ShipSetting = new() { homeShipPos = ShipPlace(.925f, .82f) };
    }

    public override bool IsOfToday => true;

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>What can be claimed comes first, what is done last. It stays where it is while the player looks.</summary>
    public override void OnRefresh()
    {
        if (DailyTaskSystem.CheckShouldUpdateData()) DailyTaskSystem.UpdateDailyTaskData(DrawnObject.TotalDragonPower);
        UiGrid.Clear();
        // False sorts before true, so unclaimed rows lead, and among them the completed ones.
        foreach (var task in DailyTaskSystem.DailyTasks.OrderBy(static task => task.Receive).ThenByDescending(static task => task.Complete))
            UiGrid.Add(Wide(new UI_DailyTask_Item(task, UpdateChestStats)));
        UpdateChestStats();
    }

    void UpdateChestStats()
    {
        int today = DailyTaskSystem.ChestStep;
        bool isReceived = DailyTaskSystem.IsChestReceived, isReady = DailyTaskSystem.CanReceiveChest;
        // With ChestStep 2 the track stands at 2, and at 3 once today's chest is ready or taken.
        _track.Value = isReceived || isReady ? today + 1 : today;
        var data = DailyTaskSystem.DailyTaskData;
        // The authored list may not hold five rewards; loading only logs that and goes on.
        for (int i = 0; i < Math.Min(DrawnObjects.Length, data.DayReward.Length); i++)
        {
            // ChestStep stays on today's chest after the claim, so that chest counts as taken only
            // through isReceived.
            var state = i < today || i == today && isReceived ? PrizeState.Taken : i == today && isReady ? PrizeState.Ready : PrizeState.Coming;
            DrawnObjects[i].Show(data.DayReward[i], data.DayCount[i], state);
        }
    }

    /// <summary>After midnight, yesterday's comes by boat. From here it would count for today.</summary>
    void Event_ChestReceive()
    {
        if (DailyTaskSystem.CheckShouldUpdateData())
        {
            // The refresh has to come first: choosing the new list stores yesterday's unclaimed
            // rewards, which BringWhatIsLeft then hands out.
            OnRefresh();
            DailyTaskSystem.BringWhatIsLeft();
            return;
        }
        DailyTaskSystem.ReceiveChest(DrawnObjects[DailyTaskSystem.ChestStep]);
        UpdateChestStats();
    }

    void Event_HelpClicked() => UIManager.Instance.OpenUIPanel(
        ModalGeneric1ButtonDefinition.Presets.Message("UI/DailyTask/InfoTitle", "UI/Tutorial/DailyTask_2"), UILayer.Tip, hideOpenUI: false);
}
