namespace Corvalis.Brambleton;

/// <summary>Shows in an event how many of its goals are done, and the best that they bring.</summary>
public sealed class UIEventLevelGoalRewardInfo() : HudFeature(HudGroup.Tasks, order: 10, HudPlace.Event)
{
    [NotBuilt]
    public void InitIcon() { }

    [NotBuilt]
    public void UpdateProgress() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UIEventLevelGoalRewardInfo goalRewardInfo { get; } = new();
}
