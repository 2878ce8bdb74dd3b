namespace Corvalis.Brambleton;

/// <summary>The book of everything that was found on the island.</summary>
public partial class UIPanel_Discovery_Island : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Discovery_Island";

    /// <summary>Whether a kind has a page.</summary>
    [NotBuilt]
    public static bool ShouldDisplayInIslandDiscovery(MatchObjectDefinition definition) => false;
}
