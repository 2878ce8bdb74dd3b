/*
 * Builds a two-part figure from a text description, plays its motion by stepping the frame loop,
 * and compares the outer edges of its bounds with values worked out by hand. Make and Find supply
 * the figure and its pictures, and Step moves time on, with 30 frames for half a second.
 */
namespace Corvalis.Brambleton.Tests;

public class SkeletonTests
{
    /// <summary>An arm of one unit on the right of a body.</summary>
    const string Digger = """
        part body - 0 0 box
        part arm body 1 0 bar
        motion dig 1
        arm turn 0 0, .5 -90, 1 0
        body y 0 0, .5 2, 1 0
        """;

    /// <summary>
    /// The bar begins at x 0, so it turns about its end and not its middle.
    /// </summary>
    static readonly Dictionary<string, Sprite> Pictures = new()
    {
        ["box"] = new(default, new(-1, -1, 1, 1)),
        ["bar"] = new(default, new(0, -.1f, 1, .1f)),
    };

    [Fact]
    public void PartsMoveWithWhatTheyHangOn()
    {
        var figure = Make();
        Assert.Equal((-1, 2, -1), Edges(figure));
        int ends = 0;
        Assert.True(figure.Play("dig", done: () => ends++));
        Step(30);
        Assert.Equal((-1, 1.1f, 1), Edges(figure)); // the arm points up, and all is two units higher
        Step(60);
        Assert.Equal((-1, 2, -1), Edges(figure));
        Assert.Equal(1, ends);
    }

    [Fact]
    public void ALoopGoesOnAtItsPaceUntilItIsCleared()
    {
        var figure = Make();
        int ends = 0;
        figure.Play("dig", loops: true, () => ends++);
        figure.TimeScale = 2;
        // At double pace 90 frames make three rounds of one second; one more frame makes sure that
        // the third has ended.
        Step(91);
        Assert.Equal((3, "dig"), (ends, figure.Playing));

        figure.ClearTracks();
        Step(60);
        Assert.Equal((3, ""), (ends, figure.Playing));
        Assert.False(figure.Play("dance"));
    }

    /// <summary>
    /// The rows name an unknown parent, an unknown picture, and a movement that has no motion or
    /// part before it.
    /// </summary>
    [Theory]
    [InlineData("part hat head 0 0 box")]
    [InlineData("part body - 0 0 nothing")]
    [InlineData("body turn 0 0")]
    public void AMistakeIsNamed(string line) =>
        Assert.Contains(line, Assert.Throws<FormatException>(() => new SkeletonData(line, Find)).Message);

    static Skeleton Make() => new SceneObject("Digger").Add<Skeleton>(it => it.Data = new(Digger, Find));

    static Sprite? Find(string name) => Pictures.TryGetValue(name, out var found) ? found : null;

    static void Step(int frames)
    {
        for (int i = 0; i < frames; i++) FrameLoop.Step();
    }

    static (float Left, float Right, float Bottom) Edges(Skeleton figure)
    {
        var (middle, size) = (figure.Bounds.Center, figure.Bounds.Size);
        // Rounding keeps small errors of the turn from failing an exact comparison.
        return (MathF.Round(middle.X - size.X / 2, 2), MathF.Round(middle.X + size.X / 2, 2), MathF.Round(middle.Y - size.Y / 2, 2));
    }
}
