/*
 * Turns a cell into its save record and back: place, sleep and keyhole. Loading doesn't read the
 * indices, so the caller has to pick the cell that the record belongs to.
 */
namespace Corvalis.Brambleton;

public sealed partial class Cell
{
    public SaveData_Cell GetSaveDataObject()
    {
        // Sleep that DeadEnoughToSave turns down is saved as none, and loading then adds no death
        // component.
        bool isAsleep = DeathComponent && DeathComponent.DeadEnoughToSave();
        return new()
        {
            m_xIndex = xIndex,
            m_yIndex = yIndex,
            m_exists_deathComponent = isAsleep,
            m_deathSaveData = isAsleep ? DeathComponent!.GetSaveDataObject() : null,
            m_isKeyhole = IsKeyhole,
            m_isUnlocked = IsUnlocked,
            m_keyedFogGroupIdName = IsKeyhole ? KeyedFogGroupId.ToString() : null,
            m_keyObjectPrefabName = KeyObjectDefinition?.PrefabName,
        };
    }

    /// <param name="tiledTile">How deep it sleeps by a map that is newer than the save.</param>
    public void InitFromLoadedData(SaveData_Cell loadedCellData, TiledTile? tiledTile = null)
    {
        if (loadedCellData is { m_exists_deathComponent: true, m_deathSaveData: { } sleep })
        {
            var component = board.AddDeathComponentToCell(this);
            // Without a tile the saved sleep alone counts; with one, its DeadLevelValue goes in as
            // well.
            if (tiledTile is null) component.InitFromSave(sleep);
            else component.InitFromSaveAndReload(sleep, tiledTile.DeadLevelValue);
        }
        if (!loadedCellData.m_isKeyhole) return;
        IsKeyhole = true;
        IsUnlocked = loadedCellData.m_isUnlocked;
        // A null or unknown name throws nothing and leaves the enum's default value.
        Enum.TryParse(loadedCellData.m_keyedFogGroupIdName, out KeyedFogGroupId);
        KeyObjectDefinition = MatchObjectDefinition.Definitions.GetValueOrDefault(loadedCellData.m_keyObjectPrefabName ?? "");
    }
}
