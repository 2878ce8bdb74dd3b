namespace Corvalis.Brambleton;

public partial class MatchObjectDefinition
{
    /// <summary>The most hit points of any kind; bars are drawn against it.</summary>
    public static int s_maxStartingHPFound = 1;

    /// <summary>Below 1 nothing can hurt it.</summary>
    public int StartingHP = -1;

    public bool EnemyBreakable;
    public bool DragonBreakable;

    /// <summary>The sound of its birth from a merge.</summary>
    public string SFX_UniqueAppearByMatchingSound = "";

    public string DieVFXPrefabName = "";
    public string SFX_Destroyed = "";

    public ProjectileDefinition? ProjectileDef_BasicAttack;
    public float AttackInitiationRange;
    public RangeF? AttackDistanceRange;

    public bool Shoots => ProjectileDef_BasicAttack is not null;
}
