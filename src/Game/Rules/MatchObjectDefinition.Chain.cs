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

    public bool IsFestivalEventChainTag => ChainTag is not ("" or AnyEvent);

    public bool HasCategory(CategoryID category) => Categories.Contains(category);
}
