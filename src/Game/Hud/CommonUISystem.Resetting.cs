namespace Corvalis.Brambleton;

/// <remarks>The HUD as each kind of place needs it, and what has waited until the player arrives.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilRewards = .5f;
    const float SecondsUntilArrowsGo = 5;

    /// <summary>Seconds since the program began, when the player came here.</summary>
    public double EnterLevelTimer { get; internal set; }

    /// <summary>Whether the tasks of the day were chosen in this run.</summary>
    public bool DailyTaskSystemInitialized { get; private set; }

    /// <summary>Called when a place has loaded.</summary>
    public void ResetMainPanel_ForLevelOrHome(LevelData levelData)
    {
        if (firstStart) PrepareFirstStart();
        mainPanel.ShowAtOnce();
        HudRules.Apply(mainPanel, HudRules.PlaceOf(levelData));
        mainPanel.ResetBars();
        SetPlayerInfo();
        RefreshProfilePip();
        RefreshElvesBookPIP();
        mainPanel.UpdateFrienState();
        mainPanel.InfoldBtn.CheckStatus();
        mainPanel.SetLockScreenBtn();
        ResetGoal();
        mainPanel.TopLevelGoal.Alpha = 1;
        mainPanel.ObjectInfoBar.SceneObject.Active = true;
        mainPanel.ObjectInfoBar.ClearInfo();
        StartRoutine(UIManager.Instance.returnHomeCallBack is null ? GiveReward() : ReturnHomeCallBack());
        CheckTutor();
        if (levelData.IsAHomeArea) DelayInvoke.DelayDo(CheckAndRemoveTapArrow, SecondsUntilArrowsGo);
        AskAround();
        SendCopies();
        EnterLevelTimer = Clock.Uptime;
    }

    internal void ChooseDailyTasks()
    {
        if (!DailyTaskSystemInitialized) DailyTaskSystem.UpdateDailyTaskData(DrawnObject.TotalDragonPower);
        DailyTaskSystemInitialized = true;
    }

    /// <summary>While a win is celebrated, only the dew is left to be seen.</summary>
    public void HideMainPanel_ForNoLevelWinUI()
    {
        HudRules.HideAll(mainPanel);
        mainPanel.Bar_Premium.SceneObject.Active = true;
        mainPanel.InfoldBtn.SceneObject.Active = mainPanel.LockScreenBtn.SceneObject.Active = mainPanel.ObjectInfoBar.SceneObject.Active = false;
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

    /// <summary>Begins the lesson whose turn it is.</summary>
    [NotBuilt]
    static void CheckTutor() { }

    static void CheckAndRemoveTapArrow()
    {
        if (!Game.InAHomeArea || Game.GameState != GameStateID.InLevel) return;
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
            if (thing && !thing.InFog) thing.TryRemoveTapArrow();
    }
}
