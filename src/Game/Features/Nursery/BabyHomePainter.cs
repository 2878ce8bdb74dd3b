/*
 * Paints an egg-shaped house and, as a second picture, the closed shutters with a sign on the
 * door. Both use the same origin at the foot of the house, with y growing downward, so they fit
 * when BabyHomeScene puts them in one place. PaintHouse works from back to front: stovepipe,
 * shell, window, door, bushes, blossoms. The small helpers build paths with SKPathBuilder and hand
 * them to the brush. What has to line up across the two pictures hangs on WindowX and WindowY, but
 * the sign's place is written out by hand.
 */
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>Where the little one lives: an egg that wears a nightcap. Both pictures are painted around the foot of the house.</summary>
static class BabyHomePainter
{
    /// <summary>
    /// Middle of the window. Glass, frame, flower box and shutters are placed from here and move
    /// together.
    /// </summary>
    const float WindowX = -.42f, WindowY = -.92f;
    const float DoorX = .36f;

    /// <summary>
    /// May reach over the wall, since PaintShell clips them: the last one goes out to -1.02, the
    /// shell to -.98.
    /// </summary>
    static readonly (float X, float Y, float Size, uint Color)[] Spots =
    [
        (-.78f, -1.2f, .13f, 0xF6B9A8), (.66f, -1.28f, .15f, 0xC9B8F5), (-.62f, -.35f, .12f, 0xBFE3C8), (.84f, -.7f, .12f, 0xF6B9A8),
        (.03f, -1.32f, .09f, 0xBFE3C8), (-.1f, -.3f, .08f, 0xC9B8F5), (-.92f, -.7f, .1f, 0xC9B8F5),
    ];

    static readonly (float X, float Y, uint Petals)[] Blossoms =
        [(-1, -.14f, 0xFFFFFF), (-.8f, -.3f, 0xFFB3CF), (-.62f, -.07f, 0xFFFFFF), (.84f, -.2f, 0xFFE066), (1, -.07f, 0xFFB3CF)];

    static (uint, uint, uint) Red => (0xFFA595, 0xEB6B6B, 0xC24C5C);

    public static void PaintHouse(Brush brush)
    {
        brush.Shade(.1f, 1.3f, .24f);
        // Comes before the shell, which hides where the pipe begins: at y = -1.18 the wall reaches
        // out to about .93, and the pipe starts at .8.
        PaintStovepipe(brush);
        PaintShell(brush);
        PaintWindow(brush);
        PaintDoor(brush);
        PaintBush(brush, -.86f, .02f, .3f);
        PaintBush(brush, -.6f, .07f, .2f);
        PaintBush(brush, .9f, .03f, .25f);
        foreach (var (x, y, petals) in Blossoms) PaintBlossom(brush, x, y, .045f, petals);
    }

    /// <summary>What is closed, and what hangs on the door, as long as everybody in there sleeps.</summary>
    public static void PaintShutters(Brush brush)
    {
        brush.Oval(WindowX, WindowY + .01f, .25f, .26f, Fill(Rgb(0x8E4A3A, .6f), .012f));
        // Covers the glass with its radius of .2, but leaves the rim of the frame, .27 by .28, in
        // view.
        brush.Ball(WindowX, WindowY, .235f, .245f, Red);
        brush.Stroke(Rgb(0x8F2F45, .7f), .018f, new(WindowX, WindowY - .24f), new(WindowX, WindowY + .22f));
        PaintMoon(brush, WindowX - .11f, WindowY);
        PaintMoon(brush, WindowX + .11f, WindowY);

        // The string's highest point, (.53, -.3), is the middle of the doorknob in PaintDoor. Move
        // both together.
        brush.Stroke(Rgb(0xFFF3DE), .018f, new(.45f, -.2f), new(.53f, -.3f), new(.61f, -.2f));
        brush.Patch(Rgb(0x7B66CC), .05f, Fill(Rgb(0x9C88EA)), new(.42f, -.19f), new(.64f, -.19f), new(.64f, -.03f), new(.42f, -.03f));
        PaintMoon(brush, .53f, -.11f);
    }

    static void PaintShell(Brush brush)
    {
        SKColor[] colors = [Rgb(0xFFFDF7), Rgb(0xFDEED8), Rgb(0xF0D2B0), Rgb(0xC99C82)];
        using var shell = Shell();
        using var body = Fill(SKColors.White);
        // Lit from the upper left. Colors and stops go in pairs, so both arrays need the same
        // length.
        body.Shader = SKShader.CreateRadialGradient(new(-.36f, -1.25f), 1.85f, colors, [0, .35f, .72f, 1], SKShaderTileMode.Clamp);
        // The clip has to end with Restore, or the bushes and blossoms painted later would be cut
        // off at the wall.
        brush.Canvas.Save();
        brush.Canvas.DrawPath(shell, body);
        brush.Canvas.ClipPath(shell, SKClipOperation.Intersect, antialias: true);
        foreach (var (x, y, size, color) in Spots) brush.Oval(x, y, size, size * 1.12f, Fill(Rgb(color, .75f), .012f));
        // Reaches from -.12 to .36, but the clip ends at the shell's foot, .07. What remains is a
        // shade along the bottom.
        brush.Oval(0, .12f, .95f, .24f, Fill(Rgb(0x7B5A3A, .4f), .08f));
        brush.Canvas.Restore();
    }

    /// <summary>
    /// Four curves, with the right half mirrored on the left. The handles at the widest place,
    /// (.98, -.82), are upright, so the curves meet there without a kink. Detach makes the path
    /// independent of the builder; the caller disposes it.
    /// </summary>
    static SKPath Shell()
    {
        using var shell = new SKPathBuilder();
        shell.MoveTo(0, -2.1f);
        shell.CubicTo(.56f, -2.1f, .98f, -1.4f, .98f, -.82f);
        shell.CubicTo(.98f, -.24f, .58f, .07f, 0, .07f);
        shell.CubicTo(-.58f, .07f, -.98f, -.24f, -.98f, -.82f);
        shell.CubicTo(-.98f, -1.4f, -.56f, -2.1f, 0, -2.1f);
        shell.Close();
        return shell.Detach();
    }

    /// <summary>Comes out of the wall, for the roof is a cap.</summary>
    static void PaintStovepipe(Brush brush)
    {
        SKPoint[] bends = [new(.8f, -1.18f), new(1.16f, -1.18f), new(1.16f, -1.62f)];
        // The same bends twice, .2 and then .14 wide, leave a dark rim of .03 on either side.
        brush.Stroke(Rgb(0x8F6F8E), .2f, bends);
        brush.Stroke(Rgb(0xB995AE), .14f, bends);
        brush.Stroke(Rgb(0xE4CBDA), .04f, new(.8f, -1.215f), new(1.12f, -1.215f), new(1.12f, -1.62f));
        var hat = Slope(new(1, 0), new(1.34f, 0), Rgb(0xF7A98C), Rgb(0xD97F66));
        brush.Patch(Rgb(0xD97F66), .05f, hat, new(.98f, -1.72f), new(1.16f, -1.86f), new(1.34f, -1.72f));
    }

    static void PaintDoor(Brush brush)
    {
        brush.Oval(DoorX, .1f, .4f, .09f, Slope(new(0, .02f), new(0, .2f), Rgb(0xEEE6DF), Rgb(0xA99BA4)));
        // Frame and leaf are the same arch in two sizes, so .33 - .26 = .07 of the frame shows at
        // the sides.
        brush.Draw(Arch(DoorX, .33f, .91f), Slope(new(.05f, -.9f), new(.68f, 0), Rgb(0xFFF3DE), Rgb(0xD9AE83)));
        brush.Draw(Arch(DoorX, .26f, .82f), Slope(new(.1f, -.8f), new(.6f, 0), Rgb(0xFF9C8F), Rgb(0xEB6B6B), Rgb(0xC24C5C)));
        foreach (float side in new[] { -.09f, .09f }) brush.Stroke(Rgb(0xA93C50, .5f), .014f, new(DoorX + side, -.72f), new(DoorX + side, .02f));
        PaintHeart(brush, DoorX, -.52f, .085f);
        brush.Ball(.53f, -.3f, .035f, .035f, (0xFFF0B8, 0xF5C65A, 0xD9932E));
    }

    static SKPath Arch(float x, float half, float height)
    {
        const float Foot = .05f;

        // A curve with both handles at one height goes three quarters of the way to them, so they
        // have to lie above the wanted height. For half .26 and height .82, shoulder is -.56 and
        // top -.906, and the arch peaks at .25 * -.56 + .75 * -.906 = -.819.
        float shoulder = half - height, top = -height - half * .33f;
        using var arch = new SKPathBuilder();
        arch.MoveTo(x - half, Foot);
        arch.LineTo(x - half, shoulder);
        arch.CubicTo(x - half, top, x + half, top, x + half, shoulder);
        arch.LineTo(x + half, Foot);
        arch.Close();
        return arch.Detach();
    }

    static void PaintHeart(Brush brush, float x, float y, float size)
    {
        using var heart = new SKPathBuilder();
        // From the tip below, up the left side to the notch, then down the right side with the
        // same numbers mirrored.
        heart.MoveTo(x, y + size);
        heart.CubicTo(x - size * 1.9f, y - size * .3f, x - size * .8f, y - size * 1.5f, x, y - size * .45f);
        heart.CubicTo(x + size * .8f, y - size * 1.5f, x + size * 1.9f, y - size * .3f, x, y + size);
        brush.Draw(heart.Detach(), Slope(new(0, y - size), new(0, y + size), Rgb(0xFFF3B0), Rgb(0xFFC860)));
    }

    static void PaintMoon(Brush brush, float x, float y)
    {
        const float Size = .055f;

        float right = x + Size * .35f;
        using var moon = new SKPathBuilder();
        moon.MoveTo(right, y - Size);
        // The outer edge bulges left to x - .89 * Size, and the way back only to x - .21 * Size.
        // The sickle is what lies between.
        moon.CubicTo(x - Size * 1.3f, y - Size * .9f, x - Size * 1.3f, y + Size * .9f, right, y + Size);
        moon.CubicTo(x - Size * .4f, y + Size * .4f, x - Size * .4f, y - Size * .4f, right, y - Size);
        brush.Draw(moon.Detach(), Fill(Rgb(0xFFF0A8)));
    }

    /// <summary>Somebody has left the light on.</summary>
    static void PaintWindow(Brush brush)
    {
        const float Glass = .2f;

        brush.Ball(WindowX, WindowY, .27f, .28f, (0xFFF3DE, 0xEBCFA8, 0xD0A478));
        brush.Oval(WindowX, WindowY, Glass, Glass, Slope(new(0, WindowY - Glass), new(0, WindowY + Glass), Rgb(0xFFF2AE), Rgb(0xFFC25A)));
        brush.Stroke(Rgb(0xF3D9B4), .035f, new(WindowX, WindowY - Glass), new(WindowX, WindowY + Glass));
        brush.Stroke(Rgb(0xF3D9B4), .035f, new(WindowX - Glass, WindowY), new(WindowX + Glass, WindowY));
        brush.Stroke(Rgb(0xC77F4E), .1f, new(WindowX - .25f, WindowY + .36f), new(WindowX + .25f, WindowY + .36f));
        // Flowers at -.2, -.067, .066 and .199 from the middle, pink and yellow in turn. Without
        // the u both colors would be int, and the choice between them wouldn't convert to uint.
        for (int i = 0; i < 4; i++) PaintBlossom(brush, WindowX - .2f + i * .133f, WindowY + .29f, .055f, i % 2 == 0 ? 0xFF8FB8u : 0xFFE27Au);
    }

    static void PaintBush(Brush brush, float x, float y, float size)
    {
        brush.Oval(x, y, size * 1.2f, size * .2f, Fill(Rgb(0x2F4A1E, .35f), .03f));
        // Shares of the bush's size, with up counted from the foot. The middle ball comes last and
        // closes the gap between the others. At size .3 the top one reaches .3 * (.7 + .66) = .408
        // high.
        foreach (var (right, up, radius) in new[] { (-.5f, .38f, .55f), (.5f, .36f, .52f), (0f, .7f, .66f), (0f, .35f, .62f) })
            brush.Ball(x + right * size, y - up * size, radius * size, radius * size, SoftShapes.Leaves);
    }

    static void PaintBlossom(Brush brush, float x, float y, float size, uint petals)
    {
        for (int petal = 0; petal < 5; petal++)
        {
            // Petal 0 points straight up, and the others follow in steps of 72 degrees.
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
            brush.Oval(x + sin * size * .62f, y - cos * size * .62f, size * .55f, size * .55f, Fill(Rgb(petals)));
        }
        brush.Oval(x, y, size * .4f, size * .4f, Fill(Rgb(0xF6A93B)));
    }
}
