namespace Corvalis.Brambleton;

/// <summary>The shop of the island.</summary>
public static partial class Component_Plume_IslandMenu
{
    [NotBuilt]
    public static void RefreshIslandCountButtonAndPips() { }
}
