namespace Corvalis.Brambleton.Tests;

/// <summary>The authored levels, as a <see cref="GreedyPlayer"/> finds them.</summary>
public sealed class WinningTests
{
    const int Games = 7;

    /// <summary>In the levels of the first hours, nobody is left for longer without a move, in seconds.</summary>
    const int FirstLevels = 12, LongestWait = 12;

    /// <summary>As many merges as each level is meant to take, page by page.</summary>
    static readonly int[][] Merges =
    [
        [3, 4, 7, 11], [13, 15, 20, 22], [27, 24, 22, 13, 28, 17, 20, 34], [16, 28, 17, 19, 22, 29, 19, 29], [24, 20, 14, 13, 24, 14, 22, 18], [28, 22, 32, 29], [19, 28, 30, 32],
    ];

    /// <summary>Those of the hill; each has a B form beside it.</summary>
    public static TheoryData<string> Levels => [.. Directory.GetFiles(Path.Combine(Resources.Folder, "Levels"), "*B").Select(static path => Path.GetFileName(path)[..^1]).Order()];

    /// <summary>Somebody who has never played goes up the hill, through all levels in their order, with nothing but a pointer.</summary>
    [Fact]
    public void TheWholeHillIsWonByDragsAndTaps()
    {
        const int MostMinutes = 30;

        using var run = new GameRun(isTaught: true);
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

    /// <summary>The player has to get up early for one of them only. Somebody says so when the level begins.</summary>
    [Fact]
    public void TheFirstKettleWakesAllOthers()
    {
        const int MostMinutes = 5;

        using var run = new GameRun(isTaught: true);
        Assert.True(Game.Open("Level_4_5"));
        run.Until(static () => TomeTip.AnyTutorialShowing);
        TomeTip.HideDialog();
        var kettles = DrawnObject.GetDefObject("Neighbor_Kettle")!.ToList();
        var first = kettles.Select(static it => it.m_metaCell!.Anchor).MinBy(static cell => cell.YIndex)!;
        first.Neighbors.MinBy(static cell => cell.YIndex)!.TryInstantHeal();
        for (int end = Clock.Frame + MostMinutes * 60 * Clock.Rate; Clock.Frame < end && kettles.Exists(static it => it);) run.Step(60);
        Assert.Empty(kettles.Where(static it => it && it.Dead).Select(static it => it.m_metaCell!.Anchor.UniqueCellID));
    }

    /// <summary>Give or take a quarter.</summary>
    [Theory, MemberData(nameof(Levels))]
    public void ALevelIsWonWithoutAPlanInItsOwnTime(string level)
    {
        LevelTrial[] games = [.. Enumerable.Range(1, Games).Select(seed => LevelTrial.Play(level, seed))];
        var data = LevelDataManager.LevelData[level];
        int[] place = [.. level.Split('_')[1..].Select(static number => int.Parse(number) - 1)];
        int wanted = Merges.ElementAtOrDefault(place[0])?.ElementAtOrDefault(place[1]) ?? 0;
        float merges = Median(static game => game.Merges);
        Assert.All(games, static game => Assert.Equal(LevelStateID.Complete, game.End));
        Assert.True(wanted > 0, $"Nobody has said how many merges {level} is meant to take. It takes {merges}.");
        Assert.InRange(merges, wanted * .75f, wanted * 1.25f);
        Assert.InRange(Median(static game => 2 * game.Minutes * 60), 0, data.TimeTarget_Good * 1.25f);
        Assert.InRange(data.ScoreTarget_Epic, 0, Median(static game => game.Points) * 1.25f);
        if (level == Consts.LEVEL_START_1) Assert.All(games, static game => Assert.Equal(3, game.Stars));
        if (data.LevelIndex <= FirstLevels) Assert.All(games, static game => Assert.InRange(game.Wait, 0, LongestWait));

        float Median(Func<LevelTrial, float> figure) => games.Select(figure).Order().ElementAt(Games / 2);
    }
}
