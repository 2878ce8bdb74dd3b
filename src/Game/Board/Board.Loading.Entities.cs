/*
 * Turns tiles of the map's entity layer into objects on the board, and reads the same layer for
 * the squares that large objects cover and for the kinds of eggs. LoadCellFromMapData_Entities
 * takes one tile and logs whatever CreateEntity throws, so its caller can go on. The other two
 * methods look only at the map and need no created objects.
 */
using static Corvalis.Brambleton.MapTileLayerID;

namespace Corvalis.Brambleton;

public sealed partial class Board
{
    /// <summary>The other squares of the large object that the map has on a square: their fog has to lift with it.</summary>
    public List<IntCoordinate2D> Fog_PreLoadCellEntity_GetDependentCellCoords(int x, int y)
    {
        if (m_mapData[Entities, x, y]?.Definition is not { RequiresCellPlacement: true } definition) return [];

        int width = definition.WidthInTiles, height = definition.HeightInTiles;
        // The tile is the object's corner with the lowest x and y, so the opposite corner is
        // enough to check: width 3 at x 8 ends in column 10.
        if (!InBounds(x + width - 1, y + height - 1))
        {
            EngineLog.Error($"It appears that a multitile object is extending beyond the board. Obj: {definition.PrefabName}, at ({x}, {y})");
            return [];
        }
        // The square itself is left out: a 2 by 2 object at (4, 7) gives (4, 8), (5, 7) and (5,
        // 8).
        return [.. from i in Enumerable.Range(0, width) from j in Enumerable.Range(0, height) where i + j > 0 select new IntCoordinate2D(x + i, y + j)];
    }

    /// <summary>Nothing that fails here may keep the rest of the board from being loaded.</summary>
    void LoadCellFromMapData_Entities(TiledTile tile, int x, int y, FogGroupID bornGroupId)
    {
        try
        {
            CreateEntity(tile, x, y, bornGroupId);
        }
        catch (Exception exception)
        {
            EngineLog.Error($"Error loading cell Entity (tile GID: {tile.ID}) from XML in level: {m_ownerLevel.ID}: {exception}");
        }
    }

    void CreateEntity(TiledTile tile, int x, int y, FogGroupID bornGroupId)
    {
        if (tile.Definition is not { } definition)
        {
            EngineLog.Error($"Level {m_ownerLevel.ID} has entity with null prefab. Tile GID: {tile.ID}");
            return;
        }
        // The swap comes before the block is measured, so the proxy's size counts.
        if (m_ownerLevel.Data.EverCompleted && MatchObjectDefinition.Definitions.GetValueOrDefault(definition.WinProxyPrefab) is { } proxy) definition = proxy;
        var block = new MetaCell(x, y, definition.WidthInTiles, definition.HeightInTiles);
        // With a key tile on the square, the definition goes to the keyhole and no object is
        // created here.
        if (m_mapData[Keys, x, y] is { } keyhole)
        {
            CloudDungeon.MakeCellKeyhole(block, keyhole.FogGroup, definition);
            return;
        }
        var created = definition.CreateInMetaCell(block, isLevelLoad: true, isFromFreshMapData: true);
        if (!created) return;
        created.MakeImmuneToDeathOnCreation = false;
        created.BornUnder = bornGroupId;
        if (!created.Dead) GameActionHandler.RegisterAction(GameActionTypeID.Find, created);
    }

    /// <summary>Eggs under fog count, too.</summary>
    void GatherEggDataFromMapEntitiesLayer()
    {
        // Names already listed are skipped, so a second run adds nothing.
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (m_mapData[Entities, x, y]?.Definition is { IsEgg: true } egg && egg.Categories.Contains(CategoryID.Eggs)
                    && !LevelEggPrefabNames.Contains(egg.PrefabName))
                    LevelEggPrefabNames.Add(egg.PrefabName);
    }
}
