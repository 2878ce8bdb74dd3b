/*
 * Gathers small objects by chain and sets each group down on cells near each other.
 * DrawnObjectAutoSort takes the board over, runs Sort in one step, rests, and gives the board
 * back. Sort has FindSortable build the groups, orders them, lifts all but the first of each
 * group, and then has LineUp place them one after another. What finds no place goes into a shared
 * list of leftovers and is dropped on a free cell at the end.
 */
namespace Corvalis.Brambleton;

/// <remarks>Tidies up: whatever belongs to one chain comes together, the finest first.</remarks>
public static partial class Globals
{
    const int FewestWithoutChain = 5;

    /// <summary>How many things lie about that he could put together.</summary>
    public static int CountSortable() => FindSortable().Sum(static group => group.Count);

    public static IEnumerator<Wait?> DrawnObjectAutoSort()
    {
        TakeOverBoard("UI/MergeAssist/Tips2");
        try
        {
            Sort();
            yield return null;
            yield return Wait.Seconds(SecondsToRest);
        }
        finally
        {
            // Also reached when Sort throws; otherwise the mask would stay open and the
            // autoSorting flag set.
            GiveBackBoard();
        }
    }

    static void Sort()
    {
        // The search must come before the flag below, because MayBeSorted asks whether a thing can
        // be selected.
        var groups = FindSortable();
        DrawnObject.autoSorting = true; // from now on, nothing can be picked
        foreach (var group in groups)
        {
            group.Sort(new CompareForChainOrder(false));
            // The followers of all groups give up their cells before any group is placed, so that
            // the placements can use that room. The first keeps its cell, as LineUp starts from
            // there.
            foreach (var follower in group.Skip(1)) follower.VacateMetaCell();
        }
        var leftovers = new List<DrawnObject>();
        foreach (var group in groups) LineUp(group, leftovers);
        foreach (var homeless in leftovers) MoveDropToFreeMetaCell(homeless, ObjectPlacementMoveTypeID.Jump, allowStickyCells: false);
    }

    /// <summary>Small things that can be moved, by chain. What has none needs some company to be worth it.</summary>
    static List<List<DrawnObject>> FindSortable()
    {
        var groups = new Dictionary<string, List<DrawnObject>>();
        foreach (var (kind, alike) in DrawnObject.DrawnObjectLists)
        {
            if (alike is not { Count: > 1 } || SortKeyOf(kind, alike.Count) is not { Length: > 0 } key) continue;
            if (!groups.TryGetValue(key, out var group)) groups[key] = group = [];
            group.AddRange(alike.Where(MayBeSorted));
        }
        return [.. groups.Values.Where(static group => group.Count > 1)];
    }

    /// <summary>
    /// The chain decides first, then the first category, then the kind itself; an empty key leaves
    /// the kind out. Without chain and category, 4 alike give an empty key and 5 give the prefab
    /// name.
    /// </summary>
    static string SortKeyOf(MatchObjectDefinition kind, int count)
    {
        bool isMeant = kind is { WidthInTiles: 1, HeightInTiles: 1, Draggable: true, Selectable: true, RequiresCellPlacement: true }
            && !kind.HasCategory(CategoryID.Dragons);
        if (!isMeant) return "";
        if (kind.m_locKey_Chain != "") return kind.m_locKey_Chain;
        if (kind.Categories.Count > 0) return $"{kind.Categories[0]}";
        return count >= FewestWithoutChain ? kind.PrefabName : "";
    }

    static bool MayBeSorted(DrawnObject it) =>
        it && it.Idle && it.m_metaCell is { Anchor: { IsKeyhole: false, IsSticky: false } } && it.IsInASelectableState(checkTutorial: false);

    /// <summary>The first stays, if there is room around it, or moves to where there may be. Each other is put beside the one before.</summary>
    static void LineUp(List<DrawnObject> group, List<DrawnObject> leftovers)
    {
        var first = group[0];
        var anchor = first.m_metaCell!;
        bool hasRoom = Board.Instance.GetMetaCellRing(
            anchor.Anchor, 1, 1, allowOverlapOfCenter: false, 1, 1, 1,
            allowOccupiedCells: false, allowDeadCells: false, allowStickyCells: false, allowKeyHole: false).Count > 0;
        // If there is no room around it and the cell found elsewhere doesn't fit, the first stays
        // where it is and the search still starts there.
        if (!hasRoom && Board.Instance.GetRandomLivingCell(preferEmpty: true) is { } elsewhere && new MetaCell(elsewhere) is var place && place.CanBeOccupiedBy(first))
            Send(first, place, anchor = place);

        var near = anchor.Center;
        foreach (var follower in group.Skip(1))
        {
            var free = Board.Instance.GetEmptyMetaCellNear(
                near, 1, 1, allowOverlapOfCenter: false, 2, 1, 1, CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.PreferAdjacent,
                allowDeadCells: false, allowStickyCells: false);
            if (free?.CanBeOccupiedBy(follower) != true)
            {
                // near stays as it was, so the next one searches around the last one that was
                // placed.
                leftovers.Add(follower);
                continue;
            }
            Send(follower, free, anchor);
            near = free.Center;
        }
    }

    static void Send(DrawnObject thing, MetaCell place, MetaCell anchor)
    {
        thing.OccupyMetaCell(place);
        thing.SetToAutoSortState(anchor);
        thing.WakeUp();
    }
}
