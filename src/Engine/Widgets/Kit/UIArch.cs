namespace Corvalis.Brambleton.Engine;

/// <summary>A large name on an arc, in golden letters with a thick violet edge.</summary>
public sealed class UIArch(string name, float size) : Widget
{
    const float Rise = .77f; // how much lower the ends stand than the middle, by the letters' size
    const float Lean = 18; // degrees from the first letter to the last

    /// <summary>Each layer covers the one before. The first is the foot that the letters stand on.</summary>
    static readonly (float Drop, SKColor Color, bool IsEdge)[] Layers =
    [
        (.08f, Tints.Rgb(0x4F2A93), true), (0, Tints.Rgb(0x7A4AC4), true), (.023f, Tints.Rgb(0xE79A2E), false), (0, Tints.Rgb(0xFFEDB5), false),
    ];

    readonly ShapedText[] _letters = [.. name.Select(letter => ShapedText.Of($"{letter}", size, isHeavy: true))];

    float NameWidth => _letters.Sum(static letter => letter.Width);

    protected override Vector2 Measure(float room) => new(NameWidth + size * .4f, size * 1.5f);

    protected internal override void Paint(SKCanvas canvas, SKRect place)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = size * .19f };
        foreach (var (drop, color, isEdge) in Layers)
        {
            (paint.Color, paint.Style) = (color, isEdge ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill);
            Paint(canvas, new(place.MidX, place.Top + size * (.62f + drop)), paint);
        }
    }

    void Paint(SKCanvas canvas, SKPoint top, SKPaint paint)
    {
        float width = NameWidth, x = -width / 2;
        foreach (var letter in _letters)
        {
            float turn = (x + letter.Width / 2) / width;
            canvas.Save();
            canvas.Translate(top.X + x + letter.Width / 2, top.Y + turn * turn * Rise * size);
            canvas.RotateDegrees(turn * Lean);
            letter.Draw(canvas, -letter.Width / 2, 0, paint);
            canvas.Restore();
            x += letter.Width;
        }
    }
}
