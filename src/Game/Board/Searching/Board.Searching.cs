using static Corvalis.Brambleton.CellProximitySearchTypeID;

namespace Corvalis.Brambleton;

public sealed partial class Board
{
    /// <summary>The cell under a point of the world, or else the nearest that is clear of fog.</summary>
    public Cell? GetCellNear(Vector2 near)
    {
        if (GetCell(near) is { Fogged: false } under) return under;

        Cell? nearest = null;
        float distance = float.MaxValue;
        foreach (var cell in AllCells)
        {
            float toCell = Vector2.DistanceSquared(cell.Center, near);
            if (toCell < distance && !cell.Fogged) (nearest, distance) = (cell, toCell);
        }
        return nearest;
    }

    /// <param name="searchCellRadius">Below 0 the search goes to the board's edge.</param>
    public Cell? GetEmptyCellNear(Vector2 nearPosition, int searchCellRadius, CellProximitySearchTypeID searchType, bool allowDeadCells)
    {
        if (GetCellNear(nearPosition) is not { } center) return null;

        int radius = searchCellRadius < 0 ? MaxCellCountToEdgeOfBoardFrom(center) : searchCellRadius;
        var found = new List<Cell>();
        for (int r = 0; r <= radius && (found.Count == 0 || searchType == RandomFromAll); r++)
            found.AddRange(GetCellRing(center, r).Where(cell => !cell.Occupied && (allowDeadCells || !cell.Dead)));
        return Globals.RandomElement(found);
    }

    /// <summary>A point on the nearest free cell, where loot may land.</summary>
    public Vector2 GetEmptyWorldPointNear(
        Vector2 nearPosition, int searchCellRadius, CellProximitySearchTypeID searchType, bool allowDeadCells)
    {
        var cell = GetEmptyCellNear(nearPosition, searchCellRadius, searchType, allowDeadCells) ?? GetCellNear(nearPosition);
        return cell is null ? nearPosition : MapGridToWorld(cell.XIndex + Globals.Random(0, 1), cell.YIndex + Globals.Random(0, 1));
    }

    /// <summary>The nearest free cell on which nobody rests; null if there is none for some way around.</summary>
    public Cell? GetQuietCellNear(Vector2 near, DrawnObject guest)
    {
        const int Farthest = 6;
        if (GetCellNear(near) is not { } center) return null;
        for (int r = 0; r <= Farthest; r++)
        {
            var quiet = GetCellRing(center, r).FindAll(cell => cell is { Fogged: false, EmptyAndAlive: true } && guest.HasRoomAt(cell.Center));
            if (quiet.Count > 0) return Globals.RandomElement(quiet);
        }
        return null;
    }

    public int MaxCellCountToEdgeOfBoardFrom(Cell start) => Math.Max(
        Math.Max(start.XIndex, m_widthInCells - start.XIndex), Math.Max(start.YIndex, m_heightInCells - start.YIndex));

    /// <summary>The cells around another, clockwise from the upper left; a radius of 0 is the cell itself.</summary>
    public List<Cell> GetCellRing(Cell center, int radius) =>
        [.. SquaresOfRing(center.XIndex - radius, center.XIndex + radius, center.YIndex - radius, center.YIndex + radius)
            .Where(square => InBounds(square.X, square.Y, alsoCheckForNullInternalCells: true))
            .Select(square => GetCell(square.X, square.Y)!)];

    /// <summary>The nearest sleeping cells, the very nearest first.</summary>
    public List<Cell> GetDeadCellsClosestTo(Vector2 searchStart, int numToFind, DeadCellSearchID deadSearchType) =>
        [.. DeadCells
            .Where(cell => cell.DeathComponent && (deadSearchType == DeadCellSearchID.Any || cell.DeathComponent.NeedsMoreHealing))
            .OrderBy(cell => Vector2.DistanceSquared(cell.Center, searchStart))
            .Take(numToFind)];

    public List<Cell> GetScreenCell()
    {
        var view = Bounds.Between(Vector2.Zero, new(Screen.Width, Screen.Height));
        return AllCells.FindAll(cell => view.Contains(CameraManager.Instance.Camera.ToScreen(cell.Center)));
    }

    /// <summary>Tells the cells which flying objects are right above them.</summary>
    public void UpdateOffGridMatchLocations(List<DrawnObject> objectsOfType)
    {
        foreach (var group in objectsOfType.ToLookup(obj => GetCell(obj.Position2D)))
        {
            if (group.Key is not { Fogged: false } cell) continue;
            cell.ClearOffGridMatchObjects();
            foreach (var obj in group) cell.AddOffGridMatchObject(obj);
        }
    }

    /// <summary>The first cell that is met from a square at the board's edge.</summary>
    Cell? GetFirstCellInLine(int x, int y, int xDelta, int yDelta)
    {
        for (; InBounds(x, y); x += xDelta, y += yDelta)
            if (GetCell(x, y) is { } cell) return cell;
        return null;
    }

    /// <summary>The cells that are seen from outside, clockwise from the upper left.</summary>
    List<Cell> GetOutterCellRing()
    {
        int right = m_widthInCells - 1, top = m_heightInCells - 1;
        return [.. SquaresOfRing(0, right, 0, top).Select(LookIn).OfType<Cell>().Distinct()];

        Cell? LookIn((int X, int Y) square) => square switch
        {
            var (x, y) when y == top && x < right => GetFirstCellInLine(x, y, 0, -1),
            var (x, y) when x == right && y > 0 => GetFirstCellInLine(x, y, -1, 0),
            var (x, y) when y == 0 && x > 0 => GetFirstCellInLine(x, y, 0, 1),
            var (x, y) => GetFirstCellInLine(x, y, 1, 0),
        };
    }

    /// <summary>The squares along the edge of a rectangle, clockwise from the upper left. They may lie beyond the board.</summary>
    static IEnumerable<(int X, int Y)> SquaresOfRing(int left, int right, int bottom, int top)
    {
        if (left == right && bottom == top) yield return (left, top);
        for (int x = left; x < right; x++) yield return (x, top);
        for (int y = top; y > bottom; y--) yield return (right, y);
        for (int x = right; x > left; x--) yield return (x, bottom);
        for (int y = bottom; y < top; y++) yield return (left, y);
    }
}
