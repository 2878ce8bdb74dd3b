namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody who merges whatever he can, without a plan, and takes what the wind and his bramblings bring.</summary>
/// <param name="rest">For how many frames he watches what a drag has done.</param>
sealed class GreedyPlayer(GameRun run, int rest = 150)
{
    /// <summary>What was tried in vain, because somebody stood in front.</summary>
    readonly HashSet<(DrawnObject, Cell)> _tried = [];

    public static IEnumerable<DrawnObject> Movable => Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct();

    static DrawnObject? Daylight => Movable.FirstOrDefault(static thing => thing.IsLoot || thing.Definition.Categories.Contains(CategoryID.LifeOrbs));

    static DrawnObject? OnTheWind => DrawnObject.GetAllDrawnObjects().Find(Component_WindCarried.Has);

    /// <summary>Does the one thing that comes first, or waits a little. He may have touched a sign, and closes what that has opened.</summary>
    public void Move()
    {
        var panel = UIManager.GetLastShowingUI();
        if (panel) Wait(panel.GoBack);
        else if (TomeTip.AnyTutorialShowing) Wait(static () => CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true));
        else if (!TryMove()) Wait(_tried.Clear);
    }

    /// <param name="looksUp">Whether he sees what the wind carries by.</param>
    /// <returns>Whether there was anything to do.</returns>
    public bool TryMove(bool looksUp = true)
    {
        var (orb, item) = (Daylight, OnTheWind);
        if (FindKey() is var (key, hole)) Drag(key, hole);
        else if (orb) Wait(orb.Tapped);
        else if ((FindMerge(most: true) ?? FindMerge(most: false)) is var (thing, goal)) Merge(thing, goal);
        else if (looksUp && item) Touch(item);
        else return false;
        return true;
    }

    void Merge(DrawnObject thing, Cell goal)
    {
        int before = LevelUtils.levelStats.mergeCount;
        Drag(thing, goal);
        if (LevelUtils.levelStats.mergeCount == before) _tried.Add((thing, goal));
        else _tried.Clear();
    }

    static (DrawnObject, Cell)? FindKey() => (
        from hole in Board.Instance.AllCells.Where(static cell => cell.IsLockedKeyhole)
        from thing in Movable.Where(thing => CloudDungeon.FitsKeyhole(thing, hole))
        select ((DrawnObject, Cell)?)(thing, hole)).FirstOrDefault();

    /// <param name="most">Whether three or more would merge; else it only has to come closer to one of its kind.</param>
    (DrawnObject, Cell)? FindMerge(bool most) => (
        from thing in Movable.Where(static it => it.IsSoul || it.Definition.Matchable && !it.WasUnlockedWithGems && DrawnObject.GetObjectCountOfType(it.Definition) >= CountNeeded(it))
        let now = CountPartners(thing, thing.m_metaCell!.Anchor)
        from cell in Board.Instance.EmptyLivingCells.Where(cell => !cell.IsLockedKeyhole && (thing.IsSoul || LiesBeside(cell, thing.Definition)))
        let partners = CountPartners(thing, cell)
        where most ? partners >= CountNeeded(thing) - 1 : partners > now && !thing.IsSoul
        where !_tried.Contains((thing, cell))
        orderby partners descending
        select ((DrawnObject, Cell)?)(thing, cell)).FirstOrDefault();

    /// <summary>Eggs wait for five where the player wants that.</summary>
    static int CountNeeded(DrawnObject thing) => Game.InAHomeArea && MergeRules.OnlyFives && thing.HasCategory(CategoryID.Eggs) ? 5 : 3;

    /// <summary>A quick look, before anybody counts.</summary>
    static bool LiesBeside(Cell cell, MatchObjectDefinition kind) => cell.Neighbors.Any(beside => beside.Occupant && beside.Occupant.Definition == kind);

    static int CountPartners(DrawnObject thing, Cell cell)
    {
        var partners = new List<DrawnObject>();
        thing.CheckForMatchPartnersInCell(new(cell), partners);
        return partners.Distinct().Count(partner => partner != thing);
    }

    void Drag(DrawnObject thing, Cell goal) => Drag(thing, thing.m_metaCell!.Anchor.Center, goal.Center);

    /// <summary>Takes it along with the pointer, and lets it go somewhere else.</summary>
    public void Drag(DrawnObject thing, Vector2 from, Vector2 to)
    {
        LookAt(from, to);
        run.Step(1);
        var camera = CameraManager.Instance.Camera;
        var grip = Globals.GetGripOf(thing);
        Input.Press(grip);
        Input.Move(camera.ToScreen(to) + grip - camera.ToScreen(from));
        run.Step(30);
        Input.Release(Input.Pointer);
        run.Step(rest);
    }

    /// <summary>There are buttons all around, so the way has to lie in the middle.</summary>
    static void LookAt(Vector2 from, Vector2 to) =>
        (CameraManager.Instance.Position2D, CameraManager.Instance.Zoom) = ((from + to) / 2, Math.Max(5, 1.2f * Vector2.Distance(from, to)));

    void Touch(DrawnObject item)
    {
        LookAt(item.Position2D, item.Position2D);
        run.Step(1);
        var grip = Globals.GetGripOf(item);
        Input.Press(grip);
        run.Step(3);
        Input.Release(grip);
        run.Step(90);
    }

    void Wait(Action first)
    {
        first();
        run.Step(rest * 4 / 5);
    }
}
