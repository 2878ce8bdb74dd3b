using Corvalis.Brambleton;

namespace Corvalis.Module.Services.GameBackend.LiveEvent;

/// <summary>What the publisher tells of an event of the old kind. Times are in seconds since 1970.</summary>
/// <param name="Title">As players read it.</param>
public sealed record LiveEventRO(string ID, string Name, string Title, long StartDateTimestamp, long EndDateTimestamp, IReadOnlyList<LiveEventRewardTierRO> Tiers, QVEventCustomData CustomData)
{
    /// <summary>Its surprises, if it has any.</summary>
    public LiveEventGachaRO? GachaData { get; init; }
}

/// <param name="Tier">What one needs for it, from the beginning of the event.</param>
public sealed record LiveEventRewardTierRO(int Tier, string RewardObjectID);

/// <summary>What is special about it. All of it may be missing.</summary>
public sealed class QVEventCustomData
{
    /// <summary>Where it takes place.</summary>
    public string level_name = "";

    /// <summary>Of the home camp.</summary>
    public int dragon_power_threshold = 25;

    /// <summary>What earns points there.</summary>
    public GameActionTypeID action;
    public int points_for_action;

    public string event_backdrop_sprite_name = "";

    /// <summary>Its offer for money: somebody, what counts there, and some things besides. Without the first, there is none.</summary>
    public string event_dragon_id = "", event_resource_id = "";
    public int event_currency = 1100, soft_currency = 3000;
    public string[] soft_currency_rewards = [];
}
