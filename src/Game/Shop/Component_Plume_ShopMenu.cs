namespace Corvalis.Brambleton;

/// <summary>What the shops sell.</summary>
public partial class Component_Plume_ShopMenu
{
    [NotBuilt]
    public static void RefreshShopCountButtonAndPips() { }

    /// <summary>What a tab may sell in this level.</summary>
    [NotBuilt]
    public static List<ShopMenu_ItemDefinition> GetCandidateShopItemDefinitions(ShopButtonID shopButton) => [];

    /// <summary>How much is new on each tab.</summary>
    [NotBuilt]
    public static int TimedShopNewItemCount => 0;

    [NotBuilt]
    public static int EggShopReadyToUnlockCount => 0;

    [NotBuilt]
    public static int ChestShopReadyToUnlockCount => 0;

    [NotBuilt]
    public static int ChestMapleLeafFreeCount => 0;

    [NotBuilt]
    public static int BuildShopReadyToUnlockCount => 0;

    [NotBuilt]
    public static int PremiumTipsCount => 0;

    [NotBuilt]
    public static Dictionary<string, List<ShopMenu_ItemDefinition>> MenuItemDefinitionsPerTag = [];
}
