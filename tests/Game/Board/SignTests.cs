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
        var signs = Enumerable.Range(0, painted.Length).Select(i => new SceneObject("Sign") { Position = new(camera.ToWorld(new(32, 32)), -i) }
            .Add<MarkerRenderer>(sign => sign.Paint = (_, _) => painted[i]++)).ToList();
        PaintingTime.IsShort = true;
        for (int frame = 0; frame < 30_000 && painted.Sum() < 30; frame++)
        {
            game.Step();
            foreach (var sign in signs) sign.Repaint();
            Stage.Draw(canvas, batch, camera);
        }
        Assert.All(painted, static times => Assert.InRange(times, 8, 12));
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
        Assert.Equal("ca", Draw());

        string Draw()
        {
            drawn = "";
            Stage.Draw(canvas, batch, CameraManager.Instance.Camera);
            return drawn;
        }
    }
}
