/*
 * Gives UIPanel_MainPanel an entry in the Offers group at order 200, which calls CheckStats once
 * its place is ready.
 */
namespace Corvalis.Brambleton;

/// <summary>The weekend's offer of strength.</summary>
public sealed class UI_WeekendVigorPack_Btn() : HudFeature(HudGroup.Offers, order: 200)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_WeekendVigorPack_Btn WeekendVigorPackBtn { get; } = new();
}
