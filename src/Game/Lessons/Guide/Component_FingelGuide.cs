using XUtils;

namespace Corvalis.Brambleton;

/// <summary>Dusk over the board but for one place, and a hand that shows what to do there. It holds the view still.</summary>
public sealed class Component_FingelGuide : Component
{
    /// <summary>Over the middle of a thing, since its foot is in its cell.</summary>
    static readonly Vector2 TapPoint = new(0, .25f);

    readonly UISpotlight _light = new();
    readonly UIFinger fingel = new();
    readonly CameraManager _camera = CameraManager.Instance;
    readonly bool _wasLocked;
    Vector2[] polys = [];
    IReadOnlyList<DrawnObject> _targets = [], _raised = [];
    Func<float, (Vector2 Start, Vector2 Tip)?>? _motion;
    (Vector2, float, Vector2, Vector2) _view;
    (Vector2, float, Vector2, Vector2) _restingView;
    float _time;

    /// <summary>He sees first how land wakes that he has just brought daylight. Until then, only his taps are kept away.</summary>
    bool _hasBegun;

    /// <summary>Somebody may walk into the light, or out of it.</summary>
    readonly Timer _untilLook = new(.3f);

    public Component_FingelGuide()
    {
        Kit.Pin(SceneObject, .5f, .5f, _light);
        Kit.Pin(SceneObject, .5f, .5f, fingel);
        HideHand();
        _hasBegun = !Component_LifeParticle.IsAtWork;
        if (!_hasBegun) _light.Alpha = .01f; // without any, taps would pass it
        _wasLocked = _camera.isLocked;
        _camera.isLocked = true;
        GoodsShipManager.EnableddAllShipsCollider(UI_TutorManager.currentTutorStep == TutorStep.Tip_TapBubble);
    }

    public void StartPlay(Vector2[] materialVectors, IReadOnlyList<DrawnObject> objList, bool digHoleMask)
    {
        (polys, _targets, _raised) = (digHoleMask ? materialVectors : [], digHoleMask ? objList : [], objList);
        foreach (var thing in objList) thing.IsRaised = true;
        Light();
    }

    /// <summary>The hand takes something from one place to another, three times. Then it lets the player try, and comes back if he doesn't.</summary>
    /// <param name="isEndless">It never leaves him alone.</param>
    public void Glide(Func<Vector2> from, Func<Vector2> to, bool isEndless)
    {
        const float Way = 2, Rest = .1f, Passes = 3 * (Way + Rest), Patience = 5;
        Show(time =>
        {
            float turn = isEndless ? time : time % (Passes + Patience);
            if (turn > Passes && !isEndless) return null;
            float share = Ease.InOut(MathF.Min(1, turn % (Way + Rest) / Way), Ease.InQuad);
            var start = from();
            return (start, Vector2.Lerp(start, to(), share));
        });
    }

    /// <summary>The hand taps on a thing, once or twice at a time.</summary>
    public void Tap(DrawnObject target, bool isDouble) => Tap(() => TapPointOf(target), isDouble ? 2 : 1);

    /// <summary>The same at a place, in units.</summary>
    public void Tap(Vector2 place) => Tap(() => place, taps: 1);

    void Tap(Func<Vector2> place, int taps)
    {
        const float Round = 1.5f, Length = .3f, Height = .3f;
        Show(time =>
        {
            float phase = time % Round / Length;
            float lift = phase < taps ? MathF.Abs(MathF.Cos(phase * MathF.PI)) : 1;
            var tip = place() - new Vector2(0, lift * Height);
            return (tip, tip);
        });
    }

    /// <summary>Tells below the lit place what there is to do, as long as it shows.</summary>
    public void Say(string term) => Say(SceneObject, term);

    /// <summary>The same for another hand, as long as that is there.</summary>
    public static void Say(SceneObject hand, string term)
    {
        const float BelowIt = .87f;
        Kit.Pin(hand, .5f, BelowIt, new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(48, 10, 48, 14), Kit.Label(term, Tokens.Lead, Tokens.White, Tokens.Night)) { IsSolid = false });
    }

    public void HideHand()
    {
        _motion = null;
        fingel.SceneObject.Active = false;
    }

    /// <summary>While the player has his own finger down, he needs no other.</summary>
    protected override void OnUpdate()
    {
        const float SecondsOfDusk = .4f;

        _hasBegun |= !Component_LifeParticle.IsAtWork;
        if (_hasBegun && _light.Alpha < 1) _light.Alpha += Clock.FrameTime / SecondsOfDusk;
        if (_view != View || _untilLook.IsUpdateDone(Clock.FrameTime)) Light();
        else if (_hasBegun && _restingView != _view) BringIntoView();
        if (_motion is null || !_hasBegun) return;
        _time = Input.IsDown ? 0 : _time + Clock.FrameTime;
        var place = _motion(_time);
        fingel.Alpha = place is null || Input.IsDown ? 0 : 1;
        if (place is var (start, tip)) fingel.Point(_camera.Camera.ToScreen(start), _camera.Camera.ToScreen(tip));
    }

    protected override void OnDestroyed()
    {
        if (_camera) _camera.isLocked = _wasLocked;
        GoodsShipManager.EnableddAllShipsCollider(true);
        foreach (var thing in _raised)
            if (thing) thing.IsRaised = false;
    }

    void Show(Func<float, (Vector2, Vector2)?> motion)
    {
        (_motion, _time, fingel.Alpha) = (motion, 0, 0); // it is seen once it knows where to point
        fingel.SceneObject.Active = true;
    }

    /// <summary>He may have looked elsewhere when the lesson began, or made the window smaller since, and can't move the view himself.
    /// Wherever it comes to rest, what the lesson is about has to be seen.</summary>
    void BringIntoView()
    {
        _restingView = _view;
        UI_TutorCameraControl.BringIntoView(polys.Length > 0 ? polys : _targets is [var first, ..] && first ? [first.DrawnCenter] : []);
    }

    /// <summary>What the lesson is about is lit up to its top: each thing by itself, or all of a place.</summary>
    void Light()
    {
        _view = View;
        _untilLook.Reset();
        var places = polys.Length > 0 ? [polys.Concat(_targets.SelectMany(CornersOf))] : _targets.Select(CornersOf);
        SKPoint[][] lit = [.. places.Select(static corners => corners.ToList()).Where(static corners => corners.Count > 0).Select(corners => OutlineOf([.. WithGuests(corners).Select(_camera.Camera.ToScreen)]))];
        if (!_light.Lit.SelectMany(static outline => outline).SequenceEqual(lit.SelectMany(static outline => outline))) _light.Lit = lit;
    }

    /// <summary>Whoever stands about there is seen whole, too, unless a ship hides him.</summary>
    IEnumerable<Vector2> WithGuests(List<Vector2> corners)
    {
        if (_targets is [var first, ..] && first && first.ShipRoot) return corners;
        var outline = Hull(corners);
        return [.. corners, .. Monster.Monsters.Select(BodyOf).Where(body => Array.Exists(body, point => IsIn(outline, point))).SelectMany(static body => body)];
    }

    /// <summary>Its feet and its head.</summary>
    static Vector2[] BodyOf(Monster creature) => FrameOf(creature, width: .7f);

    /// <param name="width">So much of its picture, from the foot to both sides.</param>
    static Vector2[] FrameOf(DrawnObject thing, float width)
    {
        var box = thing.Renderer.Sprite.Box;
        float left = box.Left * width, right = box.Right * width;
        return [.. new Vector2[] { new(left, -box.Bottom), new(right, -box.Bottom), new(left, -box.Top), new(right, -box.Top) }.Select(corner => thing.Position2D + corner)];
    }

    static bool IsIn(List<Vector2> outline, Vector2 point)
    {
        for (int i = 0; i < outline.Count; i++)
            if (Cross(outline[(i + 1) % outline.Count] - outline[i], point - outline[i]) < 0) return false;
        return true;
    }

    static SKPoint[] OutlineOf(List<Vector2> corners) => [.. Hull(corners).Select(static point => new SKPoint(point.X, point.Y))];

    (Vector2, float, Vector2, Vector2) View => (Screen.Size, _camera.Zoom, _camera.Position2D, _targets is [var first, ..] && first ? first.Position2D : default);

    /// <summary>What can be hurried is hurried by the button over it. That stays in sight.</summary>
    static Vector2 TapPointOf(DrawnObject thing) =>
        thing && ButtonOver(thing) is { } button ? button - Component_SpeedUpButton.Size * new Vector2(0, .35f) : IsLargeAndFree(thing) ? thing.DrawnCenter : thing.Position2D + TapPoint;

    /// <summary>The ship of the island, say, stands in no cell: all of its picture counts.</summary>
    static bool IsLargeAndFree(DrawnObject thing) => thing && thing.m_metaCell is null && thing.Renderer.Sprite.Box.Width > 2;

    static Vector2? ButtonOver(DrawnObject thing) => thing.m_meter ? thing.m_meter.PlaceOfSpeedUpButton : null;

    /// <summary>Of its cell, of the upper edge of its picture, and of the bar over it if it has a button.</summary>
    static IEnumerable<Vector2> CornersOf(DrawnObject thing)
    {
        const float Half = .35f;
        if (!thing) return [];
        if (thing.ShipRoot) return CornersOfShip(thing.Position2D, WorldGoodsShip.Room * WorldGoodsShip.Nod);
        if (IsLargeAndFree(thing)) return FrameOf(thing, width: 1);
        var box = thing.Renderer.Sprite.Box;
        Vector2[] corners = [.. Tools.GetTargetRect(thing, 1)!, thing.Position2D + new Vector2(box.Left * .7f, -box.Top), thing.Position2D + new Vector2(box.Right * .7f, -box.Top)];
        if (ButtonOver(thing) is not { } button) return corners;
        var end = button with { X = 2 * thing.Position2D.X - button.X };
        return [.. corners, button + new Vector2(Half), button + new Vector2(Half, -Half), end + new Vector2(-Half, Half), end - new Vector2(Half)];
    }

    /// <summary>It is as wide as its flag down to the planks, and narrower below.</summary>
    static Vector2[] CornersOfShip(Vector2 foot, Vector2 room)
    {
        var (side, keel) = (new Vector2(room.X / 2, 0), new Vector2(room.X / 3, 0));
        Vector2 top = new(0, room.Y * .9f), planks = new(0, room.Y * .4f);
        return [foot - side + top, foot + side + top, foot + side + planks, foot + keel, foot - keel, foot - side + planks];
    }

    /// <summary>The corners of the smallest outline without a dent that holds all points.</summary>
    static List<Vector2> Hull(List<Vector2> points)
    {
        List<Vector2> hull = [];
        var start = points.MinBy(static point => point.X);
        var last = start;
        do
        {
            hull.Add(last);
            var next = points.Find(point => point != last);
            foreach (var point in points)
                if (point != last && Cross(next - last, point - last) < 0) next = point;
            last = next;
        }
        while (last != start && hull.Count <= points.Count);
        return hull;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
