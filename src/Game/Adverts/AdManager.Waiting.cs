using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>When which video was seen last, by the device's clock.</remarks>
public static partial class AdManager
{
    static readonly DateTime LongAgo = new(1971, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <returns>False if it was never seen, or while the clock was far ahead: nobody shall wait until then.</returns>
    public static bool TryGetLastWatchADDatetime(string adID, out DateTime lastTime)
    {
        bool isKnown = long.TryParse(Prefs.GetString(adID), CultureInfo.InvariantCulture, out long ticks)
            && ticks >= DateTime.MinValue.Ticks && ticks <= Clock.LocalDate.AddDays(1).Ticks;
        lastTime = isKnown ? new(ticks, DateTimeKind.Utc) : LongAgo;
        return isKnown;
    }

    public static bool JustifyCanWatchADNow(string adID, TimeSpan interval) =>
        !TryGetLastWatchADDatetime(adID, out var lastTime) || JustifyCanWatchADNow(lastTime, interval);

    public static bool JustifyCanWatchADNow(DateTime lastTime, TimeSpan interval) => Clock.LocalDate.Ticks - lastTime.Ticks >= interval.Ticks;

    public static void SetWatchADDatetimeNow(string adID) => Prefs.SetString(adID, $"{Clock.LocalDate.Ticks}");
}
