namespace Corvalis.Brambleton;

public sealed partial class CommonUISystem
{
    /// <summary>The red number on the shop's button, and the shop itself if it is open.</summary>
    public static void RefreshUberShop()
    {
        UberShopSystem.RefreshUberShop();
        Instance.mainPanel.UberShopButton.News = Component_Plume_UberShop.News;
    }
}
