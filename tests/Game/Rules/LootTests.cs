/*
 * Checks what chests, levels and merges give, from the sheets on disk to the names of the things
 * dropped. Each test packs its own sheets into a temporary folder, has them loaded and draws with
 * rolls set beforehand. The constructor points Resources at that folder and defines the things a
 * to e, which the sheets refer to by name. Sheets have to be written before the tables are loaded,
 * and rolls put in before the draw.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class LootTests : IDisposable
{
    /// <summary>
    /// Taken before the constructor changes the folder, so that Dispose can put it back for the
    /// tests that follow.
    /// </summary>
    readonly string _usualFolder = Resources.Folder;
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("brambleton-");

    public LootTests()
    {
        FreshStatics.Restore();
        Resources.Folder = _folder.FullName;
        UEncryptionUtil.passworld_key = "three.short.words123";
        foreach (var name in new[] { "a", "b", "c", "d", "e" }) MatchObjectDefinition.Definitions[name] = new() { PrefabName = name };
    }

    public void Dispose()
    {
        Resources.Folder = _usualFolder;
        _folder.Delete(recursive: true);
    }

    /// <summary>
    /// A roll equal to the chance still hits: .5 drops a. With .6 a is missed, and .99 brings
    /// neither b, which has no chance, nor c, whose chance is 0. The draw then falls to the
    /// default, the table Sub, where .95 misses the 0.9 of e and leaves d, while .8 hits it.
    /// </summary>
    [Theory]
    [InlineData("a", .5)]
    [InlineData("d", .6, .99, .95)]
    [InlineData("e", .6, .99, .8)]
    public void TheEntriesAreTriedInTurnAndMayNameTablesAbove(string dropped, params double[] rolls)
    {
        WriteSheets(LootTable.k_DataResourceFileNames, LootTable.Columns,
            Row("Loot Table Name=Sub", "Default Item=d", "Item 1=e", "Chance 1=0.9"),
            Row("Loot Table Name=Main", "Default Item=Sub", "Item 1=a", "Chance 1=0.5", "Item 2=b", "Item 4=c", "Chance 4=0"));
        LootTable.LoadLootTables();
        LoadedDice.Put(rolls);
        Assert.Equal(dropped, LootTable.GetLoot_CreateIfNecessary("Main").DropPrefab());
    }

    /// <summary>They add up to a hundred, those of a table within a table, too.</summary>
    [Fact]
    public void ThePlayerIsToldTheSharesOfTheDraw()
    {
        WriteSheets(LootTable.k_DataResourceFileNames, LootTable.Columns,
            Row("Loot Table Name=Sub", "Default Item=d", "Item 1=e", "Chance 1=0.2"),
            Row("Loot Table Name=Main", "Default Item=Sub", "Item 1=a", "Chance 1=0.25", "Item 2=b", "Chance 2=0.5"));
        LootTable.LoadLootTables();
        var chest = new MatchObjectDefinition { TapBehavior = new() };
        chest.TapBehavior.RewriteCreateOnTap("Main");
        string[] lines = Component_Plume_LootInfoButton.GetObjectLootInfo(chest).Split('\n');
        // Each chance applies to what the entries before it have left: a takes 25, b half of the
        // other 75, which is 37.5. The last 37.5 go to Sub, where e takes a fifth, 7.5, and d the
        // remaining 30. The first line is a heading and is skipped.
        Assert.Equal(["25.0", "37.5", "7.5", "30.0"], lines.Skip(1).Select(static line => line.Split('%')[0].TrimEnd()));
    }

    /// <summary>An event may name what its chest gives. Where it has forgotten that, the chest gives the usual.</summary>
    [Theory]
    [InlineData("b", "b")]
    [InlineData("Tap_Event_Nobody", "a")]
    public void AChestIsNeverWithoutLoot(string named, string given)
    {
        WriteSheets(["Tap"], OnTapBehaviorDefinition.Columns, Row("On Tap: Create=a", "On Tap: Creation Count=1", "On Tap: Use Loot Orb=", "On Tap: Die=x"));
        var behavior = OnTapBehaviorDefinition.Columns.Read(new ExcelTextDatabase("Tap").Rows.Single());
        // The second name belongs to no table and no thing, so the entry from the sheet stays in
        // force.
        behavior.RewriteCreateOnTap(named);
        Assert.Equal(given, behavior.CreateOnTap!.DropPrefab());
    }

    [Fact]
    public void EachLevelHasItsOwnTableAndALevelWithoutOneDropsNothing()
    {
        WriteSheets(LootTable.k_DataResourceFileNames, LootTable.Columns, Row("Loot Table Name=Field_Eggs", "Default Item=a"));
        LootTable.LoadLootTables();
        LevelDataManager.LevelData["Field"] = new() { LevelID = "Field", LevelLootPrefix = "Field_" };
        // Fetched while no level is open, so the real table can only be found at the draw: the
        // level's prefix Field_ and Eggs make Field_Eggs.
        var eggs = LootTable.GetLoot_CreateIfNecessary("#LevelLoot_Eggs");

        GameScenes.Define();
        Level.Open(new("Field", new(1, 1)));
        Assert.Equal("a", eggs.DropPrefab());

        using var errors = new LoggedErrors();
        Level.Open(new("Desert", new(1, 1)));
        Assert.Null(eggs.DropPrefab());
        Assert.Equal(["Could not find level loot table with ID: Eggs"], errors);
    }

    /// <summary>
    /// The first roll decides on the chance drop: 0 is within 0.5, .6 is not. The next picks the
    /// item, and the last the count, where .5 lands on 2, the middle of 1 to 3. The default a comes
    /// along because its column is marked.
    /// </summary>
    [Theory]
    [InlineData("a b b", 0d, 0d, .5)]
    [InlineData("a", .6)]
    public void AMergeMayGiveMoreByChance(string outputs, params double[] rolls)
    {
        WriteSheets(MatchRecipe.k_ComboDataResourceFileNames, MatchRecipe.Columns,
            Row(
                "Match Input Item=c", "Default Output=a", "Also Drop Default Even if Chance Drops=x",
                "Chance of a Chance Drop=0.5", "Chance Item 1=b", "Drop Count 1=1,3"),
            Row("Default Output=nobody"));
        // The second row has no input and an unknown output. It is passed over, so a single recipe
        // is left.
        MatchRecipe.LoadRecipes();
        LoadedDice.Put(rolls);
        Assert.Equal(outputs.Split(' '), Assert.Single(MatchRecipe.MatchRecipes).Value.GetPrefabsOfOutputs());
    }

    [Fact]
    public void ABundleKnowsWhatItIsWorthAndComesBackFromItsRecord()
    {
        MatchObjectDefinition.Definitions["a"] = new() { PrefabName = "a", Strength = 25.9f, ItemLevel = 2, Categories = [CategoryID.Coins] };
        MatchObjectDefinition.Definitions["b"] = new() { PrefabName = "b", m_baseSellValue = 10, ItemLevel = 3 };
        var bundle = new LootBundle();
        bundle.AddPrefabLoots(["a", "b", "a"]);
        bundle.AddLoot(new SaveData_DrawnObject { m_prefabName = "b" });
        // Takes only the first a out of a, b, a, b; the order of the rest is kept, also through
        // the record.
        Assert.True(bundle.RemoveLootOnce("a"));

        bundle = new(bundle.GetSaveDataObject());
        Assert.Equal(["b", "a", "b"], bundle.GetAllListPrefabNames());
        // b is worth 10 by its sell value, and a, a coin, 25 by its strength of 25.9 without the
        // fraction: 10 + 25 + 10 = 45. The levels are 3 + 2 + 3.
        Assert.Equal((45, 8, true), (bundle.GetSellValueOfLoot(), bundle.GetItemLevelSumOfLoot(), bundle.Ready));
        Assert.True(bundle.RemoveLoot("b", out int removed));
        // Both b are removed at once, and the bundle is no longer ready, though an a is left.
        Assert.Equal((2, false), (removed, bundle.Ready));
    }

    /// <summary>
    /// A cell is written as heading=value. Whatever follows a second equals sign would be lost, and
    /// a heading given twice throws.
    /// </summary>
    static Dictionary<string, string> Row(params string[] cells) => cells.Select(cell => cell.Split('=')).ToDictionary(cell => cell[0], cell => cell[1]);

    void WriteSheets(string[] names, IEnumerable<string> columns, params Dictionary<string, string>[] rows)
    {
        foreach (var name in names)
        {
            var file = Path.Combine(_folder.FullName, ExcelTextDatabase.ResourcePath(name));
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // Only the first file gets the rows. The others hold just the headings, so that the
            // loader finds a sheet under each name without reading a row twice.
            File.WriteAllText(file, ExcelTextPacker.Pack([.. columns], name == names[0] ? rows : []));
        }
    }
}
