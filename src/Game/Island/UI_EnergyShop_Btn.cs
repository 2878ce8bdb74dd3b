namespace Corvalis.Brambleton;

/// <summary>The way to the island's shop for strength.</summary>
public sealed class UI_EnergyShop_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
