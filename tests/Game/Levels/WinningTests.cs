/*
 * Lets a simple player win the authored levels and compares the number of merges with what each
 * level is meant to take. A level is played with seven seeds, each in its own folder, and the
 * medians of the games are judged, so one lucky or unlucky game decides nothing. Win plays a
 * single game to its end and returns its figures. A level that is lost or takes too long fails at
 * once.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>The authored levels, as a <see cref="GreedyPlayer"/> finds them.</summary>
public sealed class WinningTests(ITestOutputHelper output) : IDisposable
{
    /// <summary>
    /// An odd number of games has a true middle one. The limit is in seconds of game time, half an
    /// hour.
    /// </summary>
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
    [InlineData("Level_3_6", 17)]
    [InlineData("Level_3_7", 20)]
    [InlineData("Level_3_8", 34)]
    [InlineData("Level_4_1", 19)]
    [InlineData("Level_4_2", 28)]
    [InlineData("Level_4_3", 17)]
    [InlineData("Level_4_4", 26)]
    [InlineData("Level_4_5", 22)]
    [InlineData("Level_4_6", 29)]
    [InlineData("Level_4_7", 19)]
    [InlineData("Level_4_8", 29)]
    [InlineData("Level_5_1", 19)]
    [InlineData("Level_5_2", 26)]
    [InlineData("Level_5_3", 20)]
    [InlineData("Level_5_4", 19)]
    [InlineData("Level_5_5", 27)]
    [InlineData("Level_5_6", 17)]
    [InlineData("Level_5_7", 26)]
    [InlineData("Level_5_8", 26)]
    [InlineData("Level_6_1", 28)]
    [InlineData("Level_6_2", 22)]
    [InlineData("Level_6_3", 32)]
    [InlineData("Level_6_4", 31)]
    [InlineData("Level_7_1", 27)]
    [InlineData("Level_7_2", 20)]
    [InlineData("Level_7_3", 34)]
    [InlineData("Level_7_4", 36)]
    public void ALevelIsWonWithoutAPlanInItsOwnTime(string level, int merges)
    {
        // The seeds are 1 to 7, and the list is filled before anything is judged, so the medians
        // below share the same games.
        Figures[] wins = [.. Enumerable.Range(1, Games).Select(seed => Win(level, seed))];
        output.WriteLine($"good mins: {Median(static win => 2 * win.Minutes):0}, epic score: {Median(static win => win.Points)}");
        // For 20 merges the median may lie from 15 to 25. For 3 the range is 2.25 to 3.75, so only
        // exactly 3 passes.
        Assert.InRange(Median(static win => win.Merges), merges * .75f, merges * 1.25f);

        // Games / 2 is 3, which picks the fourth of the seven sorted values.
        float Median(Func<Figures, float> figure) => wins.Select(figure).Order().ElementAt(Games / 2);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    Figures Win(string level, int seed)
    {
        using var run = new GameRun(Directory.CreateDirectory(Path.Combine(_folder, $"{seed}")).FullName);
        // Seeded before the level opens, so that chance is already fixed when it is set up.
        Globals.s_randomNumberGenerator = new(seed);
        Assert.True(Game.Open(level));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        run.Step(60);
        var player = new GreedyPlayer(run);
        // Counting starts after the 60 frames of settling, so these belong neither to the minutes
        // nor to the limit.
        long begin = Clock.Frame, end = begin + MostSeconds * Clock.Rate;
        while (Game.CurrentLevel!.State == LevelStateID.Playing)
        {
            Assert.True(Clock.Frame < end, $"{level} isn't won in half an hour.");
            player.Move();
        }
        // The loop ends with any state but Playing, so it still has to be told apart whether he
        // won.
        Assert.True(Game.CurrentLevel.State == LevelStateID.Complete, $"{level} is lost: everything sleeps.");
        // Frames become minutes through the clock's rate: 90 seconds' worth of frames give 1.5.
        return new(LevelUtils.levelStats.mergeCount, (Clock.Frame - begin) / 60f / Clock.Rate, Game.CurrentLevel.Points);
    }

    /// <param name="Minutes">Somebody who looks around takes about twice as long.</param>
    sealed record Figures(int Merges, float Minutes, int Points);
}
