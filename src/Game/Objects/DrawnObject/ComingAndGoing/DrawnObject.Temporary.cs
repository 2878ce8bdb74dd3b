namespace Corvalis.Brambleton;

/// <summary>Stands in for an object that can't be made yet, and keeps all that it was.</summary>
public partial class DrawnObject
{
    /// <summary>The template that it stands for, or that it was asked for by.</summary>
    public string PrefabName = "";

    public int WidthCell;
    public int HeightCell;

    /// <summary>Whether it is a stand-in.</summary>
    public bool IsTemporary { get; set; }

    public string? GetPrefabName() => PrefabName != "" ? PrefabName : OriginalDefinition?.PrefabName;

    /// <param name="originalDef">The kind that it stands for, if that is known.</param>
    /// <returns>Null when there is no stand-in of this size.</returns>
    public static DrawnObject? CreateTemporaryObject(string prefabName, int width, int height, MatchObjectDefinition? originalDef = null)
    {
        if (GetTemporaryObjectDef(width, height) is not { } temporary) return null;
        var created = CreateFrom(temporary, isIcon: false);
        if (created) created.SetAsTemporary(prefabName, temporary, originalDef);
        return created;
    }

    public static MatchObjectDefinition? GetTemporaryObjectDef(int width, int height) =>
        MatchObjectDefinition.GetDefinition($"Temporary_Object_{GetDimensionSuffix(width, height)}");

    public static string GetDimensionSuffix(int width, int height) => $"{width}x{height}";

    public static bool CanCreateObjectPrefab(string prefabName) => !string.IsNullOrEmpty(prefabName);

    /// <summary>What is no kind of object can only lie in a parcel.</summary>
    public static bool ShouldSpawnIntoLootOrb(string prefabName) => !MatchObjectDefinition.ContainsKey(prefabName);

    public void SetAsTemporary(string prefabName, MatchObjectDefinition temporaryDef, MatchObjectDefinition? originalDef)
    {
        (Definition, OriginalDefinition, IsTemporary) = (temporaryDef, originalDef, true);
        PrefabName = string.IsNullOrEmpty(originalDef?.PrefabName) ? prefabName : originalDef.PrefabName;
    }

    /// <summary>Makes way for the real one, as soon as it can be made. One that wouldn't fit here goes into a parcel.</summary>
    public DrawnObject? SwapWithOriginal()
    {
        if (!IsTemporary || FindReplacement(GetPrefabName() ?? "") is not { } original) return null;
        if (IsIcon) return ReplaceIcon(original.PrefabName);
        if (!Definition.IsSameSize(original)) return WrapIntoLootOrb();

        var record = LoadedFromSave && isOriginalObjectInitialized ? GetSaveDataObject() : null;
        var swapped = DestroyAndReplaceWith(original, wasConstructed: false);
        if (swapped && record is not null) swapped.InitFromSaveData(record);
        return swapped;
    }
}
