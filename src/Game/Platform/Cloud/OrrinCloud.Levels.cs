/*
 * Reports how normal and challenge levels went. Both public methods differ just in their command
 * and meet in Report, which gathers the same four fields and hands them to Ask.
 */
namespace Corvalis.Brambleton;

/// <remarks>How levels are played.</remarks>
public sealed partial class OrrinCloud
{
    /// <param name="uid">Empty for this player.</param>
    /// <param name="jsonDataValue">What happened, as a JSON object.</param>
    public void TrackEventNormalLevel(string? uid, string jsonDataValue, Action<string?>? listener = null, int timeoutSecond = 10) =>
        Report(RequestCommand.TrackEventNormalLevel, uid, jsonDataValue, listener, timeoutSecond);

    public void TrackEventChallengeLevel(string? uid, string jsonDataValue, Action<string?>? listener = null, int timeoutSecond = 10) =>
        Report(RequestCommand.TrackEventChallengeLevel, uid, jsonDataValue, listener, timeoutSecond);

    /// <summary>
    /// The JSON text isn't checked here; it goes out as given, under "userInfo".
    /// </summary>
    void Report(RequestCommand command, string? uid, string jsonDataValue, Action<string?>? listener, int timeoutSecond)
    {
        // With tracking disabled nothing is sent and the listener is never called, so no caller
        // may wait for it.
        if (Track.Disabled) return;
        Ask(command, listener, timeoutSecond,
            new("appid", GetAppid()),
            new("uid", string.IsNullOrEmpty(uid) ? GetUUid() : uid),
            new("version", VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_VERSION_NAME)),
            new("userInfo", jsonDataValue));
    }
}
