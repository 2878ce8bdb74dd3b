using Corvalis.Brambleton;

namespace Corvalis.Module.Services.AssetBundles;

/// <param name="share">From 0 to 1.</param>
/// <param name="bytes">How many are here.</param>
/// <param name="name">Which bundle came last.</param>
public delegate void AssetBundleProgressEvent(float share, long bytes, string name);

/// <param name="bundle">Null if it couldn't be had.</param>
public delegate void AssetBundleLoadedEvent(string name, AssetBundle? bundle);

/// <param name="error">Null if all went well.</param>
public delegate void AssetBundlesLoadedEvent(IReadOnlyDictionary<string, AssetBundle> bundles, string? error);

/// <param name="assets">By name.</param>
/// <param name="error">Null if all went well.</param>
public delegate void AssetsLoadedEvent(IReadOnlyDictionary<string, byte[]?> assets, string? error);

/// <summary>Fetches bundles one after the other. Whoever wants one that is on its way already waits for the same.</summary>
public static class AssetBundleDownloader
{
    const int Patience = 120;

    static Dictionary<string, List<Action<AssetBundle?>>> _activeDownloads = [];

    public static void RequestAssetBundles(IReadOnlyList<AssetMapBundle> wanted, AssetBundleProgressEvent? progress, AssetBundlesLoadedEvent response)
    {
        var loaded = new Dictionary<string, AssetBundle>();
        long total = wanted.Sum(static it => it.bytes), done = 0;
        FetchFrom(0);

        void FetchFrom(int index)
        {
            if (index == wanted.Count)
            {
                response(loaded, loaded.Count < wanted.Count ? "failed to download one or more asset bundles" : null);
                return;
            }
            var next = wanted[index];
            Fetch(next, bundle =>
            {
                if (bundle is not null) loaded[next.name] = bundle;
                done += next.bytes;
                progress?.Invoke(total > 0 ? (float)done / total : 1, done, next.name);
                FetchFrom(index + 1);
            });
        }
    }

    /// <summary>What came with the game needn't be fetched, unless the catalogue knows a newer one.</summary>
    static void Fetch(AssetMapBundle wanted, Action<AssetBundle?> done)
    {
        if (_activeDownloads.TryGetValue(wanted.name, out var waiting))
        {
            waiting.Add(done);
            return;
        }
        _activeDownloads[wanted.name] = [done];
        if (Open(wanted, Resources.Bytes($"Bundles/{wanted.name}")) is { } own) End(wanted.name, own);
        else OrrinHttpHelper.Instance.Download($"{PublisherSettings.BundleServer}/{AssetMap.Version}/{wanted.name}", archive =>
        {
            var bundle = Open(wanted, archive);
            if (bundle is null) EngineLog.Notice($"The bundle {wanted.name} can't be had now.");
            End(wanted.name, bundle);
        }, timeoutSecond: Patience);
    }

    static void End(string name, AssetBundle? bundle)
    {
        _activeDownloads.Remove(name, out var waiting);
        foreach (var done in waiting!) done(bundle);
    }

    /// <returns>Null for what was damaged on its way, or is an older one.</returns>
    static AssetBundle? Open(AssetMapBundle wanted, byte[]? archive)
    {
        if (archive is null || Checksum(archive) != wanted.crc) return null;
        try
        {
            return new(wanted.name, archive);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>The usual CRC-32, as archives have it.</summary>
    public static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        uint sum = uint.MaxValue;
        foreach (byte it in bytes)
        {
            sum ^= it;
            for (int bit = 0; bit < 8; bit++) sum = (sum & 1) == 0 ? sum >> 1 : sum >> 1 ^ 0xEDB88320;
        }
        return ~sum;
    }
}
