/*
 * Checks how Tools counts the things on a small board, and how UExt turns values of any kind into
 * whole numbers.
 */
using XUtils;

namespace Corvalis.Brambleton.Tests;

public class ToolsTests
{
    [Fact]
    public void WhatSleepsIsNotThePlayersYet()
    {
        // Both letters stand for the same kind, but the capital one is asleep, which Tools calls
        // dead.
        using var game = new HeadlessGame("aaA");
        var kind = MatchObjectDefinition.Definitions["a"]!;
        (kind.Categories, kind.Strength) = ([CategoryID.Coins], 2.7f);

        Assert.Equal((3, 2), (Tools.GetDefAvailableObject("a")!.Count, Tools.GetDefAvailableObject("a", removeDead: true)!.Count));
        // Each strength is cut to 2 before adding, as 2.7 + 2.7 would give 5, and the sleeper adds
        // nothing.
        Assert.Equal((1, 2 + 2), (Tools.GetDrawnObjectsByCategoryID(CategoryID.Coins, DeadOnly: true)!.Count, Tools.GetMapCoinValue()));
        Assert.Null(Tools.GetDrawnObjectsByCategoryID(CategoryID.mana));

        var (first, second) = (Board.Instance.GetCell(0, 0)!.Occupant!, Board.Instance.GetCell(1, 0)!.Occupant!);
        Assert.Equal([second], Tools.GetSameDrawnObjectList(first, exceptSelf: true)!);
    }

    /// <summary>
    /// Halves go to the even neighbour, so 2.5 gives 2 but 3.5 gives 4. Null gives -1, which sets
    /// it apart from a real 0.
    /// </summary>
    [Theory]
    [InlineData(null, -1)]
    [InlineData("12", 12)]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 4)]
    [InlineData(true, 1)]
    public void ValuesOfAnyKindBecomeWholeNumbers(object? value, int expected) => Assert.Equal(expected, UExt.Int32(value));

    [Fact]
    public void WhatIsNoNumberIsReported()
    {
        FreshStatics.Restore();
        using var errors = new LoggedErrors();
        // The tuple is evaluated from left to right, so the conversion has run before the errors
        // are counted.
        Assert.Equal((0, 1), (UExt.Int32("many"), errors.Count));
    }
}
