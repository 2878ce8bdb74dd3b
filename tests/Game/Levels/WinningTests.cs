namespace Corvalis.Brambleton.Tests;

/// <summary>The authored levels, as a <see cref="GreedyPlayer"/> finds them.</summary>
public sealed class WinningTests : IDisposable
{
    const int Games = 7, MostSeconds = 1800;

    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-winning-").FullName;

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
    [InlineData("Level_3_1", 33)]
    [InlineData("Level_3_2", 37)]
    [InlineData("Level_3_3", 22)]
    [InlineData("Level_3_4", 22)]
    [InlineData("Level_3_5", 35)]
    public void ALevelIsWonWithoutAPlanInItsOwnTime(string level, int merges)
    {
        int[] counts = [.. Enumerable.Range(1, Games).Select(seed => Win(level, seed)).Order()];
        Assert.InRange(counts[Games / 2], merges * .75f, merges * 1.25f);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <returns>How many merges it took.</returns>
    int Win(string level, int seed)
    {
        using var run = new GameRun(Directory.CreateDirectory(Path.Combine(_folder, $"{seed}")).FullName);
        Globals.s_randomNumberGenerator = new(seed);
        Assert.True(Game.Open(level));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        run.Step(60);
        var player = new GreedyPlayer(run);
        long end = Clock.Frame + MostSeconds * Clock.Rate;
        while (Game.CurrentLevel!.State == LevelStateID.Playing)
        {
            Assert.True(Clock.Frame < end, $"{level} isn't won in half an hour.");
            player.Move();
        }
        return LevelUtils.levelStats.mergeCount;
    }
}
