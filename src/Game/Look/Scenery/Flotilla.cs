using static Corvalis.Brambleton.SceneryPicture;

namespace Corvalis.Brambleton;

/// <summary>Half eggshells that drift around the land. Those of an event sail under its sign.</summary>
static class Flotilla
{
    const string Balloon = "1f388";

    /// <summary>From the upper left and the lower right corner of the box around the board: the grid is askew, so both are at sea. The left ones lie where no counter hides them.</summary>
    static readonly Vector2[] LeftMoorings = [new(4.5f, -2), new(7.1f, -1.6f)], RightMoorings = [new(.1f, 0), new(-1.5f, -1.1f)];

    public static SKRect Boat => new(-.7f, -1.1f, .7f, .3f);

    /// <summary>Around a numbered level, one is out for a sail.</summary>
    public static void SendSailor(SceneObject sea) => Launch(sea, FromRight(RightMoorings[0]), BoatPainter.PaintSailor);

    /// <param name="up">From there to its own point, which says what it is in front of.</param>
    public static SceneObject Launch(SceneObject sea, Vector2 at, Action<Brush> paint, Vector2 up = default)
    {
        var boat = Put(sea, "Boat", at, Boat, paint, Drift, up).SceneObject;
        boat.Add<BobbingBoat>();
        return boat;
    }

    /// <param name="sign">A balloon, if there is nothing else.</param>
    /// <param name="snows">Over what it stands for, in a glass of its own.</param>
    public static SceneObject Make(string? sign, bool snows)
    {
        var top = new SceneObject("Flotilla");
        foreach (var at in LeftMoorings.Select(FromLeft).Concat(RightMoorings.Select(FromRight)))
        {
            var boat = Launch(top, at, brush =>
            {
                if (snows) BoatPainter.PaintCarrier(brush, sign ?? Balloon);
                else BoatPainter.PaintFlagship(brush, sign ?? Balloon);
            });
            if (snows) new SceneObject("SnowGlobe", boat) { LocalPosition = new(0, .46f, -.01f) }.Add<SnowGlobeSnowSystem>();
        }
        return top;
    }

    static Vector2 FromLeft(Vector2 mooring) => new Vector2(Board.Instance.m_bounds.Min.X, Board.Instance.m_bounds.Max.Y) + mooring;

    static Vector2 FromRight(Vector2 mooring) => new Vector2(Board.Instance.m_bounds.Max.X, Board.Instance.m_bounds.Min.Y) + mooring;

    public static Pose Drift(float time, Vector2 at) => new(
        X: .3f * Curves.Wave(time * .03f + at.X),
        Y: .03f * Curves.Wave(time * .3f + at.X),
        Turn: 4 * Curves.Wave(time * .23f + at.Y));
}
