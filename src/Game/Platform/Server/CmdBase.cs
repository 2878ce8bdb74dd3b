using Google.Protobuf;
using Merge.Proto.ResultDataProto;

namespace Corvalis.Brambleton;

/// <summary>Something that is asked of the game server.</summary>
public class CmdBase(int protocolId, IMessage message)
{
    public const int SUCCESS = 1000, FAIL = -1000, FAIL_EQUAL_UID = -1002;

    public int protocolId { get; } = protocolId;

    /// <summary>What the reply says; null before it has come.</summary>
    public IReadOnlyDictionary<string, string>? resultDict { get; private set; }

    /// <returns>False while nobody listens. Then nothing waits, either.</returns>
    public bool Send()
    {
        if (!ClientManager.IsConnecting) return false;
        ClientManager.SendMessage(protocolId, message);
        ResponseManager.AddCmdToResp(this);
        return true;
    }

    public virtual IMessage TryParse(ReadOnlySpan<byte> body)
    {
        var result = ResultData.Parser.ParseFrom(body);
        resultDict = result.Dict.ToDictionary(static pair => pair.Key, static pair => pair.Value);
        return result;
    }

    public virtual void OnReceive(ProtoMessage answer) { }
}
