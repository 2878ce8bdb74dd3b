namespace Corvalis.Brambleton.Offline;

/// <summary>When events take place. Those so far are over; an empty list would count as a failure.</summary>
static class Schedules
{
    public static string? TextOf(string document) => document switch
    {
        "event_config" => Once("Halloween", """ "rank_end":"2024-10-31 22:00:00", """),
        "festival_config" => Once("Christmas", """ "rank_end":"2024-10-31 22:00:00", """),
        "forest_config" => Once("ForestBaking", ""),
        _ => null,
    };

    static string Once(string id, string rankEnd) => $$"""
        {"events":[{"event_id":"{{id}}","open_version_code":0,
        "dates":[{"notice":"2024-10-26 00:00:00","start":"2024-10-27 00:00:00",{{rankEnd}}"end":"2024-11-01 00:00:00"}]}]}
        """;
}
