namespace Corvalis.Brambleton;

/// <summary>The chests that won levels have brought.</summary>
public sealed class Component_Plume_VictoryChestsEntryButton : HudFeature
{
    [NotBuilt]
    public static void ShowChestHUD(bool shouldShowInLevel, bool showFront, bool enableButton) { }

    /// <summary>Hides itself again where it has nothing to do.</summary>
    [NotBuilt]
    public void CheckActiveState() { }
}
