namespace Corvalis.Brambleton;

/// <summary>One of the birthday's tasks, with its candles.</summary>
public sealed class UI_Birthday_Task_Item : UIAssembly
{
    readonly AnniversaryTask AnniversaryTask;
    readonly Action<Widget, int> _claimed;
    readonly UITaskEntry _entry;

    /// <param name="claimed">Called with the place from which so many candles fly.</param>
    public UI_Birthday_Task_Item(AnniversaryTask task, Action<Widget, int> claimed)
    {
        (AnniversaryTask, _claimed) = (task, claimed);
        var GoalIcon = new UICommonIconItem(100);
        GoalIcon.InitIcon(task.Data.iconPrefab, count: 0);
        Whole = _entry = new(task, GoalIcon, task.Data.Title, (UI_Birthday_Shop_Btn.TokenPrefabName, task.Data.reward), Event_ReceiveClicked, Event_GoToClicked);
    }

    void Event_ReceiveClicked()
    {
        if (!UI_Birthday_Shop_Btn.Receive(AnniversaryTask)) return;
        _entry.RefreshTaskItem();
        _claimed(_entry.TaskRewardIcon, AnniversaryTask.Data.reward);
    }

    /// <summary>Leads to where it can be done; to the board, if there.</summary>
    void Event_GoToClicked()
    {
        UIManager.Instance.CloseAssignUI(UIPanel_Birthday_Shop.Path);
        if (AnniversaryTask.Data.GoalType == GameActionTypeID.Diamond) UIManager.Show(Doors.Shop, page: "");
        if (AnniversaryTask.Data.GoalType == GameActionTypeID.Billing) PremiumShopSystem.ShowPanel();
    }
}
