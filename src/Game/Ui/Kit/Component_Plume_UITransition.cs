/*
 * Takes a widget through hidden, waiting, fading and visible states by its alpha and its active
 * flag. Show and Hide choose the next step from the present state, and a call that doesn't suit it
 * does nothing. Waits and fades are tweens under one name on the widget's object, and the end of
 * each leads to the next state.
 */
using static Corvalis.Brambleton.UIStateTransitionID;

namespace Corvalis.Brambleton;

/// <summary>Lets a widget fade in and out. What turns round halfway goes on from where it is.</summary>
public sealed class Component_Plume_UITransition(Widget widget, float m_transInSeconds = .05f, float m_transOutSeconds = .05f)
{
    const string Name = "Transition";

    UIStateTransitionID m_state = FullyHidden;

    /// <summary>Seconds that pass before it begins.</summary>
    public float m_delayTransInBySeconds { get; init; }
    public float m_delayTransOutBySeconds { get; init; }

    /// <summary>Goes again as soon as it has come.</summary>
    public bool m_triggerTransOutAfterTransIn { get; init; }

    /// <summary>
    /// False during both delays, even the one before going, when the widget can still be seen.
    /// </summary>
    public bool IsShowing => m_state is TransitionIn or FullyVisible;

    public void Show()
    {
        switch (m_state)
        {
            case FullyHidden:
                (widget.Alpha, widget.SceneObject.Active) = (0, true);
                Wait(DelayBeforeTransitionIn, m_delayTransInBySeconds, FadeIn);
                break;
            case TransitionOut:
                FadeIn();
                break;
            case DelayBeforeTransitionOut:
                // Drops the wait and stays visible; with m_triggerTransOutAfterTransIn the wait
                // begins anew.
                Arrive();
                break;
        }
    }

    public void Hide()
    {
        // The checks can follow each other without else: Vanish and FadeOut leave no state that a
        // later one matches.
        if (m_state == DelayBeforeTransitionIn) Vanish();
        if (m_state == TransitionIn) FadeOut();
        if (m_state == FullyVisible) Wait(DelayBeforeTransitionOut, m_delayTransOutBySeconds, FadeOut);
    }

    /// <summary>Doesn't wait before it begins to go.</summary>
    public void HideImmediate()
    {
        if (m_state is FullyVisible or DelayBeforeTransitionOut) FadeOut();
        else Hide();
    }

    void Wait(UIStateTransitionID state, float seconds, Action then)
    {
        if (seconds <= 0)
        {
            then();
            return;
        }
        Turn(state);
        Tween.Value(widget.SceneObject, Name, seconds, static _ => { }).Done = then;
    }

    void FadeIn() => Fade(TransitionIn, to: 1, m_transInSeconds, Arrive);

    void FadeOut() => Fade(TransitionOut, to: 0, m_transOutSeconds, Vanish);

    void Fade(UIStateTransitionID state, float to, float seconds, Action done)
    {
        Turn(state);
        float from = widget.Alpha;
        // Time shrinks with the way left: from alpha .4 to 1 at .05 seconds, it takes .03.
        float left = seconds * MathF.Abs(to - from);
        Tween.Value(widget.SceneObject, Name, left, share => widget.Alpha = float.Lerp(from, to, share)).Done = done;
    }

    void Arrive()
    {
        // Must come before Hide, which goes by the state.
        Turn(FullyVisible);
        if (m_triggerTransOutAfterTransIn) Hide();
    }

    void Vanish()
    {
        Turn(FullyHidden);
        widget.SceneObject.Active = false;
    }

    void Turn(UIStateTransitionID state)
    {
        Tween.Stop(widget.SceneObject, Name);
        m_state = state;
    }
}
