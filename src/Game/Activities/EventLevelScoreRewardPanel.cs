namespace Corvalis.Brambleton;

/// <summary>What the next points of an event bring.</summary>
public sealed class EventLevelScoreRewardPanel : HudFeature
{
    [NotBuilt]
    public void InitItems() { }

    [NotBuilt]
    public void UpdateState() { }
}
