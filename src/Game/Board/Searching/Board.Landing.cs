using static Corvalis.Brambleton.CellAdjacencySearchTypeID;
using static Corvalis.Brambleton.CellProximitySearchTypeID;

namespace Corvalis.Brambleton;

/// <summary>Where a thing lands: among the first places of a list that have room for it, and there as near as possible.</summary>
public sealed partial class Board
{
    /// <summary>For what comes out of something here, or belongs to a scene: a merge's result, a piece, a wheel on the beach.</summary>
    public MetaCell? GetRoomBeside(MatchObjectDefinition kind, Vector2 source) =>
        GetRoomAmong(kind, source, around => PlacesBeside(around).Concat(PlacesForPresents()));

    /// <summary>For what comes from elsewhere: a gift, a purchase, what a boat has brought.</summary>
    public MetaCell? GetRoomAtHand(MatchObjectDefinition kind, Vector2 near) => GetRoomAmong(kind, near, _ => PlacesForPresents());

    MetaCell? GetRoomAmong(MatchObjectDefinition kind, Vector2 near, Func<Cell, IEnumerable<HashSet<Cell>>> placesAround)
    {
        int width = kind.WidthInTiles, height = kind.HeightInTiles;
        if (GetMetaCell_CenteredOn(near, width, height) is not { Anchor: var around }) return null;
        foreach (var cells in placesAround(around))
            if (cells.Count > 0 && GetMetaCellNear(
                around.Center, 1, 1, allowOverlapOfCenter: true, -1, width, height,
                PreferCloser, AllowAll, allowDeadCells: false, allowOccupiedCells: false, allowStickyCells: true, cells) is { } room) return room;
        return null;
    }

    /// <summary>Its very place, and else a few steps aside on the same land, if possible where it is seen.</summary>
    static IEnumerable<HashSet<Cell>> PlacesBeside(Cell source)
    {
        const int StepsAside = 3;

        if (!IsAwake(source)) yield break;
        yield return [source];
        HashSet<Cell> near = [.. FindLand(source).Where(cell => Math.Max(Math.Abs(cell.XIndex - source.XIndex), Math.Abs(cell.YIndex - source.YIndex)) <= StepsAside)];
        yield return SeenOf(near);
        yield return near;
    }

    /// <summary>Where it is seen. At home, it also should be well away from the buttons, and a scrap of land amid sleep or fog comes last.</summary>
    IEnumerable<HashSet<Cell>> PlacesForPresents()
    {
        var seen = SeenOf(EmptyLivingCells);
        if (Game.InAHomeArea)
        {
            HashSet<Cell> wide = FindWideLand(), clear = [.. seen.Where(IsClear)];
            yield return [.. clear.Where(wide.Contains)];
            yield return [.. seen.Where(wide.Contains)];
            yield return wide;
            yield return clear;
        }
        yield return seen;
        yield return [.. EmptyLivingCells];

        static bool IsClear(Cell cell)
        {
            const float HeightOfThings = .8f; // a nest stands half behind the bars if only its foot is in sight
            return CameraManager.Instance.IsInSight(cell.Center) && CameraManager.Instance.IsInSight(cell.Center + new Vector2(0, HeightOfThings));
        }
    }

    /// <summary>Those cells on which a thing would be seen: not behind large things and boats or, at home, below the HUD.</summary>
    static HashSet<Cell> SeenOf(IEnumerable<Cell> among)
    {
        const float HeightOfSmallThings = .3f;

        List<Cell> cells = [.. among];
        if (Game.InAHomeArea) cells.RemoveAll(static cell => !CameraManager.Instance.IsUncovered(cell.Center));
        cells.RemoveAll(static cell => GoodsShipManager.HasShipOver(cell.Center + new Vector2(0, HeightOfSmallThings)));
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            if (!thing || thing.m_metaCell is not { m_heightInCells: > 1 }) continue;
            var shape = thing.SceneObject.Get<Collider>()!;
            var bounds = shape.Bounds;
            cells.RemoveAll(cell => cell.Center + new Vector2(0, HeightOfSmallThings) is var place && bounds.Contains(place) && shape.IsSeenAt(place));
        }
        return [.. cells];
    }

    /// <summary>The cells that are awake and hang together with enough others to play there.</summary>
    HashSet<Cell> FindWideLand()
    {
        const int LargestScrap = 8;

        HashSet<Cell> left = [.. LivingCells], wide = [];
        while (left.Count > 0)
        {
            var land = FindLand(left.First());
            left.ExceptWith(land);
            if (land.Count > LargestScrap) wide.UnionWith(land);
        }
        return wide;
    }

    /// <summary>The cells that are awake and hang together with one that is.</summary>
    static HashSet<Cell> FindLand(Cell start)
    {
        HashSet<Cell> land = [start];
        List<Cell> edge = [start];
        for (int i = 0; i < edge.Count; i++) edge.AddRange(edge[i].Neighbors.Where(cell => IsAwake(cell) && land.Add(cell)));
        return land;
    }

    static bool IsAwake(Cell cell) => cell is { Dead: false, Fogged: false };
}
