namespace Corvalis.Brambleton;

/// <remarks>The HUD as each kind of place needs it, and what has waited until the player arrives.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilRewards = .5f;
    const float SecondsUntilArrowsGo = 5;
    const float LongestCover = .3f, CoverOfLevels = .1f; // seconds

    /// <summary>What asks for the player's attention at home, one thing after the other.</summary>
    Routine? checkTutorCor;

    /// <summary>Seconds since the program began, when the player came here.</summary>
    public double EnterLevelTimer { get; internal set; }

    /// <summary>While a win is celebrated, shops open below it.</summary>
    public bool isInLevelCompletedPanel { get; set; }

    /// <summary>Called when a place has loaded.</summary>
    public void ResetMainPanel_ForLevelOrHome(LevelData levelData)
    {
        Uncover();
        Calm.CountArrival();
        Patience.CountArrival();
        StopRoutine(checkTutorCor);
        if (levelData.IsAHomeArea || levelData.IsEventLevel) Acquaintance.Greet();
        mainPanel.Arrive();
        ResetHud(levelData);
        CountNewStars();
        StartRoutine(UIManager.Instance.returnHomeCallBack is null ? GiveReward() : ReturnHomeCallBack());
        checkTutorCor = StartRoutine(CheckTutor());
        if (levelData.IsAHomeArea) DelayInvoke.DelayDo(CheckAndRemoveTapArrow, SecondsUntilArrowsGo);
        AskAround();
        SendCopies();
        EnterLevelTimer = Clock.Uptime;
    }

    /// <summary>While a win is celebrated, nothing else is to be seen. The dew comes back where it can be spent.</summary>
    public void HideMainPanel_ForNoLevelWinUI()
    {
        HudRules.HideAll(mainPanel);
        mainPanel.InfoldBtn.SceneObject.Active = mainPanel.LockScreenBtn.SceneObject.Active = mainPanel.ObjectInfoBar.SceneObject.Active = false;
        mainPanel.Headline_TipTransitioner.HideImmediate();
        mainPanel.ToWinPanel.Hide();
        TomeTipWindowComponent.Hide();
    }

    /// <summary>Shows the goals of the place, and counts stars and pluck anew.</summary>
    public void ResetGoal()
    {
        if (Game.CurrentLevel?.Data is { } level) GoalManager.SetLevelGoalsTextAndState(level.ActiveStarGoals, level.LevelID);
        mainPanel.GoalContainer.HideAllGoalProgressPopup();
        mainPanel.TopLevelGoal.ShowLevelGoal();
        mainPanel.ToWinPanel.ResetInfo();
        mainPanel.ToWinPanel.Hide();
        InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
    }

    /// <summary>A cover that hides the next place already is left alone.</summary>
    static void Uncover()
    {
        float wait = UIManager.Instance.returnHomeCallBack is not null ? LongestCover : Game.InAwayLevel ? CoverOfLevels : 0;
        DelayInvoke.DelayDo(static () => { if (!Game.IsChangingScenes) Game.HideScreenTransition(); }, wait);
    }

    internal void ResetHud(LevelData levelData)
    {
        isInLevelCompletedPanel = false;
        mainPanel.ShowAtOnce();
        HudRules.Apply(mainPanel, levelData.Place.Hud);
        mainPanel.ResetBars();
        mainPanel.ShowMagicLock();
        SetPlayerInfo();
        Feature.Tell(static it => it.OnHudReady());
        mainPanel.SetLockScreenBtn();
        mainPanel.InfoldBtn.CheckStatus();
        ResetGoal();
        mainPanel.TopLevelGoal.Alpha = 1;
        mainPanel.ObjectInfoBar.SceneObject.Active = true;
        mainPanel.ObjectInfoBar.ClearInfo();
    }

    /// <summary>The choice of levels shows the stars that the player has come back with.</summary>
    static void CountNewStars()
    {
        if (LevelManager.lastEnterLevelInfo is { } last && LevelDataManager.LevelData.TryGetValue(last.lastEnterLevelID, out var level))
            LevelManager.lastEnterLevelInfo = last with { newStarCount = level.DisplayStars };
    }

    /// <summary>Rewards that have waited come now, unless a panel is open already.</summary>
    static IEnumerator<Wait?> GiveReward()
    {
        yield return null;
        yield return Wait.Seconds(SecondsUntilRewards);
        if (!UIManager.HasUI) UIManager.Instance.ProgressCallBack(isResetMainPanel: true);
    }

    static IEnumerator<Wait?> ReturnHomeCallBack()
    {
        yield return null;
        var waiting = UIManager.Instance.returnHomeCallBack;
        UIManager.Instance.returnHomeCallBack = null;
        waiting?.Invoke();
    }

    static void CheckAndRemoveTapArrow()
    {
        if (!IsAtHome) return;
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
            if (thing && !thing.InFog) thing.TryRemoveTapArrow();
    }
}
