/*
 * Fills a breed's card from its egg's definition, or logs an error and leaves the card as it was
 * if there is none.
 */
namespace Corvalis.Brambleton.ElvesBook;

/// <remarks>The breed's egg, which may be for sale.</remarks>
public sealed partial class ElvesBookController
{
    public void CreateFirstCardItem(ElvesBookEggView card, string dragonBreedID)
    {
        if (MatchObjectDefinition.GetDefinition(ElvesBookBuilder.GetEggPrefab(dragonBreedID)) is not { } egg)
        {
            DEBUG.LogError($"can not find the prefabName by breedID:{dragonBreedID}");
            return;
        }
        card.Show(egg, egg.ChainName);
        // A null or empty Text2 falls back to the event wording.
        card.SetGetWayInfo(egg.Text2 is { Length: > 0 } way ? way : Terms.Find("SceneUI/DragonBookUI/GetWayByEvent"));
    }
}
