/*
 * Limits how many effects or motions of one kind a scene may gather. Each instance registers its
 * target once, on start, in a static list for its kind, and a static flag remembers that the limit
 * was hit. From then on, newcomers of that kind are removed as they start. Lists and flags outlive
 * a scene, so SceneChangeCleanup has to run between scenes, or the next one begins with the old
 * counts.
 */
namespace Corvalis.Brambleton;

/// <summary>Takes what it stands for away, once too many of the kind have appeared in the scene.</summary>
public sealed class CriticalMassRemoval : Component
{
    const int K_REMOVE_AT_COUNT = 15;

    static List<EngineObject> MiscParticles = [];
    static List<EngineObject> ChestParticles = [];
    static List<EngineObject> OrbFloatingAnims = [];
    static bool m_miscParticleLimitHit;
    static bool m_chestParticleLimitHit;
    static bool m_orbAnimLimitHit;

    public MassRemovalTypeID m_removalType;

    /// <summary>An orb only loses its motion.</summary>
    public Component? m_componentToRemoveForOptimization;

    public SceneObject? m_objectToRemoveForOptimization;

    public static void SceneChangeCleanup()
    {
        MiscParticles.Clear();
        ChestParticles.Clear();
        OrbFloatingAnims.Clear();
        m_miscParticleLimitHit = m_chestParticleLimitHit = m_orbAnimLimitHit = false;
    }

    protected override void OnStarted() => Register();

    void Register()
    {
        switch (m_removalType)
        {
            case MassRemovalTypeID.MiscParticles:
                Register(MiscParticles, ref m_miscParticleLimitHit, m_objectToRemoveForOptimization, nameof(m_objectToRemoveForOptimization));
                break;
            case MassRemovalTypeID.ChestParticles:
                Register(ChestParticles, ref m_chestParticleLimitHit, m_objectToRemoveForOptimization, nameof(m_objectToRemoveForOptimization), areSpared: true);
                break;
            case MassRemovalTypeID.OrbFloatingAnim:
                Register(OrbFloatingAnims, ref m_orbAnimLimitHit, m_componentToRemoveForOptimization, nameof(m_componentToRemoveForOptimization));
                break;
            default:
                EngineLog.Error($"Found a CriticalMassRemoval component on {Name} without having a removal type set on it.");
                break;
        }
    }

    /// <param name="areSpared">Those that were there before the limit was hit stay.</param>
    void Register(List<EngineObject> crowd, ref bool isLimitHit, EngineObject? wanted, string field, bool areSpared = false)
    {
        if (!wanted)
        {
            EngineLog.Error($"Needed {field} to be set for the CriticalMassRemoval component on {Name}");
            return;
        }
        if (isLimitHit)
        {
            Remove(wanted);
            return;
        }
        crowd.Add(wanted);
        // The sixteenth trips it, as 16 > 15. Nothing leaves the list when it ends by itself, so
        // this counts appearances since the last cleanup, not what is still there.
        isLimitHit = crowd.Count > K_REMOVE_AT_COUNT;
        if (!isLimitHit || areSpared) return;
        // Takes all sixteen, the newest included. The flag is set by now, so one of this kind that
        // starts meanwhile returns before it touches the list, which mustn't change during
        // ForEach.
        crowd.ForEach(Remove);
        crowd.Clear();
    }

    static void Remove(EngineObject it)
    {
        // A component is only switched off and its object stays; anything else has to be a
        // SceneObject, or the cast throws.
        if (it is Component component) component.IsOn = false;
        else ((SceneObject)it).Destroy();
    }
}
