/*
 * Connects the game to a GameServer on this machine and checks what it sends, when it refuses to
 * connect and which answers it accepts. Connect sets up a HeadlessGame with the server as its
 * publisher, Hear waits for the next message, and Until steps the game while real time passes. The
 * test of the whole garden uses a GameRun instead, because it saves and loads a real one.
 */
using System.Text;
using Merge.Proto.C2SLoginProto;
using Merge.Proto.ResultDataProto;
using Merge.Proto.SaveCloudProto;
using Merge.Proto.SyncPlayerProto;

namespace Corvalis.Brambleton.Tests;

public sealed class GameServerTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheGameSaysWhoPlaysAndThatItIsStillThere()
    {
        using var server = new GameServer();
        using var game = Connect(server);
        // The login must come first and a heartbeat right after it. Hear skips nothing, so any
        // other message in between would fail the test.
        var (number, body) = Hear(game, server);
        Assert.Equal((MergeProtocolConstant.CS_LOGIN, SyncDataParse.GetSyncMyUid()), (number, C2SLogin.Parser.ParseFrom(body).Uid));
        Assert.Equal(MergeProtocolConstant.CS_HEART_BEAT, Hear(game, server).Number);
        // The next heartbeat must not come within 1200 steps, but is awaited after 300 more.
        game.Step(20 * 60);
        Assert.Null(server.Take());
        game.Step(5 * 60);
        Assert.Equal(MergeProtocolConstant.CS_HEART_BEAT, Hear(game, server).Number);

        // The answer to a request has the request's number plus one, and its arrival ends the
        // waiting.
        server.Say(MergeProtocolConstant.CS_LOGIN + 1, new ResultData { Dict = { new StringDict { Key = "isNewPlayer", Value = "1" } } });
        Until(game, static () => !ResponseManager.IsWaiting(MergeProtocolConstant.CS_LOGIN + 1));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(999)]
    [InlineData(1001)]
    public void WithoutBeingToldNobodyConnects(int isOpen)
    {
        using var server = new GameServer { IsOpen = isOpen };
        // Without isExpected: false, Connect would wait for a connection that must not come, and
        // fail.
        using var game = Connect(server, isExpected: false);
        game.Step(60);
        // Sending must also report failure when there is no connection, not throw.
        Assert.False(ClientManager.IsConnecting || server.HasGuest || CmdHeartBeat.Creator().Send());
    }

    [Theory]
    [InlineData("")]
    [InlineData("nowhere")]
    [InlineData("http://127.0.0.1/ws")]
    [InlineData("ws://example.com/ws")]
    public void NobodyIsSpokenToInTheClearOrWithoutAnAddress(string address)
    {
        using var server = new GameServer { Address = address };
        using var game = Connect(server, isExpected: false);
        game.Step(60);
        Assert.False(ClientManager.IsConnecting || server.HasGuest);
    }

    /// <summary>Whatever comes, the game plays on, and what makes sense afterwards is heard.</summary>
    [Fact]
    public void LiesChangeNothing()
    {
        using var server = new GameServer();
        using var game = Connect(server);
        // A value that the server's data doesn't hold, to see that taking this data leaves it
        // alone.
        Currencies.SetCurrencyAmount(CurrencyID.IslandPower, 7, allowOverflowOfCap: true);
        // The parts of a frame after its length: a number, a good feedback and three bytes that
        // are no message. Their true length is 4 + 4 + 3 = 11.
        byte[] push = GameServer.Write(MergeModelConstant.MODEL_PLAYER_DATA), fine = GameServer.Write(CmdBase.SUCCESS), nonsense = [0xFF, 0xFF, 0xFF];
        // One of these lengths, 11, is right, so there only the body is wrong. In the next line
        // the length is right throughout and the number changes.
        foreach (int length in (int[])[int.MinValue, -1, 0, 7, 8, 11, 100, int.MaxValue]) server.Say([.. GameServer.Write(length), .. push, .. fine, .. nonsense]);
        foreach (int number in (int[])[int.MinValue, 0, 10002, 10003, 19999, 20000, 20009, int.MaxValue]) server.Say([.. GameServer.Write(11), .. GameServer.Write(number), .. fine, .. nonsense]);
        server.Say([]);
        server.Say([0, 0]);
        // It promises 8 bytes after the length but brings only 4, and the feedback is missing.
        server.Say([.. GameServer.Write(8), .. push]);
        server.Say(Encoding.UTF8.GetBytes("hello"), System.Net.WebSockets.WebSocketMessageType.Text);

        server.Say(MergeModelConstant.MODEL_PLAYER_DATA, new PlayerData { Emblems = 55, CapEmblems = 1000, ShopSaveData = new() });
        // Messages arrive in the order they were sent, so once this one has worked, the game has
        // got past all the bad ones.
        Until(game, static () => Currencies.Emblems == 55);
        Assert.Equal(7, Currencies.IslandPower); // the server doesn't know the island
        Assert.True(ClientManager.IsConnecting);
    }

    /// <summary>There is no second try in one run.</summary>
    [Fact]
    public void WhoeverHangsUpIsNotCalledAgain()
    {
        // Not a using, for it is closed in the middle of the test while the game goes on.
        var server = new GameServer();
        using var game = Connect(server);
        server.Dispose();
        Until(game, static () => !ClientManager.IsConnecting);
        game.Step(60 * 60);
        Assert.False(CmdHeartBeat.Creator().Send());
    }

    /// <summary>Half a garden changes nothing. A whole one takes the place of this one, but for what the server doesn't know.</summary>
    [Fact]
    public void TheServersGardenIsTakenWholeOrNotAtAll()
    {
        using var server = new GameServer();
        // The server is put in place while the run builds its world, before Enter, so that the
        // game finds it when it connects.
        using var run = new GameRun(_folder.Path, world: () => VantorSdk.Services = server);
        run.Enter();
        run.Step(300);
        Until(run, static () => ClientManager.IsConnecting);
        Currencies.Credit(CurrencyID.Emblems, 5);
        Currencies.SetCurrencyAmount(CurrencyID.IslandPower, 7, allowOverflowOfCap: true);
        // Saved before the upload is asked for, so that the copy holds the amounts just set.
        Game.SaveCurrentSceneAndPlayerData();
        CmdSaveCloudAll.Creator().Send();
        (int, byte[] Body)? heard = null;
        // Login and heartbeats come through the same queue. Each Take that brings something else
        // drops it, and the wait goes on.
        Until(run, () => (heard = server.Take()) is (MergeProtocolConstant.CS_SAVE_CLOUD_ALL, _));
        var copy = SaveCloud.Parser.ParseFrom(heard!.Value.Body);
        CmdDownLoadCloudAll.Creator("me").Send();

        // The game has 5 emblems and the copy 99, so the amount tells which garden is in use.
        copy.PlayData.Emblems = 99;
        // Asked for, but without its monsters: a panel must come up and the 5 emblems must stay.
        server.Say(MergeModelConstant.MODEL_DOWNLOADALL, new SaveCloud(copy) { Monsters = null });
        Until(run, static () => UIManager.HasUI);
        Assert.Equal(5, Currencies.Emblems);
        run.Step(60);
        UIManager.GetLastShowingUI()!.GoBack();
        run.Step(60);

        server.Say(MergeModelConstant.MODEL_DOWNLOADALL, copy); // nobody has asked for it
        run.Step(60);
        Assert.Equal(5, Currencies.Emblems);

        // The same copy as before, and now it is taken, because this time a request came first.
        // The island power stays at 7, as the server doesn't know it.
        CmdDownLoadCloudAll.Creator("me").Send();
        server.Say(MergeModelConstant.MODEL_DOWNLOADALL, copy);
        Until(run, static () => Currencies.Emblems == 99 && Game.IsPlayable);
        Assert.Equal(7, Currencies.IslandPower);
    }

    HeadlessGame Connect(GameServer server, bool isExpected = true)
    {
        var game = new HeadlessGame("...", _folder.Path, isHome: true);
        LocalDB.UpdateFirebaseID("me");
        // The services must be set before both calls to Init, which look for the publisher's
        // settings and the address.
        VantorSdk.Services = server;
        VantorSdk.Init();
        ClientManager.Init();
        if (isExpected) Until(game, static () => ClientManager.IsConnecting);
        return game;
    }

    static (int Number, byte[] Body) Hear(HeadlessGame game, GameServer server)
    {
        (int, byte[])? heard = null;
        Until(game, () => (heard = server.Take()) is not null);
        return heard!.Value;
    }

    static void Until(HeadlessGame game, Func<bool> isThere) => Until(() => game.Step(), isThere);

    static void Until(GameRun run, Func<bool> isThere) => Until(() => run.Step(1), isThere);

    /// <summary>For what comes from outside, which has a clock of its own.</summary>
    internal static void Until(Action step, Func<bool> isThere)
    {
        // Real time, as the socket doesn't follow the game's clock. Each round sleeps 5 ms so that
        // data can arrive, then steps the game so that it can handle them; after 20 seconds the
        // test fails instead of hanging.
        var patience = System.Diagnostics.Stopwatch.StartNew();
        while (!isThere())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromSeconds(20));
#pragma warning disable RS0030 // the game's clock doesn't move what comes from outside
            Thread.Sleep(5);
#pragma warning restore RS0030
            step();
        }
    }
}
