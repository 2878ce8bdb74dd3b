namespace Corvalis.Brambleton;

/// <remarks>How a level goes on, and when it stands still.</remarks>
public sealed partial class Level
{
    const float SecondsToFarewell = 2;

    readonly Timer m_sessionDuration = new(0);
    readonly Timer m_stateDelay = new(SecondsToFarewell);
    float autoSaveElapsed;

    public LevelStateID State { get; private set; }

    /// <summary>Seconds that the level was played for, earlier visits included.</summary>
    public float PlayerTime => m_playerTime.TimeLeft;

    public float SessionDuration => m_sessionDuration.TimeLeft;

    /// <summary>Open dialogs; while there is one, the board stands still.</summary>
    public List<Component_Plume_IsModal> ActivePausers { get; } = [];

    /// <summary>Whether goals count what happens.</summary>
    public bool AllowGoalProgress => State == LevelStateID.Playing;

    /// <summary>The only way to win, lose or reset a level. Only a level that is played can be won.</summary>
    public void SetState(LevelStateID newState)
    {
        if (newState == State || newState == LevelStateID.Complete && State != LevelStateID.Playing) return;
        State = newState;
        m_stateDelay.Reset();
        if (newState != LevelStateID.Complete) return;
        LevelComplete = true;
        Data.PlayLevelCompleteSound();
    }

    /// <summary>Called once all that belongs to the place is ready. A level that was won, but never left, is left now.</summary>
    public void LoadComplete_StartPlaying()
    {
        State = LevelStateID.Playing;
        if (RewardsSavedToFile || LevelComplete) State = LevelStateID.Complete;
        else if (!IsDemonIsland() && Board.Instance.AllCells.TrueForAll(static cell => cell.Dead)) SetState(LevelStateID.Defeat);
        StartMusic();
    }

    /// <summary>Called in each frame while the place is played.</summary>
    public void Update()
    {
        AutoSaveTick();
        if (State == LevelStateID.Playing) Update_Playing();
        else if (State != LevelStateID.NONE && m_stateDelay.IsUpdateDone(Clock.FrameTime)) GoHome();
    }

    /// <summary>Whether creatures, objects and timers on the board go on.</summary>
    /// <param name="ignoreUI">For what goes on behind open panels.</param>
    public bool ShouldSimulateLevel(bool ignoreUI) =>
        !Game.IsChangingScenes
        && (ignoreUI || ActivePausers.Count == 0 && !UIManager.HasUI)
        && !TomeTip.AnyTutorialShowing;

    void Update_Playing()
    {
        if (!ShouldSimulateLevel(ignoreUI: false)) return;
        m_playerTime.AddTime(Clock.FrameTime);
        m_sessionDuration.AddTime(Clock.FrameTime);
    }

    void AutoSaveTick()
    {
        autoSaveElapsed += Clock.FrameTime;
        if (LevelComplete || autoSaveElapsed <= BrambletonAppConfig.AUTO_SAVE_INTERVAL) return;
        autoSaveElapsed = 0;
        Game.SaveLevelOrCamp();
    }

    /// <summary>Until winning and losing are celebrated, a finished level just leads home. What its first win gives waits there.</summary>
    [NotBuilt]
    void GoHome()
    {
        if (State == LevelStateID.Complete)
        {
            if (!Data.EverCompleted) GiveFirstReward();
            Data.CountWin(Points, PlayerTime);
        }
        if (State == LevelStateID.Defeat) Data.TimesLost++;
        if (Data.Saves) QVSaveLoad.SaveLevelStats(Data.GetSaveDataObject(), ID);
        State = LevelStateID.NONE;
        Game.DeleteCurrentLevel = true;
        Game.Request_LoadHome();
    }

    void GiveFirstReward()
    {
        if (Data.FirstDropReward is not { } reward) return;
        for (int i = 0; i < Data.FirstDropRewardCount; i++) SaveLoad.AddItemToSavedBringHomeRewards(reward.PrefabName, BringHomeFromType.Level);
    }
}
