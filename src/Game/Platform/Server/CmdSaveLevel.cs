using Merge.Proto.SyncLevelHomeProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server a place as it is.</summary>
public static class CmdSaveLevel
{
    public static CmdBase Creator(Level level)
    {
        ModelLevel.Load();
        var message = SyncDataParse.Parse<SyncLevel>(level.GetSaveDataObject())!;
        message.LevelID = level.ID;
        return new(MergeProtocolConstant.CS_SAVE_LEVEL_HOME, message);
    }
}
