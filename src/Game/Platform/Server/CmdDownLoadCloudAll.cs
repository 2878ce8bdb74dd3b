using Merge.Proto.DownLoadCloudProto;

namespace Corvalis.Brambleton;

/// <summary>Asks for the garden that the server keeps. It comes by itself, a little later.</summary>
public static class CmdDownLoadCloudAll
{
    public static CmdBase Creator(string uid)
    {
        ModelDownLoadAll.Load();
        ModelDownLoadAll.IsAwaited = true;
        return new(MergeProtocolConstant.CS_DOWNLOAD_CLOUD_ALL, new DownLoadCloud { Uid = uid, GoogleID = Game.GoogleID, FacebookID = Game.FacebookID });
    }
}
