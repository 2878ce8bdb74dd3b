namespace Corvalis.Brambleton;

/// <summary>A hand over the board that shows where to take a thing.</summary>
public sealed class Component_FingerMove : Component
{
    const float WaitTime = 1;

    readonly UIFinger _hand = new();
    readonly Timer FingerTimer = new(), WaiterTimer = new();

    public Component_FingerMove() => Kit.Pin(SceneObject, .5f, .5f, _hand);

    public float moveTime { get; set; } = 1;

    /// <summary>How often it has gone the whole way.</summary>
    public int PlayTimes { get; private set; }

    public Vector2 MoveStartPosition { get; private set; }
    public Vector2 MoveEndPosition { get; private set; }

    /// <summary>What it takes along. Each time it begins where that stands now.</summary>
    public DrawnObject? AimStartTarget { get; set; }

    /// <summary>Whether it was seen often enough. With a thing in its hand it never was.</summary>
    public bool TimesEnd => !AimStartTarget && PlayTimes > 2;

    public void SetMoveTwoTarget(Vector2 start, Vector2 end)
    {
        (MoveStartPosition, MoveEndPosition, PlayTimes, AimStartTarget) = (start, end, 0, null);
        Restart();
    }

    public void SetStartTarget(DrawnObject target) => AimStartTarget = target;

    protected override void OnUpdate()
    {
        FingerTimer.Update(Clock.FrameTime);
        if (FingerTimer.Done) WaiterTimer.Update(Clock.FrameTime);
        if (WaiterTimer.Done)
        {
            PlayTimes++;
            if (AimStartTarget && AimStartTarget.m_metaCell is { } block) MoveStartPosition = block.Anchor.Center;
            Restart();
        }
        Point();
    }

    void Restart()
    {
        FingerTimer.Set(moveTime);
        WaiterTimer.Set(WaitTime);
        Point();
    }

    void Point()
    {
        var camera = CameraManager.Instance.Camera;
        float share = MathF.Min(1, FingerTimer.PercentElapsed);
        var grip = GripOf(AimStartTarget);
        var (start, end) = (MoveStartPosition + grip, MoveEndPosition + grip);
        _hand.Alpha = Input.IsDown ? 0 : 1;
        _hand.Point(camera.ToScreen(start), camera.ToScreen(Vector2.Lerp(start, end, share)));
    }

    /// <summary>The finger takes a thing by its middle: on the ground below, something else may be seen.</summary>
    static Vector2 GripOf(DrawnObject? thing) =>
        thing && thing!.SceneObject.Get<Collider>() is var body && body ? body!.Bounds.Center - thing.Position2D : default;
}
