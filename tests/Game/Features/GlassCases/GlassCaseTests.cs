/*
 * Merges pieces on a headless home board and checks how many glass cases with a copy of the result
 * appear, what paying for a copy does and when a case goes. Start builds the board, sets chance
 * and price in the static definitions and performs the merge, so a test that calls it finds the
 * cases already there. Cases searches the live objects anew at each use, so its count follows what
 * has happened since.
 */
namespace Corvalis.Brambleton.Tests;

public class GlassCaseTests
{
    const string Glass = "ProgressionDupe_Case_Gem";

    /// <summary>
    /// Three pieces leave no case even at chance 1, while five leave one and fifteen leave two. At
    /// chance 0 five leave none.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 1)]
    [InlineData(15, 1, 2)]
    [InlineData(3, 1, 0)]
    [InlineData(5, 0, 0)]
    public void WhatCameOnTopMayBeHadOnceMore(int merged, float chance, int cases)
    {
        using var game = Start(merged, chance);
        Assert.Equal(cases, Cases.Count);
        Assert.All(Cases, static glass => Assert.Equal("b", QVProgressionDupeController.GetLoot(glass)!.PrefabName));
    }

    [Fact]
    public void TheGlassBreaksWhenItsTimeIsOverAndIsReplacedWhenItIsPaid()
    {
        using var game = Start(15, 1);
        // Twelve gems against a price of ten: two must be left, one of the two cases must be gone
        // and one more b must lie on the board.
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 12, allowOverflowOfCap: true);
        int had = game.Board.Count(static square => square == 'b');
        QVProgressionDupeController.CustomCall_ProgressionDupeDialogOpen(Cases[0]);
        game.Step(30);
        // The button is found by its text, which is the price that Start has set. Single throws if
        // no button or more than one shows it.
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().Single(static it => it.Text == "10").Tapped!();
        game.Step(60);
        Assert.Equal((2, 1, had + 1), (Currencies.Premium, Cases.Count, game.Board.Count(static square => square == 'b')));

        // Steps are frames, sixty to a second, so this waits five seconds longer than a case
        // lasts.
        game.Step(60 * (BrambletonAppConfig.PROGRESSION_HOME_DUPE_DURATION + 5));
        Assert.Empty(Cases);
    }

    /// <summary>He has seen the last film while its time ran out.</summary>
    [Fact]
    public void ACopyComesEvenIfItsGlassHasBroken()
    {
        using var game = Start(5, 1);
        var (glass, copy, had) = (Cases[0], MatchObjectDefinition.Definitions["b"]!, game.Board.Count(static square => square == 'b'));
        // The id is read while the glass still exists, because HandOver is called after it was
        // destroyed.
        string id = QVProgressionDupeController.GetDupeId(glass);
        glass.DestroyDrawnObject();
        game.Step(30);
        QVProgressionDupeController.HandOver(glass, id, copy);
        game.Step(60);
        Assert.Equal(had + 1, game.Board.Count(static square => square == 'b'));
    }

    /// <summary>One that is paid for already is broken by a tap.</summary>
    [Fact]
    public void APaidCaseGivesWhatIsInIt()
    {
        using var game = new HeadlessGame("....", isHome: true);
        MatchObjectDefinition.Definitions["x"]!.Event_CreatedFunction = CustomCalls.Created_ProgressionDupe_Case_Purchased;
        MatchObjectDefinition.Definitions["x"]!.TapBehavior = new() { Event_CustomTapFunction = static tapped => tapped.CustomCall_ProgressionDupePurchasedTap() };
        // The kind x was turned into a paid case just above, and this one holds a b. After the tap
        // the b must be on the board and the x gone.
        var glass = DrawnObject.CreateAndSwoopAndSetCustomLootBundle("x", Board.Instance.GetCell(1, 0)!.Center, "b")!;
        game.Step(60);
        glass.ConfirmedTap();
        game.Step(150);
        Assert.Equal((1, 0), (game.Board.Count(static square => square == 'b'), game.Board.Count(static square => square == 'x')));
    }

    static List<DrawnObject> Cases => DrawnObject.GetAllDrawnObjects().FindAll(static it => it && it.Definition.PrefabName == Glass);

    static HeadlessGame Start(int merged, float chance)
    {
        // With merged = 5 the upper row is "aaaa..a": the pieces lie at 0 to 3 and the spare one
        // at 6. Dragging it from (6, 1) to (4, 1) puts it beside the others and makes five. Rows
        // count from the bottom, so the upper one has y = 1.
        var game = new HeadlessGame($"{new string('a', merged - 1)}..a\n....................", isHome: true);
        Prefs.SetInt("progressionDupeDurationHome", 20);
        MatchObjectDefinition.Definitions["b"]!.m_dupeChance = chance;
        MatchObjectDefinition.Definitions["b"]!.m_dupeCostGems = 10;
        MatchObjectDefinition.Definitions[Glass] = new()
        {
            PrefabName = Glass, Selectable = true, Draggable = true, Categories = [CategoryID.Dupe], Event_CreatedFunction = CustomCalls.Created_ProgressionDupe_Case,
        };
        var picture = new ObjectPicture { Width = 60, Height = 60, FootX = 30, FootY = 30 };
        ObjectTemplates.Define(MatchObjectDefinition.Definitions.Keys.ToDictionary(static kind => kind, _ => picture));
        game.TakeErrors(); // all other templates were there
        game.Drag((merged + 1, 1), (merged - 1, 1));
        return game;
    }
}
