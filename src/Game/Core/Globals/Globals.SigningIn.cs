/*
 * Keeps the stored login state in step with what Facebook, Google and Apple report, and signs in
 * to Firestore to match it. Answers of the SDK come through the events that ListenToAccounts
 * subscribes to. A success stores the new state and id before it calls SignInFirestore, which
 * chooses its way by that state; a failure or a lost login gets there through FallBackToAnonymous,
 * after a delay. While FirestoreSigning or GoogleLogining is set, SignInFirestore does nothing, so
 * a timer for each clears it when no answer comes.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>How the player gets to his account: whatever he does, <see cref="SignInFirestore"/> ends it.</remarks>
public static partial class Globals
{
    const float LongestSigningIn = 5, LongestLogin = 30, SecondsBetweenAccounts = 2, SecondsUntilMask = 1, SecondsOfMask = 3;

    /// <summary>Whether Google still has to answer.</summary>
    public static bool GoogleLogining { get; private set; }

    /// <summary>Lets others try again when nobody answers.</summary>
    static Routine? signInFirestoreCor;

    /// <summary>
    /// The timer of the latest Google login. It runs on after an answer, but then finds
    /// GoogleLogining false and does nothing.
    /// </summary>
    static Routine? s_googleLogin;

    /// <summary>Asks for the player's documents, and for his copies if they weren't looked at yet. One question at a time.</summary>
    public static void SignInFirestore()
    {
        if (QVSaveLoad.FirestoreSigning || GoogleLogining) return;
        QVSaveLoad.FirestoreSigning = true;
        QVSaveLoad.InitFireStoreListener();
        switch (LocalDB.loginState)
        {
            // Stands before the cases for Facebook and Google, which would sign in anew. The
            // condition holds for all three logins. There is no sign-in to wait for, so the flag
            // is cleared at once.
            case UserLoginState.Apple or UserLoginState.FB or UserLoginState.Google when QVSaveLoad.FirestoreSigned:
                QVSaveLoad.FirestoreSigning = false;
                if (!LocalDB.CloudDataDownloaded) QVSaveLoad.RequestFirestoreGameData(QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true));
                break;
            case UserLoginState.FB when VantorSdk.IsLogin():
                VantorSdk.InitializeAndLinkFacebookAfterSignIn();
                break;
            case UserLoginState.FB:
                // Facebook is stored, but the SDK knows of no such login: the state has to change
                // first, or the next call would end up here again.
                EngineLog.Notice("LocalDB.loginState FB but SDK IsLogin false -> Reset loginState To anonymously");
                LocalDB.UpdateLoginState(UserLoginState.Anonymous);
                LocalDB.UpdateCloudDataDownloaded(false);
                VantorSdk.InitFirestoreAfterSignIn("anonymously");
                break;
            case UserLoginState.Google:
                VantorSdk.InitFirestoreAfterSignIn("play");
                break;
            case UserLoginState.Anonymous when !QVSaveLoad.FirestoreSigned:
                VantorSdk.InitFirestoreAfterSignIn("anonymously");
                break;
        }
        StartSignInFirestoreTimeOutCor();
    }

    /// <summary>
    /// Ends only the wait; FirestoreSigning stays as it was.
    /// </summary>
    public static void StopSignInFirestoreTimeOutCor()
    {
        signInFirestoreCor?.Stop();
        signInFirestoreCor = null;
    }

    /// <summary>From now on, whatever the accounts answer is heard.</summary>
    public static void ListenToAccounts()
    {
        // Every call adds the handlers once more, so after a second one each answer would be
        // handled twice.
        VantorSdkListener.OnSNSEvent += OnSNSResult;
        VantorSdkListener.OnLoginGoogleEvent += OnLoginGoogleResult;
        VantorSdkListener.OnLogoutGoogleEvent += OnLogoutGoogleResult;
        VantorSdkListener.OnSubscriptionState += OnSubscriptionStateResult;
    }

    /// <summary>The player wants another account. What lies there is a stranger's until he has seen it.</summary>
    public static void LeaveAccount()
    {
        QVSaveLoad.LeaveStore();
        // SignInFirestore asks for the copies of an account only while this is false.
        LocalDB.UpdateCloudDataDownloaded(false);
        VantorSdk.SignOutFirestore();
    }

    /// <summary>Whatever went wrong, the player gets an account without a name, unless he logs in with one meanwhile.</summary>
    /// <param name="seconds">Until the old one is left.</param>
    public static void FallBackToAnonymous(float seconds)
    {
        QVSaveLoad.LeaveStore();
        LocalDB.UpdateLoginState(UserLoginState.None);
        LocalDB.UpdateCloudDataDownloaded(false);
        // HasNoName is asked after each of the two waits, so a login in between stops the rest.
        // With seconds at 1, the old account is left after 1 second and the sign-in without a name
        // begins after 3.
        DelayInvoke.DelayDo(static () =>
        {
            if (!UIPanelAndroidLogin.HasNoName) return;
            VantorSdk.SignOutFirestore();
            DelayInvoke.DelayDo(SignInWithoutName, SecondsBetweenAccounts);
        }, seconds);
    }

    /// <summary>Logins end, or begin elsewhere, while nobody looks. The game follows them.</summary>
    /// <returns>Whether a Facebook login was found that it hadn't known.</returns>
    public static bool UpdateLoginStateWhenSDKIsLogin()
    {
        var (hasFacebook, hasGoogle) = (VantorSdk.IsLogin(), VantorSdk.IsGoogleLogin());
        // The order of the cases decides: if both logins are found where none was stored, Facebook
        // wins. A stored login that the SDK confirms matches no case and stays, and so does Apple.
        switch (LocalDB.loginState)
        {
            case UserLoginState.None or UserLoginState.Anonymous when hasFacebook:
                LeaveAccount();
                LocalDB.UpdateLoginState(UserLoginState.FB);
                RememberFacebook();
                // Leaves 2 seconds between the sign-out in LeaveAccount and the new sign-in, even
                // while game time stands still.
                DelayInvoke.DelayDo(static () =>
                {
                    if (LocalDB.fbID != "") SignInFirestore();
                }, SecondsBetweenAccounts, ignoreTimeScale: true);
                CloseLogin();
                WelcomeAccount();
                return true;
            case UserLoginState.None or UserLoginState.Anonymous when hasGoogle && LocalDB.googleID != "":
                UIMostTopInteractiveMask.Instance.Close();
                LocalDB.UpdateLoginState(UserLoginState.Google);
                SignInFirestore();
                WelcomeAccount();
                break;
            case UserLoginState.None or UserLoginState.Anonymous when hasGoogle:
                // Opened without a length: TellLogout closes it, at once if the logout fails,
                // about 4 seconds later if it succeeds.
                UIMostTopInteractiveMask.Instance.Open();
                VantorSdk.LogoutGoogle();
                break;
            case UserLoginState.FB when !hasFacebook && hasGoogle:
                // No fallback is begun here, because LogoutGoogleSuccess begins it when the answer
                // comes.
                VantorSdk.LogoutGoogle();
                break;
            case UserLoginState.FB when !hasFacebook:
                FallBackToAnonymous(.1f);
                CloseLogin();
                break;
            case UserLoginState.Google when !hasGoogle:
                Game.Instance.StartRoutine(UIPanel_SaveData_LogTips.ShowAndCheckLogOutState(skipTip: !hasFacebook));
                // The fallback sets the state to None, and the next check would then take up a
                // Facebook login that was left standing.
                if (hasFacebook) VantorSdk.LogoutFacebook();
                FallBackToAnonymous(1);
                break;
        }
        return false;
    }

    public static void SignAppleSuccess(string id)
    {
        QVSaveLoad.LeaveStore();
        LocalDB.UpdateLoginState(UserLoginState.Apple);
        // Stored first, because the next line reads the stored id and not the argument.
        if (id != "") LocalDB.UpdateAppleID(id);
        if (LocalDB.appleID != "") SignInFirestore();
        WelcomeAccount();
    }

    public static void SignAppleFailed(string reason)
    {
        FallBackToAnonymous(0);
        UIPanel_SaveData_LogTips.Show();
    }

    static void StartSignInFirestoreTimeOutCor()
    {
        // The timer of an earlier attempt could otherwise clear the flag in the middle of this
        // one.
        StopSignInFirestoreTimeOutCor();
        signInFirestoreCor = DelayInvoke.DelayDo(static () => QVSaveLoad.FirestoreSigning = false, LongestSigningIn);
    }

    static void SignInWithoutName()
    {
        if (!UIPanelAndroidLogin.HasNoName) return;
        LocalDB.UpdateLoginState(UserLoginState.Anonymous);
        SignInFirestore();
    }

    static void OnSNSResult(VantorSdk.SnsEventType result, int code)
    {
        if (result == VantorSdk.SnsEventType.LoginSuccess) LoginFBSuccess();
        else if (result == VantorSdk.SnsEventType.LoginFailed) LoginFBFailed();
        // Comes last, so that the buttons are updated after the login state has changed.
        UpdateLoadingScreen();
    }

    static void OnLoginGoogleResult(VantorSdk.GoogleEventType result, string profile)
    {
        if (result == VantorSdk.GoogleEventType.LoginSuccess) LoginGoogleSuccess(profile);
        else if (result == VantorSdk.GoogleEventType.LoginFailed) LoginGoogleFailed();
        UpdateLoadingScreen();
    }

    static void OnLogoutGoogleResult(VantorSdk.GoogleEventType result)
    {
        if (result == VantorSdk.GoogleEventType.LogoutSuccess) LogoutGoogleSuccess();
        else if (result == VantorSdk.GoogleEventType.LogoutFailed) TellLogout("UI/SaveData/LogOutFailed");
        UpdateLoadingScreen();
    }

    static void LoginFBSuccess()
    {
        LocalDB.UpdateLoginState(UserLoginState.FB);
        RememberFacebook();
        if (LocalDB.fbID != "") SignInFirestore();
        WelcomeAccount();
    }

    static void LoginFBFailed()
    {
        // As long as the SDK reports this login, UpdateLoginStateWhenSDKIsLogin would take it up
        // again.
        VantorSdk.LogoutFacebook();
        FallBackToAnonymous(1);
        UIPanel_SaveData_LogTips.Show();
    }

    static void LoginGoogleSuccess(string id)
    {
        UIMostTopInteractiveMask.Instance.Close();
        // Must be cleared before SignInFirestore, which returns at once while it is set.
        GoogleLogining = false;
        LocalDB.UpdateLoginState(UserLoginState.Google);
        if (id != "") LocalDB.UpdateGoogleID(Game.GoogleID = id);
        if (LocalDB.googleID != "") SignInFirestore();
        WelcomeAccount();
    }

    /// <summary>Whoever gets no answer can try again.</summary>
    internal static void LogInToGoogle()
    {
        GoogleLogining = true;
        // The timer of an earlier try would end this one before its 30 seconds are over.
        s_googleLogin?.Stop();
        s_googleLogin = DelayInvoke.DelayDo(static () =>
        {
            if (GoogleLogining) LoginGoogleFailed();
        }, LongestLogin, ignoreTimeScale: true);
        VantorSdk.LoginGoogle();
    }

    /// <summary>
    /// Reached by the answer or by the timer, whichever is first. Once the flag is cleared, the
    /// timer can't fail the same login again.
    /// </summary>
    static void LoginGoogleFailed()
    {
        UIMostTopInteractiveMask.Instance.Close();
        GoogleLogining = false;
        FallBackToAnonymous(0);
        UIPanel_SaveData_LogTips.Show();
    }

    static void LogoutGoogleSuccess()
    {
        FallBackToAnonymous(0);
        // The fallback begins its new sign-in after about 2 seconds, so he is told some 2 seconds
        // after that.
        DelayInvoke.DelayDo(static () => TellLogout("UI/SaveData/LogOutSuccess"), 2 * SecondsBetweenAccounts);
    }

    static void TellLogout(string term)
    {
        UIMostTopInteractiveMask.Instance.Close();
        UIPanel_SaveData_LogTips.Show(term);
    }

    /// <summary>What a month brings may have been on the HUD until now.</summary>
    static void OnSubscriptionStateResult(string state)
    {
        bool before = LocalDB.subscribeState;
        LocalDB.UpdateSubscribeState(state == "1");
        // An answer that repeats the known state leaves the HUD alone.
        if (LocalDB.subscribeState != before) foreach (var month in MonthlyPack.All) month.RefreshHud();
    }

    /// <summary>Who he is on Facebook. A profile that can't be read changes nothing, and goes into no log.</summary>
    static void RememberFacebook()
    {
        try
        {
            // An id of 42 is stored as the same text whether the profile has it as a number or a
            // string. JSON that isn't an object, such as [], gives null here, thus an empty text,
            // and the stored id stays.
            if (VantorSdk.Me() is { Length: > 0 } profile && $"{(JsonNode.Parse(profile) as JsonObject)?["id"]}" is { Length: > 0 } id) LocalDB.UpdateFBID(id);
        }
        catch (JsonException mistake)
        {
            // Only the type is logged, since the message of the exception could tell something of
            // the text that was read.
            EngineLog.Error($"parse MeData error, msg as follow:::\n{mistake.GetType().Name}");
        }
    }

    /// <summary>He is told that it has worked, and waits a moment for what his account has to say.</summary>
    static void WelcomeAccount()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.recoverGameDataBtn.SceneObject.Active = false;
        UIPanel_SaveData_LogTips.Show();
        // The tip is open for 1 second before the mask comes, which is asked for 3, so until
        // second 4 in real time.
        DelayInvoke.DelayDo(static () => UIMostTopInteractiveMask.Instance.Open(SecondsOfMask), SecondsUntilMask, ignoreTimeScale: true);
    }

    static void CloseLogin()
    {
        // The var pattern matches null as well, so it is the second test that keeps a missing
        // panel from being closed.
        if (UIManager.GetUIByPrefabName(UIPanelAndroidLogin.Path) is var login && login) UIManager.Instance.CloseUIPanel(login);
    }

    static void UpdateLoadingScreen()
    {
        // Once the player has begun to play, answers no longer touch the loading screen.
        if (!Game.UserStartPlay && UILoadingLogin.Exists) UILoadingLogin.Instance.UpdateBtnState();
    }
}
