namespace Corvalis.Brambleton;

public sealed partial class Cell
{
    [NotBuilt]
    public SaveData_Cell GetSaveDataObject() => new() { m_xIndex = xIndex, m_yIndex = yIndex };

    /// <param name="tiledTile">What the map says of its sleep today; without it, the save is right.</param>
    [NotBuilt]
    public void InitFromLoadedData(SaveData_Cell loadedCellData, TiledTile? tiledTile = null) { }
}
