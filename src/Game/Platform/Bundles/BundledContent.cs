using Corvalis.Brambleton;
using Corvalis.Module.Core;

namespace Corvalis.Module.Services.AssetBundles;

/// <summary>What an event, the forest or the island needs, from a server that has it. Each has a bundle of its name.</summary>
public sealed class BundledContent(IAssetBundleService bundles) : IRemoteContent
{
    const float SecondsToSecondTry = 5;

    readonly Dictionary<string, RemoteDownload> _downloads = [];

    /// <summary>From now on, what isn't here is looked for there.</summary>
    public static void Begin()
    {
        var service = new AssetBundleService();
        ServiceLocator.Instance.BootService(typeof(IAssetBundleService), service);
        RemoteController.Content = new BundledContent(service);
        AssetMap.Load();
        DelayInvoke.DelayDo(static () =>
        {
            if (!AssetMap.IsLoaded) AssetMap.Reload();
        }, SecondsToSecondTry, ignoreTimeScale: true);
    }

    public bool IsKnown => bundles.IsReady;

    public void Ask() => AssetMap.Reload();

    public void RequestSize(string key, Action<long?> answered) =>
        DelayInvoke.DelayDo(() => answered(IsKnown ? FindMissingBytes(key) : null), 1f / Clock.Rate, ignoreTimeScale: true);

    public RemoteDownload? DownloadOf(string key) => _downloads.GetValueOrDefault(key);

    public RemoteDownload Fetch(string key)
    {
        var download = _downloads[key] = new() { Total = AssetMap.GetBundleInfo(key)?.bytes ?? 0 };
        bundles.LoadAssetBundleAsync(key, (_, bytes, _) => download.Done = bytes, (_, bundle) =>
            (download.HasFailed, download.IsDone) = (bundle is null && AssetMap.GetBundleInfo(key) is not null, true));
        return download;
    }

    /// <summary>What an earlier run has fetched is opened on the way.</summary>
    long FindMissingBytes(string key)
    {
        if (bundles.IsAssetBundleLoaded(key) || AssetMap.GetBundleInfo(key) is not { } wanted) return 0;
        if (!wanted.deps.Select(AssetMap.GetBundleInfo).Append(wanted).All(static it => it is not null && AssetBundleCache.Has(it))) return wanted.bytes;
        Fetch(key);
        return 0;
    }
}
