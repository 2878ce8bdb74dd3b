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

    /// <summary>When the two events end that only newcomers get, in the server's seconds; 0 before they have begun.</summary>
    [NotBuilt]
    public static long NewComerUndeadEndTimeSec => 0;

    [NotBuilt]
    public static long NewComerPharaohEndTimeSec => 0;

    /// <summary>Which event was played last, and in which second it ends: ranks and rewards are settled by it.</summary>
    public static void UpdateLastEventLevelId(EventLevelID id) => Prefs.SetString("LstEvtLvId", $"{id}");

    public static void UpdateLastEventLevelEndTime(string seconds) => Prefs.SetString("LstEvEndTime", seconds);

    public static void UpdateLastEventLevelIsFestival(bool isFestival) => SetFlag("LstEvtIsFstvl", isFestival);

    public static void UpdateLastFestivalLevelId(FestivalLevelID id) => Prefs.SetString("LstFsttLvId", $"{id}");

    public static void UpdateLastFestivalLevelEndTime(string seconds) => Prefs.SetString("LstFsEndTime", seconds);
}
