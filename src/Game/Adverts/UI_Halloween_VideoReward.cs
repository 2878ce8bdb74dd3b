/*
 * Puts an entry for the island into the HUD's offers, at order 340, and lets the main panel create
 * and hold it.
 */
namespace Corvalis.Brambleton;

/// <summary>A gift for watching, on the island.</summary>
public sealed class UI_Halloween_VideoReward() : HudFeature(HudGroup.Offers, order: 340, HudPlace.Island)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_VideoReward IslandVideoFreeRewardBtn { get; } = new();
}
