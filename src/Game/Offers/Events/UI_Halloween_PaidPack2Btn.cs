/*
 * Places an event's offer among the HUD's offers at order 300, and hands OnPlaceReady on to
 * StartInit.
 */
namespace Corvalis.Brambleton;

/// <summary>An event's second offer.</summary>
public sealed class UI_Halloween_PaidPack2Btn() : HudFeature(HudGroup.Offers, order: 300, HudPlace.Event)
{
    public override void OnPlaceReady() => StartInit();

    [NotBuilt]
    public void StartInit() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_PaidPack2Btn HalloweenPaidPack2 { get; } = new();
}
