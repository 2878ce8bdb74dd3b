namespace Corvalis.Brambleton;

/// <summary>The offer for those who want to build fast.</summary>
public sealed class UI_QuickBuildPack_Btn() : HudFeature(HudGroup.Offers, order: 360, HudPlace.Home | HudPlace.Island)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_QuickBuildPack_Btn QuickBuildPackBtn { get; } = new();
}
