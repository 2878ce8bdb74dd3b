namespace Corvalis.Brambleton.Activity;

/// <summary>The first list of the day: its tasks pay money, and points towards a large chest; three small ones open by the clock.
/// The game has another list today. This one only begins from the developer console.</summary>
public sealed class OldDailyChestTask
{
    public const int DailyTaskCount = 6, CostBuyTask = 25;

    const int NewTasksADay = 3, SecondsBetweenChests = 4 * 3600, CostOfReplacement = 10;

    /// <summary>The template of the small ones.</summary>
    public const string SmallChest = "Treasure_Chest";

    int chestIndex = -1;
    TimeStamp taskStamp = TimeStamp.Current;

    /// <summary>When a task was last exchanged for nothing.</summary>
    TimeStamp freeStamp = new(-TimeStamp.k_SECONDS_IN_DAY);

    OldDailyChestTask()
    {
        if (QVSaveLoad.LoadDailyActivity() is { } saved) InitFromSaveData(saved);
        UpdateData();
        GameActionHandler.OnAction += Count;
    }

    /// <summary>Null until it begins.</summary>
    public static OldDailyChestTask? Instance { get; private set; }

    public static bool IsOpen => Instance is not null;

    /// <summary>The large one that the player works for.</summary>
    public OldDailyChestData? chestData { get; private set; }

    public int chestScore { get; private set; }
    public List<OldDailyChest> dailyChestList { get; private set; } = [];
    public List<OldDailyTask> dailyTaskList { get; private set; } = [];

    /// <summary>The small one whose turn it is; -1 when all are open.</summary>
    public int CurrentChest => dailyChestList.FindIndex(static chest => !chest.Receive);

    public bool IsReceiveBigChest => chestData is not null && chestScore >= chestData.conditionScore;

    public bool CanBuyTask => dailyTaskList.Count < DailyTaskCount;

    /// <summary>In dew. The first exchange of each day costs nothing.</summary>
    public int ReplaceCost => freeStamp.IsToday() ? CostOfReplacement : 0;

    public static void Initialize()
    {
        if (IsOpen) return;
        OldDailyChestData.LoadChestData();
        OldDailyTaskData.LoadTaskData();
        Instance = new();
    }

    /// <summary>The next one opens some hours later.</summary>
    public bool ReceiveDailyChest(int index, Widget shownAt) => RewardItemSystem.Claim(
        index == CurrentChest && dailyChestList[index].IsReceive, Chest(SmallChest), RewardFromType.Default, shownAt, mark: () =>
        {
            dailyChestList[index].Receive = true;
            if (index + 1 < dailyChestList.Count) dailyChestList[index + 1].stamp = new(SecondsBetweenChests);
            SaveData();
        });

    /// <summary>Points that are left over count for the next one.</summary>
    public bool ReceiveBigChest(Widget shownAt) => RewardItemSystem.Claim(
        IsReceiveBigChest, Chest(chestData?.chestName ?? ""), RewardFromType.Default, shownAt, mark: () =>
        {
            chestScore -= chestData!.conditionScore;
            chestData = OldDailyChestData.GetDataByNextTimes(chestIndex);
            chestIndex = chestData!.times;
            SaveData();
        });

    public bool ReceiveTask(OldDailyTask task) => Deal.Claim(
        task.Complete && dailyTaskList.Contains(task), give: () => Currencies.Credit(task.randomReward, task.Data.rewardList.GetValueOrDefault(task.randomReward)), mark: () =>
        {
            chestScore += task.Data.addScore;
            dailyTaskList.Remove(task);
            SaveData();
        });

    /// <summary>A chain gives no second task while its first one is open.</summary>
    public bool BuyNextTask()
    {
        if (!CanBuyTask) return false;
        if (!Currencies.CanAfford(CurrencyID.Premium, CostBuyTask))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return false;
        }
        return NextTask() is { } next && Deal.Buy(CurrencyID.Premium, CostBuyTask, EnumEconSpendType.BUY_ITEM, give: () =>
        {
            dailyTaskList.Add(next);
            SaveData();
        });
    }

    /// <summary>Exchanges a task that the player doesn't like for one of another chain.</summary>
    public bool ReplaceOtherTask(OldDailyTask task)
    {
        int price = ReplaceCost;
        if (!Currencies.CanAfford(CurrencyID.Premium, price))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return false;
        }
        int place = dailyTaskList.IndexOf(task);
        return place >= 0 && !task.Complete && NextTask() is { } next && Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM, give: () =>
        {
            dailyTaskList[place] = next;
            if (price == 0) freeStamp = TimeStamp.Current;
            SaveData();
        });
    }

    /// <summary>Seconds until new tasks come; 0 when there is no room for any.</summary>
    public static long GetTaskNextTime() => Instance is { CanBuyTask: true } ? (long)(Clock.UtcDate.Date.AddDays(1) - Clock.UtcDate).TotalSeconds : 0;

    public SaveData_DailyChestTask GetSaveDataObject() => new()
    {
        chestIndex = chestIndex,
        chestScore = chestScore,
        dailyChestList = [.. dailyChestList.Select(static chest => chest.GetSaveDataObject())],
        m_goals = [.. dailyTaskList.Select(static task => task.GetSaveDataObject())],
        taskStamp = taskStamp.GetSaveDataObject(),
        freeStamp = freeStamp.GetSaveDataObject(),
    };

    static RewardItemSystem.RewardGroup Chest(string name) => new() { groupData = { new(name, 1) } };

    /// <summary>What was saved of tasks that don't exist any more is left out.</summary>
    void InitFromSaveData(SaveData_DailyChestTask saved)
    {
        (chestIndex, chestScore) = (saved.chestIndex, saved.chestScore);
        dailyChestList = [.. (saved.dailyChestList ?? []).Select(static chest => new OldDailyChest(chest))];
        dailyTaskList = [.. (saved.m_goals ?? []).Where(static task => OldDailyTaskData.GoalIDDict.ContainsKey(task.taskID ?? "")).Select(static task => new OldDailyTask(task))];
        if (saved.taskStamp is { } stamp) taskStamp = new(stamp);
        if (saved.freeStamp is { } free) freeStamp = new(free);
    }

    /// <summary>A new day brings new chests, and fills the list up.</summary>
    void UpdateData()
    {
        bool isNewDay = dailyChestList.Count == 0 || taskStamp.ConvertUtcTime().Date < Clock.UtcDate.Date;
        chestData = OldDailyChestData.GetDataByTimes(chestIndex) ?? OldDailyChestData.All.FirstOrDefault();
        chestIndex = chestData?.times ?? -1;
        if (!isNewDay) return;
        dailyChestList = [new(), new(), new()];
        while (dailyTaskList.Count < NewTasksADay && NextTask() is { } next) dailyTaskList.Add(next);
        taskStamp = TimeStamp.Current;
        SaveData();
    }

    OldDailyTask? NextTask()
    {
        int stars = LevelDataManager.TotalLevelStarsEarned;
        var free = Enum.GetValues<TaskChainID>().Where(chain => !dailyTaskList.Exists(task => task.Data.ChainID == chain));
        var data = free.Select(chain => OldDailyTaskData.GetRandomGoalByChainID(chain, stars)).FirstOrDefault(static data => data is not null);
        return data is null ? null : new(data);
    }

    void Count(GameActionTypeID kind, DrawnObject? thing)
    {
        foreach (var task in dailyTaskList)
            if (task.Data.Deed.IsDone(kind, thing)) task.SatisfyOnce();
    }

    void SaveData() => QVSaveLoad.SaveDailyActivity(GetSaveDataObject());
}

/// <summary>One of the offered tasks.</summary>
public sealed class OldDailyTask(OldDailyTaskData data)
{
    public OldDailyTask(SaveData_DailyTask saved) : this(OldDailyTaskData.GoalIDDict[saved.taskID!]) =>
        (TimesDoneSoFar, randomReward) = (saved.nowValue, saved.randomReward);

    public OldDailyTaskData Data => data;

    public int TimesDoneSoFar { get; private set; }

    public bool Complete => TimesDoneSoFar >= data.TimesToComplete;

    /// <summary>Drawn when the task comes.</summary>
    public CurrencyID randomReward { get; } = data.RandomReward();

    public void SatisfyOnce()
    {
        if (!Complete) TimesDoneSoFar++;
    }

    public SaveData_DailyTask GetSaveDataObject() => new() { taskID = data.GoalID, nowValue = TimesDoneSoFar, complete = Complete, randomReward = randomReward };
}

/// <summary>One of the three small chests.</summary>
public sealed class OldDailyChest
{
    public OldDailyChest() { }

    public OldDailyChest(SaveData_DailyChest saved)
    {
        Receive = saved.receive;
        if (saved.stamp is { } time) stamp = new(time);
    }

    /// <summary>From when on it can be opened.</summary>
    public TimeStamp stamp { get; set; } = TimeStamp.Current;

    /// <summary>Whether it was.</summary>
    public bool Receive { get; set; }

    public bool IsReceive => !Receive && stamp <= TimeStamp.Current;

    public SaveData_DailyChest GetSaveDataObject() => new() { prefabName = OldDailyChestTask.SmallChest, receive = Receive, stamp = stamp.GetSaveDataObject() };
}
