/*
 * Draws a glass with flakes in it and moves it with the sea. A tap starts a countdown, OnUpdate
 * turns that into a swing of the glass, and the flakes are shaken by the movement measured in the
 * world, not by the tap itself. Any other movement that is fast enough therefore shakes them too.
 * Draw only reads what OnUpdate has left.
 */
namespace Corvalis.Brambleton;

/// <summary>A round glass on a boat, in which it snows. Whoever taps it shakes it, and then it snows properly.</summary>
sealed class SnowGlobeSnowSystem : Renderer, IGameObjectInputListener
{
    const int Flakes = 40;
    const float m_moveThreshold = .02f; // units in a frame
    const int FramesOfShake = 24;

    readonly SnowGlobeSnowParticle[] m_snow = [.. Enumerable.Range(0, Flakes).Select(static _ => new SnowGlobeSnowParticle(GlobeRadius))];
    readonly SKPaint _glass = new() { IsAntialias = true, Color = Tints.Rgb(0xE8F6FF, .28f) };
    readonly SKPaint _edge = new() { IsAntialias = true, IsStroke = true, StrokeWidth = .03f, Color = Tints.Rgb(0xFFFFFF, .8f) };
    readonly SKPaint _flake = new() { IsAntialias = true, Color = SKColors.White };

    Vector2 m_previousPosition;
    Vector3 _stand;
    bool _hasMoved, _wasShaken;
    int _shakes;

    public static float GlobeRadius => .46f;

    public override Bounds Bounds => new(SceneObject.Position.AsVector2(), new(2 * GlobeRadius));

    protected override float DrawnReach => 2 * GlobeRadius;

    public void On_GameObject_Tapped() => _shakes = FramesOfShake;

    /// <summary>
    /// Both places are taken before the first OnUpdate: without the earlier position, the first
    /// frame would measure a leap and count as movement.
    /// </summary>
    protected override void OnStarted()
    {
        (m_previousPosition, _stand) = (SceneObject.Position.AsVector2(), SceneObject.LocalPosition);
        SceneObject.Add<Collider>(static it => it.Size = new(2 * GlobeRadius));
        new SceneObject("Light", SceneObject) { LocalPosition = new(0, 0, -.01f) }.Add<Component_JumpLight>(static it => it.radius = GlobeRadius);
    }

    /// <summary>A shake lasts one frame, and comes only if the glass has moved in the frame before, too.</summary>
    protected override void OnUpdate()
    {
        var drift = Flotilla.Drift((float)Clock.Time, SceneObject.Parent!.Position.AsVector2());
        if (_shakes > 0) _shakes--;
        // It is reckoned from _stand each time, so nothing adds up, and the swing fades to 0 with
        // _shakes. The first frame after a tap has 23 left and swings by -.115, the next by -.035:
        // that is .08 between them, well over the threshold.
        SceneObject.LocalPosition = _stand + new Vector3(drift.X + .12f * MathF.Sin(_shakes * 1.3f) * _shakes / FramesOfShake, drift.Y, 0);
        var way = Vector2.Abs(SceneObject.Position.AsVector2() - m_previousPosition);
        m_previousPosition = SceneObject.Position.AsVector2();
        bool isMoving = way.X >= m_moveThreshold || way.Y >= m_moveThreshold;
        // This must come before _hasMoved is renewed, as it asks about the frame before. A long
        // movement shakes on its second, fourth and sixth frame, and so on.
        _wasShaken = !_wasShaken && isMoving && _hasMoved;
        _hasMoved = isMoving;
        foreach (var flake in m_snow) flake.UpdateSnow(_wasShaken);
    }

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        batch.Flush();
        var place = camera.ToScreen(SceneObject.Position.AsVector2());
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        // From here on all sizes are in units. The minus turns the canvas over, whose Y grows
        // downwards, so that flakes with a falling Y sink.
        canvas.Scale(camera.Zoom, -camera.Zoom);
        canvas.DrawCircle(0, 0, GlobeRadius, _glass);
        foreach (var flake in m_snow) canvas.DrawCircle(flake.LocalPosition.X, flake.LocalPosition.Y, .018f, _flake);
        canvas.DrawCircle(0, 0, GlobeRadius, _edge);
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        _glass.Dispose();
        _edge.Dispose();
        _flake.Dispose();
    }
}
