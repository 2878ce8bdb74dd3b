/*
 * Counts the purchases of one limited offer and notes its last reset; the shop record lists these
 * entries by m_prefabId.
 */
using static Corvalis.Brambleton.SyncData_ShopLimitedItem;

namespace Corvalis.Brambleton;

public static class SyncData_ShopLimitedItem
{
    public enum Keys
    {
        PrefabId, TotalPurchased, lastResetTime,
    }
}

/// <summary>How often an offer with a limit was bought.</summary>
public sealed class SaveData_ShopLimitedItem : SaveRecord<SaveData_ShopLimitedItem>
{
    public string? m_prefabId;
    public int m_totalPurchased;
    public DateTime lastResetTime;

    protected override RecordTable<SaveData_ShopLimitedItem> Table => _table;

    /// <summary>
    /// lastResetTime began with format 2, and no Older step supplies a value for records of format
    /// 1, as the daily pass does.
    /// </summary>
    static readonly RecordTable<SaveData_ShopLimitedItem> _table = new RecordTable<SaveData_ShopLimitedItem>(format: 2)
        .Field(Keys.PrefabId, r => ref r.m_prefabId)
        .Field(Keys.TotalPurchased, r => ref r.m_totalPurchased)
        .Field(Keys.lastResetTime, r => ref r.lastResetTime, FieldForms.Ticks, since: 2);
}
