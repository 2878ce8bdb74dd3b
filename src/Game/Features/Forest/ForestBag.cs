namespace Corvalis.Brambleton;

/// <summary>How things in a bag are told of: whoever lives comes first, then what is rare, then what is far up its chain.</summary>
static class ForestBag
{
    /// <param name="creaturesFirst">Whether the living go before the rare.</param>
    public static IEnumerable<KeyValuePair<string, int>> Sort(IReadOnlyDictionary<string, int> bag, bool creaturesFirst = true) => bag
        .Select(static it => (It: it, Kind: MatchObjectDefinition.Definitions.GetValueOrDefault(it.Key)))
        .OrderByDescending(it => creaturesFirst && it.Kind is { } kind && (kind.IsEgg || kind.HasCategory(CategoryID.Dragons) || kind.HasCategory(CategoryID.Nests)))
        .ThenByDescending(static it => it.Kind?.Rarity?.Rareness ?? default).ThenByDescending(static it => it.Kind?.ChainPosition ?? 0)
        .Select(static it => it.It);
}
