namespace Corvalis.Brambleton;

/// <summary>What has become of a step of an event's prizes.</summary>
/// <param name="rewardReceivedTimes">How often the player has had what everybody gets. It can be bought once more.</param>
/// <param name="rewardReceivedPayTimes">The same of what he paid for.</param>
public sealed record EventLevelScoreReward(int rewardReceivedTimes = 0, int rewardReceivedPayTimes = 0)
{
    public string rewardId { get; init; } = "";

    /// <summary>Whether he has the points for it.</summary>
    public bool isCompleted { get; init; }

    /// <summary>Films make the second time cheaper. The last one was seen then, in the server's seconds.</summary>
    public int watchVideoTimes { get; init; }
    public long watchVideoSecTime { get; init; }

    /// <summary>Whether the prizes have opened for it by themselves.</summary>
    public bool hasTiped { get; init; }

    public bool WasReceived => rewardReceivedTimes > 0 || rewardReceivedPayTimes > 0;
}
