using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>What the player can do on the board for a goal.</summary>
/// <param name="Things">What it is done with comes first.</param>
/// <param name="Next">The next step; null where the things can only be looked at.</param>
/// <param name="Words">What he has to know besides; empty for nothing.</param>
/// <param name="Sleeper">What he is after, while it sleeps: only that is pointed at.</param>
sealed record GoalWay(IReadOnlyList<DrawnObject> Things, Func<GoalStep?>? Next = null, string Words = "", DrawnObject? Sleeper = null)
{
    const string Asleep = "UI/HomeTask/FindAsleep", Waking = "UI/HomeTask/FindWaking";

    /// <summary>All that can be seen, awake or asleep.</summary>
    static IEnumerable<DrawnObject> There => DrawnObject.GetAllDrawnObjects().Where(static it => it && !it.InFog && !it.IsDying && (it.m_metaCell is not null || !it.RequiresCellPlacement));

    /// <summary>Whether there is one of a kind, even if nothing can be done with it.</summary>
    public static bool IsThere(Func<MatchObjectDefinition, bool> isMeant) => There.Any(it => isMeant(it.Definition));

    public static int CountThere(Func<MatchObjectDefinition, bool> isMeant) => There.Count(it => isMeant(it.Definition));

    /// <summary>Things to tap. What sleeps has to be woken before.</summary>
    public static GoalWay? ToTap(Func<DrawnObject, bool> isMeant, int taps = 1)
    {
        DrawnObject[] found = [.. There.Where(isMeant).OrderBy(static it => it.Dead).ThenBy(static it => Vector2.Distance(it.Position2D, CameraManager.Instance.Position2D)).Take(1)];
        if (found is not [var first]) return null;
        if (!first.Dead) return new(found, () => first ? new GoalStep(first, taps) : null);
        return ToWake() is { } way ? way with { Things = [.. way.Things, first], Words = Waking, Sleeper = first } : new(found, Words: Asleep);
    }

    /// <summary>Daylight wakes land, and so does a merge on it. Plants give daylight, and some merges bring such plants.</summary>
    public static GoalWay? ToWake() =>
        Tap(static it => it.HasCategory(CategoryID.LifeOrbs))
        ?? ToMerge(3, static kind => kind.Any(static it => it.Dead) && !Wins(kind.Key))
        ?? (ToHarvest(static it => it.HasCategory(CategoryID.LifeFlowers)) is { Next: not null } harvest ? harvest : ToMerge(3, static kind => BringsDaylight(kind.Key) && !Wins(kind.Key)));

    /// <summary>Whether daylight lies about or grows, or may come of a merge. The wind has time to see what comes of it.</summary>
    public static bool MayWake => There.Any(static it => !it.Dead && (it.HasCategory(CategoryID.LifeOrbs) || it.HasCategory(CategoryID.LifeFlowers)))
        || CanBeginToMerge(static kind => kind.Any(static it => it.Dead) || BringsDaylight(kind.Key));

    /// <summary>Whatever there is, but the level isn't won by it: that would end what the player is after.</summary>
    public static GoalWay? ToMergeAny(int count)
    {
        return ToMerge(count, IsMeant) ?? ToReach(count, IsMeant);

        bool IsMeant(IGrouping<MatchObjectDefinition, DrawnObject> kind) => !Wins(kind.Key) && CanGather(kind, count);
    }

    /// <summary>Whoever flies merges as soon as three meet, unless his kind waits for more.</summary>
    static bool CanGather(IGrouping<MatchObjectDefinition, DrawnObject> kind, int count) => count <= CountFor(kind.Key, 3) || kind.First().RequiresCellPlacement;

    static bool Wins(MatchObjectDefinition kind) => Game.CurrentLevel?.Data.IsWonByMerging(kind) == true;

    static bool BringsDaylight(MatchObjectDefinition kind) =>
        MadeOf(kind) is { } made && (made.HasCategory(CategoryID.LifeFlowers) || made.HasCategory(CategoryID.LifeOrbs));

    /// <summary>What three of a kind become.</summary>
    public static MatchObjectDefinition? MadeOf(MatchObjectDefinition kind) =>
        MatchObjectDefinition.GetDefinition(kind.MatchRecipe?.m_defaultOutput.m_outputPrefabName ?? "");

    /// <summary>Where none is awake that gives anything, one is made of smaller ones, or woken.</summary>
    public static GoalWay? ToHarvest(CategoryID plants)
    {
        if (plants is CategoryID.ANY) plants = CategoryID.LifeFlowers;
        return ToHarvest(it => it.HasCategory(plants))
            ?? ToMerge(3, kind => MadeOf(kind.Key) is { HarvestLoot: not null } made && made.HasCategory(plants) && !Wins(kind.Key))
            ?? ToTap(it => it.Dead && it.HasCategory(plants));
    }

    /// <summary>The largest gives most. Somebody has to pick it, and it rests between two picks.</summary>
    static GoalWay? ToHarvest(Func<DrawnObject, bool> isMeant)
    {
        var best = There.Where(it => !it.Dead && it.Definition.HarvestLoot is not null && isMeant(it))
            .OrderByDescending(static it => it.Harvest_IsAvailable(AutonomyLevelID.UserDirected)).ThenByDescending(static it => it.Definition.ChainPosition).FirstOrDefault();
        if (!best) return null;
        if (Monster.ActiveMonsters.Count == 0 && ToHatch("") is { } eggs) return eggs;
        return Monster.NumMonsters == 0 ? new([best], Words: "Script/Info_NoDragonsAvailable") : new([best], () => best ? new GoalStep(best, Taps: 2) : null);
    }

    /// <summary>So many of a kind that can be brought together. Those that need the fewest steps go first.</summary>
    public static GoalWay? ToMerge(int count, Func<IGrouping<MatchObjectDefinition, DrawnObject>, bool> isMeant)
    {
        List<DrawnObject>[] kinds = [.. Kinds.Where(isMeant).Select(static kind => kind.ToList())];
        if ((Best(MergeMove.FindLast) ?? Best(MergeMove.Find)) is not { } move) return null;
        var kind = move.Thing.Definition;
        int needed = CountFor(kind, count);
        return new([move.Thing, .. Alike().Where(it => it != move.Thing).OrderBy(it => Vector2.Distance(it.Position2D, move.To)).Take(needed - 1)],
            () => MergeMove.Find([.. Alike()], needed) is { } next ? new GoalStep(next.Thing, Taps: 0, next.To) : null);

        IEnumerable<DrawnObject> Alike() => There.Where(it => it.Definition == kind && TakesPart(it));

        MergeMove? Best(Func<IReadOnlyCollection<DrawnObject>, int, MergeMove?> find)
        {
            MergeMove? best = null;
            foreach (var alike in kinds)
                if (find(alike, CountFor(alike[0].Definition, count)) is { } found && (best is not { } it || found.Partners > it.Partners)) best = found;
            return best;
        }
    }

    /// <summary>There are enough of a kind, but some of them sleep too far from the others.</summary>
    public static GoalWay? ToReach(int count, Func<IGrouping<MatchObjectDefinition, DrawnObject>, bool> isMeant)
    {
        HashSet<MatchObjectDefinition> kinds = [.. Kinds.Where(isMeant).Where(kind => kind.Count() >= CountFor(kind.Key, count)).Select(static kind => kind.Key)];
        return ToTap(it => it.Dead && kinds.Contains(it.Definition));
    }

    /// <summary>Whether any can come closer to others of their kind, without a win.</summary>
    public static bool CanBeginToMerge(Func<IGrouping<MatchObjectDefinition, DrawnObject>, bool> isMeant) =>
        Kinds.Where(isMeant).Any(static kind => !Wins(kind.Key) && MergeMove.CanBegin([.. kind]));

    static IEnumerable<IGrouping<MatchObjectDefinition, DrawnObject>> Kinds => There.Where(TakesPart).GroupBy(static it => it.Definition);

    static bool TakesPart(DrawnObject it) => it.Definition.Matchable && !it.WasUnlockedWithGems && !it.Site && it is not Monster { TakesPart: false };

    /// <summary>A thing lies in another one, or comes of those before it in its chain. If there aren't enough of any, he sees from what they are picked, or those that are awake.</summary>
    public static GoalWay? ToMake(string prefabName)
    {
        if (ToOpen(kind => kind.PrefabName == prefabName) is { } tap) return tap;
        List<DrawnObject> few = [];
        HashSet<string> steps = [prefabName];
        for (var kind = MatchObjectDefinition.GetDefinition(prefabName); kind is not null;)
        {
            if (Game.Place.FindSite(kind) is var site && site) return new([site!]);
            kind = DiscoveryChain.GetPreNotNullBegin(kind);
            if (ToMerge(3, it => it.Key == kind) is { } way) return way;
            if (kind is not null) steps.Add(kind.PrefabName);
            if (few.Count == 0) few = [.. There.Where(it => it.Definition == kind && !it.Dead)];
        }
        if (ToOpen(kind => steps.Contains(kind.PrefabName)) is { } source) return source;
        if (ToHarvest(it => it.Definition.HarvestLoot!.GetAllLoots().Exists(steps.Contains)) is { } harvest)
            return harvest.Next is not { } pick ? harvest : harvest with { Next = () => (ToMerge(3, it => it.Key.PrefabName != prefabName && steps.Contains(it.Key.PrefabName))?.Next ?? pick)() };
        if (ToReach(3, it => it.Key.PrefabName != prefabName && steps.Contains(it.Key.PrefabName)) is { } sleeper) return sleeper;
        return few.Count > 0 ? new(few, Words: Game.Place.WayToMore) : null;
    }

    /// <summary>A boat or a parcel has some on board, or a nest gives nothing else.</summary>
    public static GoalWay? ToOpen(Func<MatchObjectDefinition, bool> isWanted)
    {
        return Tap(Holds);

        bool Holds(DrawnObject it)
        {
            if (it.m_lock) return false;
            if (it.ShipRoot) return it.ShipRoot!.Rewards.Any(IsWanted);
            if (it.HasCustomLoot) return it.CustomLootBundle.GetAllListPrefabNames().Exists(IsWanted);
            return it.Definition.TapBehavior?.CreateOnTap?.GetAllLoots() is { Count: > 0 } all && all.TrueForAll(IsWanted);
        }

        bool IsWanted(string name) => MatchObjectDefinition.GetDefinition(name) is { } kind && isWanted(kind);
    }

    /// <summary>Eggs of a kind hatch together; else a boat or a nest has some, or perhaps a suitcase that costs nothing.</summary>
    /// <param name="egg">Goes before all others.</param>
    public static GoalWay? ToHatch(string egg) =>
        Tap(it => it.ShipRoot && it.ShipRoot!.HasReward(egg))
        ?? ToMerge(3, it => it.Key.PrefabName == egg)
        ?? ToMerge(3, static it => it.Key.HasCategory(CategoryID.Eggs))
        ?? ToOpen(static kind => kind.HasCategory(CategoryID.Eggs))
        ?? Tap(static it => it.HasCategory(CategoryID.Nests))
        ?? Tap(static it => it.HasCategory(CategoryID.TreasureChests) && !it.m_lock);

    /// <summary>There aren't three bramblings alike yet.</summary>
    public static GoalWay? ToHatchMore() => ToHatch("") is { } way ? way with { Words = Game.Place.WayToMore } : null;

    static GoalWay? Tap(Func<DrawnObject, bool> isMeant) => ToTap(it => !it.Dead && isMeant(it));

    /// <summary>Bramblings and their eggs may wait for five.</summary>
    public static int CountFor(MatchObjectDefinition kind, int count) =>
        Game.Place.OnlyFives && (kind.HasCategory(CategoryID.Eggs) || kind.HasCategory(CategoryID.Dragons)) ? Math.Max(5, count) : count;
}
