using Merge.Proto.SyncLevelHomeProto;

namespace Corvalis.Brambleton;

/// <summary>A place as the game server has it. The one here goes on: nobody has asked for another.</summary>
public static class ModelLevel
{
    public static SaveData_Level? Latest { get; private set; }

    public static void Load() =>
        ResponseManager.RegisterMode<SyncLevel>(MergeModelConstant.MODEL_LEVEL, static message => Latest = SyncDataParse.ParseS2C<SaveData_Level>(message));
}
