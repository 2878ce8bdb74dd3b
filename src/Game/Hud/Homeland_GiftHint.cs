using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Points from the edge of the screen to a gift that lies outside the view. A tap brings the view there.</summary>
public sealed class Homeland_GiftHint : Widget
{
    const float PebbleSize = 88, RingSize = 102, PinSize = 150;
    const float FadeStep = .1f; // each frame

    /// <summary>Pixels from the edges of the screen to its middle.</summary>
    const float Edge = 84;

    static List<Homeland_GiftHint> _all = [];

    readonly Func<bool> _hasGift;
    readonly bool _isPost;
    readonly UIButton _pebble;
    readonly Drawing mHint = new(PinSize, PinSize, PaintPin);

    Vector2? mBindPos;

    /// <summary>Whether there was something to take when it has looked last, which isn't free; null while the player sees that himself.</summary>
    bool? _isFull;

    /// <summary>Where it is, and where it goes; both from the middle of the screen.</summary>
    Vector2 _stop, _aim;

    /// <param name="hasGift">Asked while the gift is out of sight.</param>
    /// <param name="isPost">It is the player's own already, so he needn't have met such pointers before.</param>
    public Homeland_GiftHint(string picture, Func<bool> hasGift, bool isPost = false)
    {
        (_hasGift, _isPost) = (hasGift, isPost);
        Hold(mHint);
        _pebble = Hold(Round(Paper, Icon(picture, PebbleSize * .7f, 4), Click_MoveToPos, PebbleSize));
        Alpha = 0;
        _all.Add(this);
    }

    /// <summary>Whether there is something to fetch, out of sight.</summary>
    public bool isActivate { get; private set; }

    /// <summary>The gift tells where it stands. Whether there is something in it is asked now and then.</summary>
    public void BindObject(Vector2 place) => mBindPos = place;

    protected override void OnUpdate()
    {
        const int FramesUntilLook = 15;
        const float ShareOfWay = .15f; // in each frame

        var way = mBindPos is { } gift && Game.IsAtHome && CameraManager.Exists
            ? CameraManager.Instance.Camera.ToScreen(gift) - Engine.Screen.Middle
            : default;
        bool isTimeToLook = Clock.Frame % FramesUntilLook == 0;
        if (!IsOutOfSight(way)) _isFull = null;
        else if (_isFull is null || isTimeToLook) _isFull = _hasGift();
        isActivate = _isFull == true && (_isPost || Acquaintance.Meets(nameof(Homeland_GiftHint)));
        Alpha += isActivate ? FadeStep : -FadeStep;
        if (!isActivate) return;

        bool isNew = Alpha <= FadeStep;
        if (isNew || isTimeToLook) _aim = FindStop(way);
        _stop = isNew ? _aim : Vector2.Lerp(_stop, _aim, ShareOfWay);
        SceneObject.LocalPosition = new(_stop.X, -_stop.Y, 0);
        mHint.SceneObject.Rotation = MathF.Atan2(_stop.Y - way.Y, way.X - _stop.X) * 180 / MathF.PI;
    }

    protected override void OnDestroyed() => _all.Remove(this);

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

    /// <summary>At the edge of the screen where the gift lies, or near that place: there is neither a button nor a thing that the player may want. In a full garden, it keeps off the buttons.</summary>
    Vector2 FindStop(Vector2 way)
    {
        const int Near = 4, Far = 8; // steps; a tall window has a broad corner of buttons
        var limit = Engine.Screen.Middle - new Vector2(Edge);
        var stop = Vector2.Clamp(way, -limit, limit);
        return Find(stop, limit, Near, isOverThings: false) ?? Find(stop, limit, Far, isOverThings: true) ?? stop;
    }

    /// <summary>The nearest free place.</summary>
    Vector2? Find(Vector2 stop, Vector2 limit, int reach, bool isOverThings)
    {
        const float Step = PebbleSize * .7f;

        Vector2? nearest = null;
        int least = int.MaxValue;
        for (int x = -reach; x <= reach; x++)
            for (int y = -reach; y <= reach; y++)
            {
                int steps = x * x + y * y;
                if (steps >= least) continue;
                var place = Vector2.Clamp(stop + new Vector2(x, y) * Step, -limit, limit);
                bool isFree = UIPanel_MainPanel.IsFree(place + Engine.Screen.Middle, PinSize / 2) && !IsTaken(place) && (isOverThings || !CoversThing(place));
                if (isFree) (nearest, least) = (place, steps);
            }
        return nearest;
    }

    /// <summary>Two gifts may lie in the same direction: the later pointer makes way.</summary>
    bool IsTaken(Vector2 place)
    {
        foreach (var other in _all)
            if (other == this) break;
            else if (other.isActivate && Vector2.Distance(other._aim, place) < RingSize) return true;
        return false;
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
        const float Radius = RingSize / 2, Tip = Radius * 1.42f;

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
