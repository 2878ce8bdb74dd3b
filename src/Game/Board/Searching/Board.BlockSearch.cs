using System.Runtime.CompilerServices;
using static Corvalis.Brambleton.CellAdjacencySearchTypeID;
using static Corvalis.Brambleton.CellProximitySearchTypeID;

namespace Corvalis.Brambleton;

/// <summary>Blocks of cells by what is wanted of them.</summary>
public sealed partial class Board
{
    /// <summary>The nearest block that is free, searched in rings around another.</summary>
    /// <param name="searchCellRadius">Below 0 the search goes to the board's edge.</param>
    public MetaCell? GetEmptyMetaCellNear(
        MetaCell searchAround, bool allowOverlapOfCenter, int searchCellRadius, int metaWidth, int metaHeight,
        CellProximitySearchTypeID searchType, CellAdjacencySearchTypeID adjacencyPreference, bool allowDeadCells, bool allowStickyCells) =>
        GetEmptyMetaCellNear(
            searchAround.Anchor.Center, searchAround.m_widthInCells, searchAround.m_heightInCells, allowOverlapOfCenter, searchCellRadius,
            metaWidth, metaHeight, searchType, adjacencyPreference, allowDeadCells, allowStickyCells);

    /// <param name="lowerLeftCellSearchAnchorWorld">A point in the lower left cell of the area to search around.</param>
    public MetaCell? GetEmptyMetaCellNear(
        Vector2 lowerLeftCellSearchAnchorWorld, int innerCellWidth, int innerCellHeight, bool allowOverlapOfCenter, int maxSearchCellRadius,
        int metaWidth, int metaHeight, CellProximitySearchTypeID searchType, CellAdjacencySearchTypeID adjacencyPreference,
        bool allowDeadCells, bool allowStickyCells) =>
        GetMetaCellNear(
            lowerLeftCellSearchAnchorWorld, innerCellWidth, innerCellHeight, allowOverlapOfCenter, maxSearchCellRadius, metaWidth, metaHeight,
            searchType, adjacencyPreference, allowDeadCells, allowOccupiedCells: false, allowStickyCells);

    /// <param name="onlyAt">If given, one of these has to be the block's lower left cell.</param>
    public MetaCell? GetMetaCellNear(
        Vector2 lowerLeftCellSearchAnchorWorld, int innerCellWidth, int innerCellHeight, bool allowOverlapOfCenter, int maxSearchCellRadius,
        int metaWidth, int metaHeight, CellProximitySearchTypeID searchType, CellAdjacencySearchTypeID adjacencyPreference,
        bool allowDeadCells, bool allowOccupiedCells, bool allowStickyCells, HashSet<Cell>? onlyAt = null)
    {
        if (GetCellNear(lowerLeftCellSearchAnchorWorld) is not { } anchor) return null;

        int width = AtLeastOne(innerCellWidth), height = AtLeastOne(innerCellHeight);
        int radius = maxSearchCellRadius < 0 ? MaxCellCountToEdgeOfBoardFrom(anchor) : maxSearchCellRadius;
        var found = new List<MetaCell>();
        for (int r = 0; r <= radius && (found.Count == 0 || searchType == RandomFromAll); r++)
            found.AddRange(GetMetaCellRing(
                anchor, width, height, allowOverlapOfCenter, r, metaWidth, metaHeight,
                allowOccupiedCells, allowDeadCells, allowStickyCells, allowKeyHole: true)
                .Where(block => onlyAt?.Contains(block.Anchor) ?? true));
        if (adjacencyPreference == PreferAdjacent) found = PreferBlocksInLine(found, anchor, width, height);

        // Blocks that begin in the anchor's column or row go first; one that begins in both counts twice.
        var preferred = found.FindAll(block => block.m_xCellIndexLowerLeft == anchor.XIndex);
        preferred.AddRange(found.Where(block => block.m_yCellIndexLowerLeft == anchor.YIndex));
        return Globals.RandomElement(preferred.Count > 0 ? preferred : found);
    }

    /// <summary>The blocks that lie around an area and are as wanted, clockwise from the upper left. A radius of 0 is the area's own corner.</summary>
    /// <param name="allowOverlapOfCenter">Else the blocks of radius 1 touch the area from outside.</param>
    public List<MetaCell> GetMetaCellRing(
        Cell lowerLeftAnchor, int anchorWidth, int anchorHeight, bool allowOverlapOfCenter, int radius, int metaWidth, int metaHeight,
        bool allowOccupiedCells, bool allowDeadCells, bool allowStickyCells, bool allowKeyHole)
    {
        int x = lowerLeftAnchor.XIndex, y = lowerLeftAnchor.YIndex;
        if (radius < 1) return [.. Fitting([(x, y)])];

        int left = x - radius + (allowOverlapOfCenter ? 0 : 1 - metaWidth), right = x + AtLeastOne(anchorWidth) - 1 + radius;
        int bottom = y - radius + (allowOverlapOfCenter ? 0 : 1 - metaHeight), top = y + AtLeastOne(anchorHeight) - 1 + radius;
        return [.. Fitting(SquaresOfRing(left, right, bottom, top))];

        IEnumerable<MetaCell> Fitting(IEnumerable<(int X, int Y)> corners) => corners
            .Select(corner => GetMetaCell(corner.X, corner.Y, metaWidth, metaHeight))
            .OfType<MetaCell>()
            .Where(block => block.MeetsRequirements(allowOccupiedCells, allowDeadCells, allowStickyCells, allowKeyHole));
    }

    /// <summary>The blocks of all objects of one kind.</summary>
    public List<MetaCell> GetMetaCellsWithOccupantOfType(MatchObjectDefinition defToMatch, bool allowDeadCells) =>
        [.. BlocksOfOccupants(def => def == defToMatch, allowDeadCells).Select(static it => it.Block)];

    /// <param name="chainIndexToBiasToward">Only objects as near as possible to this step of the chain count, unless it is below 0.</param>
    public List<MetaCell> GetMetaCellsWithOccupantOfSameChainAs(string chain, int chainIndexToBiasToward, bool allowDeadCells)
    {
        var found = BlocksOfOccupants(def => def.m_locKey_Chain == chain, allowDeadCells).ToList();
        if (chainIndexToBiasToward >= 0 && found.Count > 0)
        {
            int least = found.Min(Distance);
            found.RemoveAll(it => Distance(it) > least);
        }
        return found.ConvertAll(static it => it.Block);

        int Distance((MatchObjectDefinition Definition, MetaCell Block) it) => Math.Abs(it.Definition.ChainPosition - chainIndexToBiasToward);
    }

    IEnumerable<(MatchObjectDefinition Definition, MetaCell Block)> BlocksOfOccupants(Predicate<MatchObjectDefinition> isWanted, bool allowDeadCells)
    {
        foreach (var cell in allowDeadCells ? LivingCells.Concat(DeadCells) : LivingCells)
            if (cell.Occupant && cell.Occupant.m_metaCell is { } block && block.Anchor == cell && isWanted(cell.Occupant.Definition))
                yield return (cell.Occupant.Definition, block);
    }

    List<MetaCell> PreferBlocksInLine(List<MetaCell> found, Cell anchor, int width, int height)
    {
        if (GetMetaCell(anchor.XIndex, anchor.YIndex, width, height) is not { } area) return found;
        var inLine = found.FindAll(block => block.SharesXorYOverlap(area));
        return inLine.Count > 0 ? inLine : found;
    }

    static int AtLeastOne(int size, [CallerArgumentExpression(nameof(size))] string name = "")
    {
        if (size >= 1) return size;
        EngineLog.Error(
            $"{name} passed in as less than 1. 1 is minimum allowed. If you want to search from the middle, just set radius to 0.");
        return 1;
    }
}
