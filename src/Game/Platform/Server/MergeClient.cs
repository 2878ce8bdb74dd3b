/*
 * Runs the line from OnUpdate: it takes all waiting socket events, then beats or tries again when
 * _nextBeat is due. Requests go out through SendMessage. Incoming data is cut up by Receive and
 * handed to ResponseManager, as a push or as an answer. Once Drop has cleared _webSocket, nothing
 * more is sent or heard until Open is called again.
 */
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
        // Gives the first attempt 25 seconds before OnUpdate opens the line anew.
        _nextBeat = Clock.Uptime + SecondsBetweenBeats;
    }

    public void SendMessage(int protocolId, IMessage message)
    {
        byte[] body = message.ToByteArray();
        var frame = ByteBuffer.Allocate(2 * Number + body.Length);
        // The length leaves itself out: a body of 10 bytes gives 14, in a frame of 18.
        frame.WriteInt(Number + body.Length);
        frame.WriteInt(protocolId);
        frame.WriteBytes(body);
        DEBUG.Log($"[Byte Server] protocolId:{protocolId} cout:{Number + body.Length} bytes");
        _webSocket?.Send(frame.ToArray());
    }

    protected override void OnUpdate()
    {
        while (_webSocket is not null && _webSocket.TryTake(out var happened)) Hear(happened);
        // Hear may have dropped the line just now, so it is looked at again.
        if (_webSocket is null || Clock.Uptime < _nextBeat) return;
        _nextBeat = Clock.Uptime + SecondsBetweenBeats;
        if (IsOpen) CmdHeartBeat.Creator().Send();
        else _webSocket.Open(); // nobody has answered so far
    }

    protected override void OnDestroyed() => Drop();

    void Hear(SocketEvent happened)
    {
        // Text messages have no case here and are passed over.
        switch (happened.Type)
        {
            case SocketEventType.Opened:
                // Makes a beat due at once; it follows the login, which goes out first.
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
    static void Receive(byte[] message)
    {
        var frame = ByteBuffer.Of(message);
        // A message under 12 bytes lacks a full head; the huge length makes the next check refuse
        // it.
        int length = message.Length < Head ? int.MaxValue : frame.ReadInt();
        if (length > frame.ReadableBytes)
        {
            EngineLog.Notice("数据异常");
            return;
        }
        int protocolId = frame.ReadInt(), feedback = frame.ReadInt();
        // Here the length counts number, feedback and body: 13 leaves 5 bytes of body. Anything
        // below 8 gives an empty one.
        var body = frame.ReadBytes(Math.Max(length, 2 * Number) - 2 * Number);
        try
        {
            // Pushes are numbered from 20000 up, replies below that.
            if (protocolId >= FirstPush) ResponseManager.Push(protocolId, body);
            else ResponseManager.Answer(new(protocolId, feedback), body);
        }
        catch (Exception mistake)
        {
            // Faults in the handlers end here too, so OnUpdate goes on to the next event.
            EngineLog.Notice($"The server's message {protocolId} makes no sense: {mistake.GetType().Name}");
        }
    }
}
