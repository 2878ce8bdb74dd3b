/*
 * Keeps one timed offer with its prefab, its limit and the purchases so far; the shop record lists
 * these entries by m_timedShopId.
 */
using static Corvalis.Brambleton.SyncData_TimedShopEntry;

namespace Corvalis.Brambleton;

public static class SyncData_TimedShopEntry
{
    public enum Keys
    {
        TimedShopId, PrefabId, SaleLimit, TimesPurchased,
    }
}

/// <summary>An offer of the day.</summary>
public sealed class SaveData_TimedShopEntry : SaveRecord<SaveData_TimedShopEntry>
{
    public string? m_timedShopId;
    public string? m_prefabId;
    /// <summary>
    /// Only stored beside m_timesPurchased: nothing here stops the count from passing the limit, so
    /// that check belongs to the caller.
    /// </summary>
    public int m_saleLimit;
    public int m_timesPurchased;

    protected override RecordTable<SaveData_TimedShopEntry> Table => _table;

    static readonly RecordTable<SaveData_TimedShopEntry> _table = new RecordTable<SaveData_TimedShopEntry>(format: 1)
        .Field(Keys.TimedShopId, r => ref r.m_timedShopId)
        .Field(Keys.PrefabId, r => ref r.m_prefabId)
        .Field(Keys.SaleLimit, r => ref r.m_saleLimit)
        .Field(Keys.TimesPurchased, r => ref r.m_timesPurchased);
}
