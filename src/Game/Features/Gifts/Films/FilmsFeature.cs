namespace Corvalis.Brambleton;

/// <summary>Gifts for watching films at home.</summary>
sealed class FilmsFeature() : Feature(order: 210)
{
    protected override IEnumerable<string> Memories => ["AD_"];

    protected internal override void OnDay(bool isNew) => Component_Plume_VideoReward.EndDay();

    /// <summary>How many films were watched at home for gifts.</summary>
    protected internal override void OnDayOver(List<object> figures)
    {
        if (QVAnalyticsHelper.TakeSum(Consts.Key_WatchVideoRewardOneDay) is > 0 and var films) QVAnalyticsHelper.TrackItems("video_shop", "videos_allday", films);
    }
}
