namespace Corvalis.Brambleton;

/// <summary>What the buttons of book and shop do.</summary>
public static class Component_UIButtonEventHandler
{
    /// <summary>A merge that was asked for in the book is done on the board behind it: nothing stands still then, and the book doesn't open again.</summary>
    public static bool ElfBookBlockFastMerge { get; set; }

    public static void DragonBookButton_Pressed()
    {
        if (ElfBookBlockFastMerge) return;
        QVAnalyticsHelper.SendUIEvent("InGame", "DragonBook");
        UIManager.Instance.OpenUIPanel(UIPanel_MainPanel.Book, UILayer.Normal);
    }

    /// <summary>Leads to what the banner over the button speaks of.</summary>
    public static void UberShop_Buton_Pressed()
    {
        bool hasBanner = Game.InAHomeArea && CommonUISystem.Instance.mainPanel.Obj_EggButtonSpendBannerTransitioner.IsShowing;
        if (!hasBanner) UberShopSystem.OpenUberShop();
        else if (Component_Plume_ShopButton.isShopArrowMaxCoin) SpendPennies();
        else
        {
            UberShopSystem.mSubscribeTips = true;
            PremiumShopSystem.ShowPanel();
        }
        CommonUISystem.RefreshUberShop();
    }

    /// <summary>Shows what the shop has for pennies.</summary>
    public static void SpendPennies()
    {
        const int Houses = 2;

        UberShopSystem.showArrow = true;
        if (UIManager.GetUIByPrefabName(UberShopSystem.Path) is Component_Plume_UberShop { isShowUI: true } shop)
        {
            shop.OnTabClicked(Houses);
            return;
        }
        UberShopSystem.currentTabIndex = Houses;
        UberShopSystem.OpenUberShop();
    }
}
