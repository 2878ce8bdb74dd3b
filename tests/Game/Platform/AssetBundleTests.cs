/*
 * Fetches asset bundles from a server that is only a dictionary, and checks what arrives, what is
 * asked for and what is kept. Put builds a zip, lays it on the server under version 7 and returns
 * its catalogue entry. Open points the game at that server and starts the content system, so
 * catalogue and files must be in place before it is called. Every request is noted in _asked,
 * which shows whether something was fetched twice.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;
using Corvalis.Module.Core;
using Corvalis.Module.Services.AssetBundles;

namespace Corvalis.Brambleton.Tests;

/// <summary>What events need may come later than the game.</summary>
public sealed class AssetBundleTests : IDisposable
{
    const string Setting = "BRAMBLETON_BUNDLE_SERVER";

    readonly Dictionary<string, byte[]> _server = [];
    /// <summary>
    /// Lives as long as the test, so it also adds up the requests of several runs of the game.
    /// </summary>
    readonly List<string> _asked = [];

    public void Dispose() => Environment.SetEnvironmentVariable(Setting, null);

    [Fact]
    public void AnEventIsFetchedOnceWithAllThatItNeeds()
    {
        using var game = new HeadlessGame("...");
        // Sakura needs Trees. Damaged gets a checksum that doesn't fit its file, so its download
        // has to fail and its text must stay unknown.
        var map = new AssetMapObject(7, [Put("Sakura", "Event/petal.txt", "pink", "Trees"), Put("Trees", "Event/tree.txt", "tall"), Put("Damaged", "Event/none.txt", "?") with { crc = 1 }]);
        _server["/bundles/7/assetmap.json"] = JsonSerializer.SerializeToUtf8Bytes(map);
        _server["/bundles/version/"] = "7"u8.ToArray();
        Open(game);

        long? size = null;
        RemoteController.RequestSize("Sakura", missing => size = missing);
        // Asked twice while the first download is still under way: both calls give the same
        // answer, and the file is fetched once.
        var (first, second) = (RemoteController.DownloadDependencies("Sakura"), RemoteController.DownloadDependencies("Sakura"));
        RemoteController.DownloadDependencies("Damaged");
        Assert.True(RemoteController.IsDownLoading("Sakura"));
        game.Step(60);

        // The size expected is that of Sakura's own file, without the one it needs.
        Assert.Equal((map.bundles[0].bytes, first, true, false), (size, second, RemoteController.GetDownloadResult("Sakura"), RemoteController.GetDownloadResult("Damaged")));
        // The tree is there though nobody asked for Trees by name: it came along as something
        // Sakura needs.
        Assert.Equal(("pink", "tall", null), (Resources.Text("Event/petal.txt"), Resources.Text("Event/tree.txt"), Resources.Text("Event/none.txt")));
        Assert.Single(_asked, "/bundles/7/Sakura");
    }

    /// <summary>The next run finds on the disk what this one has fetched, until the catalogue has forgotten it.</summary>
    [Fact]
    public void WhatWasFetchedOnceStaysHere()
    {
        using var folder = new TemporaryFolder();
        var map = new AssetMapObject(7, [Put("Sakura", "petal", "pink", "Trees"), Put("Trees", "tree", "tall")]);
        for (int run = 0; run < 2; run++)
        {
            using var game = new HeadlessGame("...");
            // Both runs share this folder, and it must be set before Open, so that the second run
            // finds the files of the first.
            QVFileHandler.PersistentPath = folder.Path;
            Prefs.SetString("KH_ASSETMAP_JSON_", JsonSerializer.Serialize(map));
            Open(game);
            // The server has no version here, so the stored catalogue is used and an error is
            // logged, which is expected.
            game.TakeErrors();
            long? size = null;
            RemoteController.RequestSize("Sakura", missing => size = missing);
            game.Step(5);
            // The first run misses the whole file and has no text; the second misses 0 bytes and
            // can read it before any download.
            Assert.Equal((run == 0 ? map.bundles[0].bytes : 0, run == 0 ? null : "pink"), (size, Resources.Text("petal")));
            if (run == 0) RemoteController.DownloadDependencies("Sakura");
            game.Step(60);
            // Clears the server setting between the runs; the next Open sets it again.
            Dispose();
        }
        Assert.Single(_asked, "/bundles/7/Sakura");
    }

    [Fact]
    public void FilesOfSeveralBundlesComeTogetherAndWhatNobodyHasIsNamed()
    {
        using var game = new HeadlessGame("...");
        Prefs.SetString("KH_ASSETMAP_JSON_", JsonSerializer.Serialize(new AssetMapObject(7, [Put("Sakura", "petal", "pink"), Put("Trees", "tree", "tall")])));
        Open(game);
        // Takes away the errors of the opening, so that the one counted at the end belongs to the
        // unknown dragon.
        game.TakeErrors();
        (string? Petal, string? Tree, int Count, string? Error) answer = default;
        // Two of the three names are known. They are handed over in spite of the third, together
        // with an error text.
        ServiceLocator.Instance.GetService<IAssetBundleService>()!.GetAssetsAsync(["petal", "tree", "dragon"], null, (assets, error) =>
            answer = (Encoding.UTF8.GetString(assets["petal"]!), Encoding.UTF8.GetString(assets["tree"]!), assets.Count, error));
        game.Step(20);
        Assert.Equal(("pink", "tall", 2, "requested unknown assets"), answer);
        Assert.Equal(1, game.TakeErrors());
    }

    [Fact]
    public void WithoutAnAnswerTheLatestCatalogueCounts()
    {
        using var game = new HeadlessGame("...");
        Prefs.SetString("KH_ASSETMAP_JSON_", JsonSerializer.Serialize(new AssetMapObject(5, [])));
        Open(game);
        Assert.Equal((true, 5), (AssetMap.IsLoaded, AssetMap.Version));
        game.TakeErrors(); // the server has no version
    }

    /// <summary>An address without a host is answered on this machine.</summary>
    void Open(HeadlessGame game)
    {
        // Setting and transport must both stand before Begin, which starts asking for the
        // catalogue.
        Environment.SetEnvironmentVariable(Setting, "/bundles");
        OrrinHttpHelper.Home = new Shelf(this);
        BundledContent.Begin();
        game.Step(20);
    }

    AssetMapBundle Put(string name, string asset, string text, params string[] needs)
    {
        using var stream = new MemoryStream();
        // The inner block closes the archive before the bytes are taken, because a zip's directory
        // is written only on closing.
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true))
        using (var entry = archive.CreateEntry(asset).Open()) entry.Write(Encoding.UTF8.GetBytes(text));
        byte[] file = _server[$"/bundles/7/{name}"] = stream.ToArray();
        // Checksum and length are taken from the finished file, so the entry fits what the server
        // hands out.
        return new(name, 1, AssetBundleDownloader.Checksum(file), file.Length, [asset], needs);
    }

    sealed class Shelf(AssetBundleTests its) : IWebTransport
    {
        public Task<byte[]?> Send(WebRequest request)
        {
            its._asked.Add(request.Url);
            // An address that isn't on the shelf gives null, which stands for no answer.
            return Task.FromResult(its._server.GetValueOrDefault(request.Url));
        }
    }
}
