namespace Corvalis.Brambleton;

/// <summary>The way into the book of creatures, while it is on sale.</summary>
public sealed class UI_ElvesBook_Btn() : HudFeature(HudGroup.Shelves, order: 180)
{
    public override void OnPlaceReady()
    {
        ElvesBookBillingManager.UpdateBillingData();
        CheckStatus();
    }

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_ElvesBook_Btn ElvesBookBtn { get; } = new();
}
