/*
 * Wraps a dictionary whose indexers don't throw on a missing key. The class's own indexer and
 * those of both interfaces go through Read, which falls back to the entry of the default key,
 * while ContainsKey and TryGetValue see only what is stored. DEBUG.CheckForMissingOrDupedKeys
 * changes results as well as logs, for missing and for repeated keys.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <summary>A table that forgives: a missing key reads as the default key, a repeated one replaces the first and is reported.</summary>
public sealed class UberDictionary<K, V>(
    string nameOfDictionaryForDebugging = "", string locationOfDictionaryForDebugging = "", K? defaultKey = default)
    : IDictionary<K, V>, IReadOnlyDictionary<K, V> where K : notnull
{
    readonly Dictionary<K, V> m_dictionary = [];

    public int Count => m_dictionary.Count;

    public bool IsReadOnly => false;

    public ICollection<K> Keys => m_dictionary.Keys;

    public ICollection<V> Values => m_dictionary.Values;

    IEnumerable<K> IReadOnlyDictionary<K, V>.Keys => Keys;

    IEnumerable<V> IReadOnlyDictionary<K, V>.Values => Values;

    public V? this[K? key]
    {
        get => Read(key);
        // Replaces without a report, unlike Add; a null key throws.
        set => m_dictionary[key!] = value!;
    }

    V IDictionary<K, V>.this[K key]
    {
        get => Read(key)!;
        set => m_dictionary[key] = value;
    }

    V IReadOnlyDictionary<K, V>.this[K key] => Read(key)!;

    public void Add(K key, V value)
    {
        if (m_dictionary.TryAdd(key, value)) return;
        // With the switch on, the first value stays; with it off, the new one takes its place.
        if (DEBUG.CheckForMissingOrDupedKeys)
        {
            EngineLog.Error(
                $"*** Trying to add Duplicate Key: {key}\n--> In dictionary: {nameOfDictionaryForDebugging}[{locationOfDictionaryForDebugging}]");
            return;
        }
        EngineLog.Error($"key repeat error!!!!key:{key}");
        m_dictionary[key] = value;
    }

    /// <summary>
    /// Goes straight to the inner dictionary, so a repeated key throws here.
    /// </summary>
    public void Add(KeyValuePair<K, V> pair) => m_dictionary.Add(pair.Key, pair.Value);

    public bool ContainsKey(K key) => m_dictionary.ContainsKey(key);

    /// <summary>
    /// A missing key gives false, with no fallback and no log line.
    /// </summary>
    public bool TryGetValue(K key, [MaybeNullWhen(false)] out V value) => m_dictionary.TryGetValue(key, out value);

    public bool Remove(K key) => m_dictionary.Remove(key);

    public void Clear() => m_dictionary.Clear();

    public bool Contains(KeyValuePair<K, V> pair) => Pairs.Contains(pair);

    public bool Remove(KeyValuePair<K, V> pair) => Pairs.Remove(pair);

    public void CopyTo(KeyValuePair<K, V>[] array, int arrayIndex) => Pairs.CopyTo(array, arrayIndex);

    public string[] GetKeysAsStrings() => [.. Keys.Select(static key => $"{key}")];

    public Dictionary<K, V>.Enumerator GetEnumerator() => m_dictionary.GetEnumerator();

    IEnumerator<KeyValuePair<K, V>> IEnumerable<KeyValuePair<K, V>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Dictionary offers the pair methods through this interface only; Contains and Remove match
    /// both key and value.
    /// </summary>
    ICollection<KeyValuePair<K, V>> Pairs => m_dictionary;

    V? Read(K? key)
    {
        if (key is null)
        {
            EngineLog.Error("key is null");
            return default;
        }
        if (m_dictionary.TryGetValue(key, out var value)) return value;
        if (DEBUG.CheckForMissingOrDupedKeys)
        {
            EngineLog.Error(
                $"*** Key Not Found: {key}\n--> In dictionary: {locationOfDictionaryForDebugging}::{nameOfDictionaryForDebugging}[{key}]");
            return default;
        }
        // When K is a value type, defaultKey is not null: for int it is 0 unless given, and a
        // missing key then reads what stands under 0, if anything.
        return defaultKey is null ? default : m_dictionary.GetValueOrDefault(defaultKey);
    }
}
