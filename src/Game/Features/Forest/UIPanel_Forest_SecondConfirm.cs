/*
 * Holds the question before a climb is given up and a list of prizes still ahead, which opens from
 * it. Both read the current run anew in OnRefresh and change nothing by being shown. Only
 * Click_ConfirmExit acts on the run, by finishing it; the other buttons close a panel or open the
 * list over the question.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether the player climbs down: with his bag, or, if a Yawn has caught him, without it.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_SecondConfirm : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_SecondConfirm";

    readonly UILabel _title, _tip = Text(size: Lead), lab_levelTip = Text(color: Soft);
    readonly Grid grid_rewardList = Grid(6, Gap);
    readonly Widget _bag;
    readonly UIButton _leave, _stay;

    public UIPanel_Forest_SecondConfirm()
    {
        _stay = Button(Green, "UI/Forest/Stay", Click_Close, 330);
        _leave = Button(Paper, "UI/Forest/Leave", Click_ConfirmExit, 330);
        _bag = Plate(Scroll(grid_rewardList, 320));
        _title = Window("", 1120, close: Click_Close, content: Column(Gap,
            _tip, _bag, Wide(Row(Near, Fill(lab_levelTip), Button(Blue, "UI/Forest/Above", Click_LeftRewards, height: 64))), Row(Far, _leave, _stay)));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // Without a run the texts and the list are left as they are.
        if (ForestManager.Run is not { } run) return;
        // The same two buttons serve both cases; the stage changes only their words and the title,
        // not what they do.
        bool isLost = run.Stage == ForestStage.Yawn;
        (_title.Text, _tip.Text) = (Terms.Find(isLost ? "UI/Forest/GiveUp" : "UI/Forest/Leave"), Terms.Find(isLost ? "UI/Forest/GiveUpNote" : "UI/Forest/LeaveNote"));
        (_leave.Text, _stay.Text) = (Terms.Find(isLost ? "UI/Forest/ToBed" : "UI/Forest/Leave"), Terms.Find(isLost ? "UI/Forest/Back" : "UI/Forest/Stay"));
        // With an empty bag both the note and the list go, leaving the floor tip and the buttons.
        _tip.SceneObject.Active = _bag.SceneObject.Active = run.RewardDic.Count > 0;
        grid_rewardList.Clear();
        foreach (var (thing, count) in ForestBag.Sort(run.RewardDic)) grid_rewardList.Add(new UIPrize(130).Show(thing, count));
        int left = ForestRun.Top - run.CurForestLevel;
        // Counts the floors to the next multiple of Floors, or to the top on the last stretch.
        // Were Floors 10, level 23 would give 10 - 3 = 7, and level 30 would give 10, not 0, since
        // the goal just reached no longer counts.
        lab_levelTip.Text = left > ForestGoalItem.Floors
            ? Terms.Say("UI/Forest/SecondConfirmTip3", ForestGoalItem.Floors - run.CurForestLevel % ForestGoalItem.Floors)
            : Terms.Say("UI/Forest/SecondConfirmTip5", left);
    }

    void Click_ConfirmExit()
    {
        // Finish settles the run whether or not the bag is lost. Then everything is closed,
        // because the climbing panel underneath has no run left to show.
        ForestManager.Finish();
        UIManager.Instance.CloseAllUI();
    }

    void Click_LeftRewards() => UIManager.Instance.OpenUIPanel(UIPanel_Forest_RewardReveal.Path, UILayer.Tip, hideOpenUI: false);

    void Click_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

/// <summary>Shows what whoever climbs on may find.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_RewardReveal : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_RewardReveal";

    readonly Grid _prizes = Grid(5, Gap);
    readonly UILabel lab_Tips = Text(size: Lead);

    public UIPanel_Forest_RewardReveal() => Window("UI/Forest/Above", 980, close: Click_Close, content: Column(Far, lab_Tips, Plate(_prizes)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        if (ForestManager.Run is not { } run) return;
        // Cleared first, so a repeated refresh doesn't list the prizes twice.
        _prizes.Clear();
        foreach (string name in run.GetNextPrizes()) _prizes.Add(new UIPrize(130).Show(name, 1));
        int left = ForestRun.Top - run.CurForestLevel;
        // Reckoned as in the question before, but this text takes two numbers: floors to the next
        // goal, then floors to the top. Within the last stretch both would be the same, so one is
        // enough.
        lab_Tips.Text = left > ForestGoalItem.Floors
            ? Terms.Say("UI/Forest/SecondConfirmTip4", ForestGoalItem.Floors - run.CurForestLevel % ForestGoalItem.Floors, left)
            : Terms.Say("UI/Forest/SecondConfirmTip5", left);
    }

    void Click_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
