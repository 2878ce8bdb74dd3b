namespace Corvalis.Brambleton;

/// <summary>A gift for watching, on the island.</summary>
public sealed class UI_Halloween_VideoReward : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
