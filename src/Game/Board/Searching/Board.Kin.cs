using static Corvalis.Brambleton.CellAdjacencySearchTypeID;
using static Corvalis.Brambleton.CellProximitySearchTypeID;

namespace Corvalis.Brambleton;

/// <summary>Finds new things a place beside others of their kind.</summary>
public sealed partial class Board
{
    /// <summary>A free block beside the nearest object of the same chain, the same step first, or else the nearest to a point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinition(MatchObjectDefinition def, Vector2 point, int cellRadius = -1) =>
        GetBlockBesideKin(def, point, cellRadius, ChainOf(def, point));

    /// <summary>A free block beside the nearest object of the same kind, or else the nearest to a point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellWithSameDef(MatchObjectDefinition def, Vector2 point, int cellRadius = -1) =>
        GetBlockBesideKin(def, point, cellRadius, BlocksOf(DrawnObject.DrawnObjectLists.GetValueOrDefault(def) ?? [], point));

    /// <summary>As the first, but what the player can see goes before everything else.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(MatchObjectDefinition def, Vector2 point, int cellRadius)
    {
        var kin = ChainOf(def, point).ToList();
        return GetBlockBesideKin(def, point, cellRadius, kin, SeenOf(GetScreenCell())) ?? GetBlockBesideKin(def, point, cellRadius, kin);
    }

    MetaCell? GetBlockBesideKin(
        MatchObjectDefinition def, Vector2 point, int cellRadius, IEnumerable<MetaCell> kin, HashSet<Cell>? onlyAt = null)
    {
        if (!def.RequiresCellPlacement || BoardTooFullFor(def)) return null;

        int width = def.WidthInTiles, height = def.HeightInTiles;
        foreach (var block in kin)
            if (FindNear(block, isOutside: true, Math.Max(width, height)) is { } beside) return beside;
        return GetMetaCell_CenteredOn(point, width, height) is { } around ? FindNear(around, isOutside: false, cellRadius) : null;

        MetaCell? FindNear(MetaCell block, bool isOutside, int radius) => GetMetaCellNear(
            block.Anchor.Center, block.m_widthInCells, block.m_heightInCells, !isOutside, radius, width, height,
            PreferCloser, AllowAll, allowDeadCells: false, allowOccupiedCells: false, allowStickyCells: true, onlyAt);
    }

    static IEnumerable<MetaCell> ChainOf(MatchObjectDefinition def, Vector2 point)
    {
        if (def.m_locKey_Chain == "" || def.MatchRecipe is null) return [];
        var chain = DrawnObject.DrawnObjectLists.Where(entry => entry.Key.m_locKey_Chain == def.m_locKey_Chain)
            .ToLookup(entry => entry.Key.ChainPosition == def.ChainPosition, static entry => entry.Value);
        return BlocksOf(chain[true].SelectMany(static list => list), point).Concat(BlocksOf(chain[false].SelectMany(static list => list), point));
    }

    static IEnumerable<MetaCell> BlocksOf(IEnumerable<DrawnObject> objects, Vector2 point) => objects
        .OrderBy(obj => Vector2.DistanceSquared(obj.Position2D, point))
        .Select(static obj => obj.m_metaCell).OfType<MetaCell>();
}
