namespace Corvalis.Brambleton;

/// <summary>The publisher's cloud. Each question is answered once, by a text, or by null if anything went wrong.</summary>
public sealed partial class OrrinCloud
{
    public const string DEVICE_CLOUD_UID_KEY = "UidDvC";

    static string deviceUid = "";

    string appid = "";

    public static OrrinCloud Instance { get; private set; } = new();

    /// <summary>Who the player is for the publisher. Whoever knows it can open his mail, so it goes into no log.</summary>
    public static string GetUUid()
    {
        if (deviceUid == "") deviceUid = Prefs.GetString(DEVICE_CLOUD_UID_KEY);
        if (deviceUid == "") Prefs.SetString(DEVICE_CLOUD_UID_KEY, deviceUid = MakeUid());
        return deviceUid;
    }

    /// <summary>The preferences were replaced, and with them who the player is.</summary>
    public void ReloadUUid()
    {
        deviceUid = "";
        GetUUid();
    }

    public string GetAppid() => appid != "" ? appid : appid = VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_APP_ID);

    static string MakeUid() => VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_UUID) is { Length: > 0 } given ? given : Guid.NewGuid().ToString();

    /// <summary>Sends a form, or reads an address when there is none.</summary>
    static void Ask(RequestCommand command, Action<string?>? listener, int timeoutSecond, params KeyValuePair<string, string>[] fields) =>
        OrrinHttpHelper.Instance.MakeRequest(GetUrlNormal(command), listener, fields, timeoutSecond: timeoutSecond);
}
