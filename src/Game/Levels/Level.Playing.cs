namespace Corvalis.Brambleton;

/// <remarks>What happens in each frame, and when the board stands still.</remarks>
public sealed partial class Level
{
    readonly Timer m_sessionDuration = new(0);
    float autoSaveElapsed;

    /// <summary>Seconds that the place was played for since the player has come, pauses included.</summary>
    public static float trackEventUsedSeconds { get; set; }

    /// <summary>Dew that was paid since then to bring things home from won levels.</summary>
    public static int trackEventFinishLevelDiamondSpend { get; set; }

    /// <summary>While it runs, the book doesn't play the sound of a discovery again.</summary>
    public static Timer? TimeUntilCanReplayDiscoverySound { get; set; }

    /// <summary>Seconds that the level was played for, earlier visits included.</summary>
    public float PlayerTime => m_playerTime.TimeLeft;

    public float SessionDuration => m_sessionDuration.TimeLeft;

    /// <summary>Open dialogs; while there is one, the board stands still.</summary>
    public List<Component_Plume_IsModal> ActivePausers { get; } = [];

    /// <summary>Called in each frame while the place is played.</summary>
    public void Update()
    {
        AutoSaveTick();
        switch (State)
        {
            case LevelStateID.Playing:
                Update_Playing();
                break;
            case LevelStateID.Complete:
                Update_Complete();
                break;
            case LevelStateID.Defeat:
                Update_Defeat();
                break;
            case LevelStateID.Resetting:
                Update_Resetting();
                break;
        }
        TimeUntilCanReplayDiscoverySound?.Update(Clock.FrameTime);
    }

    /// <summary>Whether creatures, objects and timers on the board go on.</summary>
    /// <param name="ignoreUI">For what goes on behind open panels.</param>
    public bool ShouldSimulateLevel(bool ignoreUI)
    {
        if (State == LevelStateID.Complete && m_completedState is LevelCompleteStateID.BringHomeMenu or LevelCompleteStateID.ReturnToWorldMap) return false;
        if (Component_UIButtonEventHandler.ElfBookBlockFastMerge) return true;
        return (ignoreUI || UIManager.IsPacking || ActivePausers.Count == 0 && !UIManager.HasUI)
            && !Game.IsChangingScenes && !ChallengeLevelController.IsShopTutorialRunning && !TomeTip.AnyTutorialShowing;
    }

    void Update_Playing()
    {
        trackEventUsedSeconds += Clock.FrameTime;
        bool simulates = ShouldSimulateLevel(ignoreUI: false);
        ChallengeLevelController.SetPaused(!simulates || InLevel_UIEventHandler.IsAnnouncingGoal);
        if (!simulates) return;
        m_playerTime.AddTime(Clock.FrameTime);
        m_sessionDuration.AddTime(Clock.FrameTime);
        Data.WindLootData?.Update();
    }

    void AutoSaveTick()
    {
        autoSaveElapsed += Clock.FrameTime;
        if (LevelComplete || autoSaveElapsed <= BrambletonAppConfig.AUTO_SAVE_INTERVAL) return;
        autoSaveElapsed = 0;
        QVSaveLoad.AutoSaveLevel();
    }
}
