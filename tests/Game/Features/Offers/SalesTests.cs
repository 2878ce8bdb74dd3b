/*
 * Checks four ways of SaleManager to win or save something: daily draws, star rewards, gems laid
 * up for interest, and cards. Begin starts a game on the folder that all runs of one test share,
 * so disposing one game and beginning another acts as a restart and shows what was really saved.
 * The tests move the clock by hand to let days pass.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>The lucky dip, the prizes for stars, the dew cellar and the cards.</summary>
public sealed class SalesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test and each row, so no save leaks from one to another.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    static SaleManager Sales => SaleManager.Instance;

    public void Dispose() => _folder.Dispose();

    /// <summary>Nothing comes twice, the best comes last, and what was drawn is known after a restart. Then the next dip is there.</summary>
    [Fact]
    public void ADipIsEmptiedLayerByLayer()
    {
        List<string> drawn = [];
        var dip = LotteryDailyData.All[0];
        int prizes = dip.DropList1.Length + dip.DropList2.Length + dip.DropList3.Length;
        for (int day = 0; day < prizes; day++)
        {
            using var game = Begin();
            Assert.Equal(dip.Id, Sales.dailyLottery.LotteryId);
            // The step is the whole distance from the start, not one day more than the last run.
            Clock.Step(TimeSpan.FromDays(day).TotalSeconds);
            for (int i = 0; i < 2; i++) Sales.dailyLottery.AddLuckTimes();
            drawn.Add(Sales.dailyLottery.ReceiveRandomReward()!.PrefabName);
            // Two chances were added, yet only one prize comes a day.
            Assert.Null(Sales.dailyLottery.ReceiveRandomReward());
        }
        int second = dip.DropList1.Length, third = second + dip.DropList2.Length;
        // The order within a layer is left to chance, so each layer is compared sorted.
        foreach (var (list, from) in new[] { (dip.DropList1, 0), (dip.DropList2, second), (dip.DropList3, third) })
            Assert.Equal(list.Select(static it => it.Name).Order(), drawn.Skip(from).Take(list.Length).Order());
        using (Begin()) Assert.Equal((LotteryDailyData.All[1].Id, 0), (Sales.dailyLottery.LotteryId, Sales.dailyLottery.GetAllRewards().Elements.Count(static it => !it.IsUnSelect)));
    }

    /// <summary>
    /// The shelf is a number of days: 7 adds 7 percent and 30 adds half, without the fraction, so
    /// 1150 + 80.5 gives 1230. Too early, only the stake comes back. Stakes of 999 and 1501 are
    /// refused.
    /// </summary>
    [Theory]
    [InlineData("7", 1000, 7, 1070)]
    [InlineData("7", 1000, 6.9, 1000)] // fetched too early
    [InlineData("7", 1150, 7, 1230)]
    [InlineData("30", 1001, 31, 1501)]
    [InlineData("7", 999, 7, 0)]
    [InlineData("7", 1501, 7, 0)]
    [InlineData("1", 1000, 7, 0)] // closed
    public void DewRipensInTheCellar(string shelf, int gems, double days, int fetched)
    {
        using (Begin())
        {
            Currencies.Credit(CurrencyID.Premium, 2000);
            Assert.Equal(fetched > 0, Sales.gemBank.SaveGem(shelf, gems));
            Assert.Equal(2000 - (fetched > 0 ? gems : 0), Currencies.Premium);
            // Only one stake can lie there at a time, whatever the shelf.
            if (fetched > 0) Assert.False(Sales.gemBank.SaveGem("15", 1000));
        }
        using (Begin())
        {
            Clock.Step(TimeSpan.FromDays(days).TotalSeconds);
            int before = Currencies.Premium;
            Assert.Equal(fetched > 0, Sales.gemBank.TakeGem(shelf));
            Assert.False(Sales.gemBank.TakeGem(shelf));
            Assert.Equal(fetched, Currencies.Premium - before);
        }
    }

    [Fact]
    public void EveryTenthCardIsAGoodOne()
    {
        using var game = Begin();
        var good = CardItem.All.Where(static card => card.type == CardItem.Goods).Select(static card => card.prefabName).ToHashSet();
        Currencies.Credit(CurrencyID.Premium, 399);
        bool[] one = [.. Enumerable.Range(0, 20).Select(_ => good.Contains(Sales.luckyCard.SinglePump()!.PrefabName))];
        // Counted from zero, 9 and 19 are the tenth and the twentieth card.
        Assert.Equal([9, 19], Enumerable.Range(0, 20).Where(i => one[i]));
        Assert.Single(Sales.luckyCard.TenPump()!, card => good.Contains(card.PrefabName));
        Assert.Null(Sales.luckyCard.TenPump());
        // Twenty single cards and one set of ten cost 300 of the 399; the 99 left don't pay for
        // another set.
        Assert.Equal(99, Currencies.Premium);
    }

    [Fact]
    public void StarsPayOnce()
    {
        using (Begin())
        {
            ConsoleCommands.SetStars(10);
            Assert.False(Sales.growthFund.ReceiveGrowthFund(0));
            ConsoleCommands.SetStars(11);
            int before = Currencies.Emblems;
            Assert.True(Sales.growthFund.ReceiveGrowthFund(0));
            Assert.Equal(100, Currencies.Emblems - before);
        }
        // After the restart, the first reward must still be known as received.
        using (Begin())
        {
            ConsoleCommands.SetStars(11);
            Assert.Equal([ReceiveStateID.Error, ReceiveStateID.Received, ReceiveStateID.UnReceive],
                new[] { -1, 0, 1 }.Select(static id => Sales.growthFund.GetIndexReceiveState(id)));
        }
    }

    GameRun Begin()
    {
        var game = new GameRun(_folder.Path);
        game.Enter();
        Clock.Step(1); // a test begins with 1970, and its first second means never
        return game;
    }
}
