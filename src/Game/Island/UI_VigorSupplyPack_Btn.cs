namespace Corvalis.Brambleton;

/// <summary>The offer of strength for some days.</summary>
public sealed class UI_VigorSupplyPack_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
