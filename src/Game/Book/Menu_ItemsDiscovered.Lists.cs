namespace Corvalis.Brambleton;

/// <remarks>What was found for the first time waits in the book to be looked at.</remarks>
public static partial class Menu_ItemsDiscovered
{
    public static List<MatchObjectDefinition> NewDiscoveryList = [];
    public static List<MatchObjectDefinition> NewIslandDiscoveryList = [];

    [NotBuilt]
    public static void AddToNewDiscoveryList(MatchObjectDefinition definition) { }

    [NotBuilt]
    public static void AddToNewIslandDiscoveryList(MatchObjectDefinition definition) { }

    [NotBuilt]
    public static void LoadNewEventDiscoveryList() { }

    [NotBuilt]
    public static void LoadNewFestivalDiscoveryList() { }

    [NotBuilt]
    public static void LoadEventDiscoveryList() { }

    [NotBuilt]
    public static void LoadFestivalDiscoveryList() { }
}
