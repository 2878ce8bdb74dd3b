using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What begins anew each day. A day begins with the first start of the game, by the device's clock.</remarks>
public static partial class LocalDB
{
    public static bool isNewDay = true;
    public static bool isSameDay;
    public static bool isNewWeek;

    public static Calendar GetCalendar() => CultureInfo.InvariantCulture.Calendar;

    /// <summary>Begins a new day if the last one is over. A clock that was set back gives neither a new day nor the same one;
    /// but if it was far ahead before, today counts as begun, and tomorrow is a new day again.</summary>
    public static void CheckNewDay()
    {
        var now = Clock.LocalDate;
        if (LatestDay is { } last && Globals.IsFromWrongClock(last)) RememberDay(now);
        int change = CompareWithLastDay(now);
        isNewDay = change > 0;
        isSameDay = change == 0;
        if (isNewDay) BeginDay(now);

        Attempt(UpdateLoginDayCount);
        Attempt(() => Update10DayPayDataToday(0));
        UpdateMonsterWakeUpPushState(NotificationPushState.None);
        UpdateLevelEnergyPushState(NotificationPushState.None);
        Feature.Tell(static it => it.OnDay(isNewDay));
    }

    /// <summary>Whether the last day that has begun is still to come.</summary>
    public static bool IsClockSetBack => CompareWithLastDay(Clock.LocalDate) < 0;

    static DateTime? LatestDay => LastDay() is (> 0 and < 9999, > 0) last ? new DateTime(last.Year, 1, 1).AddDays(last.Day - 1) : null;

    /// <returns>Below 0, 0 or above it.</returns>
    static int CompareWithLastDay(DateTime now) => (now.Year, now.DayOfYear).CompareTo(LastDay());

    static (int Year, int Day) LastDay() =>
        Prefs.GetString("LastDay").Split(',') is [var year, var day] && int.TryParse(year, out int y) && int.TryParse(day, out int d) ? (y, d) : (0, 0);

    static void RememberDay(DateTime day) => Prefs.SetString("LastDay", string.Create(CultureInfo.InvariantCulture, $"{day.Year},{day.DayOfYear}"));

    static void BeginDay(DateTime now)
    {
        int lastYear = LastDay().Year;
        RememberDay(now);
        BeginWeek(now, lastYear);
        if (!Clock.IsLost && (!TryReadDate(Prefs.GetString(FirstLoginDate), out var first) || Globals.IsFromWrongClock(first))) SetDate(FirstLoginDate, now);
        Attempt(UI_DailyPopupItem.ClearAllUIDailyPopupData);
    }

    static void BeginWeek(DateTime now, int lastYear)
    {
        int lastWeek = Prefs.GetInt("LstWeek", -1);
        int week = GetCalendar().GetWeekOfYear(now, CalendarWeekRule.FirstDay, DayOfWeek.Sunday);
        if (week == lastWeek) return;
        Prefs.SetInt("LstWeek", week);
        isNewWeek = now.Year > lastYear || week > lastWeek;
    }

    /// <summary>One thing that fails may not cost the others their new day.</summary>
    static void Attempt(Action reset)
    {
        try
        {
            reset();
        }
        catch (Exception e)
        {
            EngineLog.Error($"Failed at the beginning of a day: {e}");
        }
    }
}
