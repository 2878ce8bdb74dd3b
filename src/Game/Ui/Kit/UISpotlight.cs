using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Dusk over the screen but for one place; only that one can be touched.</summary>
public sealed class UISpotlight : Widget
{
    const float Soft = 14;

    /// <summary>They can't be seen, but stop the pointer.</summary>
    readonly Drawing[] _around = [Stop(), Stop(), Stop(), Stop()];

    public UISpotlight()
    {
        foreach (var stop in _around) Hold(stop);
    }

    /// <summary>The corners of what is lit, in pixels of the screen. A row of cells has slanting sides.</summary>
    public SKPoint[] Lit
    {
        get;
        set
        {
            field = value;
            Resize();
        }
    } = [];

    /// <summary>Twice as wide as the screen, it would crowd out everything else.</summary>
    protected override float Detail => .5f;

    protected override Vector2 Measure(float room) => new(Screen.Width * 2, Screen.Height * 2);

    protected override void Arrange(Vector2 size)
    {
        var all = SKRect.Create(size.X, size.Y);
        var hole = Lit.Length == 0 ? default : BoxOf(Lit);
        Put(_around[0], all with { Bottom = hole.Top });
        Put(_around[1], all with { Top = hole.Bottom });
        Put(_around[2], new(all.Left, hole.Top, hole.Left, hole.Bottom));
        Put(_around[3], new(hole.Right, hole.Top, all.Right, hole.Bottom));
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.SaveLayer(null);
        canvas.Box(place, 0, Night.WithAlpha(165));
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Lit.Select(InPlace)], true);
        using var hole = builder.Detach();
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

    static SKPoint InPlace(SKPoint point) => new(point.X + Screen.Width / 2f, point.Y + Screen.Height / 2f);

    static SKRect BoxOf(SKPoint[] corners)
    {
        var points = corners.Select(InPlace).ToArray();
        return new(points.Min(static it => it.X), points.Min(static it => it.Y), points.Max(static it => it.X), points.Max(static it => it.Y));
    }

    static Drawing Stop() => new(0, 0, static (_, _) => { }) { IsSolid = true };
}
