/*
 * Lists three named samples that open the shop, its dew page or a popup of awarded gems.
 */
namespace Corvalis.Brambleton;

sealed class ShopGallery : FeatureGallery
{
    protected override IEnumerable<(string Name, Action Open)> Samples =>
    [
        ("Shop", UberShopSystem.OpenUberShop),
        ("DewStore", UberShopSystem.OpenPremiumShop),
        ("Dew", static () => QVUtils.ShowGemsAwardedPopup(120, 0, 0, is30DayOffer: true)),
    ];
}
