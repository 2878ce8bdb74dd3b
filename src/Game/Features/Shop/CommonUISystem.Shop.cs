namespace Corvalis.Brambleton;

public sealed partial class CommonUISystem
{
    /// <summary>The red number on the shop's button, and the shop itself if it is open.</summary>
    public static void RefreshUberShop()
    {
        UberShopSystem.RefreshUberShop();
        Instance.mainPanel.UberShopButton.News =
            Component_Plume_TimedShopMenu.TimedShopNewItemCount + Component_Plume_ShopMenu.EggShopReadyToUnlockCount
            + Component_Plume_ShopMenu.ChestShopReadyToUnlockCount + Component_Plume_ShopMenu.ChestMapleLeafFreeCount
            + Component_Plume_BuildMenu.BuildShopReadyToUnlockCount + Component_Plume_ShopMenu.PremiumTipsCount;
    }
}
