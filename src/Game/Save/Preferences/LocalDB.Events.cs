namespace Corvalis.Brambleton;

/// <remarks>Which event and which festival are on.</remarks>
public static partial class LocalDB
{
    /// <summary>Whether the player was invited to the ranks.</summary>
    public const string EventRankHelp = "EvtLvRankHelpSt", FestivalRankHelp = "FstLvRankHelpSt";

    [NotBuilt]
    public static EventLevelID curEventLevelId => EventLevelID.Undefine;

    [NotBuilt]
    public static FestivalLevelID curFestivalLevelId => FestivalLevelID.Undefine;
}
