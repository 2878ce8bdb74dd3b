namespace Corvalis.Brambleton;

/// <summary>How long the event lasts.</summary>
public sealed class UI_EventTimeLeft : HudFeature
{
    [NotBuilt]
    public void AwakeInit() { }
}
