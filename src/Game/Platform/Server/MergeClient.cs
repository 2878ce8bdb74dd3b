using System.Buffers.Binary;
using Google.Protobuf;

namespace Corvalis.Brambleton;

/// <summary>Speaks with the game server: each message goes in a frame, behind its length and its number. The server's frames also say how a request has gone.</summary>
public sealed class MergeClient : Component
{
    const double SecondsBetweenBeats = 25;
    const int Number = 4, Head = 3 * Number, FirstPush = 20000;

    IServerSocket? _webSocket;
    double _nextBeat;

    public bool IsOpen => _webSocket is { IsOpen: true };

    public void Open(IServerSocket socket)
    {
        _webSocket = socket;
        socket.Open();
        _nextBeat = Clock.Uptime + SecondsBetweenBeats;
    }

    public void SendMessage(int protocolId, IMessage message)
    {
        byte[] frame = new byte[2 * Number + message.CalculateSize()];
        BinaryPrimitives.WriteInt32BigEndian(frame, frame.Length - Number);
        BinaryPrimitives.WriteInt32BigEndian(frame.AsSpan(Number), protocolId);
        message.WriteTo(frame.AsSpan(2 * Number));
        DEBUG.Log($"[Byte Server] protocolId:{protocolId} cout:{frame.Length - Number} bytes");
        _webSocket?.Send(frame);
    }

    protected override void OnUpdate()
    {
        while (_webSocket is not null && _webSocket.TryTake(out var happened)) Hear(happened);
        if (_webSocket is null || Clock.Uptime < _nextBeat) return;
        _nextBeat = Clock.Uptime + SecondsBetweenBeats;
        if (IsOpen) CmdHeartBeat.Creator().Send();
        else _webSocket.Open(); // nobody has answered so far
    }

    protected override void OnDestroyed() => Drop();

    void Hear(SocketEvent happened)
    {
        switch (happened.Type)
        {
            case SocketEventType.Opened:
                _nextBeat = Clock.Uptime;
                CmdLogin.Creator()?.Send();
                break;
            case SocketEventType.Data:
                Receive(happened.Message);
                break;
            case SocketEventType.Failed or SocketEventType.Closed:
                EngineLog.Notice("The line to the game server is gone for this run.");
                Drop();
                break;
        }
    }

    void Drop()
    {
        _webSocket?.Close();
        _webSocket = null;
    }

    /// <summary>A frame that makes no sense is dropped; whoever waits for it goes on waiting.</summary>
    static void Receive(ReadOnlySpan<byte> frame)
    {
        long length = frame.Length < Head ? long.MaxValue : BinaryPrimitives.ReadInt32BigEndian(frame);
        if (length > frame.Length - Number)
        {
            EngineLog.Notice("数据异常");
            return;
        }
        int protocolId = BinaryPrimitives.ReadInt32BigEndian(frame[Number..]), feedback = BinaryPrimitives.ReadInt32BigEndian(frame[(2 * Number)..]);
        var body = frame.Slice(Head, (int)Math.Max(0, length - 2 * Number));
        try
        {
            if (protocolId >= FirstPush) ResponseManager.Push(protocolId, body);
            else ResponseManager.Answer(new(protocolId, feedback), body);
        }
        catch (Exception mistake)
        {
            EngineLog.Notice($"The server's message {protocolId} makes no sense: {mistake.GetType().Name}");
        }
    }
}
