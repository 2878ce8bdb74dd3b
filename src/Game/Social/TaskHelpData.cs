namespace Corvalis.Brambleton;

/// <summary>A quest for which a player has asked his friends for help.</summary>
/// <param name="EndTime">The second in which the quest ends.</param>
/// <param name="HelpCompleted">Whether a friend has brought what was missing.</param>
public sealed record TaskHelpData(string QuestID, long EndTime, bool HelpCompleted);
