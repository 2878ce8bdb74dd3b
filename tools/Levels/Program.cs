/*
 * Plays each named level seven times, with seeds 1 to 7, and prints how the games went, with
 * targets worked out from them beside those the level has now. The suggested minutes are twice the
 * median, and the good and great scores are 0.4 and 0.7 of the epic one, which is the median
 * score.
 */
using Corvalis.Brambleton;
using Corvalis.Brambleton.Tests;

// Tells how long levels are: somebody who merges without a plan plays each of them seven times. Arguments: their names, such as 3_7.
const int Games = 7;

foreach (string name in args)
{
    string level = $"Level_{name}";
    List<LevelTrial> games = [];
    for (int seed = 1; seed <= Games; seed++)
    {
        games.Add(LevelTrial.Play(level, seed));
        Console.Write('.');
    }
    var data = LevelDataManager.LevelData[level];
    var (minutes, epic) = (2 * Median(static game => game.Minutes), Median(static game => game.Points));
    int won = games.Count(static game => game.End == LevelStateID.Complete);
    Console.WriteLine($"""

        {name} {data.LevelBanner}
          won     {won} of {Games}{(won < Games ? ", and the others were lost or took half an hour" : "")}
          merges  {Median(static game => game.Merges):0} (from {games.Min(static game => game.Merges)} to {games.Max(static game => game.Merges)})
          wait    {Median(static game => game.Wait):0} s at most (up to {games.Max(static game => game.Wait):0})
          stars   {games.Average(static game => game.Stars):0.0} of {data.ActiveStarGoals.Count}
          good mins: {minutes:0} (now {data.TimeTarget_Good / 60:0})
          good score: {Rounded(epic * .4f)}, great score: {Rounded(epic * .7f)}, epic score: {Rounded(epic)} (now {data.ScoreTarget_Good}, {data.ScoreTarget_Great}, {data.ScoreTarget_Epic})
        """);

    // The fourth of seven sorted values; an even number of games would give the upper of the
    // middle two.
    float Median(Func<LevelTrial, float> figure) => games.Select(figure).Order().ElementAt(Games / 2);
}

// To the nearest five: 1234 / 5 = 246.8 becomes 247, and so 1235.
static int Rounded(float score) => (int)MathF.Round(score / 5) * 5;
