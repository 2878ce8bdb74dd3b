namespace Corvalis.Brambleton;

/// <summary>What the little one wishes for, one thing after the other. Each uncovers a piece of a picture.</summary>
[Listens(nameof(Listen))]
public static partial class BabyTaskSystem
{
    const string FirstTask = "1_1";

    static Dictionary<string, BabyTask_TaskData> _tasks = [];
    static Dictionary<int, BabyTask_ChapterData> _chapters = [];

    public static IReadOnlyDictionary<string, BabyTask_TaskData> taskDataDict => _tasks;

    public static IReadOnlyDictionary<int, BabyTask_ChapterData> chapterDataDict => _chapters;

    /// <summary>The first chapter that is open and not done; otherwise the last open one, and -1 before there is any.</summary>
    public static int CurrentChapterID { get; private set; } = -1;

    public static void InitSystem()
    {
        _chapters = BabyTask_ChapterData.Columns.ReadAll("BabyTask_Chapter").ToDictionary(static chapter => chapter.ChapterID);
        _tasks = BabyTask_TaskData.Columns.ReadAll("BabyTask_Task").ToDictionary(static task => task.taskID);
        foreach (var task in _tasks.Values)
            foreach (string next in task.unlockTaskIDList) _tasks[next].parentList.Add(task.taskID);
        LoadFromSaveData();
        Unlock();
        RefreshCurrentChapterID();
    }

    /// <summary>What the little one wishes for now, whether the player can bring it or not.</summary>
    public static List<BabyTask_TaskData> GetCurrentShowTaskData()
    {
        RefreshCurrentChapterID();
        return [.. TasksOf(CurrentChapterID).Where(static task => task is { IsUnlock: true, IsCollected: false })];
    }

    public static BabyTask_ChapterData? GetChapterData(int chapterID) => _chapters.GetValueOrDefault(chapterID);

    /// <summary>The player brings it: the home changes before his eyes. If it can't just now, it has changed when he looks next.</summary>
    public static void FinishTaskData(string taskID)
    {
        if (!_tasks.TryGetValue(taskID, out var task) || !task.IsCanReceive) return;
        bool isShown = BabyHomeKeeper.Exists && BabyHomeKeeper.Instance.UpadteHomeSparePart(taskID);
        if (!task.IsPlayOver)
        {
            task.IsPlayOver = true;
            SaveBabyTask();
        }
        if (!isShown) ShowBabyTaskSystem();
    }

    /// <summary>Settles what was brought: a piece of the picture can be seen, and the next wishes are there.</summary>
    /// <returns>Which piece; -1 if none is left.</returns>
    public static int Settle(BabyTask_TaskData task)
    {
        int piece = GetRandomUnlockPictureIndex(task.ChapterID);
        task.IsCollected = true;
        if (piece >= 0) _chapters[task.ChapterID].PictureUnlockArray[piece] = 1;
        Unlock();
        SaveBabyTask();
        return piece;
    }

    /// <summary>One of the pieces that are still covered.</summary>
    public static int GetRandomUnlockPictureIndex(int chapterID)
    {
        var picture = GetChapterData(chapterID)?.PictureUnlockArray ?? [];
        List<int> covered = [.. Enumerable.Range(0, picture.Length).Where(i => picture[i] == 0)];
        return covered.Count == 0 ? -1 : covered[Globals.RandomInt(0, covered.Count - 1)];
    }

    /// <summary>Gives what so many pieces pay, once.</summary>
    public static bool ClaimReward(BabyTask_ChapterData chapter, int pieces)
    {
        bool isDue = chapter.GetPictureUnlockCount() >= pieces && chapter.isCollectArray[pieces - 1] == 0;
        return Deal.Claim(isDue, Give, Mark);

        void Give()
        {
            foreach (var (type, amount) in chapter.rewardDict.GetValueOrDefault(pieces, []))
            {
                Currencies.Credit(type switch
                {
                    BabyTask_ChapterData.RewardType.Premium => CurrencyID.Premium,
                    BabyTask_ChapterData.RewardType.Stone => CurrencyID.Stone,
                    _ => CurrencyID.Emblems,
                }, amount);
                if (type == BabyTask_ChapterData.RewardType.Premium) LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Reward, amount);
            }
        }

        void Mark()
        {
            chapter.isCollectArray[pieces - 1] = 1;
            SaveBabyTask();
        }
    }

    static void Listen() => GameActionHandler.OnCount += static (deed, _) => { if (deed == GameActionTypeID.Afford) ShowOrHideBabyTaskPip(); };

    /// <summary>Says on the roof of its home that something can be brought, or that a film waits there.</summary>
    public static void ShowOrHideBabyTaskPip()
    {
        if (!BabyHomeKeeper.Exists) return;
        bool isOpen = LevelDataManager.TotalStarsEarned >= BabyHomeKeeper.StarsWanted && !UI_TutorManager.IsPending(TutorStep.Tip_BabyHome);
        BabyHomeKeeper.Instance.ShowNews(isOpen && CanBring(), isOpen && NurseryFilm.IsReady);
    }

    static bool CanBring()
    {
        foreach (var task in _tasks.Values)
            if (task.IsCanReceive) return true;
        return false;
    }

    public static void ShowBabyTaskSystem() => UIManager.Instance.OpenUIPanel(UIPanel_BabyTask.Path, UILayer.Normal);

    static IEnumerable<BabyTask_TaskData> TasksOf(int chapterID) => _tasks.Values.Where(task => task.ChapterID == chapterID);

    /// <summary>Whatever stands behind something that is done is open. Nothing is ever closed again.</summary>
    static void Unlock()
    {
        foreach (var task in _tasks.Values)
        {
            task.IsUnlock |= task.taskID == FirstTask || task.parentList.Exists(static parent => _tasks[parent] is { IsUnlock: true, IsCollected: true });
            if (task.IsUnlock) _chapters[task.ChapterID].IsUnlock = true;
        }
    }

    static void RefreshCurrentChapterID()
    {
        List<int> open = [.. _chapters.Values.Where(static chapter => chapter.IsUnlock).Select(static chapter => chapter.ChapterID).Order()];
        if (open.Count > 0) CurrentChapterID = open.Find(static id => TasksOf(id).Any(static task => !task.IsCollected)) is > 0 and var id ? id : open[^1];
    }
}
