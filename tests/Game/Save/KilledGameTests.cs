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

    /// <summary>Says how many merges are on the disk.</summary>
    [Fact(Explicit = true)]
    public void MergeUntilKilled()
    {
        using var game = new HeadlessGame(Map, KilledRun.Path);
        for (int merged = game.Board.AsSpan().Count('b') + 1; ; merged++)
        {
            var (x, y) = ((merged - 1) % 3 * 5, (merged - 1) / 3 * 2);
            game.Drag((x, y), (x + 1, y));
            Assert.Equal(merged, game.Board.AsSpan().Count('b'));
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
            Console.WriteLine(merged);
        }
    }
}
