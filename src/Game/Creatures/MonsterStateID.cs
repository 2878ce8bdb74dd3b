namespace Corvalis.Brambleton;

/// <summary>What a creature is about.</summary>
public enum MonsterStateID
{
    Idle,
    Attack,
    Harvest,
    Build,
    WorkOn,

    /// <summary>Carries something to its place.</summary>
    DropItem,

    Wander,
    Sleep,
    Relax,
}
