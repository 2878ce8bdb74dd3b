namespace Corvalis.Brambleton;

/// <summary>Shows in an event how many of its goals are done.</summary>
public static partial class UIEventLevelGoalRewardInfo
{
    [NotBuilt]
    public static void UpdateProgress() { }
}
