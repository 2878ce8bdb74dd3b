namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public bool LoadedFromSave;

    /// <summary>Comes from a record of the board, not out of something that was opened.</summary>
    public bool initFromSave;

    /// <summary>The player has taken back its sale.</summary>
    public bool isCancelObj;

    [NotBuilt]
    public SaveData_DrawnObject GetSaveDataObject() => new();

    [NotBuilt]
    public void InitFromSaveData(SaveData_DrawnObject data) { }

    /// <param name="droppedFromInstanceLoot">It lay in something that was opened.</param>
    /// <param name="cancelObj">The player takes back its sale.</param>
    [NotBuilt]
    public static DrawnObject? LoadFromSave_Entity(
        SaveData_DrawnObject loadData, bool droppedFromInstanceLoot = false, bool cancelObj = false, Vector3 startPos = default) => null;

    /// <summary>The record that a fresh object of this kind would have.</summary>
    [NotBuilt]
    public static SaveData_DrawnObject? Create_SaveData(MatchObjectDefinition defToCreateFrom) => null;

    [NotBuilt]
    public virtual bool ShouldSave() => false;

    [NotBuilt]
    public bool ShouldSaveToLevelFile() => false;

    [NotBuilt]
    public static List<DrawnObject> GetSaveList() => [];

    [NotBuilt]
    public static List<SaveData_DrawnObject> GetSaveDataForAllDrawnObjects() => [];
}
