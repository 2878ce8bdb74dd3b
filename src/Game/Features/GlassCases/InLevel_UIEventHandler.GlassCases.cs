/*
 * Looks up the inner item by name and opens its offer; an unknown name opens nothing.
 */
namespace Corvalis.Brambleton;

public sealed partial class InLevel_UIEventHandler
{
    public static void ShowProgressionDupeOffer(DrawnObject glassCase, string itemInsideCase)
    {
        if (MatchObjectDefinition.GetDefinition(itemInsideCase) is { } copy) Modal_ProgressionDupeOffer.Open(glassCase, copy);
    }
}
