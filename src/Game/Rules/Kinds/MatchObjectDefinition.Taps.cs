namespace Corvalis.Brambleton;

public partial class MatchObjectDefinition
{
    /// <summary>What a tap does; none for what no tap changes.</summary>
    public OnTapBehaviorDefinition? TapBehavior;

    /// <summary>The taps that an object starts with.</summary>
    public RangeI NumTaps = new(0, 0);

    /// <summary>The player is asked first.</summary>
    public bool ConfirmOnTap;

    public bool ShowTapArrowBeforeFirstTap;

    public bool InfiniteTaps => NumTaps.Max < 1;

    public int OnTapGemCost => TapBehavior?.OnTapGemCost ?? 0;
}
