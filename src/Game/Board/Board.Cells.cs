/*
 * Keeps the board's cells in an array of columns, indexed by x and then y, and finds the cell at a
 * square or at a point of the world. The bounds come from the board's width and height, not from
 * the array, so InitCellArray has to run before the first look-up. The links between neighbours
 * are references taken when they are set; they don't follow later changes of the array.
 */
namespace Corvalis.Brambleton;

public sealed partial class Board
{
    Cell?[][] m_cells = [];

    /// <returns>Null beyond the board's edge and where there is no ground.</returns>
    public Cell? GetCell(int boardX, int boardY, bool errorOnOutofBounds = false, bool errorOnInternalNull = false)
    {
        if (!InBounds(boardX, boardY))
        {
            if (errorOnOutofBounds) EngineLog.Error($"Trying to access Board Cell out of bounds: [{boardX}, {boardY}]");
            return null;
        }
        var cell = m_cells[boardX][boardY];
        if (errorOnInternalNull && cell is null) EngineLog.Error($"Trying to access internal null Board Cell at: [{boardX}, {boardY}]");
        return cell;
    }

    /// <summary>The cell under a point of the world.</summary>
    public Cell? GetCell(Vector2 world, bool errorOnOutofBounds = false, bool errorOnInternalNull = false)
    {
        var (x, y) = SquareAt(world);
        return GetCell(x, y, errorOnOutofBounds, errorOnInternalNull);
    }

    /// <summary>
    /// Checks no bounds itself: an index outside the array throws, so the caller has to know that
    /// the square is on the board.
    /// </summary>
    public bool OverNullCell(int xIndex, int yIndex) => m_cells[xIndex][yIndex] is null;

    /// <param name="alsoCheckForNullInternalCells">Squares without ground and under fog don't count.</param>
    public bool InBounds(int xIndex, int yIndex, bool alsoCheckForNullInternalCells = false)
    {
        if (xIndex < 0 || yIndex < 0 || xIndex >= m_widthInCells || yIndex >= m_heightInCells) return false;
        // The range check above has to come first, because OverNullCell indexes the array
        // directly.
        return !alsoCheckForNullInternalCells || (!OverNullCell(xIndex, yIndex) && !m_fogMap.FoggedAt(xIndex, yIndex));
    }

    public bool InBounds_WorldSpace(Vector2 world, bool alsoCheckForNullInternalCells = false)
    {
        var (x, y) = SquareAt(world);
        return InBounds(x, y, alsoCheckForNullInternalCells);
    }

    public bool InWideBounds_WorldSpace(Vector2 world) => m_boundsWideForOffGridObjects.Contains(world);

    public Component_FogArea? GetFogArea(FogGroupID fogId) => m_fogMap.FogAreas.GetValueOrDefault(fogId);

    void InitCellArray() => m_cells = [.. Enumerable.Range(0, m_widthInCells).Select(_ => new Cell?[m_heightInCells])];

    void SetAllCellDirectionalLinks()
    {
        foreach (var cell in AllCells) SetCellDirectionalLinks(cell);
    }

    /// <summary>For a cell that has come out of the fog.</summary>
    void SetCellDirectionalLinks_PlusNeighbors(Cell cell)
    {
        SetCellDirectionalLinks(cell);
        // Links run both ways: neighbours that were linked while this square was empty still hold
        // null towards it.
        foreach (var neighbor in cell.Neighbors) SetCellDirectionalLinks(neighbor);
    }

    void SetCellDirectionalLinks(Cell cell)
    {
        cell.m_left = GetCell(cell.XIndex - 1, cell.YIndex);
        cell.m_right = GetCell(cell.XIndex + 1, cell.YIndex);
        // Up is the larger y: the cell at (3, 4) has (3, 5) above it and (3, 3) below.
        cell.m_up = GetCell(cell.XIndex, cell.YIndex + 1);
        cell.m_down = GetCell(cell.XIndex, cell.YIndex - 1);
    }
}
