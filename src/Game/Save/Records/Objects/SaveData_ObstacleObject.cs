/*
 * Keeps the clearing timer and current step of an obstacle, through a table that binds both keys
 * to their fields.
 */
using static Corvalis.Brambleton.SyncData_ObstacleObject;

namespace Corvalis.Brambleton;

public static class SyncData_ObstacleObject
{
    public enum Keys
    {
        /// <summary>
        /// CurIndex, number 1, is the key of m_curentIndex; renaming either is harmless to the
        /// save, swapping the keys is not.
        /// </summary>
        ClearTimer, CurIndex,
    }
}

/// <summary>Something on the island that is cleared away step by step.</summary>
public sealed class SaveData_ObstacleObject : SaveRecord<SaveData_ObstacleObject>
{
    public ulong m_clearTimer;
    public int m_curentIndex;

    protected override RecordTable<SaveData_ObstacleObject> Table => _table;

    static readonly RecordTable<SaveData_ObstacleObject> _table = new RecordTable<SaveData_ObstacleObject>(format: 1)
        .Field(Keys.ClearTimer, r => ref r.m_clearTimer)
        .Field(Keys.CurIndex, r => ref r.m_curentIndex);
}
