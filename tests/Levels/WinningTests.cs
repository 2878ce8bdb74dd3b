namespace Corvalis.Brambleton.Tests;

/// <summary>The authored levels, as a <see cref="GreedyPlayer"/> finds them.</summary>
public sealed class WinningTests
{
    const int Games = 7;

    /// <summary>In the levels of the first hours, nobody is left for longer without a move, in seconds.</summary>
    const int FirstLevels = 12, LongestWait = 12;

    /// <summary>Somebody who has never played goes up the hill, through all levels in their order, with nothing but a pointer.</summary>
    [Fact]
    public void TheWholeHillIsWonByDragsAndTaps()
    {
        const int MostMinutes = 30;

        using var folder = new TemporaryFolder();
        using var run = new GameRun(folder.Path, isTaught: true);
        Globals.s_randomNumberGenerator = new(1);
        run.Enter();
        var player = new GreedyPlayer();
        for (int i = 1; i <= LevelDataManager.MaxLevelIndex; i++)
        {
            Clock.Step(TimeSpan.SecondsPerDay); // the pot fills up again
            int begin = Clock.Frame;
            foreach (var _ in player.Win(i))
            {
                FrameLoop.Step();
                Assert.True(Clock.Frame - begin < MostMinutes * 60 * Clock.Rate, $"Level {i} isn't won after half an hour. He is in {Game.CurrentLevelID}.");
            }
        }
    }

    /// <param name="merges">As many as the level is meant to take, give or take a quarter.</param>
    [Theory]
    [InlineData("Level_1_1", 3)]
    [InlineData("Level_1_2", 4)]
    [InlineData("Level_1_3", 7)]
    [InlineData("Level_1_4", 11)]
    [InlineData("Level_2_1", 13)]
    [InlineData("Level_2_2", 15)]
    [InlineData("Level_2_3", 20)]
    [InlineData("Level_2_4", 22)]
    [InlineData("Level_3_1", 27)]
    [InlineData("Level_3_2", 24)]
    [InlineData("Level_3_3", 22)]
    [InlineData("Level_3_4", 13)]
    [InlineData("Level_3_5", 28)]
    [InlineData("Level_3_6", 17)]
    [InlineData("Level_3_7", 20)]
    [InlineData("Level_3_8", 34)]
    [InlineData("Level_4_1", 16)]
    [InlineData("Level_4_2", 28)]
    [InlineData("Level_4_3", 17)]
    [InlineData("Level_4_4", 19)]
    [InlineData("Level_4_5", 22)]
    [InlineData("Level_4_6", 29)]
    [InlineData("Level_4_7", 19)]
    [InlineData("Level_4_8", 29)]
    [InlineData("Level_5_1", 24)]
    [InlineData("Level_5_2", 26)]
    [InlineData("Level_5_3", 14)]
    [InlineData("Level_5_4", 13)]
    [InlineData("Level_5_5", 24)]
    [InlineData("Level_5_6", 14)]
    [InlineData("Level_5_7", 22)]
    [InlineData("Level_5_8", 18)]
    [InlineData("Level_6_1", 28)]
    [InlineData("Level_6_2", 22)]
    [InlineData("Level_6_3", 32)]
    [InlineData("Level_6_4", 29)]
    [InlineData("Level_7_1", 19)]
    [InlineData("Level_7_2", 28)]
    [InlineData("Level_7_3", 30)]
    [InlineData("Level_7_4", 32)]
    public void ALevelIsWonWithoutAPlanInItsOwnTime(string level, int merges)
    {
        LevelTrial[] games = [.. Enumerable.Range(1, Games).Select(seed => LevelTrial.Play(level, seed))];
        Assert.All(games, static game => Assert.Equal(LevelStateID.Complete, game.End));
        Assert.InRange(games.Select(static game => game.Merges).Order().ElementAt(Games / 2), merges * .75f, merges * 1.25f);
        if (level == Consts.LEVEL_START_1) Assert.All(games, static game => Assert.Equal(3, game.Stars));
        if (LevelDataManager.LevelData[level].LevelIndex <= FirstLevels) Assert.All(games, static game => Assert.InRange(game.Wait, 0, LongestWait));
    }
}
