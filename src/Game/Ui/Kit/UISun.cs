/*
 * Holds one round drawing, sized like the widget itself, and turns only that drawing a little with
 * each update.
 */
namespace Corvalis.Brambleton;

/// <summary>A golden ground whose rays turn slowly behind a thing that is worth it.</summary>
public sealed class UISun : Widget
{
    const float DegreesASecond = 12;

    readonly float _size;
    readonly Widget _rays;

    public UISun(float size)
    {
        _size = size;
        _rays = Hold(new Drawing(size, size, Paint));
    }

    /// <summary>
    /// Scaled by the time of the frame, so the speed doesn't hang on the frame rate: 12 degrees a
    /// second make a full turn in 30 seconds.
    /// </summary>
    protected override void OnUpdate() => _rays.SceneObject.Rotation -= DegreesASecond * Clock.FrameTime;

    protected override Vector2 Measure(float room) => new(_size);

    protected override void Arrange(Vector2 size) => Put(_rays, SKRect.Create(size.X, size.Y));

    static new void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.Box(place, place.Width / 2, Tints.Rgb(0xFFF0B0), Tints.Rgb(0xFFE38F));
        canvas.Rays(place, place.Width / 2, Tokens.White.WithAlpha(230));
    }
}
