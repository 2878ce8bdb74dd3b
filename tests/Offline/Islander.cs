namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody who never pays and keeps all beavers busy. He takes what the island gives, merges it, and clears the mist as soon as he can.</summary>
sealed class Islander(GameRun run)
{
    /// <summary>How fast the clock goes: he does something every three or four seconds, and waiting is over at once.</summary>
    const int Leisure = 4, Napping = 16;

    const int Rest = 20;

    readonly GreedyPlayer _hands = new(Rest, jumps: true);

    /// <summary>What needn't be tried again before something has changed.</summary>
    readonly HashSet<DrawnObject> _tried = [];

    readonly HashSet<(DrawnObject, DrawnObject)> _moved = [];

    static IEnumerable<DrawnObject> Things => Board.Instance.AllCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct()
        .Where(static thing => thing && !thing.Dead && !thing.InFog && !thing.Isolated);

    static IEnumerable<Component_FogArea> Mists => [.. Board.Instance.m_fogMap.FogAreas.Values];

    public void Live(float minutes)
    {
        for (double end = Clock.Time + minutes * 60; Clock.Time < end;)
        {
            double ahead = Clock.Time - Clock.RealTime;
            Clock.Scale = Leisure;
            var panel = UIManager.GetLastShowingUI();
            if (panel) Answer(panel);
            else if (!TakeFinds() && !Collect() && !ClearMist() && !Merge() && !Work()) Nap();
            Clock.Step(Clock.Time - Clock.RealTime - ahead); // beavers go by the clock on the wall
        }
    }

    void Answer(PopupUIBase panel)
    {
        if (panel is UIPanel_OpenChest) Finger.TryPress("Open");
        else panel.GoBack();
        run.Step(20);
    }

    bool TakeFinds() => TryTap(Things.FirstOrDefault(it => it.HasShowLoot && it.HasCustomLoot && !_tried.Contains(it)));

    /// <summary>Horns, tea, chests, sleeping beavers, and houses for a castle.</summary>
    bool Collect() => TryTap(Things.FirstOrDefault(it => !_tried.Contains(it) && !it.HasShowLoot && it.Definition.TapBehavior is not null));

    bool ClearMist()
    {
        var mist = Mists.FirstOrDefault(static it => it.IsBeClicked && !it.IsAnyPremiumType && !it.isHaveFogLock && it.m_fogGoal!.TimesToComplete <= Currencies.IslandPower);
        if (!mist) return false;
        mist.Tapped();
        run.Step(200);
        _tried.Clear();
        return true;
    }

    /// <summary>On the island, a thing has to be put on one of its kind, and that has to lie beside another.</summary>
    bool Merge()
    {
        foreach (var alike in Things.Where(static it => it.Definition.Matchable && it.IsCanDrag() && !it.HasShowLoot).GroupBy(static it => it.Definition).Where(static it => it.Count() >= 3))
            foreach (var thing in alike)
                foreach (var goal in alike.Where(it => it != thing && !_moved.Contains((thing, it))))
                {
                    _moved.Add((thing, goal));
                    var partners = new List<DrawnObject>();
                    thing.CheckForMatchPartnersInCell(goal.m_metaCell!, partners);
                    if (partners.Append(goal).Distinct().Count(it => it != thing) >= 2) return Drag(thing, goal.Position2D);
                    var beside = goal.m_metaCell!.Anchor.Neighbors.FirstOrDefault(static cell => cell.EmptyAndAlive);
                    if (beside is not null && !partners.Contains(thing) && !thing.m_metaCell!.Anchor.Neighbors.Any(cell => cell.Occupant == goal)) return Drag(thing, beside.Center);
                }
        return false;
    }

    bool Drag(DrawnObject thing, Vector2 goal)
    {
        int before = LevelUtils.levelStats.mergeCount;
        run.Do(_hands.Drag(thing, goal - thing.m_metaCell!.Center));
        if (LevelUtils.levelStats.mergeCount != before) _moved.Clear();
        return true;
    }

    /// <summary>Building costs no tea, and mines bring more than heaps. What the next castle needs lies in the newest region.</summary>
    bool Work()
    {
        if (Worker.GetIdleWorker() is null) return false;
        var place = Things.OfType<Workplace>().Where(it => !it.Job && !_tried.Contains(it) && !it.HasCustomLoot && it is not BuildObject { IsCollectComplete: false })
            .OrderBy(static it => it is CastleObject ? 0 : it is BuildObject ? 1 : it is MineObject ? 2 : 3)
            .ThenByDescending(static it => it.GetPrefabName(), StringComparer.Ordinal).FirstOrDefault();
        if (!place) return false;
        if (!run.Work(place)) _tried.Add(place);
        return true;
    }

    bool TryTap(DrawnObject? thing)
    {
        if (!thing) return false;
        thing.Tapped();
        run.Step(20);
        if (thing) _tried.Add(thing);
        return true;
    }

    void Nap()
    {
        _tried.Clear();
        _moved.Clear();
        Clock.Scale = Napping;
        run.Step(60);
    }
}
