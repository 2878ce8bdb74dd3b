using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>What the player's place on the ranks of an event or festival has brought, or will bring when they close.</summary>
/// <param name="LevelId">The event by its name; a festival has the same one.</param>
/// <param name="EventRankId">The ranks that he was on.</param>
/// <param name="RankEndSecTime">When they close, in the server's seconds.</param>
public sealed record EventRankRewardInfo(string LevelId, string EventRankId, long RankEndSecTime, bool Claimed)
{
    const long EarliestEnd = 888;

    public JsonObject Export() => new()
    {
        [nameof(LevelId)] = LevelId,
        [nameof(EventRankId)] = EventRankId,
        [nameof(RankEndSecTime)] = RankEndSecTime.ToString(CultureInfo.InvariantCulture),
        [nameof(Claimed)] = $"{Claimed}",
    };

    /// <returns>Null for what names no event, no ranks or no end.</returns>
    public static EventRankRewardInfo? Import(JsonObject kept)
    {
        string level = $"{kept[nameof(LevelId)]}", ranks = $"{kept[nameof(EventRankId)]}";
        bool isEvent = Enum.TryParse<EventLevelID>(level, ignoreCase: true, out var id) && id > EventLevelID.NONE;
        bool hasEnd = long.TryParse($"{kept[nameof(RankEndSecTime)]}", CultureInfo.InvariantCulture, out long end) && end > EarliestEnd;
        return isEvent && ranks != "" && hasEnd ? new($"{id}", ranks, end, $"{kept[nameof(Claimed)]}" == $"{true}") : null;
    }
}
