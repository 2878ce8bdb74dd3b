using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Settings that the publisher can change from afar. What he hasn't changed, or can't be read, stays as the feature wants it.</summary>
public static partial class RemoteConfigData
{
    static Dictionary<RemoteConfigKey, JsonNode?> _cache = [];

    /// <param name="ForceRequst">Whether to ask again, though it was asked before in this run.</param>
    public static JsonNode? GetRemoteConfigJsonData(RemoteConfigKey key, bool ForceRequst = false) =>
        ForceRequst || !_cache.TryGetValue(key, out var known) ? Request(key) : known;

    /// <param name="Flag">Is set: the caller's sign that it has its data.</param>
    public static JsonNode? GetRemoteConfigJsonData(RemoteConfigKey key, bool ForceRequst, ref bool Flag)
    {
        Flag = true;
        return GetRemoteConfigJsonData(key, ForceRequst);
    }

    /// <param name="subKeyStr">The member of the key's object; empty for the one named like the key.</param>
    public static bool GetRemoteConfigBoolean(RemoteConfigKey key, string subKeyStr)
    {
        var member = (GetRemoteConfigJsonData(key, ForceRequst: true) as JsonObject)?[subKeyStr == "" ? $"{key}" : subKeyStr];
        return bool.TryParse(member?.ToString(), out bool value) && value;
    }

    static JsonNode? Request(RemoteConfigKey key)
    {
        if (!_cache.TryGetValue(key, out var value)) _cache[key] = value = DefaultOf(key);
        try
        {
            string changed = VantorSdk.GetRemoteConfigString($"{key}");
            if (string.IsNullOrEmpty(changed)) return value;
            value = JsonNode.Parse(changed);
            if (value is not null) _cache[key] = value;
        }
        catch (Exception e)
        {
            EngineLog.Error($"parse remoteconfig data error!!!\nMessage as follow:::\n{e.Message}\nStackTrace as follow:::\n{e.StackTrace}");
        }
        return value;
    }
}
