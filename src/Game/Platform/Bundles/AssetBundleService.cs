/*
 * Turns names of assets or bundles into open bundles. A request for assets finds their bundles
 * through AssetMap, adds the direct dependencies, takes what _loadedBundleMap has and leaves the
 * rest to AssetBundleDownloader; what arrives is remembered in that map. The asynchronous methods
 * for one item wrap those for many, and GetAsset and GetAssets only read bundles that are already
 * open. AssetMap has to be loaded first, or no name is known.
 */
using Corvalis.Module.Core;

namespace Corvalis.Module.Services.AssetBundles;

/// <summary>Has bundles with all that they need, and finds things in them.</summary>
public interface IAssetBundleService
{
    /// <summary>
    /// Speaks of the catalogue only: it can be true while no bundle is loaded.
    /// </summary>
    bool IsReady { get; }

    /// <summary>
    /// Means open in memory; an archive that merely lies in the disk cache doesn't count.
    /// </summary>
    bool IsAssetBundleLoaded(string bundle);

    /// <summary>Whether the catalogue knows it.</summary>
    bool IsAssetBundled(string asset);

    AssetMapBundle? GetBundleInfoForAsset(string asset);

    void LoadAssetBundleAsync(string bundle, AssetBundleProgressEvent? progress, AssetBundleLoadedEvent? response);

    void LoadAssetBundlesAsync(IEnumerable<string> bundles, AssetBundleProgressEvent? progress, AssetBundlesLoadedEvent? response);

    void UnloadAssetBundle(string bundle);

    void UnloadAllAssetBundles();

    /// <returns>Null if it isn't there, or its bundle isn't yet.</returns>
    byte[]? GetAsset(string asset);

    /// <summary>Each by its name; null for what isn't there.</summary>
    Dictionary<string, byte[]?> GetAssets(IEnumerable<string> assets);

    /// <summary>Fetches its bundle first, if need be.</summary>
    void GetAssetAsync(string asset, AssetBundleProgressEvent? progress, Action<string, byte[]?>? response);

    /// <summary>Fetches each of their bundles once.</summary>
    void GetAssetsAsync(IEnumerable<string> assets, AssetBundleProgressEvent? progress, AssetsLoadedEvent? response);
}

public sealed class AssetBundleService : IAssetBundleService, IService
{
    /// <summary>
    /// Open bundles by name. Callers receive these same objects, so unloading one also closes it
    /// for whoever still holds it.
    /// </summary>
    readonly Dictionary<string, AssetBundle> _loadedBundleMap = [];

    public bool IsReady => AssetMap.IsLoaded;

    /// <summary>The game finds what is in the bundles where it finds everything else.</summary>
    public void OnStart() => Resources.Later = GetAsset;

    public void OnDestroy() => Resources.Later = null;

    public bool IsAssetBundleLoaded(string bundle) => _loadedBundleMap.ContainsKey(bundle);

    public bool IsAssetBundled(string asset) => AssetMap.TryGetBundleInfoForAsset(asset, out _);

    public AssetMapBundle? GetBundleInfoForAsset(string asset) => AssetMap.TryGetBundleInfoForAsset(asset, out var bundle) ? bundle : null;

    /// <summary>
    /// An error yields null even if the bundle itself arrived and only one that it needs is
    /// missing. An unknown name gives no error, but null as well.
    /// </summary>
    public void LoadAssetBundleAsync(string bundle, AssetBundleProgressEvent? progress, AssetBundleLoadedEvent? response) =>
        LoadAssetBundlesAsync([bundle], progress, (loaded, error) => response?.Invoke(bundle, error is null ? loaded.GetValueOrDefault(bundle) : null));

    /// <summary>With those that they need, but not with what these need. What the catalogue doesn't know is left out.</summary>
    public void LoadAssetBundlesAsync(IEnumerable<string> bundles, AssetBundleProgressEvent? progress, AssetBundlesLoadedEvent? response)
    {
        var result = new Dictionary<string, AssetBundle>();
        var missing = new List<AssetMapBundle>();
        string? error = null;
        // OfType drops requested names that the catalogue doesn't know. If A and C both need B,
        // the chain gives B, A, B, C, and Distinct leaves B, A, C, so that B is fetched once.
        foreach (string name in bundles.Select(AssetMap.GetBundleInfo).OfType<AssetMapBundle>().SelectMany(static it => it.deps.Append(it.name)).Distinct())
            if (_loadedBundleMap.TryGetValue(name, out var loaded)) result[name] = loaded;
            else if (AssetMap.GetBundleInfo(name) is { } known) missing.Add(known);
            else
            {
                // Only a dependency can get here, because unknown names among those requested were
                // dropped above.
                EngineLog.Error($"Requested unknown asset bundle: {name}");
                error = "requested unknown bundles";
            }
        // With nothing to fetch, the response runs before this method returns, so callers must
        // have their state ready before they call.
        if (missing.Count == 0)
        {
            response?.Invoke(result, error);
            return;
        }
        AssetBundleDownloader.RequestAssetBundles(missing, progress, (fetched, trouble) =>
        {
            // What did arrive is kept even if other bundles failed, so another try fetches only
            // the rest.
            foreach (var (name, bundle) in fetched) result[name] = _loadedBundleMap[name] = bundle;
            // Two errors are joined, a single one is passed on as it is, and null means that there
            // was none.
            response?.Invoke(result, trouble is null || error is null ? trouble ?? error : $"{trouble}, {error}");
        });
    }

    public void UnloadAssetBundle(string bundle)
    {
        if (_loadedBundleMap.Remove(bundle, out var loaded)) loaded.Dispose();
    }

    public void UnloadAllAssetBundles()
    {
        // Walks a copy of the keys, as each call removes an entry from the dictionary.
        foreach (string bundle in _loadedBundleMap.Keys.ToArray()) UnloadAssetBundle(bundle);
    }

    public byte[]? GetAsset(string asset) =>
        AssetMap.TryGetBundleInfoForAsset(asset, out var its) && _loadedBundleMap.TryGetValue(its.name, out var bundle) ? bundle.Read(asset) : null;

    /// <summary>
    /// Distinct is needed because ToDictionary throws on a repeated key.
    /// </summary>
    public Dictionary<string, byte[]?> GetAssets(IEnumerable<string> assets) => assets.Distinct().ToDictionary(static it => it, GetAsset);

    public void GetAssetAsync(string asset, AssetBundleProgressEvent? progress, Action<string, byte[]?>? response) =>
        GetAssetsAsync([asset], progress, (found, error) => response?.Invoke(asset, error is null ? found.GetValueOrDefault(asset) : null));

    public void GetAssetsAsync(IEnumerable<string> assets, AssetBundleProgressEvent? progress, AssetsLoadedEvent? response)
    {
        // Splits the names once, and the callback below uses the same split, even if the catalogue
        // has changed meanwhile. A side without names is an empty sequence.
        var known = assets.Distinct().ToLookup(IsAssetBundled);
        foreach (string asset in known[false]) EngineLog.Error($"Asset not found in the asset map: {asset}");
        string? unknown = known[false].Any() ? "requested unknown assets" : null;
        // Assets in one bundle repeat its name here, which LoadAssetBundlesAsync reduces to one.
        // The response comes even after an error: known assets whose bundle failed are null,
        // unknown ones are absent from the result.
        LoadAssetBundlesAsync(known[true].Select(it => GetBundleInfoForAsset(it)!.name), progress, (_, error) =>
            response?.Invoke(GetAssets(known[true]), error is null || unknown is null ? error ?? unknown : $"{error}, {unknown}"));
    }
}
