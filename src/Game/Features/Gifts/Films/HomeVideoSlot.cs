/*
 * Fits VideoSlot to films at home by giving it its preference keys, the local clock and a way to
 * store times as text. Each film watched also adds to the sum that FilmsFeature reports when the
 * day is over.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>A gift for films at home, where the device's clock counts.</summary>
public sealed class HomeVideoSlot(RewardItemSystem.VideoRewardItem gift, int index) : VideoSlot(gift, index, Keys)
{
    static VideoKeys Keys => new(
        Consts.AD_VideoReward, Consts.AD_VideoRewardTimes, Consts.AD_VideoRewardUnlock,
        Consts.AD_VideoRewardWatched, Consts.AD_VideoRewardCollected, Consts.AD_VideoRewardNewDayUpdate);

    protected override DateTime Now => Clock.LocalDate;

    protected override string ReportedAs => $"freereward{Index}_video";

    protected override void OnWatched() => Prefs.SetInt(Consts.Key_WatchVideoRewardOneDay, Prefs.GetInt(Consts.Key_WatchVideoRewardOneDay) + 1);

    /// <summary>
    /// Text that is no number, or a time outside the bounds, gives null; the upper bound keeps
    /// FromFileTime from throwing.
    /// </summary>
    protected override DateTime? Read(string text) =>
        long.TryParse(text, CultureInfo.InvariantCulture, out long time) && time > 0 && time < DateTime.MaxValue.AddDays(-2).ToFileTimeUtc() ? DateTime.FromFileTime(time) : null;

    protected override string Write(DateTime time) => $"{time.ToFileTime()}";
}
