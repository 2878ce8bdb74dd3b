namespace Corvalis.Brambleton;

/// <summary>What the next points of an event bring.</summary>
public sealed class EventLevelScoreRewardPanel() : HudFeature(HudGroup.Tallies, order: 270, HudPlace.Event)
{
    [NotBuilt]
    public void InitItems() { }

    [NotBuilt]
    public void UpdateState() { }
}

public sealed partial class UIPanel_MainPanel
{
    public EventLevelScoreRewardPanel eventLevelScoreRewardPanel { get; } = new();
}
