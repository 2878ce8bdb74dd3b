namespace Corvalis.Brambleton;

/// <summary>Something that is given for all goals of an event.</summary>
public sealed record GoalRewardData(string rewardPrefabName, int rewardCount = 1);
