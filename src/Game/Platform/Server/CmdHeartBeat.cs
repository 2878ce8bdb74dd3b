using Merge.Proto.C2SHeartBeatProto;

namespace Corvalis.Brambleton;

/// <summary>Tells the game server that somebody still plays.</summary>
public static class CmdHeartBeat
{
    public static CmdBase Creator() => new(MergeProtocolConstant.CS_HEART_BEAT, new C2SHeartBeat { Uid = SyncDataParse.GetSyncMyUid() });
}
