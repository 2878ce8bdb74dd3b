namespace Corvalis.Brambleton;

/// <remarks>What only the leaf activity and the island ask.</remarks>
public partial class MatchObjectDefinition
{
    public int LeafActivityObjPoint;
    const float NoLeafBuild = -2;

    /// <summary>Below 0 a building of the maple-leaf event is finished at once.</summary>
    public float LeafActivityObjBuildSec = NoLeafBuild;
    public string LeafActivityBuildCreateObjName = "";
    public LeafActivityType leafActivityType;

    public bool CollectVFX;

    /// <summary>Seconds.</summary>
    public float Delay;

    /// <summary>What it becomes when the delay is over.</summary>
    public string DelayFinishTo = "";

    /// <summary>What a castle learns from it.</summary>
    public int MKExp;

    /// <summary>The family of an island's chests, obstacles or buildings.</summary>
    public string Template = "";

    public int Score;

    /// <summary>The island has room for one.</summary>
    public bool IsUnique;

    /// <summary>The fog map uses it as fog.</summary>
    public bool IsFog;

    public bool IsLeafActivityObject =>
        leafActivityType is > LeafActivityType.NONE and < LeafActivityType.MaxActivityId || HasCategory(CategoryID.MapleChest);

    public bool IsLeafActivityPoint => LeafActivityObjPoint > 0;

    public bool IsLeafActivityBuild => LeafActivityObjBuildSec != NoLeafBuild;

    /// <summary>A building site of the island.</summary>
    public bool IsBuild => ContainsKey(DelayFinishTo) && !HasCategory(CategoryID.booster);
}
