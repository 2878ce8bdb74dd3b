using Corvalis.Module.Common;

namespace Corvalis.Module.Core;

/// <summary>What the services are configured with: named bags of values. Nothing fails here; what can't be found is nothing.</summary>
public sealed class Context
{
    static Context? _instance;

    readonly Dictionary<string, KeyValueContainer<string, object?>> contextMap = [];

    public static Context GetInstance() => _instance ??= new();

    public static void Destroy() => _instance = null;

    /// <param name="forceOverride">Whether to begin anew where there is one already.</param>
    public void CreateContext(string name, bool forceOverride = false)
    {
        if (name != "" && (forceOverride || !HasContext(name))) contextMap[name] = new(name);
    }

    public bool HasContext(string name) => contextMap.ContainsKey(name);

    public object? GetData(string name, string key) => contextMap.GetValueOrDefault(name)?.Get(key);

    /// <summary>A value of another kind counts as missing.</summary>
    public T? GetData<T>(string name, string key, T? fallback = default) => GetData(name, key) is T value ? value : fallback;

    public bool ContainsData(string name, string key) => contextMap.GetValueOrDefault(name)?.Contains(key) ?? false;

    public void PutData(string name, string key, object? value, bool updateIfExists = false)
    {
        if (key != "") contextMap.GetValueOrDefault(name)?.Put(key, value, updateIfExists);
    }

    public void RemoveData(string name, string key) => contextMap.GetValueOrDefault(name)?.Remove(key);
}
