namespace Corvalis.Brambleton;

/// <summary>How long the event lasts.</summary>
public sealed class UI_EventTimeLeft() : HudFeature(HudGroup.Tallies, order: 260, HudPlace.Event)
{
    public override void OnPlaceReady() => AwakeInit();

    [NotBuilt]
    public void AwakeInit() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EventTimeLeft EventTimeLeft { get; } = new();
}
