using System.Globalization;
using System.Text.Json;
using static Corvalis.Brambleton.OrrinCloud.RequestCommand;
using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace Corvalis.Brambleton;

/// <remarks>How questions about players' data, ranks and files are put. Each proves by its token that it comes from the game.</remarks>
public sealed partial class OrrinCloud
{
    const int FirstVersion = 1;

    public enum PlatFormType { none, facebook, twitter, google }

    /// <summary>How long a rank lasts.</summary>
    public enum RankType { day, week, month, allrak }

    public enum RankOrder { Desc = 1, Asc }

    /// <param name="Uid">Whose data it is about.</param>
    /// <param name="DeviceUid">Who asks.</param>
    /// <param name="TimestampSecond">When, in seconds since 1970.</param>
    public readonly record struct Question(RequestCommand Command, string? Uid, string? DeviceUid, long TimestampSecond);

    /// <summary>Asks in plain fields.</summary>
    public void AskForData(Question question, Action<string?>? listener, int timeoutSecond, params ReadOnlySpan<Field> fields) =>
        Send(GetUrlNormal(question.Command), listener, timeoutSecond, Frame(question, apiVersion: null, fields));

    /// <summary>Asks so that nobody on the way can read it.</summary>
    /// <param name="apiVersion">Of the answer.</param>
    public void AskForDataAES(Question question, int apiVersion, Action<string?>? listener, int timeoutSecond, params ReadOnlySpan<Field> fields) =>
        Send(GetUrlAES(question.Command), listener, timeoutSecond, Frame(question, apiVersion, fields));

    /// <param name="last">What only files have stands behind all others.</param>
    Field[] Frame(Question question, int? apiVersion, ReadOnlySpan<Field> fields, params Field[] last)
    {
        if (apiVersion is null) return [new("app_id", GetAppid()), .. Signed(question, fields), new("debug", "test"), .. last];
        List<Field> secrets = [.. Signed(question, fields)];
        if (apiVersion != FirstVersion) secrets.Add(new("v_api", Write(apiVersion.Value)));
        return [new("app_id", GetAppid()), new("version", VersionName), new("user_id", question.Uid), new("ciphertext", Encipher([.. secrets, .. last]))];
    }

    static void Send(string url, Action<string?>? listener, int timeoutSecond, IEnumerable<Field> fields, byte[]? file = null) => OrrinHttpHelper.Instance.MakeRequest(
        url, listener, [.. fields.Select(static field => KeyValuePair.Create(field.Key, field.Value ?? ""))], file, timeoutSecond);

    static string VersionName => VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_VERSION_NAME);

    static string GetUrlAES(RequestCommand command) => PublisherSettings.ServerUrl + command switch
    {
        GetUniqueUid => "/Gameuser/myid",
        RequestCommand.UploadStringData => "/Gameappdata/commit",
        RequestCommand.UploadJsonData => "/Gameappdata/hcommit",
        GetStringData => "/Gameappdata/get",
        GetJsonData => "/Gameappdata/hget",
        GetAllInnerJsonData => "/Gameappdata/hgetall",
        UploadScore => "/Gameappdata/setRankList",
        GetDynamicRankList => "/Gameappdata/getRankRange",
        GetRankList => "/Gameappdata/getRankList",
        GetPageRankList => "/Gameappdata/getRankPageData",
        GetUserScore => "/Gameappdata/getScore",
        GetUserRankIdx => "/Gameappdata/getLevel",
        UploadFile => "/Upload/file",
        GetFileUrl => "/Upload/getGameFile",
        GetFriendRankList => "/Gameappdata/getFriendsRank",
        UploadScoreLimitCount => "/Gameappdata/setFixedLenRank",
        DeleteRankUserData => "/Gameappdata/deleteRankUser",
        GetRankListWithScore => "/Gameappdata/getRankList_withScore",
        GetFileSize => "/Gameappdata/getFileSize",
        _ => "",
    };

    /// <summary>The fields between who asks and which game it is.</summary>
    Field[] Signed(Question question, ReadOnlySpan<Field> fields)
    {
        string stamp = question.TimestampSecond.ToString(CultureInfo.InvariantCulture);
        string token = VantorSdk.CalculateMD5Hash(question.Uid + PublisherSettings.RequestWord + GetAppid() + question.DeviceUid + stamp);
        return
        [
            new("user_id", question.Uid), new("uuid", question.DeviceUid), new("stamp", stamp), new("token", token),
            .. fields, new("version", VersionName),
        ];
    }

    /// <returns>A text that can stand in an address.</returns>
    static string Encipher(IEnumerable<Field> fields) =>
        VantorSdk.EncodeParams(JsonSerializer.Serialize(new OrderedDictionary<string, string?>(fields))).Replace('+', '-').Replace('/', '_').TrimEnd('=');
}
