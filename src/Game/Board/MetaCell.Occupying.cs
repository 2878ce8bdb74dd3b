/*
 * Treats a block of cells as one place for an object: asks whether it may stand there, puts it in
 * and takes it out. The questions go to each cell through Exists, so one unsuitable cell rules out
 * the block. An object must have exactly the block's size, which VerifySizesMatch checks before
 * anything is placed. Occupants and overlap occupants are kept apart, and both are stored in the
 * cells, so that blocks which share a cell see the same state.
 */
namespace Corvalis.Brambleton;

public sealed partial class MetaCell
{
    public bool Contains(Cell cell) => Exists(it => it == cell);

    public bool Occupied => Exists(static cell => cell.Occupied);

    /// <summary>Whether any of its cells sleeps.</summary>
    public bool Dead => Exists(static cell => cell.Dead);

    public bool Alive => !Dead;

    public bool DeadOrFog => Exists(static cell => cell.Dead || cell.Fogged);

    /// <summary>How deep the land sleeps; awake cells count, but a block with any sleeping cell has at least 1.</summary>
    public int GetAverageDeathLevel()
    {
        int sum = 0;
        foreach (var column in Cells)
            foreach (var cell in column)
                sum += cell.DeadLevel;
        // The division drops the remainder: levels 5, 4, 0, 0 give 9 / 4 = 2, while a single 3
        // among four cells gives 0 and is raised to 1.
        return sum == 0 ? 0 : Math.Max(1, sum / Area);
    }

    /// <summary>What a search for room asks of each cell. Fog and locked keyholes never count as room.</summary>
    public bool MeetsRequirements(bool allowedToHaveOccupiedCells, bool allowedToHaveDeadCells, bool allowStickyCells, bool allowKeyHole) =>
        !Exists(cell =>
            cell.Fogged || cell.IsLockedKeyhole
            || (cell.Occupied && !allowedToHaveOccupiedCells) || (cell.Dead && !allowedToHaveDeadCells)
            || (cell.IsSticky && !allowStickyCells) || (cell.IsKeyhole && !allowKeyHole));

    /// <summary>
    /// A wrong size answers false and also logs an error, so ask with a block cut to the object's
    /// measure.
    /// </summary>
    public bool CanBeOccupiedBy(DrawnObject potentialOccupant) =>
        VerifySizesMatch(potentialOccupant) && !Exists(cell => !cell.CanBeOccupiedBy(potentialOccupant));

    public bool CanBeOverlapOccupiedBy(DrawnObject potentialOverlapOccupant) =>
        VerifySizesMatch(potentialOverlapOccupant) && !Exists(cell => !cell.CanBeOverlapOccupiedBy(potentialOverlapOccupant));

    /// <summary>
    /// In a crowded place it isn't enough that the cells agree: each occupant other than the pusher
    /// must also have somewhere to go. That search comes last, since it is needed only if size and
    /// cells have passed.
    /// </summary>
    public bool OccupantsCanBePushedOutAndOccupiedBy(DrawnObject pusher) =>
        VerifySizesMatch(pusher) && !Exists(cell => !cell.OccupantsCanBePushedOutAndOccupiedBy(pusher))
        && (!Game.Place.IsCrowded || GetOccupants().TrueForAll(occupant => occupant == pusher || HasSomewhereToGo(occupant)));

    /// <summary>Each object once that stands on one of its cells.</summary>
    public List<DrawnObject> GetOccupants() =>
        [.. Cells.SelectMany(static column => column).Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct()];

    /// <summary>
    /// An empty cell counts as not occupied by it, so a single gap gives false.
    /// </summary>
    public bool IsFullyOccupiedBy(DrawnObject obj) => !Exists(cell => cell.Occupant != obj);

    /// <summary>
    /// Asking one cell is enough for an object placed by SetOverlapOccupant, which writes it into
    /// the whole block.
    /// </summary>
    public bool IsOverlapObject(DrawnObject obj) => Anchor.OverlapOccupant == obj;

    public void SetOccupant(DrawnObject newOccupant)
    {
        // Refused before the first cell is touched, so a block is never left half filled by a
        // wrong size.
        if (!VerifySizesMatch(newOccupant)) return;
        foreach (var column in Cells)
            foreach (var cell in column) cell.SetOccupant(newOccupant);
    }

    public void SetOverlapOccupant(DrawnObject newOverlapOccupant)
    {
        if (!VerifySizesMatch(newOverlapOccupant)) return;
        foreach (var column in Cells)
            foreach (var cell in column) cell.SetOverlapOccupant(newOverlapOccupant);
    }

    public void Vacate(DrawnObject obj)
    {
        // Here a mismatch is only logged, and the cells are cleared all the same; otherwise the
        // object would stay behind in them.
        VerifySizesMatch(obj);
        foreach (var column in Cells)
            foreach (var cell in column) Vacate(cell, obj);
    }

    /// <summary>Marks the cells that are in the way of an object.</summary>
    public void HighlightRed_AnyObstructingCells(DrawnObject potentialOccupant)
    {
        // Each cell is asked by itself, without the size check, so that the ones in the way can be
        // told from the rest.
        foreach (var column in Cells)
            foreach (var cell in column)
                if (!cell.CanBeOccupiedBy(potentialOccupant)) cell.HighlightRed();
    }

    public void UnhighlightAnyRedCells()
    {
        foreach (var column in Cells)
            foreach (var cell in column) cell.Unhighlight();
    }

    /// <summary>On the island, what finds no free block takes the pusher's place, if it fits there.</summary>
    bool HasSomewhereToGo(DrawnObject pushed)
    {
        int width = pushed.Definition.WidthInTiles, height = pushed.Definition.HeightInTiles;
        var free = Board.Instance.GetEmptyMetaCellNear(
            this, allowOverlapOfCenter: true, -1, width, height,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.PreferAdjacent, allowDeadCells: false, allowStickyCells: true);
        if (free is not null) return true;
        // This block has the pusher's size, so it stands for the place the pusher leaves. For a
        // block of 2 by 2, a pushed 1 by 1 fits and may go there, but another 2 by 2 may not. Two
        // of 1 by 1 may change places, as the area is 1.
        bool isSmaller = m_widthInCells < width || m_heightInCells < height, isAlike = (m_widthInCells, m_heightInCells) == (width, height);
        return !isSmaller && (!isAlike || Area == 1);
    }

    /// <summary>An object that was destroyed in this frame still leaves its cells.</summary>
    static void Vacate(Cell cell, DrawnObject obj)
    {
        // The occupant is looked at first, and one call clears at most one of the two roles in a
        // cell. If the object holds neither, the cell is left as it is and the error names what
        // stands there.
        if (obj.Equals(cell.Occupant)) cell.ClearOccupant();
        else if (obj.Equals(cell.OverlapOccupant)) cell.ClearOverlapOccupant();
        else
            EngineLog.Error(
                $"{obj.Name} is trying to vacate a MetaCell, but it's not there. Instead found a cell inside that contains: " +
                $"Occupant: {cell.Occupant} and Overlap Occupant: {cell.OverlapOccupant}");
    }

    bool VerifySizesMatch(DrawnObject obj)
    {
        int width = obj.Definition.WidthInTiles, height = obj.Definition.HeightInTiles;
        // Width and height are compared in order, so an object of 1 by 2 doesn't match a block of
        // 2 by 1.
        if ((width, height) == (m_widthInCells, m_heightInCells)) return true;
        EngineLog.Error(
            $"Size mismatch in MetaCell. Object size: [{width}, {height}] and MetaCell Size: [{m_widthInCells}, {m_heightInCells}]");
        return false;
    }
}
