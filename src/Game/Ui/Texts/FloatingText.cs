namespace Corvalis.Brambleton;

/// <summary>A word that rises over the board, and is squashed away at the end of its time.</summary>
public sealed partial class FloatingText : Component
{
    const float k_secondsToLive = 2;
    const float k_fadeOverSeconds = .15f;

    float _timeLeft = k_secondsToLive, _additionalTravelTime;
    Vector2? _targetPosition;
    Action? _callback;
    bool m_startedScaleOut;

    /// <param name="rise">In units.</param>
    /// <param name="drift">The farthest that it may go to a side.</param>
    /// <param name="growTo">Its scale in the end.</param>
    public void Init(float rise, float drift, float growTo)
    {
        SceneObject.Scale = default;
        OrrinTween.ScaleTo(SceneObject, "Floating Text - Scale Up", .5f, growTo, growTo);
        OrrinTween.MoveBy(
            SceneObject, "Floating Text - Rise", k_secondsToLive, Globals.Random(-drift, drift), rise, easeType: EaseType.easeOutQuint);
    }

    /// <summary>When it has risen, it flies there.</summary>
    public FloatingText FlyToPosition(Vector2 target, float seconds)
    {
        (_targetPosition, _additionalTravelTime) = (target, seconds);
        _timeLeft += seconds;
        return this;
    }

    /// <param name="callback">Called at its end.</param>
    public FloatingText AddCompleteCallback(Action callback)
    {
        _callback += callback;
        return this;
    }

    protected override void OnUpdate()
    {
        _timeLeft -= Clock.FrameTime;
        if (_timeLeft <= _additionalTravelTime && _targetPosition is { } target) Fly(target);
        if (!m_startedScaleOut && _timeLeft <= k_fadeOverSeconds) Squash();
        if (_timeLeft > 0) return;
        _callback?.Invoke();
        Tween.Stop(SceneObject);
        SceneObject.Destroy();
    }

    void Fly(Vector2 target)
    {
        _targetPosition = null;
        Tween.Move(SceneObject, nameof(FlyToPosition), _additionalTravelTime, new(target, 0));
    }

    void Squash()
    {
        m_startedScaleOut = true;
        OrrinTween.ScaleTo(SceneObject, "Floating Text - Scale Out", k_fadeOverSeconds, 1, 0);
    }
}
