namespace Corvalis.Brambleton;

/// <summary>The next drag on the way to a merge.</summary>
/// <param name="Partners">How many of its kind touch it there, directly or through each other.</param>
public readonly record struct MergeMove(DrawnObject Thing, Vector2 To, int Partners)
{
    float Length => Vector2.Distance(Thing.Position2D, To);

    /// <param name="alike">All of one kind that could take part. Those that sleep stay where they are.</param>
    /// <param name="count">So many are to merge at once.</param>
    /// <returns>Null if there are too few of them, or no room.</returns>
    public static MergeMove? Find(IReadOnlyCollection<DrawnObject> alike, int count)
    {
        if (FindLast(alike, count) is { } last) return last;
        var movable = MovableOf(alike);
        if (alike.Count < count || movable.Length == 0) return null;
        if (!movable[0].RequiresCellPlacement) return movable.Length < count ? null : OfFlyers(movable, count);
        int asleep = count - alike.Count(static it => !it.Dead); // so many of those that sleep have to take part
        if (count > 3) return AroundGap(movable, alike, asleep);
        return Best(MovesOf(movable, alike), move => CountWaiting(move.Thing, Board.Instance.GetCell(move.To)!, asleep) > CountWaiting(move.Thing, move.Thing.m_metaCell!.Anchor, asleep))
            ?? (asleep > 0 ? null : Best(MovesToOpenGround(movable), static _ => true));
    }

    /// <summary>A move after which they merge; null if it takes more than one, or if they fly. Where there is no room beside them, one is put onto another.</summary>
    public static MergeMove? FindLast(IReadOnlyCollection<DrawnObject> alike, int count)
    {
        if (alike.Count < count || !alike.First().RequiresCellPlacement) return null;
        var movable = MovableOf(alike);
        if ((Best(MovesOf(movable, alike), Merges) ?? Best(MovesTo(alike.Select(static it => it.m_metaCell!.Anchor), movable), Merges)) is not { } last) return null;
        return Game.Place.RequiresOverlap ? last with { To = alike.Where(it => it != last.Thing).MinBy(it => Vector2.Distance(it.Position2D, last.To))!.Position2D } : last;

        bool Merges(MergeMove move) => move.Partners >= count - 1;
    }

    /// <summary>Whether somebody without a plan would find something to do: one of them comes closer to others. What comes of it shows later.</summary>
    public static bool CanBegin(IReadOnlyCollection<DrawnObject> alike)
    {
        var movable = MovableOf(alike);
        if (alike.Count < 3 || movable.Length == 0) return false;
        return movable[0].RequiresCellPlacement
            ? MovesOf(movable, alike).Any(static move => move.Partners > Math.Min(1, CountPartners(move.Thing, move.Thing.m_metaCell!.Anchor)))
            : movable.Length > 2;
    }

    static DrawnObject[] MovableOf(IReadOnlyCollection<DrawnObject> alike) => [.. alike.Where(static it => it && !it.Dead && it.Idle)];

    /// <summary>They gather around one that rests over free land: elsewhere, whoever is put down goes to work. Those who wait already have most weight.</summary>
    static MergeMove OfFlyers(DrawnObject[] flyers, int count)
    {
        const float Beside = 1.5f;

        var middle = flyers.OrderByDescending(it => flyers.Count(other => other is Monster { WaitsForOthers: true } && Vector2.Distance(it.Position2D, other.Position2D) < Beside))
            .ThenByDescending(static it => Board.Instance.GetCell(it.Position2D) is { } below && IsFree(below) && below.Neighbors.All(IsFree))
            .ThenByDescending(static it => it is Monster { MonsterState: MonsterStateID.Idle })
            .ThenBy(it => NearestTo(it).Take(count - 1).Sum(other => Vector2.Distance(other.Position2D, it.Position2D))).First();
        List<DrawnObject> linked = [middle];
        if (Board.Instance.GetCell(middle.Position2D) is { } cell) Link(cell, isFirst: true);
        return new(NearestTo(middle).FirstOrDefault(it => !linked.Contains(it), linked[^1]), middle.Position2D, 1);

        IEnumerable<DrawnObject> NearestTo(DrawnObject it) => flyers.Where(other => other != it).OrderBy(other => Vector2.Distance(other.Position2D, it.Position2D));

        void Link(Cell cell, bool isFirst)
        {
            int before = linked.Count;
            linked.AddRange(flyers.Where(it => cell.ContainsPoint(it.Position2D) && !linked.Contains(it)));
            if (isFirst || linked.Count > before)
                foreach (var beside in cell.Neighbors) Link(beside, isFirst: false);
        }
    }

    /// <summary>The shortest of those that bring most together.</summary>
    static MergeMove? Best(IEnumerable<MergeMove> moves, Predicate<MergeMove> leadsOn)
    {
        MergeMove? best = null;
        foreach (var move in moves)
            if ((best is not { } it || move.Partners > it.Partners || move.Partners == it.Partners && move.Length < it.Length) && leadsOn(move)) best = move;
        return best;
    }

    /// <summary>To each free cell beside one of their kind.</summary>
    static IEnumerable<MergeMove> MovesOf(DrawnObject[] movable, IReadOnlyCollection<DrawnObject> alike) =>
        MovesTo(alike.SelectMany(static it => it.m_metaCell!.Neighbors()).Distinct().Where(IsFree), movable);

    /// <summary>What is linked at a place is the same for all that come from elsewhere.</summary>
    static IEnumerable<MergeMove> MovesTo(IEnumerable<Cell> cells, DrawnObject[] movable)
    {
        if (movable.Length == 0) yield break;
        foreach (var cell in cells)
        {
            var linked = FindPartners(movable[0], cell, without: []);
            foreach (var thing in movable)
                if (cell.Occupant != thing) yield return new(thing, cell.Center, linked.Contains(thing) ? CountPartners(thing, cell) : linked.Count);
        }
    }

    /// <summary>Where something else stands around all of them, one goes first to where others find room beside it.</summary>
    static IEnumerable<MergeMove> MovesToOpenGround(DrawnObject[] movable)
    {
        foreach (var cell in Board.Instance.EmptyLivingCells)
            if (IsFree(cell) && cell.Neighbors.Count(IsFree) > 1)
                foreach (var thing in movable) yield return new(thing, cell.Center, 0);
    }

    /// <summary>How many wait together at a place, if the rest can join them there.</summary>
    static int CountWaiting(DrawnObject thing, Cell place, int asleep)
    {
        var partners = FindPartners(thing, place);
        bool hasRoom = partners.SelectMany(static it => it.m_metaCell!.Neighbors()).Concat(place.Neighbors).Any(cell => cell != place && IsFree(cell));
        return hasRoom && partners.Count(static it => it.Dead) >= asleep ? partners.Count : 0;
    }

    /// <summary>Three that touch merge at once. So four wait around an empty cell without touching each other, and the fifth comes between them.</summary>
    static MergeMove? AroundGap(DrawnObject[] movable, IReadOnlyCollection<DrawnObject> alike, int asleep)
    {
        var gap = Board.Instance.EmptyLivingCells
            .Where(cell => cell.Neighbors.Count() == 4 && cell.Neighbors.All(it => IsIn(it) || IsFree(it)) && cell.Neighbors.Count(static it => it.Dead) >= asleep)
            .OrderByDescending(cell => cell.Neighbors.Count(IsIn)).ThenBy(cell => movable.Sum(it => Vector2.Distance(it.Position2D, cell.Center))).FirstOrDefault();
        if (gap is null) return null;
        var moves =
            from thing in movable
            where !gap.Neighbors.Contains(thing.m_metaCell!.Anchor)
            from cell in gap.Neighbors
            where !cell.Occupied
            select new MergeMove(thing, cell.Center, -CountPartners(thing, cell));
        return Best(moves, static move => move.Partners > -2);

        bool IsIn(Cell cell) => cell.Occupant && alike.Contains(cell.Occupant!);
    }

    /// <summary>It is gone from where it stands, and links nobody there.</summary>
    internal static int CountPartners(DrawnObject thing, Cell cell) => FindPartners(thing, cell).Count;

    static IReadOnlyCollection<DrawnObject> FindPartners(DrawnObject thing, Cell cell) => FindPartners(thing, cell, without: [.. thing.m_metaCell!.Cells.SelectMany(static column => column)]);

    static IReadOnlyCollection<DrawnObject> FindPartners(DrawnObject thing, Cell cell, HashSet<Cell> without)
    {
        var partners = new List<DrawnObject>();
        foreach (var beside in cell.Neighbors) beside.RecursiveFindMatches_NoReservation(thing.Definition, partners, thing, without);
        return [.. partners.Distinct()];
    }

    internal static bool IsFree(Cell cell) => cell.EmptyAndAlive && !cell.Fogged && !cell.IsLockedKeyhole;
}
