using System.Globalization;

namespace Corvalis.Brambleton.Tests;

public class LeafTests
{
    /// <summary>There are four times a day, each with its first and last moment excluded. Whoever turns back his clock gains nothing.</summary>
    [Theory]
    [InlineData("08:00:00", "2026-03-03 22:00", false)]
    [InlineData("08:00:01", "2026-03-03 22:00", true)]
    [InlineData("09:59:59", "2026-03-04 08:30", false)]
    [InlineData("10:00:00", "2026-03-03 22:00", false)]
    [InlineData("12:00:01", "2026-03-04 08:30", true)]
    [InlineData("17:30:00", "2026-03-04 18:00", false)]
    [InlineData("22:59:59", "2026-03-04 18:00", true)]
    public void TheOldMapleHasABallFourTimesADay(string time, string last, bool hasBall)
    {
        FreshStatics.Restore();
        Clock.Set(new(DateTime.Parse($"2026-03-04 {time}", CultureInfo.InvariantCulture), TimeSpan.Zero));
        Assert.Equal(hasBall, LeafTreeKeeper.CheckTimeTreeReward(DateTime.Parse(last, CultureInfo.InvariantCulture)));
    }

    /// <summary>Between two seasons, the corner says when there are leaves again.</summary>
    [Theory]
    [InlineData("2026-03-31", 5)]
    [InlineData("2026-12-31", 5)]
    public void TheNextSeasonIsKnown(string day, int days)
    {
        FreshStatics.Restore();
        Clock.Set(new(DateTime.Parse(day, CultureInfo.InvariantCulture), TimeSpan.Zero));
        LeafActivityManager.LoadLocalConfigData();
        Assert.Equal(days * 24 * 3600, LeafActivityManager.SecondsUntilNext);
    }

    /// <summary>The game is left while a hut is built, and nobody may take part when it is finished. It gives its ball all the same, but only if its season was on.</summary>
    [Theory]
    [InlineData("Winter", 1, 1)]
    [InlineData("Winter", 24 * 40, 1)]
    [InlineData("Summer", 1, 0)]
    public void AHutGivesItsBallWhoeverIsThere(string season, int hoursAway, int balls)
    {
        using var game = new HeadlessGame("...", prepare: static _ => DefineHut());
        Clock.Set(new(2026, 1, 10, 12, 0, 0, TimeSpan.Zero));
        OpenCorner();
        game.Step();
        ConsoleCommands.LeafSeason(season);
        Assert.False(LeafActivityManager.CheckActivityOpened());

        ConsoleCommands.MergeLeaves("d");
        game.Step(20);
        var hut = DrawnObject.GetAllDrawnObjects().Single(static it => it.Definition.PrefabName == "d");
        Assert.True(hut.LeafBuildNeedActivate());
        Clock.Step(3600);
        hut.leafConstructible!.InitBuildingState();
        int wait = hut.leafConstructible.SecondsLeft;
        Clock.Step(-3600);
        game.Step();
        Assert.Equal(wait, hut.leafConstructible.SecondsLeft);
        game.Step(60);
        var record = hut.GetSaveDataObject();
        hut.DestroyDrawnObject_Immediate();
        Clock.Step(hoursAway * 3600);

        hut = DrawnObject.LoadFromSave_Entity(record)!;
        game.Step(5);
        Assert.Equal((false, balls), (hut.leafConstructible, DrawnObject.GetAllDrawnObjects().Count(static it => it.Definition.PrefabName == "x")));
        Assert.Null(hut.GetSaveDataObject().leafConstructible);
    }

    /// <summary>He closes the game before its window has had a turn, and sees it the next time, but only once.</summary>
    [Fact]
    public void ASeasonIsToldOfUntilThePlayerHasSeenIt()
    {
        using var folder = new TemporaryFolder();
        var told = new List<bool>();
        foreach (int seconds in (int[])[0, 90, 90])
        {
            using var run = new GameRun(folder.Path, now: new(2026, 1, 10, 12, 0, 0));
            run.Enter();
            LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
            for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
            run.Step(10);
            LeafActivityManager.UpdateActivityType();
            bool isTold = false;
            for (int second = 0; second < seconds; second++, UIManager.Instance.CloseAllUI())
            {
                run.Step(Clock.Rate);
                isTold |= UIManager.GetUIByPrefabName(UIPanel_MapleLeaf_EventInfo.Path);
            }
            told.Add(isTold);
        }
        Assert.Equal([false, true, false], told);
    }

    /// <summary>He needn't leave home and come back first: the corner would tell him of next season's leaves.</summary>
    [Fact]
    public void AFirstSeasonBeginsAsSoonAsThereIsPluckEnough()
    {
        using var run = new GameRun(now: new(2026, 10, 10, 13, 0, 0));
        run.Enter();
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        run.Step(600);
        Assert.False(LeafActivityManager.IsActivityNow);
        for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
        run.Until(static () => LeafTreeKeeper.HasBall);
        Assert.Single(FogMap.LeafActivityCurFogAreas, static it => it.IsFogAreaVisibility);

        Board.Instance.m_fogMap.FogAreas.Values.First(static it => it.IsAnyPremiumType).DEBUG_UnfogInstantly(); // a garden for dew
        run.Step(600);
        Assert.Single(FogMap.LeafActivityCurFogAreas, static it => it.IsFogAreaVisibility);
    }

    /// <summary>Whoever orders a hut and closes the game needn't order it again. Only if he has called his brambling back, nobody has begun.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnOrderHoldsAlsoIfNobodyHasGotThereYet(bool isCalledOff)
    {
        var now = new DateTime(2026, 1, 10, 12, 0, 0);
        using var folder = new TemporaryFolder();
        using (var run = new GameRun(folder.Path, now: now))
        {
            run.Enter();
            var builder = DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root")!;
            ConsoleCommands.MergeLeaves("Winter_Leaf_4");
            run.Step(60);
            Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(Hut);
            Assert.True(Hut.HasUsers && Hut.LeafBuildNeedActivate());
            if (isCalledOff) builder.Select();
        }
        using var later = new GameRun(folder.Path, now: now.AddMinutes(4));
        later.Enter();
        Assert.Equal((isCalledOff, !isCalledOff), (Hut.LeafBuildNeedActivate(), Hut.leafConstructible!.SecondsLeft is > 350 and <= 370));
    }

    /// <summary>The last fog that wanted leaves is gone: whatever is left of them can be turned into something else, and not a moment earlier.</summary>
    [Fact]
    public void WithoutFogLeavesBecomeSomethingElse()
    {
        using var game = new HeadlessGame("...", prepare: static _ => DefineHut());
        Clock.Set(new(2026, 1, 10, 12, 0, 0, TimeSpan.Zero));
        OpenCorner();
        game.Step();
        ConsoleCommands.MergeLeaves("d");
        game.Step(20);
        var hut = DrawnObject.GetAllDrawnObjects().Single(static it => it.Definition.PrefabName == "d");
        DrawnObject.OfferMapleConversions();
        Assert.Null(hut.MapleConversion);

        FogMap.GetLeafActivityCurFirstFogArea()!.DEBUG_UnfogInstantly();
        game.Step(120);
        Assert.NotNull(hut.MapleConversion);
    }

    /// <summary>The last fog may have gone seasons ago: the shop has leaves for the pages that are still empty, and until those are filled, no tap turns them into something else.</summary>
    [Fact]
    public void WithoutFogLeavesFillTheBook()
    {
        using var run = new GameRun(now: new(2026, 10, 10, 12, 0, 0));
        run.Enter();
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
        foreach (var fog in FogMap.LeafActivityCurFogAreas) fog.DEBUG_UnfogInstantly();
        run.Until(static () => FogMap.IsLeafFogGone);
        LeafActivityManager.UpdateActivityType();
        Assert.Equal([("Autumn_Leaf_1", CurrencyID.Emblems), ("Autumn_Leaf_3", CurrencyID.Emblems)], Sold().Select(static it => (it.PrefabName, it.CurrencyType))); // a case would turn into dew

        var leaves = DrawnObject.CreateInFreeCell("Autumn_Leaf_3")!;
        leaves.Select();
        run.Step(60);
        Assert.False(HasBadge());

        foreach (var step in leaves.Definition.ChainObj!.Chain.OfType<MatchObjectDefinition>()) step.m_discoveryState = DiscoveryItemStateID.Discovered;
        run.Step(1);
        Assert.True(HasBadge());
        Assert.Empty(Sold());

        bool HasBadge() => leaves.MapleConversion!.SceneObject.Get<Collider>()!.IsOn;
        static IEnumerable<ShopOffer> Sold() => Component_Plume_ShopMenu.GetOffers(ShopButtonID.ChestShop).Where(static it => it.ObjectDef!.IsLeafActivityObject);
    }

    /// <summary>A palace is no tulip.</summary>
    [Fact]
    public void TheHigherALeafBuildingTheMoreItBecomes()
    {
        using var run = new GameRun();
        run.Enter();
        string[] kinds = [.. MatchObjectDefinition.Definitions.Values
            .Where(static it => it.leafActivityType == LeafActivityType.Winter && it.HasChain && it.HasPage).OrderBy(static it => it.ChainPosition)
            .Select(static it => Component_MapleConversion.GetMapleConversionDefinition(DrawnObject.CreateInFreeCell(it.PrefabName)!)!.PrefabName)];
        Assert.Equal(["Magic_Coin_5_Root", "Premium_4_Root"], kinds[^2..]);
    }

    /// <summary>It takes a moment to lift, and whoever quits meanwhile has his leaves or the land.</summary>
    [Fact]
    public void LeavesAreSpentWhenTheFogHasGone()
    {
        using var game = new HeadlessGame("...");
        OpenCorner();
        game.Step();
        Game.CurrentLevel!.UpdateLeafPoints(50);
        var fog = FogMap.GetLeafActivityCurFirstFogArea()!;
        fog.Unfog();
        Assert.Equal(50, Game.CurrentLevel.LeafPoints);
        game.Step(120);
        Assert.Equal((true, 10), (FogMap.IsLeafFogGone, Game.CurrentLevel.LeafPoints));
    }

    /// <summary>All other land is awake, and they may only fall in autumn.</summary>
    [Fact]
    public void LandThatWaitsForLeavesHoldsUpNoGoal()
    {
        using var game = new HeadlessGame("...");
        OpenCorner();
        game.Step();
        var goal = new Goal { LocalID = "1", GoalType = GameActionTypeID.HealLandCell, TimesToComplete = 9 };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        GoalManager.HealLandCell();
        Assert.True(goal.m_completed);
    }

    static DrawnObject Hut => DrawnObject.GetDefObject("Winter_Leaf_4")!.Single();

    static void DefineHut()
    {
        var hut = MatchObjectDefinition.Definitions["d"]!;
        (hut.LeafActivityObjBuildSec, hut.LeafActivityBuildCreateObjName, hut.leafActivityType) = (600, "x", LeafActivityType.Winter);
        hut.Components = [static made => made.Add<Component_LeafConstructible>()];
    }

    /// <summary>Somewhere, fog waits for leaves.</summary>
    static void OpenCorner()
    {
        var map = BoardText.Read("....");
        map[MapTileLayerID.Fog, 3, 0] = new() { FogGroup = FogGroupID.MF1 };
        new Goal { LocalID = "Fog_MF1", FogGroup = FogGroupID.MF1, GoalType = GameActionTypeID.LeafActivity, TimesToComplete = 40 }.AddGoalToLevelData(LevelDataManager.LevelData["Test"]!);
        Level.Open(new("Test", map));
    }
}
