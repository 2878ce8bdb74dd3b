/*
 * Saves the state of the wishes, as a root record with a list of small records that each name a
 * wish by taskID and carry three marks. As with the chapters, a static table ties each key to its
 * field by reference and is handed to the base through Table.
 */
namespace Corvalis.Brambleton;

public static class SyncData_BabyTask_TaskData
{
    public enum Keys
    {
        taskDataList,
    }
}

public static class SyncData_BabyTask_TaskInfo
{
    public enum Keys
    {
        taskID, isUnlock, IsCollected, IsPlayOver,
    }
}

/// <summary>How far the player is with the little one's wishes.</summary>
public sealed class SaveData_BabyTask_TaskData : SaveRecord<SaveData_BabyTask_TaskData>
{
    /// <summary>
    /// Starts empty, but the type allows null, so a reader has to cope with both.
    /// </summary>
    public List<SaveData_BabyTask_TaskInfo>? taskDataList = [];

    protected override RecordTable<SaveData_BabyTask_TaskData> Table => _table;

    static readonly RecordTable<SaveData_BabyTask_TaskData> _table = new RecordTable<SaveData_BabyTask_TaskData>(format: 55)
        .List(SyncData_BabyTask_TaskData.Keys.taskDataList, r => ref r.taskDataList, since: 55);
}

public sealed class SaveData_BabyTask_TaskInfo : SaveRecord<SaveData_BabyTask_TaskInfo>
{
    /// <summary>
    /// Null in a new record until it is set, while the three marks below start as false.
    /// </summary>
    public string? taskID;
    public bool isUnlock;
    public bool IsCollected;
    public bool IsPlayOver;

    protected override RecordTable<SaveData_BabyTask_TaskInfo> Table => _table;

    static readonly RecordTable<SaveData_BabyTask_TaskInfo> _table = new RecordTable<SaveData_BabyTask_TaskInfo>(format: 44)
        .Field(SyncData_BabyTask_TaskInfo.Keys.taskID, r => ref r.taskID)
        .Field(SyncData_BabyTask_TaskInfo.Keys.isUnlock, r => ref r.isUnlock)
        .Field(SyncData_BabyTask_TaskInfo.Keys.IsCollected, r => ref r.IsCollected)
        .Field(SyncData_BabyTask_TaskInfo.Keys.IsPlayOver, r => ref r.IsPlayOver);
}
