namespace Corvalis.Brambleton;

/// <summary>Turns a thing on the board to where it moves, or to what it looks at.</summary>
public sealed class Component_RotatesWithMovement : Component
{
    readonly Turning _turning = new();
    DrawnObject m_drawnObject = null!;
    float m_previousX;

    public bool Enabled { get; set; } = true;

    public DrawnObject? FlipTarget { get; set; }

    public bool InTheMiddleOfAFlip => _turning.InTheMiddleOfAFlip;

    protected override void OnStarted()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        m_previousX = m_drawnObject.X;
        IsOn = m_drawnObject.MatchState is not (MatchStateID.Icon or MatchStateID.DrawOnly);
    }

    protected override void OnLateUpdate()
    {
        if (!FlipTarget) FlipTarget = null;
        if (Enabled && m_drawnObject.ShouldCheckForSpriteFlip()) _turning.LookAlong(FlipTarget ? FlipTarget.X - m_drawnObject.X : OwnWay());
        if (_turning.InTheMiddleOfAFlip) m_drawnObject.Renderer.Facing = _turning.Step();
        m_previousX = m_drawnObject.X;
    }

    /// <summary>What sways at rest doesn't turn with it.</summary>
    float OwnWay()
    {
        var idle = m_drawnObject.m_baseAnimComponent;
        return !idle || idle.IsStartAnim ? m_drawnObject.X - m_previousX : 0;
    }
}

/// <summary>The same for whatever else has a picture.</summary>
public sealed class QVRotator : Component
{
    readonly Turning _turning = new();
    Picture? _picture;
    float m_previousX;

    public bool Enabled { get; set; } = true;

    public bool InTheMiddleOfAFlip => _turning.InTheMiddleOfAFlip;

    protected override void OnStarted() => (m_previousX, _picture) = (SceneObject.Position.X, SceneObject.Get<Picture>());

    protected override void OnLateUpdate()
    {
        float x = SceneObject.Position.X;
        if (Enabled) _turning.LookAlong(x - m_previousX);
        if (_turning.InTheMiddleOfAFlip && _picture) _picture.Facing = _turning.Step();
        m_previousX = x;
    }
}

public enum FacingDirectionID
{
    Left,
    FlippingLeft,
    FlippingRight,
    Right,
}

/// <summary>Half a turn takes a fifth of a second. Who wants to look back meanwhile does so at once.</summary>
sealed class Turning
{
    const float k_degreesPerSecond = 900;

    FacingDirectionID m_facing;
    float _angle;

    public bool InTheMiddleOfAFlip => m_facing is FacingDirectionID.FlippingLeft or FacingDirectionID.FlippingRight;

    /// <param name="way">To the right, or below 0 to the left; 0 changes nothing.</param>
    public void LookAlong(float way)
    {
        if (way > 0 && m_facing != FacingDirectionID.Right) m_facing = FacingDirectionID.FlippingRight;
        if (way < 0 && m_facing != FacingDirectionID.Left) m_facing = FacingDirectionID.FlippingLeft;
    }

    /// <returns>1 to the left, -1 to the right.</returns>
    public float Step()
    {
        const float HalfTurn = 180;
        bool goesRight = m_facing == FacingDirectionID.FlippingRight;
        _angle = Math.Clamp(_angle + k_degreesPerSecond * Clock.FrameTime * (goesRight ? 1 : -1), 0, HalfTurn);
        if (_angle == HalfTurn && goesRight) m_facing = FacingDirectionID.Right;
        if (_angle == 0 && !goesRight) m_facing = FacingDirectionID.Left;
        return MathF.Cos(_angle * MathF.PI / HalfTurn);
    }
}
