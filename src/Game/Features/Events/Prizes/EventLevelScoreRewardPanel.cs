/*
 * Shows in the HUD how far the player is from the next prize of an event, and lets him claim what
 * is due. OnPlaceReady calls InitItems, which decides whether the panel is seen at all and then
 * calls UpdateState for the bar, the prize and the mark. UpdateState does nothing while the panel
 * is hidden, so InitItems has to run first when a feast begins.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the next points of an event bring. The finger says that taps make them.</summary>
public sealed class EventLevelScoreRewardPanel : HudFeature
{
    readonly UICommonIconItem _point = new(56);
    readonly UIProgress scoreBar = new(Green, 210, 40);
    readonly UIPrize iconItem = new(70);
    readonly UIBadge rewardLightObj = Badge("!");

    public EventLevelScoreRewardPanel() : base(HudGroup.Tallies, order: 270, HudPlace.Event)
    {
        // A tap on the surface opens the list of prizes, while the prize's icon gets a handler of
        // its own in UpdateState.
        Whole = Over(
            new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(16, 4, 16, 4), Row(Near, Over(_point, .95f, .9f, Icon("1f446", 40, 4)), scoreBar, iconItem)) { Tapped = OnShowScoreRewardPanel },
            1, 0, rewardLightObj, dx: -8, dy: 8);
    }

    public override void OnPlaceReady() => InitItems();

    public void InitItems()
    {
        // Hidden without a feast, and also while the feast has no steps of progress.
        SceneObject.Active = Feast.Here is { Progress.Count: > 0 };
        if (!SceneObject.Active) return;
        _point.InitIcon(Feast.Here!.NameOf("Event_Point_1"), count: 0);
        UpdateState();
    }

    public void UpdateState()
    {
        if (!SceneObject.Active || Feast.Here is not { Progress.Count: > 0 } feast) return;
        // With 30 of 120 points the bar stands at 0.25. If nothing is needed, it is full, which
        // also avoids a division by zero.
        var (_, points, needed) = feast.Next;
        (scoreBar.Value, scoreBar.Text) = (needed > 0 ? (float)points / needed : 1, $"{points:n0}/{needed:n0}");
        var (step, isGolden) = feast.Foremost;
        var shown = feast.Show(step);
        var (name, count) = isGolden ? shown.Gold[0] : shown.Free;
        // Marked as taken only when all steps are reached and no prize is left to claim.
        iconItem.Show(name, count, feast.HasReachedAll && !feast.HasPrize ? PrizeState.Taken : PrizeState.Coming).Thing.Tapped = TakeOrTell;
        rewardLightObj.SceneObject.Active = feast.HasPrize;
    }

    /// <summary>While it bears its mark, all prizes that are due sail home; else it tells about the next one.</summary>
    void TakeOrTell()
    {
        if (Feast.Here is not { HasPrize: true } feast) iconItem.Thing.OnInfo();
        else if (feast.ClaimPrizes() is { Count: > 0 } taken)
            GoodsShipManager.CreateFlyGoodsShip([.. taken.SelectMany(it => ThingsOf(feast.Show(it.Step), it.IsGolden))], CommonUISystem.Instance.mainPanel.btn_Level_Exit.SceneObject.Position);
    }

    /// <summary>
    /// A golden prize may hold several goods, a free one is a single pair; both become one sequence
    /// here.
    /// </summary>
    static IEnumerable<ShipCollectData> ThingsOf(PassStep step, bool isGolden) =>
        (isGolden ? step.Gold : [step.Free]).SelectMany(static it => ShipCollectData.Many(it.Name, it.Count));

    static void OnShowScoreRewardPanel() => UIManager.Instance.OpenUIPanel(UIPanel_Common_PointPanel_New.Path, UILayer.Normal);
}

public sealed partial class UIPanel_MainPanel
{
    public EventLevelScoreRewardPanel eventLevelScoreRewardPanel { get; } = new();

    public void SetEventScorePanelDepth(bool showFront) => Raise(eventLevelScoreRewardPanel, showFront);
}
