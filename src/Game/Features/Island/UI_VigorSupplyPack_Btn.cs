/*
 * Puts an offer into the HUD's Offers group at order 220; UIPanel_MainPanel holds it, and
 * OnPlaceReady leads to CheckStats.
 */
namespace Corvalis.Brambleton;

/// <summary>The offer of strength for some days.</summary>
public sealed class UI_VigorSupplyPack_Btn() : HudFeature(HudGroup.Offers, order: 220)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_VigorSupplyPack_Btn VigorSupplyPackBtn { get; } = new();
}
