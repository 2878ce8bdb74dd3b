namespace Corvalis.Brambleton;

/// <remarks>How far players have got, and how they like to play.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>Some fog begins to lift.</summary>
    public static void TrackOrrinEventUnlockFogArea()
    {
        if (Game.InAHomeArea) TrackItems("unlock_area", "area", LocalDB.CountOpenFogs());
    }

    public static void TrackOrrinEventUnlockLevel(int index) => TrackItems("unlock_level", "level", index);

    /// <summary>Which of the options are on.</summary>
    public static void FirebaseTrackEventUserSetting()
    {
        if (Game.CampMergeRequiresOverlapToInitiate) FirebaseTrackEvent("setting1_overlap_selected");
        if (Game.CampAllowChainReactions) FirebaseTrackEvent("setting2_chain_selected");
        if (Game.PreferDragonMerge5) FirebaseTrackEvent("setting3_merge5_selected");
        if (Game.CampAutonomyOn) FirebaseTrackEvent("setting4_autowork_selected");
    }
}
