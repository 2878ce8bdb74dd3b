/*
 * Plays out merges on tiny boards and compares the board before and after, both written as text.
 * The last line of a map is row 0, so in "aa..\n..x." the x stands at (2, 0). Most tests first
 * change the level's event type, a definition or the player's preference, and then drag; others
 * call the merging methods of the objects directly. MakeEggs turns the kind e into eggs that hatch
 * a b of one cell.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Merges that don't go by the rules of a drag in a level.</summary>
public class SpecialMergeTests
{
    [Fact]
    public void InAPuzzleAllOfThemMakeOne()
    {
        // Four a lie in the upper row and two below. The drag joins all six, and a single b is
        // left where it ended, at (2, 1).
        using var game = new HeadlessGame("aa.aa\n.aa..");
        Game.CurrentLevel!.Data.EventType = EventTypeID.Type2_ScorePuzzle;
        game.Drag((2, 0), (2, 1));
        Assert.Equal("..b..\n.....", game.Board);
    }

    [Theory]
    [InlineData("one more of those that it is put on", 1, 1, ".b..\n....")]
    [InlineData("itself again where it finds nobody", 3, 1, "aa.x\n....")]
    public void TheCraftsmansGemIs(string what, int x, int y, string after)
    {
        // Put on an a at (1, 1), the gem completes the pair to a b there. At (3, 1) nobody stands,
        // so it just lies down.
        using var game = new HeadlessGame("aa..\n..x.");
        Game.CurrentLevel!.Data.EventType = EventTypeID.DemonIsland;
        // The event type alone doesn't make x a gem; its definition gets the name and the chain
        // too. This changes the shared definition, so it must happen before the drag.
        var gem = MatchObjectDefinition.Definitions["x"]!;
        (gem.PrefabName, gem.m_locKey_Chain) = ("DI_Item_CraftsmanGem_5", "Gems");
        game.Drag((2, 0), (x, y));
        // With its new name the gem is drawn as D, which is turned back into x to match the
        // expected map. The description stands in both texts so that a failure shows which case it
        // was.
        Assert.Equal($"{what}\n{after}", $"{what}\n{game.Board.Replace('D', 'x')}");
    }

    [Theory]
    [InlineData("onto one of two eggs: it merges as a third", "ee..\n..x.", 1, ".b..\n....")]
    [InlineData("onto one of three: it was one too many, and comes back", "eee.\n..x.", 1, ".b..\n.x..")]
    [InlineData("beside them: it has no kind of its own", "ee..\n..x.", 2, "eex.\n....")]
    [InlineData("onto something else: it pushes that away", "aa..\n..x.", 1, "ax..\n.a..")]
    public void ASoulIsPut(string what, string before, int toX, string after)
    {
        using var game = new HeadlessGame(before);
        MakeEggs();
        // Two eggs and the soul make the three for one b. With three eggs the soul is left over:
        // the eggs merge without it, and it ends at (1, 0), below the b.
        MatchObjectDefinition.Definitions["x"]!.IsSoulEgg = true;
        game.Drag((2, 0), (toX, 1));
        Assert.Equal($"{what}\n{after}", $"{what}\n{game.Board}");
    }

    [Fact]
    public void ASoulThatMergesWithEggsCountsAsOne()
    {
        using var game = new HeadlessGame("ee..\n..x.");
        MakeEggs();
        MatchObjectDefinition.Definitions["x"]!.IsSoulEgg = true;
        int merges = 0;
        // Counts what the game reports, not what the board shows: two eggs and a soul must be
        // heard as one match of eggs, though the soul itself has no such category.
        var task = new Deed(GameActionTypeID.Match, "", CategoryID.Eggs);
        GameActionHandler.OnAction += (deed, thing) => merges += task.IsDone(deed, thing) ? 1 : 0;
        game.Drag((2, 0), (1, 1));
        Assert.Equal(1, merges);
    }

    [Theory]
    [InlineData("three wait", "ee...\n..e..", "eee..\n.....")]
    [InlineData("five don't", "ee.ee\n..e..", "..b..\n..b..")]
    public void EggsMergeInFivesIfThePlayerWantsThat(string what, string before, string after)
    {
        // With the preference on, three eggs just lie side by side. Five give two b, one at the
        // cell of the drop, (2, 1), and one below it, where the dragged egg came from.
        using var game = new HeadlessGame(before, isHome: true);
        MakeEggs();
        Game.PreferDragonMerge5 = true;
        game.Drag((2, 0), (2, 1));
        Assert.Equal($"{what}\n{after}", $"{what}\n{game.Board}");
    }

    [Theory]
    [InlineData(false, "Three of them hatch somebody. It has a theory.")]
    [InlineData(true, "Five of them hatch somebody. It has a theory.")]
    public void AMysteryEggSaysHowManyItTakesNow(bool isPatient, string words)
    {
        using var run = new GameRun();
        Assert.True(Game.Open(Consts.LEVEL_HOME));
        run.Step(60);
        // Set after home has opened and before the text is read, so the number in the words has to
        // follow the player's choice and not the state at loading.
        Game.PreferDragonMerge5 = isPatient;
        Assert.Equal(words, MatchObjectDefinition.GetDefinition("Mystery_Egg_2")!.DescriptionShort_Base);
    }

    /// <summary>On its way to five, an egg may pass two.</summary>
    [Fact]
    public void ThatThreeWaitIsSaidWhereTheThirdIsPutDown()
    {
        using var game = new HeadlessGame("ee...\n..e..", isHome: true);
        MakeEggs();
        Game.PreferDragonMerge5 = true;
        game.Press((2, 0));
        game.Move((2, 1));
        // Held over the place for 30 frames, the egg already makes three with its neighbours, yet
        // the tip must not show while it may still move on.
        game.Step(30);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static it => it.onlyMerge5Tip);
        game.Lift((2, 1));
        Assert.Contains(DrawnObject.GetAllDrawnObjects(), static it => it.onlyMerge5Tip);
    }

    /// <summary>It once stood there twice, and for two seconds only.</summary>
    [Fact]
    public void WhoPutsTheThirdOnAnotherReadsOnceThatTheyWait()
    {
        using var game = new HeadlessGame("ee...\n..e..", isHome: true);
        MakeEggs();
        Game.PreferDragonMerge5 = true;
        ScriptLocalization.Load("en");
        // Dropped on the egg at (1, 1) and not beside it, so both the pushed egg and the dropped
        // one could speak; exactly one text may be there.
        game.Drag((2, 0), (1, 1));
        Assert.Single(Scenes.Components.OfType<FloatingText>());
    }

    [Theory]
    [InlineData("they change places", "ab..", "ba..")]
    [InlineData("or merge, if there is a third", "a.aa", "..b.")]
    [InlineData("what is fast stays", "aB..", "aB..")]
    public void ATapOnAnotherThing(string what, string before, string after)
    {
        using var game = new HeadlessGame(before);
        // Sorted from left to right, so things[0] is the leftmost and things[1] its next
        // neighbour, whatever order the list had.
        var things = DrawnObject.GetAllDrawnObjects().OrderBy(static thing => thing.X).ToList();
        // In "a.aa" the first goes onto the second at column 2, and with the third beside it they
        // merge there. In "aB.." the B can't be moved, so nothing changes.
        things[0].TrySwapObjectWith_OrMatchOverlap(things[1]);
        game.Step(150);
        Assert.Equal($"{what}: {after}", $"{what}: {game.Board}");
    }

    [Fact]
    public void TheGameMergesByItself()
    {
        using var game = new HeadlessGame("a.a.a");
        var things = DrawnObject.GetDefObject("a")!.ToList();
        // No drag looks for partners here, so the first thing is given the other two by hand. All
        // three, itself included, then gather at it, which is why the b appears in column 0.
        things[0].MatchPartners = things[1..];
        foreach (var thing in things) thing.SetToMatchingState(things[0], auto: true);
        game.Step(300);
        Assert.Equal("b....", game.Board);
    }

    /// <summary>Of a kind that stands on the board when it has hatched.</summary>
    static void MakeEggs()
    {
        var egg = MatchObjectDefinition.Definitions["e"]!;
        egg.Categories = [CategoryID.Eggs];
        egg.MatchRecipe = new() { m_defaultOutput = new("b", new(1, 1)) };
    }

    [Fact]
    public void CreaturesThatHaveFlownOnAreNoPartnersAnyMore()
    {
        using var game = new HeadlessGame("fff.......", isHome: true);
        // The creatures need a recipe before the search, since this test looks for partners to
        // merge with.
        MatchObjectDefinition.Definitions["f"]!.MatchRecipe = new() { m_defaultOutput = new("x", new(1, 1)) };
        var creatures = DrawnObject.GetAllDrawnObjects().FindAll(static it => it.IsAMonster).OrderBy(static it => it.X).ToList();
        creatures[0].CheckForMatchPartners_OffGrid();
        Assert.Equal(2, creatures[0].MatchPartners.Count);
        // Emptied before the second search, so that whatever the list holds at the end was found
        // by that search.
        creatures[0].ClearMatchPartners();
        // The other two are set down at column 9, away from the first, which stays where it began.
        foreach (var creature in creatures.Skip(1)) creature.SetRootPosition(Board.Instance.GetCell(9, 0)!.Center);
        creatures[0].CheckForMatchPartners_OffGrid();
        Assert.Empty(creatures[0].MatchPartners);
    }
}
