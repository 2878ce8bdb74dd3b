namespace Corvalis.Brambleton;

/// <summary>The shelf that changes with the hours.</summary>
public static partial class Component_Plume_TimedShopMenu
{
    [NotBuilt]
    public static void RefreshCountButtonAndPips() { }
}
