namespace Corvalis.Brambleton;

/// <summary>Things that always come together, read from one row of the list sheets.</summary>
public sealed class LootListDefinition
{
    const int MostItems = 5;

    public static readonly string[] k_DataResourceFileNames = ["LootLists", "LootLists_Event"];

    public static UberDictionary<string, LootListDefinition> Definitions = new(nameof(Definitions), nameof(LootListDefinition));

    public readonly List<ItemAmountPair> Items = [];

    public static IEnumerable<string> Columns =>
        ["List ID", .. Enumerable.Range(1, MostItems).SelectMany(static i => new[] { $"Item {i}", $"Count {i}" })];

    /// <summary>Null when there is none, which is reported.</summary>
    public static LootListDefinition? Find(string id)
    {
        if (!Definitions.TryGetValue(id, out var list)) EngineLog.Error($"Could not find Loot List with ID: {id}");
        return list;
    }

    /// <summary>Reads the list sheets. A list ends at its first empty item.</summary>
    public static void LoadPredefinedBundles()
    {
        foreach (var row in new ExcelTextDatabase(k_DataResourceFileNames).Rows)
        {
            if (!row["List ID"].HasValue) continue;
            var list = new LootListDefinition();
            for (int i = 1; i <= MostItems && row[$"Item {i}"].HasValue; i++)
                list.Items.Add(new(row[$"Item {i}"].String, row[$"Count {i}"].HasValue ? row[$"Count {i}"].Int32 : 1));
            Definitions.Add(row["List ID"].String, list);
        }
    }
}
