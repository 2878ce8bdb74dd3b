/*
 * Sells things from small boards and checks the wallet, the undo button and the cases in which a
 * sale is held back. Most tests set the sell value on the shared definition "a", start the sale by
 * a button or by TrySell, and let 60 frames pass so that the thing can shrink away. Buttons are
 * looked up by name, so a missing one fails the test as well.
 */
namespace Corvalis.Brambleton.Tests;

public class SellingTests
{
    /// <summary>
    /// The price also decides which button is there: 12 at home gives SellBtn, while 0, or being in
    /// a level, gives DeleteBtn and pays nothing.
    /// </summary>
    [Theory]
    [InlineData(true, 12, "SellBtn", 12)]
    [InlineData(true, 0, "DeleteBtn", 0)]
    [InlineData(false, 12, "DeleteBtn", 0)] // levels pay nothing
    public void WhatWasSoldCanBeTakenBack(bool isHome, int price, string button, int paid)
    {
        using var game = new HeadlessGame("ab", isHome: isHome);
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Emblems] = 1000;
        Currencies.Init();
        MatchObjectDefinition.Definitions["a"]!.m_baseSellValue = price;

        game.Tap((0, 0));
        Interface.Find(button)!.Tapped!();
        game.Step(60);
        Assert.Equal((".b", paid), (game.Board, Currencies.Emblems));

        // Taking it back returns the 12 emblems as well, so the wallet is at 0 again.
        Interface.Find("CancelBtn")!.Tapped!();
        game.Step(60);
        Assert.Equal(("ab", 0), (game.Board, Currencies.Emblems));
    }

    [Fact]
    public void WhatIsTakenBackWhileItStillShrinksIsThereOnce()
    {
        using var game = new HeadlessGame("ab", isHome: true);
        MatchObjectDefinition.Definitions["a"]!.m_baseSellValue = 0;
        game.Tap((0, 0));
        Interface.Find("DeleteBtn")!.Tapped!();
        // Stops partway through the shrinking. With the clock's scale at 0 the thing is still
        // there, half gone, when the undo comes.
        game.Step(29);
        Clock.Scale = 0; // it doesn't get any smaller
        game.Step(2);
        Interface.Find("CancelBtn")!.Tapped!();
        Clock.Scale = 1;
        game.Step(60);
        // The count catches a second "a" lying on the same cell, which the picture of the board
        // would not show.
        Assert.Equal(("ab", 2), (game.Board, DrawnObject.GetAllDrawnObjects().Count));
    }

    /// <summary>
    /// A single "a" stays; of two, the one at the left may go.
    /// </summary>
    [Theory]
    [InlineData("a", "a")]
    [InlineData("a.a", ".")]
    public void TheLastOfAProtectedKindStays(string board, string left)
    {
        using var game = new HeadlessGame(board, isHome: true);
        var kind = MatchObjectDefinition.Definitions["a"]!;
        (kind.m_baseSellValue, kind.PreventSellIfLastInThisCategory) = (0, CategoryID.Eggs);
        // The category shares the list of all "a" on the board, so its count follows what the
        // board holds.
        DrawnObject.CategoryObjects[CategoryID.Eggs] = DrawnObject.GetDefObject("a")!;
        Board.Instance.GetCell(0, 0)!.Occupant!.TrySell();
        game.Step(60);
        Assert.Equal(left, game.Board[..1]);
    }

    /// <summary>The bin stands beside a button that only tells something.</summary>
    [Theory]
    [InlineData("Green_Tree_3", false)]
    [InlineData("Green_Tree_7", true)]
    [InlineData("MonsterHouse_1", true)]
    public void WhatTookLongDoesntGoByOneTap(string kind, bool isAsked)
    {
        using var run = new GameRun();
        run.Enter();
        Assert.Equal(isAsked, MatchObjectDefinition.GetDefinition(kind)!.ConfirmSell);
        var thing = DrawnObject.CreateInFreeCell(kind)!;
        thing.TrySell();
        run.Step(60);
        // The thing converts to true while it exists. If a question is asked, it still stands
        // after 60 frames because nobody has answered.
        Assert.Equal(isAsked, (bool)thing);
    }

    [Fact]
    public void WhatIsMissingInTheWalletIsPaidWithPenniesOnTheBoard()
    {
        using var game = new HeadlessGame("abb", isHome: true);
        MatchObjectDefinition.Definitions["a"]!.m_baseSellValue = 30;
        var pile = MatchObjectDefinition.Definitions["Magic_Coin_Overflow"] = MatchObjectDefinition.Definitions["b"]!;
        pile.UsesDynamicStrength = true;
        // This list is live: when it is read again at the end, the pile that was used up is gone
        // from it.
        var piles = DrawnObject.GetDefObject("b")!;
        (piles[0].Strength, piles[1].Strength) = (25, 8);
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 10, allowOverflowOfCap: true);

        Board.Instance.GetCell(0, 0)!.Occupant!.TryOccupyCancelMetaCellByPushingOccupants(null);
        game.Step(60);
        // Wallet and piles held 10 + 25 + 8 = 43. Giving back the 30 leaves 13, which is 10 in the
        // wallet and 3 on one pile.
        Assert.Equal((3, 10), (Assert.Single(piles).Strength, Currencies.Emblems));
    }
}
