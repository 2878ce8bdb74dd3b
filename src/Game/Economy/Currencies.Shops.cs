namespace Corvalis.Brambleton;

/// <summary>Shops mark what the player can afford now.</summary>
public static partial class Currencies
{
    static bool IsShopping => Game.InLevelOrHome && Game.CurrentLevel!.State != LevelStateID.Complete;

    public static void UpdateShopPips()
    {
        if (!IsShopping) return;
        Component_Plume_ShopMenu.RefreshShopCountButtonAndPips();
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        Component_Plume_TimedShopMenu.RefreshCountButtonAndPips();
        if (Game.InDemonIsland) Component_Plume_IslandMenu.RefreshIslandCountButtonAndPips();
        CommonUISystem.RefreshUberShop();
    }

    /// <summary>An arrow leads to the shop when the purse is full.</summary>
    public static void UpdateShopBanners(CurrencyID categoryID, bool isFirstLoad)
    {
        if (categoryID != CurrencyID.Emblems || !IsShopping || !Game.InAHomeArea) return;
        Component_Plume_ShopButton.ShowMainPanelShopArrow(isMaxCoinOnly: !isFirstLoad, isFullCoin: IsFull(CurrencyID.Emblems));
    }
}
