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

    static Dictionary<string, Download> _activeDownloads = [];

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
            Fetch(next, Tell, bundle =>
            {
                if (bundle is not null) loaded[next.name] = bundle;
                done += next.bytes;
                Tell(0);
                FetchFrom(index + 1);
            });

            void Tell(long arrived) => progress?.Invoke(total > 0 ? (float)(done + arrived) / total : 1, done + arrived, next.name);
        }
    }

    /// <summary>What came with the game or was fetched before needn't be fetched, unless the catalogue knows a newer one.</summary>
    static void Fetch(AssetMapBundle wanted, Action<long> arriving, Action<AssetBundle?> done)
    {
        bool isOnItsWay = _activeDownloads.TryGetValue(wanted.name, out var download);
        download ??= _activeDownloads[wanted.name] = new();
        download.Arriving += arriving;
        download.Done += done;
        if (isOnItsWay) return;
        if ((Open(wanted, Resources.Bytes($"Bundles/{wanted.name}")) ?? Open(wanted, AssetBundleCache.Read(wanted))) is { } own) End(wanted.name, own);
        else OrrinHttpHelper.Instance.Download($"{PublisherSettings.BundleServer}/{AssetMap.Version}/{wanted.name}", archive =>
        {
            var bundle = Open(wanted, archive);
            if (bundle is null) EngineLog.Notice($"The bundle {wanted.name} can't be had now.");
            else AssetBundleCache.Keep(wanted, archive!);
            End(wanted.name, bundle);
        }, timeoutSecond: Patience, arriving: download.Tell);
    }

    static void End(string name, AssetBundle? bundle)
    {
        _activeDownloads.Remove(name, out var download);
        download!.End(bundle);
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

    /// <summary>A bundle on its way, and all who wait for it.</summary>
    sealed class Download
    {
        public event Action<long>? Arriving;
        public event Action<AssetBundle?>? Done;

        public void Tell(long arrived) => Arriving?.Invoke(arrived);

        public void End(AssetBundle? bundle) => Done?.Invoke(bundle);
    }
}
