/*
 * Keeps a list of listeners for each key and calls them in the order in which they were added,
 * before FireListeners returns.
 */
namespace Corvalis.Module.Services.Database;

/// <summary>Tells listeners what happens under the key that they wait for.</summary>
public sealed class EventBroadcaster<K> where K : notnull
{
    readonly Dictionary<K, List<Action<K, object>>> _listeners = [];

    public void AddListener(K key, Action<K, object> listener)
    {
        if (!_listeners.TryGetValue(key, out var known)) _listeners[key] = known = [];
        // A listener that is added twice is still called once.
        if (!known.Contains(listener)) known.Add(listener);
    }

    public void RemoveListener(K key, Action<K, object> listener) => _listeners.GetValueOrDefault(key)?.Remove(listener);

    public void FireListeners(K key, object data)
    {
        // Goes through a copy, so a listener may add or remove listeners meanwhile; that counts
        // from the next firing.
        foreach (var listener in _listeners.GetValueOrDefault(key)?.ToArray() ?? []) listener(key, data);
    }

    public void ResetListeners() => _listeners.Clear();
}
