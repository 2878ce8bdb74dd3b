namespace Corvalis.Brambleton;

/// <summary>Offers that share one button.</summary>
public sealed class UI_BillingGroup_Btn() : HudFeature(HudGroup.Offers, order: 170)
{
    /// <summary>One of the offers behind it.</summary>
    public UI_3DaysPack_Btn ThreeDaysPackBtn { get; } = new();

    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_BillingGroup_Btn BillingGroupBtn { get; } = new();
}
