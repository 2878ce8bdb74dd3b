namespace Corvalis.Brambleton;

/// <summary>The rewards for points, in events and festivals.</summary>
public sealed class EventLevelScoreRewardData
{
    /// <summary>Of events that have their own.</summary>
    public Dictionary<EventLevelID, List<ScoreRewardData>> RewardList = [];

    /// <summary>The same while they come to a newcomer by themselves.</summary>
    public Dictionary<EventLevelID, List<ScoreRewardData>> NewPlayerRewardList = [];

    /// <summary>Of all others.</summary>
    public List<ScoreRewardData> DefaultRewardList = [];

    public static EventLevelScoreRewardData? GetData() => DataAsset.Load<EventLevelScoreRewardData>();

    public List<ScoreRewardData> GetRewardList(EventLevelID level) => RewardList.GetValueOrDefault(level) ?? DefaultRewardList;

    public List<ScoreRewardData> GetNewPlayerRewardList(EventLevelID level) => NewPlayerRewardList.GetValueOrDefault(level) ?? DefaultRewardList;

    /// <summary>A festival is an event, too, under the same name.</summary>
    public List<ScoreRewardData> GetRewardList(FestivalLevelID level) => Enum.TryParse<EventLevelID>($"{level}", out var id) ? GetRewardList(id) : DefaultRewardList;
}
