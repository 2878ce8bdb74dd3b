namespace Corvalis.Brambleton;

/// <summary>The chests that won levels have brought.</summary>
public sealed class Component_Plume_VictoryChestsEntryButton() : HudFeature(HudGroup.Shelves, order: 30)
{
    public override void OnPlaceReady() => ShowChestHUD(shouldShowInLevel: false, showFront: false, enableButton: true);

    [NotBuilt]
    public static void ShowChestHUD(bool shouldShowInLevel, bool showFront, bool enableButton) { }

    /// <summary>Hides itself again where it has nothing to do.</summary>
    [NotBuilt]
    public void CheckActiveState() { }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_VictoryChestsEntryButton victoryChestsInventory { get; } = new();
}
