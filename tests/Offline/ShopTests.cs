/*
 * Plays purchases through the offline shop and checks what the game hears of them. Begin opens a
 * game and notes its payment events in _heard, Buy orders and accepts, and AskForAll requests what
 * is paid but not yet delivered. _heard outlives the games within one test, and orders.txt lies in
 * the folder they share, so an order delivered again after a restart shows as a second line. The
 * later tests turn to the flowers that the shop takes as its price, and to whether enough can be
 * saved before an offer ends.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class ShopTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly List<string> _heard = [];

    string Journal => _folder.File("orders.txt");

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("okButton", """Success 1041 {"a":"b|c"}""")]
    [InlineData("redButton", "Cancel 1041 ")]
    [InlineData("CloseBtn", "Cancel 1041 ")]
    public void ThePlayerIsAskedAndTheGameHearsOnceWhatHeSays(string answer, string expected)
    {
        using var game = Begin();
        // The bar and the quotes in the payload must come through unchanged.
        VantorSdk.PayWithPayload(1041, """{"a":"b|c"}""");
        game.Step();
        Assert.Empty(_heard);
        game.Tap(answer);
        AskForAll(game);
        Assert.Equal([expected], _heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALockedPurseSellsNothingForMoney(bool isLocked)
    {
        using var game = Begin();
        Game.NoPurchaseModeOn = isLocked;
        Billing.PayWithPayload(new(1041));
        game.Step();
        game.Tap("okButton");
        AskForAll(game);
        Assert.Equal(isLocked, _heard.Count == 0);
    }

    [Fact]
    public void WhoIsTakenElsewhereHasSaidNo()
    {
        using var game = Begin();
        VantorSdk.PayWithPayload(1041, "");
        game.Step();
        UIManager.Instance.CloseAllUI();
        game.Step();
        Assert.Equal(["Cancel 1041 "], _heard);
    }

    [Fact]
    public void WhatWasPaidWaitsForTheWalletAtHomeAndComesOnce()
    {
        // Opened without Begin, so nobody listens and the paid order stays in the journal. The
        // next game listens but isn't at home, and gets nothing either.
        using (var game = new OfflineGame(_folder.Path)) Buy(game, 42);
        using (var game = Begin(isHome: false)) AskForAll(game);
        Assert.Empty(_heard);
        for (int run = 0; run < 2; run++)
        {
            using var game = Begin();
            AskForAll(game);
            AskForAll(game);
            Assert.Equal(["Success 42 "], _heard);
        }
    }

    [Fact]
    public void GoodsThatWereSavedDontComeAgainThoughTheJournalWasCutOff()
    {
        using (var game = Begin())
        {
            // The journal is swapped for a folder while the goods are being handed over, so the
            // delivery can't be noted there. What keeps 42 from coming again must then be what was
            // saved with the goods.
            VantorSdkListener.OnPaymentEvent += (_, _) =>
            {
                File.Move(Journal, Journal + "~");
                Directory.CreateDirectory(Journal);
            };
            Buy(game, 42);
            Assert.Equal(1, game.TakeErrors());
        }
        Directory.Delete(Journal);
        File.Move(Journal + "~", Journal);
        // An entry with nothing in it and one that breaks off: they cost the two errors below, and
        // the orders before them still count.
        File.AppendAllText(Journal, "\n{}\n{\"Id\":");

        using (var game = Begin())
        {
            Assert.Equal(2, game.TakeErrors());
            AskForAll(game);
            Buy(game, 43);
        }
        Assert.Equal(["Success 42 ", "Success 43 "], _heard);
    }

    /// <summary>The line that says "it has come" is gone, or half of it.</summary>
    [Theory]
    [InlineData(.5f)]
    [InlineData(.75f)]
    public void AJournalThatHasLostItsEndBringsNothingAgain(float share)
    {
        using (var game = Begin()) Buy(game, 42);
        // Of 200 bytes, 100 or 150 would be left. The errors are only taken at the end and not
        // counted, as their number may depend on where the cut falls.
        using (var journal = File.OpenWrite(Journal)) journal.SetLength((long)(journal.Length * share));
        using var later = Begin();
        AskForAll(later);
        Buy(later, 43);
        Assert.Equal(["Success 42 ", "Success 43 "], _heard);
        later.TakeErrors();
    }

    [Fact]
    public void WhereNothingIsSavedAnOrderWaits()
    {
        using var game = Begin();
        QVSaveLoad.cloudDataWrittingToLocal = true;
        Buy(game, 42);
        Assert.Empty(_heard);
        QVSaveLoad.cloudDataWrittingToLocal = false;
        AskForAll(game);
        Assert.Equal(["Success 42 "], _heard);
    }

    /// <summary>Some levels aren't saved, but the wallet always is. And nothing that is saved on the way gets ahead of the rest.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void GoodsReachTheDiskInOnePieceWhereverThePlayerIs(bool isLevelSaved)
    {
        bool wasHalfSaved = false;
        using (var game = Begin(isHome: false))
        {
            Game.CurrentLevel!.Data.Saves = isLevelSaved;
            VantorSdkListener.OnPaymentEvent += (_, _) =>
            {
                // Saving and flushing in the middle of the delivery must write nothing, or the
                // disk would hold a part of it without the 5 Premium credited next.
                QVSaveLoad.SaveBringHomeData(new());
                wasHalfSaved = QVSyncManager.Instance!.Flush();
                Currencies.Credit(CurrencyID.Premium, 5);
            };
            Buy(game, 42);
        }
        Assert.False(wasHalfSaved);
        using var later = Begin();
        AskForAll(later);
        Assert.Equal((5, 1), (Currencies.Premium, _heard.Count));
    }

    /// <summary>Below 0, the clock was ahead when he paid.</summary>
    [Theory]
    [InlineData(29, "1")]
    [InlineData(31, "0")]
    [InlineData(-1, "1")]
    [InlineData(-365, "0")]
    public void ASubscriptionLastsThirtyDays(int days, string state)
    {
        using var game = new OfflineGame(_folder.Path);
        var states = new List<string>();
        VantorSdkListener.OnSubscriptionState += states.Add;
        Ask(daysLater: 0);
        Buy(game, 201);
        Ask(days);
        Assert.Equal(["0", state], states);

        void Ask(int daysLater)
        {
            // Clock.Step takes seconds and moves on from the time reached, so 29 means 29 days
            // after buying and -365 a year before it.
            Clock.Step(TimeSpan.FromDays(daysLater).TotalSeconds);
            VantorSdk.CheckSubscriptionActive(201);
            game.Step();
        }
    }

    /// <summary>A clock that goes back and forth brings nothing, and what the shop says comes true.</summary>
    [Fact]
    public void HeSavesUntilTheDayThatTheShopHasNamed()
    {
        const int First = 1001, Eleventh = 1011;
        using var game = Begin(isNew: true);
        Buy(game, First);
        // The clock stands at 0, 100, -100, 0 and 19 days from the start, and only the 19 count.
        // One flower is left after the first purchase; at one for every two days he has 10 on day
        // 19, and the 11 he needs on day 20.
        foreach (int days in (int[])[0, 100, -200, 100, 19])
        {
            Clock.Step(TimeSpan.FromDays(days).TotalSeconds);
            AskForAll(game);
        }
        VantorSdk.Pay(Eleventh);
        game.Step();
        Assert.Contains("in 1 day,", game.Words);
        game.Tap("okButton");
        Assert.False(UIManager.HasUI);
        Clock.Step(TimeSpan.FromDays(1).TotalSeconds);
        Buy(game, Eleventh);
        Buy(game, First);
        Assert.Equal(["Success 1001 ", "Cancel 1011 ", "Success 1011 ", "Cancel 1001 "], _heard);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(7, 5)]
    [InlineData(300, 10)]
    public void AnOlderTownHasSavedAlready(int days, int flowers)
    {
        using var game = Begin(isNew: true);
        DateForm.Second.Store("FLoginDate", Clock.LocalDate.AddDays(-days));
        // A town starts with 2 flowers and gains one in two days, up to 10: 7 days make 2 + 3 = 5,
        // and 300 days make 10. One more than he has is refused, and exactly what he has is
        // enough.
        Buy(game, 1001 + flowers);
        Buy(game, 1000 + flowers);
        Assert.Equal([$"Cancel {1001 + flowers} ", $"Success {1000 + flowers} "], _heard);
    }

    /// <summary>Nobody saves for what is gone by then.</summary>
    [Theory]
    [InlineData(1, "ends before")]
    [InlineData(5, "in 2 days")]
    public void TheShopKnowsWhenAnOfferEnds(int days, string word)
    {
        using var game = Begin(isNew: true);
        var window = UIManager.Instance.OpenUIPanel(GoalFog_InfoPanel.Path)!;
        // The shop takes the end of the offer from a countdown in the open window. Offer 1003
        // lacks one flower, which needs 2 days: too long for 1 day, soon enough for 5.
        Kit.Pin(window.SceneObject, .5f, .5f, new UICountdown(() => days * 24 * 60 * 60, "UI/Offer/Ends"));
        VantorSdk.Pay(1003);
        game.Step();
        Assert.Contains(word, game.Words);
    }

    /// <summary>A pass ends with its month, whatever the window with its price says.</summary>
    [Theory]
    [InlineData(4, "in 16 days")]
    [InlineData(25, "ends before")]
    public void TheShopKnowsWhenAPassEnds(int day, string word)
    {
        const int GoldenPass = 23;
        using var game = Begin(isNew: true);
        PaidOffer.LoadAll();
        // 16 days from 4 March is the 20th, within the month; from the 25th it would be 10 April.
        Clock.Set(new(2026, 3, day, 9, 0, 0, TimeSpan.Zero));
        VantorSdk.Pay(GoldenPass);
        game.Step();
        Assert.Contains(word, game.Words);
    }

    /// <summary>One flower is missing: for what goes with the player, and for the skipper's first class when his list is done. He sells that once more on the next morning, and then no more.</summary>
    [Theory]
    [InlineData(308, 1, "ends before")]
    [InlineData(UIPanel_DailyQuest_new.BillingId, 4, "ends before")]
    [InlineData(UIPanel_DailyQuest_new.BillingId, 5, "in 1 day")]
    [InlineData(UIPanel_DailyQuest_new.BillingId, 5, "ends before", DailyQuestManager.BP_TimeKeeping_Days + 1)]
    public void TheShopKnowsWhatWillBeGone(int billingId, int daysSaved, string words, int daysOfList = 0)
    {
        using var game = Begin(isNew: true);
        PaidOffer.LoadAll();
        AskForAll(game);
        Clock.Step(TimeSpan.FromDays(daysSaved).TotalSeconds);
        var now = Clock.LocalDate;
        // The full reward count makes the list complete, and LastBPRefreshTime sets its age. Four
        // days saved leave 2 more to wait, which is too late; five leave 1, the one morning on
        // which he still sells. A list older than BP_TimeKeeping_Days ends even that.
        DailyQuestManager.Load(new() { isEnabled = true, FinishedRewardCount = DailyQuestManager.BP_RewardItem_Count, LastBPRefreshTime = now.AddDays(-daysOfList).Ticks, lastRefreshTime = now.Ticks });
        VantorSdk.Pay(billingId);
        game.Step();
        Assert.Contains(words, game.Words);
    }

    /// <summary>He can pay either, but not both.</summary>
    [Fact]
    public void TheSameFlowerBuysOneThing()
    {
        using var game = Begin(isNew: true);
        VantorSdk.Pay(2);
        VantorSdk.Pay(8);
        game.Step();
        // The order asked for last is paid first. That leaves too little for the other, and the
        // third tap closes what the shop says about it.
        for (int i = 0; i < 3; i++) game.Tap("okButton");
        AskForAll(game);
        Assert.False(UIManager.HasUI);
        Assert.Equal(["Success 8 ", "Cancel 2 "], _heard);
    }

    OfflineGame Begin(bool isHome = true, bool isNew = false)
    {
        var game = new OfflineGame(_folder.Path, isHome, isNew);
        VantorSdkListener.OnPaymentEvent += (result, id) =>
        {
            // Only successes are noted here, as refusals are heard through the payload event
            // below. With an empty payload both write the same text, such as "Success 42 ".
            if (result == VantorSdk.PaymentResult.Success) _heard.Add($"{result} {id} ");
        };
        VantorSdkListener.OnPaymentWithPayloadEvent += (result, id, payload) => _heard.Add($"{result} {id} {payload}");
        return game;
    }

    static void Buy(OfflineGame game, int billingId)
    {
        VantorSdk.Pay(billingId);
        game.Step();
        game.Tap("okButton");
    }

    static void AskForAll(OfflineGame game)
    {
        // -1 asks for all waiting orders and not for a single one; the frame that follows lets
        // them arrive.
        VantorSdk.HasPaid(-1);
        game.Step();
    }
}
