namespace Corvalis.Brambleton;

/// <summary>One of the rewards for points in an event.</summary>
/// <param name="goalScore">How many more points it takes than the one before.</param>
public sealed record ScoreRewardData(int goalScore);
