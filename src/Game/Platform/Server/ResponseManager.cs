using Google.Protobuf;

namespace Corvalis.Brambleton;

/// <summary>Knows who waits for which message of the game server.</summary>
public static class ResponseManager
{
    /// <summary>What the server sends unasked, by its number.</summary>
    static Dictionary<int, Action<byte[]>> respDict = [];

    /// <summary>Requests, by the numbers of their replies. Of each kind, only the latest waits.</summary>
    static Dictionary<int, CmdBase> respCmdDict = [];

    /// <summary>Only the first one for a message counts.</summary>
    public static void RegisterMode<M>(int protocolId, Action<M> receive) where M : IMessage<M>, new() => respDict.TryAdd(protocolId, body =>
    {
        var message = new M();
        message.MergeFrom(body);
        receive(message);
    });

    public static void AddCmdToResp(CmdBase command) => respCmdDict[command.protocolId + 1] = command;

    public static void RemoveCmd(int protocolId) => respCmdDict.Remove(protocolId);

    public static bool IsWaiting(int protocolId) => respCmdDict.ContainsKey(protocolId);

    internal static void Push(int protocolId, ReadOnlySpan<byte> body)
    {
        if (body.Length > 0 && respDict.TryGetValue(protocolId, out var receive)) receive(body.ToArray());
    }

    internal static void Answer(ProtoMessageHead head, ReadOnlySpan<byte> body)
    {
        if (!respCmdDict.TryGetValue(head.ProtocolId, out var command)) return;
        var message = body.Length > 0 ? command.TryParse(body) : null;
        RemoveCmd(head.ProtocolId);
        command.OnReceive(new(head, message));
    }
}
