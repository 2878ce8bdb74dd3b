/*
 * Plays small boards in HeadlessGame and checks how tired creatures share a house: who sleeps, who
 * waits, who gets up and what survives a restart. Most tests begin with SendAllToBed, which
 * returns the house with all of them in it. Whoever is inside is missing from
 * Monster.ActiveMonsters but stays in Monster.Monsters, and the tests count on that difference.
 * Time passes by stepping frames or by jumps of the Clock. Tests that save hand the same folder to
 * two games, one after the other.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A house with three who are tired. Each sleeps a minute, and the next one begins when he is up.</summary>
public sealed class SleepTests : IDisposable
{
    /// <summary>
    /// The house is h and each f is a creature; the dots are free cells.
    /// </summary>
    const string Camp = "h....\n.fff.\n.....";
    /// <summary>
    /// In frames, sixty to the second.
    /// </summary>
    const int TenSeconds = 600;

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheTiredSleepOneAfterTheOther()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        var home = SendAllToBed(game);
        Assert.Equal((3, 0), (home.Sleepers.Count, Monster.ActiveMonsters.Count));
        // Three sleepers with a minute each make 180 seconds. The first may have slept for some of
        // the ten seconds that SendAllToBed takes, hence the lower bound.
        Assert.InRange(home.GetSleepSecondsLeftForAllOccupants(), 160, 180);
        Assert.True(home.ProgressMeter);

        var first = home.Sleepers[0];
        // One minute: the first is up and rested, two remain. The next step adds two minutes and a
        // second for those.
        game.Step(6 * TenSeconds);
        Assert.Equal((true, true, 2), (first.IsActive, first.m_workCapacityLeft > 0, home.Sleepers.Count));
        game.Step(12 * TenSeconds + 60);
        Assert.Equal((0, 3), (home.Sleepers.Count, Monster.ActiveMonsters.Count));
        Assert.False(home.ProgressMeter);
    }

    /// <summary>He buys a second one because they queue before the first.</summary>
    [Fact]
    public void WhoeverWaitsForABedTakesOneThatIsFree()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        var home = SendAllToBed(game);
        var first = home.Sleepers[0];
        var house = DrawnObject.CreateInFreeCell(home.SceneObject.Get<DrawnObject>()!.Definition.PrefabName)!;
        game.Step(TenSeconds * 2);
        var second = house.m_homeComponent!;
        // The empty house has taken one of the two who were waiting. The first, who is already
        // asleep, keeps his bed.
        Assert.Equal((2, 1), (home.Sleepers.Count, second.Sleepers.Count));
        Assert.Equal(first, home.Sleepers[0]);
        // With the 20 seconds before, this makes 130. That is enough for two in a row, but not for
        // three, so all can be up only if both houses were used side by side.
        game.Step(TenSeconds * 11);
        Assert.Equal(3, Monster.ActiveMonsters.Count);
    }

    /// <summary>They have only just lain down, and a lesson or a gift wakes the first. The next would have slept until the game was started again.</summary>
    [Fact]
    public void WhoeverLiesBesideOneWhoIsWokenAtOnceWakesToo()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        game.Step(30);
        var home = Component_MonsterHome.GetAllMonsterHomes()![0];
        // Goes through a copy, because entering the house takes the creature out of
        // ActiveMonsters.
        foreach (var creature in Monster.ActiveMonsters.ToArray()) home.EnterHome(creature, HomeEnterReasonID.Sleep, loadedFromSave: false);
        // Not one frame has passed since they went in. The 130 seconds below are enough for the
        // two who remain, at a minute each.
        home.Wake_N_Sleepers(1, bonusEnergy: 0);
        Assert.Equal(2, home.Sleepers.Count);
        game.Step(13 * TenSeconds);
        Assert.Empty(home.Sleepers);
    }

    /// <summary>He pays for all who sleep there.</summary>
    [Fact]
    public void NobodyChangesHisBedWhileThePlayerIsAsked()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        var home = SendAllToBed(game);
        home.Event_SpeedUpClicked();
        // A free house would draw one of those who wait, but the open question holds them where
        // they are.
        DrawnObject.CreateInFreeCell(home.SceneObject.Get<DrawnObject>()!.Definition.PrefabName);
        game.Step(TenSeconds);
        Assert.Equal(3, home.Sleepers.Count);
    }

    /// <summary>One of them has got up by then.</summary>
    [Fact]
    public void WhatThePlayerHasWaitedForWhileHeWasAskedCostsNothing()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        var home = SendAllToBed(game);
        Currencies.Credit(CurrencyID.Premium, 10);
        Assert.Equal(2, home.GetSpeedUpCost());
        home.Event_SpeedUpClicked();
        game.Step(6 * TenSeconds);
        // The price is settled now, not at the click: it was 2 for three sleepers, but one has got
        // up meanwhile, so 1 of the 10 is taken and 9 remain.
        home.Event_SpeedUpConfirmed();
        Assert.Equal((9, 0), (Currencies.Premium, home.Sleepers.Count));
    }

    /// <summary>An empty house is the first to look around in the morning.</summary>
    [Fact]
    public void WhoeverHasSleptAllNightIsntSentToAnotherBed()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        game.Step(30);
        var second = DrawnObject.CreateInFreeCell(Component_MonsterHome.GetAllMonsterHomes()![0].SceneObject.Get<DrawnObject>()!.Definition.PrefabName)!;
        do game.Step();
        while (Clock.Frame % 60 != 50); // it looks around in ten frames
        foreach (var creature in Monster.Monsters)
        {
            creature.m_workCapacityLeft = 0;
            second.m_homeComponent!.EnterHome(creature, HomeEnterReasonID.Sleep, loadedFromSave: false);
        }
        // From frame 50 of the second to frame 59. The clock then jumps eight hours, and the very
        // next frame is the one in which the empty house looks for sleepers. Their night has to be
        // counted before anybody is moved.
        game.Step(9);
        Assert.Equal(3, second.m_homeComponent!.Sleepers.Count);
        Clock.Set(new DateTimeOffset(Clock.UtcDate).AddHours(8));
        game.Step(2);
        Assert.All(Monster.Monsters, static it => Assert.True(it.m_workCapacityLeft > 0));
    }

    /// <summary>He has moved it since they went in.</summary>
    [Fact]
    public void WhoeverSeesNobodyAboutIsShownWhereTheirHouseIsNow()
    {
        // Forty more cells in the row of the house, to have somewhere to move it and to look away
        // from it.
        using var game = new HeadlessGame(Camp.Replace("h", $"h{new string('.', 40)}"), isHome: true);
        var home = SendAllToBed(game).SceneObject.Get<DrawnObject>()!;
        DrawnObject.TotalDragonPower = 3;
        var (view, place) = (CameraManager.Instance, Board.Instance.GetCell(5, 2)!);
        home.TryOccupyCancelMetaCellByPushingOccupants(new(place));
        // Bounds this wide let the view stand at (30, 0), well away from the house, which is now
        // at (5, 2).
        view.bounds = new(default, new(1000));
        view.Position2D = new(30, 0);
        game.Step(30);
        var hint = CommonUISystem.Instance.mainPanel.Hint_Sleepers;
        Assert.True(hint.isActivate);
        // Press, two frames and release make a tap on the hint. The view then has three seconds to
        // reach the new place.
        Input.Press(hint.PlaceOnScreen);
        game.Step(2);
        Input.Release(hint.PlaceOnScreen);
        game.Step(180);
        Assert.Equal(0, Vector2.Distance(place.Center, view.Position2D), .1f);
    }

    /// <summary>Else a newcomer thinks that he has lost them.</summary>
    [Fact]
    public void TheTiredGoToBedOneAfterTheOther()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        game.Step(30);
        foreach (var creature in Monster.Monsters) creature.m_workCapacityLeft = 0;
        int most = 0;
        for (int i = 0; i < 12 * TenSeconds && Monster.ActiveMonsters.Count > 0; i++)
        {
            game.Step();
            // Those inside aren't active, so this counts creatures that are on their way to bed.
            // The highest count over all frames must be 1. The loop ends early once nobody is
            // about.
            most = Math.Max(most, Monster.ActiveMonsters.Count(static it => it.MonsterState == MonsterStateID.Sleep));
        }
        Assert.Equal((1, 0), (most, Monster.ActiveMonsters.Count));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3600, 0)]
    public void InTheVeryBeginningTheLastOneStaysAwake(int secondsPlayed, int awake)
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        LocalDB.UpdateUserPlayTime(secondsPlayed);
        // A hundred attempts each are meant to tire everybody out. With no time played, one
        // creature still has strength left; after an hour played, none has.
        for (int i = 0; i < 100; i++)
            foreach (var creature in Monster.Monsters) creature.TryUseAWorkCapacity();
        Assert.Equal(awake, Monster.Monsters.Count(static it => it.m_workCapacityLeft > 0));
    }

    /// <summary>Whoever is still up when the player leaves hasn't slept when he comes back.</summary>
    [Fact]
    public void ACrowdIsInBedSoon()
    {
        // One house above three full rows of ten, which makes 30 creatures.
        using var game = new HeadlessGame($"h{new string('.', 9)}\n{string.Join('\n', Enumerable.Repeat(new string('f', 10), 3))}", isHome: true);
        foreach (var creature in Monster.Monsters)
        {
            creature.SetToIdle();
            creature.m_workCapacityLeft = 0;
            // Seven frames apart, so that they don't all tire in the same frame.
            game.Step(7);
        }
        game.Step(60 * Clock.Rate);
        Assert.Equal((30, 0), (Monster.Monsters.Count, Monster.ActiveMonsters.Count));
    }

    /// <summary>Whoever comes out of a merge or a house with others finds a place of his own.</summary>
    [Fact]
    public void NobodyLandsOnAnother()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        game.Step(30);
        // Keeps them from walking off by themselves, so that where they land is the work of the
        // drop alone.
        Monster.PauseMonsterUpdateFromGuide(true);
        foreach (var creature in Monster.Monsters)
        {
            creature.SetToIdle();
            // All start from the centre of the same cell, and each must end where there is room
            // for him.
            creature.SetRootPosition(Board.Instance.GetCell(2, 1)!.Center);
            Globals.SwoopDropToFreeMetaCell(creature);
        }
        game.Step(180);
        Assert.All(Monster.Monsters, static it => Assert.True(it.HasRoomAt(it.Position2D)));
    }

    [Theory]
    [InlineData(50, 2)]
    [InlineData(110, 1)]
    [InlineData(500, 0)]
    public void TheySleepOnWhileNobodyPlays(int secondsAway, int stillAsleep)
    {
        ulong[] queue;
        using (var game = new HeadlessGame(Camp, _folder.Path, isHome: true))
        {
            var home = SendAllToBed(game);
            // Fifteen seconds, after up to ten in SendAllToBed. The first then has 35 to 45
            // seconds left, so 50 away wake him only, 110 the second as well, and 500 all three.
            game.Step(TenSeconds * 3 / 2);
            // GUIDs, because the second game makes new objects for the same creatures.
            queue = [.. home.Sleepers.Select(static it => it.GUID)];
            QVSaveLoad.AutoSaveLevel();
        }
        // Read before the second game begins, so that the absence counts from the end of the
        // first.
        var now = new DateTimeOffset(Clock.UtcDate);
        using (var game = new HeadlessGame(Camp, _folder.Path, isHome: true))
        {
            var home = Component_MonsterHome.GetAllMonsterHomes()![0];
            Assert.Equal(queue, home.Sleepers.Select(static it => it.GUID));
            Clock.Set(now.AddSeconds(secondsAway));
            Component_MonsterHome.Application_UnSuspended();
            game.Step();
            // The seconds stand on both sides only to name the case when it fails.
            Assert.Equal((secondsAway, stillAsleep, 3), (secondsAway, home.Sleepers.Count, Monster.NumMonsters));
            // They get up from the front, so the last ones of the old queue remain, in their
            // order. For 0 the range is empty.
            Assert.Equal(queue[^stillAsleep..], home.Sleepers.Select(static it => it.GUID));
        }
    }

    [Fact]
    public void NobodySleepsForMonthsAfterTheClockWasWrong()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        var home = SendAllToBed(game);
        // An end of sleep kept as a time of day would now lie 300 days ahead. Instead the whole
        // queue has about its three minutes again.
        Clock.Set(new DateTimeOffset(Clock.UtcDate).AddDays(-300));
        game.Step();
        Assert.InRange(home.GetSleepSecondsLeftForAllOccupants(), 170, 180);
    }

    [Fact]
    public void WhenTheirHouseGoesEverybodyGetsUp()
    {
        using var game = new HeadlessGame(Camp, isHome: true);
        var home = SendAllToBed(game);
        home.SceneObject.Get<DrawnObject>()!.DestroyDrawnObject(DeathReasonID.Sold);
        game.Step(TenSeconds);
        Assert.Equal((3, 3), (Monster.NumMonsters, Monster.ActiveMonsters.Count));
        // Being up isn't enough: nobody may still point to the sold house or stay hidden.
        Assert.DoesNotContain(Monster.Monsters, static it => it.HomeCurrentlyInside || !it.m_root.Active);
    }

    [Fact]
    public void WhatIsCarriedIsThereAgain()
    {
        ulong carried;
        using (var game = new HeadlessGame("fg...\n.....", _folder.Path, isHome: true))
        {
            // Steps until the creature has something in its hands, ten seconds at most, so that
            // the save catches it in the act.
            for (int i = 0; i < TenSeconds && !Monster.Monsters[0].m_carryObject; i++) game.Step();
            carried = Monster.Monsters[0].m_carryObject!.GUID;
            QVSaveLoad.AutoSaveLevel();
        }
        using (var game = new HeadlessGame("fg...\n.....", _folder.Path, isHome: true))
        {
            Assert.Equal(carried, Monster.Monsters[0].m_carryObject!.GUID);
            Monster.Monsters[0].DestroyDrawnObject(DeathReasonID.Sold);
            game.Step(TenSeconds / 5);
            // The same GUID and only one of them: the find was neither lost nor doubled when its
            // carrier was sold.
            Assert.Equal(carried, Assert.Single(DrawnObject.GetDefObject("x")!).GUID);
            Assert.Contains('x', game.Board);
        }
    }

    /// <summary>
    /// Half a second lets the board settle, and ten more let everybody reach the house. That is
    /// less than a minute's sleep, so nobody is up again when the caller begins to count.
    /// </summary>
    static Component_MonsterHome SendAllToBed(HeadlessGame game)
    {
        game.Step(30);
        Monster.AllMonsterToSleep(tutor: false);
        game.Step(TenSeconds);
        return Component_MonsterHome.GetAllMonsterHomes()![0];
    }
}
