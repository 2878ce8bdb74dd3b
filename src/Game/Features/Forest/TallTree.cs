using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the forest is: one tree with fifty floors. Each is a landing before the trunk, whose door leads up.</summary>
static class TallTree
{
    /// <summary>The landing with its door, and where the suitcases stand on it.</summary>
    public static readonly Vector2 Landing = new(1180, 620);

    public const float Floor = 540;

    const float DoorWidth = 210, HalfTrunk = 270;

    /// <summary>From a corner of the screen; the other side has the same.</summary>
    static readonly (float X, float Y, float Size, bool IsBelow)[] Leaves =
    [
        (60, 30, 330, false), (330, -50, 290, false), (620, -90, 260, false), (-30, 330, 250, false), (-40, 0, 330, true), (240, 70, 280, true),
    ];

    /// <summary>By parts of the screen.</summary>
    static readonly (float X, float Y, float Size)[] Clouds = [(.17f, .52f, 230), (.82f, .43f, 270), (.74f, .89f, 300), (.25f, .91f, 260)];

    public static void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.Box(place, 0, Tints.Rgb(0x8FCDEB), Tints.Rgb(0xE9DCF6));
        foreach (var (x, y, size) in Clouds) canvas.Picture("2601-fe0f", Boxes.Around(place.Width * x, place.Height * y, size, size));
        PaintTrunk(canvas, place);
        foreach (var (x, y, size, isBelow) in Leaves)
        {
            float height = isBelow ? place.Bottom + y : y;
            PaintLeaves(canvas, x, height, size);
            PaintLeaves(canvas, place.Right - x, height, size);
        }
    }

    /// <param name="isCottage">Whether a light is on: nobody loses anything here.</param>
    public static void PaintLanding(SKCanvas canvas, SKRect place, bool isCottage)
    {
        var door = new SKRect(place.MidX - DoorWidth / 2, 60, place.MidX + DoorWidth / 2, Floor - 60);
        canvas.Box(door.Grown(18), 123, Tints.Rgb(0xF3CF94), Tints.Rgb(0xA8703F));
        canvas.Box(door, 105, Tints.Rgb(0x86C46A), Tints.Rgb(0x4F9150));
        var window = Boxes.Around(door.MidX, door.Top + 100, 92, 92);
        if (isCottage) canvas.Rays(window.Grown(150), 196, Tints.Rgb(0xFFF3C2));
        canvas.Box(window, 46, Tints.Rgb(isCottage ? 0xFFF8D8u : 0xBFD9A8u), Tints.Rgb(isCottage ? 0xFFD978u : 0x8DB98Cu));
        canvas.Box(Boxes.Around(door.Right - 36, door.MidY + 60, 24, 24), 12, Honey, HoneyLow);

        var planks = new SKRect(place.Left, Floor - 120, place.Right, Floor + 46);
        canvas.Shadow(planks, 70, 22, 100);
        canvas.Box(planks with { Top = planks.Top + 34, Bottom = planks.Bottom + 34 }, 70, Tints.Rgb(0xA36B41), Tints.Rgb(0x7E4F30));
        canvas.Box(planks, 70, Tints.Rgb(0xF2CE98), Tints.Rgb(0xDDAA6C));
        for (float y = planks.Top + 42; y < planks.Bottom - 20; y += 42)
            canvas.Line(Tints.Rgb(0xB98450).WithAlpha(120), 4, new(planks.Left + 40, y), new(planks.Right - 40, y));
    }

    static void PaintTrunk(SKCanvas canvas, SKRect place)
    {
        var trunk = new SKRect(place.MidX - HalfTrunk, place.Top, place.MidX + HalfTrunk, place.Bottom);
        using var bark = Paints.Slope(new(trunk.Left, 0), new(trunk.Right, 0), Tints.Rgb(0xC99A72), Tints.Rgb(0xB07E58), Tints.Rgb(0x8B5E44));
        canvas.DrawRect(trunk, bark);
        for (float x = trunk.Left + 40; x < trunk.Right - 20; x += 62)
            canvas.Line(Tints.Rgb(0x7C5039).WithAlpha(46), 7, new(x, place.Top), new(x + 12, place.MidY), new(x - 4, place.Bottom));
    }

    static void PaintLeaves(SKCanvas canvas, float x, float y, float size)
    {
        (float X, float Y, float Size)[] tufts = [(-.38f, .1f, .72f), (.4f, .06f, .7f), (0, .3f, .8f), (0, 0, 1)];
        foreach (var (dx, dy, part) in tufts)
        {
            float across = size * part;
            canvas.Box(Boxes.Around(x + dx * size, y + dy * size + 12, across, across), across / 2, Tints.Rgb(0x58A35A), Tints.Rgb(0x3F8550));
            canvas.Box(Boxes.Around(x + dx * size, y + dy * size, across, across), across / 2, Tints.Rgb(0xA9DC7B), Tints.Rgb(0x63AE5B));
        }
    }
}
