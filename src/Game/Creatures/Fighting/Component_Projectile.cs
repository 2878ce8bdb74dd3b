/*
 * Carries a projectile from waiting to impact. Init has to come first, as the other steps read
 * their sounds, speed and damage from the definition. Chambered starts the waiting sounds, ShootAt
 * adds the component that does the flying, and OnUpdate then watches for arrival, a lost target or
 * too long a flight, each of which ends with the owner destroyed.
 */
namespace Corvalis.Brambleton;

/// <summary>Flies to its target, and startles it.</summary>
public sealed class Component_Projectile : Component
{
    const float LongestFlight = 60;
    const float Burst = .2f, Acceleration = 100;

    readonly DrawnObject m_owner;
    readonly Timer m_maxLifetime = new(LongestFlight);
    ProjectileDefinition m_projectileDef = null!;
    DrawnObject? m_target;
    Component_BurstToTarget? m_burstComponent;

    public Component_Projectile() => m_owner = SceneObject.Get<DrawnObject>()!;

    public void Init(ProjectileDefinition definition) => m_projectileDef = definition;

    /// <summary>It waits to be thrown.</summary>
    public void Chambered()
    {
        Play(m_projectileDef.Chamber, m_owner);
        if (m_projectileDef.InChamberLoop is not { } loop || !AudioManager.Exists) return;
        if (loop.AudioBundleClip is { } bundle) AudioManager.Instance.LoopAt(bundle, SceneObject, killSoundWhenSourceDies: true);
        else AudioManager.Instance.LoopAt(loop.AudioClip, SceneObject, killSoundWhenSourceDies: true);
    }

    public void ShootAt(DrawnObject target)
    {
        // With nothing to fly at, it is removed at once instead of staying in the chamber.
        if (!target)
        {
            m_owner.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
            return;
        }
        m_target = target;
        m_burstComponent = SceneObject.Add<Component_BurstToTarget>();
        m_burstComponent.Init(target.SceneObject, m_owner.Position2D, -Burst, Burst, Acceleration, m_projectileDef.MoveSpeed);
        m_owner.ForceUpdateZ = true;
        Play(m_projectileDef.Shoot, target);
    }

    protected override void OnUpdate()
    {
        // Until ShootAt has added the burst component nothing happens here, so neither waiting nor
        // a pause uses up the 60 seconds of flight.
        if (!m_burstComponent || Game.IsSimulationPaused()) return;
        // The target is checked before arrival, so one that vanishes in flight ends the projectile
        // without a hit or damage.
        if (!m_target || m_maxLifetime.IsUpdateDone(Clock.FrameTime)) m_owner.DestroyDrawnObject(DeathReasonID.ReachedTarget);
        else if (m_burstComponent.ReachedTarget()) Hit(m_target);
    }

    void Hit(DrawnObject target)
    {
        // Effect, animation and sound all need the target, so they come before the damage, which
        // might finish it off.
        if (m_projectileDef.HitParticleEffectPrefabName is { Length: > 0 } effect) EffectRenderer.Play(effect, target.Position2D);
        ObjectAnim.PlayObjectHitByProjectile(target);
        Play(m_projectileDef.HitTarget, target);
        target.DoDamage(m_projectileDef.DamagePerHit);
        m_owner.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }

    /// <summary>
    /// A bundle takes precedence over a single clip; a sound that the definition leaves out is
    /// simply skipped.
    /// </summary>
    static void Play(AudioClipBundleRef? sound, DrawnObject at)
    {
        if (sound is null || !AudioManager.Exists) return;
        if (sound.AudioBundleClip is { } bundle) AudioManager.Instance.PlayAt(bundle, BundlePlayTypeID.Random, at.SceneObject);
        else AudioManager.Instance.PlayAt(sound.AudioClip, at.SceneObject);
    }
}
