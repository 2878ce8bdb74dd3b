/*
 * Ties film gifts to the course of events: an event level that is ready has them read anew, and an
 * ending forgets the slots of its own kind.
 */
namespace Corvalis.Brambleton;

sealed class EventFilmsFeature() : Feature(order: 210)
{
    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsEventLevel) Component_Plume_VideoReward_Event.UpdateVideoData();
    }

    protected internal override void OnEventOver(bool isFestival)
    {
        if (isFestival) Component_Plume_VideoReward_Event.ResetFestivalVideoData();
        else Component_Plume_VideoReward_Event.ResetEventVideoData();
    }
}
