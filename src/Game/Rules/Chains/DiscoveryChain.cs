namespace Corvalis.Brambleton;

/// <summary>The kinds that merge into one another, in their order.</summary>
public sealed class DiscoveryChain
{
    const int k_MAX_CHAIN_PLANNED_FOR = 18;

    /// <summary>Every chain by its English name.</summary>
    public static UberDictionary<string, DiscoveryChain> DiscoveryChains = new("Discovery Chains", nameof(DiscoveryChain));

    public readonly MatchObjectDefinition?[] Chain = new MatchObjectDefinition?[k_MAX_CHAIN_PLANNED_FOR];

    /// <summary>How many places are taken.</summary>
    public int ChainSize { get; private set; }

    /// <summary>Gives a kind its place. The first of a chain has to come before the others.</summary>
    public static DiscoveryChain AddToChain(MatchObjectDefinition definition)
    {
        string name = definition.EnglishChainName;
        if (definition.ChainPosition == 1 && !DiscoveryChains.TryAdd(name, new()))
            EngineLog.Error($"There are two beginnings of the chain '{name}': the second is {definition.PrefabName}");
        if (!DiscoveryChains.TryGetValue(name, out var chain)) return new();
        chain.Add(definition);
        return chain;
    }

    public static MatchObjectDefinition? GetNextAfter(MatchObjectDefinition definition) =>
        definition.ChainObj is { } chain && definition.ChainPosition < chain.ChainSize ? chain.Chain[definition.ChainPosition] : null;

    /// <summary>The nearest kind that comes before another.</summary>
    public static MatchObjectDefinition? GetPreNotNullBegin(MatchObjectDefinition definition) =>
        definition.ChainObj?.Chain.Take(definition.ChainPosition - 1).LastOrDefault(static kind => kind is not null);

    /// <returns>Null when there is no such chain.</returns>
    public static List<MatchObjectDefinition>? GetChainsListByChainName(string englishChainName) =>
        DiscoveryChains.TryGetValue(englishChainName, out var chain) ? [.. chain.Chain.OfType<MatchObjectDefinition>()] : null;

    /// <param name="chainKey">The term of its name.</param>
    public static List<MatchObjectDefinition>? GetChainListByKeyChain(string chainKey) => GetChainsListByChainName(LanguageManager.GetEnglish(chainKey));

    /// <param name="chainOrder1Based">The place, from 1.</param>
    public static MatchObjectDefinition? GetChainSiblingAtIndex(MatchObjectDefinition definition, int chainOrder1Based)
    {
        if (!DiscoveryChains.TryGetValue(definition.EnglishChainName, out var chain)) return null;
        if (chainOrder1Based >= 1 && chainOrder1Based <= chain.ChainSize) return chain.Chain[chainOrder1Based - 1];
        EngineLog.Error(
            $"The chain {definition.EnglishChainName} has no place {chainOrder1Based}: it has {chain.ChainSize}, counted from 1.");
        return null;
    }

    /// <summary>Whether the player knows a breed: he has seen one of its creatures, or has something of it to look up in the book.</summary>
    /// <param name="chainKey">The term of its chain's name.</param>
    public static bool IsDiscoveredBreed(string chainKey) =>
        DiscoveryChains.TryGetValue(LanguageManager.GetEnglish(chainKey), out var breed)
        && breed.Chain.TakeWhile(static kind => kind is not null).Any(static kind => kind!.m_discoveryState switch
        {
            DiscoveryItemStateID.JustDiscoveredAndUnlockable => true,
            DiscoveryItemStateID.Discovered => !kind.IsEgg,
            _ => false,
        });

    void Add(MatchObjectDefinition definition)
    {
        int index = definition.ChainPosition - 1;
        if (index is < 0 or >= k_MAX_CHAIN_PLANNED_FOR || Chain[index] is not null)
        {
            EngineLog.Error($"{definition.PrefabName} wants the place {definition.ChainPosition} of its chain, which is taken or not there.");
            return;
        }
        Chain[index] = definition;
        ChainSize++;
    }
}
