/*
 * Packs account, progress, home level and tutorial into one SaveCloud request, each part turned
 * from its saved record by SyncDataParse. Creator only builds the command; its Send registers it
 * with ResponseManager, under 10024 for request 10023. The answer comes back through OnReceive,
 * which tells the upload dialog how it went.
 */
using Google.Protobuf;
using Merge.Proto.SaveCloudProto;
using Merge.Proto.SyncHomeStatsProto;
using Merge.Proto.SyncLevelHomeProto;
using Merge.Proto.SyncLevelStatsProto;
using Merge.Proto.SyncObjectDefStateProto;
using Merge.Proto.SyncOwnedMonstersProto;
using Merge.Proto.SyncPlayerProto;
using Merge.Proto.SyncTutorialProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server all of the player's garden.</summary>
public sealed class CmdSaveCloudAll : CmdBase
{
    CmdSaveCloudAll(IMessage message) : base(MergeProtocolConstant.CS_SAVE_CLOUD_ALL, message) { }

    public static CmdBase Creator()
    {
        // Generated message setters throw on a null string, so the texts here must not be null.
        // The parts may be: Parse gives null for a missing record, and that part stays out of the
        // message.
        var copy = new SaveCloud
        {
            Uid = SyncDataParse.GetSyncMyUid(),
            Account = new()
            {
                GoogleId = Game.GoogleID,
                FacebookId = Game.FacebookID,
                DateTime = (ulong)Clock.UtcDate.Ticks,
                Stars = LevelDataManager.TotalStarsEarned,
                DragonPower = LevelDataManager.GetTotalDragonPowerInAllCamps(),
                AppVersion = LocalDB.GetCurrentVersionName(),
                FriendTag = QVServices.GetDB().GetString("FRIEND_TAG", "Def"),
            },
            PlayData = SyncDataParse.Parse<PlayerData>(SaveData_PlayerData.GetSaveDataObject()),
            ObjDef = SyncDataParse.Parse<ObjectDefState>(SaveData_ObjectDefState.GetSaveDataObject()),
            Monsters = SyncDataParse.Parse<OwnedMonsters>(OwnedMonsterManager.GetSaveData()),
            LevelHome = SyncDataParse.Parse<SyncLevel>(QVSaveLoad.LoadLevelData(Consts.LEVEL_HOME)),
            LevelHomeStats = SyncDataParse.Parse<SyncLevelStats>(QVSaveLoad.LoadLevelStats(Consts.LEVEL_HOME)),
            HomeStats = SyncDataParse.Parse<SyncHomeStats>(QVSaveLoad.LoadHomeStats()),
            Tutorial = SyncDataParse.Parse<SyncTutorial>(TomeTip.GetSaveDataObject()),
        };
        // Parse isn't told which level a record belongs to, so the number is set afterwards, and
        // only where there was a record.
        if (copy.LevelHome is { } home) home.LevelID = Consts.LEVEL_HOME;
        if (copy.LevelHomeStats is { } played) played.LevelID = Consts.LEVEL_HOME;
        return new CmdSaveCloudAll(copy);
    }

    public override void OnReceive(ProtoMessage answer)
    {
        // The feedback number alone decides: 1000 is success, and any other value counts as
        // failed, whatever the body says.
        if (answer.Head.Feedback == SUCCESS) Modal_CloudSaveUploadChoice.Event_UploadSuccessful();
        else Modal_CloudSaveUploadChoice.Event_UploadFailed();
    }
}
