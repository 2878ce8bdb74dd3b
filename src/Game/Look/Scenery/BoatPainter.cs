using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>Half an eggshell that went to sea. Its foot is its waterline.</summary>
static class BoatPainter
{
    public static void PaintSailor(Brush brush)
    {
        PaintWake(brush);
        brush.Stroke(Rgb(0xB27A52), .045f, new(.02f, -.2f), new(.02f, -.98f));
        var white = Slope(new(.05f, -.9f), new(.45f, -.4f), Rgb(0xFFFFFF), Rgb(0xFFC7CF));
        var red = Slope(new(-.3f, -.8f), new(0, -.4f), Rgb(0xFF9C8F), Rgb(0xE76A72));
        brush.Draw(Brush.Shape(isClosed: true, new(.05f, -.94f), new(.46f, -.42f), new(.05f, -.36f)), white);
        brush.Draw(Brush.Shape(isClosed: true, new(-.02f, -.86f), new(-.3f, -.4f), new(-.02f, -.36f)), red);
        brush.Eggshell(.45f, .28f);
    }

    /// <param name="sign">Printed on its sail, so that nobody takes it for a thing to fetch.</param>
    public static void PaintFlagship(Brush brush, string sign)
    {
        PaintWake(brush);
        brush.Stroke(Rgb(0xB27A52), .045f, new(0, -.2f), new(0, -1.06f));
        var cloth = Slope(new(-.3f, -1), new(.35f, -.35f), Rgb(0xFFFFFF), Rgb(0xF3DCE6));
        brush.Draw(Brush.Shape(isClosed: true, new(-.36f, -1), new(.36f, -1), new(.42f, -.66f), new(.36f, -.34f), new(-.36f, -.34f), new(-.3f, -.66f)), cloth);
        using var print = SKColorFilter.CreateBlendMode(Rgb(0xFFFFFF, .35f), SKBlendMode.SrcATop);
        brush.Canvas.Picture(sign, new(-.2f, -.92f, .32f, -.4f), filter: print);
        brush.Eggshell(.45f, .28f);
    }

    /// <param name="cargo">A picture that looks out of it.</param>
    /// <param name="filter">Changes the cargo's colours.</param>
    public static void PaintCarrier(Brush brush, string cargo, SKColorFilter? filter = null)
    {
        PaintWake(brush);
        brush.Canvas.Picture(cargo, new(-.36f, -.82f, .36f, -.1f), filter: filter);
        brush.Eggshell(.45f, .28f);
    }

    static void PaintWake(Brush brush)
    {
        brush.Oval(0, .03f, .52f, .13f, Fill(Rgb(0xFFFFFF, .75f), .02f));
        brush.Oval(0, 0, .43f, .1f, Fill(Rgb(0x2B84AE, .5f), .02f));
    }
}
