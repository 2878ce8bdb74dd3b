/*
 * Load fills Map from the sheet, and the lookups go from an egg's prefab name to the definition of
 * what holds it, so both Load and the loading of the object definitions have to come first.
 */
namespace Corvalis.Brambleton;

/// <summary>Knows the nest, the chest and the vault of each egg.</summary>
public static class EggNestChestMap
{
    public const string Sheet = "EggNestChestMap";

    public static UberDictionary<string, EggNestChestSet> Map = new(nameof(Map), nameof(EggNestChestMap));

    public static void Load()
    {
        foreach (var set in EggNestChestSet.Columns.ReadAll(Sheet))
            if (set.EggPrefabName != "") Map.Add(set.EggPrefabName, set);
    }

    public static MatchObjectDefinition? TryGetChestDefinition(string eggPrefabName) => Find(eggPrefabName, static set => set.EggChestPrefabName);

    public static MatchObjectDefinition? TryGetVaultDefinition(string eggPrefabName) => Find(eggPrefabName, static set => set.NestVaultPrefabName);

    /// <summary>
    /// Null when the egg has no row, its holder's name is empty, or no kind bears that name.
    /// </summary>
    static MatchObjectDefinition? Find(string egg, Func<EggNestChestSet, string> holder) =>
        Map.TryGetValue(egg, out var set) ? MatchObjectDefinition.GetDefinition(holder(set)) : null;
}
