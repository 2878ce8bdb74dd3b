namespace Corvalis.Brambleton;

/// <summary>What may be in a chest, without a look into it.</summary>
/// <param name="Certain">What is in it in any case; empty where nothing is.</param>
/// <param name="Possible">One of each sort, the likeliest first, and then the others.</param>
public sealed record ChestPreview(string Certain, List<string> Possible)
{
    const float AsGoodAsCertain = .99f;

    /// <param name="tapped">The chest itself, which may have been filled by somebody.</param>
    public static ChestPreview Of(MatchObjectDefinition chest, DrawnObject? tapped = null)
    {
        string certain = "";
        List<(string Thing, float Chance)> all = [];
        if (chest.TapBehavior is { } behavior)
        {
            foreach (var (item, _) in behavior.BonusLootList?.Items ?? []) Add(item, 1);
            foreach (var table in new[] { behavior.CreateOnTap, behavior.BonusLoot, behavior.BonusLoot_2 }) AddLootTable(table, 1);
        }
        if (tapped) all.AddRange(tapped.CustomLootBundle.GetAllListPrefabNames().Select(static thing => (thing, 1f)));
        List<string> likely = [.. all.Where(it => it.Thing != "" && it.Thing != certain)
            .GroupBy(static it => SortOf(it.Thing)).OrderByDescending(static sort => sort.Sum(static it => it.Chance))
            .SelectMany(static sort => sort.OrderByDescending(static it => it.Chance)).Select(static it => it.Thing).Distinct()];
        var sorts = WithoutLike(likely, certain);
        return new(certain, [.. sorts, .. likely.Except(sorts)]);

        // Each entry is only tried when none before it has come.
        void AddLootTable(LootTable? table, float chance)
        {
            float left = chance;
            foreach (var pair in table?.GetAllLootPairs() ?? [])
            {
                float share = left * Math.Min(1, pair.DropChanceModifiedByABTest);
                left -= share;
                if (pair.m_subLootTable is { } inner) AddLootTable(inner, share);
                else Add(pair.LootItemPrefabName, share);
            }
        }

        void Add(string prefabName, float chance)
        {
            if (certain == "" && chance > AsGoodAsCertain) certain = prefabName;
            else all.Add((prefabName, chance));
        }
    }

    /// <summary>The first of each sort speaks for all.</summary>
    public static List<string> WithoutLike(IEnumerable<string> things, string shownAlready = "") =>
        [.. things.Where(thing => thing != "" && SortOf(thing) != SortOf(shownAlready)).DistinctBy(SortOf)];

    /// <summary>Its first category. The others say what else may be done with it.</summary>
    static string SortOf(string prefabName) =>
        MatchObjectDefinition.GetDefinition(prefabName)?.Categories is [var first, ..] ? $"{first}" : prefabName;
}
