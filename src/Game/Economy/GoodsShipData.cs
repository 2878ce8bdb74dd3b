namespace Corvalis.Brambleton;

/// <summary>What a reward ship carries, and how long it stays.</summary>
public sealed partial class GoodsShipData
{
    /// <summary>Its place among the ships of the board.</summary>
    public int sortOrderIdx;

    SaveData_GoodsShip _saved = new();

    /// <summary>Until ships sail, their cargo goes into the next save as it came.</summary>
    [NotBuilt]
    public SaveData_GoodsShip GetSaveDataObject() => _saved;

    [NotBuilt]
    public void InitFromSaveData(SaveData_GoodsShip data) => _saved = data;

    /// <summary>Whether it has something for this place on board.</summary>
    [NotBuilt]
    public bool HasLevelCollectedData(string levelId) => false;
}
