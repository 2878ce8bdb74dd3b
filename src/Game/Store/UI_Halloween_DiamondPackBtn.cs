namespace Corvalis.Brambleton;

/// <summary>An event's offer of dew.</summary>
public sealed class UI_Halloween_DiamondPackBtn : HudFeature
{
    [NotBuilt]
    public void AwakeInit() { }

    [NotBuilt]
    public void StartInit() { }
}
