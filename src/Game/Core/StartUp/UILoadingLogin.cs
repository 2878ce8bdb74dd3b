using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The buttons on the loading screen. By one of them the player comes in.</summary>
public sealed partial class UILoadingLogin : Singleton<UILoadingLogin>
{
    const string SaveDataPanel = UIPanelAndroidLogin.Path;
    const float SecondsBeforeStart = .05f;

    internal const float HeightOfWayIn = 120;

    readonly UIButton enterBtn;
    readonly UIButton saveBtn;
    readonly UIButton helpBtn;

    public UILoadingLogin()
    {
        enterBtn = Button(Green, "ScreenUI/Loading/Enter", OnEnterGame, 460, height: HeightOfWayIn);
        enterBtn.IsFocused = true;
        saveBtn = Button(Blue, "ScreenUI/Loading/SaveData", OnSaveData, icon: "1f4be");
        helpBtn = Round(Blue, "?", Game.ShowAIHelp, 88);
        Pin(SceneObject, .5f, 1, enterBtn);
        Pin(SceneObject, 1, 0, Row(Gap, saveBtn, helpBtn));
        WidgetNames.Give(this);
        UpdateBtnState();
    }

    /// <summary>The way in opens when the game is there and the first place waits.</summary>
    public void UpdateBtnState()
    {
        bool canEnter = Game.IsLoaded && !Game.UserStartPlay;
        enterBtn.SceneObject.Active = canEnter;
        saveBtn.SceneObject.Active = canEnter && HasSomethingToKeep;
        helpBtn.SceneObject.Active = VantorSdk.IsAIHelpInitialized();
        if (!Game.IsLoaded) return;
        GameLoader.Instance.HidePorgressBar();
        TryAnnounceNewVersion();
    }

    /// <summary>Also for those who have to settle something else before they come in.</summary>
    public void OnEnterGame()
    {
        enterBtn.SceneObject.Active = saveBtn.SceneObject.Active = false;
        LocalDB.CheckMoveFriends();
        DelayInvoke.DelayDo(StartPlay, SecondsBeforeStart);
    }

    /// <summary>Another town has taken the place of his: it is the one that he wants to see.</summary>
    public static void EnterIfWaiting()
    {
        if (!Game.UserStartPlay && Exists) Instance.OnEnterGame();
    }

    protected override void OnStarted() => Parse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.new_version, ForceRequst: true));

    /// <summary>A player who has no account yet, but a level that would be lost without one.</summary>
    static bool HasSomethingToKeep =>
        LocalDB.loginState is UserLoginState.None or UserLoginState.Anonymous && LevelDataManager.WasWon(Consts.LEVEL_START_1);

    void OnSaveData()
    {
        saveBtn.SceneObject.Active = false;
        UIManager.Show(SaveDataPanel);
    }

    static void StartPlay()
    {
        if (LocalDB.loginState == UserLoginState.None) LocalDB.UpdateLoginState(UserLoginState.Anonymous);
        if (LocalDB.loginState == UserLoginState.Google) Globals.LogInToGoogle();
        else Globals.SignInFirestore();
        Game.StartPlay();
    }
}
