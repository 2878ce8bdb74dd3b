/*
 * Buys goods from the offline store and compares what the player has before and after. Begin opens
 * a game on a folder, Buy places an order and taps an answer, AskTwice lets the store be asked
 * again about what was paid, and All takes the figures to compare. A second Begin on the same
 * folder is the same player's next run, which shows whether goods were saved and whether they come
 * a second time. The helpers share one current run, so Begin has to come before Buy and AskTwice.
 */
using System.Globalization;
using System.Text.Json;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Buys all that is sold for money, by whomever. Whatever the store answers, and whenever, each order is paid once and comes once.</summary>
public sealed partial class StoreTests : IDisposable
{
    /// <summary>
    /// Begin hands this same moment to each run, so no day passes between two runs whose figures
    /// are compared.
    /// </summary>
    static readonly DateTime Today = new(2026, 3, 4, 5, 6, 7);

    readonly TemporaryFolder _folder = new();
    GameRun? _run;

    /// <summary>The packs of the catalogue, and then all that the store knows with a record, be it sold already or not.</summary>
    static Action[] Orders =>
    [
        .. PremiumCurrencyPackDefinition.Definitions.Select(static pack => (Action)(() => Billing.TryMakePurchase(pack))),
        .. Numbers.Where(static id => PaidOffer.Of(id) is not CataloguePack && IsSold(id)).Select(static id => (Action)(() => Billing.PayWithPayload(RecordOf(id)))),
    ];

    /// <summary>Of each kind some.</summary>
    static IEnumerable<Action> OrdersUntilKilled => Orders.Where(static (_, i) => i % 9 == 0);

    /// <summary>
    /// The numbers tried when looking for what the store sells. A billing id above 999 would be
    /// missed by the tests without a word.
    /// </summary>
    static IEnumerable<int> Numbers => Enumerable.Range(1, 999);

    /// <summary>
    /// Things is the number of entries in the ships' lists, so goods lying on the board are not in
    /// it.
    /// </summary>
    static Goods All => new(InnerMetrics.NumPurchasesMade, Currencies.Premium, GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList).Sum(static it => it.dataList.Count), Savings.Spent);

    public void Dispose()
    {
        // The run ends first, since it works in the folder that is deleted next.
        _run?.Dispose();
        _folder.Dispose();
    }

    /// <summary>It comes with a clock, and calls itself special.</summary>
    [Fact]
    public void TeaIsCheaperInTheOfferThanInTheShop()
    {
        Begin();
        IslandMenu_ItemDefinition.Init_LoadDefinitions();
        // The lowest price of one sip among what the shop sells for money. The offer has to stay
        // at least .001 below it, and .001 above nothing, so a free pack fails too.
        decimal shop = IslandMenu_ItemDefinition.All.Where(static it => it.isBilling).Min(static it => PriceOf(it.BillingID) / it.RewardCount);
        Assert.All(IslandOffer.Supply.Contents, pack => Assert.InRange(PriceOf(pack.BillingID) / IslandPacks.SipsIn(pack.Goods), .001m, shop - .001m));

        static decimal PriceOf(int billingId) => decimal.Parse($"{UIGlobal.GetPaymentDataByBillingId(billingId)!["price_amount"]}", CultureInfo.InvariantCulture);
    }

    /// <summary>The store says at midnight that his month is over, and the button for his eggs stands there already.</summary>
    [Fact]
    public void NobodyIsCalledForEggsThatDontCome()
    {
        Begin();
        // The month is set as running by hand, so that the button is there before the store is
        // asked and its going can be seen.
        LocalDB.UpdateSubscribeState(state: true);
        CommonUISystem.Instance.mainPanel.VipClaimBtn.CheckStatus();
        Assert.True(CommonUISystem.Instance.mainPanel.VipClaimBtn.SceneObject.Active);
        VantorSdk.CheckSubscriptionActive(billingId: 0);
        _run!.Step(10);
        Assert.False(CommonUISystem.Instance.mainPanel.VipClaimBtn.SceneObject.Active);
    }

    /// <summary>One flower more comes every other day.</summary>
    [Fact]
    public void WhoeverPaysKnowsWhatIsLeftAndWhenMoreComes()
    {
        Begin();
        var pack = PremiumCurrencyPackDefinition.Definitions[0];
        // From 1900-01-01 to Today are 46083 days, an odd number. So 2 + 23041 - price flowers are
        // left, and the next comes "in 1 day". On an even day the text would be "in 2 day", which
        // is also found within "in 2 days".
        int price = (int)UIGlobal.GetPaymentDataByBillingId(pack.StoreId)!["price_amount"]!, days = (Today.Date - new DateTime(1900, 1, 1)).Days;
        string left = $" {2 + days / 2 - price} of", next = $"in {2 - days % 2} day";
        Billing.TryMakePurchase(pack);
        _run!.Step(20);
        Assert.Contains(UIManager.GetLastShowingUI()!.SceneObject.GetAll<UILabel>(), it => it.Text.Contains(left) && it.Text.Contains(next));
    }

    [Fact]
    public void WhatIsTakenComesAtOnceAndNotAgain()
    {
        Begin();
        // Orders takes up what has a record in the store. An offer without one would be left out
        // there unnoticed, so it fails here.
        Assert.DoesNotContain(Numbers, static id => PaidOffer.Of(id) is not null && !IsSold(id));
        foreach (var pack in PremiumCurrencyPackDefinition.Definitions)
        {
            var before = All;
            Buy(() => Billing.TryMakePurchase(pack));
            var contents = PaidOffer.Of(pack.StoreId)?.ContentsOf(pack.StoreId, isFestival: false) ?? pack.Contents;
            // SaveID stands on both sides only to name the pack when the comparison fails.
            Assert.Equal((pack.SaveID, before.Purchases + 1, CountOf(contents, GoodsType.Premium)), (pack.SaveID, All.Purchases, All.Dew - before.Dew));
            // Only the lower bound is checked: a pack may bring more things than its items, but
            // not fewer.
            Assert.InRange(All.Things - before.Things, CountOf(contents, GoodsType.Item), int.MaxValue);
            Assert.Equal((pack.SaveID, $"{pack.Cost}"), (pack.SaveID, UIGlobal.GetPaymentUSDPrice(pack.StoreId)));
            Assert.Equal((pack.SaveID, $"{UIGlobal.GetPaymentDataByBillingId(pack.StoreId)!["price_amount"]}"), (pack.SaveID, $"{All.Spent - before.Spent}"));
        }
        // Orders begins with the packs of the catalogue, which were bought one by one above. The
        // range skips them, so nothing is ordered twice and the count below can be Orders.Length.
        foreach (var order in Orders[PremiumCurrencyPackDefinition.Definitions.Count..]) Buy(order);
        var all = All;
        AskTwice();
        Assert.Equal((Orders.Length, all), (all.Purchases, All));
        Begin();
        AskTwice();
        Assert.Equal(all, All);
        Assert.True(LocalDB.subscribeState && LocalDB.GetStarterPackPaidState());
        // He gets 30 a day. The first day is collected already, which leaves 29 of 30.
        Assert.Equal((30, 1, 29), (DailyPass.Instance!.GemsPerDay, DailyPass.Instance.DaysCollected, DailyPass.Instance.DaysLeftToCollect));
    }

    [Theory]
    [InlineData("redButton")]
    [InlineData("CloseBtn")]
    public void WhatIsRefusedNeverComes(string answer)
    {
        Begin();
        var before = All;
        foreach (var order in Orders) Buy(order, answer);
        AskTwice();
        Assert.Equal(before, All);
    }

    /// <summary>The store is silent as long as nothing can be saved. What was paid meanwhile comes later, be it in another run.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatNobodyHeardOfComesLater(bool isOtherRun)
    {
        Begin();
        var before = All;
        // While this is set, nothing may arrive, though every order is answered with yes. It has
        // to be cleared before the store is asked again.
        QVSaveLoad.cloudDataWrittingToLocal = true;
        foreach (var order in Orders) Buy(order);
        Assert.Equal(before, All);
        QVSaveLoad.cloudDataWrittingToLocal = false;
        if (isOtherRun) Begin();
        AskTwice();
        var all = All;
        Assert.Equal(Orders.Length, all.Purchases);
        Begin();
        AskTwice();
        Assert.Equal(all, All);
    }

    /// <summary>The plug is pulled when the player is asked, when he has said yes, and while it comes.</summary>
    [Fact]
    public void WhateverWasPaidIsThereAfterThePlugWasPulled()
    {
        // A run that nobody interrupts gives the yardstick: after[n] is what he has after n
        // orders, and after[0] what he has before the first.
        using var whole = new TemporaryFolder();
        Begin(whole.Path);
        List<Goods> after = [All];
        foreach (var order in OrdersUntilKilled)
        {
            Buy(order);
            after.Add(All);
        }
        // Buy prints two lines for an order, at the question and after the answer. So 2 and 6 are
        // the answers to the first and third orders, 13 and 23 the questions of the seventh and
        // twelfth.
        foreach (int lines in (int[])[2, 6, 13, 23])
        {
            using var folder = new TemporaryFolder();
            KilledRun.Start(BuyUntilKilled, folder.Path, lines);
            // The journal, not the number of lines, tells how many orders were paid and so which
            // entry of the yardstick applies.
            int paid = CountOrders(folder.File("orders.txt"));
            // The second run finds out whether something comes again that the first has already
            // handed over.
            for (int run = 0; run < 2; run++)
            {
                Begin(folder.Path);
                AskTwice();
                Assert.Equal(after[paid], All);
            }
            // The folder goes at the end of this round, so the run in it has to end before. Null
            // keeps Dispose from ending it again.
            _run!.Dispose();
            _run = null;
        }
    }

    /// <summary>
    /// Explicit keeps it out of an ordinary test run. The test above starts it through KilledRun,
    /// and nobody sets the event at its end, so it waits up to a minute to be killed.
    /// </summary>
    [Fact(Explicit = true)]
    public void BuyUntilKilled()
    {
        int lines = 0;
        Begin(KilledRun.Path);
        foreach (var order in OrdersUntilKilled) Buy(order, said: () => Console.WriteLine(++lines));
        new ManualResetEvent(false).WaitOne(TimeSpan.FromMinutes(1));
    }

    void Begin(string? folder = null)
    {
        // The old run has to let go before a new one opens the same folder.
        _run?.Dispose();
        folder ??= _folder.Path;
        _run = new GameRun(folder, now: Today);
        Savings.Inherit();
        OfflineWorld.Open(folder, static _ => { });
        VantorSdk.Init();
        _run.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        _run.Until(() => Game.IsPlayable);
    }

    /// <param name="said">Runs when the player is asked, and when he has answered.</param>
    void Buy(Action order, string answer = "okButton", Action? said = null)
    {
        // The order must bring up a question within 20 frames, or no button is found and the test
        // fails. Closing all windows afterwards leaves the screen free for the next order.
        order();
        _run!.Step(20);
        said?.Invoke();
        Interface.Find(answer)!.Tapped!();
        said?.Invoke();
        _run.Step(20);
        UIManager.Instance.CloseAllUI();
        _run.Step(20);
    }

    void AskTwice()
    {
        for (int i = 0; i < 2; i++)
        {
            // Two questions in one frame, and two more after 60 frames: goods must come once,
            // whether the answers overlap or follow each other.
            VantorSdk.HasPaid(-1);
            VantorSdk.HasPaid(-1);
            _run!.Step(60);
        }
    }

    static bool IsSold(int billingId) => UIGlobal.GetPaymentDataByBillingId(billingId) is not null;

    /// <summary>
    /// An order can have several lines, so its Id counts once: lines with the Ids A, A, B make 2. A
    /// missing journal means that nothing was paid.
    /// </summary>
    static int CountOrders(string journal) => !File.Exists(journal) ? 0 : File.ReadLines(journal).Where(static line => line != "")
        .Select(static line => JsonDocument.Parse(line).RootElement.GetProperty("Id").GetGuid()).Distinct().Count();

    /// <summary>
    /// Adds up amounts, not entries: 2 and 3 of one kind make 5. A pack without a list counts as 0.
    /// </summary>
    static int CountOf(BillingData pack, GoodsType kind) => (pack.goodsList ?? []).Where(it => it.goodsType == kind).Sum(static it => it.goodsCount);

    /// <summary>Some packs are filled by the player.</summary>
    static BillingData RecordOf(int billingId) => PaidOffer.Of(billingId)?.ContentsOf(billingId, isFestival: false) ?? new(billingId, [new(GoodsType.Item, "Mystery_Egg_1", 3)]);

    /// <summary>
    /// A record compares by value, so two snapshots are equal when all four figures are.
    /// </summary>
    sealed record Goods(int Purchases, int Dew, int Things, int Spent);
}
