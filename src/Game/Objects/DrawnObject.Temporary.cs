namespace Corvalis.Brambleton;

/// <summary>Stands in for an object that has no picture here yet, and keeps all that it was.</summary>
public partial class DrawnObject
{
    /// <summary>The template that it stands for.</summary>
    public string PrefabName = "";

    public int WidthCell;
    public int HeightCell;

    /// <summary>Whether it is a stand-in.</summary>
    public bool IsTemporary { get; set; }

    public string? GetPrefabName() => PrefabName != "" ? PrefabName : OriginalDefinition?.PrefabName;

    [NotBuilt]
    public static DrawnObject? CreateTemporaryObject(string prefabName, int width, int height, MatchObjectDefinition? originalDef = null) => null;

    [NotBuilt]
    public static MatchObjectDefinition? GetTemporaryObjectDef(int width, int height) => null;

    public static string GetDimensionSuffix(int width, int height) => $"{width}x{height}";

    public static bool CanCreateObjectPrefab(string prefabName) => Templates.Exists(prefabName);

    [NotBuilt]
    public void SetAsTemporary(string prefabName, MatchObjectDefinition temporaryDef, MatchObjectDefinition? originalDef) { }

    /// <summary>Makes way for the real one, as soon as it can be made.</summary>
    [NotBuilt]
    public void SwapWithOriginal() { }
}
