/*
 * Checks what a player on the island pays for tea and what he gets from cards, the subscription
 * and the offers, with the clock moved by hand. Visit builds a headless game on a fixed Monday at
 * ten with known currencies; a test then buys, moves Clock and compares prices, states and the
 * IslandEnergy total. Results hang on the time since earlier purchases, so the order of buying and
 * stepping matters. The test of the trip home and back drives a GameRun through scene changes
 * instead.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Island tea, and what is paid for it.</summary>
public sealed class IslandTeaTests
{
    /// <summary>
    /// The offer tests count weekdays from this date, so another one would shift which offers are
    /// open.
    /// </summary>
    const string Monday = "2026-03-02";

    /// <summary>
    /// Ten pots in a row: one free, one for 1000 Emblems, then Premium from 30 in steps of 30 up to
    /// 210, where it stays. The Premium prices add up to 1050, which the 5000 from Visit covers.
    /// </summary>
    [Fact]
    public void EachPotIsDearerUntilThePriceHasSlept()
    {
        using var game = Visit();
        (CurrencyID, int)[] prices = [(CurrencyID.Emblems, 0), (CurrencyID.Emblems, 1000), .. new[] { 30, 60, 90, 120, 150, 180, 210, 210 }.Select(static dew => (CurrencyID.Premium, dew))];
        foreach (var price in prices)
        {
            Assert.Equal(price, IslandTea.Price);
            Assert.True(IslandTea.Buy(price));
        }
        // After 23:49 the price is still 210; one minute later it has fallen, to the second entry
        // and not to the free pot.
        Clock.Step(new TimeSpan(23, 49, 0).TotalSeconds);
        Assert.Equal(210, IslandTea.Price.Amount);
        Clock.Step(new TimeSpan(0, 1, 0).TotalSeconds);
        Assert.Equal(prices[1], IslandTea.Price);
        Assert.Equal(prices.Length * IslandTea.Pot, Currencies.IslandEnergy);
    }

    /// <summary>Bought on Monday evening and on Tuesday morning: what is dear then is cheap again on Tuesday evening.</summary>
    [Fact]
    public void ANewDayMakesTeaCheapAndLetsThePriceSleepOn()
    {
        using var game = Visit();
        At("20:00:00");
        LocalDB.UpdateIslandTime();
        // These cost nothing, 1000 Emblems and 30 Premium, so the next would be 60.
        for (int pot = 0; pot < 3; pot++) Assert.True(IslandTea.Buy(IslandTea.Price));
        // The second pot used up the Emblems that Visit gave, and Tuesday's pot costs 1000 again.
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 1000, allowOverflowOfCap: true);
        Clock.Step(TimeSpan.FromHours(12).TotalSeconds);
        // At 08:00 on Tuesday only twelve hours have passed, so the wait of 23:50 can't be what
        // lowers the price.
        IslandTea.BeginDay();
        Assert.Equal((CurrencyID.Emblems, 1000), IslandTea.Price);
        Assert.True(IslandTea.Buy(IslandTea.Price));
        Assert.Equal((CurrencyID.Premium, 30), IslandTea.Price);
        // Now it is 23:50 since Monday's pots but only 11:50 since the morning's. The price falls
        // all the same, so Tuesday's pot hasn't started the wait afresh.
        Clock.Step(new TimeSpan(11, 50, 0).TotalSeconds);
        Assert.Equal((CurrencyID.Emblems, 1000), IslandTea.Price);
    }

    /// <summary>Four times a day, and never the same twice.</summary>
    [Fact]
    public void CardsLieThereForTwoHoursAndOneIsTurned()
    {
        using var game = Visit();
        LuckyDrawDefinition.LoadLuckyDrawConfig();
        int all = 0;
        foreach (var (card, hour) in new[] { 8, 12, 17, 21 }.Index())
        {
            // A round opens just after the full hour: closed at 08:00:00, open at 08:00:01.
            At($"{hour:00}:00:00");
            Assert.False(IslandLuck.IsOpen);
            At($"{hour:00}:00:01");
            Assert.True(IslandLuck.IsOpen);
            all += IslandLuck.Draw(card);
            // The tuple is evaluated from left to right: IsOpen is read after the first draw, then
            // a second draw must give 0.
            Assert.Equal((false, 0), (IslandLuck.IsOpen, IslandLuck.Draw(card)));
        }
        Assert.Equal(0, IslandLuck.Draw(5));
        // From 21:00:01 to 08:00 the next morning it is eleven hours less one second. The turned
        // cards must come from four different rows.
        Assert.Equal((11 * 3600 - 1, 4), (IslandLuck.SecondsLeft, IslandLuck.Turned.DistinctBy(static it => it.Row).Count()));
        Assert.Equal(all, Currencies.IslandEnergy);
        Assert.Contains(LuckyDrawDefinition.All, static it => it.reward >= UIPanel_EnergyShop_LuckyDraw.Much);
    }

    /// <summary>
    /// Buying gives a portion at once and each following day another, so a card of seven days gives
    /// eight. DaysReceived starts at 1 and stops at SubscriptionDays.
    /// </summary>
    [Fact]
    public void AWeekOfTeaIsDrunkDayByDay()
    {
        using var game = Visit();
        IslandMenu_ItemDefinition.Init_LoadDefinitions();
        var card = IslandMenu_ItemDefinition.All.Find(static it => it.isSubscription)!;
        Assert.True(card.Buy());
        for (int day = 1; day <= card.SubscriptionDays; day++)
        {
            // Receive and Buy are called here to be refused. Had either gone through,
            // DaysReceived, which is read after them, or the energy total at the end would be
            // wrong.
            Assert.Equal((IslandTeaState.Tomorrow, false, false, day, false), (card.State, card.Receive(), card.Buy(), card.DaysReceived, card.IsLastMorning));
            Clock.Step(TimeSpan.FromDays(1).TotalSeconds);
            Clock.Step(60); // he comes a little later each day, and was told that there would be some
            Assert.True(card.Receive());
        }
        Assert.Equal((1 + card.SubscriptionDays) * card.RewardCount, Currencies.IslandEnergy);
        Assert.Equal((card.SubscriptionDays, true), (card.DaysReceived, card.IsLastMorning)); // it said "Day 8 of 7", and the day before that this was the last of the week
        Assert.Equal(IslandTeaState.Resting, card.State); // nobody promises more
        Clock.Step(card.SecondsOfRest + 1);
        Assert.Equal(IslandTeaState.ForSale, card.State);
    }

    /// <summary>Each comes once, and what was bought isn't offered again until its next time.</summary>
    [Fact]
    public void EachPackGivesWhatItSays()
    {
        using var game = Visit();
        PaidOffer.LoadAll();
        IslandMenu_ItemDefinition.Init_LoadDefinitions();
        Assert.Equal([true, true], [IslandOffer.Workday.IsOpen, IslandOffer.Supply.IsOpen]);
        foreach (var pack in OfferPack.Family("IslandPack"))
        {
            int before = Currencies.IslandEnergy;
            // Calls the payment callback directly, with the pack's goods as JSON payload, so the
            // delivery is tested without a shop.
            Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, pack.BillingID, System.Text.Json.JsonSerializer.Serialize(pack.Goods));
            Assert.Equal(IslandPacks.SipsIn(pack.Goods), Currencies.IslandEnergy - before);
        }
        Assert.Equal([false, false], [IslandOffer.Workday.IsOpen, IslandOffer.Supply.IsOpen]);
        // At 20:00 Supply is back. Workday would still be open at this hour had it not been
        // bought.
        Clock.Step(TimeSpan.FromHours(10).TotalSeconds);
        Assert.Equal([false, true], [IslandOffer.Workday.IsOpen, IslandOffer.Supply.IsOpen]);
    }

    /// <summary>He buys all of it while his clock is a year ahead. The day after it was put right, everything is as after any other day.</summary>
    [Fact]
    public void NobodyWaitsForAYearThatOnlyAWrongClockHasShown()
    {
        using var game = Visit();
        LuckyDrawDefinition.LoadLuckyDrawConfig();
        IslandMenu_ItemDefinition.Init_LoadDefinitions();
        var card = IslandMenu_ItemDefinition.All.Find(static it => it.isSubscription)!;
        At("08:30:00");
        // 364 days are 52 whole weeks, so the wrong clock shows a Monday too.
        Clock.Step(TimeSpan.FromDays(364).TotalSeconds);
        for (int pot = 0; pot < 3; pot++) Assert.True(IslandTea.Buy(IslandTea.Price));
        Assert.True(card.Buy() && IslandLuck.Draw(0) > 0 && IslandOffer.Supply.IsOpen);
        IslandOffer.Supply.MarkBought();

        // The purchases now lie almost a year in the future. Card, draw and offer may still be
        // closed, but one day later they have to be open.
        At("08:30:00");
        Assert.Equal((IslandTeaState.Tomorrow, false, false, CurrencyID.Emblems), Look());
        Clock.Step(TimeSpan.FromDays(1).TotalSeconds);
        Assert.Equal((IslandTeaState.Ready, true, true, CurrencyID.Emblems), Look());

        (IslandTeaState, bool, bool, CurrencyID) Look() => (card.State, IslandLuck.IsOpen, IslandOffer.Supply.IsOpen, IslandTea.Price.Currency);
    }

    /// <summary>
    /// Hours count from Monday 10:00: 25 is Tuesday 11:00, 120 is Saturday 10:00, 157 is Sunday
    /// 23:00.
    /// </summary>
    [Theory]
    [InlineData(0, "Supply Workday")]
    [InlineData(23, "Supply Workday")]
    [InlineData(25, "Supply")]
    [InlineData(5 * 24, "Supply Weekend")]
    [InlineData(6 * 24 + 13, "Supply")]
    [InlineData(7 * 24, "Supply Workday")]
    public void OffersComeInTheirOwnHours(int hours, string open)
    {
        using var game = Visit();
        string seen = "";
        for (int hour = 0; hour <= hours; hour++)
        {
            // Read before the clock moves, so the last answer belongs to exactly the given hour.
            seen = string.Join(' ', new[] { (IslandOffer.Supply, "Supply"), (IslandOffer.Weekend, "Weekend"), (IslandOffer.Workday, "Workday") }
                .Where(static it => it.Item1.IsOpen).Select(static it => it.Item2));
            Clock.Step(TimeSpan.FromHours(1).TotalSeconds);
        }
        Assert.Equal(open, seen);
    }

    /// <summary>He plays past midnight there, drinks what the new day has brought, goes home and comes back.</summary>
    [Theory]
    [InlineData(23)]
    [InlineData(1)]
    public void ADayThatBeginsOnTheIslandBringsItsTeaOnce(int hour)
    {
        // From 23:50 the date changes; from 01:50 it stays the same and only the hour moves on to
        // six. Both must end alike.
        using var game = new GameRun(now: new(2026, 1, 5, hour, 50, 0));
        game.Enter();
        Go(LevelManager.EnterIslandLevel, static () => Game.InDemonIsland);
        Clock.Set(new(2026, 1, hour > 12 ? 6 : 5, 6, 0, 0, default));
        game.Step(60 * Clock.Rate);
        // With Amount at 0 the purse plays no part, whichever currency is due.
        for (int pot = 0; pot < 2; pot++) Assert.True(IslandTea.Buy(IslandTea.Price with { Amount = 0 }));
        Prefs.SetInt(Consts.IES_VideoTimes, 0);
        // If the way home and back began the day again and reset either value, the pair would
        // differ.
        var before = (IslandTea.Price, IslandTea.VideoTimesLeftToday);
        Go(Game.Request_LoadHome, static () => Game.InHomeCampArea);
        Go(LevelManager.EnterIslandLevel, static () => Game.InDemonIsland);
        Assert.Equal(before, (IslandTea.Price, IslandTea.VideoTimesLeftToday));

        void Go(Action leave, Func<bool> isThere)
        {
            leave();
            game.Until(() => isThere() && Game.IsPlayable);
            game.Step(5 * Clock.Rate);
        }
    }

    /// <summary>At ten in the morning, with a full purse and an empty pot.</summary>
    static HeadlessGame Visit()
    {
        var game = new HeadlessGame("....\n....", place: Consts.LEVEL_ISLAND, prepare: static level => level.EventType = EventTypeID.DemonIsland);
        At("10:00:00");
        UI_TutorManager.MarkDone(Enum.GetValues<TutorStep>());
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 5000, allowOverflowOfCap: true);
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 1000, allowOverflowOfCap: true);
        // Starting from zero lets tests compare IslandEnergy directly with what was handed out.
        Currencies.SetCurrencyAmount(CurrencyID.IslandEnergy, 0, allowOverflowOfCap: true);
        return game;
    }

    /// <summary>
    /// Sets an absolute time, so it can also turn the clock back, as the test of the wrong clock
    /// needs.
    /// </summary>
    static void At(string time) => Clock.Set(new(DateTime.Parse($"{Monday} {time}"), TimeSpan.Zero));
}
