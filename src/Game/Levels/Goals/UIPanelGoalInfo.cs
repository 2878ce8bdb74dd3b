/*
 * Shows one goal or newcomer's task with its progress, its reward and the ways to get on with it.
 * InitFromDefinition has to store the goal before OnRefresh fills the window, since ShowReward and
 * ShowSkipping read it from the fields. Searching and watching a film close the panel first and
 * then act, whereas paying closes it only on success.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What a goal or a newcomer's task asks for, how far it is, and what it pays. It can be looked for, and some can be bought.</summary>
[Panel(Path)]
public sealed class UIPanelGoalInfo : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_HomeTask";

    const float SecondsUntilSearch = .2f, SecondsForAFilm = 3;

    readonly UILabel PanelTitle;
    readonly UICommonIconItem goalIcon = new(170);
    readonly UILabel Universal_Goals_ObjectiveCount = Label("", Lead);
    readonly UILabel Universal_Goals_GoalText = Text(size: Lead, left: true);
    readonly UILabel Universal_Goals_HelpText = Text(color: Soft, left: true);
    readonly UICommonIconItem rewardIcon = new(120);

    /// <summary>Where a goal pays nothing else, it is worth a star.</summary>
    readonly UIIcon _star = Icon("2b50", 100, 4);

    readonly UILabel Universal_Goals_RewardItemName = Text(left: true);
    readonly UIButton searchBtn;
    readonly UIPrice SkipQuestPanel;
    readonly UIButton watchVideoDirectSkip;
    readonly UIButton watchVideoReduceCost;
    Goal _goal = new();

    /// <summary>Whether it is a newcomer's task.</summary>
    bool OpenAsTutorTask;

    public UIPanelGoalInfo()
    {
        // Star and reward icon share this row, and ShowReward leaves just one of them active.
        var reward = Wide(Plate(Row(Gap, _star, rewardIcon, Fill(Column(0, Wide(Text("Script/Level_OrbRewardsLable", color: Soft, left: true)), Wide(Universal_Goals_RewardItemName))))));
        PanelTitle = Window("", 860, close: OnClose, content: Column(Gap,
            Wide(Row(Far, Column(Near, goalIcon, Universal_Goals_ObjectiveCount), Fill(Column(Gap, Universal_Goals_GoalText, Universal_Goals_HelpText)))),
            reward,
            Row(Gap,
                searchBtn = Button(Green, "UI/DailyQuest/Find", OnSearchGoalObj, 270),
                watchVideoDirectSkip = Button(Blue, "UI/HomeTask/Film", WatchVideo, icon: "1f3ac"),
                watchVideoReduceCost = Button(Blue, "", WatchVideo, icon: "1f3ac"),
                SkipQuestPanel = new(SkipQuest, 240))));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// The cast is deconstructed by position, so goal and flag must keep the order of
    /// ModalDefinition_GoalInfo.Deconstruct. A definition of another type throws here.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition) => (_goal, OpenAsTutorTask) = (ModalDefinition_GoalInfo)definition;

    public override void OnRefresh()
    {
        BouncingArrow.Disable(HelpArrowTypeID.QuestStar);
        PanelTitle.Text = Terms.Find(Game.Place.GoalsTitle);
        Universal_Goals_GoalText.Text = _goal.Text;
        Universal_Goals_HelpText.Text = _goal.HelpText;
        Universal_Goals_HelpText.SceneObject.Active = _goal.HelpText != "";
        Universal_Goals_ObjectiveCount.Text = _goal.CountLabelText;
        goalIcon.SceneObject.Active = _goal.HasIcon;
        if (_goal.HasIcon) goalIcon.InitIcon(_goal.IconPrefabName, count: 0);
        searchBtn.Text = Terms.Find(GoalSearch.IsAboutALevel(_goal) ? "UI/ScoreGuide/Goto" : "UI/DailyQuest/Find");
        // A completed goal has nothing left to look for, so the button goes even if the search
        // could find it.
        searchBtn.SceneObject.Active = !_goal.m_completed && GoalSearch.CanFind(_goal);
        ShowReward();
        ShowSkipping();
        // With no film ready yet, the skipping part alone is worked out once more after three
        // seconds; the rest of the window stays as it is.
        if (!AdManager.CanShowAD()) DelayInvoke.DelayDo(LookForFilmAgain, SecondsForAFilm);
    }

    void ShowReward()
    {
        // An empty name stands for "nothing but a star" from here on.
        var (name, count) = (_goal.GetNormalRewardPrefab(), 1);
        if (OpenAsTutorTask)
        {
            // A task's reward is parsed from its group, and only the first entry is shown. A null
            // or empty group gives an empty name, and so the star.
            var rewards = new RewardItemSystem.ParseRewardGroup().ParseData(_goal.RewardPrefabName, GroupLibUseType.NewTutorTask);
            (name, count) = rewards is { groupData: [var first, ..] } ? (first.name, first.count) : ("", 0);
        }
        (rewardIcon.SceneObject.Active, _star.SceneObject.Active) = (name != "", name == "");
        // A single piece is passed as 0 and larger counts as they are: 1 becomes 0, 5 stays 5.
        if (name != "") rewardIcon.InitIcon(name, count > 1 ? count : 0);
        // A name without a definition shows "-". TrimEnd drops the space that is left when the
        // level text is empty.
        Universal_Goals_RewardItemName.Text = name == "" ? Terms.Find("UI/Goal/Star")
            : MatchObjectDefinition.GetDefinition(name) is { } kind ? $"{kind.Name} {kind.GetVisibleLevelTextShortParenthetical()}".TrimEnd() : "-";
    }

    /// <summary>Films make it cheaper, and the first does it alone.</summary>
    void ShowSkipping()
    {
        // Tasks and completed goals can't be skipped, and without canSkip neither price nor film
        // is offered.
        bool canSkip = !OpenAsTutorTask && _goal is { CanPayToSkip: true, m_completed: false };
        int price = canSkip ? InLevel_UIEventHandler.GetSkipCost(_goal) : 0;
        SkipQuestPanel.SceneObject.Active = canSkip;
        if (canSkip) SkipQuestPanel.Ask(CurrencyID.Premium, price);
        bool canWatch = canSkip && Game.InAHomeArea && SkipGoalVideoAD.CanShow() && AdManager.CanShowAD();
        // Decides between the two film buttons, so that at most one shows: one film finishes the
        // goal, or it only lowers the price.
        bool isEnough = SkipGoalVideoAD.SkipsAll(_goal);
        watchVideoDirectSkip.SceneObject.Active = canWatch && isEnough;
        watchVideoReduceCost.SceneObject.Active = canWatch && !isEnough;
        watchVideoReduceCost.Text = $"-{SkipGoalVideoAD.GetReduceGemsCount()}";
        if (canWatch) QVAnalyticsHelper.FirebaseTrackEvent("task_video_show");
    }

    /// <summary>One that comes later than this isn't offered any more: the player is about to press something else.</summary>
    void LookForFilmAgain()
    {
        // The panel may have been closed and destroyed during the three seconds, hence the test
        // before its widgets are touched.
        if (this) ShowSkipping();
    }

    void OnSearchGoalObj()
    {
        OnClose();
        // Copied to locals so that the delayed search doesn't depend on the panel, which is closed
        // by then.
        var (goal, isTask) = (_goal, OpenAsTutorTask);
        DelayInvoke.DelayDo(() => GoalSearch.Begin(goal, isTask), SecondsUntilSearch);
    }

    void SkipQuest()
    {
        // If the skip doesn't go through, the panel stays open and the player can choose again.
        if (InLevel_UIEventHandler.SkipQuest()) OnClose();
    }

    void WatchVideo()
    {
        OnClose();
        QVAnalyticsHelper.FirebaseTrackEvent("task_video_click");
        SkipGoalVideoAD.ShowAD(_goal);
    }

    void OnClose()
    {
        // Searching, skipping and watching a film come through here too, so the arrows appear
        // after any of them while that lesson is pending.
        if (Game.InDemonIsland && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1)) PointAtFirstObstacles();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }

    /// <summary>A newcomer to the island is shown what lies in his way.</summary>
    static void PointAtFirstObstacles()
    {
        // A missing cell or an empty one is passed over, as is anything that isn't an obstacle, so
        // there may be two arrows, one or none.
        foreach (var cell in new[] { Board.Instance.GetCell(13, 7), Board.Instance.GetCell(13, 8) })
            if (cell?.Occupant is var thing && thing && thing.HasCategory(CategoryID.obstacle)) thing.TryAddTapArrow();
    }
}

/// <summary>Tells about a goal.</summary>
/// <param name="isTask">Whether it is a newcomer's.</param>
public sealed class ModalDefinition_GoalInfo(Goal goal, bool isTask) : ModalDialogDefinition(UIPanelGoalInfo.Path)
{
    public void Deconstruct(out Goal about, out bool isNewcomers) => (about, isNewcomers) = (goal, isTask);
}
