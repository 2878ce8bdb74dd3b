namespace Corvalis.Brambleton;

/// <summary>The shelf that changes with the hours.</summary>
public static partial class Component_Plume_TimedShopMenu
{
    /// <summary>What lies on it now, from the first place to the last.</summary>
    public static List<TimedShopMenu_ItemDefinition> smartTimedShopIds { get; set; } = [];

    [NotBuilt]
    public static void RefreshCountButtonAndPips() { }
}
