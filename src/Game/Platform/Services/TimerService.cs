/*
 * Owns the countdowns by ID and tells listeners how they stand. OnStart fills the map from the
 * saved text, and adding, starting, removing or ticking a timer to its end writes the whole map
 * back. What remains is worked out from the activation time, so nothing has to run in between. A
 * timer expires when GetTimer asks for it or, while it has listeners, in the loop of WaitForTick,
 * Tick and CountDown.
 */
using System.Text.Json;
using Corvalis.Module.Core;
using Corvalis.Module.Services.Database;
using static Corvalis.Brambleton.EnumTimerStatus;

namespace Corvalis.Brambleton;

/// <summary>Keeps all countdowns in one text, and ticks as long as somebody listens.</summary>
public sealed class TimerService : ITimerService, IService
{
    [ServiceDependency(typeof(IPersistencyService))]
    readonly IPersistencyService _persistency = null!;

    readonly OrderedDictionary<string, TimerData> _timerMap = [];
    readonly List<(string Id, Action<string, double, double, EnumTimerStatus> Callback)> _timerListenerList = [];
    Routine? _ticking;

    public void AddTimer(TimerData timer, bool start)
    {
        // An ID that is taken keeps its first timer, and the new one is dropped without a save.
        if (timer.ID == "" || !_timerMap.TryAdd(timer.ID, timer)) return;
        if (start) StartTimer(timer.ID);
        else Persist();
    }

    public void StartTimer(string id)
    {
        if (!_timerMap.TryGetValue(id, out var timer)) return;
        (timer.ActivationTime, timer.Status) = (Clock.UtcDate, STARTED);
        Persist();
    }

    public TimerData? GetTimer(string id)
    {
        var timer = _timerMap.GetValueOrDefault(id);
        if (timer is { Status: STARTED } && Globals.IsFromWrongClock(timer.ActivationTime, Clock.UtcDate)) StartTimer(id); // else it would last until that date comes
        timer?.Refresh();
        return timer;
    }

    public void StopTimer(string id)
    {
        RemoveListener(id);
        RemoveTimer(id);
    }

    /// <summary>
    /// Its listeners stay until the next Tick, which finds no timer for them and drops them untold.
    /// </summary>
    public void RemoveTimer(string id)
    {
        if (!_timerMap.Remove(id)) return;
        EngineLog.Notice($"Timer removed: {id}");
        Persist();
    }

    public IEnumerable<string> GetTimerIDList() => _timerMap.Keys;

    public bool AddListener(string id, Action<string, double, double, EnumTimerStatus> callback)
    {
        // Goes by the stored status alone: a started timer whose time has run out is still
        // accepted, and the next tick reports it as EXPIRED.
        if (!_timerMap.TryGetValue(id, out var timer) || timer.Status != STARTED) return false;
        _timerListenerList.Add((id, callback));
        timer.RemainingTime = timer.SecondsLeft;
        if (_ticking is not { IsDone: false }) WaitForTick();
        return true;
    }

    public void RemoveListener(string id) => _timerListenerList.RemoveAll(it => it.Id == id);

    public void RemoveAllListeners() => _timerListenerList.Clear();

    public bool HasListener(string id) => _timerListenerList.Exists(it => it.Id == id);

    public void OnStart()
    {
        Scenes.Changed += RemoveAllListeners;
        foreach (var timer in Read(_persistency.GetString(KHConsts.PERSISTENCY_KEY__TIMER_MANAGER_DATA)))
            if (!string.IsNullOrEmpty(timer?.ID)) _timerMap.TryAdd(timer.ID, timer);
    }

    public void OnDestroy()
    {
        Scenes.Changed -= RemoveAllListeners;
        _ticking?.Stop();
    }

    void WaitForTick() => _ticking = DelayInvoke.DelayDo(Tick, 1, ignoreTimeScale: true);

    /// <summary>Once a second, however many listen.</summary>
    void Tick()
    {
        // Cleared before the callbacks, so that AddListener can begin the next wait from inside
        // one; the check at the end then doesn't begin a second.
        _ticking = null;
        // Works on a copy, since callbacks and RemoveListener change the list meanwhile.
        foreach (string id in _timerListenerList.Select(static it => it.Id).Distinct().ToArray())
            if (_timerMap.TryGetValue(id, out var timer)) CountDown(timer);
            else RemoveListener(id);
        if (_timerListenerList.Count > 0 && _ticking is not { IsDone: false }) WaitForTick();
    }

    void CountDown(TimerData timer)
    {
        // Taken before RemoveListener below, or nobody would hear of the end. With a duration of
        // 60, a tick at 45 seconds tells 15; one at 65 tells 0 and EXPIRED.
        var listeners = _timerListenerList.Where(it => it.Id == timer.ID).ToArray();
        if (timer.SecondsLeft > 0) timer.RemainingTime = timer.SecondsLeft; // the machine may have slept meanwhile
        else
        {
            (timer.RemainingTime, timer.Status) = (0, EXPIRED);
            Persist();
            // Comes before the callbacks, so a listener that restarts the timer and registers anew
            // isn't removed again.
            RemoveListener(timer.ID);
        }
        foreach (var (_, callback) in listeners) Tell(callback, timer);
    }

    /// <summary>One listener's mistake keeps no other from being told.</summary>
    static void Tell(Action<string, double, double, EnumTimerStatus> callback, TimerData timer)
    {
        try
        {
            callback(timer.ID, timer.Duration, timer.RemainingTime, timer.Status);
        }
        catch (Exception e)
        {
            EngineLog.Error($"Timer {timer.ID}: {e}");
        }
    }

    /// <summary>
    /// An empty map is saved as "", which Read turns back into no timers.
    /// </summary>
    void Persist() => _persistency.SetString(
        KHConsts.PERSISTENCY_KEY__TIMER_MANAGER_DATA, _timerMap.Count == 0 ? "" : JsonSerializer.Serialize(_timerMap.Values), flush: true);

    static TimerData?[] Read(string text) => (text == "" ? null : QVJson.Deserialize<TimerData?[]>(text)) ?? [];
}
