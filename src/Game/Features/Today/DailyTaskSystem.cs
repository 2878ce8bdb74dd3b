using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>A short list of tasks for each day. Whoever does all of it gets a chest on top.</summary>
[Listens(nameof(Listen))]
public static partial class DailyTaskSystem
{
    static DailyTaskData? _data;

    public static DailyTaskData DailyTaskData => _data ??= Load();

    /// <summary>Today's; none before the first place of a run.</summary>
    public static List<DailyTask> DailyTasks { get; private set; } = [];

    /// <summary>Nothing counts before the player has heard of it.</summary>
    public static bool IsOpen => !UI_TutorManager.IsPending(TutorStep.Tip_DailyTask);

    public static bool FinishedAllTasksToday => DailyTasks.TrueForAll(static task => task.Complete);

    public static string TodayTasksProgress => $"{DailyTasks.Count(static task => task.Complete)} / {DailyTasks.Count}";

    /// <summary>How many rewards wait for a tap, the chest among them.</summary>
    public static int RewardsWaiting => DailyTasks.Count(static task => task is { Complete: true, Receive: false }) + (CanReceiveChest ? 1 : 0);

    /// <summary>Reads the lists, and forgets what was counted for another save.</summary>
    public static void Initialize()
    {
        _data = Load();
        DailyTasks = [];
    }

    /// <summary>A clock that was set back brings no new list, and neither does a date that can't be read: its rewards would come twice.
    /// Tomorrow there is one again.</summary>
    public static bool CheckShouldUpdateData()
    {
        string date = Prefs.GetString(Consts.DT_LastUpdateTime, "19000101");
        var last = DateForm.Day.Read(date);
        if (last is { } day && !Globals.IsFromWrongClock(day)) return day < Clock.LocalDate.Date;
        if (last is null) EngineLog.Error("每日任务  上次刷新时间读取失败");
        else if (Globals.IsFromWrongClock(LastReceiveChest)) RememberChest();
        DateForm.Day.Store(Consts.DT_LastUpdateTime, Clock.LocalDate);
        return false;
    }

    /// <summary>Chooses what fits a player with this much pluck, once a day.</summary>
    public static void UpdateDailyTaskData(int dragonPower)
    {
        var groups = DailyTaskData.DailyTaskDataGroups;
        if (groups.Count == 0) return;
        bool isNewDay = CheckShouldUpdateData();
        int index = FindChosen(groups);
        if (isNewDay && index >= 0) KeepWhatIsLeft(groups[index]);
        if (isNewDay || index < 0) index = DailyTaskData.ChooseFor(Clock.LocalDate, dragonPower);
        Prefs.SetInt(Consts.DT_TaskGroupIndex, index);
        Prefs.SetString(Consts.DT_TaskGroupName, groups[index].Name);
        DailyTasks = [.. groups[index].DailyTaskDataItems.Select(static item => new DailyTask(item))];
        if (!isNewDay) return;
        foreach (var task in DailyTasks) task.ResetTask();
        DateForm.Day.Store(Consts.DT_LastUpdateTime, Clock.LocalDate);
    }

    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action) => Satisfy(task => task.GoalType == action);

    public static void GenericSatisfyOnce_GoalChecker(TaskType type, int amount) => Satisfy(task => task.TaskType == type, amount);

    /// <param name="merged">What has left sleeping land.</param>
    public static void MatchOnDeadLand(DrawnObject merged)
    {
        GenericSatisfyOnce_GoalChecker(HealDeadLandWithMatch);
        Count(GameActionTypeID.MatchOnDeadLand, merged);
    }

    /// <summary>Shows on the HUD what has changed.</summary>
    public static void UpdateMainPanelUI()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.DailyTaskBtn.CheckStats();
    }

    /// <summary>The publisher hears which tasks are done, and how many of them in a day.</summary>
    public static void DailyTaskTrackEvent(DailyTask claimed)
    {
        QVAnalyticsHelper.FirebaseTrackEvent($"dailytask_taskreward_claim{DailyTasks.Count(static task => task.Receive)}");
        QVAnalyticsHelper.FirebaseTrackEvent($"dailytask_finish_task{claimed.Data.TaskID + 1}");
    }

    static DailyTaskData Load()
    {
        var data = DataAsset.Load<DailyTaskData>();
        if (data is null) EngineLog.Error("每日任务 asset文件丢失！");
        else Check(data);
        foreach (var group in data?.DailyTaskDataGroups ?? [])
            for (int i = 0; i < group.DailyTaskDataItems.Count; i++) group.DailyTaskDataItems[i].TaskID = i;
        return data ?? new();
    }

    /// <summary>The list that was chosen last, wherever it stands by now. Older saves only know its place.</summary>
    /// <returns>-1 where there is none.</returns>
    static int FindChosen(List<DailyTaskDataGroup> groups)
    {
        string name = Prefs.GetString(Consts.DT_TaskGroupName);
        int place = Prefs.GetInt(Consts.DT_TaskGroupIndex, -1);
        return name != "" ? groups.FindIndex(group => group.Name == name) : place < groups.Count ? place : -1;
    }

    /// <summary>The rest of it works all the same.</summary>
    static void Check(DailyTaskData data)
    {
        if (data.DailyTaskDataGroups.Count == 0) EngineLog.Error("每日任务 任务组丢失！");
        if (data.DailyTaskDataGroups.Exists(static group => group.DailyTaskDataItems.Count == 0)) EngineLog.Error("每日任务 任务组中任务条目丢失！");
        if ((data.DayReward.Length, data.DayCount.Length) != (Chests, Chests)) EngineLog.Error("每日任务 5个宝箱配置错误！");
    }

    static void Listen()
    {
        GameActionHandler.OnAction += Count;
        GameActionHandler.OnCount += static (deed, count) =>
        {
            TaskType? type = deed switch
            {
                Diamond => TaskType.Diamond,
                Win => TaskType.PlayLevel,
                Watch => TaskType.WatchVideo,
                Buy => TaskType.BuyItem,
                _ => null,
            };
            if (type is { } it) GenericSatisfyOnce_GoalChecker(it, count);
            else GenericSatisfyOnce_GoalChecker(deed);
        };
        GameActionHandler.OnGain += static (deed, thing) => { if (deed == GameActionTypeID.MatchOnDeadLand) MatchOnDeadLand(thing); };
    }

    /// <summary>In levels there is so much to merge that only home counts for that.</summary>
    static void Count(GameActionTypeID deed, DrawnObject? thing)
    {
        if (Game.InAHomeArea || deed is not (Create or Match or HarvestFrom)) Satisfy(task => task.Deed.IsDone(deed, thing));
    }

    static void Satisfy(Func<DailyTaskDataItem, bool> isMeant, int count = 1)
    {
        if (!IsOpen) return;
        foreach (var task in DailyTasks)
            if (isMeant(task.Data)) task.SatisfyOnce(count);
    }
}
