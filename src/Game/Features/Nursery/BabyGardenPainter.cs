/*
 * Paints the scenery of a garden: stepping stones, an apple tree, toys, a washing line and the
 * washing on it. Each public method paints one picture around its own origin, with y growing
 * downward, so what stands up has negative y. Later strokes cover earlier ones, so shades come
 * first and lights last. BabyHomeScene puts PaintPoles and PaintWashing in the same place, with
 * the washing as a picture of its own so that it can move while the poles stand still.
 */
using static Corvalis.Brambleton.Brush;
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>What stands and lies around the little one's home.</summary>
static class BabyGardenPainter
{
    static readonly (float X, float Y, float Size)[] Stones =
        [(0, 0, .17f), (.16f, .2f, .14f), (.06f, .4f, .16f), (-.16f, .56f, .15f), (-.2f, .79f, .17f), (-.02f, .98f, .15f), (.22f, 1.14f, .17f)];

    /// <summary>
    /// The biggest ball comes last and covers the middle, where the six others meet.
    /// </summary>
    static readonly (float X, float Y, float Size)[] Crown =
        [(-.36f, -.86f, .34f), (.38f, -.84f, .33f), (.02f, -.72f, .34f), (-.24f, -1.24f, .36f), (.26f, -1.22f, .35f), (0, -1.5f, .3f), (.02f, -1.04f, .4f)];

    static readonly SKPoint[] Apples = [new(-.4f, -.74f), new(.1f, -.78f), new(.5f, -.94f), new(-.28f, -1.2f), new(.2f, -1.3f), new(-.02f, -1.06f)];

    /// <summary>From the door to the shore.</summary>
    public static void PaintPath(Brush brush)
    {
        foreach (var (x, y, size) in Stones)
        {
            // Slightly wider than the stone and lower by .03, so a dark rim shows below. For size
            // .17 the shadow ends .115 below the middle and the stone .082.
            brush.Oval(x + .01f, y + .03f, size * 1.05f, size * .5f, Fill(Rgb(0x2F4A1E, .4f), .015f));
            brush.Ball(x, y, size, size * .48f, (0xF6F0EA, 0xD3C8CB, 0xA79AAB));
        }
    }

    public static void PaintTree(Brush brush)
    {
        brush.Shade(.06f, .5f, .11f);
        brush.Oval(.015f, .02f, .13f, .035f, Bark());
        // The flat top at -.7 stays hidden: the crown's ball at (.02, -.72) has a radius of .34,
        // reaches down to -.38 and is painted later.
        brush.Draw(Shape(isClosed: true, new(-.115f, .02f), new(-.06f, -.7f), new(.08f, -.7f), new(.145f, .02f)), Bark());
        foreach (var (x, y, size) in Crown) brush.Ball(x, y, size, size, SoftShapes.Leaves);
        foreach (var apple in Apples)
        {
            brush.Ball(apple.X, apple.Y, .07f, .07f, (0xFFA08E, 0xE8505B, 0xB53350));
            brush.Oval(apple.X - .02f, apple.Y - .025f, .018f, .014f, Fill(Rgb(0xFFFFFF, .8f)));
        }
    }

    /// <summary>A ball, and what was a tower before breakfast.</summary>
    public static void PaintToys(Brush brush)
    {
        brush.Shade(.05f, .5f, .1f);
        PaintBlock(brush, -.3f, 0, 0xFF9C8F);
        PaintBlock(brush, -.03f, .05f, 0x8FD6EA);
        // Rests on the two others, so it comes after them. Blocks are .21 high, which puts their
        // tops at -.21 and -.16, and this one's foot at -.2 bridges the gap between them.
        PaintBlock(brush, -.18f, -.2f, 0xFFD96B);
        brush.Ball(.33f, -.08f, .15f, .15f, (0xF3EEFF, 0xB5A2F0, 0x7461C4));
        brush.Draw(Curve(new(.2f, -.13f), new(.33f, .02f), new(.47f, -.11f)), Line(Rgb(0xFFF3B0), .045f));
    }

    /// <summary>Two poles and the line between them, along a row of cells.</summary>
    public static void PaintPoles(Brush brush)
    {
        PaintPole(brush, 0, 0);
        PaintPole(brush, 1.2f, -.26f);
        // Both ends hang .82 above the foot of their pole: the right one at -.26 - .82 = -1.08.
        brush.Draw(Curve(new(0, -.82f), new(.6f, -.86f), new(1.2f, -1.08f)), Line(Rgb(0xFFFAF0), .02f));
    }

    /// <summary>Around the left end of the line.</summary>
    public static void PaintWashing(Brush brush)
    {
        // The line climbs to the right, so y falls from piece to piece. If the line in PaintPoles
        // changes, these places have to follow.
        PaintSock(brush, .2f, -.02f);
        PaintSock(brush, .37f, -.04f);
        PaintShirt(brush, .65f, -.08f);
        PaintBib(brush, .98f, -.17f);
    }

    static SKPaint Bark() => Slope(new(-.1f, 0), new(.13f, 0), Rgb(0xC98E62), Rgb(0x9A6545), Rgb(0x6F4636));

    static void PaintBlock(Brush brush, float x, float y, uint color)
    {
        // Half an edge. (x, y) is the middle of the lower edge, so a block stands on its y.
        const float Half = .105f;

        SKPoint from = new(x - Half, y - 2 * Half), to = new(x + Half, y);
        var side = Slope(from, to, Rgb(color, 1.15f, 1.15f, 1.15f), Rgb(color));
        // The corners go around the square; in another order the outline would cross itself.
        brush.Patch(Rgb(color, .8f, .76f, .8f), .05f, side, from, new(to.X, from.Y), to, new(from.X, to.Y));
        brush.Oval(x, y - Half, .055f, .055f, Fill(Rgb(0xFFFFFF, .85f)));
    }

    static void PaintPole(Brush brush, float x, float y)
    {
        brush.Oval(x + .03f, y + .01f, .13f, .035f, Fill(Rgb(0x2F4A1E, .4f), .02f));
        brush.Stroke(Rgb(0x9A6545), .075f, new(x, y), new(x, y - .86f));
        brush.Stroke(Rgb(0xD79E70), .035f, new(x - .012f, y), new(x - .012f, y - .85f));
    }

    static void PaintSock(Brush brush, float x, float y)
    {
        // The dark stroke is wider than the pink one over it, and what sticks out becomes the
        // outline.
        brush.Stroke(Rgb(0xC4718F), .1f, new(x, y + .04f), new(x, y + .17f), new(x + .06f, y + .19f));
        brush.Stroke(Rgb(0xFF9FBB), .085f, new(x, y + .04f), new(x, y + .165f), new(x + .055f, y + .18f));
        brush.Stroke(SKColors.White, .035f, new(x - .035f, y + .03f), new(x + .035f, y + .03f));
    }

    static void PaintShirt(Brush brush, float x, float y)
    {
        // The corners run clockwise from the left shoulder, which lies .06 lower than the right
        // one, as the line climbs.
        brush.Patch(Rgb(0x5CA7C4), .045f, Slope(new(x - .2f, y), new(x + .2f, y + .3f), Rgb(0xB4ECF5), Rgb(0x74C6E0)),
            new(x - .2f, y + .05f), new(x + .2f, y - .01f), new(x + .24f, y + .1f), new(x + .13f, y + .13f),
            new(x + .13f, y + .31f), new(x - .13f, y + .34f), new(x - .13f, y + .17f), new(x - .24f, y + .16f));
        foreach (float down in new[] { .2f, .27f }) brush.Stroke(SKColors.White, .025f, new(x - .12f, y + down + .01f), new(x + .12f, y + down - .02f));
    }

    static void PaintBib(Brush brush, float x, float y)
    {
        brush.Oval(x, y + .15f, .12f, .14f, Fill(Rgb(0xDDA53C)));
        brush.Ball(x - .005f, y + .14f, .108f, .126f, (0xFFF0A8, 0xFFE07E, 0xFFCB52));
        brush.Oval(x, y + .05f, .055f, .05f, Fill(Rgb(0x8BCB5A)));
    }
}
