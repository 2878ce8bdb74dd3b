/*
 * Keeps a won chest's prefab name, the start of its unlocking and whether that has begun, through
 * one static table that pairs keys with fields.
 */
using static Corvalis.Brambleton.SyncData_VictoryChest;

namespace Corvalis.Brambleton;

public static class SyncData_VictoryChest
{
    public enum Keys
    {
        ChestPrefabName, TimeUnlockStarted, HasStartedUnlocking,
    }
}

/// <summary>A chest that was won, and opens after a while.</summary>
public sealed class SaveData_VictoryChest : SaveRecord<SaveData_VictoryChest>
{
    public string? m_chestPrefabName;
    /// <summary>
    /// A bare number: the table gives it no FieldForms.Ticks, as the DateTime fields of other
    /// records have, so readers and writers must agree on its unit.
    /// </summary>
    public long m_timeUnlockStarted;
    public bool m_hasStartedUnlocking;

    protected override RecordTable<SaveData_VictoryChest> Table => _table;

    static readonly RecordTable<SaveData_VictoryChest> _table = new RecordTable<SaveData_VictoryChest>(format: 1)
        .Field(Keys.ChestPrefabName, r => ref r.m_chestPrefabName)
        .Field(Keys.TimeUnlockStarted, r => ref r.m_timeUnlockStarted)
        .Field(Keys.HasStartedUnlocking, r => ref r.m_hasStartedUnlocking);
}
