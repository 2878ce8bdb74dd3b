namespace Corvalis.Brambleton;

/// <summary>Lets a widget fade in and out. What turns round halfway goes on from where it is.</summary>
public sealed class Component_Plume_UITransition(Widget widget, float m_transInSeconds = .05f, float m_transOutSeconds = .05f)
{
    const string Fade = "Transition";

    Tween? _delay;

    /// <summary>Seconds that pass before it begins.</summary>
    public float m_delayTransInBySeconds { get; init; }
    public float m_delayTransOutBySeconds { get; init; }

    /// <summary>Goes again as soon as it has come.</summary>
    public bool m_triggerTransOutAfterTransIn { get; init; }

    public float TotalTransInTime => m_transInSeconds + m_delayTransInBySeconds;

    public float TotalTransOutTime => m_transOutSeconds + m_delayTransOutBySeconds;

    public bool IsShowing { get; private set; }

    public void Show()
    {
        if (IsShowing) return;
        if (!widget.SceneObject.Active) widget.Alpha = 0;
        (IsShowing, widget.SceneObject.Active) = (true, true);
        Begin(m_delayTransInBySeconds, to: 1, m_transInSeconds, m_triggerTransOutAfterTransIn ? Hide : null);
    }

    public void Hide() => Hide(m_delayTransOutBySeconds);

    /// <summary>Doesn't wait before it begins to go.</summary>
    public void HideImmediate() => Hide(0);

    void Hide(float delay)
    {
        if (!IsShowing) return;
        IsShowing = false;
        Begin(delay, to: 0, m_transOutSeconds, () => widget.SceneObject.Active = false);
    }

    void Begin(float delay, float to, float seconds, Action? done)
    {
        _delay?.Stop();
        Tween.Stop(widget.SceneObject, Fade);
        if (delay > 0 && widget.Alpha is 0 or 1) _delay = Tween.Value(widget.SceneObject, "Delay", delay, static _ => { });
        if (_delay is not null && delay > 0) _delay.Done = Run;
        else Run();

        void Run()
        {
            float from = widget.Alpha;
            float left = seconds * MathF.Abs(to - from);
            Tween.Value(widget.SceneObject, Fade, left, share => widget.Alpha = float.Lerp(from, to, share)).Done = done;
        }
    }
}
