namespace Corvalis.Brambleton;

/// <remarks>A level is played, and then won, lost or begun anew.</remarks>
public sealed partial class Level
{
    const float MusicFadeAfterWin = 2;

    Timer m_stateDelay = new();

    public LevelStateID State { get; private set; }

    /// <summary>Whether goals count what happens. All that the winning merge brings about still does.</summary>
    public bool AllowGoalProgress => State == LevelStateID.Playing || _isWinSettling;

    /// <summary>The only way to win, lose or reset a level. Only a level that is played can be won, and nothing takes the win away.</summary>
    public void SetState(LevelStateID newState)
    {
        if (newState == State || State == LevelStateID.Complete || newState == LevelStateID.Complete && State != LevelStateID.Playing) return;
        State = newState;
        if (newState == LevelStateID.Complete) BeginWin();
        if (newState == LevelStateID.Defeat) m_defeatedState = LevelDefeatedStateID.SummonOnslaught;
        if (newState == LevelStateID.Resetting) m_resettingState = ResettingStateID.StartReset;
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
        StartMusic();
    }

    /// <summary>The game has ended before the win was counted. That is made good now, and the player goes home.</summary>
    void JustLoaded_ButRewardsComplete_ExitToWorld() =>
        (State, m_completedState) = (LevelStateID.Complete, LevelCompleteStateID.ReturnToWorldMap);
}
