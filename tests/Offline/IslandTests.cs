using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Some weeks of somebody who plays for three quarters of an hour a day, in three visits, and spends half of that on the island.</summary>
public sealed class IslandTests(ITestOutputHelper output) : IDisposable
{
    const int VisitsADay = 3, MinutesOfVisit = 8, HoursBetween = 5;

    /// <summary>He merges at home, too, and that finds ten horns a day.</summary>
    const int TootsFromHome = 50;

    const int TootsOfLessons = 5;

    static readonly DateTime FirstMorning = new(2027, 3, 1, 9, 0, 0);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheFirstCastleStandsWithinAWeek() => Assert.InRange(Assert.Single(DaysOfCastles(1)), 3, 7);

    /// <summary>The next week is one of digging. Its first pass begins on Sunday noon.</summary>
    [Fact]
    public void ThreeDaysOfDiggingOpenMostOfThePass()
    {
        const int Sunday = 6, Days = 3;
        int levels = 0;
        for (int day = Sunday; day < Sunday + Days; day++)
            for (int visit = 0; visit < VisitsADay; visit++) levels = Visit(day, visit);
        Assert.InRange(levels, 4, 6);
    }

    /// <summary>It took more points when he began it.</summary>
    [Fact]
    public void APassThatIsHalfDoneGoesOnAndPaysWhatItHasNotPaid()
    {
        const int Score = 760;
        using var run = new GameRun(_folder.Path, now: FirstMorning.AddDays(7), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        run.SailToIsland();
        Prefs.SetInt(Consts.IBP_BPScore, Score);
        foreach (int level in (int[])[0, 1]) Prefs.SetInt($"{Consts.IBP_ItemReceived}{level}", 1);
        Assert.Equal([3, 4, 5, 6], IslandBattlePassSystem.Instance.ReceiveAllUnlockedReward().Select(static it => it.Level));
        Assert.Equal(Score, IslandBattlePassSystem.Instance.Score);
    }

    /// <summary>With what the lessons give and the land holds, he gets past the third mist, to the mines, and they keep him busy until he goes home for more horns.</summary>
    [Fact]
    public void TheFirstVisitLastsForHalfAnHour()
    {
        using var run = new GameRun(_folder.Path, now: FirstMorning, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(5);
        run.Enter();
        run.SailToIsland();
        Currencies.Credit(CurrencyID.IslandPower, TootsOfLessons);
        var islander = new Islander(run);
        islander.Live(20);
        Assert.False(Board.Instance.GetFogArea(FogGroupID.DI3));
        int deeds = 0;
        GameActionHandler.OnGain += (_, _) => deeds++;
        islander.Live(10);
        Assert.True(deeds > 15, $"He has found only {deeds} things to do.");
    }

    /// <summary>It takes some minutes, so it is run when something of the island's economy has changed. Castles are counted in whole days, so a third of the first few would be less than two.</summary>
    [Fact(Explicit = true)]
    public void AllFourCastlesStandWithinTwoMonths()
    {
        const int LeastSlack = 2;
        int[] days = DaysOfCastles(4);
        int[] wanted = [5, 21, 38, 56];
        Assert.Equal(wanted.Length, days.Length);
        Assert.All(days.Zip(wanted), static it => Assert.InRange(Math.Abs(it.First - it.Second), 0, Math.Max(LeastSlack, it.Second * .35)));
    }

    /// <summary>He merges whatever he can, without a plan.</summary>
    int[] DaysOfCastles(int count)
    {
        const int LongestWait = 30;
        var days = new List<int>();
        for (int day = 0; days.Count < count && day - days.LastOrDefault() < LongestWait; day++)
        {
            for (int visit = 0; visit < VisitsADay; visit++) Visit(day, visit);
            while (days.Count < DrawnObject.CastleUp.Count) days.Add(day + 1);
        }
        return [.. days];
    }

    /// <returns>How many levels of the pass are open.</returns>
    int Visit(int day, int visit)
    {
        using var run = new GameRun(_folder.Path, now: FirstMorning.AddDays(day).AddHours(visit * HoursBetween), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(day * VisitsADay + visit);
        run.Enter();
        run.SailToIsland();
        if (visit == 0) Currencies.Credit(CurrencyID.IslandPower, day == 0 ? TootsOfLessons : TootsFromHome);
        Currencies.Fill(CurrencyID.IslandEnergy);
        new Islander(run).Live(MinutesOfVisit);
        output.WriteLine($"Day {day + 1}: {Currencies.IslandEnergy} sips, {Currencies.IslandPower} toots, {Board.Instance.m_fogMap.FogAreas.Count} mists, {DrawnObject.CastleUp.Count} castles");
        Game.SaveCurrentSceneAndPlayerData();
        return IslandBattlePassSystem.Instance.GetLevelByScoreNow();
    }
}
