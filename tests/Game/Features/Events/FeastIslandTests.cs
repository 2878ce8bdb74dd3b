namespace Corvalis.Brambleton.Tests;

/// <summary>The island of an event, which wakes up over days.</summary>
public sealed class FeastIslandTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly GameRun _run;

    public FeastIslandTests()
    {
        _run = new(_folder.Path);
        Assert.True(Game.Open("Level_Event_Undead"));
        _run.Step(240);
        UIManager.Instance.CloseAllUI(); // the rules, which all waits for
    }

    public void Dispose()
    {
        _run.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void AllDaylightOfTheWheelLeavesMostOfItsSleep()
    {
        float asleep = MeasureSleep();
        foreach (var field in DataAsset.Load<LuckyWheelData>()!.Items.Where(static it => it.RewardType.StartsWith("Life_Orb", StringComparison.Ordinal)))
            for (int i = 0; i < field.PrefabCount; i++)
            {
                var orb = DrawnObject.CreateInFreeCell(field.RewardType)!;
                _run.Step(120);
                orb.ConfirmedTap();
                _run.Step(900);
            }
        Assert.InRange(MeasureSleep(), asleep / 2, asleep - 1);
    }

    /// <summary>The game may be closed while the settings are open.</summary>
    [Fact]
    public void EachSwitchIsKeptAtOnce()
    {
        string[] keys = [Consts.Event_OverlapMerge, Consts.Event_ChainReactions, Consts.Event_DragonMerge5];
        var settings = UIManager.Instance.OpenUIPanel(UIPanel_Setting_activity.Path)!;
        _run.Step(60);
        foreach (var toggle in settings.SceneObject.GetAll<UIToggle>()) toggle.Tapped!();
        Assert.Equal([true, false, true], keys.Select(LocalDB.GetFlag));
    }

    /// <summary>Whoever wakes all of it has reached the goals for parts of it, too.</summary>
    [Fact]
    public void TheHudCountsEachGoal()
    {
        var (done, all) = Feast.CountGoals();
        foreach (var cell in Board.Instance.AllCells.Where(static cell => cell.Dead).ToList()) cell.DeathComponent!.HitByInfiniteHeal();
        _run.Step(300);
        for (int i = 0; i < 2; i++) InLevel_UIEventHandler.OnNextQuestClick(0, ignoreIncomplete: false);
        Assert.Equal((done + 3, all), Feast.CountGoals());
        Assert.Equal($"{done + 3}/{all}", CommonUISystem.Instance.mainPanel.goalRewardInfo.SceneObject.GetAll<UIProgress>().Single().Text);
    }

    /// <summary>Somebody who merges what he can has work, and soon a prize.</summary>
    [Fact]
    public void TheFirstVisitReachesAPrize()
    {
        const int Minutes = 6, FirstPrize = 50;
        var player = new GreedyPlayer();
        for (long end = Clock.Frame + Minutes * 60 * Clock.Rate; Clock.Frame < end;) _run.Do(player.Move());
        float points = GreedyPlayer.Movable.Where(static it => it.HasCategory(CategoryID.EventPoint)).Sum(static it => it.Strength);
        Assert.True(points >= FirstPrize, $"{points} points");
    }

    /// <summary>First that more is coming; then, that it is enough for a prize.</summary>
    [Fact]
    public void WhoHasNothingToMergeIsToldWhatGoesOn()
    {
        foreach (var thing in DrawnObject.GetAllDrawnObjects().ToList()) thing.DestroyDrawnObject_Immediate();
        DrawnObject.CreateInFreeCell("Undead_Owl_1_Root");
        foreach (string candles in new[] { "Undead_Point_1", "Undead_Point_4" })
        {
            DrawnObject.CreateInFreeCell(candles);
            _run.Until(HasNotice);
            _run.Until(static () => !HasNotice());
            for (int i = 0; i < 20; i++)
            {
                _run.Step(60);
                Assert.False(HasNotice());
            }
        }

        static bool HasNotice() => UIManager.GetUIParent(UILayer.MostTop).Children.Any(static it => it.Name == "Toast" && it.Active);
    }

    /// <summary>Candles are worth nothing more, so nobody is sent to tap them.</summary>
    [Fact]
    public void WhoHasAllPrizesIsPromisedNone()
    {
        Game.CurrentLevel!.UpdateEventLevelScore(Feast.Event.Prizes.Sum(static it => it.goalScore));
        _run.Step(10);
        Assert.Equal(Feast.Event.Prizes.Count, Feast.Event.ClaimPrizes().Count);
        foreach (var thing in DrawnObject.GetAllDrawnObjects().ToList()) thing.DestroyDrawnObject_Immediate();
        DrawnObject.CreateInFreeCell("Undead_Owl_1_Root");
        _run.Until(static () => Interface.FindText(Terms.Find("Event/Lull")));
    }

    /// <summary>On the ranks there is always somebody near, and the first place can be reached.</summary>
    [Theory]
    [InlineData(0, 29)]
    [InlineData(69, 28)]
    [InlineData(5000, 12)]
    [InlineData(40_000, 0)]
    public void APlayerHasRivalsOfHisSize(int points, int ahead)
    {
        var ranks = NewcomerEvent.Undead.Rank(points).Ranks;
        Assert.Equal(ranks.OrderByDescending(static it => it.score), ranks);
        Assert.Equal(ahead, ranks.FindIndex(it => it.uid == Feast.OwnId));
        Assert.Equal(30, ranks.Count);
    }

    /// <summary>Once he stood there without a name until he had more points.</summary>
    [Fact]
    public void WhoHasLoggedInSinceStillFindsHimself()
    {
        NewcomerEvent.Undead.Rank(5000);
        LocalDB.UpdateFirebaseID("another account");
        var (ranks, place) = NewcomerEvent.Undead.Rank(5000);
        Assert.Equal(("another account", 5000, 30), (ranks[place - 1].uid, ranks[place - 1].score, ranks.Count));
    }

    /// <summary>His prize comes when another event is on already. The ranks that say what it is for once stayed empty then.</summary>
    [Fact]
    public void WhoComesHomeLateStillSeesHisPlace()
    {
        var newcomer = NewcomerEvent.Undead;
        newcomer.End = LocalDB.GetServerSecTimeNow() - 1;
        Feast.Event.OnTold(EventLevelID.Pharaoh, newcomer.End + 1000);
        bool isThere = false;
        Feast.Event.RequestRanks(newcomer.Level, "", newcomer.BoardId, () => isThere = true);
        Assert.Equal((true, 30), (isThere, Feast.Event.Place));
    }

    /// <summary>A task wants candles merged, so the first tap on each one only says so. The next one there is the answer, quick or slow.</summary>
    /// <param name="taps">Which candle is tapped each time.</param>
    [Theory]
    [InlineData("a", "ab", 12)]
    [InlineData("aa", "b", 12)]
    [InlineData("aa", "b", 60)]
    [InlineData("aa", "b", 180)]
    [InlineData("aa", "ab", 900)]
    [InlineData("aab", "b", 60)]
    [InlineData("aba", "ab", 12)]
    [InlineData("aabb", "", 60)]
    public void WhatATaskNeedsIsntUsedUpUnasked(string taps, string left, int framesBetween)
    {
        foreach (var old in DrawnObject.GetAllDrawnObjects().ToList()) old.DestroyDrawnObject_Immediate();
        var candles = "ab".ToDictionary(static name => name, static _ => DrawnObject.CreateInFreeCell("Undead_Point_1")!);
        _run.Step(120);
        foreach (char name in taps)
        {
            Tap(candles[name]);
            _run.Step(framesBetween);
        }
        _run.Step(120);
        Assert.Equal(left, string.Concat(candles.Where(static it => it.Value).Select(static it => it.Key)));
    }

    /// <summary>No task can want that merged.</summary>
    [Fact]
    public void TheLastOfItsChainCountsAtOnce()
    {
        var parade = DrawnObject.CreateInFreeCell("Undead_Point_7")!;
        _run.Step(120);
        Tap(parade);
        _run.Step(120);
        Assert.False(parade);
    }

    /// <summary>It still shrinks away as the feast ends.</summary>
    [Fact]
    public void WhatIsTappedAtTheLastMomentCountsOnce()
    {
        var parade = DrawnObject.CreateInFreeCell("Undead_Point_7")!;
        _run.Step(120);
        int others = Feast.PointsAtHand - (int)parade.Strength;
        Tap(parade);
        Assert.Equal(others, Feast.PointsAtHand);
    }

    void Tap(DrawnObject thing)
    {
        var place = CameraManager.Instance.Camera.ToScreen(thing.DrawnObjectPosition2D);
        Input.Press(place);
        _run.Step(3);
        Input.Release(place);
        _run.Step(1);
    }

    /// <summary>Before it is taken, the HUD shows what a tap brings, and not what comes after that.</summary>
    [Fact]
    public void APrizeThatIsDueIsShownAndItIsSaidWhereItGoes()
    {
        var feast = Feast.Event;
        Game.CurrentLevel!.UpdateEventLevelScore(feast.Prizes[0].goalScore);
        _run.Step(10);
        Assert.Equal((1, false), feast.Foremost);
        Assert.Single(feast.ClaimPrizes());
        Assert.Equal((2, false), feast.Foremost);
        _run.Step(30);
        Assert.True(Interface.FindText(Terms.Find("UI/BuyTips/InGarden")));
    }

    /// <summary>Then nothing is promised any more, but the last prize is there until it is taken.</summary>
    [Fact]
    public void AfterTheLastPrizeThereIsNoNextOne()
    {
        var shown = CommonUISystem.Instance.mainPanel.eventLevelScoreRewardPanel.SceneObject.GetAll<UIPrize>().Single();
        Game.CurrentLevel!.UpdateEventLevelScore(Feast.Event.Prizes.Sum(static prize => prize.goalScore));
        _run.Step(10);
        Assert.Equal(PrizeState.Coming, shown.State);
        Feast.Event.ClaimPrizes();
        Assert.Equal(PrizeState.Taken, shown.State);
        UIManager.Instance.OpenUIPanel(UIPanel_Common_PointPanel_New.Path);
        _run.Step(60);
        Assert.False(Interface.FindText(Terms.Say("UI/Event/Next", Feast.Event.PointsName)));
    }

    [Fact]
    public void APackHoldsThePointsThatItPromises()
    {
        foreach (var pack in OfferPack.All.Where(static it => it.ID.Contains("Pack1_", StringComparison.Ordinal)))
            Assert.Equal((pack.ID, pack.Note), (pack.ID, $"{pack.Rewards.Where(static it => it.name.Contains("_Point_", StringComparison.Ordinal)).Sum(static it => it.count * Math.Pow(4, it.name[^1] - '1'))}"));
    }

    /// <summary>A second tap would miss what was under the finger.</summary>
    [Fact]
    public void NothingMovesWhenTheFreeChestIsTaken()
    {
        LocalDB.UpdateServerTime(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds());
        var window = UIManager.Instance.OpenUIPanel(UIPanel_Common_DiamondPack.Path)!;
        _run.Step(60);
        Assert.True(Interface.FindText(Terms.Find("Script/FreeExclamation")));
        var close = window.SceneObject.GetAll<UIButton>().Single(static it => it.Name == "CloseBtn");
        var place = close.PlaceOnScreen;
        window.SceneObject.GetAll<UIPrice>().First().Button.Tapped!();
        _run.Step(60);
        Assert.False(Interface.FindText(Terms.Find("Script/FreeExclamation")));
        Assert.Equal(place, close.PlaceOnScreen);
        _run.Until(static () => Interface.FindText(Terms.Find("UI/BuyTips/InEvent")));
    }

    /// <summary>And nothing else does. From the chests, he may go on to the shop.</summary>
    [Fact]
    public void WhatIsSpentLiesOverTheWindowThatSpendsIt()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        Widget[] purse = [hud.Bar_Coins, hud.Bar_Premium, hud.eventLevelScoreRewardPanel];
        Assert.Equal([true, false, false], After(hud.HalloweenLuckyWheelBtn.Event_BtnClicked));
        Assert.Equal([true, true, true], After(CloseFront));
        Assert.Equal([false, true, true], After(hud.HalloweenDiamondPackBtn.Event_BtnClicked));
        Assert.Equal([true, true, false], After(PremiumShopSystem.ShowPanel));
        Assert.Equal([false, true, true], After(CloseFront));
        Assert.Equal([true, true, true], After(CloseFront));

        IEnumerable<bool> After(Action deed)
        {
            deed();
            _run.Step(60);
            return purse.Select(static it => IsWithin(it, Pointer.FindAt(it.PlaceOnScreen)));
        }

        static bool IsWithin(Widget whole, Widget? part) => part && (part == whole || IsWithin(whole, part.Around));

        static void CloseFront() => UIManager.Instance.CloseUIPanel(UIManager.GetLastShowingUI());
    }

    /// <summary>Whoever touches his purse there sees what it can buy.</summary>
    [Fact]
    public void PenniesBuySomethingAtEachFeast()
    {
        const int Purse = 500;
        Assert.All(EventTheme.All.Keys, static feast => Assert.InRange(Component_Plume_ShopMenu.MenuItemDefinitionsPerTag[$"{feast}"].Count(static it => it.ObjectDef is not null), 2, 3));
        Game.GoodsShipOn = false;
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, Purse, allowOverflowOfCap: true);
        CommonUISystem.Instance.mainPanel.Bar_Coins.Tapped!();
        _run.Step(60);
        ShopOffer[] offers = [.. UberShopSystem.uberShop!.SceneObject.GetAll<CommonShopCardItem>().Select(static it => it.Offer)];
        Assert.Equal(3, offers.Length);
        int price = 0;
        foreach (var offer in offers)
        {
            int before = DrawnObject.GetObjectCountOfType(offer.ObjectDef!);
            price += offer.GetCurrentCost();
            Assert.True(new ShopPurchase(offer).CompletePurchase());
            Assert.Equal((before + 1, Purse - price), (DrawnObject.GetObjectCountOfType(offer.ObjectDef!), Currencies.Emblems));
        }
    }

    static float MeasureSleep() => Board.Instance.AllCells.Where(static cell => cell.Dead).Sum(static cell => cell.DeathComponent!.HP_Target);
}
