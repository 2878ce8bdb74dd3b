using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <remarks>What is sold for dew, and what the publisher sets.</remarks>
public sealed partial class OfferTests
{
    const string Favourite = "Dragon_Gargoyle_1_Root";

    /// <summary>Whom the player has chosen is in the first small box, and never missing from three in a row.</summary>
    [Fact]
    public void NobodyIsUnluckyThreeTimesInARow()
    {
        const int Boxes = 20, Price = 190;
        Begin(Morning(15));
        ConsoleCommands.SetPremium(Boxes * Price);
        Assert.True(Open("guest boxes") && Press("Choose") && ElfShop.CanChooseAgain);
        List<bool> isIn = [];
        for (int i = 0; i < Boxes; i++)
        {
            int before = OnTheirWay(Favourite), all = OnTheirWay();
            Assert.True(BuyForDew($"{Price}"));
            isIn.Add(OnTheirWay(Favourite) > before);
            Assert.InRange(OnTheirWay() - all, 2, 4);
            if (i % 8 != 1) continue;
            ComeAgain();
            Assert.True(Open("guest boxes"));
        }
        Assert.True(isIn[0]);
        Assert.Contains(false, isIn);
        Assert.DoesNotContain(Enumerable.Range(2, Boxes - 2), i => !isIn[i] && !isIn[i - 1] && !isIn[i - 2]);
        Assert.Equal((0, false), (Currencies.Premium, ElfShop.CanChooseAgain));
        ComeAgain(daysLater: 31);
        Assert.True(Open("guest boxes") && Press("Choose")); // others have come
    }

    /// <summary>Nothing is said where jars are as cheap, and what is said is never more than they cost.</summary>
    [Fact]
    public void PacksSayWhatTheirDewCostsByTheJar()
    {
        Begin(Morning(1));
        Assert.Equal(["", "✿ 5", "✿ 46"], [Offer.DewAlone(401, 100), Offer.DewAlone(401, 500), Offer.DewAlone(402, 5000)]);
    }

    [Fact]
    public void AFlowerBuysAboutAsMuchDewInEachPack()
    {
        const int Most = 125;
        Begin(Morning(1));
        (int Id, int Dew)[] packs =
        [
            .. PremiumCurrencyPackDefinition.Definitions.Select(static pack => (pack.StoreId, pack.NumberOfGems)),
            .. OfferPack.All.Select(static pack => (pack.BillingID, pack.Rewards.Where(static it => it.type == nameof(GoodsType.Premium)).Sum(static it => it.count))),
        ];
        Assert.Contains((402, 500), packs);
        Assert.DoesNotContain(packs, static pack =>
            int.TryParse($"{UIGlobal.GetPaymentDataByBillingId(pack.Id)?["price_amount"]}", out int flowers) && pack.Dew > Most * flowers);
    }

    /// <summary>They are there again with the next pass.</summary>
    [Fact]
    public void TwoOfEachComeWithAPass()
    {
        Begin(Morning(13));
        ConsoleCommands.SetPremium(2 * (20 + 12 + 30 + 30));
        Assert.True(Open("for dew"));
        while (Currencies.Premium > 0) Assert.True(BuyForDew("20") || BuyForDew("12") || BuyForDew("30"));
        ComeAgain();
        Assert.Equal(8, OnTheirWay());
        Assert.True(Open("for dew") && !Press("12"));
        Hud.BillingGroupBtn.DiamondShopBtn.BeginSeason();
        CloseAll();
        Assert.True(Open("for dew") && Press("12"));
    }

    [Theory]
    [InlineData("sale of the month", 1, 8, false)]
    [InlineData("small guests", 15, 22, true)]
    public void DatesAreMidnights(string offer, int first, int last, bool isOpenInTheEnd)
    {
        Begin(Morning(first).AddDays(-1));
        var page = Hud.BillingGroupBtn.BillingGroupBtnItems.Single(item => item.BillingGroupType == Pages[offer]);
        var (start, end) = (Morning(first).AddHours(-8), Morning(last).AddHours(-8));
        Assert.Equal([false, true, isOpenInTheEnd, false], new[] { start, start.AddSeconds(1), end, end.AddSeconds(1) }.Select(now =>
        {
            Clock.Set(now);
            LocalDB.UpdateServerTime(now.ToUnixTimeSeconds());
            return page.IsOpen();
        }));
    }

    /// <summary>In Tokyo, too, it is there on the morning of its first day.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(-8)]
    public void TheShelfBeginsWithThePlayersDay(int zone)
    {
        Begin(new(2027, 1, 4, 0, 1, 0, TimeSpan.FromHours(zone)));
        Assert.Equal("20270104", $"{JsonNode.Parse(VantorSdk.GetRemoteConfigString("endless_bundle"))!["start_time"]}");
    }

    /// <summary>What the publisher sells in a month is there, and he has dressed it.</summary>
    [Fact]
    public void EachMonthHasItsGuest()
    {
        Begin(Morning(1));
        HashSet<string> guests = [];
        for (int month = 1; month <= 12; month++)
        {
            Clock.Set(Morning(1).AddMonths(month - 1));
            var sale = BlackFridayRewardItem.Parse(JsonNode.Parse(VantorSdk.GetRemoteConfigString("festive_carniva")))!;
            Assert.Equal((month == 7 ? 8 : month, 1), (sale.startTime.Month, sale.buyLimit));
            Assert.All(sale.rewardGroup.groupData.Skip(1), static reward => Assert.NotNull(MatchObjectDefinition.GetDefinition(reward.name)));
            guests.Add(sale.rewardGroup.groupData[1].name);
        }
        Assert.Equal(11, guests.Count);
    }

    /// <summary>Two of them only for a day.</summary>
    [Fact]
    public void EachDressOfTheSaleIsWorn()
    {
        Begin(Morning(1));
        var left = Enum.GetValues<FestivalBg>().ToHashSet();
        for (int day = 0; day < 365; day++)
        {
            Clock.Set(Morning(1).AddDays(day));
            var sale = BlackFridayRewardItem.Parse(JsonNode.Parse(VantorSdk.GetRemoteConfigString("festive_carniva")))!;
            if (Clock.LocalDate >= sale.startTime && Clock.LocalDate < sale.endTime) left.Remove(sale.FestivalBg);
        }
        Assert.Equal([FestivalBg.christmas], left); // that is somebody's birthday here
    }

    /// <summary>He needn't play for a fortnight first.</summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void PacksOfHisOwnComeWithSomePluck(int pluck, bool isOpen)
    {
        Begin(Morning(13));
        ConsoleCommands.SetDragonPower(pluck);
        Assert.Equal(isOpen, Hud.BillingGroupBtn.BoosterPackBtn.IsOpen());
    }

    /// <summary>The first week has no price at all, and later one such window opens a week, if nothing free does.</summary>
    [Fact]
    public void WhatHasAPriceWaitsOnItsShelf()
    {
        const int First = 5, Count = 6;
        Begin(Morning(16));
        CommonUISystem.SkipsNews = false;
        string[] seen = [.. Enumerable.Range(First, Count).Select(day => LiveUntil(day, hours: 24))];
        Assert.Equal([8], Enumerable.Range(First, Count).Where(day => seen[day - First].Contains('✿')));
        Assert.DoesNotContain(seen, static windows => windows.Contains("✿ ") || windows.Count(static it => it == '✿') > 1);
    }

    /// <param name="day">So many days he will have been here by then.</param>
    string LiveUntil(int day, int hours)
    {
        Prefs.SetInt("LoginDayCount", day - 1);
        PassHours(hours);
        LocalDB.hasNormalLoginReward7Day = LocalDB.hasNormalLoginReward30Day = false;
        Play();
        return ComeHome();
    }

    [Fact]
    public void TodaysGiftComesBeforeTheNewsOfTheMonth()
    {
        Begin(Morning(16));
        CommonUISystem.SkipsNews = false;
        Prefs.SetInt("LoginDayCount", 1);
        PassHours(24);
        _run.Until(static () => UIManager.HasUI);
        Assert.IsType<Component_Plume_FreeRewards>(UIManager.GetLastShowingUI());
        CloseAll();
        Play();
        Assert.Equal("BattlePass_ElfIntroduce", ComeHome());
    }

    /// <summary>For five minutes, in which no window opens.</summary>
    void Play()
    {
        const int Seconds = 300;
        Clock.Scale = Clock.Rate;
        _run.Step(Seconds);
        Clock.Scale = 1;
        Clock.Step(Seconds - (double)Seconds / Clock.Rate); // the clock on the wall keeps up
    }

    /// <returns>The windows that show themselves; those with a price are dollars.</returns>
    string ComeHome()
    {
        foreach (string place in (string[])[Consts.LEVEL_START_1, Consts.LEVEL_HOME])
        {
            Game.GoTo(place);
            _run.Until(() => Game.IsPlayable && Game.CurrentLevelID == place);
        }
        _run.Step(300);
        var windows = new List<string>();
        for (; UIManager.GetLastShowingUI() is var panel && panel; CloseFirst()) windows.Add(panel is OfferPanel or UIPanel_BillingGroup ? "✿" : panel.prefabName.Split("UIPanel_")[^1]);
        return string.Join(' ', windows);

        void CloseFirst()
        {
            ConsoleCommands.SimulateAndroidBackButtonPress();
            _run.Step(180);
        }
    }

    static int OnTheirWay(string? thing = null) => GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList)
        .SelectMany(static level => level.dataList).Count(it => thing is null || it.prefabName == thing);

    /// <summary>He is asked once more.</summary>
    bool BuyForDew(string price) => Press(price) && Press(price);

    void ComeAgain(int daysLater = 0)
    {
        CloseAll();
        var now = Clock.UtcDate.AddDays(daysLater);
        _run.Dispose();
        Begin(new(now, TimeSpan.Zero));
    }
}
