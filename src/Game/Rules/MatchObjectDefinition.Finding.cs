using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>For those who must not get the placeholder for a name that there isn't.</remarks>
public partial class MatchObjectDefinition
{
    public static MatchObjectDefinition? GetDefinition(string? name) =>
        !string.IsNullOrEmpty(name) && Definitions.TryGetValue(name, out var definition) ? definition : null;

    public static bool ContainsKey([NotNullWhen(true)] string? name) => GetDefinition(name) is not null;

    public bool IsAMonsterDef => this is MonsterDefinition;

    /// <summary>The island's gem that takes on the kind of what it merges with.</summary>
    public bool IsBoostCR => PrefabName == "DI_Item_CraftsmanGem_5";

    /// <summary>A chest of the island.</summary>
    [NotBuilt]
    public bool IsChest => false;
}
