/*
 * Shows an image in its own proportions with round corners, and takes up no room and is switched
 * off while there is none.
 */
namespace Corvalis.Brambleton;

/// <summary>A picture that came from elsewhere: as large as there is room for, with round corners.</summary>
public sealed class UIPhoto(float width, float height) : Widget
{
    const float Radius = 28;

    public SKImage? Picture
    {
        get;
        set
        {
            field = value;
            SceneObject.Active = value is not null;
            Resize();
        }
    }

    protected override object PaintKey => (typeof(UIPhoto), Picture);

    protected override Vector2 Measure(float room)
    {
        if (Picture is not { } picture) return default;
        // The tightest limit wins, and a small image is enlarged up to it: for 400 by 300 with
        // ample room, 800 by 400 gives min(.5, .75) = .5, so 400 by 200.
        float scale = MathF.Min(MathF.Min(room, width) / picture.Width, height / picture.Height);
        return new(picture.Width * scale, picture.Height * scale);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (Picture is null) return;
        using var frame = new SKRoundRect(place, Radius);
        canvas.Save();
        canvas.ClipRoundRect(frame, antialias: true);
        canvas.DrawImage(Picture, place, new SKSamplingOptions(SKCubicResampler.Mitchell));
        canvas.Restore();
    }
}
