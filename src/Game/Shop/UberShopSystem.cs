namespace Corvalis.Brambleton;

/// <summary>The shop with all its tabs.</summary>
public static partial class UberShopSystem
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_UberShop";

    /// <summary>The tab on which it opens.</summary>
    public static int currentTabIndex;

    /// <summary>Whether it points at what pennies buy.</summary>
    public static bool showArrow;

    /// <summary>Whether it points at the gift for those who subscribe.</summary>
    public static bool mSubscribeTips;

    public static bool IsAnyShopShowing => UIManager.GetUIByPrefabName(Path) is var shop && shop && shop.isShowUI;

    [NotBuilt]
    public static void OpenUberShop() { }

    /// <summary>Counts on its tabs what is new.</summary>
    [NotBuilt]
    public static void RefreshUberShop() { }

    /// <summary>The player leaves the place in which it was open.</summary>
    [NotBuilt]
    public static void CleanUberShop() { }

    /// <summary>Chooses what the island sells for some hours.</summary>
    [NotBuilt]
    public static void UpdateIslandItemsShop(bool force) { }
}
