using Merge.Proto.SyncLevelStatsProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server how well a level was played.</summary>
public static class CmdSaveLevelStats
{
    public static CmdBase Creator(LevelData level)
    {
        ModelLevelStats.Load();
        var message = SyncDataParse.Parse<SyncLevelStats>(level.GetSaveDataObject())!;
        message.LevelID = level.LevelID;
        return new(MergeProtocolConstant.CS_SAVE_LEVEL_STATS, message);
    }
}
