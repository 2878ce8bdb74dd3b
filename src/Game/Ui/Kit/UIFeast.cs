namespace Corvalis.Brambleton;

/// <summary>Light that spreads from behind a gift or a win, and turns slowly.</summary>
public sealed class UIFeast : Widget
{
    /// <summary>Enough for any window.</summary>
    const float Across = 4400;
    const float DegreesASecond = 12;

    readonly Widget _rays;

    public UIFeast()
    {
        _rays = Hold(new Drawing(Across, Across, PaintRays) { Softness = .25f });
        Hold(new Drawing(Across, Across, PaintGlow) { Softness = .06f });
    }

    protected override void OnUpdate() => _rays.SceneObject.Rotation -= DegreesASecond * Clock.FrameTime;

    /// <summary>It shines far beyond whatever holds it, but takes no room there.</summary>
    protected override Vector2 Measure(float room) => default;

    protected override void Arrange(Vector2 size)
    {
        foreach (var light in SceneObject.Children) Put(light.Get<Widget>()!, Boxes.Around(0, 0, Across, Across));
    }

    /// <summary>They fade out within their place: while a panel grows or shrinks, one sees where they end.</summary>
    static void PaintRays(SKCanvas canvas, SKRect place) => canvas.Rays(place, Across / 2, Tints.Rgb(0xC79BFF).WithAlpha(185), reach: .5f);

    static void PaintGlow(SKCanvas canvas, SKRect place)
    {
        var middle = new SKPoint(place.MidX, place.MidY);
        var light = Tints.Rgb(0xFFF2CC);
        using var glow = new SKPaint();
        glow.Shader = SKShader.CreateRadialGradient(middle, 560, [light.WithAlpha(170), light.WithAlpha(0)], SKShaderTileMode.Clamp);
        canvas.DrawCircle(middle, 560, glow);
    }
}
