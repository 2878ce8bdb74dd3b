/*
 * Puts a button among the main panel's offers and calls CheckStats, whose body is empty, when its
 * place is ready.
 */
namespace Corvalis.Brambleton;

/// <summary>The offer of coffee without end.</summary>
public sealed class UI_EnergyGift_Btn() : HudFeature(HudGroup.Offers, order: 80)
{
    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EnergyGift_Btn EnergyGiftBtn { get; } = new();
}
