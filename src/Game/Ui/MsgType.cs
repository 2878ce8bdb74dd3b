namespace Corvalis.Brambleton;

/// <summary>What a list entry can tell its panel.</summary>
public enum MsgType
{
    None,
    UpdateDiscoveredAndUnlockableCount,
    UpdateOptionalSelectItemState,
    UpdateTimeLimitedPackOptionalItemState,
    UpdateDailyRewardItemState,
    UpdateEventLevelScoreRewardState,
    UpdateSelfRankInfoWhenInfoChanged,
}
