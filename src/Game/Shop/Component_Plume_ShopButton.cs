namespace Corvalis.Brambleton;

/// <summary>The way into a shop.</summary>
public sealed class Component_Plume_ShopButton() : HudFeature(HudGroup.Shelves, order: 350, HudPlace.Island)
{
    /// <summary>Whether the banner over the shop's button asks the player to spend his pennies, rather than to fetch something.</summary>
    [NotBuilt]
    public static bool isShopArrowMaxCoin { get; set; }

    /// <summary>Leads to the shop when there is something to spend or to fetch.</summary>
    [NotBuilt]
    public static void ShowMainPanelShopArrow(bool isMaxCoinOnly, bool isFullCoin) { }

    [NotBuilt]
    public static void HiddenMainPanelShopArrow() { }

    public override void OnPlaceReady()
    {
        UberShopSystem.UpdateIslandItemsShop(force: false);
        CheckStats();
    }

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_ShopButton IslandShopBtn { get; } = new();
}
