/*
 * Keeps when a building's appointment finishes, its source count and whether it uses a worker,
 * through a table that binds the three keys to their fields.
 */
using static Corvalis.Brambleton.SyncData_BuildObject;

namespace Corvalis.Brambleton;

public static class SyncData_BuildObject
{
    public enum Keys
    {
        /// <summary>
        /// Saved by number, from 0 to 2, so a new key belongs at the end and the order must stay.
        /// </summary>
        BuildAppointmentFinishTime, CurentSourceCount, IsUseWorker,
    }
}

/// <summary>A building of the island.</summary>
public sealed class SaveData_BuildObject : SaveRecord<SaveData_BuildObject>
{
    public ulong m_buildAppointmentFinishTime;
    public int m_curentSourceCount;
    public bool m_isUseWorker;

    protected override RecordTable<SaveData_BuildObject> Table => _table;

    static readonly RecordTable<SaveData_BuildObject> _table = new RecordTable<SaveData_BuildObject>(format: 2)
        .Field(Keys.BuildAppointmentFinishTime, r => ref r.m_buildAppointmentFinishTime)
        .Field(Keys.CurentSourceCount, r => ref r.m_curentSourceCount)
        .Field(Keys.IsUseWorker, r => ref r.m_isUseWorker);
}
