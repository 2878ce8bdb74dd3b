using static Corvalis.Brambleton.OrrinCloud.RequestCommand;
using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace Corvalis.Brambleton;

/// <remarks>Texts that the publisher keeps for a player, each under a tag.</remarks>
public sealed partial class OrrinCloud
{
    const int UsualPatience = 15;

    /// <summary>Who asks, and how.</summary>
    /// <param name="Uid">Whose data it is about.</param>
    /// <param name="DeviceUid">Who asks.</param>
    /// <param name="TimestampSecond">When, in seconds since 1970.</param>
    /// <param name="ApiVersion">Of the answer, if nobody on the way may read the question; null to ask in plain fields.</param>
    public readonly record struct Caller(string? Uid, string? DeviceUid, long TimestampSecond, int? ApiVersion = null);

    public void UploadStringData(Caller caller, string dataTag, string stringData, Action<string?>? listener, int expireTimeSeconds = -1, int timeoutSecond = UsualPatience) =>
        Ask(caller, RequestCommand.UploadStringData, listener, timeoutSecond, [new("rk", dataTag), new("rv", stringData), .. Expiry(expireTimeSeconds)]);

    public void UploadJsonData(Caller caller, string dataTag, string jsonDataValue, Action<string?>? listener, int expireTimeSeconds = -1, int timeoutSecond = UsualPatience) =>
        Ask(caller, RequestCommand.UploadJsonData, listener, timeoutSecond, [new("rk", dataTag), new("json", jsonDataValue), .. Expiry(expireTimeSeconds)]);

    public void RequestStringData(Caller caller, string dataTag, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetStringData, listener, timeoutSecond, [new("rk", dataTag)]);

    /// <param name="jsonDataKey">Which member of the object under the tag.</param>
    public void RequestJsonData(Caller caller, string dataTag, string jsonDataKey, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetJsonData, listener, timeoutSecond, [new("rk", dataTag), new("sk", jsonDataKey)]);

    public void RequestAllJsonData(Caller caller, string dataTag, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetAllInnerJsonData, listener, timeoutSecond, [new("rk", dataTag)]);

    void Ask(Caller caller, RequestCommand command, Action<string?>? listener, int timeoutSecond, ReadOnlySpan<Field> fields)
    {
        var question = new Question(command, caller.Uid, caller.DeviceUid, caller.TimestampSecond);
        if (caller.ApiVersion is { } version) AskForDataAES(question, version, listener, timeoutSecond, fields);
        else AskForData(question, listener, timeoutSecond, fields);
    }

    static Field[] Expiry(int seconds) => seconds > 0 ? [new("expire", Write(seconds))] : [];
}
