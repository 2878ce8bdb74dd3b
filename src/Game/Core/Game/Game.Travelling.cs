namespace Corvalis.Brambleton;

/// <remarks>How the player gets from place to place: the place is saved, panels close, and behind a cover one scene goes and another comes.</remarks>
public sealed partial class Game
{
    const float SecondsAfterPanels = .3f;
    const float SecondsBeforeSceneLoad = .1f;

    static SceneID m_currentScene = SceneID.GAME_LOADER;
    static string m_nextLevelID = "";
    static GameStateID _nextState;
    static bool _isWaitingForFlushToLoadScene;
    static bool _didReceiveFlushToLoadLevel;
    static bool _isLoadingLevel;
    static bool _areGoalsLocked;

    /// <summary>The player has tapped the login screen. Until then the first place waits.</summary>
    public static bool UserStartPlay { get; set; }

    /// <summary>Off while a scene is being changed.</summary>
    public static bool UpdateSceneLoading { get; private set; } = true;

    /// <summary>From the save before a change of place until the new place is built.</summary>
    public static bool IsChangingScenes { get; private set; }

    /// <summary>The home camp's level; empty until the player has been there.</summary>
    public static string m_mostRecentHomeID { get; set; } = "";

    public static string m_mostRecentLevelID { get; set; } = "";

    /// <summary>Where the last run ended; empty when it was no level.</summary>
    public static string GamePreviouslyExitedOnLevelID { get; set; } = "";

    /// <summary>The home camp's name from before it grew: its save has to be read under it once.</summary>
    public static string? LastDiffHomeLevel { get; set; }

    /// <summary>Whether the home camp had another name in the player's save.</summary>
    public static bool MapDiffFromSave { get; set; }

    public static bool IsCampUnlocked => m_mostRecentHomeID != "";

    /// <summary>Leaves the place and goes to a level.</summary>
    public static void LoadLevel(string levelID)
    {
        bool isHome = LevelDataManager.LevelData.GetValueOrDefault(levelID) is { IsAHomeArea: true };
        bool isSameLevel = m_currentScene == SceneID.Scene_Level && CurrentLevelID == levelID;
        string text = ScriptLocalization.Get(isHome ? "Script/Load_EnteringCamp" : "Script/Load_EnteringLevel");
        SetOff(GameStateID.LoadingLevel, text, saveState: !isSameLevel, isDemonIsland: levelID == Consts.LEVEL_ISLAND);
        m_nextLevelID = levelID;
        Level.ReadAhead(levelID);
    }

    public static void Request_LoadHome()
    {
        if (m_mostRecentHomeID is not ("" or Consts.LEVEL_HOME)) RenameHome(m_mostRecentHomeID);
        m_mostRecentHomeID = Consts.LEVEL_HOME;
        LoadLevel(m_mostRecentHomeID);
    }

    /// <summary>Ends the level and goes home: there is no map of the world any more.</summary>
    public static void Request_LoadWorldMap()
    {
        EndLevel();
        Request_LoadHome();
    }

    /// <summary>Ends the level, but stays where the player is.</summary>
    public static void EndLevel()
    {
        if (InAHomeArea)
        {
            ReportBetterScore();
            LevelUtils.EndLevel(CurrentLevel!, EnumLevelEndStatus.CAMP);
        }
        else if (CurrentLevel is { State: LevelStateID.Playing } level) LevelUtils.EndLevel(level, EnumLevelEndStatus.LEAVE);
    }

    /// <summary>The level that is played was won.</summary>
    public static void LevelCompleted() => Finish(LevelStateID.Complete);

    /// <summary>The level that is played was lost.</summary>
    public static void Defeated() => Finish(LevelStateID.Defeat);

    static void Finish(LevelStateID end)
    {
        if (CurrentLevel is { State: not (LevelStateID.Complete or LevelStateID.Defeat) } level) level.SetState(end);
    }

    static void RenameHome(string oldID) => (LastDiffHomeLevel, MapDiffFromSave) = (oldID, true);

    /// <summary>From here on the place of before is saved, and nothing counts for a goal any more.</summary>
    /// <param name="saveState">Whoever begins a level anew doesn't want it saved.</param>
    static void SetOff(GameStateID state, string loadingText, bool saveState = true, bool isDemonIsland = false)
    {
        ShowScreenTransition(loadingText, isDemonIsland);
        IsChangingScenes = true;
        if (saveState) SaveCurrentSceneAndPlayerData();
        GoodsShipManager.PreChangeLevelClearData();
        LockGoals();
        _nextState = state;
        if (GameState != GameStateID.InFriendCamp) GameState = state; // a visit lasts until the friend's camp is gone, or it would be saved as the player's own
        _isWaitingForFlushToLoadScene = true;
        _didReceiveFlushToLoadLevel = false;
        DEBUG.Log("Load scene");
        Instance.StartRoutine(ClosePanelsBeforeSceneLoad());
    }

    static void LockGoals()
    {
        if (!_areGoalsLocked) GoalManager.DisableGoalProgression();
        _areGoalsLocked = true;
    }

    static void UnlockGoals()
    {
        if (_areGoalsLocked) GoalManager.EnableGoalProgression();
        _areGoalsLocked = false;
    }

    static IEnumerator<Wait?> ClosePanelsBeforeSceneLoad()
    {
        if (UIManager.HasUI)
        {
            float longest = UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);
            DEBUG.Log($"await times:{longest}");
            yield return Wait.Seconds(longest + SecondsAfterPanels);
            yield return null;
        }
        LocalDB.RequestServerPDTTime(null);
        yield return Wait.Seconds(SecondsBeforeSceneLoad);
        _didReceiveFlushToLoadLevel = true;
        if (UILoadingLogin.Exists) UILoadingLogin.Instance.UpdateBtnState();
    }

    static bool TryReleaseSceneLoad()
    {
        if (!_didReceiveFlushToLoadLevel || !UserStartPlay) return false;
        _isWaitingForFlushToLoadScene = false;
        UpdateSceneLoading = false;
        Instance.StartRoutine(ChangeScene());
        return true;
    }

    /// <summary>Goes in steps, so that the bar moves.</summary>
    static IEnumerator<Wait?> ChangeScene()
    {
        if (_isLoadingLevel)
        {
            EngineLog.Error($"Tried to load a level while already loading a level! sceneId={SceneID.Scene_Level}");
            yield break;
        }
        _isLoadingLevel = true;
        m_currentScene = SceneID.SCENE_SWITCH;
        Feature.Tell(static it => it.OnLeaving());
        foreach (float progress in (float[])[.25f, .5f, .75f])
        {
            SetScreenTransitionProgress(progress);
            yield return null;
        }
        Scenes.Load(GameScenes.SceneLevel);
        _isLoadingLevel = false;
        SetScreenTransitionProgress(.96f);
        UpdateSceneLoading = true;
    }
}
