namespace Corvalis.Brambleton;

/// <summary>What there can be too many of in one scene.</summary>
public enum MassRemovalTypeID
{
    UNSET,
    MiscParticles,
    ChestParticles,
    OrbFloatingAnim,
}
