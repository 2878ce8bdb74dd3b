namespace Corvalis.Brambleton.Tests;

public class KilledGameTests
{
    const int Islets = 9;

    /// <summary>Each islet is good for one merge.</summary>
    const string Map = """
        a.aa a.aa a.aa

        a.aa a.aa a.aa

        a.aa a.aa a.aa
        """;

    const int MergesInARun = 4;

    [Fact]
    public void NoMergeIsLostOrDoubledWhenThePlugIsPulled()
    {
        using var folder = new TemporaryFolder();
        foreach (int merges in (int[])[3, 2])
        {
            int saved = KilledRun.Start(MergeUntilKilled, folder.Path, linesToLive: merges);
            using var game = new HeadlessGame(Map, folder.Path);
            int merged = game.Board.AsSpan().Count('b');
            Assert.InRange(saved, merges, MergesInARun * 2);
            Assert.InRange(merged, saved, saved + 1);
            Assert.InRange(Currencies.Premium, merged, merged + 1);
            Assert.Equal((Islets - merged) * 3, game.Board.AsSpan().Count('a'));
        }
    }

    /// <summary>Pays for each merge, and says how many are on the disk. Where the last game was killed in the middle of a drag, nobody goes on.
    /// On a busy machine the plug is pulled late, so some islets are left for the next run.</summary>
    [Fact(Explicit = true)]
    public void MergeUntilKilled()
    {
        using var game = new HeadlessGame(Map, KilledRun.Path);
        foreach (var (x, y) in Enumerable.Range(0, Islets).Select(it => (it % 3 * 5, it / 3 * 2)).Where(IsWhole).Take(MergesInARun))
        {
            Currencies.Credit(CurrencyID.Premium, 1);
            game.Drag((x, y), (x + 1, y));
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
            Console.WriteLine(game.Board.AsSpan().Count('b'));
        }
        new ManualResetEvent(false).WaitOne(TimeSpan.FromMinutes(1));

        bool IsWhole((int X, int Y) islet) => game.Board.Split('\n')[^(islet.Y + 1)][islet.X..(islet.X + 4)] == "a.aa";
    }
}
