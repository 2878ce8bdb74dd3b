namespace Corvalis.Module.Services.GameBackend.LiveEvent;

/// <summary>The draws of an event, by the names of their sizes.</summary>
public sealed record LiveEventGachaRO(IReadOnlyDictionary<string, LiveEventGachaTierRO> GachaTierMap);

/// <param name="PrefabName">What it comes in.</param>
/// <param name="Cost">In dew.</param>
public sealed record LiveEventGachaTierRO(LiveEventGachaEntryRO[] Items, string PrefabName, int Cost, int MinResource, int MaxResource, int MinRewards, int MaxRewards);

public sealed record LiveEventGachaEntryRO(string RewardId, int Weight, int Quantity);
