/*
 * Turns a finished scene change into a place that can be played. The scene handler keeps
 * m_currentScene up to date, and both finishing updates return at once while it is SCENE_SWITCH.
 * After that they clear what the last scene left behind, build the level, ready input and camera,
 * and lift the cover. If the player's own level can't be built, GiveUp takes over and leads home,
 * or to the fatal popup if home itself has failed.
 */
namespace Corvalis.Brambleton;

/// <remarks>What happens once a new scene stands: the place of before is forgotten, and the new one is built in it.</remarks>
public sealed partial class Game
{
    protected override void OnCreated() => Scenes.Changed += OnSceneLoaded;

    protected override void OnDestroyed() => Scenes.Changed -= OnSceneLoaded;

    /// <summary>
    /// A loaded scene whose name is no SceneID counts as APP_LOADER.
    /// </summary>
    static void OnSceneLoaded() => m_currentScene = Scenes.Loaded switch
    {
        GameScenes.GameLoader => SceneID.GAME_LOADER,
        var name => Enum.TryParse<SceneID>(name, out var scene) ? scene : SceneID.APP_LOADER,
    };

    static void Update_FinishLevelLoad()
    {
        if (m_currentScene == SceneID.SCENE_SWITCH) return;
        SceneChangeCleanup();
        // Goals stay off through building and refreshing. Each way out from here has to switch
        // them on again, or they would stay off.
        GoalManager.DisableGoalProgression();
        if (TryBuildLevel(m_nextLevelID) is not { } level)
        {
            GoalManager.EnableGoalProgression();
            GiveUp(m_nextLevelID);
            return;
        }

        m_mostRecentLevelID = m_nextLevelID;
        DEBUG.Log("Load Level Complete.");
        // Set before PrepareView, which reads it to decide on the scroll lock.
        GameState = GameStateID.InLevel;
        PrepareView();
        level.Data.TryUpdateActiveGoalSetIfChainsExist(force: false);
        GoalManager.HomeLoaded_RefreshHaveObjectGoals();
        InLevel_UIEventHandler.Instance.CurrentLevelReady();
        level.LoadComplete_StartPlaying();
        GoalManager.RefreshActiveGoals();
        GoalManager.EnableGoalProgression();
        if (InAHomeArea) m_mostRecentHomeID = level.ID;
        LevelDataManager.ReTallyNumStarsEarned();
        HideScreenTransition();
    }

    static void Update_FinishLoadingFriendCamp()
    {
        if (m_currentScene == SceneID.SCENE_SWITCH) return;
        GameState = GameStateID.InFriendCamp; // before the level is built, so that the player's own camp isn't read
        SceneChangeCleanup();
        CommonUISystem.Instance.mainPanel.SceneObject.Active = false;
        TryBuildLevel(Consts.LEVEL_HOME);
        PrepareView();
        HideScreenTransition();
    }

    static void PrepareView()
    {
        InputManager.allowDrag = true;
        // Only a level of the player's own can lock the camera; in a friend's camp this is false.
        CameraManager.Instance.isLocked = GameState == GameStateID.InLevel && ScrollLockActive;
        CameraManager.Instance.PrepareForPlay();
    }

    static void SceneChangeCleanup()
    {
        DrawnObject.SceneChangeCleanup();
        Monster.Monster_SceneChangeCleanup();
        ParticleManager.SceneChangeCleanup();
        UPoolCache.Instance.SceneChangeCleanup();
        MasterObjectMover.Instance.SceneChangeCleanup();
        CriticalMassRemoval.SceneChangeCleanup();
        LevelUtils.levelStats.Reset();
        IsChangingScenes = false;
    }

    /// <returns>Null if it fails.</returns>
    static Level? TryBuildLevel(string levelID)
    {
        try
        {
            // A level already held under this ID is built as it is; otherwise it is loaded by its
            // ID.
            return _drawnLevel?.ID == levelID ? Level.Build(_drawnLevel) : Level.Load(levelID);
        }
        catch (Exception exception)
        {
            EngineLog.Error($"Error when loading level: {levelID}. {exception}");
            return null;
        }
    }

    /// <summary>A level that can't be built leads home, and begins anew the next time. Without a home there is nowhere to go.</summary>
    static void GiveUp(string levelID)
    {
        CurrentLevel = null;
        if (Level.IsHomeLevel(levelID))
        {
            ShowFatalFailurePopup();
            return;
        }
        var data = LevelDataManager.LevelData.GetValueOrDefault(levelID);
        Request_LoadHome();
        // Home areas and event levels keep their saves. An ID without data gives null, which
        // doesn't match, so nothing is deleted.
        if (data is { IsAHomeArea: false, EventType: EventTypeID.NONE }) Level.DeleteSaveFileAndBackup(levelID);
    }
}
