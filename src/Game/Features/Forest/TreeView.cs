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

    readonly TreeOutlook _outlook;
    readonly TreeLanding _landing;
    readonly Widget _glow = new Backdrop(1, static (canvas, place) => canvas.DrawColor(Tints.Rgb(0xFFF6D2))) { IsSolid = false };

    int _atFloor;

    /// <param name="standing">What stands on the landing.</param>
    public TreeView(SceneObject owner, Widget standing)
    {
        _tree = new("Tree", owner);
        _outlook = new(_tree);
        _floor = new("Floor", _tree);
        Pin(_floor, .5f, .52f, _landing = new(standing));
        Pin(owner, .5f, .5f, _glow);
        Show(floor: 1);
    }

    /// <summary>Stands before a floor.</summary>
    public void Show(int floor)
    {
        Tween.Stop(_tree);
        Tween.Stop(_floor);
        (_tree.Scale, _floor.LocalPosition, _glow.Alpha) = (Vector2.One, default, 0);
        Reach(floor);
        _outlook.Show(floor);
    }

    /// <summary>The landing sinks, and another one comes from above.</summary>
    /// <param name="seconds">How long the whole way takes.</param>
    public void Climb(float seconds, int floor)
    {
        float way = Screen.Height;
        int from = _atFloor;
        Tween.Value(_floor, Moving, seconds, share =>
        {
            if (share >= .5f && _atFloor != floor) Reach(floor);
            _floor.LocalPosition = new(0, share >= .5f ? (1 - share) * 2 * way : -share * 2 * way, 0);
            _outlook.Show(float.Lerp(from, floor, share));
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

    void Reach(int floor) => _landing.Show(_atFloor = floor);
}
