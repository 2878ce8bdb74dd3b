/*
 * Runs one feast across two machines that share a documents folder, and checks that each prize
 * arrives exactly once. The first visit wins the points, the second claims the prizes, and four
 * later visits let the feast run out on both machines in turn. Every visit goes through
 * SharedGardenTests.Live, which fetches the latest garden, plays the given action and sends a copy
 * from home, so each one builds on the visit before.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody goes to a feast on two machines, and is at home on either of them when it is over.</summary>
public sealed class SharedFeastTests : IDisposable
{
    const int Points = 2600;
    const string PrizeOfLastPlaces = "Vuzozuzazed_3";

    readonly TemporaryFolder _folder = new();

    public SharedFeastTests() => Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", _folder.File("shared"));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>The points were won here, and their prizes are taken there. Then both find the feast over.</summary>
    [Theory]
    [InlineData("2026-05-03", false)]
    [InlineData("2026-10-27", true)]
    public void EachPrizeComesOnceWhereverHeIs(string day, bool isFestival)
    {
        var start = DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture);
        Feast Of() => isFestival ? Feast.Festival : Feast.Event;
        string[] earned = [];

        Live("here", start.AddHours(2), run =>
        {
            SharedGardenTests.GrowUp(run);
            Go(run, Of());
            Game.CurrentLevel!.UpdateEventLevelScore(Points);
            run.Step(300);
            // The count of completed steps serves as the number of the last one, so steps must
            // complete in order. Two steps that give 1 and 2 pieces make three names.
            earned = [.. Enumerable.Range(1, Of().Progress.Count(static it => it.isCompleted)).SelectMany(step => Enumerable.Repeat(Of().Show(step).Free.Name, Of().Show(step).Free.Count))];
        });
        Live("there", start.AddHours(20), run =>
        {
            Go(run, Of());
            Of().ClaimPrizes();
            Assert.Equal(earned.Order(), Cargo.Order());
        });
        foreach (var (machine, hours) in ((string, int)[])[("here", 128), ("there", 160), ("here", 190), ("there", 220)])
            Live(machine, start.AddHours(hours), run =>
            {
                run.Step(2400);
                string[] all = [.. earned, PrizeOfLastPlaces];
                // Checked from hour 190 on, when both machines have been back once. Other cargo is
                // ignored, but a prize that came twice still fails.
                if (hours >= 190) Assert.Equal(all.Order(), Cargo.Where(all.Contains).Order());
            });
    }

    static IEnumerable<string> Cargo => GoodsShipManager.AllShipDataList
        .SelectMany(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataList ?? []).Select(static thing => thing.prefabName!);

    static void Go(GameRun run, Feast feast)
    {
        feast.Enter();
        run.Until(() => feast.IsHere && Game.IsPlayable);
        run.Step(300);
    }

    void Live(string machine, DateTime now, Action<GameRun> live) => SharedGardenTests.Live(_folder.File(machine), now, live);
}
