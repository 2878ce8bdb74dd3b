namespace Corvalis.Brambleton.Tests;

/// <summary>Some weeks of somebody who spends half of his three quarters of an hour on the island.</summary>
public sealed class IslandTests(ITestOutputHelper output) : IDisposable
{
    const int Minutes = 22;

    /// <summary>He merges at home, too, and that finds ten horns.</summary>
    const int TootsFromHome = 50;

    static readonly DateTime FirstEvening = new(2027, 3, 1, 18, 0, 0);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheFirstCastleStandsWithinAWeek()
    {
        int day = 0;
        do Live(day);
        while (DrawnObject.CastleUp.Count == 0 && ++day < 12);
        Assert.InRange(day, 3, 9);
    }

    void Live(int number)
    {
        using var run = new GameRun(_folder.Path, now: FirstEvening.AddDays(number), world: () => Offline.OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(number);
        run.Enter();
        run.SailToIsland();
        Currencies.Credit(CurrencyID.IslandPower, number == 0 ? 5 : TootsFromHome); // the first lesson gives some, too
        Currencies.Fill(CurrencyID.IslandEnergy); // a night is long enough for that
        var before = System.Diagnostics.Stopwatch.StartNew();
        new Islander(run).Live(Minutes);
        output.WriteLine($"{number}: {before.Elapsed.TotalSeconds:n0}s tea {Currencies.IslandEnergy} horns {Currencies.IslandPower} mists {Board.Instance.m_fogMap.FogAreas.Count} "
            + string.Join(", ", DrawnObject.GetAllDrawnObjects().Where(static it => !it.Dead && !it.InFog).CountBy(static it => $"{it.GetPrefabName()}").Select(static it => $"{it.Key} {it.Value}")));
        Game.SaveCurrentSceneAndPlayerData();
    }
}
