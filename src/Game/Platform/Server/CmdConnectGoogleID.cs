using Google.Protobuf;
using Merge.Proto.ConnectGoogleProto;

namespace Corvalis.Brambleton;

/// <summary>Ties the player to his Google account, and learns whether a garden of his lies there.</summary>
public sealed class CmdConnectGoogleID : CmdBase
{
    CmdConnectGoogleID(IMessage message) : base(MergeProtocolConstant.CS_CONNECT_GOOGLEID, message) { }

    public static CmdBase Creator() => new CmdConnectGoogleID(new ConnectGoogle { Uid = SyncDataParse.GetSyncMyUid(), GoogleID = Game.GoogleID });

    public override IMessage TryParse(ReadOnlySpan<byte> body) => ConnectGoogle.Parser.ParseFrom(body);

    /// <summary>He is asked at home, not in the middle of a level.</summary>
    public override void OnReceive(ProtoMessage answer)
    {
        if (Game.InAHomeArea && answer.Body is ConnectGoogle found)
            UIManager.Show(new CloudSaveMismatchPopupDefinition(found.SaveExists ? CloudSaveMismatchPopupDefinition.Type.SAVE_FOUND : CloudSaveMismatchPopupDefinition.Type.LOCAL_CHOICE, found));
    }
}
