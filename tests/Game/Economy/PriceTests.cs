/*
 * Checks the prices and titles that UIGlobal shows, with a scripted store in place of the real
 * one. The constructor restores the statics, starts collecting errors, and installs the store
 * before VantorSdk.Init. Tests then replace single answers, and Dispose fails a test that has
 * logged an error.
 */
using System.Text.Json;

namespace Corvalis.Brambleton.Tests;

/// <summary>What the store says of its wares, and what the game makes of short or missing answers.</summary>
public sealed class PriceTests : IDisposable
{
    readonly ScriptedSdk _store = new();
    readonly LoggedErrors _errors;

    public PriceTests()
    {
        FreshStatics.Restore();
        _errors = [];
        _store.Answers["getPaymentData"] = "";
        VantorSdk.Services = _store;
        VantorSdk.Init();
    }

    public void Dispose()
    {
        Assert.Empty(_errors);
        _errors.Dispose();
    }

    /// <summary>
    /// With 100 products the list counts as incomplete and product 5 has the price "0"; with 101 it
    /// is taken and gives "7".
    /// </summary>
    [Theory]
    [InlineData(100, "0")]
    [InlineData(101, "7")]
    public void AllProductsAtOnceAreTakenOnlyWhenTheListIsWhole(int count, string price)
    {
        _store.Answers["getPaymentDatas"] = JsonSerializer.Serialize(
            Enumerable.Range(1, count).ToDictionary(static id => $"{id}", static _ => new { id = "a", price = "€7", usd = "7", title = "Dew" }));
        UIGlobal.RequestAllPaymentDatas();
        Assert.Equal(price, UIGlobal.GetPaymentUSDPrice(5));
    }

    /// <summary>
    /// A missing price falls back to the pack's LocalizedCost, a missing title to its term. The
    /// bracket is cut from the store's title, but the space before it stays.
    /// </summary>
    [Theory]
    [InlineData("", "$3", "UI/Shop/StarterPack_Title")]
    [InlineData("""{"price":"€2"}""", "€2", "UI/Shop/StarterPack_Title")]
    [InlineData("""{"price":"€2","title":"A well of dew (Brambleton)"}""", "€2", "A well of dew ")]
    public void APackThatTheStoreDoesNotKnowHasItsOwnPriceAndTitle(string answer, string price, string title)
    {
        _store.Answers["getPaymentData"] = answer;
        var pack = new PremiumCurrencyPackDefinition { KilnID = "31", LocalizedCost = "$3", Tags = [Consts.PremiumShop_Tag_LifeOneTimeCard] };
        Assert.Equal((price, title), (UIGlobal.GetKilnIdPrice(pack), UIGlobal.GetKilnIdGoogleTitle(pack)));
    }
}
