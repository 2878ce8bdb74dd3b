/*
 * Plays one town in turn on two machines and checks that what was used up, won or begun on one is
 * known on the other. Each machine is a folder of its own, "here" or "there", and both get the
 * same shared folder through an environment variable. Every test is a chain of sessions run by
 * SharedGardenTests.Live at rising clock times, and each session checks what the one before has
 * left before it changes anything itself. The order of the visits and the hours between them are
 * therefore part of what is tested.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody plays on one machine in the morning, and goes on on the other one.</summary>
public sealed class SharedDayTests : IDisposable
{
    /// <summary>A Friday in the weeks of the leaves.</summary>
    static readonly DateTime Morning = new(2026, 10, 9, 8, 20, 0);

    readonly TemporaryFolder _folder = new();

    /// <summary>
    /// xUnit builds a new instance for each test, so the variable is set again before every one and
    /// points into that test's own folder.
    /// </summary>
    public SharedDayTests() => Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", _folder.File("shared"));

    public void Dispose()
    {
        // The variable holds for the whole process, so it is cleared lest later tests inherit this
        // path.
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>
    /// Looked up anew on each use, so a later session asks its own panel and not the one of the
    /// session before.
    /// </summary>
    static BlackFridayRewardItem Sale => CommonUISystem.Instance.mainPanel.BillingGroupBtn.BlackFridayBtn.blackFridayRewardItem!;

    static DiamondShopDataItem ForDew => CommonUISystem.Instance.mainPanel.BillingGroupBtn.DiamondShopBtn.DiamondShopDataItemGroup!.DiamondShopDataItems[0];

    static string Egg => MatchObjectDefinition.Definitions.Values.First(static it => it.HasCategory(CategoryID.NormalEventEggs)).PrefabName;

    static IslandVideoSlot Horn => new(Component_Plume_VideoReward_Island.VideoRewardItems[1]!, 1);

    /// <summary>What is free once, or sold only so often.</summary>
    static IEnumerable<string> Open
    {
        // Runs lazily and asks the game again on each enumeration, so the same property serves
        // before and after the purchases. The names show in a failed assertion which offer is
        // still open.
        get
        {
            if (UIPanelMergeAssistant.HasFreeTidying) yield return "the neighbour's broom";
            if (LeafTreeKeeper.HasBall) yield return "a ball of leaves";
            if (Sale.Left > 0) yield return "the guest of the month";
            if (ForDew.Left > 0) yield return "something for dew";
            if (ElvesBookBillingManager.CheckEggCanBuy(Egg, out _)) yield return "an egg";
            if (IslandOffer.Supply.IsOpen) yield return "island tea";
            if (Horn.TimesLeft > 0) yield return "a horn for a film";
            // WatchAll records things 1 to 3 only, so a refusal for 4 comes from the day's common
            // count and not from that thing's own.
            if (LocalDB.CanSpeedUpIslandAD(guid: 4)) yield return "a film for the beavers";
            if (LocalDB.CanBuyMissedDay(1)) yield return "the first of the month";
            if (UI_3DaysNewbiePack_Btn.StateOf(2) != PrizeState.Taken) yield return "a parcel";
        }
    }

    [Fact]
    public void WhatHeHasHadHereIsGoneThereToo()
    {
        SharedGardenTests.Live(_folder.File("here"), Morning, static run =>
        {
            SharedGardenTests.GrowUp(run);
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_Mine);
            LocalDB.TakeOverLoginRewards(9, new(2026, 9, 30));
            // All ten must be open first, or finding none later would prove nothing.
            Assert.Equal(10, Open.Count());

            Scenes.Components.OfType<LeafTreeKeeper>().First().On_GameObject_Tapped();
            // Counts the whole limit as bought in one call, which brings Left to zero.
            BlackFridayRewardItem.CountPurchase(Sale.payID, Sale.buyLimit);
            ForDew.Left = 0;
            LocalDB.ClaimMissedLoginReward30Day(1);
            while (ElvesBookBillingManager.CheckEggCanBuy(Egg, out _)) ElvesBookBillingManager.EggPurchasedCount(Egg);
            IslandOffer.Supply.MarkBought();
            WatchAll();
            foreach (string key in (string[])[Consts.ThreeDaysNewbie_HasPaid, Consts.ThreeDaysNewbie_RewardReceivedC]) LocalDB.SetFlag(key, true);
            UIManager.Show(UIPanelMergeAssistant.Path, UIPanelMergeAssistant.Tidying);
            run.Step(60);
            ((UIPrice)Interface.Find("tidyBtn")!).Button.Tapped!();
            // The broom is used through its real button, and needs these frames before the check.
            run.Step(300);
            Assert.Empty(Open);
            Level.SaveRewardItemList([new(GoodsType.Item, "Event_PointMaker_1", 2)], isFestival: false);
            LocalDB.UpdateGoalWatchVideoReduceCost("goal", 3);
        });
        // It is 9:20 on the same date, so nothing that is renewed daily may be back.
        SharedGardenTests.Live(_folder.File("there"), Morning.AddHours(1), static _ =>
        {
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_Mine);
            Assert.Empty(Open);
            // The one entry saved with an amount of 2 has to count as two items here.
            Assert.Equal((2, 3), (RewardItem.LookAt(Consts.SendItemsToEventLevel, isFestival: false, static name => name).Count(), LocalDB.GetGoalWatchVideoReducedCost("goal")));
        });
    }

    /// <summary>He watches all films that the island has for a horn, and for the beavers.</summary>
    static void WatchAll()
    {
        // The key ends in the same 1 as the slot that Horn reads.
        Prefs.SetInt($"{Consts.D_AD_VideoRewardTimes}1", 0);
        Prefs.SetString($"{Consts.D_AD_VideoRewardWatched}1", DateForm.Second.Write(Clock.LocalDate));
        for (ulong thing = 1; thing <= 3; thing++) LocalDB.RecordIslandSpeedAD(thing);
    }

    /// <summary>The garden that he takes over has seen yesterday only. What begins anew each day does so at once.</summary>
    [Fact]
    public void EachDayBeginsOnceAndOnEitherMachine()
    {
        foreach (var (machine, hours, day) in ((string, int, int)[])[("here", 0, 1), ("there", 24, 2), ("here", 26, 2), ("there", 48, 3), ("here", 72, 4), ("here", 96, 5)])
            SharedGardenTests.Live(_folder.File(machine), Morning.AddHours(hours), _ =>
            {
                // Only hour 26 is no new day: it is 10:20 on the date that "there" has begun at
                // hour 24. "Here" must then find the 3 drops and the watched films from there.
                bool isNew = hours % 24 == 0;
                Assert.Equal((day, isNew ? 0 : 3, isNew, isNew), (LocalDB.GetLoginDayCount(), Prefs.GetInt(Consts.DIM_HornDropTimesToday), Horn.TimesLeft > 0, LocalDB.CanSpeedUpIslandAD(guid: 4)));
                Prefs.SetInt(Consts.DIM_HornDropTimesToday, 3);
                WatchAll();
                Currencies.Credit(CurrencyID.Emblems, 10);
            });
    }

    /// <summary>He has won a level here and taken what lay there, and the game was killed before he went home. The garden from there knows nothing of it.</summary>
    [Fact]
    public void AWinThatIsForgottenTakesNothingFromTheNext()
    {
        foreach (var (visit, machine) in ((string[])["here", "there", "here"]).Index())
            SharedGardenTests.Live(_folder.File(machine), Morning.AddHours(visit), _ =>
            {
                var offer = new BringHomeOffer(LevelDataManager.LevelData[Consts.LEVEL_START_2]!);
                Assert.NotEmpty(offer.Free);
                // Comes after the check and on the first visit only. The third visit is "here"
                // again, and would find nothing free if this were still remembered.
                if (visit == 0) BringHomeOffer.LeaveRest();
                Currencies.Credit(CurrencyID.Emblems, 10);
            });
    }

    /// <summary>A newcomer's pass is begun here. On each visit he reaches a level, and on every second one he takes what is due.</summary>
    [Fact]
    public void ThePassOfTheTownGoesOnThere()
    {
        for (int visit = 0; visit < 5; visit++)
            SharedGardenTests.Live(_folder.File(visit % 2 == 0 ? "here" : "there"), Morning.AddHours(10 * visit), run =>
            {
                var pass = MiniBattlePassSystem.Instance;
                if (visit == 0)
                {
                    SharedGardenTests.GrowUp(run);
                    pass.Begin();
                }
                // Each visit finishes one level, so the level found equals the number of visits
                // before, and the pass is open without being begun again.
                Assert.Equal((true, visit), (pass.IsOpen(), pass.GetLevelByScoreNow()));
                pass.ForceFinishLevel();
                // Visit 1 takes levels 1 and 2, visit 3 takes 3 and 4. Were the first claims lost
                // on the way through "here", visit 3 would get four.
                if (visit % 2 == 1) Assert.Equal(2, pass.ReceiveAllUnlockedReward().Count);
                Currencies.Credit(CurrencyID.Emblems, 10);
            });
    }
}
