namespace Corvalis.Brambleton;

/// <summary>Leads the player to what a goal is about: on the board, in the shop, or up the hill.</summary>
public static class GoalSearch
{
    const float NearEnough = 4, SecondsUntilZoom = .5f, ZoomTime = .5f, ArrowGap = .35f, ArrowTime = 3;

    public static bool IsAboutALevel(Goal goal) => goal.GoalType is GameActionTypeID.CompleteLevel or GameActionTypeID.CompleteChallengeLevel;

    static bool IsAboutLand(Goal goal) => goal.GoalType is GameActionTypeID.HealLandCell or GameActionTypeID.HealAllLand;

    static bool IsAboutHatching(Goal goal) => goal is { GoalType: GameActionTypeID.Create, TargetCategory: CategoryID.Dragons };

    static bool IsAboutMerges(Goal goal) => goal is { GoalType: GameActionTypeID.Match or GameActionTypeID.Match5Plus, TargetCategory: CategoryID.ANY };

    public static bool CanFind(Goal goal) => goal.PrefabName != "" || IsAboutLand(goal) || goal.TargetCategory != CategoryID.NONE || IsAboutALevel(goal);

    /// <param name="isTask">Whether it is a newcomer's task: for those, sleeping things count, too.</param>
    public static void Begin(Goal goal, bool isTask)
    {
        if (IsAboutALevel(goal)) LevelManager.ShowLevelPanel(null);
        else if (goal.TargetCategory == CategoryID.CoinStorage) UIManager.Show(Doors.Shop, Doors.Purses);
        else if (goal.TargetCategory == CategoryID.MonsterHouse || IsAboutANewTent(goal)) UIManager.Show(Doors.Shop, Doors.Tents);
        else if (IsAboutLand(goal) && NearestLand() is { } cell) PointAt(cell);
        else if (Find(goal, isTask) is [var first, ..] found) Point(first, found);
        else if (FogOver(goal) is var fog && fog) fog.Point();
        else Toast.ShowTip(IsAboutMerges(goal) ? "UI/HomeTask/FindAlike" : "UI/HomeTask/FindTip", type: TextTypeID.LocKey);
    }

    /// <summary>The first house of all comes from the shop. Those that stand already don't count.</summary>
    static bool IsAboutANewTent(Goal goal) => goal.GoalType == GameActionTypeID.Create
        && MatchObjectDefinition.GetDefinition(goal.PrefabName) is { ChainPosition: 1 } kind && kind.HasCategory(CategoryID.MonsterHouse);

    /// <summary>One thing is enough, but all eggs are shown from which somebody could hatch, those in parcels, too.</summary>
    static List<DrawnObject> Find(Goal goal, bool isTask)
    {
        bool isHatching = IsAboutHatching(goal);
        var there = DrawnObject.GetAllDrawnObjects().Where(it => CanPointAt(it, isTask || isHatching)).OrderBy(static it => it.Dead);
        if (isHatching) return there.Where(it => Holds(it, goal.IconPrefabName)).ToList() is { Count: > 0 } wanted && isTask ? wanted : MostEggs(there);
        if (goal is { GoalType: GameActionTypeID.HarvestFrom, TargetCategory: CategoryID.ANY })
            return [.. BestFlowers(there)];
        if (IsAboutMerges(goal)) return Alike(there, goal.GoalType == GameActionTypeID.Match ? 3 : 5);
        var found = there.FirstOrDefault(it => IsWanted(goal, it.Definition));
        return found ? [found] : Smaller(goal, there);
    }

    static bool IsWanted(Goal goal, MatchObjectDefinition kind) => goal.PrefabName != "" ? kind.PrefabName == goal.PrefabName : kind.HasCategory(goal.TargetCategory);

    /// <summary>Fog that the player may lift without money, and through which he sees one shine. What costs no dew goes first.</summary>
    static Component_FogArea? FogOver(Goal goal)
    {
        var board = Board.Instance;
        return board.m_fogMap.FogAreas.Values
            .Where(static area => area.IsThin && area.Offer is null or { IsForDew: true })
            .OrderBy(static area => area.Price)
            .FirstOrDefault(area => area.Fog.Exists(square =>
                board.m_mapData[MapTileLayerID.Entities, square.X, square.Y]?.Definition is { } kind && IsWanted(goal, kind)));
    }

    /// <summary>Those of the kind of which there are most, for they hatch together; else a nest has some, or perhaps a suitcase that costs nothing.</summary>
    static List<DrawnObject> MostEggs(IEnumerable<DrawnObject> there) =>
        there.Where(static it => it.HasCategory(CategoryID.Eggs)).GroupBy(static it => it.Definition).MaxBy(static kind => kind.Count())?.ToList()
        ?? [.. there.Where(static it => it.HasCategory(CategoryID.Nests) || it.HasCategory(CategoryID.TreasureChests) && !it.m_lock).OrderByDescending(static it => it.HasCategory(CategoryID.Nests)).Take(1)];

    /// <summary>What isn't there yet comes of those before it in its chain.</summary>
    static List<DrawnObject> Smaller(Goal goal, IEnumerable<DrawnObject> there)
    {
        for (var kind = MatchObjectDefinition.GetDefinition(goal.PrefabName); kind is not null; kind = DiscoveryChain.GetPreNotNullBegin(kind))
            if (there.Where(it => it.Definition == kind).ToList() is { Count: > 0 } found) return found;
        return [];
    }

    /// <summary>It gives the most daylight, and daylight wakes land.</summary>
    static IEnumerable<DrawnObject> BestFlowers(IEnumerable<DrawnObject> there) =>
        there.Where(static it => it.HasCategory(CategoryID.LifeFlowers)).OrderByDescending(static it => it.Definition.ChainPosition).Take(1);

    /// <summary>So many of a kind that would merge.</summary>
    static List<DrawnObject> Alike(IEnumerable<DrawnObject> there, int count) =>
        there.Where(static it => it.Definition.Matchable).GroupBy(static it => it.Definition).FirstOrDefault(kind => kind.Count() >= count)?.Take(count).ToList() ?? [];

    static bool Holds(DrawnObject it, string egg) => it.Definition.PrefabName == egg || it.ShipRoot && it.ShipRoot!.HasReward(egg);

    static bool CanPointAt(DrawnObject it, bool isTask) =>
        it && !it.InFog && it.m_metaCell is not null && (isTask || !it.Dead && (Game.InDemonIsland || it.IsInADraggableState()));

    static Cell? NearestLand() =>
        Board.Instance.AllCells.Where(static cell => cell is { Dead: true, Fogged: false }).MinBy(static cell => Vector2.Distance(cell.Center, CameraManager.Instance.Position2D));

    /// <summary>Nothing has to sleep there.</summary>
    static void PointAt(Cell cell)
    {
        float top = cell.Occupant is var sleeper && sleeper ? sleeper.TopOverRoot : 0;
        var arrow = Templates.Find(PrefabDB.kPrefabName_BlueUseArrow)!.Copy(Board.InWorldUIRoot);
        arrow.Position = new(cell.Center + new Vector2(0, top + ArrowGap), 0);
        DelayInvoke.DelayDo(arrow.Destroy, ArrowTime);
        Game.WhenNothingShows(() =>
        {
            CameraManager.Instance.SwoopTo(cell.Center);
            DelayInvoke.DelayDo(ComeNearer, SecondsUntilZoom);
        });
    }

    static void Point(DrawnObject first, List<DrawnObject> found)
    {
        bool isNewOnIsland = Game.InDemonIsland && UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1);
        foreach (var it in found)
            if (isNewOnIsland) it.AddTapArrowObstacle(liveTime: -1, arrowOffset: 0);
            else it.TryAddGoalFindArrow(noThoughDead: true);
        Game.WhenNothingShows(() =>
        {
            if (!first) return;
            CameraManager.Instance.SetFollowTarget(first, useGlide: true);
            DelayInvoke.DelayDo(ComeNearer, SecondsUntilZoom);
        });
    }

    static void ComeNearer()
    {
        var camera = CameraManager.Instance;
        float from = camera.Zoom;
        if (from > NearEnough) Tween.Value(camera.SceneObject, "ComeNearer", ZoomTime, share => camera.Zoom = float.Lerp(from, NearEnough, share));
    }
}
