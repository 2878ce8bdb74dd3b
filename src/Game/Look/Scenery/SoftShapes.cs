using static Corvalis.Brambleton.Brush;
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>Shapes that scenery is made of: soft, and lit from the upper left.</summary>
static class SoftShapes
{
    /// <summary>A leaf green that goes from light to shade.</summary>
    public static (uint Light, uint Full, uint Dark) Leaves => (0xAEE072, 0x69B74D, 0x3E8846);

    public static void Ball(this Brush brush, float x, float y, float width, float height, (uint Light, uint Full, uint Dark) color)
    {
        SKPoint from = new(x - width * .8f, y - height), to = new(x + width * .55f, y + height);
        brush.Oval(x, y, width, height, Slope(from, to, Rgb(color.Light), Rgb(color.Full), Rgb(color.Dark)));
    }

    /// <summary>Wool, or a bit of cloud.</summary>
    public static void Fluff(this Brush brush, float x, float y, float size)
    {
        SKColor[] colors = [SKColors.White, Rgb(0xF4EFFF), Rgb(0xC6B8E9)];
        using var fluff = Fill(SKColors.White);
        fluff.Shader = SKShader.CreateRadialGradient(new(x - size * .3f, y - size * .4f), size * 1.5f, colors, SKShaderTileMode.Clamp);
        brush.Canvas.DrawCircle(x, y, size, fluff);
    }

    /// <summary>A shape with round corners and an edge.</summary>
    public static void Patch(this Brush brush, SKColor edge, float width, SKPaint fill, params SKPoint[] points)
    {
        brush.Draw(Shape(isClosed: true, points), Line(edge, width));
        brush.Draw(Shape(isClosed: true, points), fill);
    }

    public static void Stroke(this Brush brush, SKColor color, float width, params SKPoint[] points) =>
        brush.Draw(Shape(isClosed: false, points), Line(color, width));

    /// <summary>What lies below something that stands on grass.</summary>
    public static void Shade(this Brush brush, float x, float width, float height) =>
        brush.Oval(x, .01f, width, height, Fill(Rgb(0x2F4A1E, .42f), height * .35f));

    /// <summary>The lower half of an egg that somebody has left, with its spots.</summary>
    /// <param name="half">Of its width.</param>
    public static void Eggshell(this Brush brush, float half, float height)
    {
        const int Teeth = 8;

        using var shell = new SKPathBuilder();
        shell.MoveTo(-half, -height);
        for (int i = 1; i <= Teeth; i++) shell.LineTo(half * (2f * i / Teeth - 1), -height * (i % 2 == 1 ? .66f : 1.04f));
        shell.CubicTo(half * .95f, -height * .2f, half * .55f, height * .14f, 0, height * .14f);
        shell.CubicTo(-half * .55f, height * .14f, -half * .95f, -height * .2f, -half, -height);
        shell.Close();
        brush.Draw(shell.Detach(), Slope(new(-half, -height), new(half, 0), Rgb(0xFFFBF3), Rgb(0xF7E1C6), Rgb(0xD2A88C)));
        foreach (var (x, y, color) in new[] { (-.45f, .36f, 0xF6B9A8u), (.16f, .2f, 0xC9B8F5u), (.6f, .5f, 0xBFE3C8u) })
            brush.Oval(half * x, -height * y, half * .11f, half * .1f, Fill(Rgb(color)));
    }
}
