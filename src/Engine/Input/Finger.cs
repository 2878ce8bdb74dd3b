namespace Corvalis.Brambleton.Engine;

/// <summary>A finger on the screen. One that was lifted is still there for the rest of its frame.</summary>
public readonly record struct Finger(long Id, Vector2 Place, FingerPhase Phase)
{
    public bool IsLifted => Phase is FingerPhase.Ended or FingerPhase.Cancelled;
}
