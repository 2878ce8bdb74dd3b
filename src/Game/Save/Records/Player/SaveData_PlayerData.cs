/*
 * Holds the player's possessions, settings and progress, and defines how they are saved in both
 * forms. The text form goes by the numbers in Keys, the compact form by the order of the table,
 * and the two orders differ. Much of the table exists for older compact records: since tells from
 * which format a field is there, Retired reads past what was dropped, and Blank keeps the place of
 * data that has no field. The methods at the end write and skip such a blank block, and must agree
 * on its layout byte for byte.
 */
using static Corvalis.Brambleton.SyncData_Player;

namespace Corvalis.Brambleton;

public static class SyncData_Player
{
    public enum Keys
    {
        /// <summary>
        /// ShowingInfoBar is 0 and HasReceivedFreeTimeBoost 35; then the count jumps to 44 and runs
        /// to 65 for IslandEnergyTimestamp. Leave the gap from 36 to 43 alone: closing it would
        /// shift the keys behind it, and older text saves would load into the wrong fields.
        /// </summary>
        ShowingInfoBar, ScrollLockActive, OptOutFromAnalytics, GuidCounter, CapEmblems, CapStone, CapPremium, CapEnergy, Emblems, Stone,
        Premium, Energy, SaveDataNextEnergyTimestamp, EarnedAdditionalConcurrentHarvesters, MostRecentHomeId, UnlockedAnyCamps,
        WasSavedInLevel, SavedInLevelId, PermaCostIncs, PurpleStarManagerData, DailyQuestData, NotificationsPermissionAsked1,
        NotificationsPermissionAsked2, SpawnedStarGoals, PurchasedAlarmIds, TotalSleepReduction, EventCurrencyValue, TimeOfLastFreeGacha,
        StartedEvents, TimeOfEventEnd, TimeOfLastDailyChest, TotalDailyChestsReceived, numOfTimesPlayerEnteredCamp, VictoryChestsInventory,
        EventsData, HasReceivedFreeTimeBoost, CampMergeRequiresOverlap = 44, CampAllowChainReactions, DragonWakingTimestamp,
        TotalDragonActions, SocialDragonClaimed, InvitesSent, InviteResetTimestamp, GiftsSent, GiftResetTimestamp,
        FindFriendsResetTimestamp, CachedFindFriendsIds, ShopSaveData, BuffSaveData, EnergyADTimesLeft, TimeOfLastEnergyADWatched,
        TimeOfLastEnergyFBShared, GoodsShip, CapIslandPower, IslandPower, CapIslandEnergy, IslandEnergy, IslandEnergyTimestamp,
    }
}

/// <summary>What the player has, wherever he is.</summary>
public sealed partial class SaveData_PlayerData : SaveRecord<SaveData_PlayerData>
{
    /// <summary>
    /// Used for both writing and reading the blank that came with format 13. The two must stay
    /// equal, and 12 cannot change, or CampMergeRequiresOverlap and what follows would be read from
    /// the wrong bytes.
    /// </summary>
    const int BytesOfBlankNumbers = 12;

    /// <summary>
    /// The next guid to give out. On loading it can raise the game's counter but not lower it.
    /// </summary>
    public ulong m_guidCounter;
    /// <summary>
    /// The caps saved here are the base caps; loading puts them in place before the amounts, which
    /// may be higher.
    /// </summary>
    public int m_cap_emblems;
    public int m_cap_stone;
    public int m_cap_premium;
    public int m_cap_energy;
    public int m_emblems;
    public int m_stone;
    public int m_premium;
    public int m_energy;
    /// <summary>
    /// Null if no time was set when saving; loading then leaves the game's own time alone.
    /// </summary>
    public SaveData_TimeStamp? m_saveDataNextEnergyTimestamp;
    public int m_earnedAdditionalConcurrentHarvesters;
    public string? m_mostRecentHomeID;
    public bool m_unlockedAnyCamps;
    public bool m_optOutFromAnalytics;
    public bool m_wasSavedInLevel;
    /// <summary>
    /// Empty unless m_wasSavedInLevel is true. The compact form leaves it out in that case, while
    /// the text form has it either way.
    /// </summary>
    public string? m_savedInLevelID;
    public bool m_showingInfoBar;
    /// <summary>
    /// GetSaveDataObject sets it to true at each save, and loading does not look at it, so it tells
    /// nothing about the lock in the game.
    /// </summary>
    public bool m_scrollLockActive;
    public SaveData_PermaCostIncs? m_permaCostIncs;
    public SaveData_Shop? m_shopSaveData;
    public SaveData_PurpleStarManager? m_purpleStarManagerData;
    public bool m_notificationsPermission_asked_1;
    public bool m_notificationsPermission_asked_2;
    public List<int>? spawnedStarGoals = [];
    public List<string>? purchasedAlarmIds = [];
    public int totalSleepReduction;
    public int eventCurrencyValue;
    public long timeOfLastFreeGacha;
    public List<string>? startedEvents = [];
    public long timeOfEventEnd;
    public long timeOfLastDailyChest;
    public int totalDailyChestsReceived;
    public int numOfTimesPlayerEnteredCamp;
    public List<SaveData_VictoryChest>? victoryChestsInventory = [];
    public SaveData_DailyQuest? m_dailyQuestData;
    public List<SaveData_Event>? eventsData = [];
    public bool HasReceivedFreeTimeBoost;
    public bool m_campMergeRequiresOverlap;
    /// <summary>
    /// True by default, so a compact record from before format 14, which lacks it, loads with chain
    /// reactions allowed.
    /// </summary>
    public bool m_campAllowChainReactions = true;
    public SaveData_TimeStamp? m_dragonWakingTimestamp;
    /// <summary>
    /// Starts at -1, which keeps a record that has no count, such as one from before format 16,
    /// apart from a count of 0.
    /// </summary>
    public int m_totalDragonActions = -1;
    public int m_socialDragonClaimed;
    public int m_invitesSent;
    public SaveData_TimeStamp? m_inviteResetTimestamp;
    public int m_giftsSent;
    public SaveData_TimeStamp? m_giftResetTimestamp;
    public SaveData_TimeStamp? m_findFriendsResetTimestamp;
    public List<string>? m_cachedFindFriendsIds = [];
    public SaveData_BuffImproveManager? m_buffAdditive;
    /// <summary>
    /// A compact record from before format 19 has no such number and keeps these 3.
    /// </summary>
    public int m_energyADTimesLeft = 3;
    public long timeOfLastEnergyADWatched;
    public long timeOfLastEnergyFaceBookShared;
    /// <summary>
    /// Null until filled. It goes into the text form alone, so a record loaded from the compact
    /// form hands null to GoodsShipManager.
    /// </summary>
    public List<SaveData_GoodsShip>? goodsShipList;
    public int m_cap_islandPower;
    public int m_islandPower;
    public int m_cap_islandEnergy;
    public int m_islandEnergy;
    public SaveData_TimeStamp? m_saveDataNextIslandEnergyTimestamp;

    protected override RecordTable<SaveData_PlayerData> Table => _table;

    /// <summary>
    /// Steps must not be moved, as the compact form has no keys to find its way by. GuidCounter
    /// comes first here though its key is 3, and ShopSaveData, key 55, comes before the fields of
    /// format 3. WasSavedInLevel has to precede the part that depends on it. In a record of format
    /// 1 a purple star manager stands after the shop; it is read to get past it and then dropped. A
    /// new compact field needs a higher format and a since with that number; a text field needs
    /// just TextOnly and a new key.
    /// </summary>
    static readonly RecordTable<SaveData_PlayerData> _table = new RecordTable<SaveData_PlayerData>(format: 19)
        .Field(Keys.GuidCounter, r => ref r.m_guidCounter)
        .Field(Keys.CapEmblems, r => ref r.m_cap_emblems)
        .Field(Keys.CapStone, r => ref r.m_cap_stone)
        .Field(Keys.CapPremium, r => ref r.m_cap_premium)
        .Field(Keys.CapEnergy, r => ref r.m_cap_energy)
        .Field(Keys.Emblems, r => ref r.m_emblems)
        .Field(Keys.Stone, r => ref r.m_stone)
        .Field(Keys.Premium, r => ref r.m_premium)
        .Field(Keys.Energy, r => ref r.m_energy)
        .Field(Keys.SaveDataNextEnergyTimestamp, r => ref r.m_saveDataNextEnergyTimestamp)
        .Field(Keys.EarnedAdditionalConcurrentHarvesters, r => ref r.m_earnedAdditionalConcurrentHarvesters)
        .Field(Keys.MostRecentHomeId, r => ref r.m_mostRecentHomeID)
        .Field(Keys.UnlockedAnyCamps, r => ref r.m_unlockedAnyCamps)
        .Field(Keys.OptOutFromAnalytics, r => ref r.m_optOutFromAnalytics)
        .Field(Keys.WasSavedInLevel, r => ref r.m_wasSavedInLevel)
        .CompactOnlyIf(r => r.m_wasSavedInLevel, part => part
            .Field(Keys.SavedInLevelId, r => ref r.m_savedInLevelID))
        .Field(Keys.ShowingInfoBar, r => ref r.m_showingInfoBar)
        .Field(Keys.ScrollLockActive, r => ref r.m_scrollLockActive)
        .Field(Keys.PermaCostIncs, r => ref r.m_permaCostIncs)
        .Field(Keys.ShopSaveData, r => ref r.m_shopSaveData)
        .Retired(upTo: 1, reader => SaveData_PurpleStarManager.From(reader))
        .Field(Keys.PurpleStarManagerData, r => ref r.m_purpleStarManagerData, since: TextOnly)
        .Field(Keys.NotificationsPermissionAsked1, r => ref r.m_notificationsPermission_asked_1, since: 3)
        .Field(Keys.NotificationsPermissionAsked2, r => ref r.m_notificationsPermission_asked_2, since: 3)
        .Field(Keys.SpawnedStarGoals, r => ref r.spawnedStarGoals, FieldForms.Ints, since: 4)
        .Field(Keys.PurchasedAlarmIds, r => ref r.purchasedAlarmIds, FieldForms.PlainTexts, since: 4)
        .Field(Keys.TotalSleepReduction, r => ref r.totalSleepReduction, since: 4)
        .Field(Keys.EventCurrencyValue, r => ref r.eventCurrencyValue, since: 5)
        .Field(Keys.TimeOfLastFreeGacha, r => ref r.timeOfLastFreeGacha, since: 6)
        .Field(Keys.StartedEvents, r => ref r.startedEvents, FieldForms.PlainTexts, since: 7)
        .Field(Keys.TimeOfEventEnd, r => ref r.timeOfEventEnd, since: 8)
        .Field(Keys.TimeOfLastDailyChest, r => ref r.timeOfLastDailyChest, since: 9)
        .Field(Keys.TotalDailyChestsReceived, r => ref r.totalDailyChestsReceived, since: 9)
        .Field(Keys.numOfTimesPlayerEnteredCamp, r => ref r.numOfTimesPlayerEnteredCamp, since: 9)
        .List(Keys.VictoryChestsInventory, r => ref r.victoryChestsInventory, since: 9)
        .Field(Keys.DailyQuestData, r => ref r.m_dailyQuestData, since: 9)
        .List(Keys.EventsData, r => ref r.eventsData, since: 10)
        .Field(Keys.HasReceivedFreeTimeBoost, r => ref r.HasReceivedFreeTimeBoost, since: 11)
        .Blank(since: 12, WriteBlankChallenges, SkipChallenges)
        .Blank(since: 13, writer => writer.Write(new byte[BytesOfBlankNumbers]), reader => reader.ReadBytes(BytesOfBlankNumbers))
        .Field(Keys.CampMergeRequiresOverlap, r => ref r.m_campMergeRequiresOverlap, since: 14)
        .Field(Keys.CampAllowChainReactions, r => ref r.m_campAllowChainReactions, since: 14)
        .Field(Keys.DragonWakingTimestamp, r => ref r.m_dragonWakingTimestamp, since: 15)
        .Field(Keys.TotalDragonActions, r => ref r.m_totalDragonActions, since: 16)
        .Field(Keys.SocialDragonClaimed, r => ref r.m_socialDragonClaimed, since: 17)
        .Field(Keys.InvitesSent, r => ref r.m_invitesSent, since: 17)
        .Field(Keys.InviteResetTimestamp, r => ref r.m_inviteResetTimestamp, since: 17)
        .Field(Keys.GiftsSent, r => ref r.m_giftsSent, since: 17)
        .Field(Keys.GiftResetTimestamp, r => ref r.m_giftResetTimestamp, since: 17)
        .Field(Keys.FindFriendsResetTimestamp, r => ref r.m_findFriendsResetTimestamp, since: 18)
        .Field(Keys.CachedFindFriendsIds, r => ref r.m_cachedFindFriendsIds, FieldForms.PlainTexts, since: 18)
        .Field(Keys.BuffSaveData, r => ref r.m_buffAdditive)
        .Field(Keys.EnergyADTimesLeft, r => ref r.m_energyADTimesLeft, since: 19)
        .Field(Keys.TimeOfLastEnergyADWatched, r => ref r.timeOfLastEnergyADWatched, since: 19)
        .Field(Keys.TimeOfLastEnergyFBShared, r => ref r.timeOfLastEnergyFaceBookShared, since: 19)
        .List(Keys.GoodsShip, r => ref r.goodsShipList, since: TextOnly, alwaysWritten: true)
        .Field(Keys.CapIslandPower, r => ref r.m_cap_islandPower, since: TextOnly)
        .Field(Keys.IslandPower, r => ref r.m_islandPower, since: TextOnly)
        .Field(Keys.CapIslandEnergy, r => ref r.m_cap_islandEnergy, since: TextOnly)
        .Field(Keys.IslandEnergy, r => ref r.m_islandEnergy, since: TextOnly)
        .Field(Keys.IslandEnergyTimestamp, r => ref r.m_saveDataNextIslandEnergyTimestamp, since: TextOnly);

    /// <summary>
    /// Writes what SkipChallenges expects: a long, a time stamp, another long and a count. The
    /// count is 0, so no challenges follow and the block is as short as it can be.
    /// </summary>
    static void WriteBlankChallenges(QVBinaryWriter writer)
    {
        writer.Write(0L);
        new SaveData_TimeStamp().Write(writer);
        writer.Write(0L);
        writer.Write(0);
    }

    /// <summary>
    /// Reads past the challenges of a compact record from format 12 on and keeps nothing. The
    /// values have to be read in the order they were written, since the texts and records among
    /// them have no fixed length to jump over.
    /// </summary>
    static void SkipChallenges(QVBinaryReader reader)
    {
        reader.ReadInt64();
        SaveData_TimeStamp.From(reader);
        reader.ReadInt64();
        // A count of 3 skips three challenges; the 0 from WriteBlankChallenges skips none.
        for (int left = reader.ReadCount(); left > 0; left--) SkipChallenge(reader);
    }

    /// <summary>
    /// Reads one challenge and drops it. Stopping short by a single value would make the next
    /// challenge, and after it the player's own fields, start in the wrong place.
    /// </summary>
    static void SkipChallenge(QVBinaryReader reader)
    {
        // Each challenge carries its own format, which is unrelated to the player's 19.
        int format = reader.ReadInt32();
        reader.ReadString();
        reader.ReadBoolean();
        reader.ReadInt64();
        reader.ReadBoolean();
        reader.ReadString();
        // Challenges of format 1 end with the text above; from format 2 on one more number
        // follows.
        if (format >= 2) reader.ReadInt32();
    }
}
