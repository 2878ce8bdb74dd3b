namespace Corvalis.Brambleton.Tests;

/// <summary>Plays the authored levels as somebody does who merges whatever he can, without a plan, and takes what the wind and his bramblings bring.</summary>
public sealed class WinningTests : IDisposable
{
    const int Games = 7, MostSeconds = 1800;

    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-winning-").FullName;

    /// <summary>What was tried in vain, because somebody stood in front.</summary>
    readonly HashSet<(DrawnObject, Cell)> _tried = [];

    /// <param name="merges">As many as the level is meant to take, give or take a quarter.</param>
    [Theory]
    [InlineData("Level_1_1", 3)]
    [InlineData("Level_1_2", 4)]
    [InlineData("Level_1_3", 6)]
    [InlineData("Level_1_4", 20)]
    [InlineData("Level_2_1", 19)]
    [InlineData("Level_2_2", 20)]
    [InlineData("Level_2_3", 27)]
    [InlineData("Level_2_4", 27)]
    public void ALevelIsWonWithoutAPlanInItsOwnTime(string level, int merges)
    {
        int[] counts = [.. Enumerable.Range(1, Games).Select(seed => Win(level, seed)).Order()];
        Assert.InRange(counts[Games / 2], merges * .75f, merges * 1.25f);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    static IEnumerable<DrawnObject> Movable => Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct();

    static DrawnObject? Daylight => Movable.FirstOrDefault(static thing => thing.IsLoot || thing.Definition.Categories.Contains(CategoryID.LifeOrbs));

    static DrawnObject? OnTheWind => DrawnObject.GetAllDrawnObjects().Find(Component_WindCarried.Has);

    /// <returns>How many merges it took.</returns>
    int Win(string level, int seed)
    {
        using var run = new GameRun(Directory.CreateDirectory(Path.Combine(_folder, $"{seed}")).FullName);
        Globals.s_randomNumberGenerator = new(seed);
        Assert.True(Game.Open(level));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        run.Step(60);
        _tried.Clear();
        long end = Clock.Frame + MostSeconds * Clock.Rate;
        while (Game.CurrentLevel!.State == LevelStateID.Playing)
        {
            Assert.True(Clock.Frame < end, $"{level} isn't won in half an hour.");
            Move(run);
        }
        return LevelUtils.levelStats.mergeCount;
    }

    void Move(GameRun run)
    {
        var (orb, item) = (Daylight, OnTheWind);
        if (FindKey() is var (key, hole)) Drag(run, key, hole);
        else if (orb) Wait(run, orb.Tapped);
        else if ((FindMerge(most: true) ?? FindMerge(most: false)) is var (thing, goal)) Merge(run, thing, goal);
        else if (item) Touch(run, item);
        else Wait(run, _tried.Clear);
    }

    void Merge(GameRun run, DrawnObject thing, Cell goal)
    {
        int before = LevelUtils.levelStats.mergeCount;
        Drag(run, thing, goal);
        if (LevelUtils.levelStats.mergeCount == before) _tried.Add((thing, goal));
        else _tried.Clear();
    }

    static (DrawnObject, Cell)? FindKey() => (
        from hole in Board.Instance.AllCells.Where(static cell => cell.IsLockedKeyhole)
        from thing in Movable.Where(thing => CloudDungeon.FitsKeyhole(thing, hole))
        select ((DrawnObject, Cell)?)(thing, hole)).FirstOrDefault();

    /// <param name="most">Whether three or more would merge; else it only has to come closer to one of its kind.</param>
    (DrawnObject, Cell)? FindMerge(bool most) => (
        from thing in Movable
        let now = CountPartners(thing, thing.m_metaCell!.Anchor)
        from cell in Board.Instance.EmptyLivingCells.Where(static cell => !cell.IsLockedKeyhole)
        let partners = CountPartners(thing, cell)
        where most ? partners >= 2 : partners > now && DrawnObject.GetObjectCountOfType(thing.Definition) >= 3
        where !_tried.Contains((thing, cell))
        orderby partners descending
        select ((DrawnObject, Cell)?)(thing, cell)).FirstOrDefault();

    static int CountPartners(DrawnObject thing, Cell cell)
    {
        var partners = new List<DrawnObject>();
        thing.CheckForMatchPartnersInCell(new(cell), partners);
        return partners.Distinct().Count(partner => partner != thing);
    }

    static void Drag(GameRun run, DrawnObject thing, Cell goal)
    {
        CameraManager.Instance.ShowBoard(Board.Instance);
        run.Step(1);
        var camera = CameraManager.Instance.Camera;
        var grip = Globals.GetGripOf(thing);
        Input.Press(grip);
        Input.Move(camera.ToScreen(goal.Center) + grip - camera.ToScreen(thing.m_metaCell!.Anchor.Center));
        run.Step(30);
        Input.Release(Input.Pointer);
        run.Step(150);
    }

    static void Touch(GameRun run, DrawnObject item)
    {
        var grip = Globals.GetGripOf(item);
        Input.Press(grip);
        run.Step(3);
        Input.Release(grip);
        run.Step(90);
    }

    static void Wait(GameRun run, Action first)
    {
        first();
        run.Step(120);
    }
}
