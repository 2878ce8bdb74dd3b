/*
 * Supplies the shared reclaim panel with the prizes of the trader's next unfinished step, and
 * moves the list on when that step is bought.
 */
using static Corvalis.Brambleton.DailyQuestManager;

namespace Corvalis.Brambleton;

/// <summary>Offers the step that was missed on the trader's list.</summary>
[Panel(Path)]
public sealed class UIPanel_ReclaimPanel_DailyQuestBP : PassReclaimPanel
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ReclaimPanel_DailyQuestBP";

    protected override (string Name, int Count)? Free => RewardOf(RewardDataItems);

    /// <summary>
    /// Null without the first class, so only the free prize is offered.
    /// </summary>
    protected override (string Name, int Count)? Golden => IsBuyVip ? RewardOf(VipRewardDataItems) : null;

    protected override GemSpendTo? SpentFor => GemSpendTo.DailyQuestReclaimGem;

    protected override void Complete() => FinishedRewardCount++;

    protected override void End()
    {
        Deal.Close(static () => ReceiveAllReward(updateReclaim: true));
        UIPanel_DailyQuest_new.Hide();
    }

    /// <summary>
    /// FinishedRewardCount is the index of the next step: after 3 finished steps it picks the
    /// fourth. Past the end, or without prizes, the result is null.
    /// </summary>
    static (string, int)? RewardOf(IReadOnlyList<DailyQuestRewardDataItem> steps) =>
        steps.ElementAtOrDefault(FinishedRewardCount)?.rewardList?.groupData is [var reward, ..] ? (reward.name, reward.count) : null;
}
