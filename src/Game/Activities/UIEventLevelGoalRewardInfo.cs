namespace Corvalis.Brambleton;

/// <summary>Shows in an event how many of its goals are done, and the best that they bring.</summary>
public sealed class UIEventLevelGoalRewardInfo : HudFeature
{
    [NotBuilt]
    public void InitIcon() { }

    [NotBuilt]
    public void UpdateProgress() { }
}
