/*
 * Places an event's offer among the HUD's offers at order 310, and hands OnPlaceReady on to
 * OnEnableInit.
 */
namespace Corvalis.Brambleton;

/// <summary>An event's first offer.</summary>
public sealed class UI_Halloween_PaidPack1Btn() : HudFeature(HudGroup.Offers, order: 310, HudPlace.Event)
{
    public override void OnPlaceReady() => OnEnableInit();

    [NotBuilt]
    public void OnEnableInit() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_PaidPack1Btn HalloweenPaidPack1 { get; } = new();
}
