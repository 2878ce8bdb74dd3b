/*
 * Keeps the state of the daily quest and of its reward pass. The details of a quest are saved just
 * when one is active, and the fields of the pass go into the text form alone. Import first lets
 * the base class fill the fields from the tree, then turns an old refresh time into ticks if the
 * marker for ticks is missing. Saving writes that marker, so a time is converted once.
 */
using static Corvalis.Brambleton.SyncData_DailyQuest;

namespace Corvalis.Brambleton;

public static class SyncData_DailyQuest
{
    public enum Keys
    {
        /// <summary>
        /// The two markers are -2 and -1, which leaves 0 for NumOfTimesPlayerEnteredCamp and ends
        /// at 23 for LastRewardGroupCount. New keys go at the end.
        /// </summary>
        RefreshTimeIsTicks = -2, SecondFormat, NumOfTimesPlayerEnteredCamp, NumOfQuestsCompleted, IsEnabled, HasFeature,
        PlayerHasLookedAtQuest, LastRefreshTime, PreviousQuestId, HasActiveQuest, QuestId, QuestTextKey, RequestedItemId,
        RequestedItemCount, CollectedItemCount, RewardedItemId, RewardItemCount, BonusChance, BonusItemId, BonusItemCount, IsBuyVip,
        FinishedRewardCount, LastBPRefreshTime, VipRewardGroupIndex, RewardStatus, LastRewardGroupCount,
    }
}

/// <summary>What somebody asks of the player today, and the pass that goes with it.</summary>
public sealed class SaveData_DailyQuest : SaveRecord<SaveData_DailyQuest>
{
    public int numOfTimesPlayerEnteredCamp;
    public int numOfQuestsCompleted;
    public bool isEnabled;
    public bool hasFeature;
    public bool playerHasLookedAtQuest;
    /// <summary>
    /// In ticks once loaded; text saves without the marker hold a file time instead.
    /// </summary>
    public long lastRefreshTime;
    public string? previousQuestId;
    public bool hasActiveQuest;
    public string? questId;
    public string? questTextKey;
    public string? requestedItemId;
    public int requestedItemCount;
    public int collectedItemCount;
    public string? rewardedItemId;
    public int rewardItemCount;
    public float bonusChance;
    public string? bonusItemId;
    public int bonusItemCount;
    public bool IsBuyVip;
    public int FinishedRewardCount;
    public long LastBPRefreshTime;
    /// <summary>
    /// Starts at -1, not 0, since 0 is itself an index.
    /// </summary>
    public int VipRewardGroupIndex = -1;
    public string? RewardStatus;
    public int LastRewardGroupCount;

    protected override RecordTable<SaveData_DailyQuest> Table => _table;

    /// <summary>
    /// The order is that of the compact form. HasActiveQuest has to come before the OnlyIf part,
    /// because on loading the condition looks at the flag just read; the other way round, the ten
    /// quest fields would be skipped or read by a stale flag. Blank keeps the place of a number
    /// that no field holds: it writes 1 and reads past it.
    /// </summary>
    static readonly RecordTable<SaveData_DailyQuest> _table = new RecordTable<SaveData_DailyQuest>(format: 1)
        .Marker(Keys.RefreshTimeIsTicks, 1)
        .Marker(Keys.SecondFormat, 1)
        .Blank(since: 1, writer => writer.Write(1), reader => reader.ReadInt32())
        .Field(Keys.NumOfTimesPlayerEnteredCamp, r => ref r.numOfTimesPlayerEnteredCamp)
        .Field(Keys.NumOfQuestsCompleted, r => ref r.numOfQuestsCompleted)
        .Field(Keys.IsEnabled, r => ref r.isEnabled)
        .Field(Keys.HasFeature, r => ref r.hasFeature)
        .Field(Keys.PlayerHasLookedAtQuest, r => ref r.playerHasLookedAtQuest)
        .Field(Keys.LastRefreshTime, r => ref r.lastRefreshTime)
        .Field(Keys.PreviousQuestId, r => ref r.previousQuestId)
        .Field(Keys.HasActiveQuest, r => ref r.hasActiveQuest)
        .OnlyIf(r => r.hasActiveQuest, part => part
            .Field(Keys.QuestId, r => ref r.questId)
            .Field(Keys.QuestTextKey, r => ref r.questTextKey)
            .Field(Keys.RequestedItemId, r => ref r.requestedItemId)
            .Field(Keys.RequestedItemCount, r => ref r.requestedItemCount)
            .Field(Keys.CollectedItemCount, r => ref r.collectedItemCount)
            .Field(Keys.RewardedItemId, r => ref r.rewardedItemId)
            .Field(Keys.RewardItemCount, r => ref r.rewardItemCount)
            .Field(Keys.BonusChance, r => ref r.bonusChance)
            .Field(Keys.BonusItemId, r => ref r.bonusItemId)
            .Field(Keys.BonusItemCount, r => ref r.bonusItemCount))
        .Field(Keys.IsBuyVip, r => ref r.IsBuyVip, since: TextOnly)
        .Field(Keys.FinishedRewardCount, r => ref r.FinishedRewardCount, since: TextOnly)
        .Field(Keys.LastBPRefreshTime, r => ref r.LastBPRefreshTime, since: TextOnly)
        .Field(Keys.VipRewardGroupIndex, r => ref r.VipRewardGroupIndex, since: TextOnly)
        .Field(Keys.RewardStatus, r => ref r.RewardStatus, since: TextOnly)
        .Field(Keys.LastRewardGroupCount, r => ref r.LastRewardGroupCount, since: TextOnly);

    /// <summary>Before there was a marker, the time was counted from 1601.</summary>
    public override void Import(QVSyncObject tree)
    {
        // Has to come first, as it sets the lastRefreshTime that is converted below.
        base.Import(tree);
        if (tree.ContainsKey((int)Keys.RefreshTimeIsTicks)) return;
        // FromFileTime throws on a negative number or one past the last date, so a damaged time is
        // pulled into range: -5 becomes 0.
        long fileTime = Math.Clamp(lastRefreshTime, 0, DateTime.MaxValue.ToFileTimeUtc());
        // Both count in steps of 100 nanoseconds, but ticks start at the year 1. A file time of 0
        // becomes 504911232000000000, shifted by the local time zone, as FromFileTime gives local
        // time.
        lastRefreshTime = DateTime.FromFileTime(fileTime).Ticks;
    }
}
