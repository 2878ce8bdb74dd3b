/*
 * Lists island windows as gallery samples; the ship is offered only if a board exists when the
 * list is walked.
 */
namespace Corvalis.Brambleton;

sealed class IslandGallery : FeatureGallery
{
    protected override IEnumerable<(string Name, Action Open)> Samples
    {
        get
        {
            const string Folder = "Prefabs/Plume/DemonIslandUI/";
            yield return Panel("IslandTea", $"{Folder}UIPanel_EnergyShop");
            yield return Panel("LuckyCard", $"{Folder}UIPanel_EnergyShop_LuckyDraw");
            if (Board.Exists) yield return Panel("Ship", $"{Folder}UIPanel_DemonShip");
        }
    }
}
