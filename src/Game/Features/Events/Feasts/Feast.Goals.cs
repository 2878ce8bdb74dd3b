/*
 * Grants the one-time reward for completing the island's goals, with HasGoals remembering that it
 * was paid until LoadPrizes clears it for another event.
 */
namespace Corvalis.Brambleton;

/// <remarks>Besides prizes for points, there is one for all goals of its island.</remarks>
public abstract partial class Feast
{
    protected abstract RewardFromType GoalSource { get; }

    public static (int Done, int All) CountGoals()
    {
        // Without loaded chains this yields (0, 0), which ClaimGoals must not take for finished.
        var goals = GoalManager.ChainGoals?.Values.SelectMany(static chain => chain).ToArray() ?? [];
        return (goals.Count(static goal => goal.m_completed), goals.Length);
    }

    /// <summary>Gives what all goals bring, once. It goes home.</summary>
    public bool ClaimGoals()
    {
        var (done, all) = CountGoals();
        // With no goals, 0 >= 0 would hold, so at least one completed goal is required; 3 of 4
        // isn't enough either.
        bool isDue = IsHere && !HasGoals && done >= 1 && done >= all;
        GoodsData[] goods = [.. GoalManager.eventLevelGoalRewardConfig.Select(it => new GoodsData(GoodsType.Item, NameOf(it.rewardPrefabName), it.rewardCount))];
        // An empty reward list isn't due, so HasGoals isn't used up for nothing.
        if (!Deal.Claim(isDue && goods.Length > 0, mark: () => HasGoals = true, give: () => Globals.ClaimGoodsReward(goods, GoalSource,
            showGoodsPanel: true, Terms.Find("Dialogs/Level_UI_Reward"), subTextStr: Terms.Find("Dialogs/DailyPassCollect_YouGot")))) return false;
        Hud.goalRewardInfo.UpdateProgress();
        VantorSdk.TrackEvent("task_finished", QVAnalyticsHelper.premiumUser);
        return true;
    }
}
