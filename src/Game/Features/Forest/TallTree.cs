/*
 * Paints the parts of the tree, each method straight onto the canvas it is given and without
 * keeping anything between calls. TreeOutlook lays the horizon, heaven, stars, clouds, trunk and
 * leaves behind one another and tints most of them, while TreeLanding puts the planks, door and
 * sign together. Sizes and positions are partly fixed units and partly shares of the place, and
 * several of the fixed ones depend on each other.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the forest is: one tree with fifty floors. Each is a landing before the trunk, whose door leads up.</summary>
static class TallTree
{
    public static readonly Vector2 Landing = new(1180, 620), Door = new(246, 456);

    /// <summary>Where the suitcases stand on the landing.</summary>
    public const float Floor = 540;

    const float HalfTrunk = 270;

    /// <summary>They take turns, so that those of the cottages are all green.</summary>
    static readonly (uint Top, uint Low)[] DoorTones = [(0x86C46A, 0x4F9150), (0x7FC0E8, 0x4484B8), (0xF2A07B, 0xC2603F), (0xB99AE6, 0x7D5BB5), (0xF0C75E, 0xC08F2C)];

    /// <summary>From a corner of the screen; the other side has the same.</summary>
    static readonly (float X, float Y, float Size, bool IsBelow)[] Leaves =
    [
        (60, 30, 330, false), (330, -50, 290, false), (620, -90, 260, false), (-30, 330, 250, false), (-40, 0, 330, true), (240, 70, 280, true),
    ];

    /// <summary>By parts of the screen.</summary>
    static readonly (float X, float Y, float Size)[] Clouds = [(.17f, .52f, 230), (.82f, .43f, 270), (.74f, .89f, 300), (.25f, .91f, 260)];

    /// <summary>How many kinds of doors there are.</summary>
    public static int Doors => DoorTones.Length;

    /// <summary>
    /// White because TreeOutlook's tint brings the colour.
    /// </summary>
    public static void PaintHorizon(SKCanvas canvas, SKRect place) => canvas.DrawColor(White);

    /// <summary>
    /// Fades from white to nothing, so that the horizon, which is laid behind it, shows through.
    /// </summary>
    public static void PaintHeaven(SKCanvas canvas, SKRect place) => canvas.Box(place, 0, White, White.WithAlpha(0));

    public static void PaintStars(SKCanvas canvas, SKRect place)
    {
        const int Count = 90;

        // The fixed seed puts the stars in the same places at each painting. Four numbers are
        // drawn for a star, in the order opacity, x, y and radius; one draw more or less would
        // move all the stars after it.
        var random = new Random(50);
        using var light = new SKPaint { IsAntialias = true };
        for (int i = 0; i < Count; i++)
        {
            light.Color = Tints.Rgb(0xFFF3C8, .4f + random.NextSingle() * .6f);
            canvas.DrawCircle(place.Width * random.NextSingle(), place.Height * random.NextSingle() * .8f, 2 + random.NextSingle() * 4, light);
        }
        // Being in the stars' layer, it fades in with them. It hangs at .27 of the width, where
        // TreeOutlook also pins the sun.
        canvas.Picture("1f31b", Boxes.Around(place.Width * .27f, place.Height * .2f, 200, 200));
    }

    public static void PaintClouds(SKCanvas canvas, SKRect place)
    {
        foreach (var (x, y, size) in Clouds) canvas.Picture("2601-fe0f", Boxes.Around(place.Width * x, place.Height * y, size, size));
    }

    public static void PaintTrunk(SKCanvas canvas, SKRect place)
    {
        // The trunk is 540 units wide on any screen; only its height follows the place.
        var trunk = new SKRect(place.MidX - HalfTrunk, place.Top, place.MidX + HalfTrunk, place.Bottom);
        using var bark = Paints.Slope(new(trunk.Left, 0), new(trunk.Right, 0), Tints.Rgb(0xC99A72), Tints.Rgb(0xB07E58), Tints.Rgb(0x8B5E44));
        canvas.DrawRect(trunk, bark);
        // The grain: x goes from 40 to 474 units past the left edge in steps of 62, which makes
        // eight lines, each slightly bent.
        for (float x = trunk.Left + 40; x < trunk.Right - 20; x += 62)
            canvas.Line(Tints.Rgb(0x7C5039).WithAlpha(46), 7, new(x, place.Top), new(x + 12, place.MidY), new(x - 4, place.Bottom));
    }

    /// <summary>White; each season gives them its colour.</summary>
    public static void PaintLeaves(SKCanvas canvas, SKRect place)
    {
        foreach (var (x, y, size, isBelow) in Leaves)
        {
            // For the lower tufts y counts from the bottom edge, so 70 puts the middle of one 70
            // units below it.
            float height = isBelow ? place.Bottom + y : y;
            PaintLeaves(canvas, x, height, size);
            PaintLeaves(canvas, place.Right - x, height, size);
        }
    }

    public static void PaintLanding(SKCanvas canvas, SKRect place)
    {
        // Floor counts from the top of the canvas, so the planks reach from 420 to 586. Their dark
        // underside lies 34 lower and ends at 620, which is just the height of Landing; a thicker
        // one needs a higher Landing.
        var planks = new SKRect(place.Left, Floor - 120, place.Right, Floor + 46);
        canvas.Shadow(planks, 70, 22, 100);
        canvas.Box(planks with { Top = planks.Top + 34, Bottom = planks.Bottom + 34 }, 70, Tints.Rgb(0xA36B41), Tints.Rgb(0x7E4F30));
        canvas.Box(planks, 70, Tints.Rgb(0xF2CE98), Tints.Rgb(0xDDAA6C));
        for (float y = planks.Top + 42; y < planks.Bottom - 20; y += 42)
            canvas.Line(Tints.Rgb(0xB98450).WithAlpha(120), 4, new(planks.Left + 40, y), new(planks.Right - 40, y));
    }

    public static void PaintDoor(SKCanvas canvas, SKRect place, int floor, bool isLit)
    {
        // Floor 7 takes tone 2, and floor 10 tone 0. TreeLanding builds its paint key from the
        // same remainder, so both must change together.
        var (top, low) = DoorTones[floor % Doors];
        var door = place.Inset(18);
        // The radius 123 is half of the door's width of 246, and 105 is half of what the inset
        // leaves, so both ends are fully round. Another width in Door needs other radii.
        canvas.Box(place, 123, Tints.Rgb(0xF3CF94), Tints.Rgb(0xA8703F));
        canvas.Box(door, 105, Tints.Rgb(top), Tints.Rgb(low));
        var window = Boxes.Around(door.MidX, door.Top + 100, 92, 92);
        // The rays come before the window, which then covers their middle.
        if (isLit) canvas.Rays(window.Grown(150), 196, Tints.Rgb(0xFFF3C2));
        canvas.Box(window, 46, isLit ? Tints.Rgb(0xFFF8D8) : White.WithAlpha(140), isLit ? Tints.Rgb(0xFFD978) : White.WithAlpha(80));
        canvas.Box(Boxes.Around(door.Right - 36, door.MidY + 60, 24, 24), 12, Honey, HoneyLow);
    }

    /// <summary>An arrow of wood that points up, with a long shaft: a short one looks like a house.</summary>
    public static void PaintSign(SKCanvas canvas, SKRect place)
    {
        const float Head = 66, Barb = 30;

        // The dark copy goes first and 8 units lower, so that only its lower edge shows under the
        // light one.
        Paint(Tints.Rgb(0x7E4F30), 8);
        Paint(Tints.Rgb(0xF2CE98), 0);

        void Paint(SKColor color, float drop)
        {
            float top = place.Top + drop, neck = top + Head, low = place.Bottom + drop, left = place.Left + Barb, right = place.Right - Barb;
            // Goes round the arrow from its tip. In a place of 136 by 204 the shaft is 76 wide and
            // 138 long.
            canvas.Polygon(color, new(place.MidX, top), new(place.Right, neck), new(right, neck), new(right, low), new(left, low), new(left, neck), new(place.Left, neck));
        }
    }

    static void PaintLeaves(SKCanvas canvas, float x, float y, float size)
    {
        (float X, float Y, float Size)[] tufts = [(-.38f, .1f, .72f), (.4f, .06f, .7f), (0, .3f, .8f), (0, 0, 1)];
        // Offsets and widths are shares of the size: at 330, the first tuft sits about 125 to the
        // left and is 238 across. The full-sized one in the middle comes last and lies over the
        // others.
        foreach (var (dx, dy, part) in tufts)
        {
            float across = size * part;
            canvas.Box(Boxes.Around(x + dx * size, y + dy * size + 12, across, across), across / 2, Tints.Rgb(0x93A890), Tints.Rgb(0x6F8A72));
            canvas.Box(Boxes.Around(x + dx * size, y + dy * size, across, across), across / 2, White, Tints.Rgb(0xB4C8B0));
        }
    }
}
