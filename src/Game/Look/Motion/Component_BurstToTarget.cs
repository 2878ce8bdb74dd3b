namespace Corvalis.Brambleton;

/// <summary>Bursts out in any direction, and then flies to its target.</summary>
public sealed class Component_BurstToTarget : Component
{
    const float k_burstVelocity = 2;
    const float k_accel = 10;
    const float k_maxSpeed = 4;
    const float k_hitTargetTolerance = .125f;

    /// <summary>So much of what doesn't lead to the target is lost in a second, or it could circle it for ever.</summary>
    const float Drag = 2;

    readonly DrawnObject m_owner;
    SceneObject? m_burstTarget;
    Vector2 m_velocity;
    float m_accel = k_accel;
    float m_maxSpeed = k_maxSpeed;

    public Component_BurstToTarget() => m_owner = SceneObject.Get<DrawnObject>()!;

    public void Init(SceneObject target, Vector2 start) => Init(target, start, -k_burstVelocity, k_burstVelocity, k_accel, k_maxSpeed);

    /// <param name="min">Of its speed at first, to the right and upwards; in units a second, as all speeds.</param>
    public void Init(SceneObject target, Vector2 start, float min, float max, float acceleration, float maxSpeed)
    {
        (m_burstTarget, m_accel, m_maxSpeed) = (target, acceleration, maxSpeed);
        m_owner.SetRootPosition(start);
        m_velocity = new(Globals.Random(min, max), Globals.Random(min, max));
    }

    /// <param name="target">None lets it stand still.</param>
    public void SetNewTarget(SceneObject? target) => m_burstTarget = target;

    /// <summary>Whether it is there, or will be before the frame is over.</summary>
    public bool ReachedTarget() => m_burstTarget && WayTo(m_burstTarget).Length() < m_velocity.Length() * Clock.FrameTime + k_hitTargetTolerance;

    protected override void OnUpdate()
    {
        if (!m_burstTarget || Game.IsSimulationPaused() || WayTo(m_burstTarget) is var way && way == default) return;
        var ahead = Vector2.Normalize(way);
        m_velocity = Vector2.Lerp(m_velocity, ahead * Vector2.Dot(m_velocity, ahead), MathF.Min(1, Drag * Clock.FrameTime));
        m_velocity += ahead * m_accel * Clock.FrameTime;
        if (m_velocity.Length() > m_maxSpeed) m_velocity *= m_maxSpeed / m_velocity.Length();
        m_owner.MoveRootPosition(m_velocity * Clock.FrameTime);
    }

    Vector2 WayTo(SceneObject target) => target.Position.AsVector2() - m_owner.Position2D;
}
