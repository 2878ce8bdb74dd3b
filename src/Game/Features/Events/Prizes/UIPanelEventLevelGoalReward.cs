/*
 * Shows up to three prizes for the goals of an event, the progress towards them and a button that
 * claims them. OnRefresh works out the state of all of them from the goal counts and
 * Feast.HasGoals. OnClaimReward gathers what will fly, claims, calls OnRefresh again and closes
 * the panel after a delay.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the owl gives to those who have reached all goals of an event; the best of it stands in the middle.</summary>
[Panel(Path)]
public sealed class UIPanelEventLevelGoalReward : FeastPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/TaskPanel/UIPanel_Event_Task";

    const float SecondsUntilClosed = 1.6f;

    readonly UIPrize[] rewardItemList = [new(140), new(190), new(140)];
    readonly UIProgress progressBar = new(Green, 300, 44) { Share = 1 };
    readonly UIButton claimBtn;

    public UIPanelEventLevelGoalReward()
    {
        Window("UI/Event/Goals", 860, close: Close, content: Column(Far,
            Row(Gap, rewardItemList[0], Over(new UISun(290), .5f, .5f, rewardItemList[1]), rewardItemList[2]),
            Text("UI/Event/GoalsNote"), Wide(Row(Near, Icon("1f3af", 64, 4), progressBar)), claimBtn = Button(Yellow, "UI/Claim", OnClaimReward, 320)));
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .86f), onlyHomeShip = true, closeToCollectToShipImmediately = false };
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        var rewards = GoalManager.eventLevelGoalRewardConfig;
        var (done, all) = Feast.CountGoals();
        // With 5 of 5 goals done and HasGoals false the prizes are ready; 0 of 0 doesn't count, as
        // at least one must be done.
        bool isReady = done >= 1 && done >= all && !Feast.HasGoals;
        // The shorter list sets the end, so a fourth reward has no slot and is passed over.
        for (int i = 0; i < Math.Min(rewards.Count, rewardItemList.Length); i++)
            rewardItemList[i].Show(Feast.NameOf(rewards[i].rewardPrefabName), rewards[i].rewardCount, Feast.HasGoals ? PrizeState.Taken : isReady ? PrizeState.Ready : PrizeState.Coming);
        (progressBar.Value, progressBar.Text) = (all > 0 ? (float)done / all : 0, $"{done}/{all}");
        (claimBtn.IsEnabled, claimBtn.IsFocused) = (isReady, isReady);
    }

    /// <summary>It flies off before the window closes.</summary>
    void OnClaimReward()
    {
        // A prize without a drawn object is left out, because the prefab name is read from that
        // object.
        FlyToShipDataList.AddRange(rewardItemList
            .Where(static prize => prize.Thing.GetDrawnObject()).Select(static prize => new FlyToShipData(prize.SceneObject.Position, prize.Thing.GetDrawnObject()!.GetPrefabName()!)));
        if (!Feast.ClaimGoals()) return;
        OnRefresh();
        // The player may close the panel during the wait, so the callback first checks that it
        // still exists and is shown. Unscaled time lets it run even when the game is paused.
        DelayInvoke.DelayDo(() =>
        {
            if (this && isShowUI) Close();
        }, SecondsUntilClosed, ignoreTimeScale: true);
    }
}
