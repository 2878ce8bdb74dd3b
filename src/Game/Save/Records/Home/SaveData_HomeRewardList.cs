/*
 * Keeps the rewards that are held back until the player returns home, as one list of reward
 * records.
 */
using static Corvalis.Brambleton.SyncData_HomeRewardList;

namespace Corvalis.Brambleton;

public static class SyncData_HomeRewardList
{
    public enum Keys
    {
        PanelDelayBringHomeList,
    }
}

/// <summary>Rewards that wait until the player is back home.</summary>
public sealed class SaveData_HomeRewardList : SaveRecord<SaveData_HomeRewardList>
{
    public List<SaveData_RewardItem>? m_panelDelayBringHomeList = [];

    protected override RecordTable<SaveData_HomeRewardList> Table => _table;

    /// <summary>
    /// No key function is passed for the entries, in contrast to the list in SaveData_BringHome.
    /// </summary>
    static readonly RecordTable<SaveData_HomeRewardList> _table = new RecordTable<SaveData_HomeRewardList>(format: 30)
        .List(Keys.PanelDelayBringHomeList, r => ref r.m_panelDelayBringHomeList);
}
