namespace Corvalis.Brambleton;

/// <remarks>What happens in each frame, in its binding order.</remarks>
public sealed partial class Game
{
    /// <summary>It is on from the start, so the state goes on before anything on the board does.</summary>
    protected override void OnUpdate()
    {
        if (_isWaitingForFlushToLoadScene && !TryReleaseSceneLoad()) return;
        if (!_hasStartedLoading && GameLoader.Exists)
        {
            _hasStartedLoading = true;
            StartRoutine(Coroutine_LoadGameData());
        }
        if (!IsLoaded || !UserStartPlay || !UpdateSceneLoading) return;

        BuffImproveManager.UpdateSceneBuffTimeOut();
        UpdateState();
        LocalDB.CheckForSleep();
        Absence.Watch();
        CheckMidnight();
        Update_AndroidBackButtonPress();
        CheckFps();
    }

    /// <summary>It is on from the start, so it moves things before they set their depth.</summary>
    protected override void OnLateUpdate()
    {
        if (GameState < GameStateID.WorldMap) return;
        if (GameState == GameStateID.InFriendCamp) InputManager.LateUpdate_VisitCamp();
        if (GameState == GameStateID.InLevel) InputManager.LateUpdate_PlayingState();
        CameraManager.Instance.LateUpdate_Custom();
        InputManager.FinalUpdate();
    }

    static void UpdateState()
    {
        switch (GameState)
        {
            case GameStateID.LoadingLevel:
                Update_FinishLevelLoad();
                break;
            case GameStateID.LoadingFriendCamp:
                Update_FinishLoadingFriendCamp();
                break;
            case GameStateID.InLevel when CurrentLevel is { } level:
                level.Update();
                break;
            case GameStateID.InLevel:
                EngineLog.Error("Something has gone horribly wrong: GameState == InLevel but CurrentLevel == null!");
                break;
        }
    }
}
