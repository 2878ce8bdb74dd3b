namespace Corvalis.Brambleton;

/// <summary>The offer of coffee without end.</summary>
public sealed class UI_EnergyGift_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
