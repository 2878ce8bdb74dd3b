using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>A month of somebody who plays twenty minutes a day and never pays, over a birthday and into a new year.</summary>
public sealed class MonthTests(ITestOutputHelper output) : IDisposable
{
    const int Days = 30, Minutes = 20;

    static readonly DateTime FirstEvening = new(2026, 12, 10, 18, 0, 0);

    /// <summary>What a day brings on average, in pennies, dew and eggs. Half of it would be stingy, and twice as much would spoil the shops.</summary>
    static readonly (Range Days, int Pennies, int Dew, int Eggs)[] Aims = [(1..7, 130, 6, 14), (7..14, 220, 8, 14), (14..30, 260, 9, 15)];

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void EachDayIsWorthComingBackFor()
    {
        Day[] days = [.. Enumerable.Range(0, Days).Select(Live)];

        Assert.DoesNotContain(days, static day => day.Taken is not { Calendar: 1, Doorstep: 1, Tasks: >= 2 });
        foreach (var task in Enum.GetValues<TaskType>().Except([TaskType.WatchVideo, TaskType.Diamond]))
            Assert.True(days.Count(day => day.Done.Contains(task)) > Days / 2, $"{task} is too much to ask.");
        Assert.True(days.Sum(static day => day.Taken.Wishes) > Days / 4, "The skipper wants too much.");
        foreach (var (range, pennies, dew, eggs) in Aims)
        {
            AssertNear(pennies, days[range].Average(static day => day.Pennies));
            AssertNear(dew, days[range].Average(static day => day.Dew));
            AssertNear(eggs, days[range].Average(static day => day.Eggs));
        }

        static void AssertNear(int aim, double found) => Assert.InRange(found, aim / 2d, aim * 2d);
    }

    Day Live(int number)
    {
        using var run = new GameRun(_folder.Path, now: FirstEvening.AddDays(number), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(number);
        run.Enter();
        var player = new Resident(run);
        player.Live(Minutes);
        var day = new Day(player.Pennies, player.Dew, player.EggsFound,
            [.. DailyTaskSystem.DailyTasks.Where(static task => task.Complete).Select(static task => task.Data.TaskType)],
            (player.TimesTaken("calendar"), player.TimesTaken("doorstep"), player.TimesTaken("task"), player.TimesTaken("wish")));
        int pluck = Game.InAHomeArea ? DrawnObject.TotalDragonPower : LocalDB.GetHomeDataBeforeEnterLevel()[0];
        output.WriteLine($"{FirstEvening.AddDays(number):ddd d MMM}  pluck {pluck,3}  pennies {day.Pennies,3}  dew {day.Dew,2}  eggs {day.Eggs,2}  {player}");
        return day;
    }

    /// <param name="Done">What today's list asked for, and was done.</param>
    sealed record Day(int Pennies, int Dew, int Eggs, TaskType[] Done, (int Calendar, int Doorstep, int Tasks, int Wishes) Taken);
}
