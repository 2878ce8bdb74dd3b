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
            if (staysOpen) Clock.Set(new(now, TimeSpan.Zero));
            else
            {
                run.Dispose();
                run = SharedGardenTests.Start(_folder.Path, now);
            }
            for (int second = 0; second < 10; second++, run.Step(Clock.Rate)) UIManager.Instance.CloseAllUI();
            Assert.Equal((moment, magic), (moment, Enum.GetValues<CelebrationBuff>().FirstOrDefault(Component_Plume_UI_BuffMonitor.IsCelebrating)));
        }
        run.Dispose();
    }
}
