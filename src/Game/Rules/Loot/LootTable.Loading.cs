/*
 * Fills the shared dictionary of loot tables from the sheets, one row to a table. LoadLootTables
 * empties it, then has Read build a table from each named row and adds it by name. This has to run
 * before anyone looks up a table, for GetLoot_CreateIfNecessary takes an unknown name for that of
 * an object.
 */
namespace Corvalis.Brambleton;

public sealed partial class LootTable
{
    const int MostEntries = 11;

    public static readonly string[] k_DataResourceFileNames = ["LootTables", "LootTables_Event", "LootForest"];

    /// <summary>Every table by its name, those that were made on the way, too.</summary>
    public static UberDictionary<string, LootTable> LootTables = new(nameof(LootTables), nameof(LootTable));

    public static IEnumerable<string> Columns =>
        ["Loot Table Name", "Default Item", .. Enumerable.Range(1, MostEntries).SelectMany(static i => new[] { $"Item {i}", $"Chance {i}" })];

    /// <summary>Reads the table sheets anew. A table has to stand above those that use it.</summary>
    public static void LoadLootTables()
    {
        LootTables.Clear();
        foreach (var row in new ExcelTextDatabase(k_DataResourceFileNames).Rows)
        {
            if (!row["Loot Table Name"].HasValue) continue;
            var table = Read(row);
            // Of two rows with one name the first stays; the second is reported and dropped.
            if (!LootTables.TryAdd(table.m_name, table))
                EngineLog.Error($"ERROR: Found two Loot Tables with the same Name! --> [{table.m_name}]");
            if (DEBUG.PrintLootTables) DEBUG.Log($"Created Loot: {table}");
        }
    }

    static LootTable Read(ExcelRow row)
    {
        var table = new LootTable(row["Loot Table Name"].String)
        {
            m_defaultDrop = LootItemChancePair.CreateGuaranteedDrop(row["Default Item"].String),
            m_lootTable = [],
        };
        // An entry needs both its cells, and gaps close up: with only items 1 and 3 filled, 3 is
        // tried second. DropPrefab takes the first that drops, so the order counts.
        for (int i = 1; i <= MostEntries; i++)
            if (row.HasColumnAndHasValue($"Item {i}") && row.HasColumnAndHasValue($"Chance {i}"))
                table.m_lootTable.Add(LootItemChancePair.Create(row[$"Item {i}"].String, row[$"Chance {i}"].Float));
        return table;
    }
}
