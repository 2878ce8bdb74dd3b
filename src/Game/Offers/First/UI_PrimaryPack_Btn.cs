/*
 * Places an offer among the HUD's offers at order 140, and hands OnPlaceReady on to CheckStatus.
 */
namespace Corvalis.Brambleton;

/// <summary>The first offer to newcomers.</summary>
public sealed class UI_PrimaryPack_Btn() : HudFeature(HudGroup.Offers, order: 140)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_PrimaryPack_Btn PrimaryPackBtn { get; } = new();
}
