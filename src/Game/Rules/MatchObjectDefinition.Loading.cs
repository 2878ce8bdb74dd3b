namespace Corvalis.Brambleton;

/// <remarks>The table of all kinds.</remarks>
public partial class MatchObjectDefinition
{
    public static readonly string[] Sheets =
    [
        "Object_Definitions", "Object_Definitions_Event", "Object_Definitions_DemonIsland",
        "Monster_Definitions", "Monster_Definitions_Event", "Monster_Definitions_DemonIsland",
    ];

    /// <summary>What stands for a kind that there isn't.</summary>
    public const string Placeholder = "Temporary_Object_1x1";

    /// <summary>Every kind of object, by the name of its template. A missing name reads as the placeholder.</summary>
    public static UberDictionary<string, MatchObjectDefinition> Definitions = new(nameof(Definitions), nameof(MatchObjectDefinition), Placeholder);

    /// <summary>Reads the object sheets; the recipes have to be there before.</summary>
    public static void Load(params string[] sheets)
    {
        LoadRows(sheets.Except(MonsterDefinition.k_DataResourceFileNames), Columns.Read);
        LoadRows(sheets.Intersect(MonsterDefinition.k_DataResourceFileNames), MonsterDefinition.ReadRow);
    }

    static void LoadRows(IEnumerable<string> sheets, Func<ExcelRow, MatchObjectDefinition> read)
    {
        foreach (var row in new ExcelTextDatabase([.. sheets]).Rows)
        {
            if (!row["Prefab"].HasValue) continue;
            var definition = read(row);
            definition.MatchRecipe = MatchRecipe.MatchRecipes.GetValueOrDefault(definition.PrefabName);
            if (!Definitions.TryAdd(definition.PrefabName, definition))
                EngineLog.Error($"ERROR: Found two Match Object Definitions with the same Prefab Name! --> [{definition.PrefabName}]");
        }
    }
}
