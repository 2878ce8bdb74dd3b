/*
 * Keeps the latest value of each key in memory and tells that key's watchers of each write.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Forgets all of it at the end of the run.</summary>
public sealed class GameStatsService : IGameStatsService, IService
{
    readonly Dictionary<string, object?> statMap = [];
    readonly Dictionary<string, Action<string, object?>> callbackMap = [];

    /// <summary>
    /// Null plus a delegate gives that delegate, so a first watcher needs no special case.
    /// </summary>
    public void TrackStat(string key, Action<string, object?> callback) => callbackMap[key] = callbackMap.GetValueOrDefault(key) + callback;

    public void Update(string key, object? value)
    {
        // Stored before the callbacks run, so one that increments the same key starts from the new
        // value.
        statMap[key] = value;
        callbackMap.GetValueOrDefault(key)?.Invoke(key, value);
    }

    /// <summary>
    /// A key never written counts as 0: adding 3 twice writes 3, then 6. A stored value must be an
    /// int, or the cast throws.
    /// </summary>
    public void Increment(string key, int amount) => Update(key, (int)statMap.GetValueOrDefault(key, 0)! + amount);
}
