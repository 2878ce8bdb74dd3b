namespace Corvalis.Brambleton;

/// <remarks>Pause, focus, and the ways out of the game.</remarks>
public sealed partial class Game
{
    const float SecondsToLastWords = .2f;
    const double SecondsOfFirstLook = 5;

    public static bool IsShuttingDown { get; private set; }

    /// <summary>Asks the player whether he wants to leave.</summary>
    public static void Quit() => UIManager.Instance.OpenUIPanel(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        Terms.Find("Script/Android_BackExitConfirm_Header"), Terms.Find("Script/Android_BackExitConfirm_Body"),
        Terms.Find("Script/Button_Exit"), obscureScreen: true, AndroidQuitConfirmed));

    /// <summary>Lets the player write to those who can help him.</summary>
    [NotBuilt]
    public static void ShowAIHelp() { }

    /// <summary>Whether the game has stopped for good. Then nothing is saved any more: it could only spoil what there is.</summary>
    public static bool HasFailed { get; private set; }

    /// <summary>Stops the game for good, behind a notice that says so.</summary>
    public static void ShowFatalFailurePopup()
    {
        HasFailed = true;
        Instance.SceneObject.Active = false;
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/FatalFailure_Header"), Terms.Find("Script/FatalFailure_Body")));
    }

    /// <summary>The saved games can't be trusted any more.</summary>
    public static void OnSyncError(string errorCode, string errorMessage)
    {
        EngineLog.Error($"The saved games can't be used: {errorCode} {errorMessage}");
        Leave(GameStateID.Error);
    }

    /// <summary>The publisher doesn't let this player in any more.</summary>
    public static void GameInBlackBoard()
    {
        DelayInvoke.StopAllCoroutineWhenGameError();
        Leave(GameStateID.GameInBlackBoard);
    }

    protected override void OnPaused(bool isPaused)
    {
        if (!isPaused) return;
        if (Clock.Uptime > SecondsOfFirstLook) LocalDB.UpdateUserPlayTime();
        SaveCurrentSceneAndPlayerData();
        LocalDB.OnExitSaveData();
    }

    protected override void OnFocused(bool hasFocus)
    {
        if (!hasFocus) return;
        if (!InAnEventArea) LocalDB.RequestServerPDTTime();
        if (CommonUISystem.Exists && CommonUISystem.Instance.CheckBackgroundTime() && InAHomeArea) CommonUISystem.Instance.BackgroundReturnPopUp();
    }

    protected override void OnQuit()
    {
        if (!IsShuttingDown) RunShutdownTasks();
        LocalDB.OnExitSaveData();
    }

    static void RunShutdownTasks()
    {
        IsShuttingDown = true;
        DEBUG.Log("Shutting Down...");
        SaveCurrentSceneAndPlayerData();
    }

    static void AndroidQuitConfirmed()
    {
        RunShutdownTasks();
        DelayInvoke.DelayDo(FrameLoop.End, SecondsToLastWords);
    }

    static void Leave(GameStateID state)
    {
        Instance.IsOn = false;
        GameState = state;
        CurrentLevel = null;
        Scenes.Load(GameScenes.Error);
    }
}
