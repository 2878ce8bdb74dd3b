namespace Corvalis.Brambleton.Tests;

/// <summary>Buys all that the store sells. Whatever the store answers, and whenever, each pack is paid once and comes once.</summary>
public sealed class StoreTests : IDisposable
{
    const int EggsOfTheNeighbour = 3;

    readonly TemporaryFolder _folder = new();

    static int Dew => PremiumCurrencyPackDefinition.Definitions.Sum(static pack => pack.NumberOfGems);

    static int Things => PremiumCurrencyPackDefinition.Definitions.Sum(static pack => pack.BundleItems.Sum(static item => item.Amount)) + EggsOfTheNeighbour;

    static int Packs => PremiumCurrencyPackDefinition.Definitions.Count;

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void WhatIsTakenComesAtOnceAndNotAgain()
    {
        using (var game = Begin())
        {
            BuyAll(game, "okButton");
            AssertHas(Packs, Dew, Things);
            AskTwice(game);
            AssertHas(Packs, Dew, Things);
        }
        using var later = Begin();
        AskTwice(later);
        AssertHas(Packs, Dew, Things);
        Assert.True(LocalDB.subscribeState && LocalDB.GetStarterPackPaidState());
        Assert.Equal((30, 1, 29), (DailyPass.Instance!.GemsPerDay, DailyPass.Instance.DaysCollected, DailyPass.Instance.DaysLeftToCollect));
    }

    /// <summary>A level ends, and nothing that was paid for may end with it.</summary>
    [Fact]
    public void WhatIsPaidInALevelWaitsAtHome()
    {
        using var game = Begin(isHome: false);
        BuyAll(game, "okButton");
        AssertHas(Packs, Dew, Things);
    }

    [Theory]
    [InlineData("redButton")]
    [InlineData("CloseBtn")]
    public void WhatIsRefusedNeverComes(string answer)
    {
        using var game = Begin();
        BuyAll(game, answer);
        AskTwice(game);
        AssertHas(0, 0, 0);
    }

    /// <summary>The game ended between paying and delivery, so nobody heard the store.</summary>
    [Fact]
    public void WhatNobodyHeardOfComesInALaterRun()
    {
        using (var game = Begin(isOpen: false))
        {
            PremiumCurrencyPackDefinition.LoadDefinitions();
            foreach (var pack in PremiumCurrencyPackDefinition.Definitions)
            {
                VantorSdk.Pay(pack.StoreId);
                game.Step();
                game.Tap("okButton");
            }
            AssertHas(0, 0, 0);
        }
        for (int run = 0; run < 2; run++)
        {
            using var later = Begin();
            AskTwice(later);
            AssertHas(Packs, Dew, Things);
        }
    }

    OfflineGame Begin(bool isOpen = true, bool isHome = true)
    {
        var game = new OfflineGame(_folder.Path, isHome);
        if (isOpen) Billing.Initialize();
        return game;
    }

    static void BuyAll(OfflineGame game, string answer)
    {
        foreach (var pack in PremiumCurrencyPackDefinition.Definitions)
        {
            Billing.TryMakePurchase(pack);
            game.Step();
            game.Tap(answer);
            UIManager.Instance.CloseAllUI();
            game.Step();
        }
    }

    static void AskTwice(OfflineGame game)
    {
        for (int i = 0; i < 2; i++)
        {
            VantorSdk.HasPaid(-1);
            VantorSdk.HasPaid(-1);
            game.Step();
        }
    }

    static void AssertHas(int purchases, int dew, int things) => Assert.Equal((purchases, dew, things),
        (InnerMetrics.NumPurchasesMade, Currencies.Premium, GoodsShipManager.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataList.Count ?? 0)));
}
