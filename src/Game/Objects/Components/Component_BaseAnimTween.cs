namespace Corvalis.Brambleton;

/// <summary>
/// What an object does while nothing happens to it: it sways, turns and now and then starts. It begins again whenever the object has come to rest.
/// Its values are set by its kind.
/// </summary>
public sealed class Component_BaseAnimTween : Component
{
    const int k_replayAnimFrameTimeout = 5;
    const string Move = "BaseAnimTweenMove", Rotate = "BaseAnimTweenRotate", Jitter = "BaseJitter";

    DrawnObject? m_owner;
    Timer m_delayTimer = new();
    Timer? m_jitterTimer;
    bool m_jitterReady;
    bool m_enabled = true;
    int m_numFramesWithNoAnim;

    /// <summary>The longest pause before it begins, in seconds; each is another. At 0, they all are of three seconds.</summary>
    public float RandomAnimDelayMax { get; set; }

    /// <summary>Seconds for one way.</summary>
    public float AnimTimePos { get; set; } = 1;

    /// <summary>Where it goes and comes back from, in units.</summary>
    public Vector2 TweenPos { get; set; }

    public float AnimTimeRot { get; set; } = 1;

    /// <summary>Degrees.</summary>
    public float TweenRot { get; set; }

    /// <summary>Turns on and on, instead of to and fro.</summary>
    public bool SpinsRound { get; set; }

    /// <summary>How far it starts, in units.</summary>
    public Vector2 JitterAmount { get; set; }

    /// <summary>The shortest and the longest time between two starts.</summary>
    public Vector2 JitterDelayRange { get; set; } = new(2, 5);

    /// <summary>Large things sway further, and take twice as long.</summary>
    public bool PullOverallMovementScaleFactorFromRoot { get; set; }

    public bool IsStartAnim { get; private set; }

    bool IsAtRest =>
        m_owner!.AtOriginalLocalTransform && !m_jitterReady && !Tween.IsRunning(SceneObject) && !Tween.IsRunning(m_owner.m_localPositionAnimTarget);

    Vector2 Way => PullOverallMovementScaleFactorFromRoot ? TweenPos * m_owner!.m_root.Scale.X : TweenPos;

    public void StartAnim()
    {
        if (!m_owner) return;
        if (TweenPos != default) Swing(Move, AnimTimePos * (PullOverallMovementScaleFactorFromRoot ? 2 : 1), new(Way.X, Way.Y));
        if (TweenRot != 0) Swing(Rotate, AnimTimeRot, new(Turn: TweenRot), SpinsRound);
        if (JitterAmount != default)
        {
            m_jitterTimer ??= new(JitterDelayRange.X, JitterDelayRange.Y);
            m_jitterReady = true;
        }
        m_delayTimer.Reset();
        IsStartAnim = true;
    }

    public void StopAnim()
    {
        foreach (string motion in (ReadOnlySpan<string>)[Move, Rotate, Jitter]) Tween.Stop(SceneObject, motion);
        m_jitterReady = false;
        m_delayTimer.Reset();
    }

    public void EnableAnim() => m_enabled = true;

    /// <summary>It stands still until it is allowed to move again.</summary>
    public void DisableAnim()
    {
        if (m_enabled) StopAnim();
        m_enabled = false;
    }

    /// <summary>The stretch that its foot moves over.</summary>
    public Bounds GetMovementBounds() => m_owner
        ? Bounds.Between(Vector2.Min(m_owner.Position2D, m_owner.Position2D + TweenPos), Vector2.Max(m_owner.Position2D, m_owner.Position2D + TweenPos))
        : default;

    protected override void OnCreated()
    {
        const float UsualPause = 3;
        m_owner = SceneObject.Get<DrawnObject>();
        m_delayTimer = RandomAnimDelayMax > 0 ? new(0, RandomAnimDelayMax) : new(UsualPause);
        if (m_owner) return;
        EngineLog.Error($"Tried to add a Component_BaseAnimTween to a non-DrawnObject: {Name}");
        IsOn = false;
    }

    protected override void OnUpdate()
    {
        if (!m_enabled) return;
        if (!IsAtRest)
        {
            m_numFramesWithNoAnim = 0;
            UpdateJitter();
        }
        else if (m_delayTimer.Going) m_delayTimer.Update(Clock.FrameTime);
        else if (++m_numFramesWithNoAnim >= k_replayAnimFrameTimeout) StartAnim();
    }

    void UpdateJitter()
    {
        const float Seconds = .5f;
        if (!m_jitterReady || !m_jitterTimer!.IsUpdateDone(Clock.FrameTime)) return;
        m_owner!.Renderer.Play(Jitter, frame => Shake((float)frame / Clock.Rate / Seconds), Seconds);
        m_jitterTimer.Reset();
    }

    Pose Shake(float share)
    {
        float left = 1 - share;
        return new(X: JitterAmount.X * left * MathF.Sin(share * 65), Y: JitterAmount.Y * left * MathF.Sin(share * 49 + 1));
    }

    void Swing(string name, float seconds, Pose farthest, bool goesRound = false)
    {
        float frames = MathF.Max(1, seconds * Clock.Rate);
        m_owner!.Renderer.Play(name, frame => farthest * (goesRound ? frame / frames % 1 : .5f - .5f * MathF.Cos(frame / frames * MathF.PI)));
    }
}
