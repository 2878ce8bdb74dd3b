/*
 * Plays at random on small boards and then checks that nothing was left out of place. Each seed
 * draws its own map and its own drags, so a failing case can be repeated. A round makes twelve
 * drags with hardly a pause between them, then a long rest, and then looks at the drawn objects
 * and the cells.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody who drags whatever comes to hand, at any speed. The board has to stay in order.</summary>
public class RandomPlayTests
{
    const int Width = 7;
    const int Height = 8;

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void EverythingComesToRestOnItsOwnCells(int seed, bool isHome)
    {
        var random = new Random(seed);
        using var game = new HeadlessGame(DrawMap(random), isHome: isHome);
        for (int round = 0; round < 10; round++)
        {
            for (int i = 0; i < 12; i++) DragAnything(game, random);
            // Drags may still be in flight here; without this rest, things on their way would be
            // reported as out of order.
            game.Step(700);
            // Joined to a text and compared with an empty one, so that a failure names the
            // culprits.
            Assert.Equal("", string.Join('\n', DrawnObject.GetAllDrawnObjects().Where(IsOutOfOrder)));
            Assert.DoesNotContain(Board.Instance.AllCells, static cell => cell.OverlapOccupied);
        }
    }

    /// <summary>A q takes four cells, so it stands where they are free.</summary>
    static string DrawMap(Random random) => ".......\nq......\n" + string.Join('\n', Enumerable.Range(0, Height - 2)
        .Select(_ => string.Concat(Enumerable.Range(0, Width).Select(_ => "aabbceeex.AB.:..."[random.Next(17)]))));

    static void DragAnything(HeadlessGame game, Random random)
    {
        var to = (random.Next(Width), random.Next(Height));
        game.Press((random.Next(Width), random.Next(Height)));
        game.Move(to);
        game.Step(random.Next(25));
        game.Lift(to);
        game.Step(random.Next(60));
    }

    /// <summary>
    /// Ready, not held on unless it is a being, and, if it needs a cell, known to that cell as
    /// occupant and exactly at its centre.
    /// </summary>
    static bool IsOutOfOrder(DrawnObject obj) =>
        !obj || !obj.Idle || (obj.IsOn && !obj.IsABeing) || (obj.RequiresCellPlacement && (obj.m_metaCell?.Anchor.Occupant != obj || obj.Position2D != obj.m_metaCell!.Center));
}
