namespace Corvalis.Brambleton;

/// <summary>The way to an event's wheel of fortune.</summary>
public sealed class UI_Halloween_LuckyWheelBtn() : HudFeature(HudGroup.Offers, order: 290, HudPlace.Event)
{
    public override void OnPlaceReady() => StartInit();

    [NotBuilt]
    public void StartInit() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_LuckyWheelBtn HalloweenLuckyWheelBtn { get; } = new();
}
