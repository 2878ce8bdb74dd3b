/*
 * Tells PassReclaimPanel which prizes the level in progress would bring, and completes that level
 * as a gift.
 */
namespace Corvalis.Brambleton;

/// <summary>Offers the level that was missed in the pass of the month.</summary>
[Panel(Path)]
public sealed class UIPanel_ReclaimPanel_BP : PassReclaimPanel
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ReclaimPanel_BP";

    protected override (string Name, int Count)? Free => Show(BattlePassActivity.NextLevelData?.normalRewardMonthly);

    /// <summary>
    /// VIP levels count from 1 and the array from 0, hence the - 1. Null without the golden pass or
    /// when no level is left.
    /// </summary>
    protected override (string Name, int Count)? Golden =>
        BattlePassActivity.IsPayGoldPass ? Show(BattlePassActivity.NextLevelData?.payRewardMonthly[BattlePassActivity.VipLevel - 1]) : null;

    protected override GemSpendTo? SpentFor => GemSpendTo.BPReclaimGem;

    protected override void Complete() => BattlePassActivity.ForceComplete(isGift: true);

    static (string, int)? Show(RewardItem? reward) => reward is null ? null : (reward.PrefabName, reward.Num);
}
