/*
 * Keeps how much working time a worker has left, as a record with a single key and field.
 */
using static Corvalis.Brambleton.SyncData_WorkerObject;

namespace Corvalis.Brambleton;

public static class SyncData_WorkerObject
{
    public enum Keys
    {
        /// <summary>
        /// Number 0 in the text form; further keys go after it.
        /// </summary>
        WorkingTimeLeft,
    }
}

/// <summary>A worker of the island who helps for a while.</summary>
public sealed class SaveData_WorkerObject : SaveRecord<SaveData_WorkerObject>
{
    public int m_workingTimeLeft;

    protected override RecordTable<SaveData_WorkerObject> Table => _table;

    static readonly RecordTable<SaveData_WorkerObject> _table = new RecordTable<SaveData_WorkerObject>(format: 2)
        .Field(Keys.WorkingTimeLeft, r => ref r.m_workingTimeLeft);
}
