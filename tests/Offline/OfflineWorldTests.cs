/*
 * Asks the offline world for the time, prices, adverts, documents and cloud functions through the
 * static calls the game itself uses, and checks what comes back. Most tests build an OfflineGame
 * on a temporary folder, which opens the world there. Many answers arrive only while frames run,
 * so a test asks, steps the game and then asserts. The folder outlives a game, so a test can start
 * another on it and see what was kept. SocketWatch tells whether anything really went to the
 * network.
 */
using System.Diagnostics.Tracing;
using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

public sealed class OfflineWorldTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so no case finds the files of another.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(.4)]
    [InlineData(.9)]
    public void TimeAndCountryAreToldWithoutASocket(double timeServer)
    {
        // Stands before the game, so that a connection made while the world opens is noticed too.
        using var sockets = new SocketWatch();
        using var game = new OfflineGame(_folder.Path);
        LoadedDice.Put(timeServer);
        // The first language names no country, so the answer has to come from the second: "de-AT"
        // gives "AT".
        LanguageManager.SystemLanguages = ["eo", "de-AT"];
        LocalDB.RequestServerPDTTime();
        LocalDB.ReqeustCountryName();
        game.Step();
        // Whole seconds are compared: the server's time may lag by one, but may not run ahead.
        Assert.InRange(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds() - LocalDB.GetServerSecTimeNow(), 0, 1);
        Assert.True(LocalDB.serverTimeRequestedBefore);
        Assert.Equal("AT", LocalDB.GetCountryName());
        Assert.Empty(sockets.Seen);
    }

    /// <summary>The lid was shut over night, and nothing counted the hours.</summary>
    [Fact]
    public void AMachineThatHasSleptAsksForTheTime()
    {
        using var game = new OfflineGame(_folder.Path);
        LocalDB.CheckForSleep();
        LocalDB.RequestServerPDTTime();
        game.Step(10);
        // Set moves the clock without stepping it. A server time merely counted on from the first
        // answer would now be 28,800 seconds behind. The test doesn't ask again itself, so the
        // check for sleep has to bring that about.
        Clock.Set(new DateTimeOffset(Clock.UtcDate).AddHours(8));
        LocalDB.CheckForSleep();
        game.Step();
        Assert.InRange(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds() - LocalDB.GetServerSecTimeNow(), 0, 1);
    }

    /// <summary>The player has named a folder of his own, and another program writes there.</summary>
    [Fact]
    public void WhatNobodyCanReadStopsNoFirstStart()
    {
        // Held without sharing for the whole test, so nobody else can open the codes. It is
        // declared before the run and so is released after it.
        using var open = new FileStream(_folder.File("codes.txt"), FileMode.Create, FileAccess.Write, FileShare.None);
        using var run = SharedGardenTests.Start(_folder.Path, now: null);
        string? answer = null;
        OrrinCloud.Instance.VerifyCDKey("", "SleepyHead", it => answer = it);
        run.Until(() => answer is not null);
        Assert.Contains("200", answer);
        // The code is still answered with 200, but the unreadable file has to be reported, and
        // just once.
        Assert.Single(run.TakeErrors());
    }

    /// <summary>His town is lost, and an older game has kept little else. Then nobody may begin anew unasked.</summary>
    [Theory]
    [InlineData("""{"Pharaoh":7}""", true)]
    [InlineData("{}", false)]
    public void WhatOlderGamesHaveLeftTellsThatSomebodyHasPlayed(string ranks, bool isKnown)
    {
        // No game is built here, so the static state is put back by hand before the world opens.
        FreshStatics.Restore();
        Directory.CreateDirectory(_folder.File("cloud"));
        File.WriteAllText(_folder.File("cloud/ranks.json"), ranks);
        OfflineWorld.Open(_folder.Path, static _ => { });
        // The file alone proves nothing: "{}" holds no rank and leaves the player unknown, while a
        // single rank is enough.
        Assert.Equal(isKnown, VantorSdk.KnowsPlayer());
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
        for (int i = 0; i < 6; i++) OrrinHttpHelper.Instance.MakeRequest(address + i, answers.Add, form);
        // No frame has run since the six calls, so four requests are under way and two wait for a
        // place.
        Assert.Equal(4, OrrinHttpHelper.GetCurTotalRequestCount());

        for (int i = 0; i < 6; i++)
        {
            // Frames go on while the listener waits, so that the game can send what is still
            // queued. Here i counts arrivals, which needn't match the number in the address.
            var request = server.GetContextAsync();
            GameServerTests.Until(() => game.Step(1), () => request.IsCompleted);
            var context = await request;
            using var body = new StreamReader(context.Request.InputStream);
            // The order given is kept and not sorted, the empty field is left out, a space becomes
            // a plus and the ampersand is escaped.
            Assert.Equal("b=1+2&a=%26", await body.ReadToEndAsync());
            if (i == 5) context.Response.ContentType = "text/plain; charset=scribble";
            context.Response.StatusCode = i == 0 ? 500 : i == 1 ? 204 : 200;
            context.Response.Close(i > 2 ? Encoding.UTF8.GetBytes("yes") : [], willBlock: true);
            // Waiting for each answer before the next reply puts the list in the order of the
            // replies.
            GameServerTests.Until(() => game.Step(1), () => answers.Count > i);
        }
        // In turn: 500 gives null, 204 gives null, 200 without a body gives empty text, two plain
        // answers give "yes", and an unknown charset gives null in spite of its 200.
        Assert.Equal([null, null, "", "yes", "yes", null], answers);
        // Shows that the watch does notice connections, without which an empty list elsewhere
        // would prove nothing.
        Assert.NotEmpty(sockets.Seen);
    }

    [Fact]
    public void DocumentsAreKeptThroughRunsUntilThePlayerDeletesThem()
    {
        // The key holds path signs and the bar that parts the fields of an answer, and the text
        // holds a bar too. Both have to come back unchanged.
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
            // Listeners are called from a later frame, not from within the request.
            Assert.Empty(read);
            game.Step(2);
            // The first run reads what the game before it has stored. The second reads "{}",
            // because the first has forgotten the player.
            Assert.Equal($"{Odd}|{(run == 0 ? Json : "{}")}", read[0]);
            Assert.StartsWith("configs|event_config|{\"events\":[{", read[1]);
            VantorSdk.ForgetPlayer();
            // Writing after the player is forgotten must not bring the folder back, or the next
            // run would find the document again.
            VantorSdk.SetFirestore(Odd, Json);
            Assert.False(Directory.Exists(_folder.File("cloud")));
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
        // After 60 frames the advert still runs: the game stands still, and no second advert is on
        // offer.
        Assert.True(Game.IsSimulationPaused() && !VantorSdk.HasRewardAd());
        game.Step(300);
        Assert.False(Game.IsSimulationPaused());
        VantorSdk.ShowRewardAd("Energy", 1);
        game.Step(60);
        game.Tap("CloseAdvert");
        VantorSdk.ShowRewardAd("Energy", 2);
        game.Step(60);
        Input.Strike(Key.Escape);
        // Long enough for a whole advert, so a late reward for one that was closed early would
        // show up in the list.
        game.Step(300);
        Assert.Equal(["RewardAdShowFinished 1 Energy", "RewardAdShowFailed 1 Energy", "RewardAdShowFailed 2 Energy"], rewards);
        Assert.False(UIManager.HasUI); // the key meant the advert, not the game
    }

    [Fact]
    public void ABreakThatFollowsAnotherAtOnceStillTakesTheBackKey()
    {
        using var game = new OfflineGame(_folder.Path);
        var rewards = new List<string>();
        VantorSdkListener.OnAdEvent += (type, id, _, _) =>
        {
            rewards.Add($"{type} {id}");
            // Starts the second from within the event of the first, before the first has cleared
            // up. Clearing up must not take the back key from its successor. The check of the id
            // keeps the second from starting yet another.
            if (id == 1) VantorSdk.ShowRewardAd("Energy", 2);
        };
        VantorSdk.ShowRewardAd("Energy", 1);
        game.Until(() => rewards.Count > 0);
        game.Step(60); // the first has gone by now
        Input.Strike(Key.Escape);
        game.Step(60);
        Assert.Equal(["RewardAdShowFinished 1", "RewardAdShowFailed 2"], rewards);
        Assert.False(UIManager.HasUI);
    }

    [Fact]
    public void ASettingThatIsChangedKeepsTheRestOfItself()
    {
        using var game = new OfflineGame(_folder.Path);
        var setting = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.remains_show, ForceRequst: true)!;
        // Reads two members of one setting, since a change that replaced the whole object would
        // lose one of them.
        Assert.Equal((true, 50), ((bool)setting["show"]!, (int)setting["open_power"]!));
    }

    [Fact]
    public void TheStoreKnowsWhatEachProductCosts()
    {
        using var game = new OfflineGame(_folder.Path);
        UIGlobal.RequestAllPaymentDatas();
        // The prices are there as soon as the request returns, without a frame between. Product
        // 999 gives "0", not null or empty text.
        Assert.Equal(["0.99", "4.99", "99.99", "0"], new[] { 401, 1005, 1100, 999 }.Select(UIGlobal.GetPaymentUSDPrice));
    }

    /// <summary>Callers ignore what is no object with a result, and then wait for ever.</summary>
    [Theory]
    [InlineData("social-init", null, "data")]
    [InlineData("social-my_friends", null, "data")]
    [InlineData("social-search_friend_by_tag", """{"tag":"a|b"}""", "message")]
    [InlineData("rank-init", """{"score":3,"event":"a|b","key":"Sakura1772928"}""", "leaderboard")]
    [InlineData("festivalrank-update", """{"event":"a|b","key":"Patrick1774137"}""", "rank")]
    public void EveryCloudFunctionAnswers(string name, string? parameters, string member)
    {
        using var game = new OfflineGame(_folder.Path);
        var answers = new List<string>();
        VantorSdkListener.OnCloudFunctionResult += answers.Add;
        if (parameters is null) VantorSdk.CloudFunction(name);
        else VantorSdk.CloudFunction(name, parameters);
        game.Step(2);
        // An answer is the name, a bar and the JSON. Some parameters contain "a|b", and a bar
        // passed on as it is would make three fields.
        string[] fields = Assert.Single(answers).Split('|');
        Assert.Equal((2, name), (fields.Length, fields[0]));
        var answer = JsonNode.Parse(fields[1])!;
        Assert.Equal("ok", (string?)answer["result"]);
        Assert.NotNull(answer[member]);
    }

    static int FreePort()
    {
        // Port 0 lets the system choose a free one. The probe closes on return, so that the
        // listener can take it.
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
                // Events may come from any thread, so the list is copied under the same lock that
                // guards adding.
                lock (_seen) return [.. _seen];
            }
        }

        protected override void OnEventSourceCreated(EventSource source)
        {
            // The base constructor already calls this for sources that exist; field initialisers
            // have run by then, so the list is ready.
            if (source.Name is "System.Net.Sockets" or "System.Net.NameResolution") EnableEvents(source, EventLevel.Informational);
        }

        protected override void OnEventWritten(EventWrittenEventArgs written)
        {
            // Counts beginnings, such as ConnectStart or ResolutionStart, so an attempt that fails
            // is noticed as well.
            if (written.EventName is { } name && name.Contains("Start"))
                lock (_seen) _seen.Add(name);
        }
    }
}
