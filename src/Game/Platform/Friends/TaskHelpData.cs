namespace Corvalis.Brambleton;

/// <summary>A wish for which a player has asked his friends for help.</summary>
/// <param name="EndTime">The second in which the wish ends.</param>
/// <param name="HelpCompleted">Whether a friend has brought what was missing.</param>
public sealed record TaskHelpData(string QuestID, long EndTime, bool HelpCompleted)
{
    public int NeedCount { get; init; }
    public int TotalCount { get; init; }

    // How far he is in the skipper's list.
    public int RewardGroupIndex { get; init; }
    public int FinishedRewardCount { get; init; }
    public bool IsBuyVip { get; init; }

    // Who has helped.
    public string HelpUid { get; init; } = "";
    public string HelpName { get; init; } = "";
    public string HelpAvatar { get; init; } = "";
    public int HelpPower { get; init; }
    public int HelpGender { get; init; }
    public int HelpLikes { get; init; }
}
