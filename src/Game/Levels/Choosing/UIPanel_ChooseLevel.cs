/*
 * Shows the pages of levels and takes the player through what his last win has opened.
 * InitFromDefinition stores what the caller wants, OnRefresh loads the unlocked levels and makes
 * the pages from them, and OnShowEnd either starts Reveal or shows everything at once.
 * LevelManager.isFinishLevelCB steers this: while it is true, pages are made as they were before
 * the win, and Reveal clears it when the player has seen the change. OnHideBegin ends that state
 * early if the panel goes before then. _target holds the level looked at, which scrolling,
 * pointing and the search for stars share.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The way up the hill, from level to level.</summary>
[Panel(ModalChooseLevelDefinition.Path)]
public sealed partial class UIPanel_ChooseLevel : PopupUIBase, IModalDialog
{
    const int ChangeEnergyBarDepth = 43;
    const float SecondsUntilLesson = 1;

    readonly UIWrapContent_ChooseLevelPage wrapContent;
    readonly UITally LevelStarCount = new("2b50", 190, 64) { Tapped = InLevel_UIEventHandler.StarTallyTapped };
    readonly UIButton _missingStars, mapBtn;
    readonly Component_CurrencyBar Obj_ChalicesEnergy = new(CurrencyID.Energy, "1f375", 190) { isLevelUI = true, Below = new Component_EnergyAppointment() };
    readonly Component_Plume_WorldPremiumShortcut _dew = new();
    readonly Component_Plume_ToUnlockCamp _untilSuitcases = new();
    readonly UIButton closeBtn;

    public UIPanel_ChooseLevel()
    {
        // CreateItem reads unlockLevelData, which is empty until OnRefresh fills it; the page
        // count is set only there.
        wrapContent = new(CreateItem);
        new Pinned(.5f, .5f, wrapContent, border: 0).SceneObject.Parent = mainContainer;
        Pin(mainContainer, 0, 0, Row(Gap,
            LevelStarCount, _missingStars = Round(Blue, new UIStar(40, 0), Event_JumpTpEmptyStarLevel, 64), mapBtn = Round(Paper, Icon("26f0-fe0f", 46, 3), OpenMap, 64), Obj_ChalicesEnergy, _dew));
        Pin(mainContainer, 1, 0, closeBtn = Round(Red, Sign.Cross, ClosePanel, 88));
        AddSuitcases();
        Pin(mainContainer, .5f, 1, _untilSuitcases);
        bgMaskBtn.Tapped = ClosePanel;
    }

    /// <remarks>Won levels bring suitcases, and the feature puts them there.</remarks>
    partial void AddSuitcases();

    partial void ShowSuitcases();

    partial void TeachOfSuitcases();

    /// <summary>What is open, as of this showing.</summary>
    public LevelManager.CreateLevelData unlockLevelData { get; private set; } = new();

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Cycle);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Another kind of definition makes this cast throw.
        var wish = (ModalChooseLevelDefinition)definition;
        (isShowUseTween, isHideUseTween) = (wish.isShowUseTween, wish.isHideUseTween);
        _showLevelID = wish.showAssignLevel ? wish.showLevelID : "";
        // After a finished level Reveal does the leading, so the level is pointed at only without
        // one.
        _isSentThere = wish is { showAssignLevel: true, isFinishLevelCB: false };
        LevelManager.isFinishLevelCB = wish.isFinishLevelCB;
    }

    /// <summary>
    /// The order matters. FollowAvatar and FindNewLevels read unlockLevelData, and the pages made
    /// for PageCount read what those two have found: where the picture stands and which levels
    /// still have to look asleep. ScrollToStart comes last because it needs the pages.
    /// </summary>
    public override void OnRefresh()
    {
        unlockLevelData = LevelManager.GetUnlockLevelData();
        FollowAvatar();
        FindNewLevels();
        wrapContent.PageCount = unlockLevelData.maxLevelPageIndex;
        ScrollToStart();
        LevelStarCount.Text = $"{LevelDataManager.TotalStarsEarned}/{LevelDataManager.TotalStarsPossible}";
        _missingStars.SceneObject.Active = LevelDataManager.TotalLevelStarsEarned > 0;
        ShowSuitcases();
        QVAnalyticsHelper.StartInLevelTime();
    }

    public override void OnShowBegin()
    {
        CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: false, enableBtn: true);
        Obj_ChalicesEnergy.RefreshInfo();
        _dew.CheckStats();
        _untilSuitcases.CheckStats();
    }

    public override void OnShowEnd()
    {
        // A level that was reset isn't celebrated. The flag falls only now, after the pages were
        // made, so new levels may still lie there asleep; ShowNewLevelsAtOnce below wakes them.
        if (LevelManager.isResetLevelCB) LevelManager.isFinishLevelCB = false;
        LevelManager.isResetLevelCB = false;
        if (LevelManager.isFinishLevelCB)
        {
            StartRoutine(Reveal());
            return;
        }
        ShowNewLevelsAtOnce();
        // Pointing relies on _target, which ScrollToStart has set to the wanted level. Being sent
        // somewhere goes before the first tasks, which would scroll away from it.
        if (_isSentThere) PointAtTarget();
        else if (UI_TutorManager.HasFirstTasks) GoTo(unlockLevelData.maxUnlockLevelIndex, glides: true);
        StartRoutine(TellOfPrize(() => DelayInvoke.DelayDo(TeachOfChests, SecondsUntilLesson)));
    }

    public override void OnHideBegin()
    {
        // Still true here means that Reveal hasn't come to its end. It must be read before the
        // next line clears it, and the pages are made anew only after the clearing, so that they
        // show the new place of the picture and no level held back.
        bool isWaking = LevelManager.isFinishLevelCB;
        LevelManager.isFinishLevelCB = false;
        _newLevels.Clear();
        LevelManager.newUnlockItemList.Clear();
        if (isWaking) wrapContent.PageCount = unlockLevelData.maxLevelPageIndex; // if it is only covered, he comes back to what has woken
    }

    public override void OnRemove()
    {
        wrapContent.PageCount = 0; // the next time, they are made anew
        QVAnalyticsHelper.StopInLevelTime();
        if (InterstitialAD_BackHome.ReadyToShowAD() && Game.InAHomeArea) InterstitialAD_BackHome.ShowAD();
    }

    public override void GoBack() => ClosePanel();

    public void ClosePanel() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    /// <summary>Where cups fly.</summary>
    public SceneObject Tea => Obj_ChalicesEnergy.Icon;

    /// <summary>Tea that flies here is seen to arrive.</summary>
    public static void DepthChalicesEnergyChange(bool isRaised)
    {
        // If the panel isn't there, the match fails and nothing happens.
        if (UIManager.GetUIByPrefabName(ModalChooseLevelDefinition.Path) is UIPanel_ChooseLevel panel)
            panel.Obj_ChalicesEnergy.SceneObject.Depth = isRaised ? ChangeEnergyBarDepth : 0;
    }

    /// <summary>Leads from star to star that is still to be had.</summary>
    void Event_JumpTpEmptyStarLevel()
    {
        int last = unlockLevelData.maxUnlockLevelIndex, first = unlockLevelData.minUnlockLevelIndex;
        // First the levels after the target, then those before it. With levels 1 to 8 and target 5
        // that is 6, 7, 8, 1, 2, 3, 4. Math.Max keeps the counts from going below zero, which
        // Range would refuse, when the target lies at or beyond the last level.
        int[] others = [.. Enumerable.Range(_target + 1, Math.Max(0, last - _target)), .. Enumerable.Range(first, Math.Max(0, Math.Min(_target, last) - first))];
        var seen = Find(_target);
        if (seen) seen.StopPointing();
        // The target itself isn't among the others, so if none of them has an empty star, this
        // goes to the last unlocked level.
        GoTo(others.FirstOrDefault(static index => LevelManager.GetActiveLevelData(index) is { HasEmptyStar: true }, last), glides: true);
        // GoTo has changed _target, so this finds another item than the one that stopped pointing
        // above.
        var found = Find(_target);
        if (found) found.Point();
    }

    /// <summary>The whole hill lies over this part of it.</summary>
    static void OpenMap() => UIManager.Instance.OpenUIPanel(UIPanel_WorldMap.Path, UILayer.Popup, hideOpenUI: false);

    void OnLevelTapped(ChooseLevelPageItem item)
    {
        // An item without a level is asleep. Tapping it says so, unless it is only coming soon or
        // is about to wake up before the player's eyes.
        if (item.LevelData is { } level)
        {
            // Set before the return below, so the next search for stars starts from the tapped
            // level even if nothing opens.
            _target = level.LevelIndex;
            if (level is { IsChallenge: true, TimesWon: >= LevelManager.WinsOfChallenge }) return; // it is about to become the plain level again
            UIManager.Instance.OpenUIPanel(new LevelInfoModalDialogDefinition(level), UILayer.PopupNear, hideOpenUI: false);
        }
        else if (!item.IsComingSoon && !IsWakingUp(item)) UIManager.ShowUIFloatingText(Terms.Find("UI/Level/Asleep"));
    }
}
