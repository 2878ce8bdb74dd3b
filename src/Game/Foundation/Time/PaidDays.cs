namespace Corvalis.Brambleton;

/// <summary>The days for which something is paid. It holds in them, even if a wrong date has let it end before and begin anew.</summary>
/// <param name="key">Their preference.</param>
public sealed class PaidDays(string key)
{
    public void Pay(DateTime from, DateTime until) => Prefs.SetString(key, $"{DateForm.Second.Write(from)} {DateForm.Second.Write(until)}");

    public bool Hold(DateTime now) => Prefs.GetString(key).Split(' ') is [var from, var until] && DateForm.Second.Read(from) <= now && now < DateForm.Second.Read(until);

    public void Forget() => Prefs.DeleteKey(key);
}
