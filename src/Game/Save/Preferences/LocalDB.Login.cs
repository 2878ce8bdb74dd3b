/*
 * Stores in Prefs how the player is signed in, the account ids and the count of days played. The
 * properties read Prefs anew each time, so nothing needs loading first. The account remembered for
 * moving friends lives in memory, set by CheckMoveFriends. The day counts lean on CheckNewDay,
 * which sets isNewDay and, through BeginDay, the first login date.
 */
namespace Corvalis.Brambleton;

/// <remarks>How the player is signed in.</remarks>
public static partial class LocalDB
{
    const string FirstLoginDate = "FLoginDate";

    public static UserLoginState loginState => (UserLoginState)Prefs.GetInt("LoginSt");

    public static string appleID => Prefs.GetString("AppleId");
    public static string fbID => Prefs.GetString("FBId");
    public static string googleID => Prefs.GetString("GoogleId");
    public static string ChinaID => Prefs.GetString("ChinaId");

    /// <summary>The player's name in the publisher's document store.</summary>
    public static string firebaseID => Prefs.GetString("FirestId");

    /// <summary>Whether this account's saves were fetched from there.</summary>
    public static bool CloudDataDownloaded => GetFlag("CloudDtSt");

    /// <summary>The account whose friends may move to the present one.</summary>
    public static UserLoginState lastLoginState { get; private set; }
    public static string? lastFirebaseID { get; private set; }

    public static bool HasClaimedAttReward => false;

    /// <summary>
    /// Saved as a number, so renumbering UserLoginState would change what existing saves mean.
    /// </summary>
    public static void UpdateLoginState(UserLoginState state) => Prefs.SetInt("LoginSt", (int)state);

    public static void UpdateAppleID(string? id) => Prefs.SetString("AppleId", id);

    public static void UpdateFBID(string? id) => Prefs.SetString("FBId", id);

    public static void UpdateGoogleID(string? id) => Prefs.SetString("GoogleId", id);

    public static void UpdateChinaID(string? id) => Prefs.SetString("ChinaId", id);

    public static void UpdateFirebaseID(string? id)
    {
        // Stored first, so that whatever ResetSocial reads through firebaseID is already the new
        // account.
        Prefs.SetString("FirestId", id);
        FirestoreSocialDataManager.ResetSocial();
    }

    public static int GetChinaAge() => Prefs.GetInt("ChinaAge");

    public static void UpdateChinaAge(int age) => Prefs.SetInt("ChinaAge", age);

    public static void UpdateCloudDataDownloaded(bool state) => SetFlag("CloudDtSt", state);

    /// <summary>
    /// Copies the present account, so it must run before UpdateLoginState or UpdateFirebaseID
    /// replaces it. The clear comes first, so without an id or with another login state nothing
    /// stays remembered.
    /// </summary>
    public static void CheckMoveFriends()
    {
        ClearLastLoginData();
        if (firebaseID != "" && loginState is UserLoginState.Apple or UserLoginState.Anonymous)
            (lastLoginState, lastFirebaseID) = (loginState, firebaseID);
    }

    public static void ClearLastLoginData() => (lastLoginState, lastFirebaseID) = (UserLoginState.None, null);

    public static void UpdateAttRewardTag(bool tag) { }

    /// <summary>On how many days the game was started.</summary>
    public static int GetLoginDayCount() => Prefs.GetInt("LoginDayCount");

    /// <summary>
    /// Each call on a new day adds one; CheckNewDay calls it once, after setting isNewDay.
    /// </summary>
    public static void UpdateLoginDayCount()
    {
        if (isNewDay) Prefs.SetInt("LoginDayCount", GetLoginDayCount() + 1);
    }

    /// <summary>
    /// Counts a year as 365 days: from 30 December, day 364, to 2 January, day 2, gives 365 + 2 -
    /// 364 = 3. A first date that is unreadable or after today gives 0.
    /// </summary>
    public static int GetDayCountAfterFirstLogin()
    {
        var now = Clock.LocalDate;
        if (!TryReadDate(Prefs.GetString(FirstLoginDate), out var first)) return 0;
        return Math.Clamp((now.Year - first.Year) * 365 + now.DayOfYear - first.DayOfYear, 0, maxIntNum);
    }
}
