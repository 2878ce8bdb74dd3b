namespace Corvalis.Brambleton;

/// <summary>What a reward ship carries, and how long it stays.</summary>
public sealed partial class GoodsShipData
{
    [NotBuilt]
    public SaveData_GoodsShip GetSaveDataObject() => new();

    [NotBuilt]
    public void InitFromSaveData(SaveData_GoodsShip data) { }
}
