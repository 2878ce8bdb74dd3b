using static Corvalis.Brambleton.Brush;
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>The cap that the little one's home has on: a striped tube that grows thin and falls over. Its foot is the middle of its cuff.</summary>
static class NightcapPainter
{
    const int Stripes = 9;

    public static void Paint(Brush brush)
    {
        using (var all = Tube(0, 1))
        {
            brush.Canvas.Save();
            brush.Canvas.ClipPath(all, SKClipOperation.Intersect, antialias: true);
            for (int i = 0; i < Stripes; i++)
                brush.Draw(Tube((float)i / Stripes, (i + 1.04f) / Stripes), Fill(i % 2 == 0 ? Rgb(0x917BE3) : Rgb(0xF3EEFF)));
            brush.Draw(Side(1, .35f), Line(Rgb(0x3C2B86, .38f), .34f, .12f));
            brush.Draw(Side(-1, .5f), Line(Rgb(0xFFFFFF, .42f), .13f, .05f));
            brush.Canvas.Restore();
        }
        var (tip, _) = At(1);
        brush.Fluff(tip.X, tip.Y + .08f, .17f);
        PaintCuff(brush);
    }

    /// <summary>A piece of the tube, between two shares of its length.</summary>
    static SKPath Tube(float from, float to)
    {
        const int Steps = 14;
        var points = new SKPoint[2 * Steps + 2];
        for (int i = 0; i <= Steps; i++)
        {
            var (middle, half) = At(from + (to - from) * i / Steps);
            points[i] = middle + half;
            points[^(i + 1)] = middle - half;
        }
        return Shape(isClosed: true, points);
    }

    /// <summary>A line along the tube: -1 and 1 are its edges.</summary>
    static SKPath Side(float side, float inset)
    {
        var points = new SKPoint[24];
        for (int i = 0; i < points.Length; i++)
        {
            var (middle, half) = At(i / 23f);
            float share = side * (1 - inset * .3f);
            points[i] = new(middle.X + half.X * share, middle.Y + half.Y * share);
        }
        return Shape(isClosed: false, points);
    }

    /// <summary>The middle of the tube and the way from there to its edge.</summary>
    static (SKPoint Middle, SKPoint Half) At(float t)
    {
        Vector2 a = new(0, .08f), b = new(.06f, -.96f), c = new(-.98f, -1.36f), d = new(-1.2f, -.16f);
        float s = MathF.Max(1 - t, 0);
        var middle = s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d;
        var way = Vector2.Normalize(s * s * (b - a) + 2 * s * t * (c - b) + t * t * (d - c));
        float wide = .7f * MathF.Pow(s, 1.15f) + .04f;
        return (new(middle.X, middle.Y), new(-way.Y * wide, way.X * wide));
    }

    static void PaintCuff(Brush brush)
    {
        brush.Draw(Curve(new(-.74f, .1f), new(0, .38f), new(.74f, .1f)), Line(Rgb(0x7A5A4A, .35f), .2f, .05f));
        for (int i = 0; i <= 8; i++)
        {
            float side = i / 4f - 1;
            brush.Fluff(side * .74f, .17f - .15f * side * side, .135f);
        }
    }
}
