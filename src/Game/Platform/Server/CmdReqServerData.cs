using Merge.Proto.ReqDataProto;

namespace Corvalis.Brambleton;

/// <summary>Asks for something that the server keeps of the player.</summary>
public static class CmdReqServerData
{
    public static CmdBase Creator(string dataName) => new(MergeProtocolConstant.CS_REQ_DATA, new ReqData { Uid = SyncDataParse.GetSyncMyUid(), DataName = dataName });
}
