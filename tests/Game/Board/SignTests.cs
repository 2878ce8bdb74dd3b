/*
 * Tests how signs share scarce painting time, how overlapping progress bars give way to each
 * other, and in which order renderers are drawn. The painting tests run a headless game and draw
 * the stage into a 64 by 64 bitmap, with the signs placed under its middle pixel. They set the
 * painting time to short, then alternate game steps with draws until a goal or a limit of frames
 * is reached. The bar test needs no picture and reads the marker's alpha instead.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

public class SignTests
{
    /// <summary>Each frame has time for one sign. A clock once stood still while bramblings worked beside it.</summary>
    [Fact]
    public void ABusySignKeepsNoOtherWaiting()
    {
        using var game = new HeadlessGame("...");
        using var batch = new SpriteBatch(SKImage.Create(new(64, 64)));
        using var picture = new SKBitmap(64, 64);
        using var canvas = new SKCanvas(picture);
        var camera = CameraManager.Instance.Camera;
        int[] painted = new int[3];
        // All three signs cover the same spot and differ only in depth. ToList makes them here and
        // once; a lazy query would create new signs each time the loop below went through it.
        var signs = Enumerable.Range(0, painted.Length).Select(i => new SceneObject("Sign") { Position = new(camera.ToWorld(new(32, 32)), -i) }
            .Add<MarkerRenderer>(sign => sign.Paint = (_, _) => painted[i]++)).ToList();
        PaintingTime.IsShort = true;
        // Normally this ends at 30 paintings. The limit of frames makes a stuck painter fail the
        // assertion instead of hanging the run.
        for (int frame = 0; frame < 30_000 && painted.Sum() < 30; frame++)
        {
            game.Step();
            // Asking again in each frame keeps all three signs wanting paint, so the painter has
            // to choose between them.
            foreach (var sign in signs) sign.Repaint();
            Stage.Draw(canvas, batch, camera);
        }
        // A fair share is 30 / 3 = 10 paintings each. One starved sign would leave something like
        // 15, 15 and 0, which is out of range.
        Assert.All(painted, static times => Assert.InRange(times, 8, 12));
    }

    [Fact]
    public void WhereEachFrameTakesLongSignsAreSeenAllTheSame()
    {
        using var game = new HeadlessGame("...");
        using var batch = new SpriteBatch(SKImage.Create(new(64, 64)));
        using var picture = new SKBitmap(64, 64);
        using var canvas = new SKCanvas(picture);
        var camera = CameraManager.Instance.Camera;
        var place = camera.ToWorld(new(32, 32));
        // The condition is never true, so SpinUntil gives up after 10 milliseconds, and each
        // drawing of the land costs that much.
        new SceneObject("Land").Add<PaintRenderer>(static it => it.Paint = static (_, _) => SpinWait.SpinUntil(static () => false, 10));
        new SceneObject("Sign") { Position = new(place, 0) }.Add<MarkerRenderer>(static it => it.Paint = static (canvas, box) => canvas.Box(box, 0, SKColors.Red));
        PaintingTime.IsShort = true;
        // The sign may come some frames late, but it must come. The loop stops as soon as the
        // middle pixel is red.
        for (int frame = 0; frame < 200 && picture.GetPixel(32, 32) != SKColors.Red; frame++)
        {
            game.Step();
            Stage.Draw(canvas, batch, camera);
        }
        Assert.Equal(SKColors.Red, picture.GetPixel(32, 32));
    }

    /// <summary>A button is wanted more than a clock, and a clock that stood there more than a new one.</summary>
    [Theory]
    [InlineData(0, false, true, false)]
    [InlineData(0, true, false, true)]
    [InlineData(3, true, true, true)]
    public void OfBarsThatWouldCoverEachOtherOneWaits(float apart, bool isNewOneAButton, bool isOldSeen, bool isNewSeen)
    {
        using var game = new HeadlessGame("...\n...\n...\n...");
        var place = CameraManager.Instance.Position2D;
        var bars = new[] { 0, apart }.Select(x => Component_ProgressMeter.Create(new SceneObject("x") { Position = new(place + new Vector2(x, 0), 0) }, "", height: 0)).ToArray();
        if (isNewOneAButton) bars[1].TryInitSpeedUpButton(static () => { });
        game.Step(3);
        // At the same place the old bar wins, unless the new one is a button. Three units apart,
        // both have room.
        Assert.Equal((isOldSeen, isNewSeen), (IsSeen(bars[0]), IsSeen(bars[1])));

        // Hides a bar that is seen, so that the other one, waiting or not, must be seen a few
        // frames later.
        bars[isOldSeen ? 0 : 1].SceneObject.Active = false;
        game.Step(3);
        Assert.True(IsSeen(bars[isOldSeen ? 1 : 0]));

        static bool IsSeen(Component_ProgressMeter bar) => bar.SceneObject.Get<MarkerRenderer>()!.Alpha > 0;
    }

    [Fact]
    public void WhoeverGoesAndComesBackIsDrawnOnceAndOverTheOthers()
    {
        using var game = new HeadlessGame("...");
        using var batch = new SpriteBatch(SKImage.Create(new(64, 64)));
        using var picture = new SKBitmap(64, 64);
        using var canvas = new SKCanvas(picture);
        string drawn = "";
        var painters = "abc".Select(name => new SceneObject($"{name}").Add<PaintRenderer>(it => it.Paint = (_, _) => drawn += name)).ToList();
        Assert.Equal("abc", Draw());

        (painters[0].IsOn, painters[1].IsOn, painters[0].IsOn) = (false, false, true);
        // The tuple assigns from left to right, so a goes off and on again within one statement.
        // It must leave its old place and join behind c; if the old entry stayed, the result would
        // be "aca".
        Assert.Equal("ca", Draw());

        string Draw()
        {
            drawn = "";
            Stage.Draw(canvas, batch, CameraManager.Instance.Camera);
            return drawn;
        }
    }
}
