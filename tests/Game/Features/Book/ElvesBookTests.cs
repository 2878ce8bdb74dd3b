/*
 * Checks the breed book on three levels: the model that ElvesBookBuilder builds, the controller
 * behind the open view, and the way a player reaches it by button, shop price or lesson. The first
 * tests run on a small HeadlessGame board drawn as text, with breeds made up by DefineBreeds once
 * the board stands; the last two use a GameRun and the definitions it comes with. Opening the book
 * and merging take time, so the tests step the game between an action and the look at its outcome.
 */
using Corvalis.Brambleton.ElvesBook;
using static Corvalis.Brambleton.ElvesBook.ElvesBookItem;

namespace Corvalis.Brambleton.Tests;

public class ElvesBookTests
{
    /// <summary>Known breeds come first, then those that are new to the game; each by its order.</summary>
    [Fact]
    public void TheBookBeginsWithThoseThePlayerKnows()
    {
        using var game = new HeadlessGame("e..", isHome: true);
        DefineBreeds();
        GameData.breeds =
        [
            new() { id = "Owls", sortOrder = 1 }, new() { id = "Foxes", sortOrder = 9, isUpdate = true },
            new() { id = "Hens", sortOrder = 5 }, new() { id = "Bears", sortOrder = 3 },
        ];
        // Bears alone is handed in as discovered. Hens is expected among the known too, since an e
        // stands on the board and DefineBreeds made it an egg of that breed.
        var book = ElvesBookBuilder.BuildBook(new() { discoveredBreeds = ["Bears"] });
        // Bears (3) and Hens (5) are known and stand by sortOrder. Of the rest, Foxes goes before
        // Owls in spite of 9 against 1, because isUpdate outranks the order.
        Assert.Equal(["Bears", "Hens", "Foxes", "Owls"], book.GetBreeds().Select(static breed => breed.breedId));
        Assert.Equal(["Bears", "Hens"], book.GetSaveObj().discoveredBreeds!);
    }

    /// <summary>Those that sleep don't count, and an x isn't an egg.</summary>
    [Theory]
    [InlineData("e.e.E.x.x.x", MergeInfo.None)]
    [InlineData("e.e.e.e", MergeInfo.Merge3)]
    [InlineData("e.e.e.e.e.e", MergeInfo.Merge5)]
    public void TheBookCountsWhoCouldMerge(string board, MergeInfo expected)
    {
        using var game = new HeadlessGame(board, isHome: true);
        DefineBreeds();
        // The dots keep the eggs apart, so their number decides and not their neighbours. Two
        // awake give None, four still give Merge3 and six still Merge5. Building from null also
        // shows that a book needs no saved data.
        Assert.Equal(expected, ElvesBookBuilder.BuildBook(null).GetMergeInfo("e"));
    }

    /// <summary>They come together from wherever they stand, and the book has closed. Where one is missing by then, nobody is left half taken.</summary>
    [Theory]
    [InlineData("e.e\n...\n..e", false, 1, 0)]
    [InlineData("e.e\n...\n..e", true, 0, 2)]
    public void WhatTheBookMergesMergesOnTheBoard(string board, bool isOneGone, int hatched, int eggs)
    {
        using var game = new HeadlessGame(board, isHome: true);
        DefineBreeds();
        Component_UIButtonEventHandler.DragonBookButton_Pressed();
        game.Step(30);
        var view = Assert.IsType<ElvesBookView>(UIManager.GetLastShowingUI());
        // The item is taken before an egg may vanish, so the controller is then asked to merge by
        // a count that no longer holds.
        var item = view.Controller!.Book.GetItems("Hens")[0];
        if (isOneGone) ElvesBookBuilder.GetEggs().Last().DestroyDrawnObject(DeathReasonID.None);

        view.Controller.MergeConfirmed(item);
        game.Step(200);
        Assert.False(UIManager.HasUI);
        // Three eggs become one creature and leave no egg. With one destroyed, the two others must
        // still be there and nothing hatches.
        Assert.Equal((hatched, eggs), (Monster.NumMonsters, ElvesBookBuilder.GetEggs().Count));
        Assert.All(ElvesBookBuilder.GetEggs(), static egg => Assert.Empty(egg.MatchPartners));
    }

    /// <summary>Three more are left, but by then he has his eyes and his hand on something else.</summary>
    [Fact]
    public void AfterAMergeTheViewAndTheScreenAreHis()
    {
        using var game = new HeadlessGame("e.e.e.e\n.......\ne.e.e.e", isHome: true);
        DefineBreeds();
        Component_UIButtonEventHandler.DragonBookButton_Pressed();
        game.Step(30);
        var book = Assert.IsType<ElvesBookView>(UIManager.GetLastShowingUI()).Controller!;
        book.MergeConfirmed(book.Book.GetItems("Hens")[0]);
        game.Step(300);
        // The merge takes five of the eight eggs. The view is noted once that has played out, and
        // the long wait after it would show a book that opens again or a camera that still moves.
        var view = CameraManager.Instance.Position2D;
        game.Step(900);
        Assert.Equal((false, view), (UIManager.HasUI, CameraManager.Instance.Position2D));
    }

    /// <summary>Nobody has opened this offer in the shop before.</summary>
    [Fact]
    public void OneTapOnAPriceBuysTheEgg()
    {
        using var game = new GameRun();
        game.Enter();
        const string Egg = "Dragon_Grass_0";
        var offer = Feature.FindOffer(MatchObjectDefinition.GetDefinition(Egg)!)!;
        ConsoleCommands.SetStars(1000);
        Assert.True(offer.ReadyToUnlock);
        Component_UIButtonEventHandler.DragonBookButton_Pressed();
        game.Until(static () => UIManager.GetLastShowingUI() is ElvesBookView);
        var book = ((ElvesBookView)UIManager.GetLastShowingUI()!).Controller!;
        Currencies.Credit(offer.CurrencyType, offer.GetCurrentCost());
        // Worked out before the tap, because the offer's cost is asked anew at each call and a
        // purchase may change it.
        int rest = Currencies.GetCurrencyAmount(offer.CurrencyType) - offer.GetCurrentCost();

        var card = new ElvesBookEggView();
        book.CreateFirstCardItem(card, book.Book.GetBreeds().First(static breed => ElvesBookBuilder.GetEggPrefab(breed.breedId) == Egg).breedId);
        // The handler is called directly and once, so a purchase that wanted a second tap would
        // leave the balance too high.
        card.SceneObject.GetAll<UIButton>().First(static it => it.SceneObject.ActiveInTree).Tapped!();
        Assert.Equal(rest, Currencies.GetCurrencyAmount(offer.CurrencyType));
    }

    /// <summary>The player is shown the way to it, and goes there when he likes.</summary>
    [Fact]
    public void TheLessonPointsToTheBookAndForcesNobody()
    {
        using var run = new GameRun();
        run.Enter();
        run.Step(120);
        DrawnObject.CreateInFreeCell("Dragon_Green_0");
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DragonBook);
        run.Until(static () => !UI_TutorManager.IsTutoring);
        run.Step(10);
        // The arrow has to outlast the lesson: tutoring is already over when it is looked for.
        Assert.Contains(Scenes.Components, static it => it is UIArrow && it.SceneObject.ActiveInTree);
        Newcomer.AssertThatAllIsFree(run);
        Input.Press(CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.PlaceOnScreen);
        Input.Release(CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.PlaceOnScreen);
        run.Until(static () => UIManager.GetLastShowingUI() is ElvesBookView);
        UI_TutorDoAction.SwitchTabViewToCrimson();
        // Whatever the method's name says, the tab it must lead to is that of the Green Dragons.
        Assert.Equal("Obj/Chain/Green Dragons", Assert.IsType<ElvesBookView>(UIManager.GetLastShowingUI()).GetActiveTab()!.BreedID);
    }

    /// <summary>
    /// Makes one breed, Hens, of the kinds e (place 1, the egg) and f (place 2, what hatches). Call
    /// it after the game is made, as it looks up the board's definitions and objects, and before
    /// building or opening a book.
    /// </summary>
    static void DefineBreeds()
    {
        GameData.breeds = [new() { id = "Hens" }];
        foreach (var (name, place) in new[] { ("e", 1), ("f", 2) })
        {
            var kind = MatchObjectDefinition.Definitions[name]!;
            (kind.m_locKey_Chain, kind.ChainPosition, kind.IsEgg) = ("Hens", place, place == 1);
            kind.ChainObj = DiscoveryChain.AddToChain(kind);
        }
        var egg = MatchObjectDefinition.Definitions["e"]!;
        egg.Categories = [CategoryID.Eggs];
        // The eggs already stand when their kind gets its category, so the category's list is
        // filled by hand. With no e on the board it is left as it was.
        if (DrawnObject.GetDefObject("e") is { } eggs) DrawnObject.CategoryObjects[CategoryID.Eggs] = [.. eggs];
    }
}
