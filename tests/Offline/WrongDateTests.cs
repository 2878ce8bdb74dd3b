/*
 * Plays the offline game through several starts on one save folder, each start with its own clock,
 * and checks that a wrong date in between takes nothing from the player. Live builds a GameRun for
 * each start and puts it in s_run, which the static helpers and the lambdas of the tables reach
 * through Run, so they work only inside Live. s_lives pairs what is done at the first start with
 * what is checked at the last, while s_visits lists one action for each of four starts. Owe
 * collects expected prizes in s_owed, and AssertAllHasCome holds them against the goods ship's
 * cargo; the tests that check it empty the list first.
 */
using Corvalis.Brambleton.Offline;
using static Corvalis.Brambleton.LocalDB;

namespace Corvalis.Brambleton.Tests;

/// <summary>A flat battery, or a typing error: one start has a wrong date, and the next has the right one again.</summary>
public sealed class WrongDateTests : IDisposable
{
    /// <summary>
    /// Live puts Wonder on the board in a fresh folder. Thing is made at the feast and counted
    /// again at the last start, so that check holds only while nothing else there adds or uses up
    /// one.
    /// </summary>
    const string Wonder = "Dragon_Crimson_4_Root", Thing = "Life_Orb_8_Root";
    const int Points = 2600, Things = 5;

    /// <summary>
    /// Before runs at the first start and After at the last, and the keys have to match the names
    /// in the theory rows. The lambdas capture nothing: whatever After finds has come through the
    /// save folder or s_owed.
    /// </summary>
    static readonly IReadOnlyDictionary<string, (Action Before, Action After)> s_lives = new Dictionary<string, (Action, Action)>
    {
        ["month's pass"] = (static () =>
        {
            BattlePassActivity.OnPayGoldPass();
            while (BattlePassActivity.GetCurrentLevel() < 11) BattlePassActivity.ForceComplete(isGift: true);
            // Both rows of levels 1 to 11 are owed, the free and the paid one, which makes 22
            // names before Owe filters them. Nothing is claimed at this start.
            for (int level = 1; level <= 11; level++) Owe(BattlePassActivity.GetRewardNormal(level)!.PrefabName, BattlePassActivity.GetRewardPay(level)!.PrefabName);
        }, static () =>
        {
            BattlePassActivity.ReceiveAllUnlockedReward();
            Assert.True(BattlePassActivity.IsPayGoldPass);
        }),
        ["small pass"] = (static () => Earn(OpenSmallPass()), static () => AssertGoesOn(OpenSmallPass())),
        ["island's pass"] = (static () => Earn(OpenIslandPass()), static () => AssertGoesOn(OpenIslandPass())),
        ["feast"] = (static () =>
        {
            Visit(Feast.Event);
            Game.CurrentLevel!.UpdateEventLevelScore(Points);
            for (int i = 0; i < Things; i++) DrawnObject.CreateInFreeCell(Thing);
            Run.Step(300);
            Feast.Event.Steps.HasTicket = true;
            // Claimed at once, so that the last start can expect 0 prizes left: a second helping
            // would be as wrong as a lost ticket.
            Assert.NotEmpty(Feast.Event.ClaimPrizes());
        }, static () =>
        {
            Assert.Equal(EventLevelID.Undead, Feast.Event.Current);
            Visit(Feast.Event);
            // The score may drift while the island runs, so anything from 1300 to 5200 passes; a
            // score that began again at 0 doesn't.
            Assert.InRange(Game.CurrentLevel!.Points, Points / 2, Points * 2);
            Assert.Equal((true, 0, Things), (Feast.Event.HasTicket, Feast.Event.ClaimPrizes().Count, DrawnObject.GetAllDrawnObjects().Count(static it => it.GetPrefabName() == Thing)));
        }),
        ["skipper's list"] = (static () =>
        {
            Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, UIPanel_DailyQuest_new.BillingId, """{"billingId":428,"goodsList":null}""");
            DailyQuestManager.FinishedRewardCount = 12;
            // All 12 steps count as finished, so the free and the paid list are both owed in full.
            // They are claimed only at the last start.
            for (int step = 0; step < 12; step++)
                foreach (var list in (IReadOnlyList<DailyQuestRewardDataItem>[])[DailyQuestManager.RewardDataItems, DailyQuestManager.VipRewardDataItems])
                    Owe([.. list[step].rewardList!.groupData.Select(static it => it.name)]);
            // The count above was assigned directly, so the quest data is saved by hand before
            // this start ends.
            DailyQuestManager.SaveQuestData();
        }, static () =>
        {
            Deal.Close(static () => DailyQuestManager.ReceiveAllReward(updateReclaim: true));
            Assert.True(DailyQuestManager.IsBuyVip);
        }),
        ["month of dew"] = (
            static () => DailyPass.NewDailyPassPurchased(PremiumCurrencyPackDefinition.GetMonthlyCardDefinition()!),
            static () => Assert.Equal((true, 29), (DailyPass.HasGemsToCollectToday, DailyPass.Instance!.DaysLeftToCollect))),
        ["three days"] = (static () =>
        {
            Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, 420, """{"billingId":420,"goodsList":null}""");
            // The prizes of all days are owed from the beginning, though only part 0 is taken at
            // this start.
            for (int day = 0; day < UI_3DaysPack_Btn.Days; day++) Owe([.. ThreeDays.RewardsOf(day).groupData.Select(static it => it.name)]);
            Assert.True(ThreeDays.Receive(0, Button));
        }, static () =>
        {
            // The last start is one day after the purchase, which is the day of part 1. Only if
            // that was handed out does the clock go on a day, to part 2. Neither result is
            // asserted here, since a missing part stays in s_owed and fails the test there.
            if (ThreeDays.Receive(1, Button)) PassDays(1);
            ThreeDays.Receive(2, Button);
        }),
        ["week of tea"] = (static () =>
        {
            // Exactly the price is credited first, so the purchase doesn't depend on what a new
            // player owns.
            Currencies.Credit(CurrencyID.Premium, WeekOfTea.Cost);
            Assert.True(WeekOfTea.Buy());
        }, static () => Assert.Equal((IslandTeaState.Ready, 6), (WeekOfTea.State, WeekOfTea.DaysLeft))),
        ["pocket money"] = (static () => Assert.EndsWith(" 2", MoneyLeft), static () => Assert.EndsWith(" 2", MoneyLeft)),
        ["post"] = (static () => ReadPost([]), static () =>
        {
            HashSet<string> letters = [];
            // The day passes after the reading, so the first round reads the post of the start's
            // own date.
            for (int day = 0; day < 40; day++, PassDays(1)) ReadPost(letters);
            // The set keeps each letter once, so 40 days of reading have to bring between 21 and
            // 30 different ones.
            Assert.InRange(letters.Count, 21, 30);
            Assert.DoesNotContain(letters, static it => it.StartsWith("soup")); // for those who were away
        }),
        ["tea"] = (static () =>
        {
            // Energy begins at 1, so any amount from 2 up shows that it has grown again after the
            // clock was put right.
            Currencies.SetCurrencyAmount(CurrencyID.Energy, 1, allowOverflowOfCap: true);
            Run.Step(120);
            // In the row that starts in 2028 this goes back 366 days in the middle of a run. A
            // timer that waited for the old date would give nothing in the two hours that follow.
            Clock.Set(new(Read("2027-05-10"), TimeSpan.Zero)); // he puts it right while he plays
            Run.Step(240);
            Clock.Step(TimeSpan.FromHours(2).TotalSeconds);
            Run.Step(120);
            Assert.InRange(Currencies.Energy, 2, 100);
        }, static () => { }),
        ["craftsman"] = (static () => Worker.AddExtraWorkersHasName(isFree: false), static () => Assert.InRange(UIHelper.GetExWorkerLeftSeconds, 5 * 86400, 7 * 86400)),
        ["neighbour"] = (static () => UpdateSubscribeState(state: true, isBuy: true), static () =>
        {
            Assert.True(HasPaidThisMonth);
            // No month is longer than 31 days, so what was paid has to be over by then.
            PassDays(31);
            Assert.False(HasPaidThisMonth);
        }),
    };

    /// <summary>
    /// One action for each start, in the order buy, settle, earn, take.
    /// WhatIsPaidPaysAllThatWasEarnedInIt pairs them with its dates by position.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Action[]> s_visits = new Dictionary<string, Action[]>
    {
        ["small pass"] = VisitsTo(OpenSmallPass),
        ["island's pass"] = VisitsTo(OpenIslandPass),
        ["skipper's list"] =
        [
            static () => Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, UIPanel_DailyQuest_new.BillingId, """{"billingId":428,"goodsList":null}"""),
            static () => Assert.False(DailyQuestManager.CheckReclaim() || DailyQuestManager.IsBuyVip),
            static () =>
            {
                DailyQuestManager.FinishedRewardCount = 1;
                DailyQuestManager.SaveQuestData();
                // Only the paid prize of the first step is owed, as this is about what the
                // purchase brings after a wrong date has ended it once.
                Owe([.. DailyQuestManager.VipRewardDataItems[0].rewardList!.groupData.Select(static it => it.name)]);
            },
            static () =>
            {
                DailyQuestManager.CheckReclaim();
                AssertAllHasCome();
            },
        ],
    };

    /// <summary>
    /// Live replaces it at each start. It can be static, as s_owed can, because xUnit runs the
    /// tests of one class one after another.
    /// </summary>
    static GameRun? s_run;
    static List<string> s_owed = [];

    /// <summary>
    /// xUnit makes a new instance for each theory row, so the starts of one row share this folder
    /// and no two rows do.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    static GameRun Run => s_run!;

    static Widget Button => CommonUISystem.Instance.mainPanel.BillingGroupBtn;

    static UI_3DaysPack_Btn ThreeDays => CommonUISystem.Instance.mainPanel.BillingGroupBtn.ThreeDaysPackBtn;

    static IslandMenu_ItemDefinition WeekOfTea => IslandMenu_ItemDefinition.All.Find(static it => it.isSubscription)!;

    public void Dispose() => _folder.Dispose();

    /// <param name="what">What is bought or earned at the first start, and looked for at the last.</param>
    /// <param name="starts">Where two dates follow each other, the clock was right.</param>
    [Theory]
    [InlineData("month's pass", "2027-05-10 2027-05-11")]
    [InlineData("month's pass", "2027-05-10 2000-01-01 2027-05-11")]
    [InlineData("month's pass", "2027-05-10 2028-05-10 2027-05-11")]
    [InlineData("month's pass", "2027-05-30 2027-06-03 2027-05-31")]
    [InlineData("small pass", "2027-05-10 2027-05-11")]
    [InlineData("small pass", "2027-05-10 2027-05-08 2027-05-11")]
    [InlineData("island's pass", "2027-05-10 2027-05-11")]
    [InlineData("island's pass", "2027-05-10 2027-05-08 2027-05-11")]
    [InlineData("feast", "2027-05-03 2027-05-04")]
    [InlineData("feast", "2027-05-03 2000-01-01 2027-05-04")]
    [InlineData("feast", "2027-05-03 2027-05-12 2027-05-04")]
    [InlineData("feast", "2027-05-03 2027-04-04 2027-05-04")]
    [InlineData("feast", "2027-05-03 2027-06-04 2027-05-04")]
    [InlineData("feast", "2027-05-03 2028-05-04 2027-05-04")]
    [InlineData("skipper's list", "2027-05-10 2027-05-11")]
    [InlineData("skipper's list", "2027-05-10 2027-06-25 2027-05-11")]
    [InlineData("month of dew", "2027-05-10 2027-05-11")]
    [InlineData("month of dew", "2027-05-10 2027-05-20 2027-05-11")]
    [InlineData("month of dew", "2027-05-10 2027-04-30 2027-05-11")]
    [InlineData("three days", "2027-05-09 2027-05-10")]
    [InlineData("three days", "2027-05-09 2027-05-19 2027-05-10")]
    [InlineData("week of tea", "2027-05-10 2027-05-11")]
    [InlineData("week of tea", "2027-05-10 2027-05-24 2027-05-11")]
    [InlineData("pocket money", "2027-05-10 2027-05-11")]
    [InlineData("pocket money", "2020-01-01 2027-05-11")]
    [InlineData("post", "2027-05-10 2027-05-11")]
    [InlineData("post", "2028-05-10 2027-05-11")]
    [InlineData("post", "2027-05-10 2027-05-30 2027-05-11")]
    [InlineData("post", "2027-05-10 2027-04-20 2027-05-11")]
    [InlineData("tea", "2027-05-10")]
    [InlineData("tea", "2028-05-10")]
    [InlineData("craftsman", "2027-05-10 2027-05-11")]
    [InlineData("craftsman", "2028-05-10 2027-05-11")]
    [InlineData("neighbour", "2027-05-10 2027-05-11")]
    [InlineData("neighbour", "2028-05-10 2027-05-11")]
    public void OneStartWithAWrongDateCostsNothing(string what, string starts)
    {
        var (before, after) = s_lives[what];
        DateTime[] days = [.. starts.Split(' ').Select(Read)];
        s_owed = [];
        Live(days[0], before);
        // With a single date the first action does its own checking, as in the tea case, and After
        // isn't run.
        if (days.Length == 1) return;
        // Two dates are the control without a wrong one. Only with three is there a start in
        // between, which looks around but neither buys nor claims on purpose.
        if (days.Length == 3) Live(days[1], LookAround);
        Live(days[^1], () =>
        {
            after();
            // Claimed goods get some steps to reach the cargo before it is compared. Cases that
            // owe nothing pass that comparison with an empty list.
            Run.Step(120);
            AssertAllHasCome();
        });
    }

    /// <summary>Its island has taken the place of his, but not his ticket, his points and the prizes for them.</summary>
    [Theory]
    [InlineData("2027-04-04")]
    [InlineData("2027-10-04")]
    public void WhoeverWasAtAnotherFeastInBetweenGoesOnAtHis(string wrong)
    {
        Live(Read("2027-05-03"), s_lives["feast"].Before);
        // Unlike LookAround this enters the feast that the wrong date offers, so its island takes
        // the place of the first one. That is why the things left there aren't counted below, only
        // points, ticket and prizes.
        Live(Read(wrong), static () => Visit(Feast.Event));
        Live(Read("2027-05-04"), static () =>
        {
            Visit(Feast.Event);
            Assert.InRange(Game.CurrentLevel!.Points, Points / 2, Points * 2);
            Assert.Equal((EventLevelID.Undead, true, 0), (Feast.Event.Current, Feast.Event.HasTicket, Feast.Event.ClaimPrizes().Count));
        });
    }

    /// <summary>A wrong date has ended what is paid, and the next has begun. What he earns in that until its days are over is his, also later.</summary>
    /// <param name="starts">When he buys, settles, earns and takes it.</param>
    [Theory]
    [InlineData("small pass", "2027-05-10 2027-05-13 2027-05-11 2027-05-13")]
    [InlineData("island's pass", "2027-05-10 2027-05-13 2027-05-11 2027-05-13")]
    [InlineData("skipper's list", "2027-05-10 2027-06-25 2027-05-11 2027-06-05")]
    public void WhatIsPaidPaysAllThatWasEarnedInIt(string what, string starts)
    {
        s_owed = [];
        (Action Act, DateTime Day)[] visits = [.. s_visits[what].Zip(starts.Split(' ').Select(Read))];
        foreach (var (act, day) in visits) Live(day, act);
    }

    /// <summary>Each part waits for one day, and says so.</summary>
    [Fact]
    public void APartThatWasMissedDoesNotComeLater()
    {
        Live(Read("2027-05-09"), s_lives["three days"].Before);
        // Bought on the 9th and looked at on the 11th: part 0 was taken at the purchase, part 1
        // belonged to the 10th, and part 2 is due today.
        Live(Read("2027-05-11"), static () => Assert.Equal([PrizeState.Taken, PrizeState.Missed, PrizeState.Ready], Enumerable.Range(0, UI_3DaysPack_Btn.Days).Select(UI_3DaysPack_Btn.StateOf)));
        Live(Read("2027-05-17"), static () =>
        {
            Assert.True(ThreeDays.IsOpen());
            Assert.False(UI_3DaysPack_Btn.HasPaid);
            Run.Step(120);
            // Eight days after the purchase the missed part mustn't have been sent on by itself,
            // so its last prize is looked for in the cargo.
            Assert.DoesNotContain(ThreeDays.RewardsOf(1).groupData.Last().name, Cargo);
        });
    }

    /// <summary>
    /// Nine in the morning, with no kind given, so that Live can read it as UTC: DateTimeOffset
    /// refuses a local time whose offset isn't the machine's.
    /// </summary>
    static DateTime Read(string day) => DateTime.Parse($"{day}T09:00", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>
    /// Names without a MatchObjectDefinition are dropped here and so aren't checked at all.
    /// Repeated names stay, since each one has to come.
    /// </summary>
    static void Owe(params IEnumerable<string> prizes) => s_owed.AddRange(prizes.Where(static it => MatchObjectDefinition.ContainsKey(it)));

    static void AssertAllHasCome()
    {
        // Each piece of cargo pays off one entry. If A, A and B are owed and A, B and C have come,
        // one A is left and the check fails; C is ignored.
        foreach (string thing in Cargo) s_owed.Remove(thing);
        Assert.Empty(s_owed);
    }

    static IEnumerable<string> Cargo => GoodsShipManager.GetPerfabNameFromGoodsShip();

    /// <summary>
    /// Called anew at each start and sometimes twice within one, as in VisitsTo, so opening again
    /// has to leave what was bought and earned as it is.
    /// </summary>
    static MiniBattlePassSystem OpenSmallPass()
    {
        Prefs.SetInt(Consts.MBP_OpenBefore, 1);
        Prefs.SetInt(Consts.MBP_NewPlayerType, 2);
        MiniBattlePassSystem.Instance.Initialize(force: true);
        return MiniBattlePassSystem.Instance;
    }

    static IslandBattlePassSystem OpenIslandPass()
    {
        IslandBattlePassSystem.Instance.LoadIslandBattlePassData();
        // Only the first opening sets the reclaim time. Without the condition each later start
        // would set it again, also the one with the wrong date.
        if (!Prefs.HasKey(Consts.IBP_Reclaim)) IslandBattlePassSystem.Instance.UpdateReclaimTime();
        return IslandBattlePassSystem.Instance;
    }

    /// <summary>
    /// Takes a function and not a pass, because the table is built once, before any run is alive,
    /// and each start has to open its own.
    /// </summary>
    static Action[] VisitsTo(Func<ScoredPass> open) =>
    [
        () => open().BuySucceedCallBack(),
        () =>
        {
            // At the second start the paid pass is over, and the next one has to begin unpaid.
            open().BeginNext();
            Assert.False(open().isBuyVip);
        },
        () => open().ForceFinishLevel(),
        () =>
        {
            open().ReceiveAllUnlockedReward(); // it may have greeted him with them
            // Looks at the state and not at what the call above returned, which is empty if the
            // prizes were handed out earlier in this start.
            Assert.True(open().IsReceived(0, isGolden: true));
        },
    ];

    /// <summary>
    /// Four levels are finished and claimed, and the fifth is finished but left unclaimed. That
    /// gives AssertGoesOn its numbers: level 5, and 2 prizes still waiting.
    /// </summary>
    static void Earn(ScoredPass pass)
    {
        pass.BuySucceedCallBack();
        for (int i = 0; i < 4; i++) pass.ForceFinishLevel();
        pass.ReceiveAllUnlockedReward();
        pass.ForceFinishLevel();
    }

    /// <summary>
    /// The tuple is evaluated from left to right, so the claim, which changes the pass, comes after
    /// the two readings.
    /// </summary>
    static void AssertGoesOn(ScoredPass pass) => Assert.Equal((true, 5, 2), (pass.isBuyVip, pass.GetLevelByScoreNow(), pass.ReceiveAllUnlockedReward().Count));

    static void Visit(Feast feast)
    {
        feast.Enter();
        // Entering isn't done when Enter returns, so nothing touches the island until it is there
        // and can be played.
        Run.Until(() => feast.IsHere && Game.IsPlayable);
        Run.Step(120);
        UIManager.Instance.CloseAllUI();
        Run.Step(60);
    }

    /// <summary>What is over ends when somebody looks at it.</summary>
    static void LookAround()
    {
        // Closing windows once isn't enough, as others may open in the steps that follow.
        for (int i = 0; i < 3; i++)
        {
            Run.Step(600);
            UIManager.Instance.CloseAllUI();
        }
        foreach (var pass in (ScoredPass[])[OpenSmallPass(), OpenIslandPass()]) pass.CheckReclaim();
        // Runs in each case that has a start in between, also where no tea was bought.
        Assert.NotEqual(IslandTeaState.Tomorrow, WeekOfTea.State);
        Run.Step(600);
    }

    /// <summary>
    /// The pocket money case compares only the end of this text, so what stands before the last
    /// space is left open.
    /// </summary>
    static string MoneyLeft => $"{VantorSdk.Services!.Call("moneyLeft")}";

    static void ReadPost(HashSet<string> letters)
    {
        // The list is read only after a few steps, because the request is answered while the game
        // runs. Ids already in the set aren't added twice.
        Globals.RequestMailData(null);
        Run.Step(5);
        letters.UnionWith(Globals.mailDataList.Select(static it => it.mailId));
    }

    static void PassDays(int days)
    {
        Clock.Step(TimeSpan.FromDays(days).TotalSeconds);
        // The game keeps a server time beside the clock. It is taken from the clock after the
        // step, so that both agree on the new date before the game goes on.
        UpdateServerTime(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds());
        Run.Step(60);
    }

    /// <summary>
    /// One start of the game, from loading to closing. The run is disposed at the end, also when an
    /// assertion throws, and the next call finds the same folder.
    /// </summary>
    void Live(DateTime now, Action live)
    {
        using var run = s_run = new GameRun(_folder.Path, world: () =>
        {
            // The clock is set before the world opens, so that whatever looks at the date while
            // loading already sees this start's date.
            Clock.Follow(new(now, TimeSpan.Zero), uptime: 0);
            OfflineWorld.Open(_folder.Path, static _ => { });
        });
        run.Enter();
        // True only in a fresh folder. The block marks the first level as won and saves that, so
        // later starts skip it and the player isn't given eight more Wonders.
        if (LevelDataManager.LevelData[Consts.LEVEL_START_1] is { TimesWon: 0 } first)
        {
            first.TimesWon = 1;
            QVSaveLoad.SaveLevelStats(new() { m_timesWon = 1 }, Consts.LEVEL_START_1);
            for (int i = 0; i < 8; i++) DrawnObject.CreateInFreeCell(Wonder);
            foreach (string key in (string[])[NewComer_Has_Run, NewComer_Has_Run2, Consts.ThreeDaysNewbie_RewardReceivedC]) SetFlag(key, true);
            run.Step(60);
            Feature.TellDate();
            CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(Game.CurrentLevel!.Data);
        }
        // Whatever the game does by itself after loading comes first, and the action begins after
        // it.
        run.Step(900);
        live();
        run.Step(60);
    }
}
