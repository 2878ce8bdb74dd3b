namespace Corvalis.Brambleton;

/// <remarks>Days of the calendar. Times of day play no part.</remarks>
public static partial class Globals
{
    public static bool IsToday(DateTime date) => date.Date == Clock.LocalDate.Date;

    public static bool IsTodayUTC(DateTime date) => date.Date == Clock.UtcDate.Date;

    public static DateTime StartOfMonth => Clock.LocalDate.Date.AddDays(1 - Clock.LocalDate.Day);

    /// <summary>The first moment of the next one.</summary>
    public static DateTime EndOfMonth => StartOfMonth.AddMonths(1);

    /// <returns>0 for a date that is still to come.</returns>
    public static int DaysAgo(DateTime pastDate) => DaysAgo(pastDate, Clock.LocalDate);

    public static int DaysAgo(DateTime earlierDate, DateTime laterDate) => Math.Max((laterDate.Date - earlierDate.Date).Days, 0);

    /// <summary>Whether the game remembers a day from a time when the device's clock was wrong. No journey leads so far ahead.</summary>
    public static bool IsFromWrongClock(DateTime remembered) => IsFromWrongClock(remembered, Clock.LocalDate);

    public static bool IsFromWrongClock(DateTime remembered, DateTime now) => DaysAgo(now, remembered) > 2;

    /// <summary>Whole days that have gone by since then; below 0 for a date that is still to come.</summary>
    public static int DaysAgoUTC(DateTime pastDate) => (int)(Clock.UtcDate - pastDate).TotalDays;

    /// <summary>The server's time, by the clock on the player's wall.</summary>
    public static DateTime GetLocalTimeNow() => QVDate.FromUnixTime(LocalDB.GetServerSecTimeNow()) + (Clock.LocalDate - Clock.UtcDate);
}
