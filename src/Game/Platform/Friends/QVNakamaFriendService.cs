/*
 * Holds the player's own profile in memory and keeps two copies of it, a JSON text in Prefs and
 * the PROFILE save. GetMyUserModel reads the save once QVSyncManager exists; until then it makes
 * do with the Prefs copy or a new player. SetProfileInfo changes the model, and SaveLocal writes
 * both copies. After Logout the model is null and SetProfileInfo does nothing.
 */
using System.Text.Json;
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Keeps what others see of the player. There is no back end behind it: the friends themselves are known to <see cref="FirestoreSocialDataManager"/>.</summary>
public sealed partial class QVNakamaFriendService : ISocialModuleFriendService, IService
{
    const string PlayerCache = "__player_cache";

    QVUserModel.Player? _myUser;
    bool _isAuthenticated, _hasLeft;

    public bool IsAuthenticated() => _isAuthenticated;

    public bool IsSocialModuleEnabled() => !BrambletonAppConfig.CHILD_MODE_ON && KHConsts.FRIENDS_ENABLED_DEFAULT;

    /// <summary>Another save may have taken the place of his.</summary>
    public QVUserModel.Player? GetMyUserModel()
    {
        if (_hasLeft) return null;
        bool canRead = QVSyncManager.Instance is not null;
        if (canRead && (_myUser is null || QVSaveLoad.isResetFromSave))
        {
            // Remembered because the next statement clears the flag. After a reset the Prefs copy
            // still holds the former player, so SaveLocal must overwrite it.
            bool isReset = QVSaveLoad.isResetFromSave;
            (QVSaveLoad.isResetFromSave, _myUser) = (false, GetUserModalPlayerSaveData());
            if (isReset) SaveLocal();
        }
        // The stand-by player isn't stored in _myUser, which stays null so that the save is still
        // read as soon as it can be.
        return _myUser ?? LocalTestUser();
    }

    public bool HasCampProfileBeenSet() => GetMyUserModel() is { CampName: not "" };

    public void SetProfileInfo(string campName, string profilePicUrl, int sex, Action? success = null, Action? error = null)
    {
        if (GetMyUserModel() is not { } me) return;
        if (CommonUISystem.Exists) CommonUISystem.Instance.SetProFilePicUrl(profilePicUrl);
        // The model may be one that GetMyUserModel didn't store; without this, SaveLocal would
        // find null and write nothing.
        _myUser = me;
        (me.CampName, me.ProfilePicUrl, me.Sex) = (campName, profilePicUrl, sex);
        SaveLocal();
    }

    public void Logout()
    {
        (_isAuthenticated, _hasLeft, _myUser) = (false, true, null);
        ForgetFriends();
    }

    /// <summary>
    /// May stay without a body; Logout then only resets the fields.
    /// </summary>
    partial void ForgetFriends();

    /// <summary>What is damaged gives way to a new player.</summary>
    static QVUserModel.Player LocalTestUser() =>
        (Prefs.GetString(PlayerCache) is { Length: > 0 } text ? QVJson.TryRead<QVUserModel.Player>(text) : null) ?? NewPlayer("Profile_picture_3");

    static QVUserModel.Player NewPlayer(string picture) => new()
    {
        Id = OrrinCloud.GetUUid(), ProfilePicUrl = picture, Name = "---", DragonPower = 100, DragonsDiscovered = 100, Score = 100, StarCount = 10,
        Tag = "perfect", BestLevelId = "Level_1_1", VelmarcId = "null",
    };

    /// <summary>
    /// The id comes from OrrinCloud, as the save holds none. A field that is to outlast a run must
    /// be added both here and in SaveLocal.
    /// </summary>
    static QVUserModel.Player GetUserModalPlayerSaveData() => QVSaveLoad.Load<SaveData_UserModalPlayer>(QVSaveLoad.PROFILE) is not { } saved ? NewPlayer("Profile_picture_4") : new()
    {
        Id = OrrinCloud.GetUUid(), ProfilePicUrl = saved.ProfilePicUrl ?? "", Name = saved.Name ?? "", CampName = saved.CampName ?? "", Tag = saved.Tag ?? "",
        DragonPower = saved.DragonPower, DragonsDiscovered = saved.DragonsDiscovered, Score = saved.Score, StarCount = saved.StarCount,
        BestLevelId = saved.BestLevelId ?? "", VelmarcId = saved.VelmarcId ?? "", Disabled = saved.Disabled, GuildId = saved.GuildId, GuildRole = saved.GuildRole,
        GoogleAchieveMonsterNumber = saved.m_googleAchieveMonsterNumber ?? [], Sex = saved.Sex,
    };

    void SaveLocal()
    {
        if (_myUser is not { } me) return;
        Prefs.SetString(PlayerCache, JsonSerializer.Serialize(me));
        QVSaveLoad.Save(new SaveData_UserModalPlayer
        {
            ProfilePicUrl = me.ProfilePicUrl, Name = me.Name, CampName = me.CampName, Tag = me.Tag, DragonPower = me.DragonPower, DragonsDiscovered = me.DragonsDiscovered,
            Score = me.Score, StarCount = me.StarCount, BestLevelId = me.BestLevelId, VelmarcId = me.VelmarcId, Disabled = me.Disabled, GuildId = me.GuildId,
            GuildRole = me.GuildRole, m_googleAchieveMonsterNumber = me.GoogleAchieveMonsterNumber, Sex = me.Sex,
        }, QVSaveLoad.PROFILE);
    }
}
