using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>One of the rewards for points in an event.</summary>
/// <param name="goalScore">How many more points it takes than the one before.</param>
public sealed record ScoreRewardData(int goalScore = 1)
{
    public string rewardId { get; init; } = "";

    /// <summary>What one pays for it who hasn't got so far, in dew.</summary>
    public int gemPrice { get; init; } = 1;

    /// <summary>What everybody gets; each event may have its own.</summary>
    public string prefabName { get; init; } = "";
    public int rewardCount { get; init; } = 1;

    /// <summary>And who has paid. There may be a second thing, as many times.</summary>
    public string vipPrefabName { get; init; } = "";
    public string vipPrefab2Name { get; init; } = "";
    public int vipRewardCount { get; init; } = 1;

    [JsonIgnore] public IEnumerable<string> Golden => vipPrefab2Name == "" ? [vipPrefabName] : [vipPrefabName, vipPrefab2Name];
}
