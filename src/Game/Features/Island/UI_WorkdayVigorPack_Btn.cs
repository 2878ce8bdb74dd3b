/*
 * Adds an entry to the Offers group at order 210, created along with UIPanel_MainPanel and passing
 * OnPlaceReady on to CheckStats.
 */
namespace Corvalis.Brambleton;

/// <summary>The offer of strength on workdays.</summary>
public sealed class UI_WorkdayVigorPack_Btn() : HudFeature(HudGroup.Offers, order: 210)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_WorkdayVigorPack_Btn WorkdayVigorPackBtn { get; } = new();
}
