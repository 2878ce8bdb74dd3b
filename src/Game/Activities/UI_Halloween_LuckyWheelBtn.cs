namespace Corvalis.Brambleton;

/// <summary>The way to an event's wheel of fortune.</summary>
public sealed class UI_Halloween_LuckyWheelBtn : HudFeature
{
    [NotBuilt]
    public void StartInit() { }
}
