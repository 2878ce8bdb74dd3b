/*
 * Writes each switch's new value straight into a static setting on Game, so a change holds from
 * the tap on and needs no OK. Four of the handlers also send an analytics event.
 */
namespace Corvalis.Brambleton;

/// <remarks>What the switches change. The publisher hears which of them players care for.</remarks>
public sealed partial class Modal_Settings
{
    static void Event_CampAutonomyToggled(bool isOn)
    {
        Game.CampAutonomyOn = isOn;
        // The event has the same name for on and off, so it tells that the switch was used, not
        // which way.
        QVAnalyticsHelper.FirebaseTrackEvent("setting4_autowork_selected");
    }

    static void Event_CampMergeOverlapToggled(bool isOn)
    {
        Game.CampMergeRequiresOverlapToInitiate = isOn;
        QVAnalyticsHelper.FirebaseTrackEvent("setting1_overlap_selected");
    }

    static void Event_CampAllowChainReactionsToggled(bool isOn)
    {
        Game.CampAllowChainReactions = isOn;
        QVAnalyticsHelper.FirebaseTrackEvent("setting2_chain_selected");
    }

    static void Event_PreferMerge5Toggled(bool isOn)
    {
        Game.PreferDragonMerge5 = isOn;
        QVAnalyticsHelper.FirebaseTrackEvent("setting3_merge5_selected");
    }

    static void Event_TapConfirmToggled(bool isOn) => Game.TapConfirmSettingOn = isOn;

    static void Event_GoodsShipToggled(bool isOn) => Game.GoodsShipOn = isOn;
}
