namespace Corvalis.Brambleton;

/// <remarks>The table of all kinds, and how it is filled.</remarks>
public partial class MatchObjectDefinition
{
    const int k_rowsToLoadPerFrame = 5000;

    /// <summary>What stands for a kind that there isn't.</summary>
    public const string Placeholder = "Temporary_Object_1x1";

    public static readonly string[] k_DataResourceFileNames = ["Object_Definitions", "Object_Definitions_Event", "Object_Definitions_DemonIsland"];

    /// <summary>Every kind of object, by the name of its template. A missing name reads as the placeholder.</summary>
    public static UberDictionary<string, MatchObjectDefinition> Definitions = new(nameof(Definitions), nameof(MatchObjectDefinition), Placeholder);

    static ExcelTextDatabase? matchDataDB;
    static int currentLoadRow;

    /// <summary>Reads a part of the object sheets, so that the loading bar can move. The recipes have to be there before.</summary>
    public static DataLoadStateID LoadMatchObjectDefs(out float scriptLoadPercent)
    {
        var rows = (matchDataDB ??= new(k_DataResourceFileNames)).Rows;
        int end = currentLoadRow + k_rowsToLoadPerFrame;
        while (currentLoadRow < Math.Min(end, rows.Count))
        {
            var row = rows[currentLoadRow++];
            if (row["Prefab"].HasValue) AddDefinitionToDictionary(Columns.Read(row));
        }
        scriptLoadPercent = rows.Count == 0 ? 1 : (float)currentLoadRow / rows.Count;
        return end > rows.Count ? DataLoadStateID.AllDataLoaded : DataLoadStateID.MoreDataToLoad;
    }

    public static void CleanUpAfterLoad() => matchDataDB = null;

    /// <summary>Of two kinds with one name the first holds.</summary>
    public static void AddDefinitionToDictionary(MatchObjectDefinition definition)
    {
        if (!Definitions.TryAdd(definition.PrefabName, definition))
        {
            EngineLog.Error($"ERROR: Found two Match Object Definitions with the same Prefab Name! --> [{definition.PrefabName}]");
            return;
        }
        definition.Check();
        definition.MatchRecipe = MatchRecipe.MatchRecipes.GetValueOrDefault(definition.PrefabName);
        if (DEBUG.PrintNoMatchRecipeWarning && !definition.Matchable)
            DEBUG.Log($"Build Match Object Definition for [{definition.PrefabName}]. It has no recipes to match into. Is this okay?");
        if (definition.HasChain) definition.ChainObj = DiscoveryChain.AddToChain(definition);
        if (definition.Prediscovered) definition.m_discoveryState = definition.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
    }

    void Check()
    {
        if (Draggable && !Selectable)
        {
            EngineLog.Error(
                $"Object {PrefabName} is set to be draggable but not selectable. This makes no sense. "
                + "Temporarily letting it be selectable. Please fix the definition.");
            Selectable = true;
        }
        if (CanDropFarOutOfBounds && RequiresCellPlacement)
            EngineLog.Error($"Object {PrefabName} has CanDropFarOutOfBounds set true, but it isn't an off-grid object.");
        if (DieVFXPrefabName != "" && StartingHP < 1)
            EngineLog.Error($"Object Definition for {PrefabName} has value for Destroyed VFX, but has no HP defined.");
    }
}
