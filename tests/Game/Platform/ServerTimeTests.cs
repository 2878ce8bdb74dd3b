/*
 * Checks how the game learns the time from servers that answer well, badly or not at all. Server
 * takes the network's place, gives the same answer to each request and notes the addresses, so a
 * test can see whether the game moved on to another one. Answers arrive only while frames run, so
 * the tests step the frame loop after asking.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class ServerTimeTests : IDisposable
{
    const long Midnight = 1704067200; // the beginning of 2024

    readonly LoggedErrors _errors;

    public ServerTimeTests()
    {
        FreshStatics.Restore();
        _errors = [];
        LoadedDice.Put(0);
    }

    public void Dispose() => _errors.Dispose();

    /// <summary>
    /// A time with an offset is turned into UTC: 08:00 at +08:00 is midnight. One without an offset
    /// is read as UTC. Where no time is found, the caller still gets an answer, -1.
    /// </summary>
    [Theory]
    [InlineData("1704067200", Midnight)]
    [InlineData("""{"datetime":"2024-01-01T08:00:00+08:00"}""", Midnight)]
    [InlineData("""{"dateTime":"2024-01-01T00:00:00"}""", Midnight)]
    [InlineData("""{"dateTime":"2024-01-01T08:00:00+08:00"}""", Midnight)]
    [InlineData("""{"dateTime":"some time tomorrow"}""", -1)]
    [InlineData("""{"weather":"rather nice today"}""", -1)]
    [InlineData("<html>Nothing is here.</html>", -1)]
    [InlineData("", -1)]
    [InlineData(null, -1)]
    public void TheNextServerIsAskedWhenOneTellsNoTime(string? answer, long expected)
    {
        var server = new Server(answer);
        OrrinHttpHelper.Home = server;
        var told = new List<string>();
        for (int i = 0; i < 2; i++)
        {
            OrrinCloud.Instance.RequestSmartServerTime(told.Add);
            for (int frame = 0; frame < 3; frame++) FrameLoop.Step();
        }
        Assert.Equal([$"{expected}", $"{expected}"], told);
        // After a good answer the second request goes to the same address, after a bad one to
        // another.
        Assert.Equal(expected > 0, server.Asked[0] == server.Asked[1]);
        // Only the answer that is no JSON at all is logged; a missing one or one without a time
        // passes quietly.
        Assert.Equal(answer?.StartsWith('<') ?? false, _errors.Count > 0);
    }

    [Fact]
    public void WhoeverLooksAtAnEventAgainHearsTheTime()
    {
        using var game = new HeadlessGame("...", prepare: static it => it.EventType = EventTypeID.CommonScoreCollection);
        game.Step(Clock.Rate);
        // Lets the timeout run out before a working server is put in place, so the time can only
        // come from the request that the regained focus sets off.
        Clock.Step(LocalDB.requestTimeTimeoutSec);
        OrrinHttpHelper.Home = new Server($"{Midnight}");
        FrameLoop.Focus(true);
        game.Step(3);
        Assert.Equal(Midnight, LocalDB.GetServerSecTime());
    }

    sealed class Server(string? answer) : IWebTransport
    {
        public List<string> Asked { get; } = [];

        public Task<byte[]?> Send(WebRequest request)
        {
            Asked.Add(request.Url);
            return Task.FromResult(answer is null ? null : System.Text.Encoding.UTF8.GetBytes(answer));
        }
    }
}
