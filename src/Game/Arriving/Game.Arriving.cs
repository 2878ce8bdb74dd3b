namespace Corvalis.Brambleton;

/// <remarks>What happens once a new scene stands: the place of before is forgotten, and the new one is built in it.</remarks>
public sealed partial class Game
{
    protected override void OnCreated() => Scenes.Changed += OnSceneLoaded;

    protected override void OnDestroyed() => Scenes.Changed -= OnSceneLoaded;

    static void OnSceneLoaded()
    {
        m_currentScene = Scenes.Loaded switch
        {
            GameScenes.GameLoader => SceneID.GAME_LOADER,
            var name => Enum.TryParse<SceneID>(name, out var scene) ? scene : SceneID.APP_LOADER,
        };
        if (GameState == GameStateID.InFriendCamp && IsChangingScenes) GameState = _nextState;
        bool isGallery = GameState == GameStateID.InLevel && !Board.Exists;
        if (isGallery) (GameState, CurrentLevel) = (GameStateID.GameLoad, null);
    }

    static void Update_FinishLevelLoad()
    {
        if (m_currentScene == SceneID.SCENE_SWITCH) return;
        var steps = Arrive();
        if (Graphics.Gpu is not null) FrameLoop.Hold(steps);
        else while (steps.MoveNext()) { } // nobody watches
    }

    /// <summary>Goes in steps, and each frame does as much as it has time for.</summary>
    static IEnumerator<Wait?> Arrive()
    {
        LockGoals();
        SceneChangeCleanup();
        if (FrameLoop.IsStepLong) yield return null;

        foreach (var pause in BuildLevel(m_nextLevelID)) yield return pause;
        if (CurrentLevel is not { LoadComplete: true } level)
        {
            UnlockGoals();
            GiveUp(m_nextLevelID);
            yield break;
        }
        if (FrameLoop.IsStepLong) yield return null;

        if (!level.Data.Place.Lasts) RememberLevel(level.Data);
        m_mostRecentLevelID = m_nextLevelID;
        DEBUG.Log("Load Level Complete.");
        GameState = GameStateID.InLevel;
        PrepareView();
        GoalManager.HomeLoaded_RefreshHaveObjectGoals();
        RemoveOreSystem.CheckStats();
        foreach (var pause in InLevel_UIEventHandler.Instance.GetReady()) yield return pause;
        if (FrameLoop.IsStepLong) yield return null;

        foreach (var pause in FrameLoop.DoElsewhere(LayAhead)) yield return pause;
        do
        {
            BoardArt.Complete(); // whoever closes the window now waits for this step, but draws no more pictures
            yield return null;
        }
        while (BoardArt.IsIncomplete);

        GC.Collect(1); // else it would come while the player does something
        if (FrameLoop.IsStepLong) yield return null;

        level.LoadComplete_StartPlaying();
        UnlockGoals();
        if (FrameLoop.IsStepLong) yield return null;

        if (InAHomeArea) ArriveHome(level);
        else QVAnalyticsHelper.TrackOrrinEventOnlyOnce("passlevel_player");
        Place.OnArrived();
        Monster.LevelLoadComplete();
        if (FrameLoop.IsStepLong) yield return null;

        foreach (var pause in FrameLoop.StartNewcomersInSteps()) yield return pause;
        if (FrameLoop.IsStepLong) yield return null;

        foreach (var pause in QVSaveLoad.WarmUp(level)) yield return pause;
        if (FrameLoop.IsStepLong) yield return null;

        SaveAhead();
        yield return null; // the frame that shows it first has enough to do
    }

    /// <summary>Else the first picture of the place would have to wait for it.</summary>
    static void LayAhead()
    {
        if (Graphics.Gpu is null) return;
        var board = Board.Instance.SceneObject;
        board.Get<LandView>()!.LayGround();
        board.Get<FogView>()!.LayIfNeeded();
    }

    static void RememberLevel(LevelData level)
    {
        LevelManager.SetLastEnterLevelData_LevelIndex(level.LevelIndex);
        LevelManager.lastEnterLevelInfo = new(level.LevelID, level.LevelIndex, level.DisplayStars, level.DisplayStars);
    }

    /// <summary>Whatever comes by at home once in a while may come now.</summary>
    static void ArriveHome(Level home)
    {
        m_mostRecentHomeID = home.ID;
        bool isNewcomer = !LevelDataManager.WasWon(Consts.LEVEL_START_1);
        Feature.Tell(it => it.OnHome(isNewcomer));
        LevelManager.OnEnterCamp();
        ReportBetterScore();
        if (LocalDB.IsUserBeforeUpgradeMap) LocalDB.CheckFreeHealDragonPower();
        LevelDataManager.ReTallyNumStarsEarned();
    }

    static void Update_FinishLoadingFriendCamp()
    {
        if (m_currentScene == SceneID.SCENE_SWITCH) return;
        GameState = GameStateID.InFriendCamp; // before the level is built, so that the player's own camp isn't read
        SceneChangeCleanup();
        CommonUISystem.Instance.mainPanel.SceneObject.Active = false;
        CommonUISystem.Instance.EnterLevelTimer = Clock.Uptime;
        foreach (var _ in BuildLevel(Consts.LEVEL_HOME)) { }
        PrepareView();
        CurrentLevel?.StartMusic();
        Feature.Tell(static it => it.OnVisit());
        HideScreenTransition();
    }

    static void PrepareView()
    {
        InputManager.allowDrag = true;
        CameraManager.Instance.isLocked = GameState == GameStateID.InLevel && ScrollLockActive;
        CameraManager.Instance.PrepareForPlay();
    }

    static void SceneChangeCleanup()
    {
        DrawnObject.SceneChangeCleanup();
        Monster.Monster_SceneChangeCleanup();
        Enemy.Enemy_SceneChangeCleanup();
        ParticleManager.SceneChangeCleanup();
        UPoolCache.Instance.SceneChangeCleanup();
        MasterObjectMover.Instance.SceneChangeCleanup();
        CriticalMassRemoval.SceneChangeCleanup();
        LevelUtils.levelStats.Reset();
        GoodsShipManager.ClearAllShips();
        IsChangingScenes = false;
    }

    /// <summary>Goes in steps. If one of them fails, the level never gets complete.</summary>
    static IEnumerable<Wait?> BuildLevel(string levelID)
    {
        CurrentLevel = null;
        using var steps = (_drawnLevel?.ID == levelID ? Level.Build(_drawnLevel) : Level.Load(levelID)).GetEnumerator();
        while (TryGoOn(steps, levelID)) yield return null;
    }

    /// <returns>Whether there is more to do.</returns>
    static bool TryGoOn(IEnumerator<Wait?> steps, string levelID)
    {
        try
        {
            return steps.MoveNext();
        }
        catch (Exception exception)
        {
            EngineLog.Error(
                $"Error when loading level: {levelID}. Returning to world map. If it isn't a camp level, its save will also be deleted. {exception}");
            return false;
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
        if (data is { Place.Lasts: false }) Level.DeleteSaveFileAndBackup(levelID);
    }
}
