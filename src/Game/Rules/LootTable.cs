namespace Corvalis.Brambleton;

/// <summary>What may fall out of something, and how likely.</summary>
public sealed partial class LootTable
{
    [NotBuilt]
    public static LootTable GetLoot_CreateIfNecessary(string lootOrPrefabName) => new();

    /// <summary>The template of what has fallen out.</summary>
    [NotBuilt]
    public string DropPrefab() => "";
}
