/*
 * Loads the catalogue and answers which bundle holds an asset. Load asks the server for its
 * version and fetches its map only if that is above both the cached and the shipped one;
 * otherwise, and after failures, LoadLocalAssetMap chooses between those two. Each successful way
 * ends in Use, which sets the map, the index and the state together. With a server, that happens
 * in a request's answer, so callers have to look at IsLoaded.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Corvalis.Brambleton;

namespace Corvalis.Module.Services.AssetBundles;

/// <summary>The catalogue of what can be fetched: which bundle holds what. The newest of three is used: the server's, the one that was fetched last, or the one that the game came with.</summary>
public static class AssetMap
{
    public const string ResourcePath = "Data/assetmap.json";

    const string CacheKey = "KH_ASSETMAP_JSON_";
    const int Patience = 3;

    static AssetMapObject? _assetMap;
    /// <summary>
    /// Leads from an asset to its bundle, and is built anew with each map that comes into use.
    /// </summary>
    static Dictionary<string, AssetMapBundle> _assetDictionary = [];
    static State _loadState;

    public enum State
    {
        NotLoaded, Loading, Loaded,
    }

    public static bool IsLoaded => _loadState == State.Loaded;

    /// <summary>-1 without a map.</summary>
    public static long Version => _assetMap?.version ?? -1;

    public static void Load()
    {
        if (_loadState != State.NotLoaded)
        {
            EngineLog.Error($"Trying to load asset map again! If this was intentional, use Reload() instead. Current state: {_loadState}");
            return;
        }
        _loadState = State.Loading;
        if (PublisherSettings.BundleServer != "") AskForVersion();
        else LoadLocalAssetMap();
    }

    /// <summary>
    /// Resets the state first, since Load refuses to run in any other than NotLoaded. Until a map
    /// is in use again, lookups find nothing.
    /// </summary>
    public static void Reload()
    {
        (_loadState, _assetMap, _assetDictionary) = (State.NotLoaded, null, []);
        Load();
    }

    public static AssetMapBundle? GetBundleInfo(string bundle) => _assetMap?.Find(bundle);

    public static bool TryGetBundleInfoForAsset(string asset, [NotNullWhen(true)] out AssetMapBundle? bundle) => _assetDictionary.TryGetValue(asset, out bundle);

    /// <summary>The one that the game came with, if it did.</summary>
    public static AssetMapObject? GetAssetMapFromResources() => Resources.Text(ResourcePath) is { } text ? Read(text) : null;

    static void AskForVersion() => OrrinHttpHelper.Instance.MakeRequest($"{PublisherSettings.BundleServer}/version/{VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_VERSION_NAME)}", answer =>
    {
        // A missing answer fails to parse too, and the -1 then leads to the local maps.
        if (!long.TryParse(answer, CultureInfo.InvariantCulture, out long version))
        {
            EngineLog.Error($"Server returned invalid assetmap version: {answer ?? "none"}");
            version = -1;
        }
        // A map that is absent counts as -1. With 10 cached and 11 shipped, a server's 12 is
        // fetched, while 11 is not.
        bool isNewer = version > 0 && version > (Cached?.version ?? -1) && version > (GetAssetMapFromResources()?.version ?? -1);
        if (isNewer) Fetch(version);
        else LoadLocalAssetMap();
    }, timeoutSecond: Patience);

    static void Fetch(long version) => OrrinHttpHelper.Instance.MakeRequest($"{PublisherSettings.BundleServer}/{version}/assetmap.json", answer =>
    {
        if (answer is not null && Read(answer) is { } map)
        {
            // Stored only after it could be read, so that a damaged answer doesn't replace the
            // cached map.
            Prefs.SetString(CacheKey, answer);
            Prefs.Save();
            Use(map);
            return;
        }
        EngineLog.Error("Failed to load asset map from remote -- fallback to local");
        LoadLocalAssetMap();
    });

    static AssetMapObject? Cached => Prefs.GetString(CacheKey) is { Length: > 0 } text ? Read(text) : null;

    static void LoadLocalAssetMap()
    {
        var (cached, own) = (Cached, GetAssetMapFromResources());
        // The cached map wins a tie, and also wins if none was shipped; the shipped one is used
        // only if it is newer or alone.
        Use(cached is not null && cached.version >= (own?.version ?? -1) ? cached : own);
    }

    static void Use(AssetMapObject? map)
    {
        // With no map at all the state stays Loading, and it takes Reload to try again.
        if (map is null) return;
        (_assetMap, _assetDictionary, _loadState) = (map, [], State.Loaded);
        // Deletes cached archives whose checksum this map no longer names.
        AssetBundleCache.KeepOnly(map.bundles);
        foreach (var bundle in map.bundles)
            foreach (string asset in bundle.assets) _assetDictionary.TryAdd(asset, bundle);
    }

    static AssetMapObject? Read(string text)
    {
        var map = QVJson.TryRead<AssetMapObject>(text);
        if (map is null) EngineLog.Error("Failed to deserialize asset map from json");
        return map;
    }
}
