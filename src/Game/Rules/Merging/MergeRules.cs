namespace Corvalis.Brambleton;

/// <summary>How things merge at home: as the player has chosen, or for a while as a lesson needs it. That is never saved.</summary>
public static class MergeRules
{
    public static bool? ChainReactionsForced { get; set; }
    public static bool? OverlapForced { get; set; }
    public static bool? OnlyFivesForced { get; set; }

    public static bool AllowsChainReactions => ChainReactionsForced ?? Game.CampAllowChainReactions;

    public static bool RequiresOverlap => OverlapForced ?? Game.CampMergeRequiresOverlapToInitiate;

    /// <summary>For creatures and their eggs.</summary>
    public static bool OnlyFives => OnlyFivesForced ?? Game.PreferDragonMerge5;
}
