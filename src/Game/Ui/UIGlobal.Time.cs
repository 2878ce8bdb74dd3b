using System.Globalization;
using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Writes how much time is left.</summary>
public static partial class UIGlobal
{
    const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    public static string GetFormatTime(TimeStamp? stamp) => stamp is null ? "" : GetFormatTime((long)stamp.SecondsLeft);

    /// <summary>The largest unit, and the one below it if there is any of it: "1d5h", but "9h".</summary>
    public static string GetFormatTime(long seconds)
    {
        if (seconds < 1) return $"0{Terms.Find("UI/Time/Second")}";
        var text = new StringBuilder();
        int parts = 0;
        Write(seconds / Day, "Day");
        Write(seconds % Day / Hour, "Hour");
        Write(seconds % Hour / Minute, "Minute");
        if (seconds < Day) Write(seconds % Minute, "Second");
        return text.ToString();

        void Write(long amount, string unit)
        {
            if (parts == 2 || (parts == 0 && amount == 0)) return;
            if (amount > 0) text.Append(amount).Append(Terms.Find($"UI/Time/{unit}"));
            parts++;
        }
    }

    /// <summary>The same in words: hours with minutes, or what there is below them.</summary>
    public static string GetFormatTime(TimeSpan time)
    {
        if (time < TimeSpan.Zero) return Unit("Second", 0);
        int hours = (int)time.TotalHours;
        string text = hours > 0 ? Unit("Hour", hours) : "";
        if (time.Minutes > 0) text += Unit("Minute", time.Minutes);
        bool isComplete = hours > 0 && time.Minutes > 0;
        return time.Seconds > 0 && !isComplete ? text + Unit("Second", time.Seconds) : text;

        static string Unit(string unit, int amount) => Terms.Say($"Script/Time_{unit}_Unit", amount);
    }

    /// <summary>As people write it who speak the player's language: "4 Mar 2026, 5:06".</summary>
    public static string TellMoment(DateTime date) => date.ToString(NumberForms.LayoutOfMoment(ScriptLocalization.Language), CultureInfo.InvariantCulture);

    /// <summary>As on a clock: "02:05:09".</summary>
    public static string GetFormatCountDownTime(long seconds) => GetFormatCountDownTime(TimeSpan.FromSeconds(seconds));

    public static string GetFormatCountDownTime(TimeSpan time) => $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}";

    /// <summary>Leaves the hours out where there are none: "05:09".</summary>
    public static string GetFormatCountDownTime_Two(long seconds) => GetFormatCountDownTime_Two(TimeSpan.FromSeconds(seconds));

    public static string GetFormatCountDownTime_Two(TimeSpan time) =>
        time.TotalHours < 1 ? $"{time.Minutes:00}:{time.Seconds:00}" : GetFormatCountDownTime(time);
}
