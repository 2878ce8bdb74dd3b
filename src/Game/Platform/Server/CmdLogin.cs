using Merge.Proto.C2SLoginProto;

namespace Corvalis.Brambleton;

/// <summary>Tells the game server who plays.</summary>
public static class CmdLogin
{
    /// <returns>Null while nobody knows it.</returns>
    public static CmdBase? Creator() =>
        SyncDataParse.GetSyncMyUid() is { Length: > 0 } uid ? new(MergeProtocolConstant.CS_LOGIN, new C2SLogin { Uid = uid }) : null;
}
