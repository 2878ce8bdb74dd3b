/*
 * Writes a span of seconds as hours, minutes and seconds with localised abbreviations. The
 * instance overloads pass on the timer's time left and, like the shorter static one, end in the
 * static method with three parameters, which splits the span into whole units and picks a layout
 * by its length and the number of sections.
 */
namespace Corvalis.Brambleton;

public sealed partial class Timer
{
    public string GetDisplayString() => GetDisplayString(3);

    public string GetDisplayString(int numberOfSignificantSections) => GetDisplayString(TimeLeft, false, numberOfSignificantSections);

    public static string GetDisplayString(float totalSeconds, bool addLeadingZeros) => GetDisplayString(totalSeconds, addLeadingZeros, 3);

    /// <summary>"1h 2m 5s". With fewer sections the last one shown is rounded up, so that nobody comes too early.</summary>
    public static string GetDisplayString(float totalSeconds, bool addLeadingZeros, int numberOfSignificantSections)
    {
        // This only reports; the layout goes on, and 4 is shown like 3.
        if (numberOfSignificantSections is < 1 or > 3)
            EngineLog.Error(
                $"Timer.GetDisplayString() only handles 1-3 significant sections. You are asking for: {numberOfSignificantSections}");

        // The fraction and the sign are dropped, so -90.5 reads like 90.
        int total = (int)Math.Abs(totalSeconds);
        int hours = total / 3600, minutes = total % 3600 / 60, seconds = total % 60;
        // The order matters: the case of 59 minutes must precede those that add a minute, or they
        // would show 60m. With two sections 3725 gives 1h 3m, and 7170, which is 1h 59m 30s, gives
        // 2h. A whole count is raised as well: 120 in one section gives 3m.
        return (total, numberOfSignificantSections) switch
        {
            (< 60, _) => Seconds(),
            (>= 3600, 2) or (_, 1) when minutes == 59 => Hours(hours + 1),
            (< 3600, 1) => Minutes(minutes + 1),
            (< 3600, _) => $"{ShownMinutes()} {Seconds()}",
            (_, 1) => Hours(hours + 1),
            (_, 2) => $"{Hours(hours)} {Minutes(minutes + 1)}",
            _ => $"{Hours(hours)} {ShownMinutes()} {Seconds()}",
        };

        string Hours(int count) => count + ScriptLocalization.Get("Script/Time_Abbreviation_Hours");
        string Minutes(int count) => Padded(count) + ScriptLocalization.Get("Script/Time_Abbreviation_Minutes");
        string ShownMinutes() => minutes == 0 ? "" : Minutes(minutes);
        // A zero part vanishes, so a total of 0 gives an empty text.
        string Seconds() => seconds == 0 ? "" : Padded(seconds) + ScriptLocalization.Get("Script/Time_Abbreviation_Seconds");
        string Padded(int count) => count.ToString(addLeadingZeros ? "00" : "0");
    }
}
