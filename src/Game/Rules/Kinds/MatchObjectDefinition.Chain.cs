namespace Corvalis.Brambleton;

/// <remarks>Where it belongs: chain, categories and pages of the book.</remarks>
public partial class MatchObjectDefinition
{
    const string AnyEvent = "Event", OnlyEvent = "OnlyEvent";

    /// <summary>Its place in the chain, from 1.</summary>
    public int ChainPosition = -1;

    public DiscoveryChain? ChainObj;

    /// <summary>The event or the festival that the chain belongs to.</summary>
    public string ChainTag = "";

    public DiscoveryChainType chainType;
    public DiscoveryItemType itemType;
    public IslandDiscoveryItemType IslandDiscoveryItemType;

    /// <summary>Players know it from the start.</summary>
    public bool Prediscovered;

    public int DiscoveryRewardLevel;

    public List<CategoryID> Categories = [];

    public bool HasChain => m_locKey_Chain != "";

    public bool HasDiscoveryBonus => DiscoveryRewardLevel > 0;

    public bool IsWonder => VisibleLevel < 1 && ChainPosition > 4;

    /// <summary>Whether it belongs to the event that is on.</summary>
    public bool IsEventChain => ChainTag is AnyEvent or OnlyEvent || ChainTag == $"{LocalDB.curEventLevelId}";

    /// <summary>Whether it belongs to the festival that is on.</summary>
    public bool IsFestivalChain => ChainTag.Contains(AnyEvent) || ChainTag == $"{LocalDB.curFestivalLevelId}";

    public bool IsFestivalEventChainTag => ChainTag is not ("" or AnyEvent);

    public bool HasCategory(CategoryID category) => Categories.Contains(category);

    /// <summary>All kinds of some categories; one that is in two of them comes twice.</summary>
    public static List<MatchObjectDefinition> GetDefinitionsForCategories(params string[] categories) =>
        [.. categories.SelectMany(static name => Definitions.Values.Where(kind => kind.Categories.Exists(category => $"{category}" == name)))];
}
