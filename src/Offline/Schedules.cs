/*
 * Works out the yearly dates of events, festivals and forests from the days of each theme and the
 * clock, and stores nothing. DaysOf lays each theme day over last year, this year and the next.
 * TextOf writes that list as a JSON document, with forests derived from the events, while Find and
 * Running search the same list, so a start or length changed there changes for all three.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>When events, festivals and forests take place: the same days each year, for ever.</summary>
static class Schedules
{
    public const string Events = "event_config", Festivals = "festival_config";

    const int Shown = 8, FirstForestDay = 10;

    public static readonly TimeSpan Counting = TimeSpan.FromHours(2);

    static readonly TimeSpan Notice = TimeSpan.FromDays(1), Duration = TimeSpan.FromDays(5), Remembered = TimeSpan.FromDays(30);

    public static string? TextOf(string document)
    {
        if (document is not (Events or Festivals or "forest_config")) return null;
        var days = document == "forest_config" ? Forests() : DaysOf(document).Select(static it => (Id: $"{it.Event}", it.Start, End: it.Start + Duration, HasRanks: true));
        // What ended less than thirty days ago still takes one of the eight places, so recent ones
        // can push later ones out.
        return new JsonObject
        {
            ["events"] = new JsonArray([.. days.Where(static it => it.End > Clock.UtcDate - Remembered).OrderBy(static it => it.Start).Take(Shown).Select(static it => Write(it.Id, it.Start, it.End, it.HasRanks))]),
        }.ToJsonString();
    }

    /// <summary>Finds the event or festival that a key means.</summary>
    /// <param name="key">Its name, and when it ends.</param>
    public static (DateTime Start, DateTime End)? Find(string document, string key)
    {
        // The key holds the end in UTC seconds, so with another Duration, keys made earlier would
        // find nothing.
        foreach (var (level, start) in DaysOf(document))
            if (EventLevelInfo.KeyOf(level, new DateTimeOffset((start + Duration).Ticks, TimeSpan.Zero).ToUnixTimeSeconds()) == key) return (start, start + Duration);
        return null;
    }

    /// <summary>The event or festival that is on now; null between them.</summary>
    public static (EventLevelID Event, DateTime Start, DateTime End)? Running(string document)
    {
        // The end itself is excluded. If two overlap, the first in theme order wins.
        foreach (var (level, start) in DaysOf(document))
            if (start <= Clock.UtcDate && Clock.UtcDate < start + Duration) return (level, start, start + Duration);
        return null;
    }

    /// <summary>
    /// Three years keep those that cross New Year in sight. A theme day of 29 February would throw
    /// in common years.
    /// </summary>
    static IEnumerable<(EventLevelID Event, DateTime Start)> DaysOf(string document) =>
        from theme in EventTheme.All.Values
        where Enum.TryParse<FestivalLevelID>($"{theme.Event}", out _) == (document == Festivals)
        from day in theme.Days
        from year in Enumerable.Range(Clock.UtcDate.Year - 1, 3)
        select (theme.Event, new DateTime(year, day.Month, day.Day));

    /// <summary>Each month's forest grows in the colours of its event.</summary>
    static IEnumerable<(string Id, DateTime Start, DateTime End, bool HasRanks)> Forests() =>
        DaysOf(Events).Select(static it => ($"Forest{it.Event}", Start: it.Start.AddDays(FirstForestDay - it.Start.Day))).Select(static it => (it.Item1, it.Start, it.Start + Duration, false));

    static JsonObject Write(string id, DateTime start, DateTime end, bool hasRanks)
    {
        var dates = new JsonObject { ["notice"] = Text(start - Notice), ["start"] = Text(start) };
        // A start on 10 March ends on 15 March at 00:00, and its ranks on 14 March at 22:00.
        if (hasRanks) dates["rank_end"] = Text(end - Counting);
        dates["end"] = Text(end);
        return new() { ["event_id"] = id, ["open_version_code"] = 0, ["dates"] = new JsonArray(dates) };

        static string Text(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
    }
}
