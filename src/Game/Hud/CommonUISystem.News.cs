/*
 * Recounts on demand: the shop's number is a sum written to its button, the book's is left to
 * DragonBookPip.
 */
namespace Corvalis.Brambleton;

/// <remarks>The red numbers of shop and book.</remarks>
public sealed partial class CommonUISystem
{
    public static void RefreshUberShop()
    {
        UberShopSystem.RefreshUberShop();
        // Six counts make one number: 2, 1 and four zeros give 3.
        Instance.mainPanel.UberShopButton.News =
            Component_Plume_TimedShopMenu.TimedShopNewItemCount + Component_Plume_ShopMenu.EggShopReadyToUnlockCount
            + Component_Plume_ShopMenu.ChestShopReadyToUnlockCount + Component_Plume_ShopMenu.ChestMapleLeafFreeCount
            + Component_Plume_BuildMenu.BuildShopReadyToUnlockCount + Component_Plume_ShopMenu.PremiumTipsCount;
    }

    public static void RefreshElvesBookPIP()
    {
        // Away from home, or while its button is hidden, no recount is forced.
        if (Game.InAHomeArea && Instance.mainPanel.Obj_DragonBookButton.SceneObject.Active) DragonBookPip.ForceUpdatePIPCount();
    }
}
