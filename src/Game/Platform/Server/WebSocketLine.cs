using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Threading.Channels;

namespace Corvalis.Brambleton;

/// <summary>A WebSocket. Whoever plays is told in each message, so only servers on this machine are spoken to in the clear.</summary>
sealed class WebSocketLine : IServerSocket
{
    const int MostBytes = 16 << 20;

    readonly Uri _address;
    readonly ConcurrentQueue<(Attempt Attempt, SocketEvent Event)> _events = [];
    Attempt? _attempt;

    /// <exception cref="UriFormatException">There is no such address.</exception>
    /// <exception cref="ArgumentException">It is a foreign one, and anybody could listen.</exception>
    public WebSocketLine(string address)
    {
        _address = new(address);
        if (_address.Scheme != Uri.UriSchemeWss && !(_address.Scheme == Uri.UriSchemeWs && _address.IsLoopback)) throw new ArgumentException("A game server has to be asked over wss.");
    }

    public bool IsOpen => _attempt is { Socket.State: WebSocketState.Open };

    public void Open()
    {
        Close();
        _ = Run(_attempt = new());
    }

    public void Close()
    {
        _attempt?.Messages.Writer.TryComplete();
        _attempt?.End.Cancel();
        _attempt = null;
    }

    public void Send(byte[] message) => _attempt?.Messages.Writer.TryWrite(message);

    /// <summary>What an old attempt still has to say interests nobody.</summary>
    public bool TryTake(out SocketEvent happened)
    {
        while (_events.TryDequeue(out var next))
        {
            happened = next.Event;
            if (next.Attempt == _attempt) return true;
        }
        happened = default;
        return false;
    }

    async Task Run(Attempt attempt)
    {
        using var socket = attempt.Socket;
        try
        {
            await socket.ConnectAsync(_address, attempt.End.Token).ConfigureAwait(false);
            Tell(SocketEventType.Opened);
            var sending = Send(attempt);
            while (await Receive(attempt).ConfigureAwait(false) is var (type, message)) Tell(type, message);
            attempt.Messages.Writer.TryComplete();
            await sending.ConfigureAwait(false);
            Tell(SocketEventType.Closed);
        }
        catch
        {
            Tell(SocketEventType.Failed); // whatever it was: its message would tell the address
        }

        void Tell(SocketEventType type, byte[]? message = null) => _events.Enqueue((attempt, new(type, message ?? [])));
    }

    /// <summary>The socket takes one message at a time.</summary>
    static async Task Send(Attempt attempt)
    {
        await foreach (byte[] message in attempt.Messages.Reader.ReadAllAsync(attempt.End.Token).ConfigureAwait(false))
            await attempt.Socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, attempt.End.Token).ConfigureAwait(false);
    }

    /// <returns>Null when the server has closed the line.</returns>
    static async Task<(SocketEventType Type, byte[] Message)?> Receive(Attempt attempt)
    {
        using var message = new MemoryStream();
        byte[] part = new byte[4096];
        while (true)
        {
            var received = await attempt.Socket.ReceiveAsync(part, attempt.End.Token).ConfigureAwait(false);
            if (received.MessageType == WebSocketMessageType.Close) return null;
            message.Write(part, 0, received.Count);
            if (message.Length > MostBytes) throw new InvalidDataException("It is larger than any saved game.");
            if (received.EndOfMessage) return (received.MessageType == WebSocketMessageType.Text ? SocketEventType.Text : SocketEventType.Data, message.ToArray());
        }
    }

    /// <summary>A socket can be opened once.</summary>
    sealed class Attempt
    {
        public ClientWebSocket Socket { get; } = new();

        public CancellationTokenSource End { get; } = new();

        public Channel<byte[]> Messages { get; } = Channel.CreateUnbounded<byte[]>();
    }
}
