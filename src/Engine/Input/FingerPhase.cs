namespace Corvalis.Brambleton.Engine;

/// <summary>What a finger on the screen is doing in this frame.</summary>
public enum FingerPhase
{
    Began,
    Down,
    Ended,

    /// <summary>The system took the touch away, which then means nothing.</summary>
    Cancelled,
}
