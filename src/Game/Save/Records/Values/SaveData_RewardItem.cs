/*
 * Keeps one reward as a prefab name, a number and the RewardFromType it came with, tied to their
 * keys by one static table.
 */
using static Corvalis.Brambleton.SyncData_RewardItem;

namespace Corvalis.Brambleton;

public static class SyncData_RewardItem
{
    public enum Keys
    {
        PrefabName, Num, RewardFromType,
    }
}

/// <summary>One reward.</summary>
public sealed class SaveData_RewardItem : SaveRecord<SaveData_RewardItem>
{
    public string? m_prefabName;
    public int m_num;
    public RewardFromType rewardFromType;

    protected override RecordTable<SaveData_RewardItem> Table => _table;

    /// <summary>
    /// RewardFromType is saved as a number, so renumbering its members would change the meaning of
    /// saved rewards.
    /// </summary>
    static readonly RecordTable<SaveData_RewardItem> _table = new RecordTable<SaveData_RewardItem>(format: 31)
        .Field(Keys.PrefabName, r => ref r.m_prefabName)
        .Field(Keys.Num, r => ref r.m_num)
        .Field(Keys.RewardFromType, r => ref r.rewardFromType, FieldForms.Number<RewardFromType>());
}
