namespace Corvalis.Brambleton;

/// <summary>What the shops sell.</summary>
public partial class Component_Plume_ShopMenu
{
    [NotBuilt]
    public static void RefreshShopCountButtonAndPips() { }

    [NotBuilt]
    public static Dictionary<string, List<ShopMenu_ItemDefinition>> MenuItemDefinitionsPerTag = [];
}
