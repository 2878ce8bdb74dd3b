using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The morning sky with the game's name. It hides how places come and go.</summary>
sealed class WelcomeSky
{
    static readonly (string Picture, float Size, float X, float Y)[] Garland =
        [("1f33f~20", 190, .04f, .98f), ("1fad0", 140, .09f, 1.06f), ("1f33c", 150, .97f, .92f)];

    static readonly (float Size, float X, float Y, float Seconds)[] Clouds =
        [(300, .06f, .06f, 23), (380, .95f, .13f, 31), (200, .62f, -.01f, 17), (240, 1.01f, .56f, 27)];

    public WelcomeSky(SceneObject owner)
    {
        Air = Pin(owner, .5f, .5f, new Backdrop(1.1f, PaintAir) { Softness = 1 / 16f });
        Pin(owner, .5f, .5f, View);
        foreach (var (size, x, y, seconds) in Clouds) Drift(Pin(owner, x, y, Icon("2601-fe0f", size)), seconds);

        Widget name = new UIArch("Brambleton", 220);
        foreach (var (picture, size, x, y) in Garland) name = Over(name, x, y * .8f, Icon(picture, size, 8));
        Bob(Name = Pin(owner, .5f, .08f, name));
    }

    /// <summary>What lies behind clouds and name.</summary>
    public Widget Air { get; }

    /// <summary>Empty until it takes the island in.</summary>
    public WelcomeView View { get; } = new();

    /// <summary>The game's name.</summary>
    public Widget Name { get; }

    static void PaintAir(SKCanvas canvas, SKRect place)
    {
        using var paint = new SKPaint();
        SKColor[] colors = [Tints.Rgb(0x8FE3EA), Tints.Rgb(0x6CC4E4), Tints.Rgb(0x4B9ED2)];
        paint.Shader = SKShader.CreateLinearGradient(new(0, place.Top), new(0, place.Bottom), colors, SKShaderTileMode.Clamp);
        canvas.DrawRect(place, paint);
    }

    static void Drift(Widget cloud, float seconds) =>
        Sway(cloud, seconds, (sin, _) => cloud.SceneObject.LocalPosition = new(60 * sin, 0, 0));

    static void Bob(Widget name) => Sway(name, 5, (sin, cos) =>
    {
        name.SceneObject.LocalPosition = new(0, 8 * sin, 0);
        name.SceneObject.Rotation = .7f * cos;
    });

    /// <summary>Goes by the clock, so that nothing jumps when one sky takes the place of another.</summary>
    static void Sway(Widget widget, float seconds, Action<float, float> move) => Tween.Value(widget.SceneObject, "Sway", seconds, _ =>
    {
        var (sin, cos) = Math.SinCos(Clock.RealTime / seconds * Math.Tau);
        move((float)sin, (float)cos);
    }).Loops = true;
}
