namespace Corvalis.Brambleton.Tests;

public class DealTests
{
    const string Taken = "GiftTaken";
    const int Dew = 10;

    /// <summary>The board is full, so all that comes lies in parcels.</summary>
    const string Map = "xx\nxx";

    /// <summary>After each step everything is saved that can be, and what is on the disk then is what a killed game leaves.</summary>
    [Fact]
    public void WheneverThePlugIsPulledEverythingComesOnceAndIsPaidOnce()
    {
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (new HeadlessGame(Map, folder.Path, isHome: true)) Trade(plug.Pull);
        Assert.Equal(8, plug.Left.Count);

        foreach (string disk in plug.Left)
        {
            using var game = new HeadlessGame(Map, disk, isHome: true);
            Trade(() => game.Step());
            Assert.Equal((2, 0), (ThingsInParcels, Currencies.Premium));
        }
    }

    static int ThingsInParcels =>
        DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).Sum(static parcel => parcel.CustomLootBundle.Count);

    /// <summary>The player claims dew and a thing, and buys another one for the dew.</summary>
    static void Trade(Action afterEachStep)
    {
        afterEachStep();
        Deal.Claim(!Prefs.HasKey(Taken), mark: () => Do(static () => Prefs.SetInt(Taken, 1)), give: () =>
        {
            Do(static () => Deal.Close(static () => Currencies.Credit(CurrencyID.Premium, Dew)));
            Do(static () => DrawnObject.CreateInFreeCell("a"));
        });
        afterEachStep();
        Deal.Buy(CurrencyID.Premium, Dew, EnumEconSpendType.BUY_ITEM, give: () =>
        {
            afterEachStep();
            Do(static () => DrawnObject.CreateInFreeCell("a"));
        });
        afterEachStep();

        void Do(Action step)
        {
            step();
            afterEachStep();
        }
    }

    /// <summary>It turns red once he can't pay it again, but not in the window that goes.</summary>
    [Fact]
    public void APriceFollowsThePurse()
    {
        using var game = new HeadlessGame("...");
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 60, allowOverflowOfCap: true);
        var price = new UIPrice(static () => Currencies.SetCurrencyAmount(CurrencyID.Premium, 10, allowOverflowOfCap: true)).Ask(CurrencyID.Premium, 50);
        price.Button.Tapped!();
        game.Step(30);
        Assert.False(price.Button.IsTooDear);
        game.Step(60);
        Assert.True(price.Button.IsTooDear);
    }
}
