/*
 * Ties the film rewards to the course of the game: the day's end, arrival at an event, and an
 * event's end. The work itself is done by the two reward components, one of them for events only.
 */
namespace Corvalis.Brambleton;

/// <summary>Gifts for watching films.</summary>
sealed class FilmsFeature() : Feature(order: 210)
{
    protected override IEnumerable<string> Memories => ["AD_"];

    protected internal override void OnDay(bool isNew) => Component_Plume_VideoReward.EndDay();

    /// <summary>How many films were watched at home for gifts.</summary>
    protected internal override void OnDayOver(List<object> figures)
    {
        // TakeSum has to give more than 0, so a day without films sends no figure.
        if (QVAnalyticsHelper.TakeSum(Consts.Key_WatchVideoRewardOneDay) is > 0 and var films) QVAnalyticsHelper.TrackItems("video_shop", "videos_allday", films);
    }

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsEventLevel) Component_Plume_VideoReward_Event.UpdateVideoData();
    }

    protected internal override void OnEventOver(bool isFestival)
    {
        // Festivals and events are reset apart, so the end of one calls only its own reset.
        if (isFestival) Component_Plume_VideoReward_Event.ResetFestivalVideoData();
        else Component_Plume_VideoReward_Event.ResetEventVideoData();
    }
}
