namespace Corvalis.Brambleton;

/// <remarks>Pause, focus, and the ways out of the game.</remarks>
public sealed partial class Game
{
    const float SecondsToLastWords = .2f;
    const float SecondsAfterUpload = .5f;
    const float LongestUpload = 5;
    const double SecondsOfFirstLook = 5;

    public static bool IsShuttingDown { get; private set; }

    /// <summary>Whether another machine may ask for his town, and it can be sent there now.</summary>
    static bool HasCopies => LocalDB.loginState is not (UserLoginState.None or UserLoginState.Anonymous) && QVSaveLoad.HasAccount && IsPlayable && !IsShuttingDown && !HasFailed;

    static bool IsFirstLook => !IsLoaded || Clock.Uptime <= SecondsOfFirstLook;

    /// <summary>Asks the player whether he wants to leave.</summary>
    public static void Quit()
    {
        if (InterstitialAD_Exit.ReadyToShowAD()) InterstitialAD_Exit.ShowAD();
        UIManager.Instance.OpenUIPanel(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("Script/Android_BackExitConfirm_Header"), Terms.Find("Script/Android_BackExitConfirm_Body"),
            Terms.Find("Script/Button_Exit"), obscureScreen: true, AndroidQuitConfirmed), UILayer.MostTop, ShowUIType.ReplaceSameAndShow, hideOpenUI: false);
    }

    /// <summary>The player has closed the window. If another machine may ask for his town, it gets the latest first; closed once more, the game is gone at once.</summary>
    public static void Close()
    {
        if (HasCopies) AndroidQuitConfirmed();
        else FrameLoop.End();
    }

    /// <summary>Whether the game has stopped for good. Then nothing is saved any more: it could only spoil what there is.</summary>
    public static bool HasFailed { get; private set; }

    /// <summary>Stops the game for good, behind a notice that says so and leads out.</summary>
    public static void ShowFatalFailurePopup()
    {
        if (HasFailed) return;
        HasFailed = true;
        Instance.SceneObject.Active = false;
        TellTheEnd("Script/FatalFailure_Header", AreSavesDamaged ? "Script/FatalFailure_Damaged"
            : ProtectedPlace is { } place ? Terms.Say("Script/FatalFailure_Protected", place) : "Script/FatalFailure_Body");
    }

    /// <summary>The publisher doesn't let this player in any more.</summary>
    public static void GameInBlackBoard()
    {
        HasFailed = true;
        Instance.SceneObject.Active = false;
        GameState = GameStateID.GameInBlackBoard;
        CurrentLevel = null;
        DelayInvoke.StopAllCoroutineWhenGameError();
        Scenes.Load(GameScenes.Error);
    }

    /// <summary>There is nothing left to do but to leave.</summary>
    internal static void TellTheEnd(string header, string body) => UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Find(header), Terms.Find(body), Terms.Find("Script/Button_Exit"), obscureScreen: true, modalClosedCallback: FrameLoop.End));

    protected override void OnPaused(bool isPaused)
    {
        if (!isPaused)
        {
            Component_MonsterHome.Application_UnSuspended();
            return;
        }
        if (CommonUISystem.Exists) CommonUISystem.Instance.BeginAbsence();
        if (!IsFirstLook)
        {
            NotificationManager.CheckSendAllNotification();
            LocalDB.UpdateUserPlayTime();
        }
        SaveCurrentSceneAndPlayerData(isLeaving: false);
        DEBUG.Log("save data when app pause");
        Feature.Tell(static it => it.OnPaused());
        LocalDB.OnExitSaveData();
    }

    protected override void OnFocused(bool hasFocus)
    {
        _isAway = !hasFocus;
        if (!hasFocus)
        {
            if (CommonUISystem.Exists) CommonUISystem.Instance.BeginAbsence();
            if (HasCopies) QVSaveLoad.UploadLatest(); // he may be about to shut his computer down, and not every system says so
            return;
        }
        Feature.Tell(static it => it.OnFocused());
        if (!Place.NeedsServerClock) LocalDB.RequestServerPDTTime();
        if (!IsFirstLook) NotificationManager.CancelAllNotification();
        if (CommonUISystem.Exists && CommonUISystem.Instance.CheckBackgroundTime()) CommonUISystem.Instance.BackgroundReturnPopUp();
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
        SaveCurrentSceneAndPlayerData(isLeaving: !IsChangingScenes); // on the way home he has left already
    }

    static void AndroidQuitConfirmed()
    {
        RunShutdownTasks();
        CommonUISystem.Instance.BlockAllInputEvent(true); // whatever the player does now would be lost
        DelayInvoke.DelayDo(UploadAndQuit, SecondsToLastWords, ignoreTimeScale: true);
    }

    /// <summary>The player's account gets a copy of his saves first, if he has one. Nobody waits for that for long.</summary>
    static void UploadAndQuit()
    {
        LocalDB.OnExitSaveData();
        bool uploads = QVSaveLoad.HasAccount && VantorSdk.IsNetworkConnected();
        if (uploads)
            QVSaveLoad.UploadDataToFirestore(uploadWhenExitGame: true, QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false),
                static _ => DelayInvoke.DelayDo(VantorSdk.ForceQuit, SecondsAfterUpload), clearData: true);
        DelayInvoke.DelayDo(VantorSdk.ForceQuit, uploads ? LongestUpload : SecondsToLastWords, ignoreTimeScale: true);
    }
}
