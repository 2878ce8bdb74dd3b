namespace Corvalis.Brambleton;

/// <summary>What may be in a chest, without a look into it.</summary>
/// <param name="Certain">What is in it in any case; empty where nothing is.</param>
/// <param name="Possible">One of each category, in the order of the chest's tables.</param>
public sealed record ChestPreview(string Certain, List<string> Possible)
{
    const float AsGoodAsCertain = .99f;

    /// <param name="tapped">The chest itself, which may have been filled by somebody.</param>
    public static ChestPreview Of(MatchObjectDefinition chest, DrawnObject? tapped = null)
    {
        string certain = "";
        List<string> all = [];
        if (chest.TapBehavior is { } behavior)
        {
            foreach (var (item, _) in behavior.BonusLootList?.Items ?? []) Add(item, 1);
            foreach (var table in new[] { behavior.CreateOnTap, behavior.BonusLoot, behavior.BonusLoot_2 }) AddLootTable(table, 1);
        }
        if (tapped) all.AddRange(tapped.CustomLootBundle.GetAllListPrefabNames());
        return new(certain, WithoutLike(all, certain));

        void AddLootTable(LootTable? table, float chance)
        {
            float rest = 1;
            foreach (var pair in table?.GetAllLootPairs() ?? [])
            {
                float share = rest * pair.DropChanceModifiedByABTest * chance;
                rest *= 1 - share;
                if (pair.m_subLootTable is { } inner) AddLootTable(inner, share);
                else Add(pair.LootItemPrefabName, share);
            }
        }

        void Add(string prefabName, float chance)
        {
            if (certain == "" && chance > AsGoodAsCertain) certain = prefabName;
            else all.Add(prefabName);
        }
    }

    /// <summary>The first of each category speaks for all.</summary>
    public static List<string> WithoutLike(IEnumerable<string> things, string shownAlready = "")
    {
        HashSet<CategoryID> seen = [.. CategoriesOf(shownAlready)];
        List<string> found = [];
        foreach (string thing in things.Distinct())
        {
            var categories = CategoriesOf(thing);
            if (thing == "" || thing == shownAlready || categories.Any(seen.Contains)) continue;
            seen.UnionWith(categories);
            found.Add(thing);
        }
        return found;
    }

    static CategoryID[] CategoriesOf(string prefabName) => [.. MatchObjectDefinition.GetDefinition(prefabName)?.Categories ?? []];
}
