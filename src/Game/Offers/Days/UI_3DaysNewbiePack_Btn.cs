namespace Corvalis.Brambleton;

/// <summary>The offer for a newcomer's first three days.</summary>
public sealed class UI_3DaysNewbiePack_Btn() : HudFeature(HudGroup.Offers, order: 250)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }

    /// <summary>Whether it opens by itself today.</summary>
    [NotBuilt]
    public bool ShouldPopup() => false;
}

public sealed partial class UIPanel_MainPanel
{
    public UI_3DaysNewbiePack_Btn ThreeDaysNewbiePackBtn { get; } = new();
}
