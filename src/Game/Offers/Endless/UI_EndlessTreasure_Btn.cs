namespace Corvalis.Brambleton;

/// <summary>The chain of treasures, some of them free.</summary>
public sealed class UI_EndlessTreasure_Btn() : HudFeature(HudGroup.Offers, order: 240)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EndlessTreasure_Btn EndlessTreasureBtn { get; } = new();
}
