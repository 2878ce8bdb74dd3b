/*
 * Stores rewards for the island and takes them in an ordinary level, where nothing may appear, and
 * then on the island itself.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What was won for a place where the player isn't waits there, and comes once.</summary>
public sealed class PresentsTests
{
    [Fact]
    public void WhatWaitsOnTheIslandComesThereAndNowhereElse()
    {
        using var game = new HeadlessGame(".....");
        Level.SaveIslandRewardItemList([new(GoodsType.Item, "a", 2), new(GoodsType.Item, "b", 1)]);
        // A second save adds to the first: b comes to 1 + 1 = 2.
        Level.SaveIslandRewardItemList([new(GoodsType.Item, "b", 1)]);
        Game.CurrentLevel!.TakeIslandRewardItemList();
        Assert.Equal((0, 0), (CountOf("a"), CountOf("b")));

        Game.CurrentLevel.Data.EventType = EventTypeID.DemonIsland;
        // Taking twice must still give two of each, since the first taking empties the list.
        for (int i = 0; i < 2; i++) Game.CurrentLevel.TakeIslandRewardItemList();
        game.Step(60);
        Assert.Equal((2, 2), (CountOf("a"), CountOf("b")));
    }

    static int CountOf(string kind) => DrawnObject.GetObjectCountOfType(MatchObjectDefinition.GetDefinition(kind)!);
}
