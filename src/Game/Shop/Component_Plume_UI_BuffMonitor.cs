namespace Corvalis.Brambleton;

/// <summary>The magic that works just now, and how long it lasts.</summary>
public sealed class Component_Plume_UI_BuffMonitor() : HudFeature(HudGroup.Tallies, order: 50)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_UI_BuffMonitor BuffMonitor { get; } = new();
}
