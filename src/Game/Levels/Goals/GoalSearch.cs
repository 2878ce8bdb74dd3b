/*
 * Answers a player who asks where to find what a goal wants. Begin tries the places in a fixed
 * order: level panel, shop, book, board, land, suitcases, fog, and at last a tip in words. The
 * helpers return null for "no help here", which hands the goal on to the next place. On the board,
 * FindWay picks a GoalWay, and Lead marks its things, moves the camera and gives its next step to
 * GoalHand. Camera moves go through Turns.Ask, so they may run later than the call, when things
 * may have gone.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>Leads the player to what a goal is about: on the board, in the shop, or up the hill.</summary>
public static class GoalSearch
{
    /// <summary>
    /// NearEnough is a camera zoom; ArrowGap and RoomForWords are added to heights on the board.
    /// </summary>
    const float NearEnough = 4, SecondsUntilZoom = .5f, ZoomTime = .5f, ArrowGap = .35f, ArrowTime = 3, RoomForWords = 2.5f;

    public static bool IsAboutALevel(Goal goal) => goal.GoalType is CompleteLevel or CompleteChallengeLevel;

    public static bool IsAboutLand(Goal goal) => goal.GoalType is HealLandCell or HealAllLand;

    /// <summary>
    /// Category ANY passes too, since NONE alone stands for a goal without a category.
    /// </summary>
    public static bool CanFind(Goal goal) => goal.PrefabName != "" || IsAboutLand(goal) || goal.TargetCategory != CategoryID.NONE || IsAboutALevel(goal);

    /// <param name="isTask">Whether it is a newcomer's task: its picture names the egg.</param>
    public static void Begin(Goal goal, bool isTask)
    {
        GuideHand.Drop(HandOwner.Goal); // for another goal, perhaps
        // The first branch that fits ends the search, so the order decides. A goal for timed
        // chests is sought on the board by FindWay before the suitcases open, and the fog is asked
        // after both.
        if (IsAboutALevel(goal)) LevelManager.ShowLevelPanel(goal.GoalType == CompleteChallengeLevel ? LevelManager.OpenChallenge : null);
        else if (ShopPageFor(goal) is { } page) UIManager.Show(Doors.Shop, page);
        else if (KindInHouses(goal) is { } kind) UIManager.Show(Doors.Book, kind);
        else if (FindWay(goal, isTask ? goal.IconPrefabName : "") is { } way) Lead(goal, way);
        else if (IsAboutLand(goal)) ShowLand();
        else if (goal.TargetCategory == CategoryID.TimedChests) UIManager.Show(Doors.Suitcases, page: "");
        else if (FogOver(goal) is var fog && fog) fog.Point();
        else TellWhere(goal);
    }

    /// <summary>Small houses come from the shop, and larger ones are made of them. Those that stand already don't count.</summary>
    static string? ShopPageFor(Goal goal) => goal switch
    {
        { TargetCategory: CategoryID.CoinStorage } => Doors.Purses,
        { TargetCategory: CategoryID.MonsterHouse } => Doors.Tents,
        { GoalType: Create } when MatchObjectDefinition.GetDefinition(goal.PrefabName) is { } kind && kind.HasCategory(CategoryID.MonsterHouse) => HouseToBuy(kind),
        _ => null,
    };

    /// <returns>Null where enough smaller ones stand for it, or none is sold here.</returns>
    static string? HouseToBuy(MatchObjectDefinition kind)
    {
        if (Feature.FindOffer(kind) is not null) return kind.PrefabName;
        // Goes down the chain until a kind has an offer. If the third house has none and there is
        // no merge for three of the second, the second is tried, then the first in the same way.
        // At the chain's beginning, or where such a merge exists, null leaves the goal to the
        // later branches of Begin.
        return DiscoveryChain.GetPreNotNullBegin(kind) is { } smaller && GoalWay.ToMerge(3, it => it.Key == smaller) is null ? HouseToBuy(smaller) : null;
    }

    /// <summary>Those who rest in houses can't be dragged to the others, but merge from their book.</summary>
    static string? KindInHouses(Goal goal)
    {
        // Goals to create Dragons are left to FindWay, which looks for eggs. Without its button on
        // the HUD, the book is no way either.
        if (goal is not ({ GoalType: Create, TargetCategory: not CategoryID.Dragons } or { GoalType: Match }) || !CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.SceneObject.Active) return null;
        // CountFor asks for 3 of a kind, but for 5 where the place has OnlyFives and the kind is
        // of category Dragons: there, four alike are passed over.
        var enough = Monster.Monsters.Where(it => it.IsMergeableFromDragonBookUI() && LeadsTo(it.Definition)).GroupBy(static it => it.Definition).FirstOrDefault(static kind => kind.Count() >= GoalWay.CountFor(kind.Key, 3));
        // The book is second choice: a fitting merge on the board gives null here, and FindWay
        // shows that one.
        return enough is not null && GoalWay.ToMerge(3, kind => LeadsTo(kind.Key)) is null ? enough.Key.PrefabName : null;

        // A Match goal wants the kind that is merged, a Create goal the kind that comes of it.
        bool LeadsTo(MatchObjectDefinition kind) => goal.GoalType == Match ? IsWanted(goal, kind) : GoalWay.MadeOf(kind) is { } made && IsWanted(goal, made);
    }

    /// <summary>
    /// The first arm that fits is taken, so those with a category stand before the general ones of
    /// the same type. Within an arm, a later way is tried when the one before is null. The egg
    /// matters just for goals to create Dragons.
    /// </summary>
    static GoalWay? FindWay(Goal goal, string egg) => goal switch
    {
        { GoalType: HealLandCell or HealAllLand } => Board.Instance.DeadCells.Count > 0 ? GoalWay.ToWake() : null,
        { GoalType: Create, TargetCategory: CategoryID.Dragons } => GoalWay.ToHatch(egg) ?? GoalWay.ToReach(3, static kind => kind.Key.HasCategory(CategoryID.Eggs)),
        { GoalType: Create, TargetCategory: CategoryID.Lvl2Dragons } => GoalWay.ToMerge(3, kind => GoalWay.MadeOf(kind.Key) is { } made && IsWanted(goal, made)) ?? GoalWay.ToHatchMore(),
        { GoalType: Create } => GoalWay.ToMake(goal.PrefabName) ?? (MatchObjectDefinition.GetDefinition(goal.PrefabName) is { ChainPosition: > 1 } ? null : ToSee(goal)), // another one is no help
        { GoalType: Match, TargetCategory: CategoryID.ANY } => GoalWay.ToMergeAny(3),
        { GoalType: Match5Plus, TargetCategory: CategoryID.ANY } => GoalWay.ToMergeAny(5),
        { GoalType: Match } => GoalWay.ToMerge(3, kind => IsWanted(goal, kind.Key)) ?? GoalWay.ToOpen(kind => IsWanted(goal, kind)) ?? GoalWay.ToReach(3, kind => IsWanted(goal, kind.Key))
            ?? (goal.TargetCategory == CategoryID.Dragons ? GoalWay.ToHatchMore() : null), // one alone is no help
        { GoalType: HarvestFrom } => GoalWay.ToHarvest(goal.TargetCategory),
        { GoalType: Activate } => ToTap(goal),
        _ => ToSee(goal),
    };

    /// <summary>
    /// If what is found sleeps, GoalWay.ToTap turns this into a way to wake it.
    /// </summary>
    static GoalWay? ToTap(Goal goal) => GoalWay.ToTap(it => IsWanted(goal, it.Definition));

    static GoalWay? ToSee(Goal goal)
    {
        // False sorts before true, so things without loot of their own are preferred.
        var found = DrawnObject.GetAllDrawnObjects().Where(it => CanPointAt(it) && IsWanted(goal, it.Definition)).OrderBy(static it => it.HasCustomLoot).FirstOrDefault();
        if (!found) return null;
        // The step is worked out when it is asked for, and is null once the thing is gone or its
        // loot is taken. Things without such loot get no step, just the arrow.
        return found!.HasCustomLoot ? new([found], () => found && found.HasCustomLoot ? new GoalStep(found, Taps: 1) : null) : new([found]); // the bubble over it would hide an arrow
    }

    static void Lead(Goal goal, GoalWay way)
    {
        Point(way.Things, isAboutLand: IsAboutLand(goal), way.Sleeper);
        if (way.Next is { } next) GoalHand.Show(goal, next);
        foreach (var it in way.Things)
            if (it is Monster walker) walker.MeetAt(walker.Position2D);
        // Words holds a key for translation, not the text itself.
        if (way.Words != "") Toast.ShowTip(way.Words, type: TextTypeID.LocKey);
    }

    /// <summary>Where all land is awake that can be seen, the rest lies under the fog that goes next.</summary>
    static void ShowLand()
    {
        // Begin comes here after FindWay gave up: no cell is dead, or nothing on the board can
        // wake one.
        if (NearestLand() is { } cell)
        {
            PointAt(cell);
            if (Game.CurrentLevel is { Data.HasWinCondition: true }) Toast.ShowTip("UI/HomeTask/FindDaylight", type: TextTypeID.LocKey); // only there the wind helps
            return;
        }
        // Outside a home area no fog is pointed at, and the tip below has to do.
        var fog = Game.InAHomeArea ? Board.Instance.FindMinFirstFogAreaInAHomeArea() : null;
        if (fog) fog.Point();
        Toast.ShowTip("UI/HomeTask/FindLand", type: TextTypeID.LocKey);
    }

    /// <summary>The shop has eggs for whoever can pay, and each level brings some home.</summary>
    static void TellWhere(Goal goal)
    {
        if (goal is { GoalType: Create, TargetCategory: CategoryID.Dragons } && Game.IsAtHome)
        {
            // The price is asked for the eggs still missing, but for one at least: with 3 needed
            // and 2 there, for one; with 5 needed and 2 there, for three.
            if (CanBuyEggs)
            {
                UIManager.Show(Doors.Shop, Doors.Eggs);
                Toast.ShowTip(Game.Place.OnlyFives ? "Script/MysteryEgg_Five" : "Script/MysteryEgg_Three", type: TextTypeID.LocKey);
                return;
            }
            // This doesn't end the method: a tip follows, even when the panel opens.
            if (CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel.SceneObject.Active) LevelManager.ShowLevelPanel(null);
        }
        if (MadeFrom(goal) is var (made, smaller)) Toast.ShowTip(Terms.Say("UI/HomeTask/FindNew", made.Name, smaller.Name, GoalWay.CountFor(smaller, 3)));
        else if (goal is { GoalType: Create, TargetCategory: CategoryID.Dragons or CategoryID.Lvl2Dragons } || GoalWay.IsThere(kind => IsWanted(goal, kind)) || TermFor(goal) is not var (term, name)) Toast.ShowTip(Game.Place.WayToMore, type: TextTypeID.LocKey);
        else Toast.ShowTip(Terms.Say(term, name));
    }

    /// <summary>What is to be made, and of what. The player may have one already, which doesn't count.</summary>
    static (MatchObjectDefinition Made, MatchObjectDefinition Smaller)? MadeFrom(Goal goal) =>
        goal.GoalType == Create && MatchObjectDefinition.GetDefinition(goal.PrefabName) is { } made
        && DiscoveryChain.GetPreNotNullBegin(made) is { } smaller && GoalWay.MadeOf(smaller) == made ? (made, smaller) : null;

    /// <summary>What says where it comes from, and what it is; for many kinds the first of them stands. Null where that is no help.</summary>
    static (string Term, string Name)? TermFor(Goal goal)
    {
        // The goal's own prefab goes before its category, whose first kind merely stands in.
        if (Game.InDemonIsland || (MatchObjectDefinition.GetDefinition(goal.PrefabName) ?? goal.FirstOfCategory) is not { } kind) return null;
        // In a home area, a kind at position 1 gets FindFirst and one at position 2 FindTip. In a
        // level, position 2 gets FindSmaller, while position 1 gives null, and TellWhere falls
        // back on the place's general hint.
        bool hasSmaller = kind.ChainPosition > 1;
        if (Game.InAHomeArea) return (hasSmaller ? "UI/HomeTask/FindTip" : "UI/HomeTask/FindFirst", kind.Name);
        return hasSmaller ? ("UI/HomeTask/FindSmaller", kind.Name) : null;
    }

    /// <summary>One egg alone hatches nobody.</summary>
    static bool CanBuyEggs => CommonUISystem.Instance.mainPanel.UberShopButton.SceneObject.Active && MatchObjectDefinition.Definitions.Values.Any(static kind =>
        kind?.HasCategory(CategoryID.Eggs) == true && Feature.FindOffer(kind) is { Unlocked: true, IsSoldOut: false } offer
        && Currencies.CanAfford(offer.CurrencyType, offer.GetCurrentCost() * Math.Max(1, GoalWay.CountFor(kind, 3) - GoalWay.CountThere(it => it == kind))));

    /// <summary>
    /// Where the goal names a prefab, that alone decides, and the category isn't looked at.
    /// </summary>
    public static bool IsWanted(Goal goal, MatchObjectDefinition kind) => goal.PrefabName != "" ? kind.PrefabName == goal.PrefabName : kind.HasCategory(goal.TargetCategory);

    /// <summary>The island's fog that the player may lift without money, and through which he sees one shine. What costs no dew goes first.</summary>
    static Component_FogArea? FogOver(Goal goal)
    {
        var board = Board.Instance;
        // What lies under the fog is read from the map's Entities layer; squares with nothing on
        // them are passed over. After sorting by price, the first area with a wanted thing on one
        // of its squares is taken.
        return board.m_fogMap.FogAreas.Values
            .Where(static area => area.isIslandFog && area.IsThin && area.Offer is null or { IsForDew: true })
            .OrderBy(static area => area.Price)
            .FirstOrDefault(area => area.Fog.Exists(square =>
                board.m_mapData[MapTileLayerID.Entities, square.X, square.Y]?.Definition is { } kind && IsWanted(goal, kind)));
    }

    /// <summary>
    /// On the island, things that can't be dragged are good enough to point at.
    /// </summary>
    static bool CanPointAt(DrawnObject it) => it && !it.InFog && it.m_metaCell is not null && !it.Dead && (Game.InDemonIsland || it.IsInADraggableState());

    /// <summary>
    /// Nearest to the middle of the camera, so the view moves as little as it can.
    /// </summary>
    static Cell? NearestLand() =>
        Board.Instance.AllCells.Where(static cell => cell is { Dead: true, Fogged: false }).MinBy(static cell => Vector2.Distance(cell.Center, CameraManager.Instance.Position2D));

    /// <summary>Nothing has to sleep there.</summary>
    static void PointAt(Cell cell)
    {
        // Above a sleeper with a top of 1 the arrow stands 1.35 over the cell's centre, on an
        // empty cell .35.
        float top = cell.Occupant is var sleeper && sleeper ? sleeper.TopOverRoot : 0;
        var arrow = Templates.Find(PrefabDB.kPrefabName_BlueUseArrow)!.Copy(Board.InWorldUIRoot);
        arrow.Position = new(cell.Center + new Vector2(0, top + ArrowGap), 0);
        // This time runs from now, not from when the camera arrives.
        DelayInvoke.DelayDo(arrow.Destroy, ArrowTime);
        Turns.Ask(Moment.Free, () =>
        {
            CameraManager.Instance.SwoopTo(cell.Center);
            DelayInvoke.DelayDo(ComeNearer, SecondsUntilZoom);
        });
    }

    static void Point(IReadOnlyList<DrawnObject> found, bool isAboutLand, DrawnObject? sleeper)
    {
        // Needs at least one thing in the list; the first is the one the camera follows.
        var first = found[0];
        bool isNewOnIsland = Game.InDemonIsland && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1);
        // With a sleeper, it alone gets the arrow, but the camera below still takes in the whole
        // list, so that what wakes it is seen as well.
        foreach (var it in sleeper ? [sleeper!] : found)
            if (isNewOnIsland) it.AddTapArrowObstacle(liveTime: -1, arrowOffset: 0);
            else it.TryAddGoalFindArrow(noThoughDead: true);
        Turns.Ask(Moment.Free, () =>
        {
            // The turn may come late, and the thing may be gone by then; the list below is
            // filtered for the same reason.
            if (!first) return;
            if (isAboutLand)
            {
                ShowWithLand(first);
                return;
            }
            if (found.Count > 1)
            {
                // A point 2.5 above the sleeper is added to widen the view upwards: for one at
                // height 4, up to 6.5.
                CameraManager.Instance.SwoopToAll([.. found.Where(static it => it).Select(static it => it.Position2D), .. sleeper ? [sleeper!.Position2D + new Vector2(0, RoomForWords)] : Array.Empty<Vector2>()]);
                return;
            }
            CameraManager.Instance.SetFollowTarget(first, useGlide: true);
            DelayInvoke.DelayDo(ComeNearer, SecondsUntilZoom);
        });
    }

    /// <summary>What wakes land helps more if one sees what it is to wake.</summary>
    static void ShowWithLand(DrawnObject waker)
    {
        const int Cells = 6;
        // Takes fewer where fewer cells are dead; with none, the waker alone is shown.
        var near = Board.Instance.DeadCells.Select(static cell => cell.Center).OrderBy(place => Vector2.Distance(place, waker.Position2D)).Take(Cells);
        CameraManager.Instance.SwoopToAll([waker.Position2D, .. near]);
    }

    static void ComeNearer()
    {
        var camera = CameraManager.Instance;
        // Read when the delay is over, so the zoom starts from what the camera shows then.
        float from = camera.Zoom;
        // Goes nearer but never back: from 8 it passes 6 halfway and ends at 4, while a zoom of 3
        // stays as it is.
        if (from > NearEnough) Tween.Value(camera.SceneObject, "ComeNearer", ZoomTime, share => camera.Zoom = float.Lerp(from, NearEnough, share));
    }
}
