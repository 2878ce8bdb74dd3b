using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The picture behind a page of levels: the way up the hill, awake as far as the player has come.</summary>
static class LevelHill
{
    /// <summary>Where the levels stand, along the way. The clouds at both ends leave them free.</summary>
    public static readonly SKPoint[] Stops =
        [new(285, 850), new(480, 745), new(685, 835), new(885, 715), new(1065, 560), new(1265, 665), new(1455, 560), new(1620, 420)];

    public const float WidthOfClouds = 440;

    static readonly (float X, float Y, float Size)[] Clouds =
        [(330, 190, 210), (760, 120, 150), (1810, 190, 330), (1560, 110, 230), (1860, 1010, 430), (1640, 1075, 300), (1930, 660, 260)];

    /// <summary>The hill stretches with the page, but nothing on it gets longer or wider.</summary>
    public static SKPoint Fit(SKPoint point, SKSize page) => new(point.X * page.Width / Screen.UsualWidth, point.Y * page.Height / Screen.UsualHeight);

    /// <param name="awake">How far to the right the land is awake, as the stops are counted.</param>
    /// <param name="number">Which page it is, from 0 on.</param>
    /// <param name="isLast">The way ends at its last level.</param>
    public static void Paint(SKCanvas canvas, SKRect place, float awake, int number, bool isLast)
    {
        awake = Fit(new(awake, 0), place.Size).X;
        PaintSky(canvas, place, awake);
        using var land = Record(place, HillScene.Of(number), isLast);
        canvas.DrawPicture(land);
        using var edge = EdgeOf(awake, place);
        PaintAsleep(canvas, land, edge);
        using var page = canvas.ClipTo(place, 0); // behind the bank where the next page begins
        foreach (var (x, y, size) in Clouds)
        {
            var middle = Fit(new(x, y), place.Size);
            canvas.Picture("2601-fe0f", Boxes.Around(middle.X, middle.Y, size, size), 8);
        }
    }

    /// <summary>The same morning wherever the player is, so that it is painted once for all pages.</summary>
    public static void PaintFirstSky(SKCanvas canvas, SKRect place) => PaintSky(canvas, place, place.MidX);

    /// <summary>A bank of clouds from top to bottom.</summary>
    public static void PaintClouds(SKCanvas canvas, SKRect place)
    {
        const float Size = 330, Step = 115, Sway = 34;
        for (int i = 0; i * Step < place.Height + Size; i++)
            canvas.Picture("2601-fe0f", Boxes.Around(place.MidX + (i % 2 == 0 ? Sway : -Sway), place.Top + i * Step, Size, Size), 8);
    }

    /// <summary>Morning where the player is, still night farther up.</summary>
    static void PaintSky(SKCanvas canvas, SKRect place, float awake)
    {
        using var sky = Paints.Slope(new(awake - 700, 0), new(awake + 700, 0), Tints.Rgb(0x86D6F0), Tints.Rgb(0x9DB7EE), Tints.Rgb(0x8E7CCB));
        canvas.DrawRect(place, sky);
        var haze = place with { Top = place.Height / 6, Bottom = place.Height * .574f };
        canvas.Box(haze, 0, Tints.Rgb(0xFFF3C9).WithAlpha(0), Tints.Rgb(0xFFF3C9).WithAlpha(190));
    }

    /// <summary>Sleeping land lies under its quilt, with a stitched hem.</summary>
    public static void PaintAsleep(SKCanvas canvas, SKPicture land, SKPath edge)
    {
        using var quilt = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(
            [.22f, .36f, .10f, 0, .14f, .19f, .33f, .10f, 0, .09f, .17f, .28f, .12f, 0, .38f, 0, 0, 0, 1, 0]) };
        using var hem = Paints.Line(Tints.Rgb(0xDCD2F5), 16);
        using var stitches = Paints.Line(Tints.Rgb(0x9A86CC), 4);
        stitches.PathEffect = SKPathEffect.CreateDash([16, 13], 0);
        canvas.Save();
        canvas.ClipPath(edge, antialias: true);
        canvas.SaveLayer(quilt);
        canvas.DrawPicture(land);
        canvas.Restore();
        canvas.Restore();

        // The hem lies on the land alone, not on the sky.
        canvas.SaveLayer(null);
        canvas.DrawPath(edge, hem);
        canvas.DrawPath(edge, stitches);
        using var onLand = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(onLand);
        canvas.DrawPicture(land);
        canvas.Restore();
        canvas.Restore();
    }

    static SKPicture Record(SKRect place, HillScene scene, bool isLast)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(place);
        Slope(canvas, place, 500, 60, 1.5f, .4f, scene.Slopes[0]);
        Slope(canvas, place, 570, 80, 1.1f, 2.1f, scene.Slopes[1]);
        Slope(canvas, place, 650, 140, .62f, 3.5f, scene.Slopes[2]);
        PaintWay(canvas, place.Size, isLast);
        scene.Paint(canvas, place.Size);
        return recorder.EndRecording();
    }

    static void Slope(SKCanvas canvas, SKRect place, float top, float height, float waves, float start, (uint Light, uint Full) colors)
    {
        (top, height) = (Fit(new(0, top), place.Size).Y, Fit(new(0, height), place.Size).Y);
        using var builder = new SKPathBuilder();
        builder.MoveTo(place.Left, place.Bottom);
        for (float x = place.Left; x <= place.Right + 20; x += 20)
            builder.LineTo(x, top - height * MathF.Sin(start + x / place.Width * waves * MathF.Tau));
        builder.LineTo(place.Right, place.Bottom);
        using var slope = builder.Detach();
        using var paint = Paints.Slope(new(0, top - height), new(0, place.Bottom), Tints.Rgb(colors.Light), Tints.Rgb(colors.Full));
        canvas.DrawPath(slope, paint);
    }

    static void PaintWay(SKCanvas canvas, SKSize page, bool isLast)
    {
        using var builder = new SKPathBuilder();
        var last = Fit(new(-60, 790), page);
        builder.MoveTo(last);
        foreach (var place in isLast ? Stops : [.. Stops, new(1990, 330)])
        {
            var stop = Fit(place, page);
            float reach = (stop.X - last.X) / 2;
            builder.CubicTo(new(last.X + reach, last.Y), new(stop.X - reach, stop.Y), stop);
            last = stop;
        }
        using var way = builder.Detach();
        foreach (var (color, width, drop) in new[] { (Tints.Rgb(0x5AA23A), 72f, 6f), (Tints.Rgb(0xE9C58A), 66f, 0f), (Tints.Rgb(0xFFEBC2), 54f, -2f) })
        {
            using var paint = Paints.Line(color, width);
            canvas.Save();
            canvas.Translate(0, drop);
            canvas.DrawPath(way, paint);
            canvas.Restore();
        }
    }

    static SKPath EdgeOf(float awake, SKRect place)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(place.Right + 40, place.Top - 40);
        for (float y = place.Top - 40; y <= place.Bottom + 40; y += 20) builder.LineTo(awake + 26 * MathF.Sin(y / 70) - y * .12f, y);
        builder.LineTo(place.Right + 40, place.Bottom + 40);
        builder.Close();
        return builder.Detach();
    }
}
