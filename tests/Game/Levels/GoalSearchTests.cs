/*
 * Checks where GoalSearch leads a player who asks how to reach a goal: which things get an arrow,
 * which hand, text or window appears, and when that help goes away. A test sets up a board, either
 * as text in HeadlessGame or with named prefabs in GameRun, calls GoalSearch.Begin, steps the game
 * and then looks at m_tapArrow, Shown, Tapping or the last window. MergeMove.Find, which picks one
 * thing and the cell to bring it to, is also tested directly. In board texts the last line is row
 * 0, a dot is a free cell, and a capital is a sleeping thing of the small letter's kind.
 */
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
        // DefineKin makes "d" follow "c" and turns "e" into an egg. So "d" is sought at "c", and
        // dragons at the eggs. Two "a" are one short of a merge, which leaves the three "e" for
        // Match.
        using var game = new HeadlessGame("a.a..\nb.c.g\ne.E.e", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = category, PrefabName = kind }, isTask: false);
        game.Step(30);
        // Names are joined with their repeats, so the number of arrows is checked, too. No arrow
        // at all gives an empty text.
        Assert.Equal(found, string.Join(',', DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName())));
    }

    /// <summary>Small daylight lies in a fallen star. Without one, it is made of what flowers give.</summary>
    [Theory]
    [InlineData("Fallen_Star_1")]
    [InlineData("Vuzozuzazed_4")]
    public void WhatIsToBeMadeIsTakenOutOfWhatHoldsIt(string source)
    {
        // The plant stands there in both cases. In the first, the star has to be preferred to it;
        // in the second there are two plants, and just one may get the arrow.
        using var run = OpenLevelWith("Vuzozuzazed_4", source);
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
        // These three could be merged into what is wanted, and still the shop has to open.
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
        // ToList takes a copy, since destroying things may change the list that is being walked.
        // The bare "it" is a test by conversion to bool, which passes over things that are gone.
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        for (int i = 0; i < huts; i++) DrawnObject.CreateInFreeCell("MonsterHouse_2");
        run.Step(60);
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "MonsterHouse_3" }, isTask: false);
        run.Step(60);
        Assert.Equal(isInShop, UIManager.GetLastShowingUI() is Component_Plume_UberShop);
        // Two huts are one short of a merge, so the shop opens and neither gets an arrow. With
        // three, all of them get one and the shop stays shut.
        Assert.Equal(isInShop ? 0 : huts, DrawnObject.GetAllDrawnObjects().Count(static it => it.m_tapArrow));
    }

    /// <summary>
    /// A merge takes more than one, so an arrow at the only hill would lead nowhere. A text is
    /// shown instead.
    /// </summary>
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
        // While this tip is pending, the shop may have no houses. It has to be done, and the menu
        // refreshed, before the search looks for an offer there.
        UI_TutorManager.MarkDone(TutorStep.Tip_AllAsleep);
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "MonsterHouse_1" }, isTask: false);
        run.Step(60);
        // Exactly one card may carry an arrow, though the shop sells several things.
        var card = Assert.Single(UIManager.GetLastShowingUI()!.SceneObject.GetAll<CommonShopCardItem>(), static it => it.SceneObject.GetAll<UIArrow>().Any());
        Assert.Equal("MonsterHouse_1", card.Offer.PrefabName);

        // He gets just the price, even if that is more than he could normally hold.
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, card.Offer.GetCurrentCost(), allowOverflowOfCap: true);
        card.SceneObject.GetAll<UIPrice>().First().Button.Tapped!();
        run.Step(30);
        // The arrow goes once the house is bought, and a text tells what he got and where it is.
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
        // The preference decides how many a merge takes, and with that both the end of the help
        // text and the number he is told.
        Game.PreferDragonMerge5 = needed == 5;
        run.Step(60);
        var goal = new Goal { GoalType = Create, PrefabName = "Dragon_Crimson_2_Root" };
        // The goal has no help text of its own yet, so only the hint about a new one can show, and
        // only if he has one already.
        Assert.Equal(hasOne ? Terms.Find("Goals/Help/New") : "", goal.HelpText);
        goal.m_locKey_helpText = "Goals/Help/Grow";
        Assert.Equal(hasOne, goal.HelpText.StartsWith(Terms.Find("Goals/Help/New")));
        // With a text of its own, the goal says both: having one and needing 3, it starts with
        // "New" and ends with "Grow". Having none and needing 5, it lacks the first part and ends
        // with the rule about merging five.
        Assert.EndsWith(Terms.Find(needed == 5 ? "UI/MergeTips/OnlyMerge5" : "Goals/Help/Grow"), goal.HelpText);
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
        // The goal is to use the thing, not to make it, but as none is there the search has to
        // explain how to come by one.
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
        // The owl is at the second stage already, so it belongs to the wanted category, but
        // merging it wouldn't make one of that stage. The three green ones would.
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
        // The three "e" can merge and so could wake "c", yet an arrow at them would hide whom it
        // is about. Single allows the one at "c" only.
        using var game = new HeadlessGame("C....\n.....\ne.E.e", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = Activate, PrefabName = "c" }, isTask: false);
        game.Step(30);
        Assert.Equal("c", Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).GetPrefabName());
    }

    /// <summary>One that sleeps in a corner can't be brought to others.</summary>
    [Fact]
    public void NobodyIsSentToASleeperThatIsNoHelp()
    {
        // By DefineKin "d" is made of "c", but the only "c" sleeps and has no others to merge
        // with. The "d" that is there doesn't count as a new one, so it gets no arrow either.
        using var game = new HeadlessGame("C.d", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = Create, PrefabName = "d" }, isTask: false);
        game.Step(30);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow);
    }

    /// <summary>
    /// Both things are made chests, and a lock on "a" leaves "b" as the only one that he may open.
    /// </summary>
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
        using var run = OpenLevelWith("Dragon_Crimson_0", Nest);
        // One egg is too few to merge, so neither deed may point at it. Single fails if the egg
        // gets an arrow beside the nest.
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
        // Nine "f" lie side by side and would be the easier choice. The recipe lets them merge and
        // the category makes them bramblings, so only patience lets them be chosen over the five
        // scattered "a".
        MatchObjectDefinition.Definitions["f"]!.MatchRecipe = new() { m_defaultOutput = new("x", new(1, 1)) };
        MatchObjectDefinition.Definitions["f"]!.Categories = [CategoryID.Dragons];
        Game.PreferDragonMerge5 = isPatient;
        GoalSearch.Begin(new() { GoalType = Match5Plus, TargetCategory = CategoryID.ANY }, isTask: false);
        game.Step(30);
        // Distinct drops repeats: what counts is that one kind alone is pointed at, not how many
        // of it.
        Assert.Equal([expected], DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName()).Distinct());
    }

    /// <summary>Whoever does what the hand shows gets as many together as were asked for, and no fewer on the way.</summary>
    [Theory]
    [InlineData("a....\n..a..\n....a", 3, 2)]
    [InlineData("a.a.a\n.....\na...a", 5, 4)]
    [InlineData("a.aab\n.....\n.a..a\n.....", 5, 4)]
    [InlineData(".AA..\n.....\na...b", 3, 1)]
    [InlineData("aa...\n.....\n...A.", 3, 2)]
    [InlineData("abab...\nbbbb...\nab.....", 3, 3)]
    [InlineData("aaac...\ncdcd...", 3, 1)]
    public void EachStepLeadsOn(string board, int count, int mostSteps)
    {
        // The last number of a case is the most moves allowed. Three that lie apart need two, as
        // the first stays where it is; five need four. Two sleepers side by side need only one,
        // which brings the third to them.
        using var game = new HeadlessGame(board);
        var merged = new List<int>();
        // A merge of five may be reported as a plain match, too. If Match5Plus comes first, the
        // list is 5 and the later Match adds nothing; if it comes second, the list is 3, 5. The
        // last entry is 5 either way, and 0 if nothing has merged.
        GameActionHandler.OnAction += (deed, _) => merged.AddRange(deed is Match5Plus ? [5] : deed is Match && merged.Count == 0 ? [3] : []);
        for (int step = 0; step < mostSteps && merged.Count == 0; step++)
        {
            // Asked anew for each step, because the last drag has changed the board. Finding no
            // move would throw here and fail the test.
            var move = MergeMove.Find([.. DrawnObject.GetAllDrawnObjects().Where(static it => it.GetPrefabName() == "a")], count)!.Value;
            var (from, to) = (move.Thing.m_metaCell!.Anchor, Board.Instance.GetCell(move.To)!);
            game.Drag((from.XIndex, from.YIndex), (to.XIndex, to.YIndex));
            game.Step(120);
        }
        // Asked for five, a merge of three on the way would end the loop with 3 and fail.
        Assert.Equal(count, merged.LastOrDefault());
    }

    /// <summary>Two that sleep far apart never meet, whatever is put beside one of them.</summary>
    [Theory]
    [InlineData("A....\n..a..\n....A", 3)]
    [InlineData("A.a.a\n.....\na...A", 5)]
    public void NoStepIsShownThatLeadsNowhere(string board, int count)
    {
        // Only those awake can be moved. In the first case no cell touches both sleepers, and in
        // the second the three that are awake make only four with either one of them.
        using var game = new HeadlessGame(board);
        Assert.Null(MergeMove.Find([.. DrawnObject.GetAllDrawnObjects()], count));
    }

    /// <summary>He sees who sleeps there, and the hand shows what wakes him.</summary>
    [Fact]
    public void WhoeverSleepsTooFarFromTheOthersIsWokenFirst()
    {
        using var game = new HeadlessGame("A...f\n..a..\n....A");
        // As a life orb, "f" can wake the sleeper, which makes it the thing to tap.
        MatchObjectDefinition.Definitions["f"]!.Categories = [CategoryID.LifeOrbs];
        GoalSearch.Begin(new() { GoalType = Match, TargetCategory = CategoryID.ANY }, isTask: false);
        game.Until(static () => Tapping);
        Assert.Equal("f", Tapping!.Target!.GetPrefabName());
        // The arrow is at the sleeper, not at the orb under the hand. Dead is what tells a
        // sleeping thing from one that is awake.
        Assert.True(Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).Dead);
    }

    /// <summary>Two are together already. Whoever rests in a house isn't seen.</summary>
    [Fact]
    public void TheThirdBramblingIsBroughtToTheOthers()
    {
        using var run = new GameRun();
        run.Enter();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        var all = Enumerable.Range(0, 4).Select(static _ => (Monster)DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root")!).ToList();
        run.Step(60);
        // Number 0 is hidden like one who rests indoors, 1 and 2 stand on the same spot, and 3 is
        // nine units away.
        all[0].SetActiveState(false);
        all[2].m_root.Position = all[1].m_root.Position;
        all[3].m_root.Position = all[1].m_root.Position + new Vector3(9, 0, 0);
        GoalSearch.Begin(new() { GoalType = Create, TargetCategory = CategoryID.Lvl2Dragons }, isTask: false);
        // No step lies between Begin and this check, so the arrows have to be set at once.
        Assert.Equal("1,2,3", string.Join(",", Enumerable.Range(0, 4).Where(i => all[i].m_tapArrow)));
        // Moving 1 or 2 would part the two that have met already, so 3 has to be the one to go.
        Assert.Equal(3, all.IndexOf((Monster)MergeMove.Find(all[1..], 3)!.Value.Thing));
    }

    /// <summary>Whoever was brought to others waits with them, and doesn't fly off to work before five have met.</summary>
    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 5)]
    public void BramblingsMeetWhereTheHandBringsThem(bool isPatient, int count)
    {
        using var run = new GameRun();
        // Bramblings walk about at random. A fixed seed, set before the game is entered, makes
        // them walk the same way in each run.
        Globals.s_randomNumberGenerator = new(1);
        run.Enter();
        var hand = new PlayHand();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        for (int i = 0; i < count; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        run.Step(600);
        // Set before the search begins, since it decides whether three or five have to meet.
        Game.PreferDragonMerge5 = isPatient;
        GoalSearch.Begin(new() { GoalType = Create, TargetCategory = CategoryID.Lvl2Dragons }, isTask: false);
        for (int step = 0; step <= count; step++) // whoever walks about may have to be followed
        {
            run.Step(2 * Clock.Rate); // he looks first
            // The last drag may have completed the merge, and then no hand appears any more.
            // Waiting for the hand alone would never end well.
            run.Until(static () => Shown || HasGrown());
            if (HasGrown()) return;
            var (thing, to) = (Shown!.AimStartTarget!, Shown.MoveEndPosition);
            // The thing may be held away from its position. So the way between its position and
            // the goal, measured on the screen, is added to the grip, rather than dragging
            // straight to the goal.
            var grip = Globals.GetGripOf(thing);
            run.Do(hand.Drag(grip, grip + CameraManager.Instance.Camera.ToScreen(to) - CameraManager.Instance.Camera.ToScreen(thing.Position2D)));
        }
        run.Until(HasGrown);

        // The pattern also covers null, so it is simply false as long as there is none.
        static bool HasGrown() => DrawnObject.GetDefObject("Dragon_Crimson_2_Root") is { Count: > 0 };
    }

    /// <summary>There, those who rest in houses merge, too. Eggs come before them, and could be merged as well.</summary>
    [Fact]
    public void WhoRestsIndoorsIsBroughtToTheOthersInTheirBook()
    {
        using var run = new GameRun();
        run.Enter();
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        // One house gives one of the three a bed. With him inside, only two are left outdoors,
        // which is too few to merge there.
        DrawnObject.CreateInFreeCell("MonsterHouse_1");
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("Dragon_Green_1_Root");
        for (int i = 0; i < 12; i++) DrawnObject.CreateInFreeCell("Dragon_Green_0");
        run.Step(60);
        // The book is opened by its button, so that has to be there for him.
        CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.SceneObject.Active = true;
        Monster.Monsters[0].ForceSleep();
        run.Until(static () => Monster.Monsters[0].HomeCurrentlyInside);
        GoalSearch.Begin(new() { GoalType = Create, TargetCategory = CategoryID.Lvl2Dragons }, isTask: false);
        // The window can be on top before its controller exists, and the active tab is asked for
        // right after this.
        run.Until(static () => UIManager.GetLastShowingUI() is ElvesBook.ElvesBookView { Controller: not null });
        Assert.Equal(Monster.Monsters[0].Definition.m_locKey_Chain, ((ElvesBook.ElvesBookView)UIManager.GetLastShowingUI()!).GetActiveTab()!.BreedID);
        // The twelve eggs come first on the page, so it has to scroll before he sees whom to
        // merge.
        run.Until(static () => UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIScroll>().Last().Offset > 0);
    }

    /// <summary>In a narrow window, he couldn't see both ends of the way.</summary>
    [Fact]
    public void WhatLiesFarAwayIsBroughtInStages()
    {
        using var game = new HeadlessGame("a..............................aa");
        Screen.Fit(new(640, 1200));
        // The thing at the far end is kept by reference, as it changes its cell with each stage.
        // Once it has merged, it tests false and the loop ends.
        var (far, hand, stages) = (Board.Instance.GetCell(0, 0)!.Occupant!, new PlayHand(), 0);
        GoalSearch.Begin(new() { GoalType = Match, TargetCategory = CategoryID.ANY }, isTask: false);
        for (; stages < 9 && far; stages++)
        {
            game.Until(static () => Shown);
            game.Step(60);
            Vector2 from = CameraManager.Instance.Camera.ToScreen(Shown!.MoveStartPosition), to = CameraManager.Instance.Camera.ToScreen(Shown.MoveEndPosition);
            // Clamping changes nothing for a point that is on the screen already, so this checks
            // that both ends can be seen.
            Assert.All([from, to], static place => Assert.True(Vector2.Clamp(place, default, Screen.Size) == place));
            foreach (var _ in hand.Drag(from, to)) game.Step();
            game.Step(120);
        }
        // One stage would mean that the way wasn't split, and nine that the loop ran out before
        // they had merged.
        Assert.InRange(stages, 2, 8);
    }

    /// <summary>He takes it by its middle, as the finger does, and moves as far as that.</summary>
    [Theory]
    [InlineData("Vuzozuzazed_4")]
    [InlineData("Life_Orb_3_Root")]
    public void WhoeverFollowsTheFingerMerges(string kind)
    {
        using var run = OpenLevelWith(kind, kind, kind);
        GoalSearch.Begin(new() { GoalType = Match, TargetCategory = CategoryID.ANY }, isTask: false);
        var hand = new PlayHand();
        for (int step = 0; step < 3 && LevelUtils.levelStats.mergeCount == 0; step++)
        {
            run.Until(static () => Shown);
            run.Step(100);
            // After 100 steps the finger is taken to rest at its end. Once it is more than 20 away
            // from there, it has gone back to its start, and end - Finger() is the whole way it
            // travels.
            var end = Finger();
            run.Until(() => Vector2.Distance(Finger(), end) > 20); // it begins again
            var grip = Globals.GetGripOf(Shown!.AimStartTarget!);
            // The drag copies this way from the grip, and not the finger's own places, so it tests
            // whether the shown distance is enough.
            run.Do(hand.Drag(grip, grip + end - Finger()));
            run.Step(60);
        }
        Assert.Equal(1, LevelUtils.levelStats.mergeCount);

        // Looks up the component on every call, as another one may have replaced it since.
        static Vector2 Finger() => Shown!.SceneObject.GetAll<Drawing>().Last().PlaceOnScreen;
    }

    /// <summary>Nothing else stands there.</summary>
    static GameRun OpenLevelWith(params string[] kinds)
    {
        // The run is handed over open, and the caller disposes it. The level gets 60 steps to set
        // up its own things before they are cleared, and 60 more for the new ones to settle.
        var run = new GameRun();
        Assert.True(Game.Open("Level_2_3"));
        run.Step(60);
        foreach (var other in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) other.DestroyDrawnObject();
        foreach (string kind in kinds) DrawnObject.CreateInFreeCell(kind);
        run.Step(60);
        return run;
    }

    /// <summary>
    /// Gives null when no finger is there, and passes over those already destroyed. It searches
    /// anew each time, so its answer may change with any step.
    /// </summary>
    static Component_FingerMove? Shown => Scenes.Components.OfType<Component_FingerMove>().FirstOrDefault(static it => it);

    /// <summary>Nobody is there yet who could pick anything.</summary>
    [Theory]
    [InlineData(HarvestFrom)]
    [InlineData(HealAllLand)]
    public void WhoHasNobodyToPickIsLedToEggs(GameActionTypeID type)
    {
        const string Egg = "Dragon_Crimson_0";
        // The plant could be picked and the land healed, but only by a brambling. Three eggs can
        // become one, so they get the arrows and the plant doesn't.
        using var run = OpenLevelWith("Vuzozuzazed_4", Egg, Egg, Egg);
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = CategoryID.ANY }, isTask: false);
        run.Step(30);
        Assert.Equal([Egg], DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName()).Distinct());
    }

    /// <summary>Where bramblings pick, something else comes all the time. He may also take the wrong thing by mistake.</summary>
    [Theory]
    [InlineData(Match, CategoryID.ANY, "")]
    [InlineData(Create, CategoryID.NONE, "d")]
    public void TheHandStaysUntilItIsDone(GameActionTypeID type, CategoryID category, string kind)
    {
        using var game = new HeadlessGame(".....\nc.c.c", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = category, PrefabName = kind }, isTask: false);
        // The newcomer is put down after the search has begun, so it arrives while the hand is
        // already leading.
        DrawnObject.CreateInFreeCell("a", searchCenter: Board.Instance.GetCell(4, 1)!.Center);
        game.Step(900);
        Assert.Contains(Scenes.Components, static it => it is GoalHand);
        // This moves "a", not one of the three "c". It is the mistake that the hand has to
        // outlast.
        game.Drag((4, 1), (2, 1));
        Assert.Equal("a", Board.Instance.GetCell(2, 1)!.Occupant!.GetPrefabName());
        game.Until(static () => Shown);
        // Brings the "c" from the left between the other two. Three in a row merge, and both goals
        // are met by that.
        game.Drag((0, 0), (3, 0));
        Assert.DoesNotContain(Scenes.Components, static it => it is GoalHand);
    }

    /// <summary>He has asked for something else, to which no hand leads.</summary>
    [Fact]
    public void TheHandLeavesWithItsGoal()
    {
        using var game = new HeadlessGame("a.a.a");
        GoalSearch.Begin(new() { GoalType = Match, TargetCategory = CategoryID.ANY }, isTask: false);
        game.Until(static () => Shown);
        // No land sleeps on this board, so the new search has no hand of its own, and one still
        // shown would be left over from the old goal.
        GoalSearch.Begin(new() { GoalType = HealAllLand }, isTask: false);
        game.Step(60);
        Assert.False(Shown);
    }

    /// <summary>A bubble hides the arrow, so he sees the next one, or how the last one is emptied.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void WhatHasToBeEmptiedFirstIsShownLast(int full, bool hasHand)
    {
        using var game = new HeadlessGame("a.a");
        // With one full pile, the arrow goes to the empty one, which can be cleared at once, and
        // no hand is needed. With two, it goes to a full one, and the hand shows how to empty it.
        foreach (var pile in DrawnObject.GetAllDrawnObjects().Take(full)) pile.CustomLootBundle.AddPrefabLoots(["b"]);
        GoalSearch.Begin(new() { GoalType = IslandClearPile, PrefabName = "a" }, isTask: false);
        Assert.Equal(hasHand, Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).HasCustomLoot);
        game.Step(100);
        Assert.Equal(hasHand, Scenes.Components.Any(static it => it is Component_TapHand));
    }

    /// <summary>They pick something all the time.</summary>
    [Fact]
    public void TheHandStaysUntilWhatItShowsIsPicked()
    {
        using var run = OpenLevelWith("Vuzozuzazed_2", "Vuzozuzazed_4", "Dragon_Crimson_1_Root");
        var (small, large) = (DrawnObject.GetDefObject("Vuzozuzazed_2")!.Single(), DrawnObject.GetDefObject("Vuzozuzazed_4")!.Single());
        GoalSearch.Begin(new() { GoalType = HarvestFrom, TargetCategory = CategoryID.ANY }, isTask: false);
        run.Until(static () => Scenes.Components.Any(static it => it is Component_TapHand));
        Assert.True(Interface.FindText(Terms.Find("UI/HomeTask/TwoTaps")));
        // Reported directly instead of waiting for the brambling. Picking the small plant is not
        // what the hand shows, so it stays; picking the large one ends it.
        GameActionHandler.RegisterAction(HarvestFrom, small);
        run.Step(2);
        Assert.Contains(Scenes.Components, static it => it is GoalHand);
        GameActionHandler.RegisterAction(HarvestFrom, large);
        run.Step(2);
        Assert.DoesNotContain(Scenes.Components, static it => it is GoalHand);
    }

    /// <summary>Plants rest between two picks. If all of them do, the hand waits, too.</summary>
    [Fact]
    public void TheHandPointsAtWhatIsRipe()
    {
        using var run = OpenLevelWith("Vuzozuzazed_2", "Vuzozuzazed_4", "Dragon_Crimson_1_Root");
        var (small, large) = (DrawnObject.GetDefObject("Vuzozuzazed_2")!.Single(), DrawnObject.GetDefObject("Vuzozuzazed_4")!.Single());
        // Otherwise he might pick on his own and start rests that the test hasn't set.
        Monster.Cheat_AllAutonomyOn = false;
        Rest(large, 10);
        GoalSearch.Begin(new() { GoalType = HarvestFrom, TargetCategory = CategoryID.ANY }, isTask: false);
        run.Until(static () => Tapping);
        Assert.Equal(small, Tapping!.Target);
        // Now both rest and the hand has to go. The large one has 10 seconds and the small one 30,
        // so the hand returns for the large one first.
        Rest(small, 30);
        run.Until(static () => !Tapping);
        GoalSearch.Begin(new() { GoalType = HarvestFrom, TargetCategory = CategoryID.ANY }, isTask: false);
        // Three seconds into the new search nothing is ripe yet, so a hand here would point at a
        // resting plant.
        run.Step(3 * Clock.Rate);
        Assert.False(Tapping);
        run.Until(static () => Tapping);
        Assert.Equal(large, Tapping!.Target);

        static void Rest(DrawnObject plant, float seconds)
        {
            plant.m_harvestTimeoutTimer = new(seconds);
            plant.WakeUp();
        }
    }

    static Component_TapHand? Tapping => Scenes.Components.OfType<Component_TapHand>().FirstOrDefault(static it => it);

    [Fact]
    public void WhatWasPickedForItIsMerged()
    {
        using var run = OpenLevelWith("Dragon_Crimson_1_Root", "Vuzozuzazed_4");
        // Begin is called only once. The same search has to turn from tapping the plant to
        // dragging as soon as three of the smaller kind lie there.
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
        // Making "b" wins the level, and three "a" make it, so they get no arrow in any case. The
        // three "c" help with a match, when one of them sleeps, or when the "d" that they make is
        // a life flower.
        using var game = new HeadlessGame(board, prepare: static level => level.LevelCompletion_PrefabName = "b");
        if (flower != "") MatchObjectDefinition.Definitions[flower]!.Categories = [CategoryID.LifeFlowers];
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = CategoryID.ANY }, isTask: false);
        game.Step(30);
        Assert.Equal(found, string.Join(',', DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName())));
    }

    static void DefineKin()
    {
        // Makes a chain of two, so that a search for "d" finds "c" as its forerunner. The array
        // counts from 0 but ChainPosition from 1: "c" is entry 0 at position 1, "d" is entry 1 at
        // position 2.
        var chain = new DiscoveryChain();
        MatchObjectDefinition c = MatchObjectDefinition.Definitions["c"]!, d = MatchObjectDefinition.Definitions["d"]!;
        (chain.Chain[0], c.ChainPosition, c.ChainObj) = (c, 1, chain);
        (chain.Chain[1], d.ChainPosition, d.ChainObj) = (d, 2, chain);
        MatchObjectDefinition.Definitions["e"]!.Categories = [CategoryID.Eggs];
    }

    /// <summary>
    /// The colon is a cell of sleeping land at the far right, (9, 0). There is no thing on it that
    /// could carry an arrow, so one is placed in the world above the cell.
    /// </summary>
    [Fact]
    public void WhoIsToWakeLandIsShownWhereItSleeps()
    {
        using var game = new HeadlessGame("g........:");
        GoalSearch.Begin(new() { GoalType = HealAllLand }, isTask: false);
        game.Step(120);
        var asleep = Board.Instance.GetCell(9, 0)!.Center;
        Assert.Equal(asleep.X, Board.InWorldUIRoot.Find(PrefabDB.kPrefabName_BlueUseArrow)!.Position.X, .01f);
        // The arrow would be no use out of sight, so the camera has to have the cell within the
        // width of the screen.
        Assert.InRange(CameraManager.Instance.Camera.ToScreen(asleep).X, 0, Screen.Width);
    }
}
