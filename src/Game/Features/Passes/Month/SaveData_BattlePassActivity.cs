/*
 * Holds the monthly pass as it is saved: BattlePassActivity fills a record from its state and
 * takes it back on loading, while the table ties each field to a key.
 */
using static Corvalis.Brambleton.SyncData_BattlePassActivity;

namespace Corvalis.Brambleton;

public static class SyncData_BattlePassActivity
{
    public enum Keys
    {
        CurentLevel, CurentScore, ReceiveNormal, ReceivePay, Monthly, IsPayGoldPass, NextLevelTimesDoneSoFar, PayGoldTime, ClearPayTime,
        VipLevel,
    }
}

/// <summary>How far the pass of the month is.</summary>
public sealed class SaveData_BattlePassActivity : SaveRecord<SaveData_BattlePassActivity>
{
    public int curentLevel;
    public int curentScore;
    /// <summary>
    /// Loading copies just the overlap with the new flags: 20 saved for 30 levels leave the last 10
    /// false, and null leaves all false.
    /// </summary>
    public List<bool>? receiveNormal;
    public List<bool>? receivePay;
    /// <summary>
    /// From 1 to 12; at 0, Initialize reads the current month's levels.
    /// </summary>
    public int monthly;
    public bool isPayGoldPass;
    /// <summary>
    /// Counts towards level curentLevel + 1. SetLevel zeroes the count, so loading restores it
    /// after the level.
    /// </summary>
    public int nextLevelTimesDoneSoFar;
    public SaveData_TimeStamp? payGoldTime;
    public SaveData_TimeStamp? clearPayTime;
    /// <summary>
    /// Loading clamps it to 1 to 12: 0 becomes 1.
    /// </summary>
    public int vipLevel = 1;

    protected override RecordTable<SaveData_BattlePassActivity> Table => _table;

    static readonly RecordTable<SaveData_BattlePassActivity> _table = new RecordTable<SaveData_BattlePassActivity>(format: 24)
        .Field(Keys.CurentLevel, r => ref r.curentLevel)
        .Field(Keys.CurentScore, r => ref r.curentScore)
        .Field(Keys.ReceiveNormal, r => ref r.receiveNormal, FieldForms.Flags)
        .Field(Keys.ReceivePay, r => ref r.receivePay, FieldForms.Flags)
        .Field(Keys.Monthly, r => ref r.monthly)
        .Field(Keys.IsPayGoldPass, r => ref r.isPayGoldPass)
        .Field(Keys.NextLevelTimesDoneSoFar, r => ref r.nextLevelTimesDoneSoFar)
        .Field(Keys.PayGoldTime, r => ref r.payGoldTime, since: 24)
        .Field(Keys.ClearPayTime, r => ref r.clearPayTime, since: 24)
        .Field(Keys.VipLevel, r => ref r.vipLevel, since: TextOnly);
}
