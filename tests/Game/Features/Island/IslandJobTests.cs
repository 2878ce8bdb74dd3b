/*
 * Has beavers and Aunt Chisel dig, build and clear on the island, and checks that each job is
 * done, paid and rewarded once, even if the game is killed midway. In the tests with a kill,
 * PulledPlug keeps the state of the disk at chosen moments, and a new game is then started on each
 * entry of its Left. The rest check who takes a job, who is offered help and how long a helper
 * stays. Make places the work, ClosePanels clears the way before anybody is sent, and Finish lets
 * the time of a job pass.
 */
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
            // The first of five moments: nothing has begun. The others follow the start of the
            // mine, the start of the site, the end of both and the taking of the finds. The
            // numbers noted next are the measure for all five; the price of the mine is already
            // taken off the tea.
            plug.Pull();
            (things, tea) = (Things, Currencies.IslandEnergy - mine.MineEnergyCost);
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
            ClosePanels(run);
            var (mine, site) = (Find<MineObject>(Mine)!, Find<BuildObject>(Site));
            // Only what this disk doesn't know yet is begun here. A mine that has grown or has a
            // job was paid before, and sending somebody again would cost tea twice.
            if (mine.SizeIndex == 0 && !mine.Job) run.Work(mine);
            // Find gives null once the site has become a house, and then there is nothing left to
            // build.
            if (site && !site.Job) run.Work(site);
            Finish(run);
            // On the last disk the finds were taken before the kill, so there may be nothing to
            // tap.
            if (mine.HasCustomLoot) mine.Tapped();
            run.Step(60);
            Assert.InRange(Currencies.IslandEnergy, tea, tea + 2); // a sip comes back every three minutes
            Assert.Equal((1, 1), (mine.SizeIndex, DrawnObject.GetDefObject("DI_A_StormPort_3")!.Count));
            // The house takes the place of its site, so the two or three additional things are
            // what the mine gave.
            Assert.InRange(Things - things, 2, 3);
            Assert.Equal("2/2", Worker.GetUIWorkerInfo());
        }
    }

    /// <summary>It takes a while to lift, but it is paid at once.</summary>
    [Fact]
    public void MistThatWasPaidLiftsEvenAfterAKill()
    {
        var plug = new PulledPlug(_folder);
        using (var run = Sail(_folder.Path))
        {
            Currencies.Credit(CurrencyID.IslandPower, 5);
            run.Step(30);
            Board.Instance.m_fogMap.FogAreas[FogGroupID.DI1].Tapped();
            // After five frames the price is paid but the mist is still there. The next game has
            // to lift it without a second tap, and must neither give the power back nor take more.
            run.Step(5);
            plug.Pull();
        }
        using (var run = Sail(plug.Left[0]))
        {
            run.Step(600);
            Assert.DoesNotContain(FogGroupID.DI1, Board.Instance.m_fogMap.FogAreas.Keys);
            Assert.Equal(0, Currencies.IslandPower);
        }
    }

    /// <summary>A game that is saved while something flies into the HUD, and killed then, has it there and not on the board as well.</summary>
    [Fact]
    public void WhatIsOnItsWayToThePlayerIsThereOnce()
    {
        const string Horn = "DI_Item_Horn_1", Sleeper = "Worker1";

        var plug = new PulledPlug(_folder);
        using (var run = Sail(_folder.Path))
        {
            DrawnObject.CreateInFreeCell(Horn);
            run.Step(60);
            // The pattern "is Horn or Sleeper" holds together as one test, so things in the fog
            // are left out for both kinds.
            foreach (var thing in DrawnObject.GetAllDrawnObjects().FindAll(static it => !it.InFog && it.GetPrefabName() is Horn or Sleeper)) thing.TriggerTapBehavior();
            // Five frames are enough for the things to set off, but not to arrive.
            run.Step(5);
            plug.Pull();
        }
        using (var run = Sail(plug.Left[0]))
        {
            // Both sleepers must have become workers, although the game ended before they reached
            // the HUD.
            Assert.Equal("2/2", Worker.GetUIWorkerInfo());
            Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static it => !it.InFog && it.GetPrefabName() is Horn or Sleeper);
        }
    }

    /// <summary>Whoever is killed has his kettle, or the tea from it. A second one waits for its turn.</summary>
    [Fact]
    public void WhileTheKettleIsOnWorkCostsNothing()
    {
        const string Kettle = "DI_Item_Kettle";

        var plug = new PulledPlug(_folder);
        using (var run = Sail(_folder.Path))
        {
            Worker.AddWorkers();
            var mine = Make<MineObject>(Mine);
            DrawnObject[] kettles = [DrawnObject.CreateInFreeCell(Kettle)!, DrawnObject.CreateInFreeCell(Kettle)!];
            run.Step(60);
            ClosePanels(run);
            // This disk has two kettles and none on the fire. The next one is taken after both
            // were tapped.
            plug.Pull();
            int tea = Currencies.IslandEnergy;
            foreach (var kettle in kettles) kettle.TriggerTapBehavior();
            // No save is asked for here, so the game must have written by itself that one kettle
            // is used up and on.
            plug.PullUnsaved();
            Assert.True(run.Work(mine));
            // The mine was begun without any tea. The second kettle is still there, since a tap
            // while the first one is on doesn't use it.
            Assert.Equal((tea, 1), (Currencies.IslandEnergy, DrawnObject.GetDefObject(Kettle)!.Count));
            Clock.Step(TimeSpan.FromMinutes(30).TotalSeconds);
            Assert.False(LocalDB.IsInfiniteEnergy);
        }
        // Pairs the first disk with false and the second with true. Sail starts each game at the
        // same hour, so the half hour of the kettle isn't over when the second disk is loaded.
        foreach (var (isOn, disk) in new[] { false, true }.Zip(plug.Left))
        {
            using var run = Sail(disk);
            Assert.Equal((isOn, isOn ? 1 : 2), (LocalDB.IsInfiniteEnergy, DrawnObject.GetDefObject(Kettle)!.Count));
        }
    }

    [Fact]
    public void WhatIsClearedAwayAndDugCountsForTheGoals()
    {
        using var run = Sail(_folder.Path);
        Worker.AddWorkers();
        foreach (var (deed, place) in new[] { (GameActionTypeID.IslandClearPile, "DI_A_Wood_1"), (GameActionTypeID.IslandUseMine, Mine) })
        {
            var goal = GoalManager.AllGoals.Find(it => it.LevelID == Consts.LEVEL_ISLAND && it.GoalType == deed)!;
            // Added only if it is missing, so that the goal isn't listed twice.
            if (!GoalManager.StarGoals!.Contains(goal)) GoalManager.StarGoals.Add(goal);
            var made = Make<Workplace>(place);
            ClosePanels(run);
            Assert.True(run.Work(made));
            Finish(run);
            Assert.Equal(1, goal.TimesDoneSoFar);
        }
    }

    /// <param name="level">Of the pile.</param>
    /// <param name="above">Of another thing of its region.</param>
    [Theory]
    [InlineData(11, 12, 60)]
    [InlineData(11, 10, 2400)]
    [InlineData(12, 10, 60)]
    public void TheLargestOfTheCommonPilesTakesLonger(int level, int above, int seconds)
    {
        // A pile of level 11 with nothing above it in its region takes 2400 seconds instead of its
        // own 60. A thing of level 12 in the region takes that rank from it, and a pile of level
        // 12 keeps its 60 although it is the largest.
        FreshStatics.Restore();
        var pile = new MatchObjectDefinition { PrefabName = "pile", Template = "OB_A", ItemLevel = level, Categories = [CategoryID.obstacle, CategoryID.StormPort] };
        MatchObjectDefinition.Definitions[pile.PrefabName] = pile;
        MatchObjectDefinition.Definitions["other"] = new() { PrefabName = "other", ItemLevel = above, Categories = [CategoryID.StormPort] };
        Assert.Equal(seconds, new ObstacleDefinition { Delay = 60 }.GetLastDelay(pile));
    }

    [Fact]
    public void WhoeverHasWorkForOneMoreBeaverIsOfferedOne()
    {
        using var run = Sail(_folder.Path);
        Worker.AddWorkers();
        // Two mines for one beaver: the second can't be begun, and the refusal must lead to the
        // offer of another worker.
        var (one, other) = (Make<MineObject>(Mine), Make<MineObject>(Mine));
        run.Step(60);
        ClosePanels(run);
        Assert.True(run.Work(one));
        Assert.False(run.Work(other));
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanel_Worker);
    }

    [Fact]
    public void WhoeverHasNoBeaverYetIsLedToThoseWhoSleep()
    {
        using var run = Sail(_folder.Path);
        // No worker was added, so the mine is refused and the hint about those asleep must come up
        // instead of an offer.
        var mine = Make<MineObject>(Mine);
        run.Step(60);
        ClosePanels(run);
        Assert.False(run.Work(mine));
        run.Until(static () => Interface.FindText(Terms.Find("UI/DemonIsland/WorkersAsleep")) != null);
    }

    /// <summary>A hurried clock still runs for a moment when its beaver is free already.</summary>
    [Fact]
    public void WhoeverHasBegunElsewhereStaysThere()
    {
        using var run = Sail(_folder.Path);
        Worker.AddWorkers();
        var (hurried, next) = (Make<BuildObject>(Site), Make<BuildObject>("DI_A_StormPort_5_Build"));
        run.Step(60);
        ClosePanels(run);
        Assert.True(run.Work(hurried));
        // Frees the beaver while the first site still stands, so the same one can begin the next.
        // When the first site is finished later, that must not free him again: "0/1" means that
        // none of one is idle.
        hurried.Job!.Hurry(0);
        Assert.True(run.Work(next));
        run.Until(() => !hurried);
        Assert.Equal("0/1", Worker.GetUIWorkerInfo());
    }

    /// <summary>She comes back with what is left of her hour, and nobody gets it back by sending her across the sea.</summary>
    [Fact]
    public void AuntChiselHelpsForTwoSecondsHoweverLongTheJobIs()
    {
        using var run = Sail(_folder.Path);
        var aunt = (WorkerObject)DrawnObject.CreateInFreeCell("DI_Item_MagicCraftsman")!;
        var site = Make<BuildObject>(Site);
        run.Step(60);
        ClosePanels(run);
        Assert.True(DemonShipManager.CanTravel(aunt));
        // Half of her time is enough for this job, so she is idle again afterwards. But she has
        // used some of her hour, and that alone keeps her off the ship.
        site.Definition.Delay = aunt.workingTimeLeft / 2;
        site.VeryFastBuildByWorkerObject(aunt);
        run.Until(() => !site);
        Assert.Equal((WorkerStateID.Idle, false), (aunt.WorkerState, DemonShipManager.CanTravel(aunt)));

        site = Make<BuildObject>(Site);
        run.Step(60);
        ClosePanels(run);
        // Ten minutes more than she has left. She spends all her time and is gone, and the site
        // keeps the other 600 seconds; three seconds of play explain the range down to 590.
        site.Definition.Delay = aunt.workingTimeLeft + 600;
        var place = aunt.m_targetMetaCell = site.m_metaCell; // as if she had been dragged there
        Assert.True(Game.Place.TryGive(aunt));
        run.Step(180);
        Assert.False(aunt);
        Assert.Equal(place, site.m_metaCell);
        Assert.InRange(site.Job!.SecondsLeft, 590, 600);
        // She leaves a hammer behind. One that lies in the fog doesn't count.
        Assert.NotNull(DrawnObject.GetDefObject("DI_Item_CraftsmanHammer_1")!.Find(static it => !it.InFog));
    }

    [Fact]
    public void BeaversGoOnWhileThePlayerIsAtHome()
    {
        using var run = Sail(_folder.Path);
        Worker.AddWorkers();
        var site = Make<BuildObject>("DI_A_StormPort_5_Build");
        run.Step(60);
        ClosePanels(run);
        Assert.True(run.Work(site));
        Game.LoadLevel(Consts.LEVEL_HOME);
        run.Until(static () => Game.IsPlayable && !Game.InDemonIsland);
        run.SailToIsland();
        // The site is looked up again because the level was loaded anew and the old object belongs
        // to the one that was left.
        Assert.True(Find<BuildObject>("DI_A_StormPort_5_Build")!.Job);
        Assert.Equal("0/1", Worker.GetUIWorkerInfo());
    }

    /// <summary>A goal pays a flask of tea.</summary>
    static int Things => DrawnObject.GetAllDrawnObjects().Count(static it => it.GetPrefabName() != "DI_Item_Vigor_1");

    /// <summary>
    /// Starts a game on the given folder at a fixed hour and sails at once. Tests that load a disk
    /// again use it too, so time only moves on by frames and by Clock.Step.
    /// </summary>
    static GameRun Sail(string disk)
    {
        var run = new GameRun(disk, now: new(2027, 3, 1, 10, 0, 0));
        run.Enter();
        run.SailToIsland();
        return run;
    }

    /// <summary>Offers and goals come by themselves, and everybody waits meanwhile.</summary>
    static void ClosePanels(GameRun run)
    {
        // Always takes six seconds, even if nothing opens, because the next panel may come only
        // after the last one was closed. Jobs go on meanwhile.
        for (int i = 0; i < 6; i++)
        {
            run.Step(60);
            var panel = UIManager.GetLastShowingUI();
            if (panel) panel.GoBack();
        }
    }

    /// <summary>
    /// The clock jumps two minutes, and the frames in ClosePanels then let the game notice that
    /// jobs are over. A job that takes longer is still running afterwards.
    /// </summary>
    static void Finish(GameRun run)
    {
        Clock.Step(120);
        ClosePanels(run);
    }

    static T Make<T>(string name) where T : Workplace => (T)DrawnObject.CreateInFreeCell(name)!;

    /// <summary>
    /// Gives null if there is none. One in the fog or already dead is passed over, as the island
    /// may have others of the same kind.
    /// </summary>
    static T? Find<T>(string name) where T : Workplace => DrawnObject.GetDefObject(name)?.OfType<T>().FirstOrDefault(static it => !it.InFog && !it.Dead);
}
