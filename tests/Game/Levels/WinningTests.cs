namespace Corvalis.Brambleton.Tests;

/// <summary>Plays the authored levels as somebody does who merges whatever he can, without a plan.</summary>
public sealed class WinningTests : IDisposable
{
    const int MostDrags = 60;

    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-winning-").FullName;

    [Theory]
    [InlineData("Level_1_1")]
    [InlineData("Level_1_2")]
    [InlineData("Level_1_3")]
    [InlineData("Level_1_4")]
    [InlineData("Level_2_1")]
    [InlineData("Level_2_2")]
    [InlineData("Level_2_3")]
    public void ALevelHoldsAllThatWinsIt(string level)
    {
        using var run = new GameRun(_folder);
        Globals.s_randomNumberGenerator = new(7);
        Assert.True(Game.Open(level));
        run.Step(60);
        for (int drags = 0; Game.CurrentLevel!.State == LevelStateID.Playing; drags++)
        {
            Assert.InRange(drags, 0, MostDrags);
            var (thing, goal) = FindKey() ?? FindMerge(most: true) ?? FindMerge(most: false) ?? throw new InvalidOperationException($"{level} has nothing left to merge.");
            Drag(run, thing, goal);
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    static IEnumerable<DrawnObject> Movable => Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct();

    static (DrawnObject, Cell)? FindKey() => (
        from hole in Board.Instance.AllCells.Where(static cell => cell.IsLockedKeyhole)
        from thing in Movable.Where(thing => CloudDungeon.FitsKeyhole(thing, hole))
        select ((DrawnObject, Cell)?)(thing, hole)).FirstOrDefault();

    /// <param name="most">Whether three or more would merge; else it only has to come closer to one of its kind.</param>
    static (DrawnObject, Cell)? FindMerge(bool most) => (
        from thing in Movable
        let now = CountPartners(thing, thing.m_metaCell!.Anchor)
        from cell in Board.Instance.EmptyLivingCells.Where(static cell => !cell.IsLockedKeyhole)
        let partners = CountPartners(thing, cell)
        where most ? partners >= 2 : partners > now && DrawnObject.GetObjectCountOfType(thing.Definition) >= 3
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
        var to = camera.ToScreen(goal.Center) + grip - camera.ToScreen(thing.m_metaCell!.Anchor.Center);
        Input.Press(grip);
        Input.Move(to);
        run.Step(30);
        Input.Release(to);
        run.Step(240);
    }
}
