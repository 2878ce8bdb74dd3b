namespace Corvalis.Brambleton;

/// <summary>Takes an effect away once it is over, or after a time.</summary>
public sealed class Component_ParticleAutoKill : Component
{
    public bool m_useTimeout;
    public float m_timeToLive = 10;

    /// <summary>It is made for the board: among widgets it would be out of place.</summary>
    public bool m_RemoveImmediatelyInUI;

    /// <summary>It is only switched off when it is over, and can be shown again.</summary>
    public bool HideAfterPlayOver;

    /// <summary>Tells whoever made it that it is gone.</summary>
    public Action? destroyCallBack;

    EffectRenderer[] m_particleSystems = [];

    protected override void OnStarted()
    {
        m_particleSystems = [.. SceneObject.GetAll<EffectRenderer>(inactive: true)];
        if (m_RemoveImmediatelyInUI && SceneObject.Top.Get<Interface>()) SceneObject.Destroy();
    }

    protected override void OnUpdate()
    {
        if (!Array.Exists(m_particleSystems, static it => it && it.IsAlive))
        {
            if (HideAfterPlayOver) SceneObject.Active = false;
            else SceneObject.Destroy();
        }
        else if (m_useTimeout)
        {
            if (m_timeToLive < 0) SceneObject.Destroy();
            m_timeToLive -= Clock.FrameTime;
        }
    }

    protected override void OnDisabled()
    {
        if (!HideAfterPlayOver) SceneObject.Destroy();
    }

    protected override void OnDestroyed() => destroyCallBack?.Invoke();
}
