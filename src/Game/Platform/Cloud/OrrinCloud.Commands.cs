/*
 * Turns calls about codes, letters, notices and a player's data into named text fields, and hands
 * them to Ask with a command, a listener and a patience in seconds. Two go another way:
 * RequestCDNFileSizeAES enciphers its field and uses Send, and RequestCheckReplyMsg writes an
 * address on another server and goes straight to OrrinHttpHelper. Methods whose uid may be null
 * fall back on this player's through IdOrOwn; the others don't replace an empty one. The fields
 * built here hold no token, unlike those that Frame signs.
 */
using System.Globalization;
using static Corvalis.Brambleton.OrrinCloud.RequestCommand;
using Field = System.Collections.Generic.KeyValuePair<string, string>;

namespace Corvalis.Brambleton;

/// <remarks>Codes, letters, notices, and what the publisher keeps of a player. Where a player can be left out, it is this one.</remarks>
public sealed partial class OrrinCloud
{
    Field App => new("appid", GetAppid());

    static Field Version => new("version", VersionName);

    static Field Id(string uid) => new("uid", uid);

    /// <summary>
    /// Null and "" both become this player's own uid, so a caller that loses another player's uid
    /// reads or writes this player's data instead of failing.
    /// </summary>
    static Field IdOrOwn(string? uid) => Id(string.IsNullOrEmpty(uid) ? GetUUid() : uid);

    /// <summary>
    /// Invariant, because some cultures write the minus sign with another character, and the server
    /// would then get a different text for -1.
    /// </summary>
    static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Sends the same fields as DeleteCDKey, but to the path that checks a code; DeleteCDKey goes
    /// to the one that confirms it.
    /// </summary>
    public void VerifyCDKey(string uid, string cdKey, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(RequestCommand.VerifyCDKey, listener, timeoutSecond, App, Id(uid), new("redcode", cdKey));

    /// <summary>The code is used up, and its goods may be given.</summary>
    public void DeleteCDKey(string uid, string cdKey, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(RequestCommand.DeleteCDKey, listener, timeoutSecond, App, Id(uid), new("redcode", cdKey));

    public void RequestBindEmail(string uid, string email, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(BindEmail, listener, timeoutSecond, App, Id(uid), new("email", email));

    public void RequestMail(string uid, string lanId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetMail, listener, timeoutSecond, App, Id(uid), new("lid", lanId));

    /// <summary>
    /// Takes the same fields as RequestMail; the command alone leads to the other path.
    /// </summary>
    public void RequestMultiLangMail(string uid, string lanId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetMultiLangMail, listener, timeoutSecond, App, Id(uid), new("lid", lanId));

    public void DeleteMail(string uid, string mailId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(DelMail, listener, timeoutSecond, App, Id(uid), new("id", mailId));

    /// <summary>
    /// Letters have two ways of deletion, just as they have two ways of being fetched: this one
    /// belongs with RequestMultiLangMail, and DeleteMail with RequestMail.
    /// </summary>
    public void DeleteMultiLangMail(string uid, string mailId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(DelMultiLangMail, listener, timeoutSecond, App, Id(uid), new("id", mailId));

    public void RequestNotice(string uid, string lanId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetNotice, listener, timeoutSecond, App, Id(uid), new("lid", lanId));

    /// <summary>
    /// No uid is sent here, whereas RequestMultiLangActivity sends one.
    /// </summary>
    public void RequestActivity(string lanId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetActivity, listener, timeoutSecond, App, new("lid", lanId));

    public void RequestMultiLangActivity(string uid, string lanId, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetMultiLangActivity, listener, timeoutSecond, App, Id(uid), new("lid", lanId));

    public void SubmitFeedback(string uid, string nickName, string feedbackData, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(UserFeedback, listener, timeoutSecond, App, Id(uid), new("nickname", nickName), Version, new("response", feedbackData));

    public void UploadStatistics(string uid, string jsonDataValue, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(RequestCommand.UploadStatistics, listener, timeoutSecond, App, Id(uid), Version, new("userInfo", jsonDataValue));

    public void UploadUserSingleData(string? uid, string dataKey, string dataValue, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(RequestCommand.UploadUserSingleData, listener, timeoutSecond, App, IdOrOwn(uid), new("field", dataKey), new("value", dataValue));

    public void RequestUserSingleData(string? uid, string dataKey, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetUserSingleData, listener, timeoutSecond, App, IdOrOwn(uid), new("field", dataKey));

    /// <summary>
    /// The whole of dataValue travels as one field and isn't parsed or checked here, so it has to
    /// be in the server's form already.
    /// </summary>
    public void UploadUserMultiData(string? uid, string dataValue, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(RequestCommand.UploadUserMultiData, listener, timeoutSecond, App, IdOrOwn(uid), new("udata", dataValue));

    /// <param name="dataKey">The names, as a JSON list.</param>
    public void RequestUserMultiData(string? uid, string dataKey, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetUserMultiData, listener, timeoutSecond, App, IdOrOwn(uid), new("field_json", dataKey));

    public void RequestPointRaceData(string? uid, int eventIdx, int eventCode, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(PullPointRaceData, listener, timeoutSecond, App, IdOrOwn(uid), new("type", Write(eventIdx)), new("code", Write(eventCode)));

    /// <summary>
    /// Sends the event's index but no event code, which RequestPointRaceData does send.
    /// </summary>
    public void UploadPointRaceData(string? uid, int eventIdx, int score, string userInfoJsonStr, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(PushPointRaceData, listener, timeoutSecond, App, IdOrOwn(uid), new("type", Write(eventIdx)), new("count", Write(score)), new("uinfo", userInfoJsonStr));

    /// <summary>
    /// The period goes by its name in the enum, so RankType.week is sent as "week", and renaming a
    /// member changes the request.
    /// </summary>
    public void RequestRankRewardInfo(Action<string?>? listener, string rankTag, int langId, RankType rankType, int timeoutSecond = 15) =>
        Ask(GetRankRewardInfo, listener, timeoutSecond, App, new("tag", rankTag), new("lid", Write(langId)), new("type", $"{rankType}"));

    public void RequestRankRewardConfigData(int eventCode, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetRankRewardConfigData, listener, timeoutSecond, App, new("code", Write(eventCode)));

    public void RequestUserRankRewardData(string? uid, int eventCode, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(GetUserRankRewardData, listener, timeoutSecond, App, IdOrOwn(uid), new("code", Write(eventCode)));

    /// <summary>
    /// Here the code is a text and goes out as given, while RequestUserRankRewardData takes a
    /// number and writes it with Write.
    /// </summary>
    public void DeleteUserRankRewardData(string? uid, string eventCode, Action<string?>? listener, int timeoutSecond = 10) =>
        Ask(RequestCommand.DeleteUserRankRewardData, listener, timeoutSecond, App, IdOrOwn(uid), new("code", eventCode));

    /// <summary>
    /// Just app_id can be read on the way; the file's address is inside the ciphertext. Frame isn't
    /// used, so neither a stamp nor a version goes along.
    /// </summary>
    public void RequestCDNFileSizeAES(Action<string?>? listener, string fileUrl, int timeoutSecond) =>
        Send(GetUrlAES(GetFileSize), listener, timeoutSecond, [new("app_id", GetAppid()), new("ciphertext", Encipher([new("url", fileUrl)]))]);

    /// <summary>Whether those who help have answered.</summary>
    public void RequestCheckReplyMsg(string uid, Action<string?>? listener, int timeoutSecond = 10)
    {
        string server = PublisherSettings.ReplyServer;
        // Without a reply server the address stays empty, rather than being a query with no host,
        // and is still handed to MakeRequest. Both values are escaped, as an "&" in a uid would
        // otherwise begin another parameter; it becomes "%26". ReplyServer must not bring a query
        // of its own, since the "?" is added here.
        string url = server == "" ? "" : $"{server}?action=get_unread_msg_count&appid={Uri.EscapeDataString(GetAppid())}&uuid={Uri.EscapeDataString(uid)}";
        OrrinHttpHelper.Instance.MakeRequest(url, listener, timeoutSecond: timeoutSecond);
    }
}
