/*
 * Replays the effects below its object by switching between two states on one timer. While they
 * play, it looks once a second whether one is still alive; when none is, it waits m_timeToLive
 * seconds and plays them all again. Disabling it destroys the whole object, so it can't be paused
 * that way.
 */
namespace Corvalis.Brambleton;

/// <summary>Plays an effect again and again, with a pause after each time.</summary>
public sealed class Component_IntervalPlayParticle : Component
{
    const float SecondsBetweenLooks = 1;

    /// <summary>Of the pause.</summary>
    public float m_timeToLive = 5;

    readonly Timer IntervalTime = new(SecondsBetweenLooks);
    EffectRenderer[] m_particleSystems = [];
    bool _isPausing;

    protected override void OnStarted() => m_particleSystems = [.. SceneObject.GetAll<EffectRenderer>(inactive: true)];

    protected override void OnUpdate()
    {
        if (!IntervalTime.IsUpdateDone(Clock.FrameTime)) return;
        if (_isPausing)
            foreach (var system in m_particleSystems)
                if (system) system.Play();
        // After a pause this is false whatever the effects do, so that they get a second to run
        // before the next look.
        _isPausing = !_isPausing && !Array.Exists(m_particleSystems, static it => it && it.IsAlive);
        IntervalTime.Set(_isPausing ? m_timeToLive : SecondsBetweenLooks);
    }

    protected override void OnDisabled() => SceneObject.Destroy();
}
