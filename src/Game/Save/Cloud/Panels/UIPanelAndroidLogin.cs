/*
 * Shows a note about the player's copies and a button each for Google and Facebook, which logs in
 * or out as the present state demands. UpdateLoginTxt sets the note, texts, tones and visibility
 * when the panel begins to show. A press closes the panel before anything else. Logging in is open
 * only to those without a named account: the present account is left, and the login follows a
 * second later. LoginOrLogoutFB is static because the cloud settings use it without this panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Ties the game to an account, so that the town is there on another machine, too; or lets go of it.</summary>
[Panel(Path)]
public sealed class UIPanelAndroidLogin : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_SaveData_AndroidLogin";

    /// <summary>The old account is left first.</summary>
    const float SecondsUntilLogin = 1;

    readonly UILabel _note = Text(left: true);
    readonly UIButton googleBtn;
    readonly UIButton fbBtn;

    public UIPanelAndroidLogin() => Window("UI/SaveData/Title", 860, close: OnClose, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(_note))),
        Column(Gap, googleBtn = Button(Blue, "UI/SaveData/Google", OnLoginOrLogoutGoogle, 560),
            fbBtn = Button(Blue, "UI/SaveData/Facebook", OnLoginOrLogoutFB, 560))));

    /// <summary>
    /// Decides both whether the two buttons are offered together and whether a login may start.
    /// </summary>
    internal static bool HasNoName => LocalDB.loginState is UserLoginState.None or UserLoginState.Anonymous;

    /// <summary>What has become of the copies of somebody who is logged in.</summary>
    internal static string TellCopy() => QVSaveLoad.LatestCopy is { } date
        ? Terms.Say(QVSaveLoad.IsCopyOutOfReach ? "UI/SaveData/Away" : "UI/SaveData/Kept", UIGlobal.TellMoment(date)) : Terms.Find("UI/SaveData/NotYet");

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnShowBegin() => UpdateLoginTxt();

    /// <summary>Whoever is logged in sees his own account only.</summary>
    public void UpdateLoginTxt()
    {
        // On true the rest is skipped, and the note and buttons stay as they were.
        if (Globals.UpdateLoginStateWhenSDKIsLogin()) return;
        var state = LocalDB.loginState;
        _note.Text = !HasNoName ? TellCopy() : Terms.Find(PublisherSettings.DocumentFolder == "" ? "UI/SaveData/NoteHere" : "UI/SaveData/Note");
        Show(googleBtn, "UI/SaveData/Google", state == UserLoginState.Google, VantorSdk.IsGoogleLogin());
        Show(fbBtn, "UI/SaveData/Facebook", state == UserLoginState.FB, VantorSdk.IsLogin());
    }

    /// <param name="isOwn">Whether the player has this kind of account.</param>
    static void Show(UIButton button, string login, bool isOwn, bool isLoggedIn)
    {
        // Without a name both buttons are there; with a Google account only Google's is. The text
        // for logging out needs the stored state and the SDK to agree; otherwise the button keeps
        // its login text.
        button.SceneObject.Active = isOwn || HasNoName;
        (button.Text, button.Tone) = (Terms.Find(isOwn && isLoggedIn ? "UI/SaveData/Logout" : login), isOwn && isLoggedIn ? Paper : Blue);
    }

    void OnClose()
    {
        UIManager.Instance.CloseUIPanel(this);
        // Before play has begun, the login screen may be there, and its buttons have to follow a
        // changed account. Exists is asked first, so that Instance is used only when there is one.
        if (!Game.UserStartPlay && UILoadingLogin.Exists) UILoadingLogin.Instance.UpdateBtnState();
    }

    void OnLoginOrLogoutGoogle()
    {
        OnClose();
        // Either sign is enough for logging out: a session the SDK still holds, or the stored
        // state. With a Facebook account and no Google session neither branch applies, and nothing
        // happens beyond closing.
        if (VantorSdk.IsGoogleLogin() || LocalDB.loginState == UserLoginState.Google)
        {
            UIMostTopInteractiveMask.Instance.Open();
            VantorSdk.LogoutGoogle();
        }
        else if (HasNoName)
        {
            UIMostTopInteractiveMask.Instance.Open();
            Globals.LeaveAccount();
            DelayInvoke.DelayDo(Globals.LogInToGoogle, SecondsUntilLogin);
        }
    }

    void OnLoginOrLogoutFB()
    {
        OnClose();
        LoginOrLogoutFB();
    }

    internal static void LoginOrLogoutFB()
    {
        if (VantorSdk.IsLogin() || LocalDB.loginState == UserLoginState.FB)
        {
            // The routine runs on Game.Instance, because this panel is closed by now or, when
            // called from the settings, may never have been open.
            Game.Instance.StartRoutine(UIPanel_SaveData_LogTips.ShowAndCheckLogOutState(skipTip: false));
            VantorSdk.LogoutFacebook();
            // Only leaving Facebook deactivates this manager; the Google branch above doesn't
            // touch it.
            QVCloudSaveManager.Instance.Deactivate();
            Globals.FallBackToAnonymous(SecondsUntilLogin);
        }
        else if (HasNoName)
        {
            Globals.LeaveAccount();
            DelayInvoke.DelayDo(VantorSdk.Login, SecondsUntilLogin);
        }
    }
}
