/*
 * Paints the cub as two separate pictures: PaintBody has its origin at the seat, PaintHead at the
 * neck, so whoever uses them has to set the head upon the body. Later shapes cover earlier ones,
 * so the order of the calls is the depth. Limbs, ears, cheeks and eyes come from loops over side
 * -1 and 1, which mirror x about the middle.
 */
using static Corvalis.Brambleton.Brush;
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>The little one: a cub that still sits in half of its egg.</summary>
static class BabyPainter
{
    const uint Cream = 0xFFF1DC, Ink = 0x4A2A35;

    static (uint, uint, uint) Fur => (0xFFDDB4, 0xE3A978, 0xB9784F);

    /// <summary>Around the point on which it sits.</summary>
    public static void PaintBody(Brush brush)
    {
        brush.Shade(.03f, .36f, .08f);
        brush.Ball(0, -.32f, .25f, .27f, Fur);
        brush.Oval(0, -.28f, .15f, .18f, Fill(Rgb(Cream, .9f), .01f));
        // The shell comes after the belly and before the arms and feet, so it hides the lower body
        // while the limbs lie over its rim.
        brush.Eggshell(.3f, .2f);
        foreach (int side in new[] { -1, 1 })
        {
            // Side turns the angle as well as the place: -1 gives x -.25 and -25 degrees, 1 gives
            // .25 and 25.
            PaintArm(brush, side * .25f, -.3f, side * 25);
            brush.Ball(side * .17f, -.03f, .095f, .08f, Fur);
            brush.Oval(side * .17f, -.025f, .05f, .042f, Fill(Rgb(0xFFC3B0)));
        }
    }

    /// <summary>Around the neck.</summary>
    public static void PaintHead(Brush brush)
    {
        // The ears come before the head, which covers them where they overlap.
        foreach (int side in new[] { -1, 1 })
        {
            brush.Ball(side * .25f, -.5f, .105f, .105f, Fur);
            brush.Oval(side * .245f, -.49f, .058f, .06f, Fill(Rgb(0xFFB9A6)));
        }
        brush.Ball(0, -.27f, .345f, .3f, Fur);
        PaintFace(brush);
        brush.Blade(0, -.55f, -.02f, -.64f, -.09f, -.66f, Rgb(0xB9784F), .035f);
        brush.Blade(0, -.55f, .03f, -.66f, .07f, -.69f, Rgb(0xE3A978), .035f);
    }

    static void PaintFace(Brush brush)
    {
        brush.Oval(0, -.17f, .145f, .11f, Fill(Rgb(Cream)));
        foreach (int side in new[] { -1, 1 })
        {
            brush.Oval(side * .245f, -.16f, .06f, .04f, Fill(Rgb(0xFF7F8E, .5f), .01f));
            brush.Oval(side * .15f, -.275f, .043f, .058f, Fill(Rgb(Ink)));
            // The shift is added after the mirroring, so both glints sit to the right of their
            // eye's middle: at -.136 and .164, not at ±.136.
            brush.Oval(side * .15f + .014f, -.298f, .016f, .018f, Fill(SKColors.White));
        }
        brush.Oval(0, -.215f, .042f, .028f, Fill(Rgb(Ink)));
        brush.Draw(Curve(new(-.05f, -.15f), new(0, -.105f), new(.05f, -.15f)), Line(Rgb(Ink), .018f));
    }

    static void PaintArm(Brush brush, float x, float y, float turn)
    {
        brush.Canvas.Save();
        // Turns about the arm's own middle, so it stays at x, y. Without Restore the feet drawn
        // next would be turned too.
        brush.Canvas.RotateDegrees(turn, x, y);
        brush.Ball(x, y, .07f, .115f, Fur);
        brush.Canvas.Restore();
    }
}
