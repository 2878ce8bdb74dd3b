using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Points from the edge of the screen to a gift that lies outside the view. A tap brings the view there.</summary>
public sealed class Homeland_GiftHint : Widget
{
    const float PebbleSize = 88, ArrowSize = 34, ArrowDistance = 64;
    const float FadeStep = .1f; // each frame

    /// <summary>Pixels that it keeps from the middle at most: the HUD needs the edges.</summary>
    static readonly Vector2 Farthest = new(690, 300);

    readonly Func<bool> _hasGift;
    readonly UIButton _pebble;
    readonly Drawing mHint = new(ArrowSize, ArrowSize, static (canvas, place) => canvas.Sign(Sign.Next, place.Inset(6), Yellow));

    Vector2? mBindPos;

    /// <param name="hasGift">Asked while the gift is out of sight.</param>
    public Homeland_GiftHint(string picture, Func<bool> hasGift)
    {
        _hasGift = hasGift;
        _pebble = Hold(Round(Paper, Icon(picture, PebbleSize * .7f, 4), Click_MoveToPos, PebbleSize));
        Hold(mHint);
        Alpha = 0;
    }

    /// <summary>Whether there is something to fetch, out of sight.</summary>
    public bool isActivate { get; private set; }

    /// <summary>The gift tells where it stands. Whether there is something in it is asked anew all the time.</summary>
    public void BindObject(Vector2 place) => mBindPos = place;

    protected override void OnUpdate()
    {
        var way = mBindPos is { } gift && Game.InAHomeArea && Game.GameState == GameStateID.InLevel && CameraManager.Exists
            ? CameraManager.Instance.Camera.ToScreen(gift) - Engine.Screen.Middle
            : default;
        var stop = Vector2.Clamp(way, -Farthest, Farthest);
        isActivate = stop != way && _hasGift();
        Alpha += isActivate ? FadeStep : -FadeStep;
        if (!isActivate) return;

        SceneObject.LocalPosition = new(stop.X, -stop.Y, 0);
        var (sin, cos) = MathF.SinCos(MathF.Atan2(stop.Y - way.Y, way.X - stop.X));
        mHint.SceneObject.LocalPosition = new Vector3(cos, sin, 0) * ArrowDistance;
        mHint.SceneObject.Rotation = MathF.Atan2(sin, cos) * 180 / MathF.PI;
    }

    protected override Vector2 Measure(float room) => new(PebbleSize);

    protected override void Arrange(Vector2 size)
    {
        PutAround(_pebble, size.X / 2, size.Y / 2);
        PutAround(mHint, size.X / 2 + ArrowDistance, size.Y / 2);
    }

    void Click_MoveToPos()
    {
        if (mBindPos is { } gift) CameraManager.Instance.SwoopTo(gift);
    }
}
