namespace Corvalis.Brambleton;

/// <remarks>What is told about the game in play. Events carry keys and values in turn, with commas between them.</remarks>
public static partial class VantorSdk
{
    public static void TrackEvent(string category, string keyValueData) => Tell("trackEvent", category, keyValueData);

    /// <summary>To everybody who counts.</summary>
    public static void TrackEventToConversion(string category, string keyValueData) => Tell("trackEventToConversion", category, keyValueData);

    public static void TrackEventToFirebase(string category, string keyValueData) => Tell("trackEventToFirebase", category, keyValueData);

    public static void TrackEventToFacebook(string category, string keyValueData) => Tell("trackEventToFacebook", category, keyValueData);

    public static void TrackEventToAppsflyer(string category, string keyValueData) => Tell("trackEventToAppsflyer", category, keyValueData);

    public static void TrackEventToOrrin(string category, string keyValueData) => Tell("trackEventToOrrin", category, keyValueData);

    public static void SetUserProperty(string key, string value) => Tell("setUserProperty", key, value);

    /// <summary>What was told lately, as the player may read it.</summary>
    public static string ReadDiary() => Ask("", "readDiary");

    /// <summary>He doesn't want it to be known any more.</summary>
    /// <returns>False while something of it is left, because another program has it open.</returns>
    public static bool BurnDiary() => Ask(true, "burnDiary");

    public static void LogError(string errorMessage) => Tell("logError", errorMessage);
}
