using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>A month of somebody who plays twenty minutes a day and never pays, over a birthday and into a new year.</summary>
public sealed class MonthTests(ITestOutputHelper output) : IDisposable
{
    const int Days = 30, Minutes = 20;

    /// <summary>Without new land for as many days, there is nothing to look forward to.</summary>
    const int LongestWait = 14;

    /// <summary>After so many days, the garden is kept for the play scripts that begin with it.</summary>
    static readonly Dictionary<int, string> Kept = new() { [7] = "week", [Days] = "month" };

    static readonly DateTime FirstEvening = new(2026, 12, 10, 18, 0, 0);

    /// <summary>What a day brings on average, in pennies, dew and eggs. Half of it would be stingy, and twice as much would spoil the shops.</summary>
    static readonly (Range Days, int Pennies, int Dew, int Eggs)[] Aims = [(1..7, 170, 14, 16), (7..14, 290, 13, 21), (14..30, 330, 12, 19)];

    /// <summary>The pluck in the evening of a day, and from how much land the fog has lifted. Luck may halve or double it.</summary>
    static readonly (int Day, int Pluck, int Lands)[] Evenings = [(1, 9, 4), (3, 18, 6), (7, 45, 8), (14, 155, 12), (30, 470, 16)];

    readonly TemporaryFolder _folder = new();
    int _lands;

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void EachDayIsWorthComingBackFor()
    {
        var days = new Day[Days];
        for (int i = 0; i < Days; i++)
        {
            days[i] = Live(i);
            if (Kept.TryGetValue(i + 1, out string? age)) Keep(age, FirstEvening.AddDays(i + 1));
        }

        Assert.DoesNotContain(days, static day => day.Taken is not { Calendar: 1, Doorstep: 1, Tasks: >= 1 });
        foreach (var task in Enum.GetValues<TaskType>().Except([TaskType.WatchVideo, TaskType.Diamond]))
            Assert.True(days.Count(day => day.Done.Contains(task)) > Days / 3, $"{task} is too much to ask.");
        Assert.True(days.Sum(static day => day.Taken.Wishes) > Days / 6, "The skipper wants too much.");
        foreach (var (range, pennies, dew, eggs) in Aims)
        {
            AssertNear(pennies, days[range].Average(static day => day.Pennies));
            AssertNear(dew, days[range].Average(static day => day.Dew));
            AssertNear(eggs, days[range].Average(static day => day.Eggs));
        }
        foreach (var (number, pluck, lands) in Evenings)
        {
            AssertNear(pluck, days[number - 1].Home.Pluck);
            AssertNear(lands, days[number - 1].Home.Lands);
        }
        Assert.InRange(Array.FindIndex(days, static day => day.Gardens > 0) + 1, 5, 9); // a week's dew buys the first garden
        double income = days[7..].Average(static day => day.Pennies);
        Assert.True(days[^1].Home.Tent < 2 * income, "Nobody can pay for a tent any more.");
        Assert.True(days.CountBy(static day => day.Home.Lands).Max(static it => it.Value) < LongestWait, "A fog takes too long.");

        static void AssertNear(int aim, double found) => Assert.InRange(found, aim / 2d, aim * 2d);
    }

    /// <param name="morning">The date on which it goes on.</param>
    void Keep(string age, DateTime morning)
    {
        string gardens = Path.Combine(AppContext.BaseDirectory, "gardens", age);
        if (Directory.Exists(gardens)) Directory.Delete(gardens, recursive: true);
        string garden = Directory.CreateDirectory(Path.Combine(gardens, $"{morning:yyyy-MM-dd}")).FullName;
        foreach (string file in Directory.GetFiles(_folder.Path)) File.Copy(file, Path.Combine(garden, Path.GetFileName(file)));
    }

    Day Live(int number)
    {
        using var run = new GameRun(_folder.Path, now: FirstEvening.AddDays(number), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(number);
        run.Enter();
        if (number == 0) _lands = Board.Instance.m_fogMap.FogAreas.Count;
        var player = new Resident(run);
        player.Live(Minutes);
        var home = new Home(DrawnObject.TotalDragonPower, _lands - Board.Instance.m_fogMap.FogAreas.Count, Component_MonsterHome.GetAllMonsterHomes()!.Count,
            LevelDataManager.GetNumLevelsWon(), Board.Instance.EmptyLivingCells.Count, Component_Plume_BuildMenu.GetBuildItemDef("LeafTent")!.GetCurrentCost());
        var day = new Day(player.Pennies, player.Dew, player.EggsFound, player.TimesTaken("garden"),
            [.. DailyTaskSystem.DailyTasks.Where(static task => task.Complete).Select(static task => task.Data.TaskType)],
            (player.TimesTaken("calendar"), player.TimesTaken("doorstep"), player.TimesTaken("task"), player.TimesTaken("wish")), home);
        output.WriteLine($"{number + 1,2}. pluck {home.Pluck,3}  lands {home.Lands,2}  houses {home.Houses}  levels {home.Levels}  free {home.FreeCells,3}  tent {home.Tent,3}"
            + $"  pennies {day.Pennies,4}  dew {day.Dew,2}  eggs {day.Eggs,2}  idle {player.SecondsIdle,3} s  {player}");
        return day;
    }

    /// <param name="Done">What today's list asked for, and was done.</param>
    sealed record Day(int Pennies, int Dew, int Eggs, int Gardens, TaskType[] Done, (int Calendar, int Doorstep, int Tasks, int Wishes) Taken, Home Home);

    /// <param name="Lands">From which the fog has lifted.</param>
    /// <param name="Tent">What the next one costs.</param>
    sealed record Home(int Pluck, int Lands, int Houses, int Levels, int FreeCells, int Tent);
}
