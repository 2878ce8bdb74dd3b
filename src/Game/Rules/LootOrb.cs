namespace Corvalis.Brambleton;

/// <summary>A parcel on the board; a tap brings out what is in it.</summary>
public sealed partial class LootOrb : Component
{
    /// <summary>Wraps up a thing with all that it has; whoever calls takes the thing itself away.</summary>
    /// <returns>Null when it can't be wrapped; then it has to stay.</returns>
    [NotBuilt]
    public static DrawnObject? CreateFromInstance(DrawnObject existingObjectToCopy) => null;

    /// <summary>A parcel with one thing in it.</summary>
    [NotBuilt]
    public static DrawnObject? Create(string soloDropPrefab) => null;

    /// <summary>A parcel with things that were saved.</summary>
    [NotBuilt]
    public static DrawnObject? Create(List<SaveData_DrawnObject> records) => null;

    [NotBuilt]
    public void AddTreasure(string treasureInsidePrefab) { }

    [NotBuilt]
    public void RefreshLootSprite(bool force) { }
}
