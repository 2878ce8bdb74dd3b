namespace Corvalis.Brambleton;

/// <summary>The book of everything that was found on the island.</summary>
[Panel(Path)]
public sealed class UIPanel_Discovery_Island() : UIPanel_Discovery_new(DiscoveryBook.Island)
{
    public new const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Discovery_Island";

    /// <summary>Whether a kind has a page in it.</summary>
    public static bool ShouldDisplayInIslandDiscovery(MatchObjectDefinition definition) =>
        GetFirstChainDefinition(definition) is { IslandDiscoveryItemType: not IslandDiscoveryItemType.None };
}
