namespace Corvalis.Brambleton.Offline;

/// <summary>Days, and what a name and a day decide.</summary>
static class Calendar
{
    const int DaysOfWeek = 7;

    /// <summary>A day ends at midnight, universal time.</summary>
    public static int Today => DayOf(Clock.UtcDate);

    public static int DayOf(DateTime date) => (int)(date - DateTime.UnixEpoch).TotalDays;

    public static DateTime StartOf(int day) => DateTime.UnixEpoch.AddDays(day);

    /// <summary>A day that was written down. If the clock was far ahead then, it counts as today.</summary>
    public static int Past(int day) => Globals.IsFromWrongClock(StartOf(day), Clock.UtcDate) ? Today : day;

    /// <summary>A number that looks drawn, and is always the same.</summary>
    public static uint Draw(string name, int day)
    {
        const uint Seed = 2166136261, Prime = 16777619;
        uint number = Seed;
        foreach (char letter in $"{name} {day}") number = (number ^ letter) * Prime;
        number ^= number >> 15;
        return (number * 2246822519) ^ (number >> 13);
    }

    /// <summary>Whether it is one of so many days of its week.</summary>
    public static bool IsOneOf(int count, string name, int day)
    {
        int first = day - day % DaysOfWeek;
        uint own = Draw(name, day);
        return Enumerable.Range(first, DaysOfWeek).Count(other => Draw(name, other) < own) < count;
    }
}
