namespace Corvalis.Brambleton;

/// <summary>The shop with all its tabs.</summary>
[Listens(nameof(Listen))]
public static partial class UberShopSystem
{
    public const string Path = Doors.Shop;

    public const int Today = 0, Eggs = 1, Houses = 2, Cases = 3, Dew = 4, Island = 5;

    /// <summary>The tab on which it opens.</summary>
    public static int currentTabIndex;

    /// <summary>Whether it points at what holds more pennies.</summary>
    public static bool showArrow;

    /// <summary>Whether it points at houses.</summary>
    public static bool showArrowMHouse;

    /// <summary>Whether it points at the gift for those who subscribe.</summary>
    public static bool mSubscribeTips;

    /// <summary>Null until it has been opened.</summary>
    public static Component_Plume_UberShop? uberShop { get; internal set; }

    public static bool IsAnyShopShowing => uberShop is var shop && shop && shop.isShowUI;

    public static void OpenUberShop() => UIManager.Show(Path, page: "");

    public static void OpenPremiumShop() => UIManager.Show(Path, Doors.Dew);

    static void Listen() => GameActionHandler.OnCount += static (deed, _) =>
    {
        if (deed == GameActionTypeID.HealLandCell) UI_DailySale.UpdateBuyButtons(); // after the last one, nobody needs daylight
        if (deed != GameActionTypeID.Afford) return;
        Component_Plume_ShopMenu.RefreshShopCountButtonAndPips();
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        Component_Plume_TimedShopMenu.RefreshCountButtonAndPips();
        CommonUISystem.RefreshUberShop();
        UI_DailySale.UpdateBuyButtons();
    };

    /// <summary>The purse or the stock has changed.</summary>
    public static void RefreshUberShop()
    {
        if (IsAnyShopShowing) uberShop!.IsStale = true;
    }

    /// <summary>He has what it pointed at, or something better.</summary>
    public static void HideArrows()
    {
        if (uberShop is var shop && shop) shop.HideArrows();
    }

    /// <summary>The player leaves the place in which it was open: elsewhere other things are sold.</summary>
    public static void CleanUberShop()
    {
        if (uberShop is var shop && shop) shop.Clean();
    }

    /// <summary>He has too few pennies. Perhaps a purse from behind the sofa?</summary>
    public static void ShowShortCoin()
    {
        if (IsAnyShopShowing) uberShop!.ShowShortCoin();
    }
}
