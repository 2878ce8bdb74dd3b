using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>For those who must not get the placeholder for a name that there isn't.</remarks>
public partial class MatchObjectDefinition
{
    public static MatchObjectDefinition? GetDefinition(string? name) =>
        !string.IsNullOrEmpty(name) && Definitions.TryGetValue(name, out var definition) ? definition : null;

    public static bool ContainsKey([NotNullWhen(true)] string? name) => GetDefinition(name) is not null;

    /// <summary>Whether the book of all things has one for its chain.</summary>
    public bool HasPage => HasChain && DiscoveryChain.DiscoveryChains.TryGetValue(EnglishChainName, out var chain) && chain.Chain[0] is { itemType: not DiscoveryItemType.None };

    public MonsterDefinition? AsMonsterDef => this as MonsterDefinition;

    public bool IsAMonsterDef => this is MonsterDefinition;

    /// <summary>The island's gem that takes on the kind of what it merges with.</summary>
    public bool IsBoostCR => PrefabName == "DI_Item_CraftsmanGem_5";

    /// <summary>The island's craftsman, who speeds up whatever work he is put to.</summary>
    public bool IsBoostWR => PrefabName == "DI_Item_MagicCraftsman";

    /// <summary>A chest of the island.</summary>
    public bool IsChest => HasCategory(CategoryID.chest) && Template != "";
}
