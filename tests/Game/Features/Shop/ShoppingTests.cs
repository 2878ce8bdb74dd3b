/*
 * Buys through ShopPurchase and checks that purse, goods and purchase counts agree, also after a
 * restart from a copy of the disk. The broad test walks through real offers with Buy and
 * CountOwned, and a small Ware offer takes copies from within a purchase. The other tests set up
 * single offers to check prices, unlocking, order on the shelf and limits in time. Game state is
 * static, so a run has to be disposed before the next one is opened on another disk.
 */
using static Corvalis.Brambleton.CurrencyID;

namespace Corvalis.Brambleton.Tests;

/// <summary>Buys everything that the real shops sell, and what nobody should be able to buy.</summary>
public sealed class ShoppingTests
{
    /// <summary>
    /// The purse before and the price of the Ware: a completed purchase leaves 60.
    /// </summary>
    const int Dew = 100, Price = 40;

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)] // then things come in parcels, and houses don't come at all
    [InlineData(true, true)] // on board there is always room
    public void WhateverIsSoldIsPaidOnceAndComesOnce(bool isBoardFull, bool comesByShip)
    {
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        // Runs parallel to plug.Left and offers: one Pull and one entry for each offer, so the
        // same index means the same moment in all three.
        var states = new List<(int Purse, int[] Owned)>();
        ShopOffer[] offers;
        using (GoHome(folder.Path))
        {
            foreach (var currency in new[] { Emblems, Stone }) Currencies.SetBaseCurrencyCaps(currency, 10_000);
            DailyQuestManager.RenewDay();
            Game.GoodsShipOn = comesByShip;
            while (isBoardFull && !Board.Instance.BoardTooFullFor()) DrawnObject.CreateInFreeCell("PlainGrass");
            offers =
            [
                .. Component_Plume_ShopMenu.MenuItemDefinitionsPerTag.Where(static it => it.Key is "home" or "FreeChest" or "shop_tutorial" or "Maple_Winter").SelectMany(static it => it.Value),
                .. Component_Plume_BuildMenu.MenuItemDefinitions.Where(static it => !it.IsIsland), .. Component_Plume_TimedShopMenu.smartTimedShopIds,
            ];
            // Keeps the loop below from passing on an empty or badly filtered list.
            Assert.InRange(offers.Length, 26, 60);
            foreach (var offer in offers)
            {
                int price = offer.GetCurrentCost(), before = CountOwned(offer);
                // Without a ship, a full board turns away just the offers of the build menu. The
                // others still come, in parcels.
                bool hasRoom = comesByShip || !isBoardFull || offer is not BuildMenu_ItemDefinition;
                // One short of the price: refused, with purse and goods untouched. A free offer
                // has no such case, as the purse can't be below zero.
                if (price > 0) Assert.Equal((false, price - 1, before), Buy(offer, purse: price - 1));
                // One more than the price, so 1 is left after a purchase and price + 1 after a
                // refusal. Paying twice or delivering twice would show at once.
                Assert.Equal((hasRoom, hasRoom ? 1 : price + 1, before + (hasRoom ? 1 : 0)), Buy(offer, purse: price + 1));
                plug.Pull();
                // Counts all offers, not just the one bought, so a later restart also shows
                // whether earlier purchases were kept.
                states.Add((Currencies.GetCurrencyAmount(offer.CurrencyType), [.. offers.Select(CountOwned)]));
            }
        }
        // Every fifth state is opened again: the offers with the index 4, 9, 14 and so on.
        for (int i = 4; i < states.Count; i += 5)
        {
            using var later = GoHome(plug.Left[i]);
            Assert.Equal(states[i].Purse, Currencies.GetCurrencyAmount(offers[i].CurrencyType));
            Assert.Equal(states[i].Owned, offers.Select(CountOwned));
        }

        static GameRun GoHome(string disk)
        {
            var game = new GameRun(disk);
            // The order matters: the game must be loaded before it can go home, and playable
            // before anything is bought or counted.
            game.Until(() => Game.IsLoaded);
            Game.GoTo(Consts.LEVEL_HOME);
            game.Until(() => Game.IsPlayable);
            return game;
        }
    }

    /// <summary>What is on the disk at each step is what a killed game leaves.</summary>
    [Fact]
    public void WheneverThePlugIsPulledItIsBoughtOrNot()
    {
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (new HeadlessGame("....", folder.Path, isHome: true))
        {
            Game.GoodsShipOn = false;
            Currencies.SetCurrencyAmount(Premium, Dew, allowOverflowOfCap: true);
            plug.Pull();
            // The Ware pulls the plug before and after it is put on the board, and once it is
            // counted. With the copies before and after the purchase, that makes the five expected
            // below.
            Assert.True(new ShopPurchase(new Ware(plug.Pull)).CompletePurchase());
            plug.Pull();
        }
        Assert.Equal(5, plug.Left.Count);
        foreach (string disk in plug.Left)
        {
            using var game = new HeadlessGame("....", disk, isHome: true);
            bool isBought = game.Board.Contains('x');
            // There are just two valid states: 60 left with the thing on the board and one
            // purchase counted, or 100 with neither. A copy in which one part was saved without
            // the others fails.
            Assert.Equal(isBought ? (Dew - Price, 1) : (Dew, 0), (Currencies.Premium, ShopSaveManager.CountPurchased("x")));
        }
    }

    /// <summary>The site knows what is built on it, whichever way it has come. A ship from the shop unloads itself.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AHouseComesAsItsSite(bool comesByShip)
    {
        using var game = new GameRun();
        game.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(() => Game.IsPlayable);
        ConsoleCommands.SkipLessons();
        Game.GoodsShipOn = comesByShip;
        var hut = Component_Plume_BuildMenu.GetBuildItemDef("RoundHut")!;
        // Taken before the purchase, as the price rises with it.
        int price = hut.GetCurrentCost();
        Buy(hut, purse: 1000);
        Assert.Equal(price + 3 * hut.CostIncrement, hut.GetCurrentCost()); // a hut is worth three tents, built or not
        // The pattern wants exactly one site, and doesn't match while the list is null or empty.
        game.Until(() => DrawnObject.GetDefObject("BuildSite_A_Root") is [_]);
        game.Step(60);
        // Same price as before the arrival: the hut may not be counted once as cargo and again as
        // a site.
        Assert.Equal(price + 3 * hut.CostIncrement, hut.GetCurrentCost());
        Assert.Equal("MonsterHouse_2", DrawnObject.GetDefObject("BuildSite_A_Root")![0].GetSaveDataObject().m_constructibleData!.m_targetPrefabName);
    }

    [Theory]
    [InlineData(0, -1, 100)]
    [InlineData(50, -1, 750)] // things of the steps 1, 2 and 3 are worth 1 + 3 + 9 of the first
    [InlineData(50, 500, 500)]
    [InlineData(50, 80, 750)] // a cap below the first price is none
    [InlineData(int.MaxValue, -1, int.MaxValue)]
    public void WhatThePlayerHasMakesTheNextOneDearer(int increment, int cap, int price)
    {
        using var game = new HeadlessGame("abc", isHome: true);
        // A step is worth three times the one below it, so the three things weigh 13, and an
        // increment of 50 gives 100 + 13 * 50 = 750. With the largest int as increment the sum
        // must stop at the largest int, not wrap round to a negative price.
        foreach (var (kind, step) in new[] { ("a", 1), ("b", 2), ("c", 3) }) MatchObjectDefinition.Definitions[kind]!.ItemLevel = step;
        // The increment goes by category, so the things on the board are filed under the one that
        // the offer names.
        DrawnObject.CategoryObjects[CategoryID.MonsterHouse] = DrawnObject.GetAllDrawnObjects();
        var offer = new ShopMenu_ItemDefinition { BaseCost = 100, CategoryCostIncrement = increment, CostIncrementCategory = CategoryID.MonsterHouse, CostCap = cap };
        Assert.Equal(price, offer.GetCurrentCost());
    }

    [Fact]
    public void StarsOpenAnOfferForGood()
    {
        using var game = new HeadlessGame("..", isHome: true);
        var offer = new ShopMenu_ItemDefinition { SaveID = "Egg", PrefabName = "x", StarsToUnlock = 10, CurrencyType = Emblems, BaseCost = 5 };
        var purchase = new ShopPurchase(offer);
        ConsoleCommands.SetStars(9);
        // With 9 of 10 stars the press must change nothing, and UnlockIn gives the one that is
        // missing.
        purchase.Event_Pressed();
        Assert.Equal((true, false, false, 1), (offer.Locked, offer.ReadyToUnlock, offer.Unlocked, offer.UnlockIn));

        ConsoleCommands.SetStars(10);
        Assert.True(offer.ReadyToUnlock);
        // This press opens the offer but doesn't buy it: the board is still empty below. Taking
        // the stars away afterwards must not lock it again.
        purchase.Event_Pressed();
        ConsoleCommands.SetStars(0);
        Assert.Equal((false, false, true, ".."), (offer.Locked, offer.ReadyToUnlock, offer.Unlocked, game.Board));
    }

    /// <summary>So nobody buys the wrong one at his next visit.</summary>
    [Fact]
    public void WhatIsOpenedKeepsItsPlace()
    {
        using var game = new HeadlessGame("..", isHome: true);
        ConsoleCommands.SetStars(10);
        ShopMenu_ItemDefinition Offer(string id, int order, int stars) => new() { SaveID = id, PrefabName = id, order = order, StarsToUnlock = stars };
        ShopOffer[] offers = [Offer("locked", 1, 11), Offer("ready", 3, 10), Offer("first", 2, 0), Offer("last", 4, 0)];
        // With 10 stars, the offer for 11 goes to the end although its order is 1. The one that is
        // ready to be opened is sorted among the open ones by its order, so opening it moves
        // nothing.
        string[] places = ["first", "ready", "last", "locked"];
        Assert.Equal(places, ShopOffer.Sort(offers).Select(static it => it.SaveID));
        new ShopPurchase(offers[1]).Event_Pressed();
        Assert.True(offers[1].Unlocked);
        Assert.Equal(places, ShopOffer.Sort(offers).Select(static it => it.SaveID));
    }

    /// <summary>What he has just opened doesn't run away from him. It has its new place when he comes again.</summary>
    [Fact]
    public void CardsStayWhereThePlayerLooks()
    {
        using var game = new HeadlessGame("..", isHome: true);
        ShopOffer a = new ShopMenu_ItemDefinition { PrefabName = "a", order = 2 }, b = new ShopMenu_ItemDefinition { PrefabName = "b", order = 1 };
        var shelf = new ShopShelf();
        shelf.Show([a, b]);
        var cards = shelf.Cards;
        shelf.Show([b, a]);
        // Compares references: showing the same offers in another order must keep the list of
        // cards. ReoderItems is what applies the order, b with 1 before a with 2.
        Assert.Same(cards, shelf.Cards);
        shelf.ReoderItems();
        Assert.Equal([b, a], shelf.Cards.Select(static card => card.Offer));
    }

    [Theory]
    [InlineData(2, -1, true, 2, 1)] // two a day, and again after midnight
    [InlineData(2, -1, false, 2, 0)]
    [InlineData(-1, 20, false, 1, 20)]
    [InlineData(-1, -1, false, 3, 0)]
    public void SomeThingsRunOutAndComeBack(int limit, int interval, bool isDaily, int sold, int hoursUntilNext)
    {
        using var game = new HeadlessGame("....", isHome: true);
        // Without the ship the things land on the board, where they are counted. Its four cells
        // hold the largest result, 3 + 1.
        Game.GoodsShipOn = false;
        // 23:00 local time, so a daily limit ends in one hour.
        Clock.Set(new(2026, 3, 1, 23, 0, 0, TimeSpan.FromHours(2)));
        var offer = new ShopMenu_ItemDefinition { SaveID = "Box", PrefabName = "x", CurrencyType = Premium, Limit = limit, Interval = interval, LimitOneDay = isDaily };
        var purchase = new ShopPurchase(offer);
        // Three tries in each case, so a limit or an interval shows in how many get through.
        for (int i = 0; i < 3; i++) purchase.Event_Pressed();
        game.Step();
        Assert.Equal((sold, TimeSpan.FromHours(hoursUntilNext)), (game.Board.Count('x'), Round(offer.ComesBackIn)));

        // Twenty hours later: midnight has passed, and the interval of 20 hours is just over.
        Clock.Set(new(2026, 3, 2, 19, 0, 0, TimeSpan.FromHours(2)));
        purchase.Event_Pressed();
        game.Step();
        // One more is sold if the offer was due to come back or was never limited. The limit of
        // two without a day stays at two for good.
        Assert.Equal(sold + (hoursUntilNext > 0 || sold == 3 ? 1 : 0), game.Board.Count('x'));

        static TimeSpan Round(TimeSpan time) => TimeSpan.FromHours(Math.Round(time.TotalHours));
    }

    [Fact]
    public void NobodyWaitsForWhatHeBoughtWhileHisClockWasYearsAhead()
    {
        using var game = new HeadlessGame("....", isHome: true);
        var offer = new ShopMenu_ItemDefinition { SaveID = "Box", PrefabName = "x", CurrencyType = Premium, Interval = 20 };
        Clock.Set(new(2036, 3, 1, 12, 0, 0, TimeSpan.Zero));
        new ShopPurchase(offer).Event_Pressed();
        Assert.True(offer.IsSoldOut);
        // The stored purchase now lies ten years in the future. It must not hold the offer back
        // until then.
        Clock.Set(new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));
        Assert.False(offer.IsSoldOut);
    }

    /// <summary>What sleeps under fog will need it, too, unless the land has to be bought. On a shelf that has daylight already, nothing else takes its place.</summary>
    [Fact]
    public void DaylightIsSoldUntilAllIsAwake()
    {
        using var game = new GameRun();
        game.Enter();
        // Renews the day until the third place offers Daylight, at least once.
        do DailyQuestManager.RenewDay(); while (Shelf[2].TimedShopId != "Daylight");
        var daylight = Shelf[2];
        WakeAll();
        // All open land is awake, but there is still land under fog, so the offer stays.
        Assert.False(daylight.IsSoldOut);
        // Fog that has to be bought and that of the leaves are left out, as they don't keep the
        // offer alive. The list is fixed here, before the areas vanish.
        var free = Board.Instance.m_fogMap.FogAreas.Values.Where(static it => !it.IsAnyPremiumType && !it.isLeafActivityFog).ToList();
        foreach (var area in free) area.DEBUG_UnfogInstantly();
        // An area converts to false once it is gone, so this waits for the last of them.
        game.Until(() => !free.Exists(static area => area));
        // The uncovered land is asleep, so there is something to wake again.
        Assert.False(daylight.IsSoldOut);
        WakeAll();
        // Sold out now, but it keeps its place for the rest of the day. The next thirty renewals
        // may not draw it again.
        Assert.Equal((true, daylight), (daylight.IsSoldOut, Shelf[2]));
        for (int day = 0; day < 30; day++)
        {
            DailyQuestManager.RenewDay();
            Assert.NotEqual(daylight, Shelf[2]);
        }

        void WakeAll()
        {
            // Healing takes some frames, so it waits until no dead cell is left.
            ConsoleCommands.HealAllLand();
            game.Until(static () => !Board.Instance.HasDeadCells);
        }
    }

    static List<TimedShopMenu_ItemDefinition> Shelf => Component_Plume_TimedShopMenu.smartTimedShopIds;

    /// <summary>
    /// Sets the purse to exactly the given amount, even above the cap, so the caller knows what
    /// must be left. The frame after the purchase lets the goods arrive before they are counted.
    /// </summary>
    static (bool IsBought, int Left, int Owned) Buy(ShopOffer offer, int purse)
    {
        Currencies.SetCurrencyAmount(offer.CurrencyType, purse, allowOverflowOfCap: true);
        bool isBought = new ShopPurchase(offer).CompletePurchase();
        FrameLoop.Step();
        return (isBought, Currencies.GetCurrencyAmount(offer.CurrencyType), CountOwned(offer));
    }

    /// <summary>On the board, as a site, in parcels and on ships.</summary>
    static int CountOwned(ShopOffer offer)
    {
        // The name under which it is delivered, so a house is counted as its site. Parcels count
        // with all that they hold, whatever its name, so compare two results of this method and
        // don't read one alone.
        string name = offer.MakeCargo().prefabName!;
        return (DrawnObject.GetDefObject(name)?.Count ?? 0)
            + DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).Sum(static parcel => parcel.CustomLootBundle.Count)
            + GoodsShipManager.GetPerfabNameFromGoodsShip().Count(it => it == name);
    }

    sealed class Ware : ShopOffer
    {
        /// <summary>
        /// Called from within the purchase to copy the disk at that moment.
        /// </summary>
        readonly Action _pullThePlug;

        public Ware(Action pullThePlug) => (PrefabName, CurrencyType, _pullThePlug) = ("x", Premium, pullThePlug);

        public override int GetCurrentCost() => Price;

        public override DrawnObject? PutOnBoard()
        {
            // One copy before the thing is on the board and one after it, to catch a save in
            // between that holds just half of the purchase.
            _pullThePlug();
            var thing = base.PutOnBoard();
            _pullThePlug();
            return thing;
        }

        public override void CountPurchase()
        {
            // Files the purchase under the name that the test asks for after each restart.
            ShopSaveManager.SetPurchased(PrefabName, 1);
            _pullThePlug();
        }
    }
}
