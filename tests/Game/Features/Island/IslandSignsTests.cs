namespace Corvalis.Brambleton.Tests;

/// <summary>What the island shows by itself.</summary>
public sealed class IslandSignsTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void WhatANewCastleBringsFliesToItsBarsAndIsBookedOnce()
    {
        using var run = Sail();
        var castle = (CastleObject)DrawnObject.CreateInFreeCell("DI_A_StormPort_Max")!;
        run.Step(60);
        castle.Celebrate();
        var purse = (Currencies.Emblems, Currencies.Premium);
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanel_CastleUpgrade);
        var feast = UIManager.GetLastShowingUI()!;
        feast.GoBack();
        Assert.Equal(0, Flights);
        run.Step(90);
        feast.GoBack();
        feast.GoBack();
        Assert.Equal(2, Flights);
        run.Step(240);
        Assert.Equal((0, purse), (Flights, (Currencies.Emblems, Currencies.Premium)));
    }

    /// <summary>They would be gone for nothing.</summary>
    [Fact]
    public void ACastleThatIsFullyGrownTakesNoMoreHouses()
    {
        using var run = Sail();
        var castle = (CastleObject)DrawnObject.CreateInFreeCell("DI_A_StormPort_Max")!;
        castle.RestoreFrom(new() { m_castleData = new() { m_curentLevel = CastleObject.HighestLevel } });
        var house = DrawnObject.CreateInFreeCell("DI_A_StormPort_7")!;
        run.Step(60);
        house.Tapped();
        Assert.True(house);
        Assert.Empty(house.HungryCastles());
    }

    [Fact]
    public void TheGroundOfACastleTellsHowManyHousesItHas()
    {
        using var run = Sail();
        var site = (BuildObject)DrawnObject.CreateInFreeCell("DI_A_StormPort_Max_Build")!;
        var house = DrawnObject.CreateInFreeCell("DI_A_StormPort_7")!;
        run.Step(60);
        Assert.Equal("0/4", Count());
        site.CollectSource(house);
        run.Step(120);
        Assert.Equal("1/4", Count());

        string Count() => site.m_root.GetAll<Component_ProgressMeter>().Single().Text;
    }

    /// <summary>It becomes whatever lies beside it, and so it becomes a part of any castle.</summary>
    [Fact]
    public void GlassThatAgreesIsGoodForEveryCastle()
    {
        using var run = Sail();
        DrawnObject[] castles = [DrawnObject.CreateInFreeCell("DI_A_StormPort_Max")!, DrawnObject.CreateInFreeCell("DI_B_AlchemyGuild_Max")!];
        run.Step(60);
        var glass = DrawnObject.CreateInFreeCell("DI_Item_CraftsmanGem_5")!;
        Assert.Equal(castles, glass.HungryCastles());

        Game.Place.OnHeld(glass, isHeld: true);
        Assert.All(castles, static castle => Assert.True(IsLit(castle)));
        glass.PlayerDroppedFromDrag_ByDemonShip(); // none of them gets it now
        Assert.All(castles, static castle => Assert.False(IsLit(castle)));

        static bool IsLit(DrawnObject castle) => Tween.IsRunning(castle.SceneObject, "Light");
    }

    /// <summary>Each region has one, and the mist behind it waits for it.</summary>
    [Fact]
    public void NobodyCanThrowAwayACastleOrItsSite()
    {
        using var run = Sail();
        Assert.DoesNotContain(MatchObjectDefinition.Definitions.Values, static it =>
            CastleObject.Family == (MatchObjectDefinition.GetDefinition(it.DelayFinishTo) ?? it).Template && Game.Place.Buys(it));
    }

    /// <summary>The sign is a button, too. While somebody is asked what to do there, nothing else hangs in the way. The site is called after what it will be.</summary>
    [Fact]
    public void AQuestionTakesThePlaceOfTheSign()
    {
        using var run = Sail();
        var site = DrawnObject.CreateInFreeCell("DI_A_StormPort_5_Build")!;
        run.Step(60);
        Assert.True(HasSign());
        site.m_root.Find(nameof(Component_BuildDelayIcon))!.Get<IGameObjectInputListener>()!.On_GameObject_Tapped();
        run.Step(30);
        Assert.False(HasSign());
        Component_WorldPopup.RemovePopWorldUI();
        run.Step(30);
        Assert.True(HasSign());
        Assert.Contains(MatchObjectDefinition.GetDefinition("DI_A_StormPort_5")!.Name, site.Definition.Name, StringComparison.Ordinal);

        bool HasSign() => site.m_root.Find(nameof(Component_BuildDelayIcon));
    }

    /// <summary>While all beavers are busy, a site says whether Aunt Chisel could come: from the moment in which she is there, until she is gone.</summary>
    [Fact]
    public void ASiteKnowsWhoCouldCome()
    {
        using var run = Sail();
        Worker.AddWorkers();
        var (busy, site) = ((BuildObject)DrawnObject.CreateInFreeCell("DI_A_StormPort_7_Build")!, DrawnObject.CreateInFreeCell("DI_A_StormPort_6_Build")!);
        run.Step(60);
        Assert.True(run.Work(busy));
        run.Step(60);
        Assert.False(ShowsHelper());
        var aunt = DrawnObject.CreateInFreeCell("DI_Item_MagicCraftsman")!;
        run.Step(60);
        Assert.True(ShowsHelper());
        aunt.DestroyDrawnObject();
        run.Step(60);
        Assert.False(ShowsHelper());

        bool ShowsHelper() => site.m_root.Find(nameof(Component_BuildDelayIcon))!.Get<Component_BuildDelayIcon>()!.ShowsHelper;
    }

    /// <summary>Its last half a minute is a present, and some take no longer. Nobody would know without a clock.</summary>
    [Theory]
    [InlineData("DI_A_StormPort_4_Build")]
    [InlineData("DI_A_StormPort_5_Build")]
    public void AShortJobHasAClockToo(string kind)
    {
        using var run = Sail();
        Worker.AddWorkers();
        var site = (BuildObject)DrawnObject.CreateInFreeCell(kind)!;
        run.Step(60);
        Assert.True(run.Work(site));
        site.m_root.GetAll<Component_ClockTimer>().Single().On_GameObject_Tapped();
        run.Until(() => !site);
    }

    /// <summary>On the paper with the price, it looked like a part of that.</summary>
    [Fact]
    public void WhatWaitsNextDoorLiesBehindAQuestion()
    {
        using var run = Sail();
        DrawnObject[] wood = [DrawnObject.CreateInFreeCell("DI_A_Wood_1")!, DrawnObject.CreateInFreeCell("DI_A_Wood_1")!];
        run.Step(60);
        var prize = Component_ShowLoot.Create(wood[0], "DI_A_StormPort_1");
        wood[1].TappedObjectAction();
        run.Step(60);
        var paper = Scenes.Components.OfType<WorldBubble>().Single().SceneObject.Get<MarkerRenderer>()!;
        Assert.All(prize.SceneObject.GetAll<Renderer>(), it => Assert.True(it.Layer == paper.Layer && it.Order == paper.Order && it.SceneObject.Position.Z > paper.SceneObject.Position.Z));
    }

    /// <summary>Whoever finds driftwood sees what there is to do, while a heap says it only when it was begun.</summary>
    [Fact]
    public void DriftwoodShowsItsStepsBeforeAnybodyHasTouchedIt()
    {
        using var run = Sail();
        var wood = DrawnObject.CreateInFreeCell("DI_A_Wood_1")!;
        var heap = DrawnObject.GetAllDrawnObjects().OfType<ObstacleObject>().First(static it => it.IsNail && !it.InFog);
        run.Step(60);
        Assert.Equal((true, false), (HasSign(wood), HasSign(heap)));

        static bool HasSign(DrawnObject pile) => pile.m_root.Find(nameof(Component_ObstacleAdd));
    }

    [Fact]
    public void TheSecondMistCallsThePlayerWhenItCanBePaid()
    {
        using var run = Sail();
        Currencies.Credit(CurrencyID.IslandPower, 5);
        run.Step(30);
        Board.Instance.GetFogArea(FogGroupID.DI1)!.Tapped();
        run.Until(static () => !Board.Instance.GetFogArea(FogGroupID.DI1));
        var next = Board.Instance.GetFogArea(FogGroupID.DI2)!;
        run.Until(() => next.IsThin);
        Assert.False(Glows(next));
        Currencies.Credit(CurrencyID.IslandPower, next.m_fogGoal!.TimesToComplete);
        run.Until(() => Glows(next));

        static bool Glows(Component_FogArea area) => area.SceneObject.Find(nameof(FogGlow));
    }

    /// <summary>At home, three merge side by side. Newcomers are told that it's different here.</summary>
    [Fact]
    public void ThingsMergeOnlyIfOneIsPutOnAnother()
    {
        using var game = new HeadlessGame(".....\n.aa..\n....a", place: Consts.LEVEL_ISLAND, prepare: static level =>
        {
            level.EventType = EventTypeID.DemonIsland;
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_Craftsman);
        });
        game.Press((4, 0));
        game.Move((3, 1));
        game.Step(30);
        game.Lift((3, 1));
        Assert.Equal(1, FloatingTextPlume.currentShowingCount);
        game.Step(150);
        Assert.Equal(".....\n.aaa.\n.....", game.Board);
        game.Drag((3, 1), (2, 1));
        Assert.Equal("b", string.Concat(game.Board.Where(char.IsLetter)));
    }

    /// <summary>One sees what lies under the mist that can go next, and under land for sale.</summary>
    [Fact]
    public void OnlyMistThatCanBePaidForIsThin()
    {
        using var run = Sail();
        Assert.Equal(
            [FogGroupID.DI1, FogGroupID.DIG1, FogGroupID.DIG2, FogGroupID.DIP1, FogGroupID.DIP2],
            Board.Instance.m_fogMap.FogAreas.Where(static it => it.Value.IsThin).Select(static it => it.Key).Order());
    }

    /// <summary>Its sign lights it up, too.</summary>
    [Fact]
    public void MistGlowsUntilSomethingElseIsTouched()
    {
        using var run = Sail();
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip1);
        Board.Instance.GetFogArea(FogGroupID.DI3)!.Tapped();
        run.Step(60);
        Assert.Equal(1, Glows);
        run.Tap(Board.Instance.GetCell(15, 4)!.Center);
        Assert.Equal(0, Glows);
    }

    static int Glows => Scenes.Components.Count(static it => it is FogGlow);

    /// <summary>Where nothing is left to clear, there is still something under the mist that can be paid for.</summary>
    [Fact]
    public void WhatATaskAsksForIsAlsoShownUnderThinMist()
    {
        using var run = Sail();
        foreach (var it in DrawnObject.GetAllDrawnObjects())
            if (it && it.HasCategory(CategoryID.obstacle)) it.DestroyDrawnObject(DeathReasonID.Tapped);
        run.Step(30);
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.IslandClearPile, TargetCategory = CategoryID.obstacle }, isTask: false);
        run.Step(30);
        Assert.Single(Board.Instance.m_fogMap.FogAreas.Values, static it => it.IsThin && it.SceneObject.Find("TapArrow_Root"));
    }

    /// <summary>Neither levels nor harvests bring houses there.</summary>
    [Fact]
    public void WhoLacksHousesHearsWhatHoldsThem()
    {
        using var run = Sail();
        foreach (var it in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) it.DestroyDrawnObject();
        DrawnObject.CreateInFreeCell("DI_A_StormPort_2");
        run.Step(30);
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.Create, PrefabName = "DI_A_StormPort_3" }, isTask: false);
        run.Step(30);
        Assert.True(Interface.FindText(Terms.Find("UI/DemonIsland/FindAlike")));
    }

    /// <summary>Before and after that, he makes houses for it.</summary>
    [Theory]
    [InlineData(0, false, "DI_A_StormPort_6")]
    [InlineData(BuildObject.SourcesOfCastle, false, "DI_A_StormPort_Max_Build")]
    [InlineData(BuildObject.SourcesOfCastle, true, "DI_A_StormPort_6")]
    public void ASiteIsShownWhileItWaitsToBeBuilt(int houses, bool hasBegun, string shown)
    {
        using var run = Sail();
        foreach (var it in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) it.DestroyDrawnObject();
        Worker.AddWorkers();
        var site = (BuildObject)DrawnObject.CreateInFreeCell("DI_A_StormPort_Max_Build")!;
        for (int i = 0; i < houses; i++) site.CollectSource(DrawnObject.CreateInFreeCell("DI_A_StormPort_7")!);
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("DI_A_StormPort_6");
        run.Step(120);
        Assert.Equal(hasBegun, hasBegun && run.Work(site));
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.Create, PrefabName = "DI_A_StormPort_Max" }, isTask: false);
        run.Step(30);
        Assert.Equal(shown, DrawnObject.GetAllDrawnObjects().First(static it => it.m_tapArrow).GetPrefabName());
    }

    /// <summary>The note would lie across the offer of one more craftsman.</summary>
    [Fact]
    public void WhoIsDoneFirstIsToldBeforeAnotherIsOffered()
    {
        using var run = Sail();
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip1, TutorStep.Tip_DemonIsland_WorkerShop);
        Worker.AddWorkers();
        DrawnObject[] jobs = [DrawnObject.CreateInFreeCell("DI_A_Wood_1")!, DrawnObject.CreateInFreeCell("DI_A_Wood_1")!];
        run.Step(300);
        foreach (var job in jobs) Worker.PopWorkerToDo(job, new(600));
        run.Step(30);
        Assert.Equal((false, 1), (UIManager.HasUI, FloatingTextPlume.currentShowingCount));
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanel_Worker);
        Assert.Equal(0, FloatingTextPlume.currentShowingCount);
    }

    /// <summary>While it is new, nobody has been in there.</summary>
    [Theory]
    [InlineData("DI_A_Mine_1")]
    [InlineData("DI_B_Mine_1")]
    public void AMineThatWasDugOutSaysThatItIsUnderRepair(string kind)
    {
        using var run = Sail();
        var mine = (MineObject)DrawnObject.CreateInFreeCell(kind)!;
        Assert.Equal(mine.Definition.DescriptionShort_Base, mine.GetDescriptionForInfoBar());
        mine.RestoreFrom(new() { m_mineData = new() { m_sizeIndex = mine.Row!.Size } });
        Assert.Equal(MatchObjectDefinition.GetDefinition("DI_A_Mine_Build")!.DescriptionShort_Base, mine.GetDescriptionForInfoBar());
    }

    [Fact]
    public void TheIslandSellsHousesAndCases()
    {
        using var run = Sail();
        run.Step(60);
        Assert.Equal((true, true), (Component_Plume_BuildMenu.IsBuildShopActive, Component_Plume_ShopMenu.IsShopActive));
        Assert.Equal(["DI_A_StormPort_4", "DI_A_StormPort_6"], Component_Plume_BuildMenu.GetOffers().Select(static it => it.PrefabName));
    }

    /// <summary>The last one has luggage.</summary>
    [Fact]
    public void ThereIsABarrelInABarrel()
    {
        using var run = Sail();
        string[] found = [.. new[] { 1, 2, 3 }.Select(static step => string.Join(' ', ObstacleDefinition.GetLastLoot(MatchObjectDefinition.GetDefinition($"DI_B_Barrel_{step}")!)))];
        Assert.Equal(["DI_B_Barrel_2 DI_B_AlchemyGuild_1", "DI_B_Barrel_3 DI_B_AlchemyGuild_2", "DI_B_Chest_1"], found);
    }

    /// <summary>The large pot asks first. Whoever has switched off the small question is asked by a panel.</summary>
    [Fact]
    public void ALargePotIsOnlyDrunkWhenThePlayerSaysYes()
    {
        using var run = Sail();
        (Game.TapConfirmSettingOn, int before) = (false, Currencies.IslandEnergy);
        DrawnObject.CreateInFreeCell("DI_Item_Vigor_3")!.Tapped();
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanel_DemonIsland_SecondConfirm);
        Assert.Equal(before, Currencies.IslandEnergy);
        Finger.Press(Terms.Find("UI/DemonIsland/Use/Now"));
        Assert.Equal(before + 115, Currencies.IslandEnergy);
    }

    static int Flights => Scenes.Components.Count(static it => it.SceneObject.Name == "CollectFlight");

    /// <summary>What glows is what the player has touched just now, or what a lesson speaks of.</summary>
    [Fact]
    public void MistStopsGlowingWhenALessonBeginsOrEnds()
    {
        using var run = Sail();
        var mist = Board.Instance.m_fogMap.FogAreas[FogGroupID.DI1];
        mist.ShowHightScale();
        run.Step(30);
        Assert.True(Glows());
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_Horn);
        run.Step(30);
        Assert.Equal((true, false), (UI_TutorManager.IsTutoring, Glows()));
        mist.ShowHightScale();
        mist.CancelHightScale(); // he taps beside it
        run.Step(30);
        Assert.True(Glows());
        UI_TutorManager.EndCurrentTutor();
        run.Step(30);
        Assert.Equal((false, false), (UI_TutorManager.IsTutoring, Glows()));

        bool Glows() => mist.SceneObject.Find(nameof(FogGlow));
    }

    /// <summary>Mist that waits for other mist leads there; but if that waits for a castle, a window says so, and behind it nothing has moved.</summary>
    [Theory]
    [InlineData(FogGroupID.DI4, FogGroupID.DI5, true)]
    [InlineData(FogGroupID.DI6, FogGroupID.DI7, false)]
    public void AWindowAboutMistLeavesTheViewWhereItWas(FogGroupID next, FogGroupID touched, bool hasMoved)
    {
        using var run = Sail();
        for (var mist = FogGroupID.DI1; mist < next; mist++) ConsoleCommands.Unfog($"{mist}");
        run.Step(300);
        CameraManager.Instance.ReleaseForTutor();
        var place = CameraManager.Instance.Position2D;
        Board.Instance.m_fogMap.FogAreas[touched].HightScaleState(fatherFog: null);
        run.Step(120);
        Assert.Equal((hasMoved, !hasMoved), (Vector2.Distance(place, CameraManager.Instance.Position2D) > .1f, UIManager.GetLastShowingUI() is UIPanel_DemonIsland_CloudLockInfo));
    }

    /// <summary>There is a house for each castle that still grows, and for the next one that he can build.</summary>
    [Theory]
    [InlineData(new[] { 2 }, "DI_A_StormPort_6 DI_B_AlchemyGuild_4 DI_B_AlchemyGuild_6")]
    [InlineData(new[] { 5, 4, 5, 1 }, "DI_B_AlchemyGuild_6 DI_D_PeacefulForest_6")]
    public void TheShopSellsWhatCastlesGrowBy(int[] levels, string sold)
    {
        using var run = Sail();
        ConsoleCommands.UnfogAll();
        run.Step(600);
        string[] kinds = ["DI_A_StormPort_Max", "DI_B_AlchemyGuild_Max", "DI_C_TwilightCamp_Max", "DI_D_PeacefulForest_Max"];
        foreach (var (kind, level) in kinds.Zip(levels))
        {
            DrawnObject.CreateInFreeCell(kind)!.SceneObject.Get<CastleObject>()!.RestoreFrom(new() { m_castleData = new() { m_curentLevel = level } });
            MatchObjectDefinition.GetDefinition(kind)!.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        }
        run.Step(60);
        Prefs.SetString(UberShopSystem.IslandItems, "");
        UberShopSystem.UpdateIslandItemsShop();
        Assert.Equal(sold, string.Join(' ', Component_Plume_BuildMenu.GetOffers().Select(static it => it.PrefabName).Order()));
    }

    /// <summary>He has bought all of a kind in the morning, and waits for the next boat, or comes back when it has been there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachBoatBringsMore(bool waits)
    {
        using var run = Sail();
        var house = Component_Plume_BuildMenu.GetOffers().Find(static it => it.Left > 0)!;
        ShopSaveManager.SetPurchased(house.PrefabName, house.BuyLimitOneCycle);
        if (waits) Open();
        Clock.Step(TimeSpan.FromHours(5.9).TotalSeconds);
        run.Step(120);
        Assert.Equal(0, house.Left);
        Clock.Step(TimeSpan.FromHours(.2).TotalSeconds);
        if (!waits) Open();
        run.Step(120);
        Assert.Equal(house.BuyLimitOneCycle, house.Left);

        void Open()
        {
            UberShopSystem.OpenUberShop();
            run.Step(60);
            ((Component_Plume_UberShop)UIManager.GetLastShowingUI()!).TurnTo(Doors.Purses);
            run.Step(60);
        }
    }

    GameRun Sail()
    {
        var run = new GameRun(_folder.Path, now: new(2027, 3, 1, 10, 0, 0));
        run.Enter();
        run.SailToIsland();
        return run;
    }
}
