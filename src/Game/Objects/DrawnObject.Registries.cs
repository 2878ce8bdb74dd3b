namespace Corvalis.Brambleton;

/// <summary>Who is on the board, so that nobody has to search it.</summary>
public partial class DrawnObject
{
    public static Dictionary<MatchObjectDefinition, List<DrawnObject>> DrawnObjectLists = [];
    public static Dictionary<CategoryID, List<DrawnObject>> CategoryObjects = [];

    public static List<DrawnObject> Harvestables = [];
    public static List<DrawnObject> OffGridObjects = [];
    public static List<DrawnObject> Buildables = [];
    public static List<DrawnObject> Stealables = [];
    public static List<DrawnObject> EnemyBreakables = [];

    /// <summary>What creatures may break, if it neither sleeps nor lies in fog.</summary>
    public static List<DrawnObject> LivingDragonBreakables = [];

    [NotBuilt]
    public void AddToCategoryLists() { }

    [NotBuilt]
    public void RemoveFromCategoryLists() { }

    public bool HasCategory(CategoryID category) => Definition is not null && Definition.Categories.Contains(category);

    public static int GetObjectCountOfType(MatchObjectDefinition definition) => DrawnObjectLists.GetValueOrDefault(definition)?.Count ?? 0;

    /// <returns>The registry's own list; null when there never was one of this kind.</returns>
    public static List<DrawnObject>? GetDefObject(string prefabName) =>
        MatchObjectDefinition.Definitions.TryGetValue(prefabName, out var definition) ? DrawnObjectLists.GetValueOrDefault(definition) : null;

    public static List<DrawnObject> GetAllDrawnObjects() => [.. DrawnObjectLists.Values.SelectMany(list => list)];

    public static List<DrawnObject> GetDrawnObjectsByCategoryID(CategoryID categoryId) =>
        [.. DrawnObjectLists.Where(entry => entry.Key.Categories.Contains(categoryId)).SelectMany(entry => entry.Value)];

    /// <summary>Forgets everybody, when the place changes.</summary>
    [NotBuilt]
    public static void SceneChangeCleanup() { }
}
