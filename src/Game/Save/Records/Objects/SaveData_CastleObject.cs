/*
 * Keeps the castle's level, experience and two collecting times, through a table that binds the
 * four keys to their fields for loading and saving.
 */
using static Corvalis.Brambleton.SyncData_CastleObject;

namespace Corvalis.Brambleton;

public static class SyncData_CastleObject
{
    public enum Keys
    {
        /// <summary>
        /// The text form knows these by number, 0 to 3; reordering them would make older saves load
        /// a level as experience, say.
        /// </summary>
        CurentLevel, Exp, DelayToCollectTime, CollectTime,
    }
}

/// <summary>The castle of the island.</summary>
public sealed class SaveData_CastleObject : SaveRecord<SaveData_CastleObject>
{
    public int m_curentLevel;
    public int m_exp;
    public ulong m_delayToCollectTime;
    public ulong m_collectTime;

    protected override RecordTable<SaveData_CastleObject> Table => _table;

    static readonly RecordTable<SaveData_CastleObject> _table = new RecordTable<SaveData_CastleObject>(format: 1)
        .Field(Keys.CurentLevel, r => ref r.m_curentLevel)
        .Field(Keys.Exp, r => ref r.m_exp)
        .Field(Keys.DelayToCollectTime, r => ref r.m_delayToCollectTime)
        .Field(Keys.CollectTime, r => ref r.m_collectTime);
}
