/*
 * Describes how the progress of event and festival prizes is saved: one record for each step, and
 * a list record that holds the steps with the data of the whole event. The generic bases own the
 * fields, and their Declare methods tie each field to a key. Each sealed class calls Declare once
 * for a static table and returns it from Table, so events and festivals share a form but not a
 * type. A new field needs a key and a line in Declare as well.
 */
using static Corvalis.Brambleton.SyncData_EventLevelScoreReward;

namespace Corvalis.Brambleton;

public static class SyncData_EventLevelScoreReward
{
    /// <summary>
    /// The using at the top makes these the plain Keys of this file, so the list's keys have to be
    /// written with their class.
    /// </summary>
    public enum Keys
    {
        LocalID, IsCompleted, RewardReceivedTimes, WatchVideoTimes, WatchVideoSecTime, RewardReceivedPayTimes, HasTiped,
    }
}

public static class SyncData_EventLevelScoreRewardList
{
    public enum Keys
    {
        RewardList, IsPayVip, EventLevelId, EventEndSecTime,
    }
}

/// <summary>What a step of an event's points has paid. Festivals keep theirs apart, in the same form.</summary>
public abstract class SaveData_LevelScoreReward<R> : TextOnlyRecord<R> where R : SaveData_LevelScoreReward<R>, new()
{
    /// <summary>
    /// Identifies the step within its list, where Declare passes it as the key of each entry.
    /// </summary>
    public string? rewardId;
    public bool isCompleted;
    public int rewardReceivedTimes;
    public int watchVideoTimes;

    /// <summary>When the last film was seen, in the server's seconds.</summary>
    public string? watchVideoSecTime = "0";

    /// <summary>
    /// Counted apart from rewardReceivedTimes, since a step has a free and a paid side. In
    /// EventLevelScoreReward either one above 0 makes the step received.
    /// </summary>
    public int rewardReceivedPayTimes;
    public bool hasTiped;

    /// <summary>
    /// Builds a new table at each call, which is why the subclasses keep the result in a static
    /// field. The lambdas return references, so one entry serves for both reading and writing its
    /// field.
    /// </summary>
    protected static RecordTable<R> Declare() => new RecordTable<R>(format: 1)
        .Field(Keys.LocalID, r => ref r.rewardId)
        .Field(Keys.IsCompleted, r => ref r.isCompleted)
        .Field(Keys.RewardReceivedTimes, r => ref r.rewardReceivedTimes)
        .Field(Keys.WatchVideoTimes, r => ref r.watchVideoTimes)
        .Field(Keys.WatchVideoSecTime, r => ref r.watchVideoSecTime)
        .Field(Keys.RewardReceivedPayTimes, r => ref r.rewardReceivedPayTimes)
        .Field(Keys.HasTiped, r => ref r.hasTiped);
}

public sealed class SaveData_EventLevelScoreReward : SaveData_LevelScoreReward<SaveData_EventLevelScoreReward>
{
    protected override RecordTable<SaveData_EventLevelScoreReward> Table => _table;

    static readonly RecordTable<SaveData_EventLevelScoreReward> _table = Declare();
}

public sealed class SaveData_FestivalLevelScoreReward : SaveData_LevelScoreReward<SaveData_FestivalLevelScoreReward>
{
    protected override RecordTable<SaveData_FestivalLevelScoreReward> Table => _table;

    static readonly RecordTable<SaveData_FestivalLevelScoreReward> _table = Declare();
}

/// <summary>All steps of the event that was played last.</summary>
public abstract class SaveData_LevelScoreRewardList<R, S> : TextOnlyRecord<R>
    where R : SaveData_LevelScoreRewardList<R, S>, new()
    where S : SaveData_LevelScoreReward<S>, new()
{
    /// <summary>
    /// S ties the list to its own kind of step: an event's list can't hold a festival's steps.
    /// </summary>
    public List<S>? rewardDataList = [];
    public bool isPayVip;
    public string? eventLevelId;
    public int eventEndSecTime;

    protected static RecordTable<R> Declare() => new RecordTable<R>(format: 1)
        .List(SyncData_EventLevelScoreRewardList.Keys.RewardList, r => ref r.rewardDataList, static reward => reward.rewardId)
        .Field(SyncData_EventLevelScoreRewardList.Keys.IsPayVip, r => ref r.isPayVip)
        .Field(SyncData_EventLevelScoreRewardList.Keys.EventLevelId, r => ref r.eventLevelId)
        .Field(SyncData_EventLevelScoreRewardList.Keys.EventEndSecTime, r => ref r.eventEndSecTime);
}

public sealed class SaveData_EventLevelScoreRewardList : SaveData_LevelScoreRewardList<SaveData_EventLevelScoreRewardList, SaveData_EventLevelScoreReward>
{
    protected override RecordTable<SaveData_EventLevelScoreRewardList> Table => _table;

    static readonly RecordTable<SaveData_EventLevelScoreRewardList> _table = Declare();
}

public sealed class SaveData_FestivalLevelScoreRewardList
    : SaveData_LevelScoreRewardList<SaveData_FestivalLevelScoreRewardList, SaveData_FestivalLevelScoreReward>
{
    protected override RecordTable<SaveData_FestivalLevelScoreRewardList> Table => _table;

    static readonly RecordTable<SaveData_FestivalLevelScoreRewardList> _table = Declare();
}
