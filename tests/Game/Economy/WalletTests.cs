/*
 * Checks the limits of the four currencies: storage amounts, overflow, broken saves and the mode
 * in which nothing may be bought. The constructor gives emblems, stone and energy a storage amount
 * of 30 and then calls Init; dew gets none. xUnit makes a new instance for each case, so every
 * case starts from a fresh game, which Dispose ends.
 */
using static Corvalis.Brambleton.CurrencyID;

namespace Corvalis.Brambleton.Tests;

public sealed class WalletTests : IDisposable
{
    readonly HeadlessGame _game = new(".");

    public WalletTests()
    {
        foreach (var currency in new[] { Emblems, Stone, Energy }) Globals.CurrencyBaseStorageAmounts[currency] = 30;
        Currencies.Init();
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The return value is what didn't fit: 20 + 15 fills up to 30 and gives back 5. Taking 10 from
    /// 4 stops at 0 and reports nothing. Dew at int.MaxValue stays there, where a plain sum would
    /// wrap to a negative number.
    /// </summary>
    [Theory]
    [InlineData(Emblems, 10, 15, false, 25, 0)]
    [InlineData(Emblems, 20, 15, false, 30, 5)] // what doesn't fit comes back
    [InlineData(Emblems, 30, 15, false, 30, 15)]
    [InlineData(Energy, 30, 15, true, 45, 0)] // a gift may overflow
    [InlineData(Premium, 30, 15, false, 45, 0)] // dew has no end
    [InlineData(Stone, 4, -10, false, 0, 0)]
    [InlineData(Premium, int.MaxValue, 15, false, int.MaxValue, 0)]
    public void AmountsStayWithinTheirBounds(CurrencyID currency, int before, int delta, bool forceAdd, int after, int overflow)
    {
        Currencies.SetCurrencyAmount(currency, before, allowOverflowOfCap: true);
        Assert.Equal(overflow, Currencies.UpdateCurrencyAmount(currency, delta, forceAdd: forceAdd));
        Assert.Equal(after, Currencies.GetCurrencyAmount(currency));
    }

    [Fact]
    public void ANewPlayerBeginsWithTheSameHoweverOften()
    {
        Currencies.SetNewGameData();
        Currencies.SetNewGameData();
        // Energy starts at 38, above its 30. A second call sets the amounts again rather than
        // adding to them.
        Assert.Equal((0, 30, 38), (Currencies.Emblems, Currencies.Stone, Currencies.Energy));
    }

    [Fact]
    public void APurseThatMakesNoSenseIsEmpty()
    {
        new SaveData_PlayerData { m_emblems = int.MinValue }.InitGameWithLoadedPlayerData();
        _game.Step(5);
        // The shown count is checked apart from the amount, and the bad value is logged once.
        Assert.Equal((0, 0, 1), (Currencies.Emblems, Currencies.currentShowCountDict[Emblems], _game.TakeErrors()));
    }

    [Fact]
    public void DewIsLockedWhereNothingMayBeBought()
    {
        Currencies.SetCurrencyAmount(Premium, 5, allowOverflowOfCap: false);
        Assert.True(Currencies.CanAfford(Premium, 5));
        Game.NoPurchaseModeOn = true;
        // Five dew are still in the wallet but can't be spent, while a price of 0 passes.
        Assert.Equal((false, true), (Currencies.CanAfford(Premium, 5), Currencies.CanAfford(Premium, 0)));

        Assert.False(Currencies.CanAffordOrTip(Premium, 5, useInfoText: false));
        _game.Step(60);
        // Refusing isn't enough here: a window has to open that tells the player.
        Assert.True(UIManager.GetLastShowingUI(), "Nobody has said so.");
    }
}
