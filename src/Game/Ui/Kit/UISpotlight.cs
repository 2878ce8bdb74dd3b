using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Dusk over the screen but for some places; only these can be touched.</summary>
public sealed class UISpotlight : Widget
{
    const float Soft = 14;

    public UISpotlight() => IsSolid = true;

    /// <summary>The outlines of what is lit, in pixels of the screen. They may overlap.</summary>
    public IReadOnlyList<SKPoint[]> Lit
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    } = [];

    /// <summary>Twice as wide as the screen, it would crowd out everything else.</summary>
    protected override float Detail => .5f;

    protected override Vector2 Measure(float room) => new(Screen.Width * 2, Screen.Height * 2);

    protected override bool Covers(Vector2 point)
    {
        using var lit = Outline();
        return !lit.Contains(point.X + Size.X / 2, point.Y + Size.Y / 2);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.SaveLayer(null);
        canvas.Box(place, 0, Night.WithAlpha(165));
        using var hole = Outline();
        using var rim = Paints.Line(Tints.Rgb(0xFFE58A), 2 * Soft + 10);
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.DstOut,
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 2 * Soft,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(hole, rim);
        canvas.DrawPath(hole, light);
        canvas.Restore();
    }

    SKPath Outline()
    {
        using var builder = new SKPathBuilder();
        foreach (var outline in Lit) builder.AddPoly([.. outline.Select(InPlace)], true);
        return builder.Detach();
    }

    static SKPoint InPlace(SKPoint point) => new(point.X + Screen.Width / 2f, point.Y + Screen.Height / 2f);
}
