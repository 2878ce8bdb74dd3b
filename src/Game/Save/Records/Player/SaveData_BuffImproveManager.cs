/*
 * Keeps the list of buffs as one record, with each buff saved as a record of its own.
 */
using static Corvalis.Brambleton.SyncData_BuffImproveManager;

namespace Corvalis.Brambleton;

public static class SyncData_BuffImproveManager
{
    public enum Keys
    {
        BuffList,
    }
}

/// <summary>All that helps the creatures just now.</summary>
public sealed class SaveData_BuffImproveManager : SaveRecord<SaveData_BuffImproveManager>
{
    /// <summary>
    /// Starts as an empty list, which is what a compact record from before format 21 leaves in
    /// place.
    /// </summary>
    public List<SaveData_BuffImprove>? m_buffList = [];

    protected override RecordTable<SaveData_BuffImproveManager> Table => _table;

    static readonly RecordTable<SaveData_BuffImproveManager> _table = new RecordTable<SaveData_BuffImproveManager>(format: 21)
        .List(Keys.BuffList, r => ref r.m_buffList, since: 21);
}
