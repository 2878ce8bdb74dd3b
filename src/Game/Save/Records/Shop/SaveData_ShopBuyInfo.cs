/*
 * Pairs a saveID with the time of the last purchase; the shop record lists these entries by that
 * ID.
 */
using static Corvalis.Brambleton.SyncData_ShopBuyInfo;

namespace Corvalis.Brambleton;

public static class SyncData_ShopBuyInfo
{
    public enum Keys
    {
        saveID, lastBuyTime,
    }
}

/// <summary>When a pack was last bought for money.</summary>
public sealed class SaveData_ShopBuyInfo : SaveRecord<SaveData_ShopBuyInfo>
{
    public string? saveID;
    /// <summary>
    /// Goes through FieldForms.Ticks, like the times of the daily pass, unlike the bare long of the
    /// chest.
    /// </summary>
    public DateTime lastBuyTime;

    protected override RecordTable<SaveData_ShopBuyInfo> Table => _table;

    static readonly RecordTable<SaveData_ShopBuyInfo> _table = new RecordTable<SaveData_ShopBuyInfo>(format: 2)
        .Field(Keys.saveID, r => ref r.saveID)
        .Field(Keys.lastBuyTime, r => ref r.lastBuyTime, FieldForms.Ticks);
}
