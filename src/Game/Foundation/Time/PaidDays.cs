using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>The days for which something is paid. It holds in them, even if a wrong date has let it end before and begin anew.</summary>
/// <param name="key">Their preference.</param>
public sealed class PaidDays(string key)
{
    /// <summary>When they begin and end, and what was left.</summary>
    string[] Parts => Prefs.GetString(key).Split(' ', 3);

    public void Pay(DateTime from, DateTime until) => Prefs.SetString(key, $"{DateForm.Second.Write(from)} {DateForm.Second.Write(until)}");

    public bool Hold(DateTime now) => Parts is [var from, var until, ..] && DateForm.Second.Read(from) <= now && now < DateForm.Second.Read(until);

    /// <summary>What was paid for makes way for the next. If that was too soon, it goes on from here.</summary>
    public void Leave<T>(T state) where T : class
    {
        if (Parts is [var from, var until, ..]) Prefs.SetString(key, $"{from} {until} {JsonSerializer.Serialize(state)}");
    }

    /// <returns>Null if nothing was left.</returns>
    public T? FindLeft<T>() where T : class => Parts is [_, _, var state] ? QVJson.TryRead<T>(state) : null;

    public void Forget() => Prefs.DeleteKey(key);
}
