/*
 * Checks what the packs and sales hold, how often they can be bought, and where the goods go. Most
 * tests start a game without a screen, load the offers, and send payments through Buy, which calls
 * the same static handler with a payload of its own; then they read currencies, preferences or the
 * state of a pack. BeginEvent prepares a game inside an event at a fixed noon. PromisesFromAfar
 * and PromisesForDew gather rewards from remote settings and shop data, so that their names can be
 * looked up among the definitions.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>Packs that are sold for money.</summary>
public sealed class OfferPackTests
{
    /// <summary>Whoever pays for something gets something.</summary>
    [Fact]
    public void EachPackHoldsThingsThatThereAre()
    {
        using var run = new GameRun();
        // The queries below are lazy and read definitions and shop data, so they may run only when
        // the game is loaded.
        run.Until(() => Game.IsLoaded);
        var promises = OfferPack.All.Select(static pack => pack.Rewards).Concat(PromisesFromAfar()).Concat(PromisesForDew());
        // Only rewards of type Item name an object; the others, such as currencies, have no
        // definition to look up.
        var things = promises.SelectMany(static promise => promise).Where(static reward => reward.type == "Item").Select(static reward => reward.name)
            .Concat(OptionalBillingData.GetBillingDataList().Select(static thing => thing.goodsName)).Distinct();
        Assert.All(OfferPack.All, static pack => Assert.NotEmpty(pack.Rewards));
        // Comparing with an empty list makes a failure print the missing names. A name such as
        // DI_Item_MagicCraftsman is let through by its first part, DI.
        Assert.Equal([], things.Where(static name => MatchObjectDefinition.GetDefinition(name) is null && name.Split('_')[0] is not ("Event" or "DI"))); // those come with their places
    }

    /// <summary>Events and festivals sell some packs under the same number; where the player is says which one he has bought.</summary>
    [Theory]
    [InlineData(EventTypeID.CommonScoreCollection, 43, "E_PP1_PaidC")]
    [InlineData(EventTypeID.FestivalScoreCollection, 43, "F_PP1_PaidA")]
    [InlineData(EventTypeID.CommonScoreCollection, 40, "E_PP2_TimesB")]
    [InlineData(EventTypeID.FestivalScoreCollection, 40, "F_PP2_TimesA")]
    [InlineData(EventTypeID.NONE, 440, "F_PP1_PaidB")] // it has come late
    public void AnEventsPackCountsWhereItWasBought(EventTypeID place, int billingId, string counter)
    {
        using var game = BeginEvent(place);
        Buy(billingId);
        Assert.Equal(1, Prefs.GetInt(counter));
    }

    /// <summary>Vigour is his at once. Things wait where they are needed, ship or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsBoughtForTheIslandWaitsThere(bool comesByShip)
    {
        using var game = new HeadlessGame("...", isHome: true);
        PaidOffer.LoadAll();
        Game.GoodsShipOn = comesByShip;
        int before = Currencies.IslandEnergy;
        // The mail carries a billing number, not the goods themselves, so the claim has to resolve
        // 461 into what that pack holds.
        Globals.ClaimGoodsReward([new(GoodsType.Billing, "461", 1)], RewardFromType.Mail);
        // Energy is compared as a difference, because the player may start with some. The thing is
        // expected in the preference whether the ship is on or off.
        Assert.Equal((400, "DI_Item_MagicCraftsman,1,0"), (Currencies.IslandEnergy - before, Prefs.GetString(Consts.SendItemsToDemonIsland)));
    }

    /// <summary>The second set is there again on the next day, the first one isn't. But nobody loses at midnight what he has earned by buying all others.</summary>
    [Fact]
    public void WhoHasAllPacksOfAnEventGetsTheLastOneOnce()
    {
        using var game = BeginEvent(EventTypeID.CommonScoreCollection);
        var hud = CommonUISystem.Instance.mainPanel;
        foreach (var packs in (EventPacks[])[EventPacks.First, EventPacks.Second])
        {
            // The loop ends only because each purchase lowers what is left of a pack. If all were
            // sold out and the set still locked, First would throw rather than let the test hang.
            while (!packs.IsUnlocked)
            {
                Assert.False(packs.ClaimFree());
                Buy(packs.Paid.First(pack => packs.LeftOf(pack) > 0).BillingID);
            }
            // Midnight passes between earning the free pack and claiming it, which is the moment
            // when a daily reset could take it away.
            PassMidnight();
            // The elements are evaluated in order: the first claim takes the pack, the second is
            // refused.
            Assert.Equal([true, false], [packs.ClaimFree(), packs.ClaimFree()]);
        }
        // Three paid packs unlock the first set and four the second; the free ones don't count as
        // purchases.
        Assert.Equal(3 + 4, InnerMetrics.NumPurchasesMade);
        PassMidnight();
        Assert.Equal([true, false], [EventPacks.First.IsFreeTaken, EventPacks.Second.IsFreeTaken]);

        void PassMidnight()
        {
            // The event starts at noon, so 86400 seconds more is noon of the next day, with
            // exactly one midnight between. The time must move before the buttons check their
            // status, or they would still see the old day.
            LocalDB.UpdateServerTime(LocalDB.GetServerSecTimeNow() + 24 * 60 * 60);
            hud.HalloweenPaidPack1.CheckStatus();
            hud.HalloweenPaidPack2.CheckStatus();
        }
    }

    /// <summary>What was paid comes, but it never takes the player back, nor past something that he hasn't had.</summary>
    [Fact]
    public void AnOrderThatComesLateChangesNoOtherPack()
    {
        using var game = new HeadlessGame("...", isHome: true);
        PaidOffer.LoadAll();
        UI_PrimaryPack_Btn.Progress = 4;
        Buy(402);
        Buy(470);
        // Pack 402 must not set the progress back from 4, and 470 must not move the index on from
        // 0.
        Assert.Equal((4, 0), (UI_PrimaryPack_Btn.Progress, UI_EndlessTreasure_Btn.Index));
    }

    /// <summary>One mistake, and nothing is sold.</summary>
    [Theory]
    [InlineData("""{"show":"halloween"}""", FestivalBg.halloween, 0)]
    [InlineData("""{"show":1,"buy_limit":"2","usegroup":"false"}""", FestivalBg.halloween, 2)]
    [InlineData("""{"show":"Halloween"}""", null, 0)]
    [InlineData("""{"show":"99"}""", null, 0)]
    [InlineData("""{"start_time":"tomorrow"}""", null, 0)]
    [InlineData("""{"payID":"free"}""", null, 0)]
    [InlineData("""{"price":""}""", null, 0)]
    [InlineData("""{"item":""}""", null, 0)]
    [InlineData("""{"usegroup":"perhaps"}""", null, 0)]
    [InlineData("""{"buy_limit":"some"}""", null, 0)]
    public void ASaleIsReadAsItIsSet(string changes, FestivalBg? dress, int limit)
    {
        using var game = new HeadlessGame("...", isHome: true);
        // These settings are valid as they stand and mix numbers with strings on purpose: a row
        // that changes nothing else shows that both forms are read.
        var settings = JsonNode.Parse("""{"start_time":20270101,"end_time":"20270108","payID":44,"price":0.99,"item":"gems,200;group_object_1,1"}""")!;
        // A JsonNode can have only one parent, so a value must be cloned before it goes into the
        // other object; without that the assignment throws.
        foreach (var (name, value) in JsonNode.Parse(changes)!.AsObject()) settings[name] = value?.DeepClone();
        var sale = BlackFridayRewardItem.Parse(settings);
        Assert.Equal((dress, limit), (sale?.FestivalBg, sale?.Left ?? 0));
        // A refused sale must report exactly one error, and an accepted one none.
        Assert.Equal(sale is null ? 1 : 0, game.TakeErrors());
        // The item text holds gems and an object, but only the object is listed among the groups.
        if (sale is not null) Assert.Equal(["group_object_1"], sale.RewardItemGroups);
    }

    /// <summary>What is on the disk at each step is what a killed game leaves.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhateverIsSoldForDewIsPaidForAndComesInOnePiece(bool comesByShip)
    {
        const int Price = 10;
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (new HeadlessGame("....", folder.Path, isHome: true))
        {
            Game.GoodsShipOn = comesByShip;
            // The player can pay exactly once, so the second round of the loop must return false
            // and leave everything as it is.
            Currencies.SetCurrencyAmount(CurrencyID.Premium, Price, allowOverflowOfCap: true);
            plug.Pull();
            var goods = new RewardItemSystem.RewardGroup();
            goods.groupData.Add(new("x", 2));
            foreach (bool canPay in (bool[])[true, false])
                Assert.Equal(canPay, RewardItemSystem.Buy(Price, GemSpendTo.ElfBox, goods, RewardFromType.Default, CommonUISystem.Instance.mainPanel.Bar_Premium, () =>
                {
                    // Four states are kept in all: before the purchase, on both sides of the mark
                    // set in this callback, and after the purchase. A callback that also ran for
                    // the refused purchase would add two more and break the last assertion.
                    plug.Pull();
                    Prefs.SetInt("IsBought", 1);
                    plug.Pull();
                }));
            // This state is taken before the game is disposed, so it shows what the purchase
            // itself has written and not what closing might add.
            plug.Pull();
        }
        List<bool> isBought = [];
        foreach (string disk in plug.Left)
        {
            using var game = new HeadlessGame("....", disk, isHome: true);
            isBought.Add(Prefs.HasKey("IsBought"));
            int things = comesByShip
                ? GoodsShipManager.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataList.Count ?? 0)
                : game.Board.Count(static cell => cell == 'x');
            // Each state must be whole: either the mark, no dew and two things, or no mark, all 10
            // dew and no thing.
            Assert.Equal(isBought[^1] ? (0, 2) : (Price, 0), (Currencies.Premium, things));
        }
        // Even the third state, taken just after the mark is set, doesn't have it on disk yet; it
        // arrives together with payment and goods.
        Assert.Equal([false, false, false, true], isBought);
    }

    /// <summary>Whatever was bought is there again; what never was needs no number.</summary>
    [Fact]
    public void ANewSaleBeginsWithFullShelves()
    {
        using var game = new HeadlessGame("...", isHome: true);
        PaidOffer.LoadAll();
        Open("20270101");
        Buy(44);
        Buy(45);
        Assert.Equal([0, 0], [Open("20270101").Left, Prefs.GetInt("BFBT_45")]);
        // Another start date fills the shelves again, also for 45, which this sale doesn't name
        // but which was bought before. 46 was never bought and gets no entry.
        Assert.Equal([2, 2], [Open("20270201").Left, Prefs.GetInt("BFBT_45")]);
        Assert.False(Prefs.HasKey("BFBT_46"));

        static BlackFridayRewardItem Open(string start)
        {
            var sale = BlackFridayRewardItem.Parse(JsonNode.Parse($$"""{"start_time":"{{start}}","payID":44,"price":"0.99","item":"gems,200","buy_limit":2}"""))!;
            sale.Begin();
            return sale;
        }
    }

    /// <summary>
    /// Sunday 1 March and Monday 2 March 2026 share a week only if it begins on Sunday. In the last
    /// row both days lie in the week of Sunday 27 December 2026, but the past is later than now,
    /// and the answer is no.
    /// </summary>
    [Theory]
    [InlineData("2023-12-31", "2024-01-03", DayOfWeek.Monday, true)]
    [InlineData("2023-12-27", "2024-01-03", DayOfWeek.Monday, false)]
    [InlineData("2026-03-01", "2026-03-02", DayOfWeek.Monday, false)]
    [InlineData("2026-03-01", "2026-03-02", DayOfWeek.Sunday, true)]
    [InlineData("2026-03-07", "2026-03-08", DayOfWeek.Sunday, false)]
    [InlineData("2027-01-01", "2026-12-31", DayOfWeek.Sunday, false)]
    public void AWeekBeginsOnItsFirstDay(string past, string now, DayOfWeek first, bool isSame) =>
        Assert.Equal(isSame, Offer.IsSameWeek(DateTime.Parse(past), DateTime.Parse(now), first));

    /// <summary>
    /// The event type is set before the offers are loaded and before anything is bought, since the
    /// place decides which counter a shared number raises. The caller disposes the game.
    /// </summary>
    static HeadlessGame BeginEvent(EventTypeID place)
    {
        var game = new HeadlessGame("...");
        Game.CurrentLevel!.Data.EventType = place;
        LocalDB.UpdateServerTime(new DateTimeOffset(2026, 3, 4, 12, 0, 0, default).ToUnixTimeSeconds());
        PaidOffer.LoadAll();
        return game;
    }

    static void Buy(int billingId) => Billing.OnPaymentWithPayloadResult(
        VantorSdk.PaymentResult.Success, billingId, System.Text.Json.JsonSerializer.Serialize(new BillingData(billingId, [new(GoodsType.Premium, null, 1)])));

    /// <summary>Prices are rounded to a cent below whole dollars; the store has a number for each, up to a hundred.</summary>
    [Fact]
    public void ABasketHoldsWhatFitsAndCostsWhatItSays()
    {
        using var game = new HeadlessGame("...", isHome: true);
        var things = OptionalBillingData.GetBillingDataList();
        var basket = new OptionalBasket(slots: 4);
        var rose = things.Find(static thing => thing.goodsName == "RainbowFlower_6")!;
        Assert.Equal(OptionalBasket.FirstBillingId, basket.BillingId);
        Assert.True(basket.SelectData(rose));
        // One rose costs 18.99, which goes with number 1019: the last digits are the price in
        // whole dollars.
        Assert.Equal((1019, 18.99f, 300), (basket.BillingId, basket.selectedDataDiscountPrice, basket.selectedDataPremiumCount));
        for (int i = 0; i < 9; i++) basket.PlusSelectedData(rose);
        // Ten roses were asked for, but five cost 95 dollars and a sixth would make 114, beyond
        // the hundred that the store has numbers for.
        Assert.Equal((rose, 5), basket[0]);
        Assert.Equal(1095, basket.BillingId);
        for (int i = 0; i < 5; i++) basket.MinusSelectedData(rose);
        Assert.Equal((null, 0), basket[0]);
        // SelectData changes the basket while the query runs. ToArray runs it once and in order,
        // so four things fill the four slots and the fifth is refused.
        Assert.Equal([true, true, true, true, false], things.Take(5).Select(basket.SelectData).ToArray());
    }

    /// <summary>
    /// A text counts as a reward if it has a comma, as in "gems,200"; plain numbers and names are
    /// passed over. A key may be added here only if its commas all belong to rewards, because every
    /// such text is parsed.
    /// </summary>
    static IEnumerable<List<RewardItemSystem.RewardID>> PromisesFromAfar()
    {
        foreach (var key in (RemoteConfigKey[])[RemoteConfigKey.booster_pack, RemoteConfigKey.threedays_pack, RemoteConfigKey.deluxe_optional_chest, RemoteConfigKey.endless_bundle,
            RemoteConfigKey.endless_pack, RemoteConfigKey.elf_life_shop, RemoteConfigKey.daliy_shop, RemoteConfigKey.festive_carniva,
            RemoteConfigKey.battlepass_elf_return])
            foreach (var text in TextsIn(RemoteConfigData.DefaultOf(key)!))
                if (text.Contains(',')) yield return new RewardItemSystem.ParseRewardGroup().ParseData(text)!.groupData;
    }

    static IEnumerable<List<RewardItemSystem.RewardID>> PromisesForDew() =>
        DataAsset.Load<DiamondShopData>()!.DiamondShopDataItemGroups.SelectMany(static group => group.DiamondShopDataItems).Select(static item => item.Reward)
            .Concat(DataAsset.Load<ElfShopData>()!.Pools.SelectMany(static pool => pool).Select(static draw => draw.Reward))
            .Append(DataAsset.Load<ElfShopData>()!.unluckyReward)
            .Select(static text => Offer.Read(text).groupData);

    /// <summary>
    /// Walks objects and arrays down to their leaves, so {"a":["gems,5",3]} gives "gems,5" and "3".
    /// A JSON null matches neither of the first two cases and ends as an empty text, not as an
    /// exception.
    /// </summary>
    static IEnumerable<string> TextsIn(JsonNode node) => node switch
    {
        JsonObject members => members.SelectMany(static member => TextsIn(member.Value!)),
        JsonArray items => items.SelectMany(static item => TextsIn(item!)),
        _ => [$"{node}"],
    };
}
