/*
 * Follows land as it falls asleep and wakes: by daylight, by sunbeams, by a direct call and by the
 * slow work of enemies. Each test draws a board as text, where ':' is sleeping land and a capital
 * letter is a thing on it, then acts on cells, steps the game and reads back levels, text or
 * points. The last row of the text is Y 0, so in a board of two rows the upper one is Y 1.
 */
namespace Corvalis.Brambleton.Tests;

public class SleepingLandTests
{
    /// <summary>
    /// The place must lie on the board that the test has drawn, because the callers use the cell
    /// without a check.
    /// </summary>
    static Cell CellAt(int x, int y) => Board.Instance.GetCell(x, y)!;

    /// <summary>Sleep takes 2 units of daylight at the first depth and 8 at the second.</summary>
    [Theory]
    [InlineData(1, new[] { 1f }, 1)]
    [InlineData(1, new[] { 1f, 1f }, 0)]
    [InlineData(2, new[] { 5f }, 1)]
    [InlineData(2, new[] { 6f }, 1)]
    [InlineData(2, new[] { 6f, 2f }, 0)]
    public void DaylightMakesSleepLighter(int deadLevel, float[] daylight, int levelAfterwards)
    {
        using var game = new HeadlessGame(".....\n.....");
        CellAt(1, 0).MakeDead(deadLevel);
        // Hits add up. At depth 1, 1 + 1 = 2 wakes the cell. At depth 2, 5 or 6 units leave it at
        // level 1, and 6 + 2 = 8 wake it.
        foreach (float strength in daylight) CellAt(1, 0).DeathComponent!.HitByLifeParticle(strength, 1);
        game.Step(60);
        Assert.Equal(levelAfterwards, CellAt(1, 0).DeadLevel);
    }

    /// <summary>Only what wakes everything wakes it, too, and then it doesn't say that nothing can.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LandWithEarplugsSaysSoAsLongAsItSleepsOn(bool wakesUp)
    {
        using var game = new HeadlessGame(".....\n.....");
        // Gives the immune depth its numbers before the cell is put into it.
        Component_FilledWithDeath.AddDeadLevel(DeadLevel.Immune, 99, 0, 0, 0);
        CellAt(1, 0).MakeDead(DeadLevel.Immune);
        var sleep = CellAt(1, 0).DeathComponent!;
        if (wakesUp) sleep.HitByInfiniteHeal();
        else sleep.HitByLifeParticle(1, 1);
        game.Step(2);
        Assert.Equal(wakesUp ? 0 : 1, Scenes.Components.OfType<FloatingText>().Count());
        game.Step(60);
        Assert.Equal(!wakesUp, CellAt(1, 0).Dead);
    }

    /// <summary>It would pass its target at just the speed and distance of an orbit.</summary>
    [Fact]
    public void NothingCirclesItsTargetForEver()
    {
        // A pull of 10 holds a speed of 4 on a circle of radius 4 * 4 / 10 = 1.6, which is the
        // distance used here.
        const float Speed = 4, Acceleration = 10, Distance = Speed * Speed / Acceleration;
        using var game = new HeadlessGame(".....\n.....");
        var target = CellAt(1, 0);
        var beam = DrawnObject.Create("x")!;
        var flight = beam.SceneObject.Add<Component_BurstToTarget>();
        // Two equal parts of about 2.83 make up the speed of 4. That direction is at right angles
        // to the offset of (1.13, -1.13), as on a circle.
        float part = Speed / MathF.Sqrt(2);
        flight.Init(target.SceneObject, target.Center + new Vector2(Distance, -Distance) / MathF.Sqrt(2), part, part, Acceleration, Speed);
        game.Step(180);
        Assert.True(Vector2.Distance(beam.Position2D, target.Center) < .5f);
    }

    [Fact]
    public void ASunbeamFindsSleepingLandAndWhatItDoesNotNeedIsWorthPoints()
    {
        using var game = new HeadlessGame(":...:\n.....");
        for (int i = 0; i < 3; i++) DrawnObject.Create("l")!.SetRootPosition(CellAt(2, 0).Center);
        game.Step(600);
        Assert.Equal(".....\n.....", game.Board);
        // Two of the three beams wake a cell for 5 points each, and the third, with nothing left
        // to wake, brings 2.
        Assert.Equal(5 + 5 + 2, Board.Instance.m_ownerLevel.Points);
    }

    [Theory]
    [InlineData("over sleeping land", 0, true)]
    [InlineData("beside the board", -1, false)]
    public void ACreatureThatIsMadeFallsAsleep(string where, int x, bool isAsleep)
    {
        using var game = new HeadlessGame(":....");
        var creature = DrawnObject.Create("f")!;
        creature.SetRootPosition(Brambleton.Board.MapGridToWorld(x + .5f, .5f));
        game.Step();
        // The description stands on both sides only so that a failure names its case.
        Assert.Equal((where, isAsleep), (where, creature.Dead));
    }

    [Fact]
    public void WakingLandCountsOnce()
    {
        using var game = new HeadlessGame(":....\n.....");
        var board = Board.Instance;
        // The second call finds the cell awake already. It must neither enter it in the lists
        // again, which would make 11, nor pay another 5 points.
        for (int i = 0; i < 2; i++) CellAt(0, 1).ForceReturnedToLife();
        game.Step();
        Assert.Equal((10, 10, 10, 0), (board.LivingCells.Count, board.EmptyLivingCells.Count, board.EmptyCells.Count, board.DeadCells.Count));
        Assert.Equal(5, board.m_ownerLevel.Points);
    }

    [Fact]
    public void EnemiesPutLandToSleepLittleByLittle()
    {
        using var game = new HeadlessGame(".a...\n.....");
        // Progress adds up over the calls: .4 + .4 = .8 is not enough, and the third call passes 1
        // and puts the cell to sleep at once.
        for (int i = 0; i < 2; i++) CellAt(1, 1).AddDeadeningProgress(.4f, 1);
        Assert.False(CellAt(1, 1).Dead);
        CellAt(1, 1).AddDeadeningProgress(.4f, 1);
        Assert.Equal(".A...\n.....", game.Board);
        // No assertion follows; these frames only have to run through without an exception.
        game.Step(300);
    }
}
