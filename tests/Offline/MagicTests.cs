/*
 * Sets the game's clock to chosen dates and checks which celebration is on, and what a merge of
 * three things yields on such a day. Both tests grow the garden up first and then give the game
 * ten rounds of closed panels and steps, so that it can notice the new date before anything is
 * checked.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class MagicTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Each day of somebody's birthday has its own, from midnight on, and it comes back each year.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachBirthdayIsMagic(bool staysOpen)
    {
        // Not a using declaration, because the loop may replace the run; the last one is disposed
        // at the end.
        var run = SharedGardenTests.Start(_folder.Path, new(2026, 12, 20, 18, 0, 0));
        SharedGardenTests.GrowUp(run);
        (string Moment, CelebrationBuff Magic)[] days =
        [
            ("2026-12-21 23:50", CelebrationBuff.None), ("2026-12-22 00:01", CelebrationBuff.CrazyMerge), ("2026-12-23 18:00", CelebrationBuff.FastHarvest),
            ("2026-12-28 23:50", CelebrationBuff.ElfSleep), ("2026-12-29 00:01", CelebrationBuff.None), ("2027-01-01 12:00", CelebrationBuff.None),
            ("2027-12-22 00:01", CelebrationBuff.CrazyMerge), ("2040-12-24 03:00", CelebrationBuff.ElfSleep),
        ];
        foreach (var (moment, magic) in days)
        {
            var now = DateTime.Parse(moment, System.Globalization.CultureInfo.InvariantCulture);
            // Either the same run lives through the jump of the clock, or a new one starts on that
            // date.
            if (staysOpen) Clock.Set(new(now, TimeSpan.Zero));
            else
            {
                run.Dispose();
                run = SharedGardenTests.Start(_folder.Path, now);
            }
            for (int second = 0; second < 10; second++, run.Step(Clock.Rate)) UIManager.Instance.CloseAllUI();
            // The moment stands on both sides only so that a failure tells the date. When nothing
            // is celebrated, the enum's default value comes out.
            Assert.Equal((moment, magic), (moment, Enum.GetValues<CelebrationBuff>().FirstOrDefault(Component_Plume_UI_BuffMonitor.IsCelebrating)));
        }
        run.Dispose();
    }

    /// <summary>Three small things give two. But large ones still take many, and nobody gets rich by it.</summary>
    [Theory]
    [InlineData("Green_Tree_1", "Green_Tree_2", 2)]
    [InlineData("Green_Tree_6", "Green_Tree_7", 1)]
    [InlineData("Umbrella_Part", "Umbrella", 1)]
    [InlineData("Magic_Coin_1_Root", "Magic_Coin_2_Root", 1)]
    [InlineData("Premium_1_Root", "Premium_2_Root", 1)]
    [InlineData("Bramble_1", "Fruit_Grapes", 1)]
    public void ADayOfMergingGivesMoreButNotEverything(string kind, string made, int count)
    {
        using var run = SharedGardenTests.Start(_folder.Path, new(2026, 12, 21, 18, 0, 0));
        SharedGardenTests.GrowUp(run);
        // Grows up the evening before and then moves on to the day of CrazyMerge, so the garden
        // itself is made on an ordinary day.
        Clock.Set(new(2026, 12, 22, 18, 0, 0, TimeSpan.Zero));
        for (int second = 0; second < 10; second++, run.Step(Clock.Rate)) UIManager.Instance.CloseAllUI();
        // The list is fixed before anything is destroyed. With the garden cleared, the three new
        // things are the only ones that can be counted.
        foreach (var thing in GreedyPlayer.Movable.ToList()) thing.DestroyDrawnObject_Immediate();
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell(kind);
        run.Step(60);
        var player = new GreedyPlayer(rest: 120, jumps: true);
        // Stops once none of the kind is left, or after nine moves, in which case the count below
        // fails.
        for (int move = 0; move < 9 && Count(kind) > 0; move++)
        {
            UIManager.Instance.CloseAllUI();
            run.Do(player.Move());
        }
        run.Step(300); // more of it flies to where there is room
        Assert.Equal((0, count), (Count(kind), Count(made)));

        static int Count(string name) => GreedyPlayer.Movable.Count(it => it.GetPrefabName() == name);
    }
}
