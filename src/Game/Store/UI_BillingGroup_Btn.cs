namespace Corvalis.Brambleton;

/// <summary>Offers that share one button.</summary>
public sealed class UI_BillingGroup_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
