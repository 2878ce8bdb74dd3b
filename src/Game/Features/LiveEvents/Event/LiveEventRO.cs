namespace Corvalis.Module.Services.GameBackend.LiveEvent;

/// <summary>What the publisher tells of an event of the old kind. Times are in seconds since 1970.</summary>
public sealed record LiveEventRO
{
    public string ID { get; init; } = "";

    /// <summary>By which it is remembered.</summary>
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public bool IsActive { get; init; }
    public EnumLiveEventStatus Status { get; init; }

    /// <summary>Whom it is meant for.</summary>
    public string Platform { get; init; } = "";
    public string AppId { get; init; } = "";
    public string MinAppVersion { get; init; } = "";
    public long TeaserStartDateTimestamp { get; init; }
    public long StartDateTimestamp { get; init; }
    public long EndDateTimestamp { get; init; }
    public LiveEventRewardRO RewardData { get; init; } = new("", []);

    /// <summary>Its surprises, if it has any.</summary>
    public LiveEventGachaRO? GachaData { get; init; }

    /// <summary>All that is special about it, as JSON: see <see cref="Brambleton.QVEventCustomData"/>.</summary>
    public string CustomData { get; init; } = "{}";

    /// <summary>Where its pictures are: "teaser" and "icon".</summary>
    public IReadOnlyDictionary<string, string> ExternalResources { get; init; } = new Dictionary<string, string>();

    /// <summary>Its own texts, by name and language.</summary>
    public IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>> Localizations { get; init; } = new Dictionary<string, IReadOnlyDictionary<string, string>>();

    /// <summary>Things that are worth so many points.</summary>
    public IReadOnlyDictionary<int, string> CurrencyToPrefabNameDict { get; init; } = new Dictionary<int, string>();

    /// <returns>Nothing for what it doesn't say in that language.</returns>
    public string GetLocalization(string key, string languageCode) => Localizations.GetValueOrDefault(key)?.GetValueOrDefault(languageCode) ?? "";
}

public enum EnumLiveEventStatus { NOT_STARTED, TEASER, STARTED, ENDED }

public sealed record LiveEventRewardRO(string ID, IReadOnlyList<LiveEventRewardTierRO> Tiers);

/// <param name="Tier">What one needs for it, from the beginning of the event.</param>
public sealed record LiveEventRewardTierRO(int Tier, string RewardObjectID);
