namespace Corvalis.Brambleton;

/// <summary>The way into the developers' shop.</summary>
public sealed class UI_TestShop_Btn() : HudFeature(HudGroup.Shelves, order: 40)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_TestShop_Btn TestShopBtn { get; } = new();
}
