using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A hand that shows what to do, with a trail of light behind it. It fills the screen, but stops no tap.</summary>
public sealed class UIFinger : Widget
{
    const float HandSize = 140;
    const float TrailLength = 200, TrailWidth = 26;

    /// <summary>From the fingertip to the middle of the hand.</summary>
    static readonly Vector2 Grip = new(HandSize * .1f, -HandSize * .42f);

    readonly Drawing _trail = new(TrailLength, TrailWidth, PaintTrail);
    readonly Drawing _hand = new(HandSize, HandSize, static (canvas, place) =>
    {
        canvas.RotateDegrees(-14, place.MidX, place.MidY);
        canvas.Picture("1f446", place.Inset(8), 8);
    });

    public UIFinger()
    {
        Hold(_trail);
        Hold(_hand);
    }

    /// <summary>The fingertip has come from one place to another, both in pixels of the screen.</summary>
    public void Point(Vector2 start, Vector2 tip)
    {
        (start, tip) = (FromMiddle(start), FromMiddle(tip));
        _hand.SceneObject.LocalPosition = new(tip + Grip, 0);
        var way = tip - start;
        var trail = _trail.SceneObject;
        trail.LocalPosition = new(start + way / 2, 0);
        trail.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        trail.Scale = new(way.Length() / TrailLength, 1);
        _trail.Alpha = way.Length() > TrailWidth ? 1 : 0; // a tap leaves none
    }

    protected override Vector2 Measure(float room) => new(Screen.Width, Screen.Height);

    protected override void Arrange(Vector2 size)
    {
        PutAround(_trail, size.X / 2, size.Y / 2);
        PutAround(_hand, size.X / 2, size.Y / 2);
    }

    static Vector2 FromMiddle(Vector2 place) => (place - Screen.Middle) * new Vector2(1, -1);

    /// <summary>Brightest at the fingertip.</summary>
    static void PaintTrail(SKCanvas canvas, SKRect place)
    {
        using var light = Paints.Slope(new(place.Left, 0), new(place.Right, 0), White.WithAlpha(0), Tints.Rgb(0xFFF3B8).WithAlpha(230));
        canvas.DrawRoundRect(place, place.Height / 2, place.Height / 2, light);
    }
}
