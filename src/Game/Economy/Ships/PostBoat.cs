using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How the ship looks, on the board and in panels: the owl rows, and what she brings lies between her and the planks.</summary>
static class PostBoat
{
    /// <summary>In pixels of the interface.</summary>
    public const float Width = 400, Height = 300;

    /// <summary>Where the cargo stands: the middle of its lower edge, and its size. The first lies in front of the later ones.</summary>
    public static readonly (Vector2 Foot, float Size)[] Slots =
        [(new(190, 200), 112), (new(278, 200), 112), (new(234, 158), 104), (new(320, 164), 88), (new(158, 150), 80)];

    /// <summary>How far hull, cargo and owl reach to both sides, in strips of equal height.</summary>
    static readonly (float Left, float Right)[] Strips = [(Width, 0), (12, 396), (12, 396), (6, 394), (14, 386), (40, 360)];

    static readonly SKPoint[] Planks = [new(14, 176), new(386, 176), new(338, 284), new(62, 284)];

    /// <param name="scale">Units for a pixel.</param>
    public static Silhouette Outline(float scale) => new(Height * scale, Height * scale / Strips.Length,
        [.. Strips.Select(strip => ((strip.Left - Width / 2) * scale, (strip.Right - Width / 2) * scale))]);

    public static string CountOf(int goods) => goods > 1 ? $"x{goods}" : "";

    /// <summary>What lies behind the cargo.</summary>
    public static void PaintBack(SKCanvas canvas, SKRect place)
    {
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Picture("1f6a9", SKRect.Create(330, 64, 66, 118), 3);
        canvas.Picture("1f989", SKRect.Create(12, 50, 150, 150), 4);
        canvas.Box(new(40, 164, 362, 196), 16, Wood, Tints.Rgb(0x6E3B16));
        canvas.Restore();
    }

    /// <summary>What the cargo lies behind.</summary>
    public static void PaintFront(SKCanvas canvas, SKRect place)
    {
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        using (var hull = Hull())
        {
            using var shadow = Paints.Fill(new(50, 24, 40, 90), blur: 7);
            canvas.Translate(0, 7);
            canvas.DrawPath(hull, shadow);
            canvas.Translate(0, -7);
            using var paint = Paints.Slope(new(0, 176), new(0, 284), Red.Light, Red.Lip);
            canvas.DrawPath(hull, paint);
            canvas.Save();
            canvas.ClipPath(hull, antialias: true);
            canvas.Box(new(0, 218, Width, 230), 0, White.WithAlpha(210));
            canvas.Box(new(0, 262, Width, Height), 0, Red.Edge.WithAlpha(90));
            canvas.Restore();
        }
        canvas.Box(new(6, 168, 394, 192), 12, Honey, HoneyLow);
        canvas.Rim(new(6, 168, 394, 192), 12, 3, White.WithAlpha(170), Wood.WithAlpha(130));
        canvas.Picture("1f48c", SKRect.Create(58, 196, 76, 76), 4);
        canvas.Restore();
    }

    static SKPath Hull()
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(Planks[0]);
        builder.LineTo(Planks[1]);
        builder.QuadTo(new(384, 276), Planks[2]);
        builder.LineTo(Planks[3]);
        builder.QuadTo(new(16, 276), Planks[0]);
        builder.Close();
        return builder.Detach();
    }
}
