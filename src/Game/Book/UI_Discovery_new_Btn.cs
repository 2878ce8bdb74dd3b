namespace Corvalis.Brambleton;

/// <summary>The way to all that the player has found.</summary>
public sealed class UI_Discovery_new_Btn() : HudFeature(HudGroup.Shelves, order: 150)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Discovery_new_Btn DiscoveryNewBtn { get; } = new();
}
