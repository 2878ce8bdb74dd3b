using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The tall tree as one sees it while climbing: a landing with its door, and the ways from one to the next.</summary>
sealed class TreeView
{
    const string Moving = "Climb";
    const float Nearer = 2.4f;

    /// <summary>Comes nearer when the player goes through a door.</summary>
    readonly SceneObject _tree;

    /// <summary>Goes by when he climbs.</summary>
    readonly SceneObject _floor;

    readonly Widget _lamp = MakeLanding(isCottage: true), _glow = new Backdrop(1, static (canvas, place) => canvas.DrawColor(Tints.Rgb(0xFFF6D2))) { IsSolid = false };

    /// <param name="standing">What stands on the landing.</param>
    public TreeView(SceneObject owner, Widget standing)
    {
        _tree = new("Tree", owner);
        Pin(_tree, .5f, .5f, new Backdrop(1, TallTree.Paint));
        _floor = new("Floor", _tree);
        Pin(_floor, .5f, .52f, Over(Over(MakeLanding(isCottage: false), .5f, .5f, _lamp), .5f, TallTree.Floor / TallTree.Landing.Y, standing, dy: -145));
        Pin(owner, .5f, .5f, _glow);
        Show(isCottage: false);
    }

    /// <summary>Stands before a floor.</summary>
    /// <param name="isCottage">Whether a light is on in it.</param>
    public void Show(bool isCottage)
    {
        Tween.Stop(_tree);
        Tween.Stop(_floor);
        (_tree.Scale, _floor.LocalPosition) = (Vector2.One, default);
        (_lamp.Alpha, _glow.Alpha) = (isCottage ? 1 : 0, 0);
    }

    /// <summary>The landing sinks, and the next one comes from above.</summary>
    /// <param name="seconds">How long the whole way takes.</param>
    /// <param name="isCottage">Whether a light is on up there.</param>
    public Tween Climb(float seconds, bool isCottage)
    {
        float way = Screen.Height;
        bool hasPassed = false;
        return Tween.Value(_floor, Moving, seconds, share =>
        {
            if (share >= .5f && !hasPassed) (hasPassed, _lamp.Alpha) = (true, isCottage ? 1 : 0);
            _floor.LocalPosition = new(0, hasPassed ? (1 - share) * 2 * way : -share * 2 * way, 0);
        }, static time => Ease.InOut(time, Ease.InQuad));
    }

    /// <summary>Goes through the door, into the light.</summary>
    public void Enter(float seconds) => Tween.Value(_tree, Moving, seconds, share =>
    {
        _tree.Scale = new(float.Lerp(1, Nearer, share));
        _glow.Alpha = share * 1.4f - .4f;
    }, static time => Ease.InOut(time, Ease.InSine));

    /// <summary>His eyes get used to it.</summary>
    public void Arrive(float seconds)
    {
        Tween.Stop(_tree);
        _tree.Scale = Vector2.One;
        Tween.Value(_tree, Moving, seconds, share => _glow.Alpha = 1 - share);
    }

    static Drawing MakeLanding(bool isCottage) => new(TallTree.Landing.X, TallTree.Landing.Y, (canvas, place) => TallTree.PaintLanding(canvas, place, isCottage));
}
