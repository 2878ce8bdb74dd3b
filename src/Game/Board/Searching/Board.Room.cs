namespace Corvalis.Brambleton;

/// <summary>Whether there is room for more.</summary>
public sealed partial class Board
{
    public bool BoardTooFullForBeingToMakeNewObjects => EmptyLivingCells.Count < 6;

    public bool BoardTooFullForBeingToHarvest => EmptyLivingCells.Count < 4;

    public bool BoardTooFullFor() => !EmptyLivingCells.Exists(static cell => !cell.IsLockedKeyhole);

    public bool BoardTooFullFor(string prefabName) => BoardTooFullFor(MatchObjectDefinition.Definitions[prefabName]!);

    public bool BoardTooFullFor(MatchObjectDefinition def)
    {
        const int Spare = 2; // cells that have to be left beside a large object
        if (!def.RequiresCellPlacement) return false;
        int width = def.WidthInTiles, height = def.HeightInTiles, area = width * height;
        if (area == 1) return BoardTooFullFor();
        return EmptyLivingCells.Count < area + Spare || !EmptyLivingCells.Exists(cell => IsFreeBlock(cell.XIndex, cell.YIndex, width, height));
    }

    /// <summary>The nearest free block for what the player has asked for. At home, those that he can see and reach go first, and best of all are those well away from the buttons. A scrap of land amid sleep or fog comes last.</summary>
    /// <param name="near">A point in the lower left cell of the area to search around.</param>
    public MetaCell? GetRoomAtHand(MatchObjectDefinition kind, Vector2 near, int innerCellWidth = 1, int innerCellHeight = 1)
    {
        const float HeightOfThings = .8f; // a nest stands half behind the bars if only its foot is in sight

        HashSet<Cell> seen = Game.InAHomeArea ? [.. CellsInSight().Where(static cell => cell.EmptyAndAlive)] : [];
        HashSet<Cell> wide = Game.InAHomeArea ? FindWideLand() : [];
        return FindSeen([.. seen.Where(wide.Contains)]) ?? FindAmong(wide) ?? FindSeen(seen) ?? Find(onlyAt: null);

        MetaCell? FindSeen(HashSet<Cell> cells) =>
            FindAmong([.. cells.Where(static cell => IsInSight(cell.Center) && IsInSight(cell.Center + new Vector2(0, HeightOfThings)))]) ?? FindAmong(cells);

        static bool IsInSight(Vector2 place) => CameraManager.Instance.IsInSight(place);

        MetaCell? FindAmong(HashSet<Cell> cells) => cells.Count > 0 ? Find(cells) : null;

        MetaCell? Find(HashSet<Cell>? onlyAt) => GetMetaCellNear(
            near, innerCellWidth, innerCellHeight, allowOverlapOfCenter: true, -1, kind.WidthInTiles, kind.HeightInTiles,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll,
            allowDeadCells: false, allowOccupiedCells: false, allowStickyCells: true, onlyAt);
    }

    /// <summary>The cells that are awake and hang together with enough others to play there.</summary>
    HashSet<Cell> FindWideLand()
    {
        const int LargestScrap = 8;

        HashSet<Cell> left = [.. LivingCells], wide = [];
        while (left.Count > 0)
        {
            List<Cell> land = [left.First()];
            left.Remove(land[0]);
            for (int i = 0; i < land.Count; i++) land.AddRange(land[i].Neighbors.Where(left.Remove));
            if (land.Count > LargestScrap) wide.UnionWith(land);
        }
        return wide;
    }

    bool IsFreeBlock(int left, int bottom, int width, int height)
    {
        for (int x = left; x < left + width; x++)
            for (int y = bottom; y < bottom + height; y++)
                if (GetCell(x, y) is not { Fogged: false, EmptyAndAlive: true, IsLockedKeyhole: false }) return false;
        return true;
    }
}
