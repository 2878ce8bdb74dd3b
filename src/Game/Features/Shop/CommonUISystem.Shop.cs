namespace Corvalis.Brambleton;

public sealed partial class CommonUISystem
{
    /// <summary>The red number on the shop's button, and the shop itself if it is open. From afar, only what is free counts; what can be unlocked is said on its tab.</summary>
    public static void RefreshUberShop()
    {
        UberShopSystem.RefreshUberShop();
        Instance.mainPanel.UberShopButton.News = Component_Plume_ShopMenu.ChestMapleLeafFreeCount + Component_Plume_ShopMenu.PremiumTipsCount;
    }
}
