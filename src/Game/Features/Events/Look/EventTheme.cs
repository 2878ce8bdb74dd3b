using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>How an event looks, and when it comes round.</summary>
[Sheet("EventThemes")]
public sealed class EventTheme
{
    const string Level = "Level_Event_";

    static Dictionary<EventLevelID, EventTheme>? s_all;

    public EventLevelID Event;

    /// <summary>Of its sea and its windows, in degrees.</summary>
    public float Hue;

    public bool IsNight;

    /// <summary>The picture that stands for it, on cards and at sea.</summary>
    public string Sign = "";

    public static readonly SheetColumns<EventTheme> Columns = new()
    {
        { "Event", (theme, cell) => theme.Event = cell.Enum<EventLevelID>(), Presence.Required },
        { "Hue", theme => ref theme.Hue, Presence.Required },
        { "Night", theme => ref theme.IsNight, Presence.Required },
        { "Sign", theme => ref theme.Sign, Presence.Required },
        { "Days", static (theme, cell) => theme.Days = [.. (cell.StringArray ?? []).Select(ReadDay)], Presence.Required },
    };

    /// <summary>The days of the year on which it begins; the year itself means nothing.</summary>
    public DateTime[] Days { get; private set; } = [];

    /// <summary>Of its panels.</summary>
    public Tone Tone => new(SKColor.FromHsl(Hue, 88, 79), SKColor.FromHsl(Hue, 64, 60), SKColor.FromHsl(Hue, 52, 45), SKColor.FromHsl(Hue, 56, 34));

    /// <summary>In the order in which they were authored.</summary>
    public static Dictionary<EventLevelID, EventTheme> All => s_all ??= Columns.ReadAll("EventThemes").ToDictionary(static theme => theme.Event);

    /// <summary>Null for all levels but those of events.</summary>
    public static EventTheme? OfLevel(string levelId) =>
        levelId.StartsWith(Level, StringComparison.Ordinal) && Enum.TryParse<EventLevelID>(levelId.AsSpan(Level.Length), out var id) ? All.GetValueOrDefault(id) : null;

    static DateTime ReadDay(string day)
    {
        const int SomeLeapYear = 2000;
        if (DateTime.TryParseExact($"{day} {SomeLeapYear}", "d MMMM yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) return date;
        EngineLog.Error($"'{day}' is no day; write it as 3 May.");
        return default;
    }
}
