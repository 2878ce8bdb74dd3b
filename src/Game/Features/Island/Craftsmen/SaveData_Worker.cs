/*
 * Holds one craftsman as he is saved: Worker fills a record from its own fields or imports one and
 * builds a craftsman from it, and the shared table ties each key to its field.
 */
using static Corvalis.Brambleton.SyncData_Worker;

namespace Corvalis.Brambleton;

public static class SyncData_Worker
{
    public enum Keys
    {
        Name, TargetGuid, BusyTime,
    }
}

/// <summary>A craftsman of the island, and what he works on until when.</summary>
public sealed class SaveData_Worker : SaveRecord<SaveData_Worker>
{
    public string m_name = "";
    public ulong m_targetGuid;
    /// <summary>
    /// Taken from the craftsman's TimeStamp, and made into a new one on reading.
    /// </summary>
    public ulong m_busyTime;

    protected override RecordTable<SaveData_Worker> Table => _table;

    static readonly RecordTable<SaveData_Worker> _table = new RecordTable<SaveData_Worker>(format: 1)
        .Field(Keys.Name, r => ref r.m_name!)
        .Field(Keys.TargetGuid, r => ref r.m_targetGuid)
        .Field(Keys.BusyTime, r => ref r.m_busyTime);
}
