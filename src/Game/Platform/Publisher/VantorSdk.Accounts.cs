namespace Corvalis.Brambleton;

/// <remarks>Logins, the documents of the player's account, and functions that run in the cloud.</remarks>
public static partial class VantorSdk
{
    public enum GoogleEventType
    {
        SilentLoginSuccess, SilentLoginFailed, LoginSuccess, LoginFailed, LogoutSuccess, LogoutFailed,
        UpdateLeaderBoardSuccess, UpdateLeaderBoardFailed, UpdateAchievementSuccess, UpdateAchievementFailed,
    }

    public enum SnsEventType
    {
        LoginSuccess = 1, LoginFailed, InviteSuccess, InviteFailed, ChallengeSuccess, ChallengeFailed,
        LikeSuccess, LikeFailed, ShareSuccess, ShareFailed, ShareCancel,
    }

    public enum NetworkStatus
    {
        StatusUnknown = -1, StatusNotReachable, StatusReachableViaWWAN, StatusReachableViaWiFi, StatusReachable,
    }

    public static void LoginGoogle() => Tell("loginGoogle");

    public static void LogoutGoogle() => Tell("logoutGoogle");

    public static bool IsGoogleLogin() => Ask(false, "isGoogleLogin");

    /// <summary>To Facebook.</summary>
    public static void Login() => Tell("login");

    public static bool IsLogin() => Ask(false, "isLogin");

    /// <summary>The player's Facebook profile, as a JSON text.</summary>
    public static string Me() => Ask("", "me");

    public static void LogoutFacebook() => Tell("logoutFacebook");

    public static void InitializeAndLinkFacebookAfterSignIn() => Tell("initializeAndLinkFacebookAfterSignIn");

    /// <param name="provider">"anonymously", or "play" with a Google login.</param>
    public static void InitFirestoreAfterSignIn(string provider) => Tell("initFirestoreAfterSignIn", provider);

    public static void ReadFirestore(string collectionName) => Tell("readFirestore", collectionName);

    public static void ReadFirestore(string collectionName, string docementId) => Tell("readFirestore", collectionName, docementId);

    /// <summary>What is set from now on belongs together, up to the player's meta data.</summary>
    public static void BeginFirestoreCopy() => Tell("beginFirestoreCopy");

    public static void SetFirestore(string collectionName, string? jsonData)
    {
        if (!string.IsNullOrEmpty(jsonData)) Tell("setFirestore", collectionName, jsonData);
    }

    public static void DeleteFirestore(string collectionName) => Tell("deleteFirestore", collectionName);

    public static void SignOutFirestore() => Tell("signOutFirestore");

    /// <summary>Whether nothing keeps his copies from being deleted: another program may have one of them open.</summary>
    public static bool CanForgetPlayer() => Ask(true, "canForgetPlayer");

    /// <summary>Whether one of his copies would stay, because it can't be reached. The player has to read that before he agrees.</summary>
    public static bool LeavesCopy() => Ask(false, "leavesCopy");

    /// <summary>Deletes all copies of what the player has and is. For the rest of the run, he is a stranger.</summary>
    public static void ForgetPlayer() => Tell("forgetPlayer");

    /// <summary>Deletes what is left of somebody who has wanted that in an earlier run. The game asks before it begins.</summary>
    public static void ForgetFormerPlayer() => Services?.Call("forgetFormerPlayer");

    /// <summary>Whether somebody has played on this device. The game asks before it begins.</summary>
    public static bool KnowsPlayer() => Services?.Call("knowsPlayer") is true;

    public static string GetFirebaseUserId() => Ask("", "getFirebaseUserId");

    public static void CloudFunction(string funcName) => Tell("cloudfunction", funcName);

    public static void CloudFunction(string funcName, string funcParamsJson) => Tell("cloudfunction", funcName, funcParamsJson);
}
