namespace Corvalis.Brambleton;

/// <summary>Offers that share one button.</summary>
public sealed class UI_BillingGroup_Btn : HudFeature
{
    /// <summary>One of the offers behind it.</summary>
    public UI_3DaysPack_Btn ThreeDaysPackBtn { get; } = new();

    [NotBuilt]
    public void CheckStatus() { }
}
