using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>What the hand shows in each of the first levels. The cells are those of their maps; a level and its B form share one.</remarks>
public static partial class GuidePlayManager
{
    const string Piece = "GaiaStatue_Broken_Root", Rooster = "GaiaStatue_Fixed_Root", Egg = "Dragon_Crimson_0", Tulip = "Vuzozuzazed_1";

    static Component_FingerMove? _finger;

    static IEnumerator<bool>? ScriptOf(int step) => step switch
    {
        GUIDE_LEVEL_START_1 or GUIDE_LEVEL_START_1B => PlayGuideLevelStart1(),
        GUIDE_LEVEL_START_2 or GUIDE_LEVEL_START_2B => PlayGuideLevelStart2(),
        GUIDE_LEVEL_START_3 or GUIDE_LEVEL_START_3B => PlayGuideLevelStart3(),
        _ => HomeScriptOf(step),
    };

    /// <summary>Two tulips wake the way; then the pieces of the rooster come together. Whoever has gone his own way is led back to the tulips first, for they bring the stars.</summary>
    static IEnumerator<bool> PlayGuideLevelStart1()
    {
        foreach (var (from, to) in new[] { ((2, 0), (2, 1)), ((2, 5), (2, 4)) })
            for (var move = Show(from, to); move.MoveNext();) yield return true;
        while (CountOf(Rooster) == 0)
        {
            if ((NextMerge(Tulip) ?? NextMerge(Piece) ?? NextPieceMove()) is var (piece, cell))
                for (var move = Show(piece, cell, isPatient: false); move.MoveNext();) yield return true;
            yield return true;
        }
    }

    /// <summary>What merges, merges again.</summary>
    static IEnumerator<bool> PlayGuideLevelStart2()
    {
        foreach (var (from, to) in new[] { ((3, 0), (3, 1)), ((1, 0), (1, 1)), ((5, 0), (5, 1)) })
            for (var move = Show(from, to); move.MoveNext();) yield return true;
    }

    /// <summary>Three eggs hatch a helper.</summary>
    static IEnumerator<bool> PlayGuideLevelStart3()
    {
        if (NextEggMove() is var (egg, cell))
            for (var move = Show(egg, cell, isPatient: false); move.MoveNext();) yield return true;
        while (CountOf("Dragon_Crimson_1_Root") == 0 && CountOf(Egg) > 0) yield return true;
    }

    static IEnumerator<bool> Show((int X, int Y) from, (int X, int Y) to)
    {
        var thing = Board.Instance.GetCell(from.X, from.Y)?.Occupant;
        return thing && Board.Instance.GetCell(to.X, to.Y) is { } cell ? Show(thing, cell) : Enumerable.Empty<bool>().GetEnumerator();
    }

    /// <summary>Shows the way of a thing to a cell, until it has gone there or anywhere else, has merged, or can't merge any more.</summary>
    /// <param name="isPatient">It doesn't stop after three times.</param>
    static IEnumerator<bool> Show(DrawnObject thing, Cell to, bool isPatient = true)
    {
        var start = CellOf(thing);
        bool isSeen = false;
        while (thing && HasPartners(thing) && (MasterObjectMover.Instance.State != ObjectMovementStateID.None || !thing.Idle || CellOf(thing) == start))
        {
            if (!_finger && !isSeen) _finger = GuideHand.Drag(HandOwner.FirstLevels, thing, to.Center, isPatient);
            isSeen |= _finger && _finger!.TimesEnd;
            if (isSeen) HideFinger();
            yield return true;
        }
        HideFinger();
        FinishSubStep();
    }

    static void HideFinger()
    {
        if (_finger) _finger.SceneObject.Destroy();
    }

    /// <summary>One that is awake goes where two others are beside it, asleep or not.</summary>
    static (DrawnObject Thing, Cell To)? NextMerge(string template)
    {
        return Standing(template).SelectMany(thing => Board.Instance.EmptyLivingCells.Where(cell => CountBeside(cell, thing) >= 2).Select(cell => (Thing: thing, To: cell)))
            .OrderBy(static it => Distance(CellOf(it.Thing), it.To)).Cast<(DrawnObject, Cell)?>().FirstOrDefault();

        int CountBeside(Cell cell, DrawnObject thing) => cell.Neighbors.Count(it => it.Occupied && it.Occupant != thing && it.Occupant!.GetPrefabName() == template);
    }

    /// <summary>One piece goes to the side of the next, then the last one to both.</summary>
    static (DrawnObject Piece, Cell To)? NextPieceMove()
    {
        if (Standing(Piece) is not [var first, var second, ..] pieces) return null;
        foreach (var last in pieces)
        {
            var alone = pieces.Find(it => it != last && !IsTwoCellGoCombine(CellOf(it), CellOf(last)));
            if (!alone) continue;
            var cell = GetMinDistanceCell(GetCellRoundCombineCellList(CellOf(last), isOccupy: true), CellOf(alone));
            return cell is null ? null : (alone, cell);
        }
        return null;
    }

    /// <summary>The shortest way for one of three to the side of the others.</summary>
    static (DrawnObject Egg, Cell To)? NextEggMove()
    {
        if (Standing(Egg) is not { Count: 3 } eggs) return null;
        return eggs.SelectMany(MovesOf).OrderBy(static it => Distance(CellOf(it.Egg), it.To)).Cast<(DrawnObject, Cell)?>().FirstOrDefault();

        IEnumerable<(DrawnObject Egg, Cell To)> MovesOf(DrawnObject egg)
        {
            var others = eggs.FindAll(it => it != egg).ConvertAll(CellOf);
            return GetTwoCellRoundCombineCellList(others[0], others[1]).Select(cell => (egg, cell));
        }
    }

    static bool HasPartners(DrawnObject thing) => DrawnObject.GetDefObject(thing.Definition.PrefabName) is { Count: >= 3 };

    static Cell CellOf(DrawnObject thing) => thing.m_metaCell?.Anchor ?? Board.Instance.GetCell(thing.Position2D)!;

    static List<DrawnObject> Available(string template) => Tools.GetDefAvailableObject(template, removeDead: true, removeInFog: true) ?? [];

    /// <summary>Without what drifts by or is in somebody's hand.</summary>
    static List<DrawnObject> Standing(string template) => Available(template).FindAll(static it => it.m_metaCell is not null);

    static int CountOf(string template) => Available(template).Count;

    /// <summary>The cells beside one that are awake: below, right, above, left.</summary>
    /// <param name="isOccupy">Only those where nothing stands.</param>
    static List<Cell> GetCellRoundCombineCellList(Cell cell, bool isOccupy) =>
        [.. new[] { (0, -1), (1, 0), (0, 1), (-1, 0) }
            .Select(way => Board.Instance.GetCell(cell.XIndex + way.Item1, cell.YIndex + way.Item2))
            .OfType<Cell>().Where(it => !it.Dead && !(isOccupy && it.Occupied))];

    static Cell? GetMinDistanceCell(IEnumerable<Cell> cells, Cell target) =>
        cells.MinBy(it => Distance(it, target));

    static int Distance(Cell cell1, Cell cell2) => Math.Abs(cell1.XIndex - cell2.XIndex) + Math.Abs(cell1.YIndex - cell2.YIndex);

    /// <summary>Whether what stands on them would merge, with a third between them if need be.</summary>
    static bool IsTwoCellGoCombine(Cell cell1, Cell cell2) =>
        Distance(cell1, cell2) == 1
        || GetCellRoundCombineCellList(cell1, isOccupy: false).Intersect(GetCellRoundCombineCellList(cell2, isOccupy: false)).Any();

    /// <summary>Where a third thing would merge with those on two cells.</summary>
    static IEnumerable<Cell> GetTwoCellRoundCombineCellList(Cell cell1, Cell cell2)
    {
        var (first, second) = (GetCellRoundCombineCellList(cell1, isOccupy: true), GetCellRoundCombineCellList(cell2, isOccupy: true));
        bool areNeighbors = Distance(cell1, cell2) == 1;
        return areNeighbors ? first.Union(second) : second.Intersect(first);
    }
}
