namespace Corvalis.Brambleton;

public partial class MatchObjectDefinition
{
    /// <summary>The most hit points of any kind; bars are drawn against it.</summary>
    public static int s_maxStartingHPFound = 1;

    /// <summary>Below 1 nothing can hurt it.</summary>
    public int StartingHP = -1;

    public bool EnemyBreakable;
    public bool DragonBreakable;

    public string DieVFXPrefabName = "";

    public string ProjectileID = "";

    public ProjectileDefinition? ProjectileDef_BasicAttack => ProjectileDefinition.TryGetDef(ProjectileID);

    public float AttackInitiationRange;
    public RangeF? AttackDistanceRange;

    AudioClipBundleRef? m_destroyedSound;

    /// <summary>One of the sounds of its end.</summary>
    public SoundClip? SFX_Destroyed => m_destroyedSound?.AudioClip ?? AudioBundle.GetClip(SFX_Bundle_Destroyed, BundlePlayTypeID.Random);

    public SoundClip[]? SFX_Bundle_Destroyed => m_destroyedSound?.AudioBundleClip;

    public bool Shoots => ProjectileID != "";
}
