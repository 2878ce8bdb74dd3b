namespace Corvalis.Brambleton;

/// <summary>The kinds of tweens that can be stopped together.</summary>
public enum TweenTypeID
{
    Punch,
    PunchScale,
    Move,
    MoveBy,
    Scale,
    ScaleBy,
    Rotate,
    RotateBy,
}
