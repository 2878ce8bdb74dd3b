/*
 * Tests timed chests that wait in an inventory, and the daily box that can be claimed at home. The
 * chest tests and the one about a clock that was ahead go through Open, which starts a headless
 * home board on a temporary folder, sets the clock, loads the saved inventory and makes "x" a
 * chest of four hours and 30 gems. The box has a test of its own in a full GameRun. Managers,
 * Clock, Currencies and NoPurchaseModeOn are static, so a test must open its game before it
 * touches them, and time passes for the chests by Clock.Set.
 */
using static Corvalis.Brambleton.VictoryChestState;

namespace Corvalis.Brambleton.Tests;

/// <summary>Suitcases that open with time, and the box on the doorstep.</summary>
public sealed class SuitcaseTests
{
    static readonly DateTimeOffset Noon = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Asks the manager at each use, so after a second Open it shows the inventory as it has been
    /// loaded then.
    /// </summary>
    static VictoryChestVO[] Places => VictoryChestManager.chestsInventory;

    [Fact]
    public void OneAtATimeOpensEvenWhileTheGameIsClosedAndIsTakenOnce()
    {
        using var folder = new TemporaryFolder();
        // The first game is disposed before the second opens on the same folder, so the unlocking
        // has to survive a restart.
        using (Open(folder, Noon))
        {
            // Three chests fill the inventory. HasMoreToDo is true only until one of them is
            // opening: two are still locked afterwards, but neither may be started.
            for (int i = 0; i < 3; i++) VictoryChestManager.AddNewChestToInventory("x");
            Assert.False(VictoryChestManager.IsThereFreeSpace());
            Assert.True(VictoryChestManager.HasMoreToDo);
            Assert.True(VictoryChestManager.StartUnlocking(Places[1]));
            Assert.False(VictoryChestManager.HasMoreToDo);
            Assert.False(VictoryChestManager.StartUnlocking(Places[0]));
            Assert.Equal([Locked, Unlocking, Locked], Places.Select(static place => place.GetState()));
        }
        // Exactly the unlock time of 4 * 3600 seconds has passed, so nothing is left to wait for
        // and the chest is ready at the boundary itself.
        using var later = Open(folder, Noon + TimeSpan.FromHours(4));
        Game.NoPurchaseModeOn = true; // what is ready costs nothing
        Assert.Equal((Ready, 0, 0), (Places[1].GetState(), Places[1].TimeToUnlockInSeconds, VictoryChestManager.PriceOf(Places[1])));
        Assert.True(VictoryChestManager.CollectChest(Places[1]));
        Assert.False(VictoryChestManager.CollectChest(Places[1]));
        later.Step(120);
        Assert.Equal((1, Empty, true), (later.Board.Count('x'), Places[1].GetState(), DrawnObject.GetDefObject("x")![0].m_onTapCostPaid));
        // Places 0 and 2 are still full, so the new chest has to land in the emptied one between
        // them.
        VictoryChestManager.AddNewChestToInventory("x");
        Assert.Equal(Locked, Places[1].GetState());
    }

    [Fact]
    public void WhatIsTakenOutSaysItsNameWhenTheBoardCanBeSeen()
    {
        using var folder = new TemporaryFolder();
        using var game = Open(folder, Noon);
        VictoryChestManager.AddNewChestToInventory("x");
        VictoryChestManager.StartUnlocking(Places[0]);
        Clock.Set(Noon + TimeSpan.FromHours(4));
        // An open panel hides the board. The thing arrives all the same, but its name is held back
        // until CloseAllUI, and then it is shown once.
        UIManager.Instance.OpenUIPanel(GoalFog_InfoPanel.Path);
        Assert.True(VictoryChestManager.CollectChest(Places[0]));
        game.Step(120);
        Assert.Equal((1, 0), (game.Board.Count('x'), CountNames()));
        UIManager.Instance.CloseAllUI();
        game.Step(90);
        Assert.Equal(1, CountNames());

        static int CountNames() => Scenes.Components.OfType<FloatingText>().Count();
    }

    [Fact]
    public void WhatIsTakenOutNeverFallsAsleep()
    {
        using var folder = new TemporaryFolder();
        using var game = Open(folder, Noon);
        // Only the rightmost cell stays alive, so the one place where the thing can lie awake is
        // known: "...." ends as ":::x".
        foreach (var cell in Board.Instance.LivingCells.OrderBy(static it => it.Center.X).SkipLast(1).ToList()) cell.MakeDead(1);
        VictoryChestManager.AddNewChestToInventory("x");
        Game.NoPurchaseModeOn = true;
        VictoryChestManager.StartUnlocking(Places[0]);
        Clock.Set(Noon + TimeSpan.FromHours(4));
        Assert.True(VictoryChestManager.CollectChest(Places[0]));
        Assert.Equal((":::x", false), (game.Board, DrawnObject.GetDefObject("x")![0].ShowDead));
    }

    /// <summary>
    /// The price is the full 30 times the share of the four hours that is left: 3 of 4 hours give
    /// 22.5, which becomes 23, and a chest that hasn't been started costs all of it.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 30)]
    [InlineData(true, 0, 30)]
    [InlineData(true, 1, 23)] // 22.5
    [InlineData(true, 4, 0)]
    public void ThePriceSinksWithTheTimeThatIsLeft(bool isOpening, int hours, int price)
    {
        using var folder = new TemporaryFolder();
        using var game = Open(folder, Noon);
        VictoryChestManager.AddNewChestToInventory("x");
        if (isOpening) VictoryChestManager.StartUnlocking(Places[0]);
        Clock.Set(Noon + TimeSpan.FromHours(hours));
        // One gem too few must be refused, and one too many must leave exactly 1, which pins the
        // price from both sides: for 23 it tries 22 and then 24. A price of 0 has no refusal to
        // test, and a first attempt would already empty the place.
        Currencies.SetCurrencyAmount(CurrencyID.Premium, Math.Max(0, price - 1), allowOverflowOfCap: true);
        if (price > 0) Assert.False(VictoryChestManager.CollectChest(Places[0]));
        Currencies.SetCurrencyAmount(CurrencyID.Premium, price + 1, allowOverflowOfCap: true);
        Assert.True(VictoryChestManager.CollectChest(Places[0]));
        Assert.Equal(1, Currencies.Premium);
    }

    [Fact]
    public void TheDoorstepHasABoxAfterTwentyThreeHoursAndBeginsAgainAfterTheLast()
    {
        using var run = new GameRun();
        run.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        run.Until(() => Game.IsPlayable);
        QVDailyChestsManager.SpawnChest();
        run.Step(60);
        Clock.Set(Noon);
        Assert.False(QVDailyChestsManager.IsDailyChestUnlocked);
        // Before the first level has been won there is no box to claim, even though none has been
        // claimed yet.
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;

        var boxes = new List<string>();
        // The first box is taken at noon, and a claim exactly 23 hours later is still refused.
        // Later boxes are taken two seconds past a multiple of 23 hours, so FastForwardToNextChest
        // has to bring the next one forward. After the last round nothing follows, so it isn't
        // called.
        for (int day = 0; day < 8; day++)
        {
            Assert.Equal(DrawnObject.GetDefObject(QVDailyChestsManager.Daily_Chest_Prefab)![0].Position2D, Feature.Sight); // he may have moved it
            Assert.True(QVDailyChestsManager.TryClaimChest(boxes.Add));
            Assert.False(Feature.Sight.HasValue); // there is nothing to see
            Clock.Set(Noon + TimeSpan.FromHours(23 * (day + 1)));
            Assert.False(QVDailyChestsManager.TryClaimChest(boxes.Add));
            Clock.Set(Noon + TimeSpan.FromHours(23 * (day + 1)) + TimeSpan.FromSeconds(1));
            if (day < 7) QVDailyChestsManager.FastForwardToNextChest();
            Clock.Set(Noon + TimeSpan.FromHours(23 * (day + 1)) + TimeSpan.FromSeconds(2));
        }
        // Seven boxes make a round: index 6 is its last, and index 7 must be the same as index 0.
        Assert.Equal((8, "Home_Chest_4", boxes[0]), (boxes.Count, boxes[6], boxes[7]));
    }

    [Fact]
    public void NobodyWaitsAYearBecauseTheClockWasOneAhead()
    {
        using var folder = new TemporaryFolder();
        using var game = Open(folder, Noon);
        // With start times a year ahead, each wait must be cut to its full length at most: 4
        // hours, 23 hours, and the 12 from noon to midnight. The first two are saved as file time,
        // the third as ticks.
        long nextYear = Noon.AddYears(1).ToFileTime();
        var suitcase = VictoryChestVO.From(new() { m_chestPrefabName = "x", m_hasStartedUnlocking = true, m_timeUnlockStarted = nextYear });
        QVDailyChestsManager.OnLoad(new() { timeOfLastDailyChest = nextYear });
        DailyQuestManager.Load(new() { lastRefreshTime = Noon.AddYears(1).Ticks });
        Assert.Equal((4, 23, 12), (suitcase.TimeToUnlockInSeconds / 3600, QVDailyChestsManager.GetTimeUntilDailyChestUnlocked().TotalHours, DailyQuestManager.GetTimeRemaining().TotalHours));
    }

    /// <summary>
    /// The clock must be set before OnLoad, which reads the saved chests against it. A folder
    /// without a save gives null, and then an empty model is loaded. The definition of "x" is
    /// changed in place, so its unlock time and cost hold for chests that were loaded before, too.
    /// </summary>
    static HeadlessGame Open(TemporaryFolder folder, DateTimeOffset now)
    {
        var game = new HeadlessGame("....", folder.Path, isHome: true);
        Clock.Set(now);
        VictoryChestManager.OnLoad(ModelPlayerData.localSavePlayerData ?? new());
        var kind = MatchObjectDefinition.Definitions["x"]!;
        (kind.TimedUnlockSeconds, kind.TapBehavior) = (4 * 3600, new() { OnTapGemCost = 30 });
        return game;
    }
}
