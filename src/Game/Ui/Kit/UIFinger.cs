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

    /// <summary>Taps on the lower part of something, so that it stays in sight; on the upper one where there is no room below.</summary>
    /// <param name="middle">In pixels of the screen, as the rest.</param>
    /// <param name="reach">From there to the fingertip.</param>
    /// <param name="lift">How far the finger is away from it right now.</param>
    public void Tap(Vector2 middle, float reach, float lift)
    {
        bool isAbove = middle.Y + reach + HandSize > Screen.Height;
        var tip = middle + new Vector2(0, isAbove ? -reach - lift : reach + lift);
        Point(tip, tip, isAbove);
    }

    /// <summary>The fingertip has come from one place to another, both in pixels of the screen.</summary>
    public void Point(Vector2 start, Vector2 tip, bool isAbove = false)
    {
        (start, tip) = (FromMiddle(start), FromMiddle(tip));
        _hand.SceneObject.LocalPosition = new(tip + (isAbove ? -Grip : Grip), 0);
        _hand.SceneObject.Rotation = isAbove ? 180 : 0;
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
