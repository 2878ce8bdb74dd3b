using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>When an event or a festival takes place, in the server's seconds.</summary>
/// <param name="EventId">A festival's is the event of its name.</param>
public sealed record EventLevelInfo(EventLevelID EventId, long StartSecTime, long EndSecTime)
{
    /// <summary>It is announced from here on.</summary>
    public long NoticeSecTime { get => Math.Min(field, StartSecTime); init; }

    /// <summary>When its ranks close. Without that, nobody ever gets on them.</summary>
    public long RankEndSecTime { get => Math.Min(field, EndSecTime); init; }

    /// <summary>The versions of the game that have it.</summary>
    public int OpenVersionCode { get; init; }
    public int MaxOpenVerionCode { get; init; } = int.MaxValue;

    public bool IsFestival { get; init; }

    /// <summary>It has come to a newcomer by itself.</summary>
    public bool IsNewComer { get; init; }

    public int TotalSeconds => (int)(EndSecTime - StartSecTime);

    public string RankKey => KeyOf(EventId, EndSecTime);

    /// <summary>It is told of, and hasn't begun.</summary>
    public bool IsNoticeNow => LocalDB.GetServerSecTimeNow() is var now && NoticeSecTime > 0 && NoticeSecTime < now && now < StartSecTime;

    /// <summary>How the server calls the ranks of an event that ends then.</summary>
    public static string KeyOf(EventLevelID level, long end) => string.Create(CultureInfo.InvariantCulture, $"{level}{end / 1000}");

    /// <param name="checkVersion">Whether it matters if this version of the game has it.</param>
    public EventState GetState(bool checkVersion)
    {
        int version = LocalDB.GetCurrentVersionCode(update: false);
        if (checkVersion && version < OpenVersionCode) return EventState.OpenInNewVersion;
        if (checkVersion && version > MaxOpenVerionCode) return EventState.OutOfDate;
        long now = LocalDB.GetServerSecTimeNow();
        return now >= EndSecTime ? EventState.End
            : now < NoticeSecTime ? EventState.ComingSoon
            : now < StartSecTime ? EventState.Notice
            : now >= RankEndSecTime ? EventState.RankSettle
            : EventState.Run;
    }

    /// <param name="findTheme">Finds the event of a name or number.</param>
    /// <returns>Null for what names no event, or ends before it begins.</returns>
    public static EventLevelInfo? Read(JsonNode? entry, Func<string, EventLevelID> findTheme)
    {
        if (entry is not JsonObject it) return null;
        var level = it.ContainsKey("event_id") ? findTheme($"{it["event_id"]}") : EventLevelID.NONE;
        if (it.ContainsKey("event_id") && level < (EventLevelID)1) return null;
        Dictionary<string, long> times = [];
        if (it["dates"] is { } dates && (dates is not JsonArray days || !TryReadDates($"{level}", days, times))) return null;
        var info = new EventLevelInfo(level, times.GetValueOrDefault("start"), times.GetValueOrDefault("end"))
        {
            NoticeSecTime = times.GetValueOrDefault("notice"),
            RankEndSecTime = times.GetValueOrDefault("rank_end"),
            IsFestival = bool.TryParse($"{it["festival"]}", out bool isFestival) && isFestival,
            OpenVersionCode = ReadVersion(it, "open_version_code", 0),
            MaxOpenVerionCode = ReadVersion(it, "max_open_version_code", int.MaxValue),
        };
        if (it["dates"] is null || times.GetValueOrDefault("notice") < info.EndSecTime && info.StartSecTime < info.EndSecTime) return info;
        EngineLog.Error($"event date error, notice:::{times.GetValueOrDefault("notice")}, start:::{info.StartSecTime}, end:::{info.EndSecTime}, rank_end:::{times.GetValueOrDefault("rank_end")}");
        return null;
    }

    internal static int ReadVersion(JsonObject entry, string key, int usual) =>
        !entry.ContainsKey(key) ? usual : int.TryParse($"{entry[key]}", CultureInfo.InvariantCulture, out int version) ? version : 0;

    /// <summary>What is told later holds. What is no date changes nothing.</summary>
    internal static bool TryReadDates(string level, JsonArray days, Dictionary<string, long> times)
    {
        foreach (var day in days)
        {
            if (day is null) return true;
            if (day is not JsonObject dates) return false;
            foreach (string name in (string[])["notice", "start", "rank_end", "end"])
                if (!dates.ContainsKey(name)) { }
                else if (DateTime.TryParse($"{dates[name]}", CultureInfo.InvariantCulture, out var date)) times[name] = new DateTimeOffset(date.Ticks, TimeSpan.Zero).ToUnixTimeSeconds();
                else EngineLog.Error($"{(name == "end" ? "end" : "parse")} {level} {name} time error.");
        }
        return true;
    }

    /// <returns>Null for what is no schedule.</returns>
    internal static JsonArray? ReadEntries(string answer)
    {
        int bar = answer.IndexOf('|');
        if (bar < 1) return null;
        try
        {
            return JsonNode.Parse(answer[(bar + 1)..]) is JsonObject document ? document["events"] as JsonArray : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
