/*
 * Defines the saved form of the daily list: one record with the large chest's state, the small
 * chests, the tasks and two time stamps. OldDailyChestTask fills it in GetSaveDataObject and reads
 * it back in InitFromSaveData. Each record has a static table that ties its keys to its fields, so
 * a new field needs a key, a table entry and a place in both of those directions.
 */
namespace Corvalis.Brambleton;

public static class SyncData_DailyChestTask
{
    /// <summary>
    /// Spelling can differ from the field, as with mGoals and m_goals; only the table links the
    /// two.
    /// </summary>
    public enum Keys
    {
        chestIndex, chestScore, dailyChestList, mGoals, taskStamp, freeStamp,
    }
}

public static class SyncData_DailyChest
{
    public enum Keys
    {
        prefabName, receive, stamp,
    }
}

public static class SyncData_DailyTask
{
    public enum Keys
    {
        taskId, nowValue, complete, randomReward,
    }
}

/// <summary>The first list of the day, with its chests. It is still read.</summary>
public sealed class SaveData_DailyChestTask : SaveRecord<SaveData_DailyChestTask>
{
    /// <summary>
    /// The times value of the current large chest, or -1 if the sheet gave none.
    /// </summary>
    public int chestIndex;
    public int chestScore;
    /// <summary>
    /// Null is read as an empty list, and an empty list makes UpdateData start a new day.
    /// </summary>
    public List<SaveData_DailyChest>? dailyChestList = [];
    public List<SaveData_DailyTask>? m_goals = [];

    /// <summary>When the tasks were new.</summary>
    public SaveData_TimeStamp? taskStamp;

    /// <summary>When one of them was last exchanged for nothing.</summary>
    public SaveData_TimeStamp? freeStamp;

    protected override RecordTable<SaveData_DailyChestTask> Table => _table;

    /// <summary>
    /// Goals are also given their taskID as a selector. NextTask allows one task per chain, which
    /// keeps those IDs distinct.
    /// </summary>
    static readonly RecordTable<SaveData_DailyChestTask> _table = new RecordTable<SaveData_DailyChestTask>(format: 26)
        .Field(SyncData_DailyChestTask.Keys.chestIndex, r => ref r.chestIndex, since: 26)
        .Field(SyncData_DailyChestTask.Keys.chestScore, r => ref r.chestScore, since: 26)
        .List(SyncData_DailyChestTask.Keys.dailyChestList, r => ref r.dailyChestList, since: 26)
        .List(SyncData_DailyChestTask.Keys.mGoals, r => ref r.m_goals, static task => task.taskID, since: 26)
        .Field(SyncData_DailyChestTask.Keys.taskStamp, r => ref r.taskStamp, since: 26)
        .Field(SyncData_DailyChestTask.Keys.freeStamp, r => ref r.freeStamp, since: 26);
}

public sealed class SaveData_DailyChest : SaveRecord<SaveData_DailyChest>
{
    /// <summary>
    /// Written but not read back by OldDailyChest.
    /// </summary>
    public string? prefabName;
    public bool receive;
    /// <summary>
    /// If null, the chest takes the time of loading and can be opened once its turn comes.
    /// </summary>
    public SaveData_TimeStamp? stamp;

    protected override RecordTable<SaveData_DailyChest> Table => _table;

    static readonly RecordTable<SaveData_DailyChest> _table = new RecordTable<SaveData_DailyChest>(format: 24)
        .Field(SyncData_DailyChest.Keys.prefabName, r => ref r.prefabName, since: 24)
        .Field(SyncData_DailyChest.Keys.receive, r => ref r.receive, since: 24)
        .Field(SyncData_DailyChest.Keys.stamp, r => ref r.stamp, since: 24);
}

public sealed class SaveData_DailyTask : SaveRecord<SaveData_DailyTask>
{
    public string? taskID;
    public int nowValue;
    /// <summary>
    /// Not used on loading: OldDailyTask works it out again from nowValue and the sheet's count.
    /// </summary>
    public bool complete;
    /// <summary>
    /// Saved so that a restart doesn't draw another reward for the same task.
    /// </summary>
    public CurrencyID randomReward;

    protected override RecordTable<SaveData_DailyTask> Table => _table;

    static readonly RecordTable<SaveData_DailyTask> _table = new RecordTable<SaveData_DailyTask>(format: 25)
        .Field(SyncData_DailyTask.Keys.taskId, r => ref r.taskID, since: 25)
        .Field(SyncData_DailyTask.Keys.nowValue, r => ref r.nowValue, since: 25)
        .Field(SyncData_DailyTask.Keys.complete, r => ref r.complete, since: 25)
        .Field(SyncData_DailyTask.Keys.randomReward, r => ref r.randomReward, FieldForms.Name<CurrencyID>(), since: 25);
}
