namespace Corvalis.Brambleton;

/// <summary>The way into the shop.</summary>
public partial class Component_Plume_ShopButton
{
    [NotBuilt]
    public static void ShowMainPanelShopArrow(bool isMaxCoinOnly, bool isFullCoin) { }
}
