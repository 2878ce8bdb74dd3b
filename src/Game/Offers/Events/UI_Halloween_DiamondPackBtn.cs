/*
 * Places an event's offer among the HUD's offers at order 280; its OnPlaceReady calls AwakeInit
 * first and StartInit after it.
 */
namespace Corvalis.Brambleton;

/// <summary>An event's offer of dew.</summary>
public sealed class UI_Halloween_DiamondPackBtn() : HudFeature(HudGroup.Offers, order: 280, HudPlace.Event)
{
    public override void OnPlaceReady()
    {
        AwakeInit();
        StartInit();
    }

    [NotBuilt]
    public void AwakeInit() { }

    [NotBuilt]
    public void StartInit() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_DiamondPackBtn HalloweenDiamondPackBtn { get; } = new();
}
