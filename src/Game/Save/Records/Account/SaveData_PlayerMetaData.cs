/*
 * Describes a player's progress and identity in one flat record, with the card for other players
 * nested in userExtraInfo. GetSaveDataObject takes a snapshot of the running game, then lets the
 * features work on it before it is returned. In the other direction, Import fills the fields
 * through the table and then passes the same tree to the nested card. Home figures come from the
 * live game in a home area, and elsewhere from the values kept before the level was entered.
 */
using System.Runtime.InteropServices;
using static Corvalis.Brambleton.SyncData_PlayerMetaData;

namespace Corvalis.Brambleton;

public static class SyncData_PlayerMetaData
{
    public enum Keys
    {
        /// <summary>
        /// Members are numbered by position, from 0 for VersionCode to 36 for Town. A name put in
        /// between shifts the numbers of those behind it, so a new one belongs at the end.
        /// </summary>
        VersionCode, Date, HomeDragonPower, CoinNum, GemNum, VersionName, HomeScore, Recovery, HomeHealLand, GardenName, TotalStar, UtcDate,
        FbId, AppleId, LoginReward7DayIdx, LastLoginDate, UUid, Avatar, HomeLevelName, FirstLoginDate, PlayTime, OS, FirebaseId,
        OverWriteSave, UserExtraInfo, GoogleId, GardenElves, ResetEvent, IsCheat, AttReward, ExtraWorkerTime, InfiniteEnergyTime,
        ExtraWorkerBuyTimes, FriendTag, EndlessTreasureBuyIndex, EndlessTreasureTime, Town,
    }
}

/// <summary>How far a player is, and who he is: for him, when he has two gardens, and for his friends.</summary>
public sealed class SaveData_PlayerMetaData : TextOnlyRecord<SaveData_PlayerMetaData>
{
    public int versionCode;

    /// <summary>By the player's clock.</summary>
    public DateTime date;

    /// <summary>
    /// Together with homeScore and homeHealLand, this describes the home even while the player is
    /// in a level; coinNum, gemNum and totalStar are read live in both cases.
    /// </summary>
    public int homeDragonPower;
    public int coinNum;
    public int gemNum;
    public string? versionName;
    public int homeScore;

    /// <summary>The publisher wants the player to look at this copy.</summary>
    public bool recoveryData;

    public int homeHealLand;
    public string? gardenName;
    public int totalStar;
    /// <summary>
    /// Taken from Clock.UtcDate in the same snapshot as date, which follows the player's own clock.
    /// </summary>
    public DateTime utcDate;
    public string? fbId;
    public string? appleId;
    public int loginReward7DayIdx;
    public DateTime lastLoginDate;

    /// <summary>The machine that has sent it.</summary>
    public string? uuid;

    public string? avatarUrl;
    /// <summary>
    /// Null without a current level, the level's ID in a home area, and the fixed text "InLevel"
    /// anywhere else.
    /// </summary>
    public string? homeLevelName;
    /// <summary>
    /// Read from the "FLoginDate" preference; if that yields no date, the snapshot takes the
    /// current local date instead.
    /// </summary>
    public DateTime firstLoginDate;
    public int playTime;
    public string? osStr;
    public string? firebaseId;
    public bool overWriteSave;
    /// <summary>
    /// May be null, in which case Import skips the social values.
    /// </summary>
    public SaveData_RankUserExtraInfo? userExtraInfo;
    public string? googleID;
    public string? gardenElves;

    /// <summary>Above 0 if the publisher wants the events to begin anew.</summary>
    public int resetEventTag;

    public bool isCheat;
    public bool getAttReward;
    public long exWorkerTime;
    public long islandInfiniteEnergyTime;
    public int exWorkerBuyTimes;
    /// <summary>
    /// An empty tag is stored as null, which goes with omitNull in its table entry; town is treated
    /// in the same way.
    /// </summary>
    public string? friendTag;
    public int endlessTreasureBuyIndex;
    public string? endlessTreasureTime;

    /// <summary>The mark of the town that this is a copy of.</summary>
    public string? town;

    protected override RecordTable<SaveData_PlayerMetaData> Table => _table;

    /// <summary>
    /// The place to look up which key belongs to which field, as names differ: AttReward stands for
    /// getAttReward, ResetEvent for resetEventTag. The four dates need DateText named as their
    /// form.
    /// </summary>
    static readonly RecordTable<SaveData_PlayerMetaData> _table = new RecordTable<SaveData_PlayerMetaData>(format: 1)
        .Field(Keys.VersionCode, r => ref r.versionCode)
        .Field(Keys.Date, r => ref r.date, FieldForms.DateText)
        .Field(Keys.HomeDragonPower, r => ref r.homeDragonPower)
        .Field(Keys.CoinNum, r => ref r.coinNum)
        .Field(Keys.GemNum, r => ref r.gemNum)
        .Field(Keys.VersionName, r => ref r.versionName)
        .Field(Keys.HomeScore, r => ref r.homeScore)
        .Field(Keys.Recovery, r => ref r.recoveryData)
        .Field(Keys.HomeHealLand, r => ref r.homeHealLand)
        .Field(Keys.GardenName, r => ref r.gardenName)
        .Field(Keys.TotalStar, r => ref r.totalStar)
        .Field(Keys.UtcDate, r => ref r.utcDate, FieldForms.DateText)
        .Field(Keys.FbId, r => ref r.fbId)
        .Field(Keys.AppleId, r => ref r.appleId)
        .Field(Keys.LoginReward7DayIdx, r => ref r.loginReward7DayIdx)
        .Field(Keys.LastLoginDate, r => ref r.lastLoginDate, FieldForms.DateText)
        .Field(Keys.UUid, r => ref r.uuid)
        .Field(Keys.Avatar, r => ref r.avatarUrl)
        .Field(Keys.HomeLevelName, r => ref r.homeLevelName)
        .Field(Keys.FirstLoginDate, r => ref r.firstLoginDate, FieldForms.DateText)
        .Field(Keys.PlayTime, r => ref r.playTime)
        .Field(Keys.OS, r => ref r.osStr)
        .Field(Keys.FirebaseId, r => ref r.firebaseId)
        .Field(Keys.OverWriteSave, r => ref r.overWriteSave)
        .Field(Keys.UserExtraInfo, r => ref r.userExtraInfo)
        .Field(Keys.GoogleId, r => ref r.googleID)
        .Field(Keys.GardenElves, r => ref r.gardenElves)
        .Field(Keys.ResetEvent, r => ref r.resetEventTag)
        .Field(Keys.IsCheat, r => ref r.isCheat)
        .Field(Keys.AttReward, r => ref r.getAttReward)
        .Field(Keys.ExtraWorkerTime, r => ref r.exWorkerTime)
        .Field(Keys.InfiniteEnergyTime, r => ref r.islandInfiniteEnergyTime)
        .Field(Keys.ExtraWorkerBuyTimes, r => ref r.exWorkerBuyTimes)
        .Field(Keys.FriendTag, r => ref r.friendTag, FieldForms.Text, omitNull: true)
        .Field(Keys.EndlessTreasureBuyIndex, r => ref r.endlessTreasureBuyIndex)
        .Field(Keys.EndlessTreasureTime, r => ref r.endlessTreasureTime)
        .Field(Keys.Town, r => ref r.town, FieldForms.Text, omitNull: true);

    public override void Import(QVSyncObject tree)
    {
        // Has to run first, since it is what fills userExtraInfo from the tree.
        base.Import(tree);
        // The server may put "tag", "likes" and "friendcount" beside the nested card, so the outer
        // tree is searched for them. A missing key leaves its value alone: with "likes" at 12 and
        // nothing else, likeCount becomes 12 and friendTag stays as it was.
        userExtraInfo?.ImportSocial(tree);
    }

    /// <summary>The player himself.</summary>
    public static SaveData_PlayerMetaData GetSaveDataObject()
    {
        // Used away from home, where the entries 0, 1 and 2 are power, score and healed land. If
        // they are 120, 3400 and 56, those go into the record; in a home area the live values do.
        int[] figures = LocalDB.GetHomeDataBeforeEnterLevel();
        bool isHome = Game.InAHomeArea;
        // Without a stored profile, gardenName and avatarUrl become null and the rest is still
        // filled.
        var profile = QVSaveLoad.Load<SaveData_UserModalPlayer>(QVSaveLoad.PROFILE);
        var player = new SaveData_PlayerMetaData
        {
            versionCode = LocalDB.GetCurrentVersionCode(),
            date = Clock.LocalDate,
            homeDragonPower = isHome ? DrawnObject.TotalDragonPower : figures[0],
            coinNum = Currencies.GetCurrencyAmount(CurrencyID.Emblems),
            gemNum = Currencies.Premium,
            versionName = LocalDB.GetCurrentVersionName(),
            homeScore = isHome ? Level.TryGetCampHighScore() : figures[1],
            homeHealLand = isHome ? Level.TryGetCampHealLand() : figures[2],
            gardenName = profile?.CampName,
            totalStar = LevelDataManager.TotalStarsEarned,
            utcDate = Clock.UtcDate,
            fbId = LocalDB.fbID,
            appleId = LocalDB.appleID,
            uuid = OrrinCloud.GetUUid(),
            avatarUrl = profile?.ProfilePicUrl,
            homeLevelName = Game.CurrentLevel is null ? null : isHome ? Game.CurrentLevelID : "InLevel",
            firstLoginDate = DateForm.Second.ReadOld(Prefs.GetString("FLoginDate")) ?? Clock.LocalDate,
            playTime = LocalDB.GetUserPlayTime(),
            osStr = RuntimeInformation.OSDescription,
            firebaseId = LocalDB.firebaseID,
            userExtraInfo = SaveData_RankUserExtraInfo.GetSaveDataObject(),
            googleID = LocalDB.googleID,
            isCheat = LocalDB.IsCheat,
            getAttReward = LocalDB.HasClaimedAttReward,
            islandInfiniteEnergyTime = LocalDB.IslandInfiniteEnergyTime,
            friendTag = Game.FriendTag is { Length: > 0 } tag ? tag : null,
            town = LocalDB.Town is { Length: > 0 } mark ? mark : null,
        };
        // Called on the filled record, so a feature can read or change what is there. Fields that
        // the initializer leaves out, such as loginReward7DayIdx, exWorkerTime and
        // endlessTreasureTime, still have their defaults at this point.
        Feature.Tell(it => it.OnCopying(player));
        return player;
    }
}
