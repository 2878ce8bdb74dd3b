namespace Corvalis.Brambleton;

/// <summary>How far a transition is.</summary>
public enum UIStateTransitionID
{
    DelayBeforeTransitionIn,
    TransitionIn,
    DelayBeforeTransitionOut,
    TransitionOut,
    FullyVisible,
    FullyHidden,
}
