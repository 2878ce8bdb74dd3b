namespace Corvalis.Brambleton.Tests;

/// <summary>A level as a <see cref="GreedyPlayer"/> has played it to its end.</summary>
/// <param name="Minutes">Somebody who looks around takes about twice as long.</param>
/// <param name="Stars">How many of its goals he has reached without thinking of them.</param>
/// <param name="Wait">The longest time without anything to do, in seconds.</param>
sealed record LevelTrial(LevelStateID End, int Merges, float Minutes, int Points, int Stars, float Wait)
{
    const int MostMinutes = 30;

    /// <returns>It ends as <see cref="LevelStateID.Playing"/> if half an hour isn't enough.</returns>
    public static LevelTrial Play(string level, int seed)
    {
        using var run = new GameRun();
        Globals.s_randomNumberGenerator = new(seed);
        Assert.True(Game.Open(level));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        run.Step(60);
        var player = new GreedyPlayer();
        long begin = Clock.Frame, end = begin + MostMinutes * 60 * Clock.Rate;
        long lastDeed = begin, wait = 0;
        while (Game.CurrentLevel!.State == LevelStateID.Playing && Clock.Frame < end)
        {
            bool isBusy = player.FindMove() is not null;
            if (isBusy) wait = Math.Max(wait, Clock.Frame - lastDeed);
            run.Do(player.Move());
            if (isBusy) lastDeed = Clock.Frame;
        }
        var (merges, frames, points) = (LevelUtils.levelStats.mergeCount, Clock.Frame - begin, Game.CurrentLevel.Points);
        run.Step(2 * Clock.Rate); // what the last merge wakes still counts
        return new(
            Game.CurrentLevel.State, merges, frames / 60f / Clock.Rate, points, Game.CurrentLevel.Data.GetNumStarGoalsComplete(), (float)wait / Clock.Rate);
    }
}
