using Corvalis.Brambleton;

namespace XUtils;

/// <remarks>What is left of the day, by the clock on the player's wall.</remarks>
public static partial class Tools
{
    public static int GetCurrentDayRemainSeconds() => TimeStamp.k_SECONDS_IN_DAY - (int)Clock.LocalDate.TimeOfDay.TotalSeconds;

    public static string GetCurrentDayRemainString() => UIGlobal.GetFormatTime(TimeSpan.FromDays(1) - Clock.LocalDate.TimeOfDay);

    /// <summary>As on a kitchen clock: "01:05". It knows no hours.</summary>
    public static string ConvertToMinuteTimeNoMilliSec(int milliTime)
    {
        int seconds = Math.Max(milliTime, 0) / 1000;
        return $"{seconds / 60:00}:{seconds % 60:00}";
    }

    /// <summary>As on a station clock: "01:02:03".</summary>
    public static string ConvertToHourTime(int milliTime)
    {
        int seconds = Math.Max(milliTime, 0) / 1000;
        return $"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}";
    }
}
