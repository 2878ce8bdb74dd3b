namespace Corvalis.Brambleton;

/// <summary>Shops mark what the player can afford now.</summary>
public static partial class Currencies
{
    static bool IsShopping => Game.InLevelOrHome && Game.CurrentLevel!.State != LevelStateID.Complete;

    public static void UpdateShopPips()
    {
        if (IsShopping) GameActionHandler.RegisterCount(GameActionTypeID.Afford);
    }

    /// <summary>An arrow leads to the shop when the purse is full.</summary>
    public static void UpdateShopBanners(CurrencyID categoryID, bool isFirstLoad)
    {
        if (categoryID != CurrencyID.Emblems || !IsShopping || !Game.InAHomeArea) return;
        Component_Plume_ShopButton.ShowMainPanelShopArrow(isMaxCoinOnly: !isFirstLoad, isFullCoin: IsFull(CurrencyID.Emblems));
    }
}
