namespace Corvalis.Brambleton;

/// <summary>The magic that works just now, and how long it lasts.</summary>
public sealed class Component_Plume_UI_BuffMonitor : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
