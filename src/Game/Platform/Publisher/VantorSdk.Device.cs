using System.Security.Cryptography;
using System.Text;

namespace Corvalis.Brambleton;

/// <remarks>The installed game, the device, and the player's ways to get help.</remarks>
public static partial class VantorSdk
{
    public const int CONFIG_KEY_APP_ID = 1;
    public const int CONFIG_KEY_VERSION_CODE = 8;
    public const int CONFIG_KEY_VERSION_NAME = 9;
    public const int CONFIG_KEY_UUID = 11;

    static bool showBarDisplay;

    public static string GetConfig(int configId) => Ask("", "getConfig", configId);

    /// <summary>A JSON text for most keys; empty where nothing was changed from afar.</summary>
    public static string GetRemoteConfigString(string remoteKey) => Ask("", "getRemoteConfigString", remoteKey);

    public static int GetRemoteConfigInt(string remoteKey) => Ask(0, "getRemoteConfigInt", remoteKey);

    public static bool IsNetworkConnected() => Ask(false, "isNetworkConnected");

    public static bool HasNotch() => Ask(false, "hasNotch");

    public static bool IsNotificationEnabled() => Ask(false, "isNotificationEnabled");

    public static void OpenNotificationSettings() => Tell("openNotificationSettings");

    public static void CopyText(string str) => Tell("copyText", str);

    public static void Share() => TellAndStamp("share");

    /// <summary>Whether there is a page where the game can be rated.</summary>
    public static bool CanRate() => Ask(true, "canRate");

    /// <summary>Leads there.</summary>
    public static void Rate() => TellAndStamp("rate");

    public static void ForceQuit() => Tell("forceQuit");

    public static void ShowProgressBar()
    {
        showBarDisplay = _class is not null;
        Tell("showProgressBar");
    }

    public static void HideProgressBar()
    {
        if (!showBarDisplay) return;
        showBarDisplay = false;
        Tell("hideProgressBar");
    }

    public static void ShowAIHelp(string entranceId, string meta) => Tell("showAIHelp", entranceId, meta);

    public static bool IsAIHelpInitialized() => Ask(false, "isAIHelpInitialized");

    public static void LoadAIHelpUnreadMessageCount(bool onlyOnce) => Tell("loadAIHelpUnreadMessageCount", onlyOnce);

    public static void HelpEngagement(string uid, string userInfoJson) => Tell("helpEngagement", uid, userInfoJson);

    /// <returns>The text as only the publisher's cloud can read it, in base64.</returns>
    public static string EncodeParams(string dataStr) => Ask("", "encodeParams", dataStr);

    public static string CalculateMD5Hash(string input) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(input)));
}
