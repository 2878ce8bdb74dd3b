using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>An event that the publisher has started from afar: its days, and its prizes along one bar.</summary>
/// <exception cref="System.Text.Json.JsonException">What is special about it can't be read.</exception>
public sealed class QVEventDefinition(LiveEventRO liveEventRO)
{
    readonly QVEventCustomData qvEventCustomData = QVEventCustomData.Read(liveEventRO.CustomData);
    readonly QVEventRewardTier[] rewardTiers = [.. liveEventRO.RewardData.Tiers.Select((tier, i) =>
        new QVEventRewardTier(i, tier.Tier, tier.RewardObjectID, tier.Tier - (i > 0 ? liveEventRO.RewardData.Tiers[i - 1].Tier : 0)))];

    public enum EventState
    {
        /// <summary>It is still to come.</summary>
        Countdown,
        Live,
        Finished,
    }

    /// <summary>Its title, in the player's language.</summary>
    public string EventName => liveEventRO.GetLocalization("title", LanguageManager.CurrentLangaugeCode);

    /// <summary>Its surprises; null if it has none.</summary>
    public LiveEventGachaRO? GachaData => liveEventRO.GachaData;

    /// <summary>The picture that announces it, and that of its button; null until they have come.</summary>
    public SKImage? TeaserTexture { get; set; }
    public SKImage? IconTexture { get; set; }

    static DateTime Now => Clock.UtcDate.AddSeconds(QVServices.GetTimerService().RemoteLocalTimeDelta);

    public string GetID() => liveEventRO.ID;

    /// <summary>By which it is remembered.</summary>
    public string GetEventName() => liveEventRO.Name is { Length: > 0 } name ? name : "UNDEFINED";

    public string GetLevelId() => qvEventCustomData.level_name;

    /// <summary>What earns points there; null if no deed does.</summary>
    public QVEventActionReward? GetActionReward() => qvEventCustomData.action_reward;

    public int GetDragonPowerThreshold() => qvEventCustomData.dragon_power_threshold;

    public int GetShopUnlockThreshold() => qvEventCustomData.shop_unlock_threshold;

    public int GetGachaUnlockThreshold() => qvEventCustomData.gacha_unlock_threshold;

    public int GetOfferNotificationThreshold() => qvEventCustomData.offer_notification_threshold;

    /// <summary>Who comes with its offer; empty if it has none.</summary>
    public string GetDragonId() => qvEventCustomData.event_dragon_id;

    /// <summary>What counts there, as a thing.</summary>
    public string GetEventResourceId() => qvEventCustomData.event_resource_id;

    public int GetEventCurrency() => qvEventCustomData.event_currency;

    public int GetSoftCurrency() => qvEventCustomData.soft_currency;

    public string[] GetSoftCurrencyRewards() => qvEventCustomData.soft_currency_rewards;

    public string GetEventAtlasName() => qvEventCustomData.event_atlas_name;

    public string GetEventIconSpriteName() => qvEventCustomData.event_icon_sprite_name;

    /// <summary>The template of what lies behind its land; empty if it brings nothing.</summary>
    public string GetEventBackdropSpriteName() => qvEventCustomData.event_backdrop_sprite_name;

    /// <summary>Where its pictures are; empty if it has none.</summary>
    public string GetEventTeaserPath() => liveEventRO.ExternalResources.GetValueOrDefault("teaser", "");

    public string GetEventButtonIconPath() => liveEventRO.ExternalResources.GetValueOrDefault("icon", "");

    /// <summary>Things that are worth so many points.</summary>
    public IReadOnlyDictionary<int, string> GetCurrencyToPrefabNameDict() => liveEventRO.CurrencyToPrefabNameDict;

    /// <summary>In seconds since 1970.</summary>
    public long GetEventEndTimeEpoch() => liveEventRO.EndDateTimestamp;

    public TimeSpan GetTimeUntilEventStarts() => DateTime.UnixEpoch.AddSeconds(liveEventRO.StartDateTimestamp) - Now;

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan GetTimeUntilEventEnds() => DateTime.UnixEpoch.AddSeconds(liveEventRO.EndDateTimestamp) - Now;

    public EventState GetEventState() =>
        GetTimeUntilEventStarts() > TimeSpan.Zero ? EventState.Countdown : GetTimeUntilEventEnds() > TimeSpan.Zero ? EventState.Live : EventState.Finished;

    public IReadOnlyList<QVEventRewardTier> GetRewardTiers() => rewardTiers;

    public int GetMaxLevel() => rewardTiers.Length;

    /// <returns>Null beside the bar.</returns>
    public QVEventRewardTier? GetRewardTierAtIndex(int index) => rewardTiers.ElementAtOrDefault(index);

    public QVEventProgress GetEventProgress(int currency) => QVEventProgress.Of([.. rewardTiers.Select(static tier => tier.scoreThreshold)], currency);

    /// <summary>The two largest units: days with hours, or what there is below them.</summary>
    public static string FormatTimeSpan(TimeSpan time) => UIGlobal.GetFormatTime((long)time.TotalSeconds);

    /// <summary>The same in words, without days.</summary>
    public static string FormatTimeSpanWithUnits(TimeSpan time) => UIGlobal.GetFormatTime(time);
}

/// <summary>A prize on the bar.</summary>
/// <param name="scoreThreshold">What one needs for it, from the beginning of the event.</param>
/// <param name="pointsInTier">The same from the prize before.</param>
public sealed record QVEventRewardTier(int level, int scoreThreshold, string rewardId, int pointsInTier);

/// <summary>How far somebody is along the bar.</summary>
/// <param name="level">How many prizes he has.</param>
/// <param name="progressInCurrentTier">His points since the last one.</param>
/// <param name="pointsInCurrentTier">How many the next one wants, from there.</param>
public readonly record struct QVEventProgress(int level, int progressInCurrentTier, int pointsInCurrentTier)
{
    /// <summary>Prizes that want nothing are had at once.</summary>
    public float relativeProgressInCurrentTier => pointsInCurrentTier > 0 ? (float)progressInCurrentTier / pointsInCurrentTier : 0;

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
