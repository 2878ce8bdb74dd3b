namespace Corvalis.Brambleton;

/// <summary>Small tasks that show a newcomer around at home. They count as goals do, and each leads to another.</summary>
[Listens(nameof(Listen))]
public static partial class NewTutorTaskSystem
{
    const string WinMoreLevels = "CompleteLevel_02", WinHardLevel = "CompleteLevel_hard", GrowUp = "UpgradeDragonPower_03";

    static NewTutorTaskData? _data;
    static List<Goal>? _tasks;

    /// <summary>The player gets no more of them, but keeps those that he has. Home has no goals of its own before.</summary>
    public static bool IsFinished => !UI_TutorManager.HasFirstTasks;

    /// <summary>Whether he has ever had one.</summary>
    public static bool HasBegun => Prefs.HasKey(Consts.NTTS_LastTaskName);

    public static bool HasAnyTask => activeTasks.Count > 0;

    public static bool HasWonFirstLevel => HasWon(Consts.LEVEL_START_1);

    /// <summary>The next task waits until the first level was won.</summary>
    public static bool NotFinishedLevelOne
    {
        get => LocalDB.GetFlag(Consts.NTTS_NotFinishedLevelOne);
        set => LocalDB.SetFlag(Consts.NTTS_NotFinishedLevelOne, value);
    }

    /// <summary>A lesson waits until the fourth level was won.</summary>
    public static bool NotFinishedLevelFour
    {
        get => LocalDB.GetFlag(Consts.NTTS_NotFinishedLevelFour);
        set => LocalDB.SetFlag(Consts.NTTS_NotFinishedLevelFour, value);
    }

    /// <summary>Those that the player has; one that is done stays until he has its reward.</summary>
    public static List<Goal> activeTasks => _tasks ??= Restore();

    public static bool HasTaskRunning(string task) => Find(task) is not null;

    /// <summary>Null when there is no such task.</summary>
    public static NewTutorTaskDataItem? GetTaskDataByTaskName(string task)
    {
        _data ??= DataAsset.Load<NewTutorTaskData>();
        if (_data is null) EngineLog.Error("新手教学任务 asset文件丢失！");
        if (_data?.GetValueOrDefault(task) is not { } item) return null;
        item.TaskName = task;
        return item;
    }

    /// <summary>Gives the player tasks, unless he has them. Whoever has won the first levels already gets what follows on that.</summary>
    public static void AddNewTaskFromCoding(params ReadOnlySpan<string> tasks)
    {
        List<NewTutorTaskDataItem> items = [];
        foreach (string task in tasks)
        {
            bool isLate = task == WinMoreLevels && HasWon(Consts.LEVEL_START_4);
            if (isLate) GoOnAfter(task);
            else if (!HasTaskRunning(task) && GetTaskDataByTaskName(task) is { } item) items.Add(item);
        }
        if (items.Count > 0) ShowNewTaskPanel([.. items]);
    }

    /// <summary>Gives the player tasks. One by itself just stands on the list, as something new; a window tells him of several.</summary>
    /// <returns>Whether there is a window. His answer moves a lesson on.</returns>
    public static bool ShowNewTaskPanel(params ReadOnlySpan<NewTutorTaskDataItem> tasks)
    {
        if (IsFinished)
        {
            UI_TutorManager.GoNextTutor();
            return true;
        }
        List<Goal> added = [];
        foreach (var task in tasks)
        {
            if (HasTaskRunning(task.TaskName))
            {
                EngineLog.Error($"same TaskName reAdd check here -> {task.TaskName}");
                continue;
            }
            added.Add(task.CreateGoal(0));
            activeTasks.Add(added[^1]);
            TryShowTaskTip(task);
        }
        if (added.Count == 0) return false;
        bool isTold = added.Count > 1;
        Save();
        RefreshStrip();
        if (isTold) UIManager.Instance.OpenUIPanel(new UIPanelData_NewTask_Tutorial(added));
        GoalManager.DragonPowerChanged_Tutor();
        GoalManager.HaveHealedLandTotal_Tutor();
        CheckFirstLevel();
        CheckCompleteLevel02();
        CheckHardLevel();
        CheckGrownUp();
        return isTold;
    }

    /// <summary>Another town may have taken this one's place, and brings its own.</summary>
    internal static void ReadTasks() => _tasks = null;

    /// <summary>The player needn't do it any more, or has got its reward.</summary>
    public static void CodeRemoveTask(string task)
    {
        if (Find(task) is { } goal)
        {
            CloseTaskTip(goal);
            activeTasks.Remove(goal);
        }
        Save();
        RefreshStrip();
    }

    /// <summary>Whoever has come so far needs no tasks of this kind any more.</summary>
    public static void FinishAllNewTutorTask()
    {
        UI_TutorManager.HasFirstTasks = false;
        if (!HasAnyTask) _tasks = null; // those of another garden may have come with its preferences
        if (!HasAnyTask) return;
        activeTasks.Clear();
        Save();
        NotFinishedLevelOne = NotFinishedLevelFour = false;
        CloseAllTaskTip();
        RefreshStrip();
    }

    /// <summary>Shows those that the player has. Who did one elsewhere, or left before he took its reward, gets that now.</summary>
    public static void CheckAnyIncompleteTask()
    {
        CheckFirstLevel();
        CheckHardLevel();
        foreach (var task in activeTasks.ToArray())
        {
            if (!task.m_completed && GetTaskDataByTaskName(task.LocalID) is { } item) TryShowTaskTip(item);
            task.TryComplete_StarGoal_TutorTask();
        }
    }

    /// <summary>Shows and saves how far it is.</summary>
    public static void UpdateTaskProgress(Goal task)
    {
        Save();
        if (CommonUISystem.Exists) Hud.GoalContainer_Tutor.UpdateGoalInfo(task);
    }

    /// <summary>It is done. A great one is praised in a window. Any other says so on the list, where a tap takes what it pays; after a while, that comes by itself.</summary>
    public static void Settle(Goal task)
    {
        const float SecondsToTakeIt = 6;

        if (GetTaskDataByTaskName(task.LocalID) is { IsGreat: true }) Praise(task);
        else DelayInvoke.DelayDo(() => Turns.Ask(Moment.Free, () => Pay(task)), SecondsToTakeIt);
    }

    /// <summary>Until its turn comes, a tap on the list takes what it pays.</summary>
    static void Praise(Goal task) => Turns.Ask(new(Moment.Word, () => ShowTaskCompleted(task)) { Who = task, IsDue = () => activeTasks.Contains(task) });

    /// <summary>Praises the player for it. He may have its reward already.</summary>
    public static void ShowTaskCompleted(Goal task)
    {
        if (!activeTasks.Contains(task)) return;
        UIManager.Instance.OpenUIPanel(new UIPanelData_NewTask_Complete_Tutorial(task));
        CloseTaskTip(task);
    }

    /// <summary>Puts its reward before the player, as long as he has the task, and goes on with what follows.</summary>
    /// <returns>Whether he has got it now.</returns>
    public static bool Pay(Goal task)
    {
        if (!Game.InAHomeArea || !Deal.Claim(activeTasks.Contains(task), give: () => Give(task), mark: GoOn)) return false;
        Sounds.Play(static it => it.SFX_ShortCelebration_1);
        return true;

        void GoOn()
        {
            CodeRemoveTask(task.LocalID);
            GoOnAfter(task.LocalID); // nobody would bring the next one after a restart
        }
    }

    internal static List<RewardItemSystem.RewardID> RewardOf(Goal task) =>
        new RewardItemSystem.ParseRewardGroup().ParseData(task.RewardPrefabName, GroupLibUseType.NewTutorTask)?.groupData ?? [];

    static void Give(Goal task)
    {
        foreach (var prize in RewardOf(task)) new RewardItem(prize.name, prize.count, RewardFromType.NewTutorTask).Receive();
    }

    /// <summary>Counts the levels that were won already.</summary>
    public static void CheckCompleteLevel02()
    {
        int won = HasWon(Consts.LEVEL_START_4) ? 3 : HasWon(Consts.LEVEL_START_3) ? 2 : HasWon(Consts.LEVEL_START_2) ? 1 : 0;
        Find(WinMoreLevels)?.SetSatisfactionCount_Tutor(won);
    }

    /// <summary>He may have been on the hill before anybody sent him there.</summary>
    static void CheckFirstLevel()
    {
        if (HasWonFirstLevel) Find("CompleteLevel")?.SetSatisfactionCount_Tutor(1);
    }

    /// <summary>There may be no other level against the clock that he could still win, and without this task the rest of the game never opens.</summary>
    static void CheckHardLevel()
    {
        if (LevelDataManager.WasWon(Consts.LEVEL_START_4_CHALLENGE)) Find(WinHardLevel)?.SetSatisfactionCount_Tutor(1);
    }

    /// <summary>He has found out by himself that bramblings merge.</summary>
    static void CheckGrownUp()
    {
        if (Monster.Monsters.Exists(static it => it.HasCategory(CategoryID.Dragons) && !it.HasCategory(CategoryID.Lvl1Dragons))) Find(GrowUp)?.SetSatisfactionCount_Tutor(1);
    }

    static void RefreshStrip()
    {
        if (CommonUISystem.Exists) Hud.GoalContainer_Tutor.CheckStatus();
    }

    static Goal? Find(string task) => activeTasks.Find(goal => goal.LocalID == task);

    /// <param name="level">Some players get another form of it.</param>
    static bool HasWon(string level) => LevelDataManager.WasWon(LevelManager.FormOf(level));

    static void Listen()
    {
        GameActionHandler.OnAction += Count;
        GameActionHandler.OnCount += static (deed, _) =>
        {
            if (deed == GameActionTypeID.Win) CheckAnyIncompleteTask();
            bool isBought = deed is GameActionTypeID.UberShopCoin or GameActionTypeID.UberShopPremium;
            if (isBought || (deed == GameActionTypeID.HealLandCell && GoalManager.ProgressAllowed())) GoalManager.GenericSatisfyOnce_Tutor_GoalChecker(deed);
        };
    }

    /// <summary>Only what is done at home counts, and an egg is a brambling already.</summary>
    static void Count(GameActionTypeID kind, DrawnObject? thing)
    {
        if (!Game.InAHomeArea || !thing) return;
        for (int i = activeTasks.Count - 1; i >= 0; i--)
        {
            var task = activeTasks[i];
            if (task.m_completed || task.GoalType != kind) continue;
            bool isHatched = task.TargetCategory == CategoryID.Eggs && thing.CountedKind.HasCategory(CategoryID.Dragons);
            if (isHatched || new Deed(kind, task.PrefabName, task.TargetCategory).IsDone(kind, thing)) task.SatisfyOnceTutorTask();
        }
    }

    static void Save() =>
        Prefs.SetString(Consts.NTTS_LastTaskName, string.Join(';', activeTasks.Select(static task => $"{task.LocalID},{task.TimesDoneSoFar}")));

    /// <summary>What is saved of tasks that don't exist any more is left out. None of them is new any more.</summary>
    static List<Goal> Restore()
    {
        List<Goal> tasks = [];
        foreach (string saved in Prefs.GetString(Consts.NTTS_LastTaskName).Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (saved.Split(',') is [var name, var count] && GetTaskDataByTaskName(name) is { } item) tasks.Add(item.CreateGoal(UExt.Int32(count)));
        foreach (var task in tasks) task.EverViewed = true;
        return tasks;
    }
}
