/*
 * Walks through the birthday event in a full GameRun: when it is open, how tasks earn candles,
 * what candles buy, and what survives a night, a year or a crash. Most tests call Begin once and
 * then Arrive for each date. Arrive sets the server time before it makes the event look again,
 * since the event would otherwise work with the old date. Tasks, shop items and the candle count
 * are static members of UI_Birthday_Shop_Btn.
 */
namespace Corvalis.Brambleton.Tests;

public class BirthdayTests
{
    static readonly DateTimeOffset Eve = new(2026, 12, 24, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// The days around the edges: closed on the 21st, open on the 23rd, closed again on the 29th.
    /// </summary>
    [Theory]
    [InlineData("2026-12-21", false)]
    [InlineData("2026-12-23", true)]
    [InlineData("2026-12-29", false)]
    public void ItLastsAWeek(string day, bool isOpen)
    {
        using var game = new GameRun();
        Begin(game);
        Arrive(DateTimeOffset.Parse($"{day}T12:00Z"));
        Assert.Equal(isOpen, CommonUISystem.Instance.mainPanel.BirthdayShopBtn.SceneObject.Active);
        Assert.Equal(isOpen, UI_Birthday_Shop_Btn.CheckAndUpdateAllowSpawnToken());
    }

    /// <summary>The tasks of a day pay once. What candles buy comes once, too, and is gone when there is none left.</summary>
    [Fact]
    public void CandlesAreEarnedAndSpentOnce()
    {
        using var game = new GameRun();
        Begin(game);
        Arrive(Eve);
        Assert.Equal(5, UI_Birthday_Shop_Btn.AnniversaryTasks.Select(static task => task.Data).Distinct().Count());
        // Days are visited out of order and repeatedly: Eve, the day before, Eve again, and the
        // next day twice. Going back must not make a day pay anew.
        foreach (int day in new[] { 0, -1, 0, 1, 1 })
        {
            Arrive(Eve.AddDays(day));
            foreach (var task in UI_Birthday_Shop_Btn.AnniversaryTasks)
            {
                task.ForceComplete();
                UI_Birthday_Shop_Btn.Receive(task);
            }
        }
        // A day pays four tasks of 3 and a challenge of 6, so 18. Two days count, which makes 36;
        // the visit to the earlier day and the repeats add nothing.
        Assert.Equal(2 * (4 * 3 + 6), UI_Birthday_Shop_Btn.Tokens);

        var egg = UI_Birthday_Shop_Btn.AnniversaryShopItems[0];
        egg.BuyTimesLeft = 2;
        int bought = 0;
        // Five attempts for two pieces. Buy returns whether it sold, and the refused attempts must
        // not cost candles, as the sum below shows.
        for (int i = 0; i < 5; i++) bought += UI_Birthday_Shop_Btn.Buy(egg, CommonUISystem.Instance.mainPanel.settingBtn) ? 1 : 0;
        Assert.Equal((2, 0, 36 - 2 * egg.itemCost), (bought, egg.BuyTimesLeft, UI_Birthday_Shop_Btn.Tokens));
        // Bought eggs are not put straight on the board; they wait in the goods ship.
        Assert.Equal(2, GoodsShipManager.GetPerfabNameFromGoodsShip().Count(static it => it == "Mystery_Egg_1"));
    }

    /// <summary>Merges bring candles until the last evening.</summary>
    [Fact]
    public void WhoeverHasBoughtAllPresentsStillFindsOne()
    {
        const int Candles = 1000;

        using var game = new GameRun();
        Begin(game);
        Arrive(Eve);
        Prefs.SetInt(Consts.AnniversaryToken, Candles);
        var presents = UI_Birthday_Shop_Btn.AnniversaryShopItems;
        // Ends when nothing that is left can be paid. The unlimited present never runs out, so it
        // uses up the remaining candles after the others are sold out.
        while (presents.Find(static it => it is { Affordable: true, BuyTimesLeft: > 0 }) is { } present)
            Assert.True(UI_Birthday_Shop_Btn.Buy(present, CommonUISystem.Instance.mainPanel.settingBtn));
        // Exactly one present may still be for sale, and buying it has not lowered its count.
        Assert.Equal(AnniversaryShopItem.Unlimited, Assert.Single(presents, static it => it.BuyTimesLeft > 0).BuyTimesLeft);
    }

    [Fact]
    public void EachDayHasItsOwnChallenge()
    {
        using var game = new GameRun();
        Begin(game);
        var challenges = new HashSet<int>();
        for (int day = 22; day < 29; day++)
        {
            Arrive(new(2026, 12, day, 12, 0, 0, TimeSpan.Zero));
            // Index 4 is the challenge of the day. Add returns false for an ID that was seen
            // before, so a repeat within the seven days from the 22nd to the 28th fails.
            Assert.True(challenges.Add(UI_Birthday_Shop_Btn.AnniversaryTasks[4].Data.TaskID));
        }
    }

    /// <summary>Ponies were asked for each day, and are in the save as the first of all challenges.</summary>
    [Fact]
    public void WhoHasGatheredPoniesForTodayMergesThem()
    {
        using var game = new GameRun();
        Begin(game);
        Arrive(Eve);
        // The last number is the challenge, here 0. The order is written after the first arrival,
        // which would have stored its own, and is read by the second.
        Prefs.SetString(Consts.AnniversaryTaskOrder, "3,1,0,2,0");
        Arrive(Eve);
        GameActionHandler.RegisterAction(GameActionTypeID.Match, DrawnObject.CreateInFreeCell("Dragon_Pegasus_1_Root"));
        Assert.Equal(PrizeState.Ready, UI_Birthday_Shop_Btn.AnniversaryTasks[4].State);
    }

    /// <summary>The game is killed at any moment after the tap.</summary>
    [Fact]
    public void ACandleIsOnTheBoardOrCounted()
    {
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (var game = new GameRun(folder.Path))
        {
            game.Enter();
            var candle = DrawnObject.CreateInFreeCell(UI_Birthday_Shop_Btn.TokenPrefabName)!;
            game.Step(60);
            // One state is kept from before the tap, where the candle still lies on the board.
            plug.Pull();
            candle.Tapped();
            for (int i = 0; i < 5; i++)
            {
                // Comes before the frames, so the first of these states is from directly after the
                // tap, with nothing run in between.
                plug.PullUnsaved();
                game.Step(20);
            }
        }
        foreach (string disk in plug.Left)
        {
            using var later = new GameRun(disk);
            later.Enter();
            // Exactly one of the two must hold. Both would mean that the candle was doubled,
            // neither that it was lost.
            Assert.NotEqual(DrawnObject.GetDefObject(UI_Birthday_Shop_Btn.TokenPrefabName) is { Count: > 0 }, UI_Birthday_Shop_Btn.Tokens > 0);
        }
    }

    /// <summary>But not those of last year's party.</summary>
    [Theory]
    [InlineData(1, 4 * 3 + 6)]
    [InlineData(365, 0)]
    public void CandlesThatWereEarnedInTheEveningAreThereInTheMorning(int days, int candles)
    {
        using var game = new GameRun();
        Begin(game);
        Arrive(Eve);
        // The tasks are completed but not received. The next day still credits their 18 candles,
        // without a tap by the player.
        foreach (var task in UI_Birthday_Shop_Btn.AnniversaryTasks) task.ForceComplete();
        Arrive(Eve.AddDays(days));
        // Looking twice at the same day must not credit the candles twice.
        Arrive(Eve.AddDays(days));
        Assert.Equal(candles, UI_Birthday_Shop_Btn.Tokens);
        Assert.All(UI_Birthday_Shop_Btn.AnniversaryTasks, static task => Assert.Equal(PrizeState.Coming, task.State));
    }

    /// <summary>The server tells its time only when the player has gone out.</summary>
    [Fact]
    public void ItWaitsUntilThePlayerIsHome()
    {
        using var game = new GameRun();
        Begin(game);
        for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
        game.Step(60);
        LevelManager.EnterLevelAndChargeEnergy(Consts.LEVEL_START_2);
        game.Until(static () => !Game.InAHomeArea && Game.IsPlayable);
        // The date falls into the party, but the player is in a level, so the button stays hidden.
        Arrive(Eve);
        Assert.False(CommonUISystem.Instance.mainPanel.BirthdayShopBtn.SceneObject.Active);
        Game.Request_LoadHome();
        game.Until(static () => Game.InAHomeArea && Game.IsPlayable);
        // Arrive isn't called again: coming home is enough for the button to appear.
        Assert.True(CommonUISystem.Instance.mainPanel.BirthdayShopBtn.SceneObject.Active);
    }

    static void Begin(GameRun game)
    {
        // Level one counts as won and the dragon power is at the event's limit before the first
        // date is told. Tests that need an open party call this before Arrive.
        game.Enter();
        LevelDataManager.LevelData[Consts.LEVEL_START_1].TimesWon = 1;
        DrawnObject.TotalDragonPower = EventLevelConfig.dragonPowerLimit;
    }

    /// <summary>It is looked at once in a run, unless the player takes over another save.</summary>
    static void Arrive(DateTimeOffset now)
    {
        LocalDB.UpdateServerTime(now.ToUnixTimeSeconds());
        // The event looks at the date once in a run. Without this reset a second Arrive would
        // change nothing.
        UI_Birthday_Shop_Btn.ResetInit();
        Feature.TellDate();
        CommonUISystem.Instance.mainPanel.BirthdayShopBtn.CheckStatus();
    }
}
