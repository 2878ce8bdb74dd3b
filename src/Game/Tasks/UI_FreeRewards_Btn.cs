/*
 * Adds the free rewards button to the HUD's offers through a main panel property, and checks its
 * status once it is placed.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to all that is free.</summary>
public sealed class UI_FreeRewards_Btn() : HudFeature(HudGroup.Offers, order: 120)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_FreeRewards_Btn FreeRewardsBtn { get; } = new();
}
