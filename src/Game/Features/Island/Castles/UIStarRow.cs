namespace Corvalis.Brambleton;

/// <summary>The five stars of a castle. The one that it grows towards is larger; at a feast, the one that it has just got.</summary>
public sealed class UIStarRow(float size, bool isFeast = false) : Widget
{
    const int Count = 5;

    /// <summary>Whole stars, and how far the next one is.</summary>
    public float Filled
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <param name="filled">From the left, from 0 to 1.</param>
    /// <param name="empty">The colour of the rest.</param>
    internal static void PaintStar(SKCanvas canvas, SKRect star, float filled, uint empty)
    {
        using var rest = SKColorFilter.CreateBlendMode(Tints.Rgb(empty), SKBlendMode.SrcIn);
        canvas.Picture("2b50", star, 2, rest);
        using var clip = canvas.ClipTo(star with { Right = star.Left + star.Width * Math.Clamp(filled, 0, 1) }, 0);
        canvas.Picture("2b50", star);
    }

    protected override object PaintKey => (typeof(UIStarRow), isFeast, Filled);

    protected override Vector2 Measure(float room) => new(size * (Count + .3f), size * 1.3f);

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        float left = place.Left;
        for (int i = 0; i < Count; i++)
        {
            float width = i == (int)Filled - (isFeast ? 1 : 0) ? size * 1.3f : size;
            PaintStar(canvas, SKRect.Create(left, place.MidY - width / 2, width, width).Inset(4), Filled - i, isFeast ? 0x6A5590u : 0xCDB489u);
            left += width;
        }
    }
}
