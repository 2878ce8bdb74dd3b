/*
 * Gathers what an event's ranking shows of a player into one record: camp figures, currencies,
 * event score, profile and account ids. GetSaveDataObject fills a new record from the running game
 * and the saved profile, and the table ties the fields to the numbers in Keys. Import fills a
 * record from a tree and then hands that same tree on to userExtraInfo.
 */
using static Corvalis.Brambleton.SyncData_EventRankUserBaseData;

namespace Corvalis.Brambleton;

public static class SyncData_EventRankUserBaseData
{
    /// <summary>
    /// The numbers come from the order, from 0 for VersionCode to 18 for GoogleId. A name put in
    /// between would shift all behind it away from what is already stored, so new ones go at the
    /// end.
    /// </summary>
    public enum Keys
    {
        VersionCode, HomeDragonPower, CoinNum, GemNum, HomeScore, HomeHealLand, GardenName, TotalStar, UtcDate, FbId, AppleId, UUid, Avatar,
        CurEventId, CurEventScore, UserExtraInfo, FirebaseId, FirstLoginDate, GoogleId,
    }
}

/// <summary>What the ranks of an event show of a player.</summary>
public sealed class SaveData_EventRankUserBaseData : TextOnlyRecord<SaveData_EventRankUserBaseData>
{
    public int versionCode;
    public int homeDragonPower;
    public int coinNum;
    public int gemNum;
    public int homeScore;
    public int homeHealLand;
    public string? gardenName;
    public int totalStar;
    public DateTime utcDate;
    public string? fbId;
    public string? appleId;
    public string? uuid;
    public string? avatarUrl;

    /// <summary>The event's name.</summary>
    public string? curEventId;

    public int curEventScore;
    public SaveData_RankUserExtraInfo? userExtraInfo;
    public string? firebaseId;
    public DateTime firstLoginDate;
    public string? googleID;

    protected override RecordTable<SaveData_EventRankUserBaseData> Table => _table;

    static readonly RecordTable<SaveData_EventRankUserBaseData> _table = new RecordTable<SaveData_EventRankUserBaseData>(format: 1)
        .Field(Keys.VersionCode, r => ref r.versionCode)
        .Field(Keys.HomeDragonPower, r => ref r.homeDragonPower)
        .Field(Keys.CoinNum, r => ref r.coinNum)
        .Field(Keys.GemNum, r => ref r.gemNum)
        .Field(Keys.HomeScore, r => ref r.homeScore)
        .Field(Keys.HomeHealLand, r => ref r.homeHealLand)
        .Field(Keys.GardenName, r => ref r.gardenName)
        .Field(Keys.TotalStar, r => ref r.totalStar)
        .Field(Keys.UtcDate, r => ref r.utcDate, FieldForms.DateText)
        .Field(Keys.FbId, r => ref r.fbId)
        .Field(Keys.AppleId, r => ref r.appleId)
        .Field(Keys.UUid, r => ref r.uuid)
        .Field(Keys.Avatar, r => ref r.avatarUrl)
        .Field(Keys.CurEventId, r => ref r.curEventId)
        .Field(Keys.CurEventScore, r => ref r.curEventScore)
        .Field(Keys.UserExtraInfo, r => ref r.userExtraInfo)
        .Field(Keys.FirebaseId, r => ref r.firebaseId)
        .Field(Keys.FirstLoginDate, r => ref r.firstLoginDate, FieldForms.DateText)
        .Field(Keys.GoogleId, r => ref r.googleID);

    public override void Import(QVSyncObject tree)
    {
        // This has to come first: userExtraInfo is itself a field of the table, so only afterwards
        // is the instance there that ImportSocial fills. It gets the whole tree, not just its own
        // branch.
        base.Import(tree);
        userExtraInfo?.ImportSocial(tree);
    }

    /// <summary>The player himself.</summary>
    public static SaveData_EventRankUserBaseData GetSaveDataObject()
    {
        // Used only away from the home areas, where the camp can't be asked: power, score and
        // healed land, in this order.
        int[] figures = LocalDB.GetHomeDataBeforeEnterLevel();
        bool isHome = Game.InAHomeArea;
        var profile = QVSaveLoad.Load<SaveData_UserModalPlayer>(QVSaveLoad.PROFILE);
        // Both bounds are excluded, so outside an event level this is null. The score below then
        // falls back to 0 unless an entry matches the bare prefix.
        var level = LocalDB.curEventLevelId is > EventLevelID.NONE and < EventLevelID.MAXEVENTLEVELID and var id ? $"{id}" : null;
        // Without a saved profile, the camp's name and the picture stay null. A missing first
        // login counts as today by the local clock, which isn't written back here; a text that
        // can't be read gives the default date.
        return new()
        {
            versionCode = LocalDB.GetCurrentVersionCode(update: false),
            homeDragonPower = isHome ? DrawnObject.TotalDragonPower : figures[0],
            coinNum = Currencies.GetCurrencyAmount(CurrencyID.Emblems),
            gemNum = Currencies.Premium,
            homeScore = isHome ? Level.TryGetCampHighScore() : figures[1],
            homeHealLand = isHome ? Level.TryGetCampHealLand() : figures[2],
            gardenName = profile?.CampName,
            totalStar = LevelDataManager.TotalStarsEarned,
            utcDate = Clock.UtcDate,
            fbId = LocalDB.fbID,
            appleId = LocalDB.appleID,
            uuid = OrrinCloud.GetUUid(),
            avatarUrl = profile?.ProfilePicUrl,
            curEventId = level,
            curEventScore = LevelDataManager.LevelData.GetValueOrDefault($"Level_Event_{level}")?.HighScore ?? 0,
            userExtraInfo = SaveData_RankUserExtraInfo.GetSaveDataObject(),
            firebaseId = LocalDB.firebaseID,
            firstLoginDate = DateForm.Second.ReadOld(Prefs.GetString("FLoginDate", DateForm.Second.Write(Clock.LocalDate))) ?? default,
            googleID = LocalDB.googleID,
        };
    }
}
