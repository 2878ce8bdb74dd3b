/*
 * Names two offer windows for the gallery, each with an action that shows it by path.
 */
namespace Corvalis.Brambleton;

sealed class OffersGallery : FeatureGallery
{
    protected override IEnumerable<(string Name, Action Open)> Samples =>
        [("Offers", static () => UIManager.Show(UIPanel_BillingGroup.Path)), ("FirstPack", static () => UIManager.Show(UIPanel_PrimaryPack.Path))];
}
