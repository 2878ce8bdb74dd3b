namespace Corvalis.Brambleton;

/// <remarks>How the player gets to his account.</remarks>
public static partial class Globals
{
    /// <summary>Whether he is signed in without having asked for it.</summary>
    public static bool autoLogin;

    /// <summary>Whether Google still has to answer.</summary>
    public static bool GoogleLogining;

    [NotBuilt]
    public static void SignInFirestore() { }

    /// <summary>From now on, whatever the accounts answer is heard.</summary>
    public static void ListenToAccounts()
    {
        VantorSdkListener.OnSNSEvent += OnSNSResult;
        VantorSdkListener.OnLoginGoogleEvent += OnLoginGoogleResult;
        VantorSdkListener.OnLogoutGoogleEvent += OnLogoutGoogleResult;
        VantorSdkListener.OnSubscriptionState += OnSubscriptionStateResult;
    }

    [NotBuilt]
    static void OnSNSResult(VantorSdk.SnsEventType result, int code) { }

    [NotBuilt]
    static void OnLoginGoogleResult(VantorSdk.GoogleEventType result, string profile) { }

    [NotBuilt]
    static void OnLogoutGoogleResult(VantorSdk.GoogleEventType result) { }

    static void OnSubscriptionStateResult(string state) => LocalDB.UpdateSubscribeState(state == "1");
}
