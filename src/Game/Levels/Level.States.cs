namespace Corvalis.Brambleton;

/// <remarks>A level is played, and then won, lost or begun anew.</remarks>
public sealed partial class Level
{
    /// <summary>Until the end of a level is played step by step, that of a win or a defeat is this long.</summary>
    const float SecondsToFarewell = 2;

    const float k_win_pauseBeforeHealDeadLand = 2;
    const float MusicFadeAfterWin = 2;

    Timer m_stateDelay = new();
    LevelCompleteStateID m_completedState;

    public LevelStateID State { get; private set; }

    /// <summary>Whether goals count what happens. What the winning merge has brought about still does.</summary>
    public bool AllowGoalProgress => State == LevelStateID.Playing
        || State == LevelStateID.Complete && m_completedState is LevelCompleteStateID.NONE or LevelCompleteStateID.PauseBeforeHealDeadLand;

    /// <summary>The only way to win, lose or reset a level. Only a level that is played can be won.</summary>
    public void SetState(LevelStateID newState)
    {
        if (newState == State || newState == LevelStateID.Complete && State != LevelStateID.Playing) return;
        State = newState;
        m_stateDelay = new(SecondsToFarewell);
        if (newState == LevelStateID.Complete) BeginWin();
        QVAnalyticsHelper.Level_End(Data.LevelIndex, ID, newState, newState == LevelStateID.Complete ? Data.GetNumStarGoalsComplete() : 0);
    }

    /// <summary>Called once all that belongs to the place is ready.</summary>
    public void LoadComplete_StartPlaying()
    {
        State = LevelStateID.Playing;
        Data.WindLootData?.InitForNewLevel();
        if (RewardsSavedToFile || LevelComplete) JustLoaded_ButRewardsComplete_ExitToWorld();
        else if (!IsDemonIsland() && Board.Instance.LivingCells.Count == 0) SetState(LevelStateID.Defeat);
        Currencies.UpdateShopPips();
        Currencies.UpdateShopBanners(CurrencyID.Emblems, isFirstLoad: true);
        GoalManager.RefreshActiveGoals();
        QVAnalyticsHelper.Level_Start(Data.LevelIndex, ID);
        StartMusic();
    }

    void BeginWin()
    {
        LevelComplete = true;
        QVAnalyticsHelper.Level_Complete(Data.LevelIndex);
        if (!Data.EverCompleted) Track.LevelWin_FirstTime(Data);
        AdjustEvents.OnLevelComplete(ID);
        ChallengeLevelController.Deactivate();
        InLevel_UIEventHandler.HideNonLevelWinUI();
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeOut(MusicFadeAfterWin, 0, pauseAfterFade: false);
        Data.PlayLevelCompleteSound();

        bool hasDecayed = DrawnObject.GetAllDrawnObjects().Any(static it => it && it.IsInAKillableState() && it.Definition.IsDecayObject);
        if (!hasDecayed && !Board.Instance.HasDeadCells) SetToUnsummonDelayState();
        else (m_completedState, m_stateDelay) = (LevelCompleteStateID.PauseBeforeHealDeadLand, new(k_win_pauseBeforeHealDeadLand));
    }

    /// <summary>The game has ended before the win was counted. That is made good now, and the player goes home.</summary>
    void JustLoaded_ButRewardsComplete_ExitToWorld() =>
        (State, m_completedState) = (LevelStateID.Complete, LevelCompleteStateID.ReturnToWorldMap);
}
