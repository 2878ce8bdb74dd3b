namespace Corvalis.Brambleton;

/// <summary>A word that rises over the board, and is squashed away at the end of its time.</summary>
public sealed partial class FloatingText : Component
{
    const float k_secondsToLive = 2;
    const float k_fadeOverSeconds = .15f;

    float _timeLeft;
    bool m_startedToMoveToPosition;
    bool m_startedScaleOut;
    Vector2 _targetPosition;
    float _additionalTravelTime;
    Action? _callback;
    Action? _customDestroyFunc;

    public bool Done => _timeLeft <= 0;

    /// <param name="rise">In units.</param>
    /// <param name="drift">The farthest that it may go to a side.</param>
    /// <param name="rotation">The most degrees that it may lean.</param>
    /// <param name="growTo">Its scale in the end.</param>
    public void Init(float rise, float drift, float rotation, float growTo)
    {
        (_timeLeft, m_startedScaleOut, m_startedToMoveToPosition) = (k_secondsToLive, false, false);
        SceneObject.Rotation = Globals.Random(-rotation, rotation);
        SceneObject.Scale = default;
        OrrinTween.ScaleTo(SceneObject, "Floating Text - Scale Up", .5f, growTo, growTo);
        OrrinTween.MoveBy(
            SceneObject, "Floating Text - Rise", k_secondsToLive, Globals.Random(-drift, drift), rise, easeType: EaseType.easeOutQuint);
    }

    /// <summary>After its rise it flies somewhere; its time gets that much longer.</summary>
    /// <param name="target">A point of the world.</param>
    public FloatingText FlyToPosition(Vector2 target, float time)
    {
        (_targetPosition, _additionalTravelTime) = (target, time);
        _timeLeft += time;
        return this;
    }

    public FloatingText AddCompleteCallback(Action action)
    {
        _callback = action;
        return this;
    }

    /// <summary>Its owner takes it back in place of destroying it.</summary>
    public void AddCustonmDestroyFunc(Action action) => _customDestroyFunc = action;

    public FloatingText Reparent(SceneObject parent)
    {
        SceneObject.Parent = parent;
        SceneObject.LocalPosition = default;
        return this;
    }

    protected override void OnUpdate()
    {
        if (Done) return;
        _timeLeft -= Clock.FrameTime;
        if (!m_startedToMoveToPosition && _timeLeft <= _additionalTravelTime && _targetPosition != default) Fly();
        if (!m_startedScaleOut && _timeLeft <= k_fadeOverSeconds) Squash();
        if (Done) End();
    }

    void Fly()
    {
        m_startedToMoveToPosition = true;
        OrrinTween.MoveTo(SceneObject, "Floating Text - Fly", isLocal: false, _additionalTravelTime, _targetPosition.X, _targetPosition.Y);
    }

    void Squash()
    {
        m_startedScaleOut = true;
        OrrinTween.ScaleTo(SceneObject, "Floating Text - Scale Out", k_fadeOverSeconds, 1, 0);
    }

    void End()
    {
        Tween.Stop(SceneObject);
        _callback?.Invoke();
        if (_customDestroyFunc is not null) _customDestroyFunc();
        else SceneObject.Destroy();
    }
}
