/*
 * Draws the baby together with its clothes, in units of its own size around the point where it
 * sits. Paint sets the order from back to front: cloak, body, shirt, stockings, bow, then the head
 * with glasses and hat. The other methods each draw one piece and rely on that order to be covered
 * or to cover. Those that move or clip the canvas save and restore it, so that the next piece
 * starts from the same place.
 */
using static Corvalis.Brambleton.Brush;
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>The little one in its clothes. They are pyjamas, mostly.</summary>
static class BabyClothesPainter
{
    /// <summary>
    /// How far above the seat the head's own origin lies; y grows downwards, hence the minus where
    /// it is used.
    /// </summary>
    const float Neck = .42f;

    static (uint, uint, uint) Wool => (0xB9E6FF, 0x6FB9EA, 0x3F7FB8);

    static (uint, uint, uint) Red => (0xFFA08E, 0xE5564A, 0xA8332C);

    /// <summary>Around the point on which it sits.</summary>
    public static void Paint(Brush brush, IReadOnlyCollection<ClothesTypeID> worn)
    {
        // The cloak hangs behind the body and so goes first. Its bow is drawn later, over the
        // shirt.
        if (worn.Contains(ClothesTypeID.Cloak)) PaintCloak(brush);
        BabyPainter.PaintBody(brush);
        if (worn.Contains(ClothesTypeID.Shirt)) PaintShirt(brush);
        if (worn.Contains(ClothesTypeID.Stockings)) PaintStockings(brush);
        if (worn.Contains(ClothesTypeID.Cloak)) PaintBow(brush);
        // From here to Restore, coordinates are those of the head, which is why glasses and hat
        // must stay inside.
        brush.Canvas.Save();
        brush.Canvas.Translate(0, -Neck);
        BabyPainter.PaintHead(brush);
        if (worn.Contains(ClothesTypeID.Glasses)) PaintGlasses(brush);
        if (worn.Contains(ClothesTypeID.Hat)) PaintHat(brush);
        brush.Canvas.Restore();
    }

    static void PaintShirt(Brush brush)
    {
        const float Hem = -.19f;

        // The clip would cut off everything drawn later if it weren't undone by the last Restore.
        brush.Canvas.Save();
        using (var all = new SKPathBuilder())
        {
            // The box ends straight at the hem; the oval reaches .03 lower in the middle and
            // rounds the edge.
            all.AddRect(new(-.5f, -.8f, .5f, Hem));
            all.AddOval(new(-.24f, Hem - .05f, .24f, Hem + .03f));
            using var cut = all.Detach();
            brush.Canvas.ClipPath(cut, SKClipOperation.Intersect, antialias: true);
        }
        brush.Ball(0, -.32f, .262f, .28f, Wool);
        // Gives four stripes, at -.46, -.375, -.29 and -.205; the next, at -.12, would lie below
        // the hem.
        for (float y = -.46f; y < Hem; y += .085f)
            brush.Draw(Curve(new(-.28f, y), new(0, y + .06f), new(.28f, y)), Line(Rgb(0xFFFFFF, .75f), .024f));
        foreach (int side in new[] { -1, 1 })
        {
            brush.Canvas.Save();
            // Each sleeve turns about its own shoulder, by -25 degrees on one side and 25 on the
            // other, so the two mirror each other.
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
            brush.Ball(side * .17f, -.03f, .1f, .085f, Red);
            brush.Draw(Curve(new(side * .17f - .085f, -.05f), new(side * .17f, -.02f), new(side * .17f + .085f, -.05f)), Line(Rgb(0xFFF3DC), .02f));
            brush.Draw(Curve(new(side * .17f - .08f, 0), new(side * .17f, .03f), new(side * .17f + .08f, 0)), Line(Rgb(0xFFF3DC), .02f));
        }
    }

    static void PaintCloak(Brush brush)
    {
        using var cloak = new SKPathBuilder();
        cloak.MoveTo(-.16f, -.56f);
        cloak.CubicTo(-.4f, -.4f, -.44f, -.15f, -.46f, .02f);
        cloak.CubicTo(-.2f, .08f, .2f, .08f, .46f, .02f);
        cloak.CubicTo(.44f, -.15f, .4f, -.4f, .16f, -.56f);
        cloak.Close();
        brush.Draw(cloak.Detach(), Slope(new(-.4f, -.5f), new(.4f, 0), Rgb(0xFFA08E), Rgb(0xE5564A), Rgb(0xA8332C)));
    }

    /// <summary>What holds the cloak.</summary>
    static void PaintBow(Brush brush)
    {
        foreach (int side in new[] { -1, 1 }) brush.Ball(side * .075f, -.44f, .075f, .05f, Red);
        brush.Ball(0, -.44f, .035f, .038f, (0xFFE07A, 0xFFB42E, 0xD0800F));
    }

    static void PaintGlasses(Brush brush)
    {
        foreach (int side in new[] { -1, 1 })
        {
            // The pale glass is filled first, so that the rim is drawn over its edge.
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
        // Moved before it is scaled, so the offset is in the head's units and not in those of the
        // nightcap.
        brush.Canvas.Translate(.02f, -.5f);
        brush.Canvas.Scale(Size);
        NightcapPainter.Paint(brush);
        brush.Canvas.Restore();
    }
}
