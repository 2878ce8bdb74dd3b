using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

public class GoalSearchTests
{
    /// <summary>What isn't there yet comes of something that is.</summary>
    [Theory]
    [InlineData(Create, CategoryID.NONE, "c", "c")]
    [InlineData(Create, CategoryID.NONE, "d", "c")]
    [InlineData(Create, CategoryID.Dragons, "", "e,e,e")] // one of them sleeps
    [InlineData(Match, CategoryID.ANY, "", "e,e,e")]
    [InlineData(HarvestFrom, CategoryID.Ducks, "", "")]
    public void ItPointsAtWhatHelps(GameActionTypeID type, CategoryID category, string kind, string found)
    {
        using var game = new HeadlessGame("a.a..\nb.c.g\ne.E.e", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = category, PrefabName = kind }, isTask: false);
        game.Step(30);
        Assert.Equal(found, string.Join(',', DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName())));
    }

    /// <summary>Small daylight lies in a fallen star. Without one, it is made of what flowers give.</summary>
    [Theory]
    [InlineData("Fallen_Star_1")]
    [InlineData("Vuzozuzazed_4")]
    public void WhatIsToBeMadeIsTakenOutOfWhatHoldsIt(string source)
    {
        using var run = new GameRun();
        Assert.True(Game.Open("Level_2_3"));
        run.Step(60);
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        DrawnObject.CreateInFreeCell("Vuzozuzazed_4");
        DrawnObject.CreateInFreeCell(source);
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "Life_Orb_1_Root" }, isTask: false);
        run.Step(30);
        Assert.Equal(source, Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).GetPrefabName());
    }

    /// <summary>Nobody has to take down three tents for it.</summary>
    [Fact]
    public void AHutComesFromTheShopToo()
    {
        using var run = new GameRun();
        run.Enter();
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("MonsterHouse_1");
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "MonsterHouse_2" }, isTask: false);
        run.Step(60);
        Assert.IsType<Component_Plume_UberShop>(UIManager.GetLastShowingUI());
    }

    /// <summary>Three huts make a house, and huts are sold.</summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void ALargerHouseIsMadeOfSmallerOnesFromTheShop(int huts, bool isInShop)
    {
        using var run = new GameRun();
        run.Enter();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        for (int i = 0; i < huts; i++) DrawnObject.CreateInFreeCell("MonsterHouse_2");
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "MonsterHouse_3" }, isTask: false);
        run.Step(60);
        Assert.Equal(isInShop, UIManager.GetLastShowingUI() is Component_Plume_UberShop);
        Assert.Equal(isInShop ? 0 : huts, DrawnObject.GetAllDrawnObjects().Count(static it => it.m_tapArrow));
    }

    [Fact]
    public void NobodyIsLedToOneAloneToMergeIt()
    {
        using var run = new GameRun();
        run.Enter();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        DrawnObject.CreateInFreeCell("Hill_8");
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Match, TargetCategory = CategoryID.Mountains }, isTask: false);
        run.Step(30);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow);
        Assert.True(Interface.FindText(Terms.Find("UI/HomeTask/FindAlike")));
    }

    /// <summary>A hut is a house, too, but doesn't count.</summary>
    [Fact]
    public void TheShopPointsOnlyAtTheHouseThatCounts()
    {
        using var run = new GameRun();
        run.Enter();
        UI_TutorManager.MarkDone(TutorStep.Tip_AllAsleep);
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "MonsterHouse_1" }, isTask: false);
        run.Step(60);
        var card = Assert.Single(UIManager.GetLastShowingUI()!.SceneObject.GetAll<CommonShopCardItem>(), static it => it.SceneObject.GetAll<UIArrow>().Any());
        Assert.Equal("MonsterHouse_1", card.Offer.PrefabName);

        Currencies.SetCurrencyAmount(CurrencyID.Emblems, card.Offer.GetCurrentCost(), allowOverflowOfCap: true);
        card.SceneObject.GetAll<UIPrice>().First().Button.Tapped!();
        run.Step(30);
        Assert.Empty(card.SceneObject.GetAll<UIArrow>());
        Assert.True(Interface.FindText(Terms.Join("{0} {1}", Terms.Say("HUD/Gain", card.Offer.BoughtName), Terms.Find("UI/BuyTips/InBoat"))));
    }

    /// <summary>The one that he has doesn't count, but it would be wrong to say that there is none.</summary>
    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 5)]
    public void WhoHasNothingToMakeItOfIsToldWhatItTakes(bool hasOne, int needed)
    {
        using var run = new GameRun();
        run.Enter();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        if (hasOne) DrawnObject.CreateInFreeCell("Dragon_Crimson_2_Root");
        Game.PreferDragonMerge5 = needed == 5;
        run.Step(60);
        var goal = new Goal { GoalType = Create, PrefabName = "Dragon_Crimson_2_Root" };
        Assert.Equal(hasOne ? Terms.Find("Goals/Help/New") : "", goal.HelpText);
        goal.m_locKey_helpText = "Goals/Help/Grow";
        Assert.Equal(hasOne, goal.HelpText.StartsWith(Terms.Find("Goals/Help/New")));
        Assert.EndsWith(Terms.Find("Goals/Help/Grow"), goal.HelpText);
        GoalSearch.Begin(goal, isTask: false);
        run.Step(30);
        Assert.True(Interface.FindText(Terms.Say("UI/HomeTask/FindNew", "Cinder", "Cinderling", needed)));
    }

    /// <summary>The first of a chain is made of nothing smaller.</summary>
    [Theory]
    [InlineData("Dream_1", "UI/HomeTask/FindFirst")]
    [InlineData("Dream_2", "UI/HomeTask/FindTip")]
    public void WhoeverLacksAThingHearsWhereItComesFrom(string thing, string term)
    {
        using var run = new GameRun();
        run.Enter();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Activate, PrefabName = thing }, isTask: false);
        run.Step(30);
        Assert.True(Interface.FindText(Terms.Say(term, MatchObjectDefinition.GetDefinition(thing)!.Name)));
    }

    /// <summary>Those that are grown up already are no help.</summary>
    [Fact]
    public void WhoeverIsToGrowUpIsMadeOfSmallerOnes()
    {
        using var run = new GameRun();
        run.Enter();
        foreach (string kind in (string[])["Dragon_Owl_2_Root", "Dragon_Green_1_Root", "Dragon_Green_1_Root", "Dragon_Green_1_Root"]) DrawnObject.CreateInFreeCell(kind);
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Create, TargetCategory = CategoryID.Lvl2Dragons }, isTask: false);
        run.Step(30);
        var found = DrawnObject.GetAllDrawnObjects().FindAll(static it => it.m_tapArrow);
        Assert.Equal(3, found.Count);
        Assert.All(found, static it => Assert.Equal("Dragon_Green_1_Root", it.GetPrefabName()));
    }

    /// <summary>The hand shows what wakes it.</summary>
    [Fact]
    public void OfAllThatHelpsASleeperOnlyHeIsPointedAt()
    {
        using var game = new HeadlessGame("C....\n.....\ne.E.e", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = Activate, PrefabName = "c" }, isTask: false);
        game.Step(30);
        Assert.Equal("c", Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).GetPrefabName());
    }

    /// <summary>One that sleeps in a corner can't be brought to others.</summary>
    [Fact]
    public void NobodyIsSentToASleeperThatIsNoHelp()
    {
        using var game = new HeadlessGame("C.d", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "d" }, isTask: false);
        game.Step(30);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow);
    }

    [Fact]
    public void WhoHasNoEggsIsLedToASuitcaseThatIsHisOwn()
    {
        using var game = new HeadlessGame("a.b");
        foreach (var suitcase in DrawnObject.GetAllDrawnObjects()) suitcase.Definition.Categories = [CategoryID.TreasureChests];
        DrawnObject.GetAllDrawnObjects().Find(static it => it.GetPrefabName() == "a")!.m_lock = new("Lock");
        GoalSearch.Begin(new() { GoalType = Create, TargetCategory = CategoryID.Dragons }, isTask: false);
        game.Step(30);
        Assert.Equal("b", Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).GetPrefabName());
    }

    /// <summary>The first nest of all is no nest by its kind, but has nothing in it but eggs.</summary>
    [Theory]
    [InlineData(Create)]
    [InlineData(Match)]
    public void WhoHasTooFewEggsIsLedToTheNest(GameActionTypeID deed)
    {
        const string Nest = "Elf_CrimsonElvess_Nest_Tutorial";
        using var run = new GameRun();
        Assert.True(Game.Open("Level_2_3"));
        run.Step(60);
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        foreach (string thing in new[] { "Dragon_Crimson_0", Nest }) DrawnObject.CreateInFreeCell(thing);
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = deed, TargetCategory = CategoryID.Dragons }, isTask: false);
        run.Step(30);
        Assert.Equal(Nest, Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).GetPrefabName());
    }

    /// <summary>As soon as three bramblings meet, they merge. So five can't be brought together, unless they wait for that.</summary>
    [Theory]
    [InlineData(false, "a")]
    [InlineData(true, "f")]
    public void WhoWantsFiveIsLedToThoseWhoWait(bool isPatient, string expected)
    {
        using var game = new HeadlessGame("fffffffff\na...a...a\n.........\na...a....", isHome: true);
        MatchObjectDefinition.Definitions["f"]!.MatchRecipe = new() { m_defaultOutput = new("x", new(1, 1)) };
        MatchObjectDefinition.Definitions["f"]!.Categories = [CategoryID.Dragons];
        Game.PreferDragonMerge5 = isPatient;
        GoalSearch.Begin(new() { GoalType = Match5Plus, TargetCategory = CategoryID.ANY }, isTask: false);
        game.Step(30);
        Assert.Equal([expected], DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName()).Distinct());
    }

    /// <summary>Whoever does what the hand shows gets as many together as were asked for, and no fewer on the way.</summary>
    [Theory]
    [InlineData("a....\n..a..\n....a", 3, 2)]
    [InlineData("a.a.a\n.....\na...a", 5, 4)]
    [InlineData("a.aab\n.....\n.a..a\n.....", 5, 4)]
    [InlineData(".AA..\n.....\na...b", 3, 1)]
    public void EachStepLeadsOn(string board, int count, int mostSteps)
    {
        using var game = new HeadlessGame(board);
        var merged = new List<int>();
        GameActionHandler.OnAction += (deed, _) => merged.AddRange(deed is Match5Plus ? [5] : deed is Match && merged.Count == 0 ? [3] : []);
        for (int step = 0; step < mostSteps && merged.Count == 0; step++)
        {
            var move = MergeMove.Find([.. DrawnObject.GetAllDrawnObjects().Where(static it => it.GetPrefabName() == "a")], count)!.Value;
            var (from, to) = (move.Thing.m_metaCell!.Anchor, Board.Instance.GetCell(move.To)!);
            game.Drag((from.XIndex, from.YIndex), (to.XIndex, to.YIndex));
            game.Step(120);
        }
        Assert.Equal(count, merged.LastOrDefault());
    }

    /// <summary>Where bramblings pick, something else comes all the time.</summary>
    [Theory]
    [InlineData(Match, CategoryID.ANY, "")]
    [InlineData(Create, CategoryID.NONE, "d")]
    public void TheHandStaysUntilItIsDone(GameActionTypeID type, CategoryID category, string kind)
    {
        using var game = new HeadlessGame(".....\nc.c.c", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = category, PrefabName = kind }, isTask: false);
        DrawnObject.CreateInFreeCell("a", searchCenter: Board.Instance.GetCell(4, 1)!.Center);
        game.Step(900);
        Assert.Contains(Scenes.Components, static it => it is GoalHand);
        game.Drag((0, 0), (3, 0));
        Assert.DoesNotContain(Scenes.Components, static it => it is GoalHand);
    }

    [Fact]
    public void WhatWasPickedForItIsMerged()
    {
        using var run = new GameRun();
        Assert.True(Game.Open("Level_2_3"));
        run.Step(60);
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        foreach (string kind in (string[])["Dragon_Crimson_1_Root", "Vuzozuzazed_4"]) DrawnObject.CreateInFreeCell(kind);
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "Vuzozuzazed_2" }, isTask: false);
        run.Until(static () => Scenes.Components.Any(static it => it is Component_TapHand));
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("Vuzozuzazed_1");
        run.Until(static () => Scenes.Components.Any(static it => it is Component_FingerMove));
    }

    /// <summary>A win would end what he is after. So he is led to whatever else helps, or only told.</summary>
    [Theory]
    [InlineData("a.A.a\nc.c.c", HealAllLand, "", "")]
    [InlineData("a.A.a\nc.c.c", HealAllLand, "d", "c,c,c")]
    [InlineData("a.A.a\nc.C.c", HealAllLand, "", "c,c,c")]
    [InlineData("a.a.a\nc.c.c", Match, "", "c,c,c")]
    [InlineData("a.a.a", Match, "", "")]
    public void ItNeverLeadsToTheWin(string board, GameActionTypeID type, string flower, string found)
    {
        using var game = new HeadlessGame(board, prepare: static level => level.LevelCompletion_PrefabName = "b");
        if (flower != "") MatchObjectDefinition.Definitions[flower]!.Categories = [CategoryID.LifeFlowers];
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = CategoryID.ANY }, isTask: false);
        game.Step(30);
        Assert.Equal(found, string.Join(',', DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName())));
    }

    static void DefineKin()
    {
        var chain = new DiscoveryChain();
        MatchObjectDefinition c = MatchObjectDefinition.Definitions["c"]!, d = MatchObjectDefinition.Definitions["d"]!;
        (chain.Chain[0], c.ChainPosition, c.ChainObj) = (c, 1, chain);
        (chain.Chain[1], d.ChainPosition, d.ChainObj) = (d, 2, chain);
        MatchObjectDefinition.Definitions["e"]!.Categories = [CategoryID.Eggs];
    }

    [Fact]
    public void WhoIsToWakeLandIsShownWhereItSleeps()
    {
        using var game = new HeadlessGame("g........:");
        GoalSearch.Begin(new() { GoalType = HealAllLand }, isTask: false);
        game.Step(120);
        var asleep = Board.Instance.GetCell(9, 0)!.Center;
        Assert.Equal(asleep.X, Board.InWorldUIRoot.Find(PrefabDB.kPrefabName_BlueUseArrow)!.Position.X, .01f);
        Assert.InRange(CameraManager.Instance.Camera.ToScreen(asleep).X, 0, Screen.Width);
    }
}
