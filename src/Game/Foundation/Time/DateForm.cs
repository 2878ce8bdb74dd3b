using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>How a date is written: in preferences, in saves, and by the publisher.</summary>
public sealed class DateForm
{
    /// <summary>"20260131".</summary>
    public static readonly DateForm Day = new("yyyyMMdd");

    /// <summary>"20260131235959".</summary>
    public static readonly DateForm Second = new("yyyyMMddHHmmss");

    readonly string _layout;

    DateForm(string layout) => _layout = layout;

    public string Write(DateTime date) => date.ToString(_layout, CultureInfo.InvariantCulture);

    /// <returns>Null for anything else.</returns>
    public DateTime? Read(string? text) =>
        DateTime.TryParseExact(text, _layout, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

    /// <summary>Reads what old saves have in other forms, too.</summary>
    public DateTime? ReadOld(string text) => Read(text)
        ?? (DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var date) ? date : null);

    public void Store(string key, DateTime date) => Prefs.SetString(key, Write(date));

    /// <summary>When something has happened. If the clock was far ahead then, that counts as now: nobody shall wait for years.</summary>
    /// <param name="now">By the clock that it was stored by.</param>
    /// <returns>The first of all days if none is stored; null for what can't be read, which is reported.</returns>
    public DateTime? Past(string key, DateTime now)
    {
        string text = Prefs.GetString(key);
        if (text == "") return default(DateTime);
        if (Read(text) is not { } date)
        {
            EngineLog.Error($"The date of {key} can't be read: {text}");
            return null;
        }
        if (!Globals.IsFromWrongClock(date, now)) return date;
        Store(key, now);
        return Read(Write(now));
    }
}
