namespace Corvalis.Brambleton;

/// <summary>The shop of the island.</summary>
public static partial class Component_Plume_IslandMenu
{
    /// <summary>Fills the shop's tab for the island's own offers.</summary>
    [NotBuilt]
    public static void IslandMenuButtonPressed() { }

    [NotBuilt]
    public static void RefreshIslandCountButtonAndPips() { }
}
