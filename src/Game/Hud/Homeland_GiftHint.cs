using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Points from the edge of the screen to a gift that lies outside the view. A tap brings the view there.</summary>
public sealed class Homeland_GiftHint : Widget
{
    const float PebbleSize = 88, PinSize = 150;
    const float FadeStep = .1f; // each frame

    /// <summary>Pixels that it keeps from the edges of the screen: the HUD needs them.</summary>
    static readonly Vector2 Edge = new(340, 240);

    readonly Func<bool> _hasGift;
    readonly bool _isPost;
    readonly UIButton _pebble;
    readonly Drawing mHint = new(PinSize, PinSize, PaintPin);

    Vector2? mBindPos;

    /// <param name="hasGift">Asked while the gift is out of sight.</param>
    /// <param name="isPost">It is the player's own already, so he needn't have met such pointers before.</param>
    public Homeland_GiftHint(string picture, Func<bool> hasGift, bool isPost = false)
    {
        (_hasGift, _isPost) = (hasGift, isPost);
        Hold(mHint);
        _pebble = Hold(Round(Paper, Icon(picture, PebbleSize * .7f, 4), Click_MoveToPos, PebbleSize));
        Alpha = 0;
    }

    /// <summary>Whether there is something to fetch, out of sight.</summary>
    public bool isActivate { get; private set; }

    /// <summary>The gift tells where it stands. Whether there is something in it is asked anew all the time.</summary>
    public void BindObject(Vector2 place) => mBindPos = place;

    protected override void OnUpdate()
    {
        var way = mBindPos is { } gift && Game.IsAtHome && CameraManager.Exists
            ? CameraManager.Instance.Camera.ToScreen(gift) - Engine.Screen.Middle
            : default;
        isActivate = IsOutOfSight(way) && _hasGift() && (_isPost || Acquaintance.Meets(nameof(Homeland_GiftHint)));
        Alpha += isActivate ? FadeStep : -FadeStep;
        if (!isActivate) return;

        var limit = Engine.Screen.Middle - Edge;
        var stop = BesideThings(Vector2.Clamp(way, -limit, limit));
        SceneObject.LocalPosition = new(stop.X, -stop.Y, 0);
        mHint.SceneObject.Rotation = MathF.Atan2(stop.Y - way.Y, way.X - stop.X) * 180 / MathF.PI;
    }

    protected override Vector2 Measure(float room) => new(PebbleSize);

    protected override void Arrange(Vector2 size)
    {
        PutAround(_pebble, size.X / 2, size.Y / 2);
        PutAround(mHint, size.X / 2, size.Y / 2);
    }

    static bool IsOutOfSight(Vector2 way)
    {
        var middle = Engine.Screen.Middle;
        return MathF.Abs(way.X) > middle.X || MathF.Abs(way.Y) > middle.Y;
    }

    /// <summary>It steps towards the middle until nothing that the player may want lies under it. In a full garden it stays where it is.</summary>
    static Vector2 BesideThings(Vector2 stop)
    {
        const int MostSteps = 3;

        var step = new Vector2(0, stop.Y > 0 ? -PebbleSize : PebbleSize);
        for (int i = 0; i <= MostSteps; i++)
            if (!CoversThing(stop + step * i)) return stop + step * i;
        return stop;
    }

    /// <summary>Things are taller than their cells: one may reach up from the cell below.</summary>
    static bool CoversThing(Vector2 place)
    {
        const float Reach = PebbleSize / 2;
        return HasThing(place) || HasThing(place + new Vector2(-Reach, Reach)) || HasThing(place + new Vector2(Reach, Reach));
    }

    static bool HasThing(Vector2 place) =>
        Board.Instance.GetCell(CameraManager.Instance.Camera.ToWorld(place + Engine.Screen.Middle)) is { Fogged: false, Occupant: var thing } && thing;

    /// <summary>A golden ring that runs out into a point at the right.</summary>
    static void PaintPin(SKCanvas canvas, SKRect place)
    {
        const float Radius = PebbleSize / 2 + 7, Tip = Radius * 1.42f;

        SKPoint[] beak = [new(place.MidX + Radius * .5f, place.MidY - Radius * .78f), new(place.MidX + Tip, place.MidY), new(place.MidX + Radius * .5f, place.MidY + Radius * .78f)];
        var ring = Boxes.Around(place.MidX, place.MidY, Radius * 2, Radius * 2);
        canvas.Shadow(ring, Radius, 4, 90);
        canvas.Line(HoneyLow, 10, [.. beak, beak[0]]);
        canvas.Box(ring, Radius, HoneyLow);
        canvas.Line(Honey, 3, beak);
        canvas.Polygon(Honey, beak);
        canvas.Box(ring.Inset(3), Radius - 3, Honey);
    }

    void Click_MoveToPos()
    {
        if (mBindPos is { } gift) CameraManager.Instance.SwoopTo(gift);
    }
}
