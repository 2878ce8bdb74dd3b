/*
 * Checks the grid, the throwing curve and the movable box with small numbers that can be followed
 * by hand.
 */
namespace Corvalis.Brambleton.Tests;

public class GeometryTests
{
    [Fact]
    public void AGridIsFilledRowByRowAndEndsAtItsEdges()
    {
        var grid = new QVGrid<string>(2, 2);
        string way = "";
        grid.Init(index => $"{index}");
        grid.Enumerate((_, cell) => way += cell);
        Assert.Equal("(0, 0)(1, 0)(0, 1)(1, 1)", way);

        // Writing outside is ignored and reading there gives null, so callers need no check of
        // their own.
        grid.Set(new(2, 0), "outside");
        Assert.Equal((null, null, "(0, 1)"), (grid.Get(new(2, 0)), grid.Get(new(0, -1)), grid.Get(new(0, 1))));
    }

    /// <summary>
    /// The height counts from the straight line: halfway that is at y = 1, and 1 + 3 gives 4.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(.5f, 2, 4)]
    [InlineData(1, 4, 2)]
    public void AThrowRisesAboveTheStraightWay(float t, float x, float y) =>
        Assert.Equal(new(x, y), EMath.Parabola(Vector2.Zero, new(4, 2), height: 3, t));

    [Fact]
    public void ABoxKeepsItsSizeWhenItMoves()
    {
        var box = new UberBounds(0, 10, 0, 4);
        box.CenterOn(0, 0);
        Assert.Equal((-5, 5, -2, 2), (box.Left, box.Right, box.Bottom, box.Top));
        // The edge itself still belongs to the box.
        Assert.Equal((true, false), (box.ContainsX(-5), box.ContainsY(2.1f)));
    }
}
