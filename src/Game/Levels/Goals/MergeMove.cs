namespace Corvalis.Brambleton;

/// <summary>The next drag on the way to a merge.</summary>
/// <param name="Partners">How many of its kind touch it there, directly or through each other.</param>
public readonly record struct MergeMove(DrawnObject Thing, Vector2 To, int Partners)
{
    /// <param name="alike">All of one kind that could take part. Those that sleep stay where they are.</param>
    /// <param name="count">So many are to merge at once.</param>
    /// <returns>Null if there are too few of them, or no room.</returns>
    public static MergeMove? Find(IReadOnlyCollection<DrawnObject> alike, int count)
    {
        DrawnObject[] movable = [.. alike.Where(static it => it && !it.Dead && it.Idle)];
        if (alike.Count < count || movable.Length == 0) return null;
        if (!movable[0].RequiresCellPlacement) return movable.Length < count ? null : new(movable[1], movable[0].Position2D, 1);
        MergeMove[] moves = [.. movable.SelectMany(MovesOf)];
        if (First(moves.Where(move => move.Partners >= count - 1)) is { } last)
            return Game.Place.RequiresOverlap ? last with { To = alike.Where(it => it != last.Thing).MinBy(it => Vector2.Distance(it.Position2D, last.To))!.Position2D } : last;
        return count > 3 ? AroundGap(movable, alike) : First(moves.Where(static move => move.Partners > CountPartners(move.Thing, move.Thing.m_metaCell!.Anchor)));
    }

    /// <summary>The shortest of those that bring most together.</summary>
    static MergeMove? First(IEnumerable<MergeMove> moves) =>
        moves.OrderByDescending(static it => it.Partners).ThenBy(static it => it.Length).Cast<MergeMove?>().FirstOrDefault();

    float Length => Vector2.Distance(Thing.Position2D, To);

    static IEnumerable<MergeMove> MovesOf(DrawnObject thing) =>
        from cell in Board.Instance.EmptyLivingCells
        where !cell.IsLockedKeyhole && cell.Neighbors.Any(beside => beside.Occupant && beside.Occupant!.Definition == thing.Definition)
        select new MergeMove(thing, cell.Center, CountPartners(thing, cell));

    /// <summary>Three that touch merge at once. So four wait around an empty cell without touching each other, and the fifth comes between them.</summary>
    static MergeMove? AroundGap(DrawnObject[] movable, IReadOnlyCollection<DrawnObject> alike)
    {
        var gap = Board.Instance.EmptyLivingCells
            .Where(cell => cell.Neighbors.Count() == 4 && cell.Neighbors.All(it => IsIn(it) || !it.Dead && !it.Fogged && !it.Occupied && !it.IsLockedKeyhole))
            .OrderByDescending(cell => cell.Neighbors.Count(IsIn)).ThenBy(cell => movable.Sum(it => Vector2.Distance(it.Position2D, cell.Center))).FirstOrDefault();
        if (gap is null) return null;
        return First(
            from thing in movable
            where !gap.Neighbors.Contains(thing.m_metaCell!.Anchor)
            from cell in gap.Neighbors
            where !cell.Occupied
            let partners = CountPartners(thing, cell)
            where partners < 2
            select new MergeMove(thing, cell.Center, -partners));

        bool IsIn(Cell cell) => cell.Occupant && alike.Contains(cell.Occupant!);
    }

    /// <summary>It is gone from where it stands, and links nobody there.</summary>
    internal static int CountPartners(DrawnObject thing, Cell cell)
    {
        var partners = new List<DrawnObject>();
        new MetaCell(cell).FindAvailableMatchesFor_Recursive_NoReservation(thing.Definition, partners, thing, [.. thing.m_metaCell!.Cells.SelectMany(static column => column)]);
        return partners.Distinct().Count();
    }
}
