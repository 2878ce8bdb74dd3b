using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>When a forest is announced, opens and closes, in the server's seconds.</summary>
public sealed record ForestEventInfo(
    ForestType type, long noticeSecTime, long startSecTime, long endSecTime, int openVerionCode = 0, int maxOpenVerionCoder = int.MaxValue)
{
    /// <summary>Whether it is the same forest. Its start may be corrected while it runs.</summary>
    public bool Is(ForestEventInfo? other) => other is not null && (type, endSecTime) == (other.type, other.endSecTime);

    /// <returns>Null for what names no forest, or ends before it begins.</returns>
    public static ForestEventInfo? Read(JsonNode? entry)
    {
        if (entry is not JsonObject it || !Enum.TryParse<ForestType>($"{it["event_id"]}", ignoreCase: true, out var type) || type <= ForestType.None) return null;
        Dictionary<string, long> times = [];
        if (it["dates"] is { } dates && (dates is not JsonArray days || !EventLevelInfo.TryReadDates($"{type}", days, times))) return null;
        var forest = new ForestEventInfo(type, times.GetValueOrDefault("notice"), times.GetValueOrDefault("start"), times.GetValueOrDefault("end"),
            EventLevelInfo.ReadVersion(it, "open_version_code", 0), EventLevelInfo.ReadVersion(it, "max_open_version_code", int.MaxValue));
        if (it["dates"] is null || forest.noticeSecTime <= forest.startSecTime && forest.startSecTime < forest.endSecTime) return forest;
        EngineLog.Error($"event date error, notice:::{forest.noticeSecTime},start:::{forest.startSecTime}, end:::{forest.endSecTime}");
        return null;
    }
}
