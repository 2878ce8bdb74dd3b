namespace Corvalis.Brambleton;

/// <summary>How often the player has received a reward: for his points alone, and for what he paid besides.</summary>
public sealed record EventLevelScoreReward(int rewardReceivedTimes, int rewardReceivedPayTimes)
{
    public bool WasReceived => rewardReceivedTimes > 0 || rewardReceivedPayTimes > 0;
}
