/*
 * Fills the event HUD entry with one goal prize, a bar of goals done and a badge. OnPlaceReady
 * runs InitIcon, which decides whether the entry shows at all, sets the icon and ends in
 * UpdateProgress. UpdateProgress by itself touches just the bar and the badge, so a change of
 * event needs InitIcon.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows in an event how many of its goals are done, and the best that they bring.</summary>
public sealed class UIEventLevelGoalRewardInfo : HudFeature
{
    readonly UICommonIconItem _best = new(76);
    readonly UIProgress _done = new(Green, 130, 36);
    readonly UIBadge _pip = Badge("!");

    public UIEventLevelGoalRewardInfo() : base(HudGroup.Tasks, order: 10, HudPlace.Event)
    {
        _best.Tapped = Open;
        Whole = Over(new Surface(static (canvas, place) => canvas.Glass(place, 30), new(14, 6, 18, 6), Row(Near, _best, _done)) { Tapped = Open }, 1, 0, _pip, dx: -8, dy: 8);
    }

    public override void OnPlaceReady() => InitIcon();

    public void InitIcon()
    {
        // The second reward of the list, which UIPanelEventLevelGoalReward shows in its larger
        // middle slot.
        const int Best = 1;
        SceneObject.Active = Feast.Here is not null && Feast.CountGoals().All > 0;
        if (!SceneObject.Active || GoalManager.eventLevelGoalRewardConfig.ElementAtOrDefault(Best) is not { } reward) return;
        _best.InitIcon(Feast.Here!.NameOf(reward.rewardPrefabName), reward.rewardCount == 1 ? 0 : reward.rewardCount);
        UpdateProgress();
    }

    public void UpdateProgress()
    {
        if (Feast.Here is not { } feast) return;
        var (done, all) = Feast.CountGoals();
        (_done.Value, _done.Text) = (all > 0 ? (float)done / all : 0, $"{done}/{all}");
        // The badge calls while every goal is done and HasGoals is still false; once the goals are
        // claimed it goes out.
        _pip.SceneObject.Active = done >= all && !feast.HasGoals;
    }

    /// <summary>Tells what is counted, and all that it brings.</summary>
    static void Open() => UIManager.Instance.OpenUIPanel(UIPanelEventLevelGoalReward.Path, UILayer.Normal);
}

public sealed partial class UIPanel_MainPanel
{
    public UIEventLevelGoalRewardInfo goalRewardInfo { get; } = new();
}
