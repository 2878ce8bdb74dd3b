using Merge.Proto.SyncObjectDefStateProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server what the player has discovered.</summary>
public static class CmdSaveObjectDefState
{
    public static CmdBase Creator() => new(MergeProtocolConstant.CS_SAVE_OBJECT_DEF_STATE, SyncDataParse.Parse<ObjectDefState>(SaveData_ObjectDefState.GetSaveDataObject())!);
}
