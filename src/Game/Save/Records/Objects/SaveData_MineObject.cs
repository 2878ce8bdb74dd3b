/*
 * Keeps a mine's loop and size indexes, its two times and whether it uses a worker, through a
 * table that binds the five keys to their fields for loading and saving.
 */
using static Corvalis.Brambleton.SyncData_MineObject;

namespace Corvalis.Brambleton;

public static class SyncData_MineObject
{
    public enum Keys
    {
        /// <summary>
        /// Text saves refer to these by number, LoopIndex 0 to IsUseWorker 4, so their order must
        /// not change.
        /// </summary>
        LoopIndex, SizeIndex, DelayToUpdateTimer, CollectTime, IsUseWorker,
    }
}

/// <summary>A mine of the island.</summary>
public sealed class SaveData_MineObject : SaveRecord<SaveData_MineObject>
{
    public int m_loopIndex;
    public int m_sizeIndex;
    public ulong m_delayToUpdateTimer;
    public ulong m_collectTime;
    public bool m_isUseWorker;

    protected override RecordTable<SaveData_MineObject> Table => _table;

    static readonly RecordTable<SaveData_MineObject> _table = new RecordTable<SaveData_MineObject>(format: 1)
        .Field(Keys.LoopIndex, r => ref r.m_loopIndex)
        .Field(Keys.SizeIndex, r => ref r.m_sizeIndex)
        .Field(Keys.DelayToUpdateTimer, r => ref r.m_delayToUpdateTimer)
        .Field(Keys.CollectTime, r => ref r.m_collectTime)
        .Field(Keys.IsUseWorker, r => ref r.m_isUseWorker);
}
