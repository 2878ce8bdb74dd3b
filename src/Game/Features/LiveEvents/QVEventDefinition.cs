using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>An event that the publisher has started from afar: its days, and its prizes along one bar.</summary>
public sealed class QVEventDefinition(LiveEventRO liveEventRO)
{
    public enum EventState
    {
        /// <summary>It is still to come.</summary>
        Countdown,
        Live,
        Finished,
    }

    /// <summary>Its title, in the player's language.</summary>
    public string EventName => liveEventRO.Title;

    public QVEventCustomData CustomData => liveEventRO.CustomData;

    /// <summary>Its surprises; null if it has none.</summary>
    public LiveEventGachaRO? GachaData => liveEventRO.GachaData;

    public long EndTime => liveEventRO.EndDateTimestamp;

    public IReadOnlyList<LiveEventRewardTierRO> RewardTiers => liveEventRO.Tiers;

    static DateTime Now => Clock.UtcDate.AddSeconds(QVServices.GetTimerService().RemoteLocalTimeDelta);

    public string GetID() => liveEventRO.ID;

    public string GetLevelId() => CustomData.level_name;

    /// <summary>By which it is remembered.</summary>
    public string GetEventName() => liveEventRO.Name is { Length: > 0 } name ? name : "UNDEFINED";

    /// <summary>The template of what lies behind its land; empty if it brings nothing.</summary>
    public string GetEventBackdropSpriteName() => CustomData.event_backdrop_sprite_name;

    public TimeSpan GetTimeUntilEventStarts() => DateTime.UnixEpoch.AddSeconds(liveEventRO.StartDateTimestamp) - Now;

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan GetTimeUntilEventEnds() => DateTime.UnixEpoch.AddSeconds(EndTime) - Now;

    public EventState GetEventState() =>
        GetTimeUntilEventStarts() > TimeSpan.Zero ? EventState.Countdown : GetTimeUntilEventEnds() > TimeSpan.Zero ? EventState.Live : EventState.Finished;

    public QVEventProgress GetEventProgress(int currency) => QVEventProgress.Of([.. RewardTiers.Select(static tier => tier.Tier)], currency);

    /// <summary>The two largest units: days with hours, or what there is below them.</summary>
    public static string FormatTimeSpan(TimeSpan time) => UIGlobal.GetFormatTime((long)time.TotalSeconds);

    /// <summary>The same in words, without days.</summary>
    public static string FormatTimeSpanWithUnits(TimeSpan time) => UIGlobal.GetFormatTime(time);
}

/// <summary>How far somebody is along the bar.</summary>
/// <param name="Level">How many prizes he has.</param>
/// <param name="Done">His points since the last one.</param>
/// <param name="Points">How many the next one wants, from there.</param>
public readonly record struct QVEventProgress(int Level, int Done, int Points)
{
    /// <summary>Whoever has exactly what the last prize wants gets it with the next point.</summary>
    public static QVEventProgress Of(IReadOnlyList<int> thresholds, int currency)
    {
        if (thresholds.Count == 0) return default;
        int level = 0;
        while (level < thresholds.Count - 1 && thresholds[level] <= currency) level++;
        int start = level > 0 ? thresholds[level - 1] : 0, points = thresholds[level] - start;
        return currency - start > points ? new(level + 1, points, points) : new(level, currency - start, points);
    }
}
