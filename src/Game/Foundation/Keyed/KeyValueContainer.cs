/*
 * Wraps a dictionary so that null keys don't throw: reads give the default, writes and removals do
 * nothing. Each call of Put decides whether a value already there is replaced.
 */
namespace Corvalis.Module.Common;

/// <summary>A table with a name, whose values can be kept from being replaced.</summary>
public sealed class KeyValueContainer<K, V>(K? containerKey = default) where K : notnull
{
    readonly Dictionary<K, V> dataMap = [];

    public K? ContainerKey { get; set; } = containerKey;

    public int Count() => dataMap.Count;

    /// <summary>
    /// A missing key and a stored default look alike here; Contains tells them apart.
    /// </summary>
    public V? Get(K? key) => key is null ? default : dataMap.GetValueOrDefault(key);

    public void Put(K? key, V value, bool updateIfExists)
    {
        if (key is null) return;
        if (updateIfExists) dataMap[key] = value;
        else dataMap.TryAdd(key, value);
    }

    public void Remove(K? key)
    {
        if (key is not null) dataMap.Remove(key);
    }

    public bool Contains(K? key) => key is not null && dataMap.ContainsKey(key);

    public void Clear() => dataMap.Clear();
}
