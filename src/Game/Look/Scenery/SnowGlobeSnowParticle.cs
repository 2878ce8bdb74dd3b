/*
 * Moves one flake by its own velocity, one step for each call of UpdateSnow, and keeps it in a
 * circle around the middle of the glass. It starts inside, and a step that ends on the radius or
 * beyond is taken back, so LocalPosition stays within.
 */
namespace Corvalis.Brambleton;

/// <summary>A flake that wanders about in its glass. Its numbers are in units, and for a frame.</summary>
sealed class SnowGlobeSnowParticle
{
    const float m_velocityCap = 2, k_turnMax = .2f, k_gravity = -.001f;

    static readonly RangeF m_velocityDamp = new(0, .05f), m_velocityDampHitWall = new(.3f, .6f), k_velocityAmp = new(10, 50);

    readonly float _radius;
    Vector2 m_velocity = Any(m_velocityCap), m_turn = Any(k_turnMax);

    public SnowGlobeSnowParticle(float radius)
    {
        _radius = radius;
        // Even the corner of this square is inside: .7 of the radius on both axes is .99 of it
        // away from the middle.
        LocalPosition = Any(radius * .7f);
    }

    public Vector2 LocalPosition { get; private set; }

    public void UpdateSnow(bool isShaken)
    {
        float time = Clock.FrameTime;
        var last = LocalPosition;
        if (isShaken) m_velocity = Any(m_velocityCap) * k_velocityAmp.Random();
        m_velocity.Y += k_gravity * time;
        LocalPosition += m_velocity;
        m_velocity -= m_velocity * m_velocityDamp.Random() * time;
        m_velocity = Vector2.Clamp(m_velocity, new(-m_velocityCap), new(m_velocityCap));
        LocalPosition += m_velocity * time;
        if (LocalPosition.Length() < _radius) return;

        const float ChanceToTurn = .97f;
        LocalPosition = last;
        // The hit turns the flake back and leaves it little speed: with a time of 1/60, 2 becomes
        // .02 at most.
        m_velocity *= -m_velocityDampHitWall.Random() * time;
        m_velocity += m_turn * time;
        if (Globals.Chance(ChanceToTurn)) m_turn = Any(k_turnMax);
    }

    static Vector2 Any(float most) => new(Globals.Random(2 * most) - most, Globals.Random(2 * most) - most);
}
