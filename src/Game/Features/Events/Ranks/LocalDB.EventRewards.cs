using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>What the ranks of events and festivals owe the player. An entry stays when it is settled, and says so.</remarks>
public static partial class LocalDB
{
    const string NewcomersReward = "NCRankRwd";

    public static Dictionary<string, EventRankRewardInfo> GetEventRankRewardInfo() => ReadRankRewards(FeastKeys.Event.Owed);

    public static Dictionary<string, EventRankRewardInfo> GetFestivalRankRewardInfo() => ReadRankRewards(FeastKeys.Festival.Owed);

    /// <summary>Remembers what the ranks of an event owe; the newest entry of an event counts.</summary>
    public static void UpdateEventRankRewardInfo(EventLevelID level, string rankId, long endSeconds, bool claimed) =>
        KeepRankReward(FeastKeys.Event.Owed, new($"{level}", rankId, endSeconds, claimed));

    public static void UpdateFestivalRankRewardInfo(FestivalLevelID level, string rankId, long endSeconds, bool claimed) =>
        KeepRankReward(FeastKeys.Festival.Owed, new($"{level}", rankId, endSeconds, claimed));

    /// <summary>Older versions have kept what newcomers are owed apart: the event's name, its ranks and its end, with "#" between them.</summary>
    public static string GetUnClaimedEventRankRewardInfo() => Prefs.GetString(NewcomersReward);

    public static void UpdateUnClaimedEventRankRewardInfo(EventLevelID level, string rankId, long endSeconds) =>
        Prefs.SetString(NewcomersReward, string.Create(CultureInfo.InvariantCulture, $"{level}#{rankId}#{endSeconds}"));

    /// <summary>The entry of older versions joins the others as soon as the same event owes nothing else.</summary>
    internal static void TakeOverNewcomersReward()
    {
        if (GetUnClaimedEventRankRewardInfo().Split('#') is not [var level, var rankId, var end, ..]) return;
        JsonObject kept = new() { [nameof(EventRankRewardInfo.LevelId)] = level, [nameof(EventRankRewardInfo.EventRankId)] = rankId, [nameof(EventRankRewardInfo.RankEndSecTime)] = end };
        if (EventRankRewardInfo.Import(kept) is not { } owed || GetEventRankRewardInfo().GetValueOrDefault(owed.LevelId) is { Claimed: false }) return;
        Feast.Event.Owe(owed);
        UpdateUnClaimedEventRankRewardInfo(EventLevelID.NONE, "", 0);
    }

    internal static void KeepRankReward(string key, EventRankRewardInfo reward)
    {
        var rewards = ReadRankRewards(key);
        rewards[reward.LevelId] = reward;
        Prefs.SetString(key, new JsonObject(rewards.Select(static it => KeyValuePair.Create(it.Key, (JsonNode?)it.Value.Export()))).ToJsonString());
    }

    /// <summary>Entries that make no sense are left out, and a text that is none costs all of them.</summary>
    internal static Dictionary<string, EventRankRewardInfo> ReadRankRewards(string key)
    {
        Dictionary<string, EventRankRewardInfo> rewards = [];
        foreach (var (_, entry) in ReadJson(key) as JsonObject ?? [])
            if (entry is JsonObject kept && EventRankRewardInfo.Import(kept) is { } reward) rewards[reward.LevelId] = reward;
        return rewards;
    }

    static JsonNode? ReadJson(string key)
    {
        if (Prefs.GetString(key) is not { Length: > 0 } text) return null;
        try
        {
            return JsonNode.Parse(text);
        }
        catch (JsonException mistake)
        {
            EngineLog.Error($"{key} can't be read: {mistake.Message}");
            return null;
        }
    }
}
