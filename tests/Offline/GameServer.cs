/*
 * Runs a web server on the local machine with one WebSocket, to which the game connects as it
 * would to the real one. The constructor returns once it is listening. Listen queues what the game
 * sends, a test reads it with Take and answers with Say. As the publisher's SDK it also tells the
 * game, through Call, whether and where to connect.
 */
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Net.WebSockets;
using Google.Protobuf;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Corvalis.Brambleton.Tests;

/// <summary>A real game server on this machine. It says what a test wants, also what is wrong.</summary>
sealed class GameServer : IDisposable, IPublisherSdk
{
    readonly WebApplication _app;
    /// <summary>
    /// Filled on the server's threads while the test's thread takes from it.
    /// </summary>
    readonly ConcurrentQueue<byte[]> _heard = [];
    /// <summary>
    /// Set when a guest is accepted and not cleared when he leaves, so HasGuest tells whether
    /// anyone has ever come.
    /// </summary>
    WebSocket? _line;

    public GameServer()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        _app = builder.Build();
        _app.UseWebSockets();
        _app.Map("/ws", Listen);
        _app.StartAsync().GetAwaiter().GetResult();
    }

    /// <summary>What the publisher says from afar.</summary>
    public int IsOpen { get; init; } = 1000;

    /// <summary>
    /// Null stands for this server's own address; an empty text is passed on as it is.
    /// </summary>
    public string? Address { get; init; }

    public bool HasGuest => _line is not null;

    public object? Call(string method, params object?[] arguments) => (method, arguments) switch
    {
        ("getRemoteConfigInt", ["OpenMergeClient"]) => IsOpen,
        ("getRemoteConfigInt", _) => 0,
        ("getRemoteConfigString", ["MergeClientWWW"]) => Address ?? _app.Urls.Single().Replace("http", "ws") + "/ws",
        _ => method.StartsWith("get") || method is "me" ? "" : method.StartsWith("is") || method.StartsWith("has") ? false : null,
    };

    /// <returns>The number and the body of the next message; null before there is one.</returns>
    public (int Number, byte[] Body)? Take()
    {
        if (!_heard.TryDequeue(out var frame)) return null;
        // The length doesn't count its own four bytes: with a body of 3 the frame has 11 bytes and
        // says 7.
        Assert.Equal(frame.Length - 4, BinaryPrimitives.ReadInt32BigEndian(frame));
        return (BinaryPrimitives.ReadInt32BigEndian(frame.AsSpan(4)), frame[8..]);
    }

    public void Say(int number, IMessage? message = null, int feedback = CmdBase.SUCCESS)
    {
        byte[] body = message?.ToByteArray() ?? [];
        // Answers carry a feedback number that requests don't have, so a body of 3 gives a length
        // of 11.
        Say([.. Write(8 + body.Length), .. Write(number), .. Write(feedback), .. body]);
    }

    public void Say(byte[] frame, WebSocketMessageType type = WebSocketMessageType.Binary) =>
        _line!.SendAsync(frame, type, endOfMessage: true, TestContext.Current.CancellationToken).GetAwaiter().GetResult();

    public static byte[] Write(int number)
    {
        byte[] bytes = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(bytes, number);
        return bytes;
    }

    public void Dispose() => _app.DisposeAsync().AsTask().GetAwaiter().GetResult();

    async Task Listen(HttpContext context)
    {
        using var line = await context.WebSockets.AcceptWebSocketAsync();
        _line = line;
        // Used again for each message; the range put into the queue is a copy.
        byte[] frame = new byte[1 << 20];
        try
        {
            while (await line.ReceiveAsync(frame, context.RequestAborted) is { MessageType: not WebSocketMessageType.Close } received) _heard.Enqueue(frame[..received.Count]);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException)
        {
            // the game has gone
        }
    }
}
