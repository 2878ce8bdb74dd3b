using Corvalis.Brambleton;

namespace Corvalis.Module.Core;

/// <summary>Tells those who listen for an event by its name; whoever came last hears it first.</summary>
public static class EventDispatcher
{
    static Dictionary<string, List<Listener>> eventBinderMap = [];

    /// <returns>A reference by which the listener can be removed.</returns>
    public static string AddEventListener(string eventType, Action<string, IReadOnlyDictionary<string, object?>?> callback, bool dispatchOnce = false)
    {
        var listener = new Listener(Guid.NewGuid().ToString(), callback, dispatchOnce);
        eventBinderMap.SetKeyValueToList(eventType, listener);
        return listener.Reference;
    }

    public static void RemoveEventListener(string eventType, string reference) => Remove(eventType, it => it.Reference == reference);

    /// <summary>Removes one, even if it listens several times.</summary>
    public static void RemoveEventListener(string eventType, Action<string, IReadOnlyDictionary<string, object?>?> callback) =>
        Remove(eventType, it => it.Callback == callback);

    /// <summary>Who begins to listen meanwhile hears only the next one, and who stops hears no more.</summary>
    public static void DispatchEvent(string eventType, IReadOnlyDictionary<string, object?>? payload = null)
    {
        if (!eventBinderMap.TryGetValue(eventType, out var listeners)) return;
        foreach (var listener in Enumerable.Reverse(listeners).ToArray())
        {
            if (!listeners.Contains(listener)) continue;
            listener.Callback(eventType, payload);
            if (listener.IsOnce) listeners.Remove(listener);
        }
    }

    public static int EventListenerCountByType(string eventType) => eventBinderMap.GetValueOrDefault(eventType)?.Count ?? 0;

    static void Remove(string eventType, Predicate<Listener> isMeant)
    {
        if (eventBinderMap.TryGetValue(eventType, out var listeners) && listeners.FindIndex(isMeant) is >= 0 and var place) listeners.RemoveAt(place);
    }

    sealed record Listener(string Reference, Action<string, IReadOnlyDictionary<string, object?>?> Callback, bool IsOnce);
}
