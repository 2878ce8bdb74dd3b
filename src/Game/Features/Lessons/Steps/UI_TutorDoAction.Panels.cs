namespace Corvalis.Brambleton;

/// <remarks>Panels and the HUD.</remarks>
public sealed partial class UI_TutorDoAction
{
    const string WasIntroduced = "BP_NST";
    const float SecondsUntilOffer = .2f;

    static bool unlimitedEngeryPushed;

    public static void CloseAllUI() => UIManager.Instance.CloseAllUI(progressCB: true, isUseTween: true);

    public static void RefreshUIGoal()
    {
        if (Game.CurrentLevel?.Data is { ActiveStarGoals: { } goals } level && (level.IsAHomeArea || level.IsEventLevel))
            GoalManager.SetLevelGoalsTextAndState(goals, level.LevelID);
    }

    public static void ForceUnfoldMenu() => CommonUISystem.Instance.mainPanel.InfoldBtn.ForceUnfold();

    /// <summary>Once in each run, the free work is offered.</summary>
    public static void OpenLimitlessWindow() => DelayInvoke.DelayDo(static () =>
    {
        if (unlimitedEngeryPushed) return;
        unlimitedEngeryPushed = true;
        Game.WhenNothingShows(static () => CommonUISystem.Instance.mainPanel.ElvesLimitlessWork.Event_BtnClick());
    }, SecondsUntilOffer, ignoreTimeScale: true);

    /// <summary>The open book turns to the breed that the lesson is about.</summary>
    public static void SwitchTabViewToCrimson()
    {
        if (UIManager.GetUIByPrefabName(Doors.Book) is not ElvesBook.ElvesBookView { Controller: { } book } view)
        {
            EngineLog.Notice($"没找到！{Doors.Book}");
            return;
        }
        var tab = view.GetTab("Obj/Chain/Green Dragons");
        if (!tab) tab = book.GetDefaultActiveTab();
        if (tab) book.OnSwitchTab(tab, forceSwitch: true);
    }

    /// <summary>The first prize of the open pass holds still, so that a lesson can point at it.</summary>
    public static void DisableBattlePassItemTween()
    {
        var pass = UIManager.GetUIByPrefabName(UIPanel_BattlePass.Path);
        var first = pass ? pass.SceneObject.GetAll<UI_BattlePassItem>().FirstOrDefault() : null;
        if (first) Tween.Stop(first!.SceneObject);
    }

    public static void BattlePass_ShowNewElfIntro()
    {
        var pass = UIManager.GetUIByPrefabName(UIPanel_BattlePass.Path);
        if (!Game.GoodsShipOn && pass) UIManager.Instance.CloseUIPanel(pass, firstUIShowTween: false);
        Game.WhenNothingShows(static () =>
        {
            if (Prefs.GetInt(WasIntroduced) != 0) return;
            Prefs.SetInt(WasIntroduced, 1);
            UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_ElfIntroduce.Path, UILayer.PopupNear, hideOpenUI: false);
        });
    }

    /// <summary>Whoever has something to fetch there is led to it once the lesson is over.</summary>
    public static void OpenGifts() => Game.WhenNothingShows(static () =>
    {
        if (LocalDB.hasNormalLoginReward7Day || LocalDB.hasVideoLoginReward7Day) UIManager.Show(Doors.Gifts, page: "");
    });
}
