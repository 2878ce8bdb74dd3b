namespace Corvalis.Brambleton;

/// <summary>What board objects ask their kind already, though no sheet says it yet.</summary>
public sealed partial class MatchObjectDefinition
{
    [NotBuilt]
    public bool IsSoulEgg => false;

    [NotBuilt]
    public bool IsSoulPowerful => false;

    [NotBuilt]
    public bool HideInfoAndHighlight => false;

    [NotBuilt]
    public bool CanDropFarOutOfBounds => false;

    [NotBuilt]
    public bool ShowTapArrowBeforeFirstTap => false;

    [NotBuilt]
    public OnTapBehaviorDefinition? TapBehavior => null;
}
