namespace Corvalis.Brambleton;

public sealed partial class MetaCell
{
    /// <summary>Ring distances that differ by less count as equal.</summary>
    const float k_separationToleranceToConsiderSameDistanceApart = .001f;

    /// <summary>Whether the blocks begin or end in the same row or column, or one begins or ends within the other's.</summary>
    public bool SharesXorYOverlap(MetaCell compareTo)
    {
        Cell from = Anchor, to = OppositeAnchor, otherFrom = compareTo.Anchor, otherTo = compareTo.OppositeAnchor;
        return Overlaps(from.XIndex, to.XIndex, otherFrom.XIndex, otherTo.XIndex)
            || Overlaps(from.YIndex, to.YIndex, otherFrom.YIndex, otherTo.YIndex);

        static bool Overlaps(int from, int to, int otherFrom, int otherTo) =>
            from == otherFrom || to == otherTo || (otherFrom < from && from < otherTo) || (otherFrom < to && to < otherTo);
    }

    /// <summary>How many rings of cells lie between the middles.</summary>
    public float GetCellSeparationInCellRings(MetaCell otherCell)
    {
        var distance = Vector2.Abs(Board.MapWorldToGrid(Center) - Board.MapWorldToGrid(otherCell.Center));
        return MathF.Max(distance.X, distance.Y);
    }

    public bool IsCloserToInCellRingCount(MetaCell otherCell, MetaCell compareTo) =>
        GetCellSeparationInCellRings(compareTo) + k_separationToleranceToConsiderSameDistanceApart
        < otherCell.GetCellSeparationInCellRings(compareTo);

    /// <summary>Says to which side an object is pushed.</summary>
    public bool OverlapsLeftwardOn(MetaCell? otherMetaCell) =>
        otherMetaCell is null
        || (m_xCellIndexLowerLeft, m_widthInCells) == (otherMetaCell.m_xCellIndexLowerLeft, otherMetaCell.m_widthInCells)
        || CellIndex_Right < otherMetaCell.CellIndex_Right;

    /// <summary>The nearest cell with an obstacle that holds the island's sleeping land.</summary>
    public Cell? GetNearNailCell()
    {
        var queue = new Queue<Cell>(Cells.SelectMany(static column => column));
        var seen = new HashSet<Cell>(queue);
        while (queue.TryDequeue(out var cell))
        {
            if (!cell.Dead && cell.IsDeadObstacle) return cell;
            foreach (var neighbor in cell.Neighbors)
                if (seen.Add(neighbor)) queue.Enqueue(neighbor);
        }
        return null;
    }
}
