/*
 * Paints the little one with whatever it wears, in layers from back to front. Paint goes through
 * Parts three times: for what hangs behind the body, for what lies on it, and, after moving up to
 * the neck, for what is on the head. Parts is the one table that links a name to its painter and
 * its layer. Coordinates start at the point on which it sits and y grows downwards, so most
 * heights are negative; those of head parts start at the neck.
 */
using static Corvalis.Brambleton.Brush;
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>The little one in its clothes. They are pyjamas, mostly.</summary>
static class BabyClothesPainter
{
    const float Neck = .42f;

    /// <summary>All that can be put on, from the back to the front. What is on the head moves with it.</summary>
    public static readonly (string Name, bool IsOnHead, float Forward, Action<Brush> Paint)[] Parts =
    [
        ("Cloak", false, -.004f, PaintCloak), ("Shirt", false, .001f, PaintShirt), ("Trousers", false, .002f, static brush => PaintTrousers(brush, (0x8FB8F5, 0x4F7FD0, 0x2F549C))),
        ("Shorts", false, .002f, static brush => PaintTrousers(brush, (0xFFE07A, 0xFFA63A, 0xC9701A))), ("Overalls", false, .002f, PaintOveralls),
        ("Stockings", false, .004f, PaintStockings), ("Bow", false, .005f, PaintBow),
        ("Glasses", true, .012f, PaintGlasses), ("Sunglasses", true, .012f, static brush => brush.Canvas.Picture("1f576-fe0f", new(-.3f, -.56f, .3f, .04f))),
        ("Nightcap", true, .014f, PaintHat), ("TopHat", true, .014f, static brush => brush.Canvas.Picture("1f3a9", new(-.25f, -.95f, .25f, -.45f))),
        ("SunHat", true, .014f, static brush => brush.Canvas.Picture("1f452", new(-.36f, -.93f, .36f, -.21f))),
        ("Crown", true, .014f, static brush => brush.Canvas.Picture("1f451", new(-.22f, -.87f, .22f, -.43f))),
    ];

    /// <summary>
    /// Runs from light to dark, the same order in which PaintTrousers takes its cloth apart.
    /// </summary>
    static (uint, uint, uint) Wool => (0xB9E6FF, 0x6FB9EA, 0x3F7FB8);

    static (uint, uint, uint) Red => (0xFFA08E, 0xE5564A, 0xA8332C);

    /// <summary>Around the point on which it sits.</summary>
    public static void Paint(Brush brush, IReadOnlyCollection<string> worn)
    {
        // The cloak has to come before the body, or it would hide it.
        PaintParts(isOnHead: false, isBehind: true);
        BabyPainter.PaintBody(brush);
        PaintParts(isOnHead: false, isBehind: false);
        brush.Canvas.Save();
        // Everything up to Restore is measured from the neck: glasses at -.275 end up at -.42 -
        // .275 = -.695 above the seat.
        brush.Canvas.Translate(0, -Neck);
        BabyPainter.PaintHead(brush);
        PaintParts(isOnHead: true, isBehind: false);
        brush.Canvas.Restore();

        void PaintParts(bool isOnHead, bool isBehind)
        {
            // The order of Parts decides what covers what, not the order of the worn names, and a
            // name that isn't in Parts paints nothing. Only the sign of Forward counts here. No
            // call asks for head parts behind, so one with a negative Forward wouldn't be seen.
            foreach (var part in Parts)
                if (part.IsOnHead == isOnHead && part.Forward < 0 == isBehind && worn.Contains(part.Name)) part.Paint(brush);
        }
    }

    /// <summary>It wears them over its shell. The feet look out below.</summary>
    static void PaintTrousers(Brush brush, (uint, uint, uint) cloth)
    {
        const float Half = .3f, Waist = -.15f, Foot = .03f;

        using (var seat = new SKPathBuilder())
        {
            seat.MoveTo(-Half, Waist);
            seat.LineTo(Half, Waist);
            // Runs down the right side to the middle of the lower edge; the next curve is its
            // mirror image back up to the waist.
            seat.CubicTo(Half * .95f, -.03f, Half * .55f, Foot, 0, Foot);
            seat.CubicTo(-Half * .55f, Foot, -Half * .95f, -.03f, -Half, Waist);
            seat.Close();
            var (light, full, dark) = cloth;
            brush.Draw(seat.Detach(), Slope(new(-Half, Waist), new(Half, 0), Rgb(light), Rgb(full), Rgb(dark)));
        }
        brush.Stroke(Rgb(0xFFF3DC), .022f, new(-.28f, Waist + .022f), new(.28f, Waist + .022f));
        brush.Stroke(Rgb(0xFFFFFF, .5f), .012f, new(0, Waist + .05f), new(0, Foot - .02f));
        // The cloth has just covered the feet, so they are painted again on top, one at each side
        // of the middle.
        foreach (int side in new[] { -1, 1 })
        {
            brush.Ball(side * .17f, -.03f, .095f, .08f, (0xFFDDB4, 0xE3A978, 0xB9784F));
            brush.Oval(side * .17f, -.025f, .05f, .042f, Fill(Rgb(0xFFC3B0)));
        }
    }

    static void PaintOveralls(Brush brush)
    {
        PaintTrousers(brush, (0x9FE0C6, 0x4FB08E, 0x2C7A60));
        // The bib ends at -.14, a little below the waist at -.15, so no gap shows between it and
        // the trousers.
        brush.Patch(Rgb(0x2C7A60), .02f, Fill(Rgb(0x63C2A0)), new(-.13f, -.3f), new(.13f, -.3f), new(.15f, -.14f), new(-.15f, -.14f));
        foreach (int side in new[] { -1, 1 })
        {
            // The straps lean outwards and end at -.5, above the neck at -.42, where the head is
            // painted over them later.
            brush.Stroke(Rgb(0x4FB08E), .04f, new(side * .11f, -.29f), new(side * .17f, -.5f));
            brush.Oval(side * .11f, -.28f, .018f, .018f, Fill(Rgb(0xFFE07A)));
        }
    }

    static void PaintShirt(Brush brush)
    {
        const float Hem = -.19f;

        brush.Canvas.Save();
        using (var all = new SKPathBuilder())
        {
            all.AddRect(new(-.5f, -.8f, .5f, Hem));
            // The oval hangs .03 below the straight edge, so the hem is round and reaches -.16 in
            // the middle.
            all.AddOval(new(-.24f, Hem - .05f, .24f, Hem + .03f));
            using var cut = all.Detach();
            // Holds until the last Restore of this method, so stripes and sleeves are cut by it
            // too.
            brush.Canvas.ClipPath(cut, SKClipOperation.Intersect, antialias: true);
        }
        brush.Ball(0, -.32f, .262f, .28f, Wool);
        // Gives four stripes, at -.46, -.375, -.29 and -.205; the next would be at -.12, below the
        // hem.
        for (float y = -.46f; y < Hem; y += .085f)
            brush.Draw(Curve(new(-.28f, y), new(0, y + .06f), new(.28f, y)), Line(Rgb(0xFFFFFF, .75f), .024f));
        foreach (int side in new[] { -1, 1 })
        {
            brush.Canvas.Save();
            // The side turns the sign of both the angle and the pivot, so the sleeves mirror each
            // other. Without the inner Save and Restore the second would inherit the turn of the
            // first.
            brush.Canvas.RotateDegrees(side * 25, side * .25f, -.3f);
            brush.Ball(side * .25f, -.34f, .08f, .095f, Wool);
            brush.Oval(side * .25f, -.262f, .07f, .022f, Fill(Rgb(0xFFFFFF, .85f)));
            brush.Canvas.Restore();
        }
        brush.Canvas.Restore();
    }

    static void PaintStockings(Brush brush)
    {
        foreach (int side in new[] { -1, 1 })
        {
            // Slightly larger than the feet in PaintTrousers, .1 by .085 against .095 by .08,
            // around the same middle, so it covers them. This needs the stockings to come after
            // the trousers in Parts.
            brush.Ball(side * .17f, -.03f, .1f, .085f, Red);
            brush.Draw(Curve(new(side * .17f - .085f, -.05f), new(side * .17f, -.02f), new(side * .17f + .085f, -.05f)), Line(Rgb(0xFFF3DC), .02f));
            brush.Draw(Curve(new(side * .17f - .08f, 0), new(side * .17f, .03f), new(side * .17f + .08f, 0)), Line(Rgb(0xFFF3DC), .02f));
        }
    }

    static void PaintCloak(Brush brush)
    {
        using var cloak = new SKPathBuilder();
        cloak.MoveTo(-.16f, -.56f);
        // Widens from .16 at the shoulders to .46 at the hem, so that it shows on both sides of
        // the body painted over it.
        cloak.CubicTo(-.4f, -.4f, -.44f, -.15f, -.46f, .02f);
        cloak.CubicTo(-.2f, .08f, .2f, .08f, .46f, .02f);
        cloak.CubicTo(.44f, -.15f, .4f, -.4f, .16f, -.56f);
        cloak.Close();
        brush.Draw(cloak.Detach(), Slope(new(-.4f, -.5f), new(.4f, 0), Rgb(0xFFA08E), Rgb(0xE5564A), Rgb(0xA8332C)));
    }

    /// <summary>What holds the cloak.</summary>
    static void PaintBow(Brush brush)
    {
        // Each loop is as wide as it is far from the middle, .075, so the two just touch at 0, and
        // the knot hides where they meet.
        foreach (int side in new[] { -1, 1 }) brush.Ball(side * .075f, -.44f, .075f, .05f, Red);
        brush.Ball(0, -.44f, .035f, .038f, (0xFFE07A, 0xFFB42E, 0xD0800F));
    }

    static void PaintGlasses(Brush brush)
    {
        foreach (int side in new[] { -1, 1 })
        {
            // Glass first, then the rim on the same oval. The lens runs from .15 - .092 = .058 to
            // .15 + .092 = .242, which is where the bridge and the side pieces start; all of these
            // change together.
            brush.Oval(side * .15f, -.275f, .092f, .092f, Fill(Rgb(0xDFF4FF, .4f)));
            brush.Oval(side * .15f, -.275f, .092f, .092f, Line(Rgb(0x5A3FA0), .024f));
            brush.Stroke(Rgb(0x5A3FA0), .02f, new(side * .242f, -.285f), new(side * .33f, -.31f));
        }
        brush.Draw(Curve(new(-.058f, -.29f), new(0, -.32f), new(.058f, -.29f)), Line(Rgb(0x5A3FA0), .022f));
    }

    static void PaintHat(Brush brush)
    {
        const float Size = .34f;

        brush.Canvas.Save();
        // Moved before it is scaled, so the offset is in the head's measure and not in that of the
        // cap. Restore keeps the scale away from the head parts that follow.
        brush.Canvas.Translate(.02f, -.5f);
        brush.Canvas.Scale(Size);
        NightcapPainter.Paint(brush);
        brush.Canvas.Restore();
    }
}
