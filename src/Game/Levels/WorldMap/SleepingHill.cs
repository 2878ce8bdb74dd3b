/*
 * Paints the map's sky and hill, and tells where each level stands. A bend gives a depth down the
 * hill, from 0 at the crown to 1 at the shore, and that depth gives height and width on the page.
 * The way, the meadow and the signs follow the points of StopOf, so a change there moves them all
 * together. Paint draws the land, then the quilt while the hill sleeps, then face and cap on top.
 * Nothing is kept between calls: the picture follows from the arguments and LevelDataManager.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The hill as one sees it from afar: it sleeps like everybody else, and its quilt gets shorter with each bend of the way that is awake.</summary>
static class SleepingHill
{
    public const int LevelsOnABend = 8;

    /// <summary>
    /// Rounded up, so a bend that is only begun counts as a whole one: a MaxLevelIndex of 32 gives
    /// 4, and 33 gives 5. It stays at 1 for an empty list, so there is still a way to paint.
    /// </summary>
    public static int Bends => Math.Max(1, (LevelDataManager.MaxLevelIndex + LevelsOnABend - 1) / LevelsOnABend);

    /// <summary>Parts of the screen's height: where the head begins, and the shore.</summary>
    const float Top = .19f, Shore = .9f;

    const float HalfWidth = .46f;

    /// <summary>How far down the hill, from 0 to 1, its chin and the bends lie.</summary>
    const float Chin = .33f, HighestBend = .43f, LowestBend = .85f;

    /// <summary>
    /// X and Y mark the middle of a picture's foot as parts of the page, while Size is in pixels:
    /// on a page of 1000 by 2000 the first fills a square of 54 from (423, 1470). Later ones cover
    /// earlier ones.
    /// </summary>
    static readonly (string Picture, float X, float Y, float Size)[] Scenery =
    [
        ("1f332", .45f, .762f, 54), ("1f333", .245f, .764f, 60), ("1f344", .76f, .758f, 40), ("1f333", .13f, .872f, 110),
        ("1f332", .175f, .888f, 84), ("1f3e1", .28f, .886f, 104), ("1f337", .4f, .884f, 46), ("1f33b", .43f, .89f, 52),
        ("1f33b", .62f, .886f, 48), ("1f3e0", .72f, .884f, 96), ("1f332", .84f, .884f, 96), ("1f333", .88f, .872f, 84),
    ];

    /// <summary>What stands along each bend, so that one sees under the quilt what comes next: streets, breakfast, the coast, and the last snow.</summary>
    static readonly string[][] Signs = [[], ["1f3da-fe0f", "1f344", "1f3e0"], ["1f35e", "1fad6", "1f373"], ["1f334", "26f1-fe0f", "1f41a"], ["1f341", "2603-fe0f", "1f514"]];

    /// <summary>Where a level stands.</summary>
    /// <param name="index">From 0.</param>
    public static SKPoint StopOf(int index, SKSize page)
    {
        var (bend, place) = Math.DivRem(index, LevelsOnABend);
        float down = DownAt(bend), half = HalfAt(down) - .05f;
        // Places 0 to 7 give shares from -1 to about .87, and odd bends flip the sign. So level 7
        // ends on the right, and level 8 begins the next bend on the right as well, which lets the
        // way turn there instead of crossing the hill.
        float share = 2f * place / (LevelsOnABend - .5f) - 1, sway = MathF.Sin(place * 1.9f + bend) * .007f; // nobody stands right above another
        return new((.5f + (bend % 2 == 0 ? share : -share) * half) * page.Width, (YAt(down) + sway) * page.Height);
    }

    /// <summary>Between a level and the next one.</summary>
    public static SKPoint BesideStop(int index, SKSize page)
    {
        var (from, to) = (StopOf(index, page), StopOf(index + 1, page));
        return new((from.X + to.X) / 2, (from.Y + to.Y) / 2 - 28);
    }

    /// <summary>It is night as long as the hill sleeps, and each level brings the morning a little nearer.</summary>
    public static void PaintSky(SKCanvas canvas, SKRect place)
    {
        // The cast comes before the division, as whole numbers would give 0 until the last win.
        // The day's colours are laid over the night's with this share as their strength.
        float won = (float)LevelDataManager.GetNumLevelsWon() / Math.Max(1, LevelDataManager.MaxLevelIndex);
        canvas.Box(place, 0, Tints.Rgb(0x8E7CCB), Tints.Rgb(0xFFE9C9));
        canvas.Box(place, 0, Tints.Rgb(0x7FD0F2, won), Tints.Rgb(0xFFF3C9, won));
        canvas.Box(place with { Top = place.Height * Shore - 70 }, 0, Tints.Rgb(0x9BE4E4), Tints.Rgb(0x3F9FCE));
    }

    /// <param name="awake">How many levels are awake. With all of them, so is the hill.</param>
    public static void Paint(SKCanvas canvas, SKRect place, int awake, bool isUp)
    {
        float shore = place.Height * Shore;
        canvas.Box(Boxes.Around(place.MidX, shore - 5, place.Width * HalfWidth * 2 + 92, 78), 39, Tints.Rgb(0xFFEBC2), Tints.Rgb(0xE9C58A));
        // Recorded once because it is used twice: drawn here as it is, and handed to PaintAsleep
        // together with the quilt.
        using var land = Record(place);
        canvas.DrawPicture(land);
        if (!isUp)
        {
            using var quilt = QuiltOver(awake, place);
            LevelHill.PaintAsleep(canvas, land, quilt);
        }
        PaintFace(canvas, place, isUp);
        PaintCap(canvas, place);
    }

    /// <summary>
    /// With 4 bends they lie at .85, .71, .57 and .43, the first one lowest. A single bend stays at
    /// .85, as the divisor never falls to 0.
    /// </summary>
    static float DownAt(int bend) => float.Lerp(LowestBend, HighestBend, (float)bend / Math.Max(1, Bends - 1));

    static float YAt(float down) => float.Lerp(Top, Shore, down);

    /// <summary>Half of its width there, as a part of the screen's.</summary>
    static float HalfAt(float down) => HalfWidth * MathF.Sqrt(1 - MathF.Pow(1 - Math.Clamp(down, 0, 1), 2.3f));

    /// <summary>
    /// Reckons from the width and height of the place alone, so the place has to begin at (0, 0).
    /// The caller disposes of the picture.
    /// </summary>
    static SKPicture Record(SKRect place)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(place);
        using var builder = new SKPathBuilder();
        const int Steps = 60;
        // Runs from the left foot over the crown to the right foot: down is 1 at both ends and 0
        // in the middle, where the steps are finest because the outline bends most. Closing the
        // path draws the shore line.
        for (int i = -Steps; i <= Steps; i++)
        {
            float down = 1 - MathF.Cos(i * MathF.PI / 2 / Steps); // the head is round
            var point = new SKPoint((.5f + MathF.Sign(i) * HalfAt(down)) * place.Width, YAt(down) * place.Height);
            if (i == -Steps) builder.MoveTo(point);
            else builder.LineTo(point);
        }
        builder.Close();
        using var hill = builder.Detach();
        using var green = Paints.Slope(new(0, place.Height * Top), new(0, place.Height * Shore), Tints.Rgb(0xC9F089), Tints.Rgb(0x8FD05A), Tints.Rgb(0x5DA93A));
        canvas.DrawPath(hill, green);
        canvas.Save();
        // The meadow's tiles spread beyond the outline, so they are cut off at it. The clip is
        // lifted again before the way and the pictures are painted.
        canvas.ClipPath(hill, antialias: true);
        PaintMeadow(canvas, place.Size);
        canvas.Restore();
        PaintWay(canvas, place.Size);
        foreach (var (picture, x, y, size) in Scenery)
            canvas.Picture(picture, SKRect.Create(x * place.Width - size / 2, y * place.Height - size, size, size), 5);
        // Odd bends put signs after places 2, 4 and 6, even ones after 1, 3 and 5, so both
        // neighbours of a sign are on its own bend. Bend 5 comes round to the empty row, and bend
        // 6 looks like bend 1.
        for (int bend = 1; bend < Bends; bend++)
            for (int i = 0; i < Signs[bend % Signs.Length].Length; i++) PaintSign(canvas, place.Size, Signs[bend % Signs.Length][i], bend, 1 + i * 2 + bend % 2);
        return recorder.EndRecording();
    }

    /// <summary>Mown around the way, in squares like those of a board. Under the quilt they are its patches.</summary>
    static void PaintMeadow(SKCanvas canvas, SKSize page)
    {
        const float PixelsPerUnit = 96;

        SKColor[] shades = [White.WithAlpha(34), White.WithAlpha(18), Tints.Rgb(0x2F7A1E, .10f)];
        // The grid counts in units with Y upwards, the canvas in pixels with Y downwards. CornerOf
        // undoes both, so the two must change together. The fixed seed lays the same patches at
        // each painting.
        var stops = Enumerable.Range(0, Bends * LevelsOnABend).Select(i => StopOf(i, page)).Select(static stop => new Vector2(stop.X, -stop.Y) / PixelsPerUnit);
        foreach (var tile in WorldMapAutoFillTiles.LoadTiles(stops, shades.Length, new(7)))
        {
            using var paint = Paints.Fill(shades[tile.prefabIndex - 1]);
            using var builder = new SKPathBuilder();
            builder.MoveTo(CornerOf(0, 0));
            builder.LineTo(CornerOf(1, 0));
            builder.LineTo(CornerOf(1, 1));
            builder.LineTo(CornerOf(0, 1));
            builder.Close();
            using var square = builder.Detach();
            canvas.DrawPath(square, paint);

            SKPoint CornerOf(int x, int y)
            {
                var corner = WorldMapAutoFillTiles.MapGridToWorld(new(tile.xIndex + x, tile.yIndex + y)) * PixelsPerUnit;
                return new(corner.X, -corner.Y);
            }
        }
    }

    /// <param name="after">It stands between this level of the bend and the next.</param>
    static void PaintSign(SKCanvas canvas, SKSize page, string picture, int bend, int after)
    {
        const float Size = 52;
        var place = BesideStop(bend * LevelsOnABend + after, page);
        canvas.Picture(picture, Boxes.Around(place.X, place.Y, Size, Size), 4);
    }

    static void PaintWay(SKCanvas canvas, SKSize page)
    {
        using var builder = new SKPathBuilder();
        var last = StopOf(0, page);
        builder.MoveTo(last);
        for (int i = 1; i < Bends * LevelsOnABend; i++)
        {
            var stop = StopOf(i, page);
            bool isTurn = i % LevelsOnABend == 0;
            // Within a bend both handles lie halfway between the stops, so the way passes each
            // stop level and without a kink. At a turn both reach 90 pixels outwards, which makes
            // a loop at the hill's side.
            float bow = isTurn ? MathF.Sign(stop.X - page.Width / 2) * 90 : (stop.X - last.X) / 2;
            builder.CubicTo(new(last.X + bow, last.Y), new(isTurn ? stop.X + bow : stop.X - bow, stop.Y), stop);
            last = stop;
        }
        using var way = builder.Detach();
        // From wide to narrow, as each stroke covers the middle of the one before and leaves its
        // rim to be seen.
        foreach (var (color, width, drop) in new[] { (Tints.Rgb(0x5AA23A), 42f, 4f), (Tints.Rgb(0xE9C58A), 38f, 0f), (Tints.Rgb(0xFFEBC2), 30f, -1f) })
        {
            using var paint = Paints.Line(color, width);
            canvas.Save();
            canvas.Translate(0, drop);
            canvas.DrawPath(way, paint);
            canvas.Restore();
        }
    }

    /// <summary>From the chin down to the first level that sleeps.</summary>
    static SKPath QuiltOver(int awake, SKRect place)
    {
        int bend = Math.Min(awake / LevelsOnABend, Bends - 1);
        float step = (LowestBend - HighestBend) / Math.Max(1, Bends - 1);
        // The hem lies half a bend above the one reached, so that this bend is wholly bare. With 4
        // bends and 10 awake, that is bend 1 at .71, and the hem is at .64.
        float hem = YAt(DownAt(bend) - step / 2) * place.Height, chin = YAt(Chin) * place.Height;
        using var builder = new SKPathBuilder();
        builder.MoveTo(place.Left - 40, chin - 40);
        for (float x = place.Left - 40; x <= place.Right + 40; x += 20)
            builder.LineTo(x, chin + 34 * MathF.Cos((x - place.MidX) / place.Width * MathF.Tau) - 8 * MathF.Sin(x / 60));
        for (float x = place.Right + 40; x >= place.Left - 40; x -= 20) builder.LineTo(x, hem + 12 * MathF.Sin(x / 80));
        builder.Close();
        return builder.Detach();
    }

    static void PaintCap(SKCanvas canvas, SKRect place)
    {
        canvas.Save();
        canvas.Translate(place.MidX, place.Height * (Top + .01f));
        // Scaled after the shift, which is therefore still in pixels; the cap is then drawn in
        // units of .16 of the height.
        canvas.Scale(place.Height * .16f);
        NightcapPainter.Paint(new(canvas));
        canvas.Restore();
    }

    static void PaintFace(SKCanvas canvas, SKRect place, bool isUp)
    {
        float size = place.Height * .1f, y = YAt(.2f) * place.Height;
        using var line = Paints.Line(Tints.Rgb(0x3E6B2C), size * .09f);
        using var eye = Paints.Fill(Tints.Rgb(0x3E6B2C));
        foreach (int side in new[] { -1, 1 })
        {
            if (isUp) canvas.DrawCircle(place.MidX + side * size * 1.1f, y, size * .16f, eye);
            else Curve(place.MidX + side * size * 1.1f, y, size * .34f, size * .42f);
            var cheek = Boxes.Around(place.MidX + side * size * 1.75f, y + size * .42f, size * .62f, size * .4f);
            canvas.Box(cheek, size * .2f, Tints.Rgb(0xFF8F98).WithAlpha(150));
        }
        Curve(place.MidX, y + size * .5f, size * .26f, size * .28f);

        // The middle point lies below both ends, so the line sags: it serves for the shut eyes and
        // for the smile.
        void Curve(float x, float top, float half, float depth)
        {
            using var curve = Brush.Curve(new(x - half, top), new(x, top + depth), new(x + half, top));
            canvas.DrawPath(curve, line);
        }
    }
}
