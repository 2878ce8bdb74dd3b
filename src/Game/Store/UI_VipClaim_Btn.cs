namespace Corvalis.Brambleton;

/// <summary>What subscribers get today.</summary>
public sealed class UI_VipClaim_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
