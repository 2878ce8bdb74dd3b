/*
 * Draws one row of the day's task list and lets the player claim its reward or go to where the
 * task is done. The constructor builds the row and calls RefreshTaskItem, which derives a single
 * PrizeState from the task and sets the bar, the prize and the three controls by it. A claim runs
 * from Event_ReceiveClicked, sometimes through a dialog about the energy limit, to Receive, which
 * redraws the row and then calls the owner back. The row holds no copy of the progress, so a
 * change in the task shows only after another RefreshTaskItem.
 */
using System.Collections.Frozen;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One of today's tasks, with what it pays.</summary>
public sealed class UI_DailyTask_Item : UIAssembly
{
    /// <summary>
    /// The constructor indexes this directly, so a task whose type has no entry throws there; a new
    /// TaskType needs its picture here too.
    /// </summary>
    static readonly FrozenDictionary<TaskType, string> Pictures = new Dictionary<TaskType, string>
    {
        [TaskType.MergeItem] = "1f33b",
        [TaskType.MagicOrbs] = "2600-fe0f",
        [TaskType.PlayLevel] = "1f5fa-fe0f",
        [TaskType.GetEgg] = "1f95a",
        [TaskType.WatchVideo] = "1f3ac",
        [TaskType.BuyItem] = "1f6cd-fe0f",
        [TaskType.Diamond] = "1f4a7",
        [TaskType.Merge5Item] = "1f31f",
    }.ToFrozenDictionary();

    readonly DailyTask DailyTask;
    readonly Action _claimed;
    readonly UIProgress TaskProgress = Wide(Progress(Green, 300, 34));
    readonly UIPrize TaskRewardIcon;
    readonly UIButton ReceiveBtn;
    readonly UIButton GoToBtn;
    readonly Widget CompletedBtn = UIPrize.TickMark(72);
    readonly UIEntry _entry;

    /// <param name="claimed">Called when the player has taken its reward.</param>
    public UI_DailyTask_Item(DailyTask task, Action claimed)
    {
        (DailyTask, _claimed) = (task, claimed);
        TaskRewardIcon = new(100, Event_ReceiveClicked);
        Whole = _entry = new(new UISlot(Pictures[task.Data.TaskType], 100), TaskProgress, TaskRewardIcon, new Surface(static (_, _) => { }, default, Row(0,
            ReceiveBtn = Button(Yellow, "UI/Claim", Event_ReceiveClicked, 190, height: 80),
            GoToBtn = Button(Blue, "UI/GoThere", Event_GoToClicked, 190, height: 80),
            CompletedBtn)) { Width = 190 });
        _entry.Title.Text = Terms.Find(task.Data.Key_Title);
        RefreshTaskItem();
    }

    void RefreshTaskItem()
    {
        // Receive is asked first: a task that was paid is usually still complete, and would
        // otherwise show as Ready again.
        var state = DailyTask.Receive ? PrizeState.Taken : DailyTask.Complete ? PrizeState.Ready : PrizeState.Coming;
        // Progress beyond the goal is cut to it, so 7 of 5 reads 5/5 with a full bar. The cast
        // below keeps the division from rounding 3/5 down to 0.
        int wanted = DailyTask.Data.TimesToComplete, done = Math.Min(DailyTask.TimesDoneSoFar, wanted);
        (TaskProgress.Value, TaskProgress.Text) = ((float)done / wanted, $"{done}/{wanted}");
        // Shows just the first prize of the group. Without a reward list, or with an empty group,
        // the icon stays as it was.
        if (DailyTask.Data.RewardList is { groupData: [var prize, ..] }) TaskRewardIcon.Show(prize.name, prize.count, state);
        _entry.State = state;
        ReceiveBtn.SceneObject.Active = state == PrizeState.Ready;
        GoToBtn.SceneObject.Active = state == PrizeState.Coming;
        CompletedBtn.SceneObject.Active = state == PrizeState.Taken;
    }

    /// <summary>Tea that doesn't fit into the pot isn't poured away unasked.</summary>
    void Event_ReceiveClicked()
    {
        // Sums the Energy prizes of the whole group, so 10 and 5 make 15; without a reward list it
        // is 0.
        int tea = DailyTask.Data.RewardList?.groupData.Where(static prize => prize.type == nameof(RewardItemSystem.RewardType.Energy)).Sum(static prize => prize.count) ?? 0;
        // Reaching the cap exactly is no overflow: at 90 of 100, a gift of 10 goes straight to
        // Receive, and one of 11 opens the dialog, which gets Receive as its callback.
        if (tea > 0 && Currencies.Energy + tea > Currencies.GetCurrencyCaps_Energy)
            UIManager.Instance.OpenUIPanel(new ModalDefinition_EnergyStoreLimit(tea, Receive), UILayer.PopupFront, hideOpenUI: false);
        else Receive();
    }

    void Receive()
    {
        // When Claim returns false, the tracking, the redraw and the owner's callback are all
        // skipped.
        if (!RewardItemSystem.Claim(
            DailyTask is { Complete: true, Receive: false }, DailyTask.Data.RewardList, RewardFromType.DailyTask, TaskRewardIcon, DailyTask.Received)) return;
        DailyTaskSystem.DailyTaskTrackEvent(DailyTask);
        DailyTaskSystem.UpdateMainPanelUI();
        RefreshTaskItem();
        _claimed();
    }

    /// <summary>Leads to where it can be done; to the board, if there.</summary>
    void Event_GoToClicked()
    {
        // Closed before the switch, so for a type without a case, such as MergeItem, closing the
        // panel is the whole effect.
        UIManager.Instance.CloseAssignUI(UIPanel_DailyTask.Path);
        switch (DailyTask.Data.TaskType)
        {
            case TaskType.PlayLevel:
                LevelManager.ShowLevelPanel(null);
                break;
            case TaskType.WatchVideo:
                const int Films = 1;
                if (UIManager.Instance.OpenUIPanel("Prefabs/Plume/PremiumShop/UIPanel_FreeRewards", UILayer.Normal) is Component_Plume_FreeRewards gifts) gifts.SwitchTabTo(Films);
                break;
            case TaskType.GetEgg or TaskType.BuyItem or TaskType.Diamond:
                UberShopSystem.OpenUberShop();
                break;
        }
    }
}
