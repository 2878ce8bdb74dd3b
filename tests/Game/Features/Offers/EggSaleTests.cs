/*
 * Checks when a weekly egg sale runs, how often an egg can be bought in it, and which level and
 * billing number follow from a player's payments. Begin starts a game at home, sets the server
 * time, then parses a sale and has it found; the tests read the result from the static state of
 * ElvesBookBillingManager. The test of levels sets the payment metrics itself and needs no sale.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

public class EggSaleTests
{
    /// <summary>4 March 2026 is a Wednesday.</summary>
    [Theory]
    [InlineData(5, 86400, "2026-03-04 12:00", 60)] // it will begin on Friday
    [InlineData(5, 86400, "2026-03-06 12:00", 12)]
    [InlineData(5, 86400, "2026-03-07 12:00", -12)]
    [InlineData(7, 172800, "2026-03-02 12:00", 12)] // last Sunday's still goes on
    [InlineData(7, 172800, "2026-03-03 12:00", 156)]
    public void TheSaleIsOnOneDayOfTheWeek(int week, int seconds, string now, int hoursLeft)
    {
        using var game = Begin(week, seconds, now);
        // The time runs to the end of the sale, begun or not: from Wednesday noon to the end of
        // Friday it is 12 + 48 = 60 hours, and on Saturday noon it is -12.
        Assert.Equal(hoursLeft, (int)Math.Round(ElvesBookBillingManager.GetRemainTime().TotalHours));
    }

    [Fact]
    public void AnEggIsSoldSoManyTimesAndAgainInTheNextSaleThoughItCameLate()
    {
        const string Egg = "Elf_Carnival_Clown_0";
        using var game = Begin(5, 86400, "2026-03-06 12:00");
        MatchObjectDefinition.Definitions[Egg] = new() { PrefabName = Egg, Categories = [CategoryID.NormalEventEggs] };
        PaidOffer.LoadAll();
        for (int left = 2; left > 0; left--)
        {
            // The call stands first in the tuple because members are evaluated from left to right,
            // and count is set only by it.
            Assert.Equal((true, left), (ElvesBookBillingManager.CheckEggCanBuy(Egg, out int count), count));
            // Three eggs in one payment still use up only one of the two purchases.
            Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, 431,
                $$"""{"billingId":431,"goodsList":[{"goodsType":1,"goodsName":"{{Egg}}","goodsCount":3}]}""");
        }
        Assert.False(ElvesBookBillingManager.CheckEggCanBuy(Egg, out _));
        SetServerTime("2026-03-10 12:00");
        ElvesBookBillingManager.FindSale();
        Assert.True(ElvesBookBillingManager.CheckEggCanBuy(Egg, out _));
    }

    [Theory]
    [InlineData(0, 0, 0, 431)]
    [InlineData(1, 0, 2, 432)]
    [InlineData(2, 9, 1, 431)]
    [InlineData(1, 9.99, 3, 433)]
    [InlineData(1, 25, 4, 434)]
    [InlineData(1, 49.99, 5, 435)]
    public void WhatIsOfferedFollowsFromWhatWasPaid(int purchases, float dollars, int level, int billingId)
    {
        using var game = new HeadlessGame("...");
        (InnerMetrics.NumPurchasesMade, InnerMetrics.TotalPurchasePrice) = (purchases, dollars);
        ElvesBookBillingManager.CountUserLevel();
        ElvesBookBillingManager.LoadBillingDictionary();
        Assert.Equal((level, billingId), (ElvesBookBillingManager.UserLevel, ElvesBookBillingManager.billingID));
    }

    static HeadlessGame Begin(int week, int seconds, string now)
    {
        var game = new HeadlessGame("...", isHome: true);
        SetServerTime(now);
        ElvesBookBillingManager.Parse(new JsonObject { ["week"] = week, ["time"] = seconds, ["type_count"] = 2 });
        ElvesBookBillingManager.FindSale();
        return game;
    }

    /// <summary>
    /// The Z makes it UTC, so the time zone of the machine can't shift the weekday.
    /// </summary>
    static void SetServerTime(string now) => LocalDB.UpdateServerTime(DateTimeOffset.Parse(now + "Z").ToUnixTimeSeconds());
}
