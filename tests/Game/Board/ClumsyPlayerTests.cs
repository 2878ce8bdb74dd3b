/*
 * Plays a crowded board at random and compares what stands on it before and after, so that a thing
 * lost or doubled by any mix of drags, taps and holds shows up as a changed count.
 */
namespace Corvalis.Brambleton.Tests;

public class ClumsyPlayerTests
{
    /// <summary>Drags, taps and long presses all over a crowded board, on water and past its edges, and never waits until things have landed.</summary>
    [Theory]
    [InlineData("room for all", "x....x\n.q..x.\n .....\n..x.q.")]
    [InlineData("hardly any room", "xxx..\nxxxq.\nxxx..\nx:xxx")]
    public void WhateverHeDoesNothingIsLost(string what, string board)
    {
        using var game = new HeadlessGame(board);
        var (small, large) = Count();
        // A fixed seed, so a failure comes back in the next run.
        var hand = new Random(7);
        for (int i = 0; i < 400; i++)
        {
            game.Press(Cell());
            for (int way = hand.Next(3); way > 0; way--)
            {
                Input.Move(new(hand.Next(Screen.Width), hand.Next(Screen.Height)));
                // May be 0 frames, and then the next move overtakes this one.
                game.Step(hand.Next(25));
            }
            if (hand.Next(20) == 0) game.Step(200);
            game.Lift(Cell());
            game.Step(hand.Next(30));
        }
        // Things still in flight stand on no cell, and have to land before they are counted.
        game.Step(600);
        Assert.Equal((what, small, large), (what, Count().Small, Count().Large));

        (int, int) Cell() => (hand.Next(6), hand.Next(4));
    }

    static (int Small, int Large) Count()
    {
        // A thing on several cells is counted once, and loot by what is in it.
        var standing = Board.Instance.AllCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct().ToArray();
        Assert.All(standing, static it => Assert.True(it.m_metaCell!.IsFullyOccupiedBy(it)));
        var names = standing.SelectMany(static it => it.IsLoot ? it.CustomLootBundle.GetAllListPrefabNames() : [it.Definition.PrefabName]).ToArray();
        return (names.Count(static name => name == "x"), names.Count(static name => name == "q"));
    }
}
