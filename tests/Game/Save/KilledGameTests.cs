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

    [Fact]
    public void NoMergeIsLostOrDoubledWhenThePlugIsPulled()
    {
        using var folder = new TemporaryFolder();
        foreach (int merges in (int[])[4, 3])
        {
            int saved = KilledRun.Start(MergeUntilKilled, folder.Path, linesToLive: merges);
            using var game = new HeadlessGame(Map, folder.Path);
            int merged = game.Board.AsSpan().Count('b');
            Assert.InRange(merged, saved, saved + 1);
            Assert.Equal((Islets - merged) * 3, game.Board.AsSpan().Count('a'));
        }
    }

    /// <summary>Says how many merges are on the disk. Where the last game was killed in the middle of a drag, nobody goes on.</summary>
    [Fact(Explicit = true)]
    public void MergeUntilKilled()
    {
        using var game = new HeadlessGame(Map, KilledRun.Path);
        foreach (var (x, y) in Enumerable.Range(0, Islets).Select(it => (it % 3 * 5, it / 3 * 2)))
        {
            if (game.Board.Split('\n')[^(y + 1)][x..(x + 4)] != "a.aa") continue;
            game.Drag((x, y), (x + 1, y));
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
            Console.WriteLine(game.Board.AsSpan().Count('b'));
        }
    }
}
