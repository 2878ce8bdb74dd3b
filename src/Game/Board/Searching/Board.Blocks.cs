/*
 * Turns grid indices or a world point into a MetaCell and refuses blocks that leave the board or
 * cover a hole. GetMetaCell builds a block only after the bounds check and then the hole check
 * pass. GetMetaCell_CenteredOn works out a lower left corner, tries GetMetaCell there, and falls
 * back on the ring search of GetMetaCellNear.
 */
using static Corvalis.Brambleton.OOBErrorTypeID;

namespace Corvalis.Brambleton;

/// <summary>Blocks of cells by their place.</summary>
public sealed partial class Board
{
    /// <summary>
    /// True means the block can't be placed. The error type decides only what is logged, not the
    /// result: ShowIfAnyOOB reports all three failures, the other two Show values one each.
    /// </summary>
    public bool WouldMetaCellBeOutOfBounds_OrOverNullCell(
        int boardX, int boardY, int metaCellWidth, int metaCellHeight, OOBErrorTypeID errorType)
    {
        if (!InBounds(boardX, boardY))
        {
            if (errorType is ShowIfLowerLeftAnchorIsOOB or ShowIfAnyOOB)
                EngineLog.Error($"MetaCell would be out of bounds: [{boardX}, {boardY}]   :(");
            return true;
        }
        // With the near corner inside, the far one settles the whole rectangle. A block 3 wide at
        // x 4 ends on cell 6, hence the - 1.
        if (!InBounds(boardX + metaCellWidth - 1, boardY + metaCellHeight - 1))
        {
            if (errorType is ShowIfAnyOOB)
                EngineLog.Error(
                    $"MetaCell would extend over the edge of the board. Lower left of MetaCell cell: [{boardX}, {boardY}] " +
                    $"with dimensions {metaCellWidth} x {metaCellHeight}");
            return true;
        }
        return WouldMetaCellBeOverNullCell(boardX, boardY, metaCellWidth, metaCellHeight, errorType is ShowIfAnyOOB or ShowIfOverNullCell);
    }

    /// <returns>Null where the block doesn't lie on the board.</returns>
    public MetaCell? GetMetaCell(int boardX, int boardY, int width, int height, OOBErrorTypeID errorType = SuppressErrors) =>
        WouldMetaCellBeOutOfBounds_OrOverNullCell(boardX, boardY, width, height, errorType) ? null : new(boardX, boardY, width, height);

    /// <summary>The block whose middle is nearest to a point. At the edge of the board it moves inwards, over a hole to the nearest ground.</summary>
    public MetaCell? GetMetaCell_CenteredOn(Vector2 world, int metaWidth, int metaHeight, bool errorIfOverNullCell = false)
    {
        // A larger block would make the upper limit of a clamp below negative, and Math.Clamp
        // would throw.
        if (metaWidth > m_widthInCells || metaHeight > m_heightInCells) return null;

        var grid = MapWorldToGrid(world);
        // On a board 10 wide, a block 3 wide at grid x 9.6 gets corner 8, which is pulled back to
        // 7.
        int x = Math.Clamp(GetLowerLeftMetaCellCornerIndex(grid.X, metaWidth), 0, m_widthInCells - metaWidth);
        int y = Math.Clamp(GetLowerLeftMetaCellCornerIndex(grid.Y, metaHeight), 0, m_heightInCells - metaHeight);
        if (GetMetaCell(x, y, metaWidth, metaHeight) is { } block) return block;

        if (errorIfOverNullCell)
            EngineLog.Error($"Tried to get a centered MetaCell centered at ({world.X}, {world.Y}) but it was over a null cell.");
        // Searches in rings from the clamped corner, out to the board's edge. Dead and occupied
        // cells are allowed, so the result needn't be free.
        return GetMetaCellNear(
            MapGridToWorld(x + .5f, y + .5f), 1, 1, allowOverlapOfCenter: true, -1, metaWidth, metaHeight,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll,
            allowDeadCells: true, allowOccupiedCells: true, allowStickyCells: true);
    }

    public MetaCell? GetMetaCell_CenteredOn(Vector2 world, DrawnObject forObject, bool errorIfOverNullCell = false) =>
        GetMetaCell_CenteredOn(world, forObject.Definition.WidthInTiles, forObject.Definition.HeightInTiles, errorIfOverNullCell);

    public MetaCell? GetClosestMetaCellToScreenCenter() =>
        GetMetaCell_CenteredOn(CameraManager.Instance.Camera.ToWorld(Screen.Middle), 1, 1);

    /// <summary>A block of odd size has its middle in a cell, one of even size on a line between cells.</summary>
    public static int GetLowerLeftMetaCellCornerIndex(float metaCellCenterCoordinate, int dimensionSizeInCells)
    {
        if (dimensionSizeInCells % 2 == 1) return (int)MathF.Floor(metaCellCenterCoordinate) - dimensionSizeInCells / 2;
        // Rounds to the nearest grid line, a tie going down: size 2 at 4.7 gives 5 - 1 = 4, at 4.5
        // it gives 4 - 1 = 3.
        return (int)MathF.Ceiling(metaCellCenterCoordinate - .5f) - dimensionSizeInCells / 2;
    }

    bool WouldMetaCellBeOverNullCell(int boardX, int boardY, int metaCellWidth, int metaCellHeight, bool errorIfNull)
    {
        for (int x = boardX; x < boardX + metaCellWidth; x++)
            for (int y = boardY; y < boardY + metaCellHeight; y++)
            {
                if (!OverNullCell(x, y)) continue;
                // The search ends at the first hole, so a block logs one at most.
                if (errorIfNull) EngineLog.Error($"MetaCell would be over a null cell inside the board at: [{x}, {y}]   :(");
                return true;
            }
        return false;
    }
}
