using System.Diagnostics.Tracing;
using System.Net;
using System.Text;

namespace Corvalis.Brambleton.Tests;

public sealed class OfflineWorldTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(.4)]
    [InlineData(.9)]
    public void TimeAndCountryAreToldWithoutASocket(double timeServer)
    {
        using var sockets = new SocketWatch();
        using var game = new OfflineGame(_folder.Path);
        LoadedDice.Put(timeServer);
        LocalDB.RequestServerPDTTime();
        LocalDB.ReqeustCountryName();
        game.Step();
        Assert.InRange(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds() - LocalDB.GetServerSecTimeNow(), 0, 1);
        Assert.True(LocalDB.serverTimeRequestedBefore);
        Assert.Equal(2, LocalDB.GetCountryName()!.Length);
        Assert.Empty(sockets.Seen);
    }

    /// <summary>A real server on this machine gets the fields in their order, and at most four requests at a time.</summary>
    [Fact]
    public async Task AConfiguredServerIsAskedWithForms()
    {
        using var sockets = new SocketWatch();
        using var game = new OfflineGame(_folder.Path);
        using var server = new HttpListener();
        string address = "http://127.0.0.1:" + FreePort() + "/";
        server.Prefixes.Add(address);
        server.Start();
        var answers = new List<string?>();
        KeyValuePair<string, string>[] form = [new("b", "1 2"), new("empty", ""), new("a", "&")];
        for (int i = 0; i < 5; i++) OrrinHttpHelper.Instance.MakeRequest(address + i, answers.Add, form);
        Assert.Equal(4, OrrinHttpHelper.GetCurTotalRequestCount());

        for (int i = 0; i < 5; i++)
        {
            var request = server.GetContextAsync();
            while (!request.IsCompleted) game.Step(1);
            var context = await request;
            using var body = new StreamReader(context.Request.InputStream);
            Assert.Equal("b=1+2&a=%26", await body.ReadToEndAsync());
            context.Response.StatusCode = i == 0 ? 500 : i == 1 ? 204 : 200;
            context.Response.Close(i > 2 ? Encoding.UTF8.GetBytes("yes") : [], willBlock: true);
            while (answers.Count <= i) game.Step(1);
        }
        Assert.Equal([null, null, "", "yes", "yes"], answers);
        Assert.NotEmpty(sockets.Seen);
    }

    [Fact]
    public void DocumentsAreKeptThroughRunsUntilThePlayerDeletesThem()
    {
        const string Odd = "../../odd|name", Json = """{"a":"b|c"}""";
        using (var game = new OfflineGame(_folder.Path)) VantorSdk.SetFirestore(Odd, Json);
        Assert.DoesNotContain(Directory.GetFiles(_folder.Path), file => file.Contains("odd"));
        for (int run = 0; run < 2; run++)
        {
            using var game = new OfflineGame(_folder.Path);
            var read = new List<string>();
            VantorSdkListener.OnFirestoreReadData += read.Add;
            VantorSdk.ReadFirestore(Odd);
            VantorSdk.ReadFirestore("configs", "event_config");
            Assert.Empty(read);
            game.Step(2);
            Assert.Equal($"{Odd}|{(run == 0 ? Json : "{}")}", read[0]);
            Assert.StartsWith("configs|event_config|{\"events\":[{", read[1]);
            VantorSdk.ForgetPlayer();
        }
    }

    [Fact]
    public void ABreakPaysOnceAndOnlyWhoSeesAllOfIt()
    {
        using var game = new OfflineGame(_folder.Path);
        var rewards = new List<string>();
        VantorSdkListener.OnAdEvent += (type, id, tag, _) => rewards.Add($"{type} {id} {tag}");
        VantorSdk.ShowRewardAd("Energy", 1);
        game.Step(60);
        Assert.True(Game.IsSimulationPaused() && !VantorSdk.HasRewardAd());
        game.Step(300);
        Assert.False(Game.IsSimulationPaused());
        VantorSdk.ShowRewardAd("Energy", 1);
        game.Step(60);
        game.Tap("CloseAdvert");
        game.Step(300);
        Assert.Equal(["RewardAdShowFinished 1 Energy", "RewardAdShowFailed 1 Energy"], rewards);
    }

    static int FreePort()
    {
        using var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    /// <summary>Notices whoever connects to anything.</summary>
    sealed class SocketWatch : EventListener
    {
        readonly List<string?> _seen = [];

        public string?[] Seen
        {
            get
            {
                lock (_seen) return [.. _seen];
            }
        }

        protected override void OnEventSourceCreated(EventSource source)
        {
            if (source.Name is "System.Net.Sockets" or "System.Net.NameResolution") EnableEvents(source, EventLevel.Informational);
        }

        protected override void OnEventWritten(EventWrittenEventArgs written)
        {
            if (written.EventName is { } name && name.Contains("Start"))
                lock (_seen) _seen.Add(name);
        }
    }
}
