namespace Corvalis.Brambleton;

/// <summary>The way to the island's shop for strength.</summary>
public sealed class UI_EnergyShop_Btn() : HudFeature(HudGroup.Shelves, order: 330, HudPlace.Island)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EnergyShop_Btn EnergyShopBtn { get; } = new();
}
