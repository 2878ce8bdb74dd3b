/*
 * Plays two hundred random deeds on the island and keeps the disk five times around each, then
 * checks that no kill leaves a deed half done. DoSomething picks a deed that is possible just now
 * and names it, and Describe turns a saved disk into one line of text. What a kill left must equal
 * the line from before the deed or the one from after it. A second test does the same for a beaver
 * who is being woken.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A busy day on the island, on which the game is killed a thousand times.</summary>
public sealed class IslandKillTests : IDisposable
{
    const int Deeds = 200;

    /// <summary>After each deed: at once, while it is seen, and when all is quiet. Only then the game saves what it hasn't saved by itself.</summary>
    static readonly int[] FramesUntilKill = [0, 1, 14, 75];

    readonly TemporaryFolder _folder = new();
    /// <summary>
    /// A fixed seed repeats the same choices in each run, so a failure can be played again.
    /// </summary>
    readonly Random _random = new(3);

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void WhateverIsLoadedSailedDugAndBuiltIsThereOnce()
    {
        var plug = new PulledPlug(_folder);
        var deeds = new List<string>();
        using (var run = new GameRun(_folder.Path, now: new(2027, 3, 1, 10, 0, 0)))
        {
            run.Enter();
            run.SailToIsland();
            Worker.AddWorkers();
            // So much tea that work isn't refused for want of it during the whole day.
            Currencies.Credit(CurrencyID.IslandEnergy, 9999, forceAdd: true);
            string[] stock = ["DI_A_Mine_1", "DI_A_Mine_2", "DI_A_StormPort_3_Build", "DI_A_StormPort_4_Build", "DI_A_StormPort_5_Build", "DI_A_Wood_2"];
            foreach (string thing in stock) DrawnObject.CreateInFreeCell(thing);
            for (int i = 0; i < 8; i++) DrawnObject.CreateInFreeCell(i % 2 == 0 ? "DI_Item_Horn_1" : "Magic_Coin_3_Root");
            run.Step(400);
            while (deeds.Count < Deeds)
            {
                // Panels are closed before the first disk is taken, so that what closing them
                // brings about isn't counted as part of the deed.
                ClosePanels(run);
                plug.Pull();
                deeds.Add(DoSomething(run));
                foreach (int frames in FramesUntilKill)
                {
                    // The waits add up: the disks are taken 0, 1, 15 and 90 frames after the deed.
                    // Only the last one comes with a save, and it serves as the state afterwards.
                    run.Step(frames);
                    if (frames == FramesUntilKill[^1]) plug.Pull();
                    else plug.PullUnsaved();
                }
            }
        }
        // Guards against a day on which almost nothing but waiting happened, which would prove
        // little.
        Assert.InRange(deeds.Distinct().Count(), 12, Deeds);
        // Each deed left five disks in a row: one before, three kills and one after. Chunk cuts
        // the list accordingly and Zip adds the name of the deed, so every pass of the loop above
        // must leave exactly five.
        foreach (var ((before, kills, after), deed) in plug.Left.Select(Describe).Chunk(FramesUntilKill.Length + 1).Select(static left => (left[0], left[1..^1], left[^1])).Zip(deeds))
            Assert.All(kills, found => Assert.True(found == before || found == after, $"{deed}:\n{before}\n{found}\n{after}"));
    }

    [Fact]
    public void ABeaverIsAsleepOrAtWork()
    {
        const string Asleep = "Worker1";
        var plug = new PulledPlug(_folder);
        using (var run = new GameRun(_folder.Path))
        {
            run.Enter();
            var beaver = DrawnObject.CreateInFreeCell(Asleep)!;
            run.Step(60);
            plug.Pull();
            beaver.Tapped();
            // Five kills, 0 to 80 frames after the tap, catch the beaver at different stages of
            // waking.
            for (int i = 0; i < 5; i++)
            {
                plug.PullUnsaved();
                run.Step(20);
            }
        }
        foreach (string disk in plug.Left)
        {
            using var later = new GameRun(disk);
            later.Enter();
            // Two truths that must differ: either he still sleeps on the board or he is among the
            // workers, never both and never neither. No list and an empty list both count as not
            // asleep.
            Assert.NotEqual(DrawnObject.GetDefObject(Asleep) is { Count: > 0 }, Worker.Workers.Count > 0);
        }
    }

    /// <summary>Whoever is killed finds things as they were before a deed, or after it.</summary>
    static string Describe(string disk)
    {
        // The cargo of the ship comes from a static manager, so the text must be complete before
        // the next disk is loaded. Names are sorted, so the order in which things were saved
        // doesn't matter. Flasks of tea are left out, as a goal may pay one in between.
        using var saves = QVSyncManagerSQLite.Open(disk);
        saves.LoadGameState();
        var player = QVSaveLoad.LoadPlayerData()!;
        var things = QVSaveLoad.LoadLevelData(Consts.LEVEL_ISLAND)!.m_drawnObjectsData!.SelectMany(NamesOf).Where(static name => name != "DI_Item_Vigor_1").Order(StringComparer.Ordinal);
        return $"{player.m_islandEnergy} sips, {player.m_islandPower} toots, at sea {string.Join(' ', DemonShipManager.ToHomeRewardIds.Concat(DemonShipManager.ToIslandRewardIds))}: {string.Join(' ', things)}";
    }

    static IEnumerable<string> NamesOf(SaveData_DrawnObject thing)
    {
        // A running timer marks a thing as busy: a new mine that is being dug reads
        // "DI_A_Mine_1*0". Loot is listed under its own names, so a find looks the same inside a
        // thing or beside it.
        bool isBusy = thing is { m_mineData.m_collectTime: > 0 } or { m_mineData.m_delayToUpdateTimer: > 0 } or { m_buildData.m_buildAppointmentFinishTime: > 0 } or { m_obstacleData.m_clearTimer: > 0 };
        return [$"{thing.m_prefabName}{(isBusy ? "*" : "")}{thing.m_mineData?.m_sizeIndex}", .. thing.m_customLootData?.m_lootPrefabNames ?? []];
    }

    string DoSomething(GameRun run)
    {
        var things = DrawnObject.GetAllDrawnObjects().FindAll(static it => it && !it.Dead && !it.InFog && it.m_metaCell is not null);
        var (finds, horns, coins) = (things.FindAll(static it => it.HasShowLoot), things.FindAll(static it => it.GetPrefabName() == "DI_Item_Horn_1"), things.FindAll(static it => DemonShipManager.CanMoveToDemonShip(it.Definition)));
        // Leaves out whoever works already or holds finds, castles, and sites that still lack
        // houses.
        var places = things.OfType<Workplace>().Where(static it => !it.Job && !it.HasCustomLoot && it is not CastleObject and not BuildObject { IsCollectComplete: false }).ToList();
        // A job that ended within the 90 frames after a deed would change the state a second time.
        // Then no dice are thrown, and the deed is to wait until it is over.
        bool isDoneSoon = things.OfType<Workplace>().Any(static it => it.Job is var job && job && job!.SecondsLeft < 4); // that would be a deed of its own
        bool isLoading = DemonShipManager.ShipType == ShipTypeID.Idle;
        // If the condition of the chosen case doesn't hold, the default waits as well. Six either
        // sends the ship off or calls it back, depending on where it is.
        switch (isDoneSoon ? -1 : _random.Next(8))
        {
            case 0 or 1 when places.Count > 0 && Worker.GetIdleWorker() is not null:
                return $"work at {Begin(run, places[_random.Next(places.Count)])}";
            case 2 when finds.Count > 0:
                finds[0].Tapped();
                return $"take finds of {finds[0].GetPrefabName()}";
            case 3 when horns.Count > 0:
                horns[0].Tapped();
                return "blow a horn";
            case 4 when isLoading && coins.Count > 0:
                DemonShipManager.AddItemToShip(coins[0]);
                return "load";
            case 5 when isLoading && DemonShipManager.Outgoing is [var first, ..]:
                DemonShipManager.RemoveItemFromShip(first);
                return "unload";
            case 6 when isLoading && DemonShipManager.Outgoing.Count > 0:
                DemonShipManager.StartShip();
                return "set sail";
            case 6 when !isLoading && !DemonShipManager.IsShipComplete:
                DemonShipManager.CancelShip();
                return "come back";
            case 7 when DemonShipManager.IsOurs && DemonShipManager.IsShipComplete:
                DemonShipManager.GiveRemainReward();
                return "unload what has come";
            default:
                Clock.Step(130);
                return "wait";
        }
    }

    /// <summary>
    /// The tap brings up a bubble, and its button starts the work after 20 frames. If there is no
    /// bubble, nothing more is pressed, and the name is given back all the same.
    /// </summary>
    static string Begin(GameRun run, Workplace place)
    {
        if (place.m_selected) place.Deselect();
        place.Tapped();
        run.Step(20);
        var bubble = Board.InWorldUIRoot.Find(nameof(WorldBubble));
        if (bubble) bubble.Find("Button")!.GetAll<Component>().OfType<IGameObjectInputListener>().First().On_GameObject_Tapped();
        return place.GetPrefabName()!;
    }

    static void ClosePanels(GameRun run)
    {
        // Stops as soon as no panel is open, and after four at the latest.
        for (int i = 0; i < 4 && UIManager.GetLastShowingUI() is var panel && panel; i++)
        {
            panel!.GoBack();
            run.Step(40);
        }
    }
}
