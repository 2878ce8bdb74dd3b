/*
 * Feeds answers of the payment SDK into Billing and checks what reaches Currencies and
 * InnerMetrics. The goods are taken from the payload that comes with the answer, not from the
 * order that is open at the moment. Two further tests cover the window that shows received goods
 * and the lookup of packs by their store number.
 */
using static Corvalis.Brambleton.VantorSdk;

namespace Corvalis.Brambleton.Tests;

public class BillingTests
{
    /// <summary>
    /// Goods of type 2 arrive as Emblems, 70 of them here.
    /// </summary>
    const string Egg = """{"billingId":501,"goodsList":[{"goodsType":2,"goodsName":null,"goodsCount":70}]}""";

    /// <summary>A payment may be answered at once, after a restart, for another order, or not at all.</summary>
    [Theory]
    [InlineData(PaymentResult.Success, 501, Egg, 70)]
    [InlineData(PaymentResult.Success, 501, "", 0)]
    [InlineData(PaymentResult.Success, 501, "{damaged payload", 0)]
    [InlineData(PaymentResult.Cancel, 501, null, 0)]
    public void WhatWasPaidForArrivesByItsOwnRecord(PaymentResult result, int billingId, string? payload, int pennies)
    {
        using var game = new HeadlessGame("...", isHome: true);
        PaidOffer.LoadAll();
        Billing.OnPaymentWithPayloadResult(result, billingId, payload);
        game.Step();
        Assert.Equal(pennies, Currencies.Emblems);
        Assert.Equal(pennies > 0 ? 1 : 0, InnerMetrics.NumPurchasesMade);
        // A success that brings nothing has to leave one error behind, whether its payload is
        // empty or damaged; a cancelled payment leaves none.
        Assert.Equal(result == PaymentResult.Success && pennies == 0 ? 1 : 0, game.TakeErrors());
    }

    /// <summary>The player has asked for something else meanwhile, and then refused it.</summary>
    [Fact]
    public void ALateAnswerBringsWhatItWasFor()
    {
        using var game = new HeadlessGame("...", isHome: true);
        PaidOffer.LoadAll();
        // This order for 9 is still open when the answer for 501 comes. The result is 70, not 9 or
        // 79, and cancelling 502 afterwards takes nothing away.
        Billing.PayWithPayload(new(502, [new(GoodsType.Emblems, null, 9)]));
        Billing.OnPaymentWithPayloadResult(PaymentResult.Success, 501, Egg);
        Billing.OnPaymentWithPayloadResult(PaymentResult.Cancel, 502, null);
        Assert.Equal((70, 1), (Currencies.Emblems, InnerMetrics.NumPurchasesMade));
    }

    /// <summary>Three pennies from a letter come with nothing.</summary>
    [Theory]
    [InlineData(GoodsType.Premium, true)]
    [InlineData(GoodsType.Energy, false)]
    public void SomethingComesBesidesOnlyWhereSomethingComesFirst(GoodsType first, bool isBesides)
    {
        using var game = new HeadlessGame("...", isHome: true);
        Game.GoodsShipOn = false;
        // The second item is the same in both cases, so only the first decides whether the heading
        // for a bonus appears.
        Globals.ClaimGoodsReward([new(first, null, 5), new(GoodsType.Emblems, null, 3)], RewardFromType.Mail, showGoodsPanel: true);
        game.Step(60);
        Assert.IsType<Component_Plume_ModalDailyPassConfirm_V2>(UIManager.GetLastShowingUI());
        Assert.Equal(isBesides, (bool)Interface.FindText(Terms.Find("Dialogs/IAP_Bonus_Objects")));
    }

    [Fact]
    public void EachStoreNumberBelongsToOneFamilyOfPacks()
    {
        PaidOffer.LoadAll(); // throws if two claim the same
        // A number that no pack claims gives null and doesn't throw.
        Assert.Null(PaidOffer.Of(-1));
    }
}
