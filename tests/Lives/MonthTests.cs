namespace Corvalis.Brambleton.Tests;

/// <summary>Weeks of somebody who never pays. Each day has a line in the output.</summary>
public sealed class MonthTests(ITestOutputHelper output) : IDisposable
{
    const int Month = 30;

    /// <summary>Nobody has to close more that he hasn't asked for, in so many minutes.</summary>
    const int MostWindows = 2, Minutes = 5;

    /// <summary>Without new land for as many days, there is nothing to look forward to.</summary>
    const int LongestWait = 14;

    /// <summary>After so many days, the garden is kept for the play scripts that begin with it.</summary>
    static readonly Dictionary<int, string> Kept = new() { [7] = "week", [Month] = "month" };

    /// <summary>Over a birthday and into a new year.</summary>
    static readonly DateTime FirstEvening = new(2026, 12, 5, 18, 0, 0);

    /// <summary>With all kinds of feasts and a season of leaves.</summary>
    static readonly DateTime FirstMorning = new(2027, 2, 24, 9, 0, 0);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void EachDayIsWorthComingBackFor()
    {
        var days = Live(FirstEvening, Month, 15);

        Assert.DoesNotContain(days, static day => day.TimesTaken("calendar") != 1 || day.TimesTaken("doorstep") != 1 || day.TimesTaken("task") == 0);
        foreach (var task in Enum.GetValues<TaskType>().Except([TaskType.WatchVideo, TaskType.Diamond]))
            Assert.True(days.Count(day => day.Done.Contains(task)) > Month / 5, $"{task} is too much to ask.");
        Assert.True(days.Sum(static day => day.TimesTaken("wish")) > Month / 6, "The skipper wants too much.");
        AssertNear(days, pluck: [(1, 4), (7, 25), (14, 60), (30, 200)], gardens: [9]);
        Assert.True(days[^1].Tent < 2 * days[7..].Average(static day => day.Pennies), "Nobody can pay for a tent any more.");
    }

    /// <summary>These take some minutes each, and are run when something of the economy has changed.</summary>
    [Fact(Explicit = true)]
    public void AQuarterOfAnHourADayIsEnough() => AssertNear(Live(FirstMorning, 2 * Month, 15), pluck: [(30, 250), (60, 700)], gardens: [9, 30]);

    [Fact(Explicit = true)]
    public void ThreeQuartersOfAnHourAreWellSpent() => AssertNear(Live(FirstMorning, 2 * Month, 15, 15, 15), pluck: [(1, 12), (2, 26), (7, 110), (30, 860), (54, 1800)], gardens: [6, 11, 16]);

    [Fact(Explicit = true)]
    public void TwoHoursDontRunDry() => AssertNear(Live(FirstMorning, 2 * Month, 30, 30, 30, 30), pluck: [(7, 350), (30, 1960)], gardens: [3]);

    /// <summary>He learns what he is taught, and has time to play between.</summary>
    [Fact]
    public void TheFirstDaysAreCalm()
    {
        const int Days = 4;
        var life = new Lifetime(_folder.Path, FirstMorning, isTaught: true, 15, 15);
        LivedDay[] days = [.. Enumerable.Range(1, Days).Select(life.Live)];
        foreach (var day in days) output.WriteLine($"{day}");
        AssertCalm(days);
        AssertNear(days, pluck: [(1, 12), (2, 26)], gardens: []);
    }

    static void AssertCalm(LivedDay[] days) => Assert.All(days, static day => Assert.All(day.Windows, static windows =>
        Assert.DoesNotContain(windows.Skip(MostWindows).Zip(windows), static it => it.First.Time - it.Second.Time < Minutes * 60)));

    /// <summary>Lives so many days, and looks whether each of them was a good one.</summary>
    LivedDay[] Live(DateTime firstVisit, int count, params int[] visits)
    {
        var life = new Lifetime(_folder.Path, firstVisit, isTaught: false, visits);
        var days = new LivedDay[count];
        for (int i = 0; i < count; i++)
        {
            days[i] = life.Live(i + 1);
            output.WriteLine($"{days[i]}");
            if (firstVisit != FirstEvening || !Kept.TryGetValue(i + 1, out string? age)) continue;
            life.LookIn(i + 2);
            Keep(age, firstVisit.AddDays(i + 1));
        }

        AssertCalm(days);
        Assert.DoesNotContain(days.Take(Month), static day => day.New.Count == 0);
        Assert.DoesNotContain(days, static day => day.Goals.Length == 0);
        Assert.All(days, static day => Assert.True(day.SecondsIdle < day.SecondsLived / 4, $"There is nothing to do on day {day.Number}."));
        int wait = 0;
        foreach (var day in days.Take(Month)) Assert.True((wait = day.HasNewLand ? 0 : wait + 1) < LongestWait, $"On day {day.Number}, a fog has taken too long.");
        return days;
    }

    /// <param name="pluck">In the evening of a day. Luck may halve or double it.</param>
    /// <param name="gardens">The days on which they are bought, a few more or less.</param>
    static void AssertNear(LivedDay[] days, (int Day, int Pluck)[] pluck, int[] gardens)
    {
        foreach (var (day, aim) in pluck) Assert.InRange(days[day - 1].Pluck, aim / 2, aim * 2);
        int[] bought = [.. days.Where(static day => day.TimesTaken("garden") > 0).Select(static day => day.Number)];
        Assert.All(gardens.Zip(bought), static it => Assert.InRange(Math.Abs(it.First - it.Second), 0, 2 + it.First / 4));
    }

    /// <param name="morning">The date on which it goes on.</param>
    void Keep(string age, DateTime morning)
    {
        string gardens = Path.Combine(AppContext.BaseDirectory, "gardens", age);
        if (Directory.Exists(gardens)) Directory.Delete(gardens, recursive: true);
        string garden = Directory.CreateDirectory(Path.Combine(gardens, $"{morning:yyyy-MM-dd}")).FullName;
        foreach (string file in Directory.GetFiles(_folder.Path)) File.Copy(file, Path.Combine(garden, Path.GetFileName(file)));
    }
}
