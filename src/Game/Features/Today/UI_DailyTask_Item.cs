/*
 * Builds the row for one daily task and answers its two buttons. Taking the reward goes through
 * Event_ReceiveClicked, which may put a question first, and then Receive, which claims, reports,
 * redraws and finally calls the owner back. Going to the task closes the task panel and opens a
 * place chosen by task type.
 */
namespace Corvalis.Brambleton;

/// <summary>One of today's tasks, with what it pays.</summary>
public sealed class UI_DailyTask_Item : UIAssembly
{
    readonly DailyTask DailyTask;
    readonly RewardItemSystem.RewardGroup? _reward;
    readonly Action _claimed;
    readonly UITaskEntry _entry;

    /// <param name="claimed">Called when the player has taken its reward.</param>
    public UI_DailyTask_Item(DailyTask task, Action claimed)
    {
        (DailyTask, _reward, _claimed) = (task, task.Data.RewardList, claimed);
        // Just the first prize of the group is shown, though Receive claims the whole group;
        // without one, the entry gets an empty name and 0.
        var prize = _reward is { groupData: [var first, ..] } ? (first.name, first.count) : ("", 0);
        Whole = _entry = new(task, new UISlot(task.Data.Picture, 100), Terms.Find(task.Data.Key_Title), prize, Event_ReceiveClicked, Event_GoToClicked);
    }

    /// <summary>Tea that doesn't fit into the pot isn't poured away unasked.</summary>
    void Event_ReceiveClicked()
    {
        // A null reward counts as 0 tea and goes straight on. With a cap of 100 and 90 in hand, 10
        // tea is claimed at once, while 20 asks first.
        int tea = _reward?.groupData.Where(static prize => prize.type == nameof(RewardItemSystem.RewardType.Energy)).Sum(static prize => prize.count) ?? 0;
        if (tea > 0 && Currencies.Energy + tea > Currencies.GetCurrencyCaps_Energy)
            UIManager.Instance.OpenUIPanel(new ModalDefinition_EnergyStoreLimit(tea, Receive), UILayer.PopupFront, hideOpenUI: false);
        else Receive();
    }

    void Receive()
    {
        // State is read here, not at the tap, as the question may have stood open meanwhile; a
        // refused claim skips all that follows.
        if (!RewardItemSystem.Claim(DailyTask.State == PrizeState.Ready, _reward, RewardFromType.DailyTask, _entry.TaskRewardIcon, DailyTask.Received)) return;
        DailyTaskSystem.DailyTaskTrackEvent(DailyTask);
        DailyTaskSystem.UpdateMainPanelUI();
        _entry.RefreshTaskItem();
        _claimed();
    }

    /// <summary>Leads to where it can be done; on the board, to what it is about.</summary>
    void Event_GoToClicked()
    {
        UIManager.Instance.CloseAssignUI(UIPanel_DailyTask.Path);
        switch (DailyTask.Data.TaskType)
        {
            case TaskType.PlayLevel:
                LevelManager.ShowLevelPanel(null);
                break;
            case TaskType.WatchVideo:
                UIManager.Show(Doors.Gifts, Doors.Films);
                break;
            case TaskType.BuyItem or TaskType.Diamond:
                UIManager.Show(Doors.Shop, page: "");
                break;
            default:
                GoalSearch.Begin(new() { GoalType = DailyTask.Data.GoalType, TargetCategory = DailyTask.Data.TargetCategory }, isTask: false);
                break;
        }
    }
}
