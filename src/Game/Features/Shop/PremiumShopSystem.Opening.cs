namespace Corvalis.Brambleton;

/// <remarks>The page lies in the shop.</remarks>
public static partial class PremiumShopSystem
{
    public static void ShowPanel()
    {
        if (UberShopSystem.IsAnyShopShowing)
        {
            UberShopSystem.uberShop!.OnTabClicked(UberShopSystem.Dew);
            return;
        }
        if (Game.InAwayLevel) Level.isOpenPremiumShopOrAD = true;
        UberShopSystem.OpenPremiumShop();
    }

    /// <summary>Shows where he can fetch what he has paid for.</summary>
    public static void PointAtGift() => UberShopSystem.mSubscribeTips = true;
}
