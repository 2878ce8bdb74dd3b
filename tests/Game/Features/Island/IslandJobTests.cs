namespace Corvalis.Brambleton.Tests;

public sealed class IslandJobTests : IDisposable
{
    const string Mine = "DI_A_Mine_1", Site = "DI_A_StormPort_3_Build";

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>The program may end at any moment, and while it is closed everybody goes on working.</summary>
    [Fact]
    public void WhateverIsDugAndBuiltComesOnceAndIsPaidOnce()
    {
        var plug = new PulledPlug(_folder);
        int things, tea;
        using (var run = Sail(_folder.Path))
        {
            Worker.AddWorkers();
            Worker.AddWorkers();
            var (mine, site) = (Make<MineObject>(Mine), Make<BuildObject>(Site));
            run.Step(60);
            plug.Pull();
            (things, tea) = (DrawnObject.GetAllDrawnObjects().Count, mine.MineEnergyCost);
            Assert.True(run.Work(mine));
            plug.Pull();
            Assert.True(run.Work(site));
            plug.Pull();
            Finish(run);
            plug.Pull();
            mine.Tapped();
            plug.Pull();
        }
        foreach (string disk in plug.Left)
        {
            using var run = Sail(disk);
            var (mine, site) = (Find<MineObject>(Mine)!, Find<BuildObject>(Site));
            if (mine.SizeIndex == 0 && !mine.Job) run.Work(mine);
            if (site && !site.Job) run.Work(site);
            Finish(run);
            if (mine.HasCustomLoot) mine.Tapped();
            run.Step(60);
            Assert.Equal(tea, LocalDB.GetIslandEnergySpendInOneDay(IslandEnergySpendTo.Mine));
            Assert.Equal((1, 1), (mine.SizeIndex, DrawnObject.GetDefObject("DI_A_StormPort_3")!.Count));
            Assert.InRange(DrawnObject.GetAllDrawnObjects().Count - things, 2, 3);
            Assert.Equal("2/2", Worker.GetUIWorkerInfo());
        }
    }

    GameRun Sail(string disk)
    {
        var run = new GameRun(disk, now: new(2027, 3, 1, 10, 0, 0));
        run.Enter();
        run.SailToIsland();
        return run;
    }

    static void Finish(GameRun run)
    {
        Clock.Step(3600);
        run.Step(120);
    }

    static T Make<T>(string name) where T : Workplace => (T)DrawnObject.CreateInFreeCell(name)!;

    static T? Find<T>(string name) where T : Workplace => DrawnObject.GetDefObject(name)?.OfType<T>().FirstOrDefault(static it => !it.InFog && !it.Dead);
}
