/*
 * Names the cloud's commands and builds the addresses of those asked in plain fields. GetUrlNormal
 * joins the server that ServerOf picks to the command's path, while enciphered questions take
 * theirs from GetUrlAES. A new plain command needs a member in the enum and a path in
 * GetUrlNormal.
 */
using static Corvalis.Brambleton.OrrinCloud.RequestCommand;

namespace Corvalis.Brambleton;

/// <remarks>Where the cloud answers what.</remarks>
public sealed partial class OrrinCloud
{
    /// <summary>
    /// UploadFile and GetFileUrl have a path in both GetUrlNormal and GetUrlAES, and the two
    /// differ: "/Upload" and "/Upload/file" for the former.
    /// </summary>
    public enum RequestCommand
    {
        GetUniqueUid, UploadStringData, UploadJsonData, GetStringData, GetJsonData, GetAllInnerJsonData, UploadScore, GetDynamicRankList,
        GetRankList, GetPageRankList, GetUserScore, GetUserRankIdx, UploadFile, GetFileUrl, GetFriendRankList, UploadScoreLimitCount,
        DeleteRankUserData, GetRankListWithScore, GetRankRewardInfo, VerifyCDKey, GetServerTime, GetServerPDTTime, GetMail, GetMultiLangMail,
        DelMail, DelMultiLangMail, GetNotice, GetActivity, GetMultiLangActivity, GetFileSize, UserFeedback, UploadStatistics, MarkRedCode,
        TrackEventNormalLevel, TrackEventChallengeLevel, UploadUserSingleData, GetUserSingleData, UploadUserMultiData, GetUserMultiData,
        PullPointRaceData, PushPointRaceData, GetRankRewardConfigData, GetUserRankRewardData, DeleteUserRankRewardData, DeleteCDKey, BindEmail,
    }

    /// <summary>
    /// The switch binds tighter than the plus, so a command without a path yields the server's
    /// address alone, not an exception. Where a method of this class shares a command's name,
    /// RequestCommand has to stand before it, or the name would mean the method.
    /// </summary>
    static string GetUrlNormal(RequestCommand command) => ServerOf(command) + command switch
    {
        UploadFile => "/Upload",
        GetFileUrl => "/Upload/getFile",
        RequestCommand.VerifyCDKey => "/api/redcode/authRedCodeReward",
        RequestCommand.DeleteCDKey => "/api/redcode/confirmRedCodeReward",
        GetServerTime => "/api/index/gettime",
        GetServerPDTTime => "/api/index/requestTime",
        GetMail => "/api/email/getEmailInfo",
        GetMultiLangMail => "/api/email/getMultiEmailInfo",
        DelMail => "/api/email/delEmailInfo",
        DelMultiLangMail => "/api/email/delMultiEmailInfo",
        RequestCommand.UploadStatistics => "/api/Dot/setLevelDataWithUserInfo",
        RequestCommand.TrackEventNormalLevel => "/api/MergeDot/LevelCountUseLevelInfo",
        RequestCommand.TrackEventChallengeLevel => "/api/MergeDot/ChallengeLevelCountUseLevelInfo",
        RequestCommand.UploadUserSingleData => "/api/facebookdata/hSetUserData",
        GetUserSingleData => "/api/facebookdata/hGetUserData",
        RequestCommand.UploadUserMultiData => "/api/facebookdata/hMSetUserData",
        GetUserMultiData => "/api/facebookdata/hMGetUserData",
        BindEmail => "/api/user/archive",
        _ => "",
    };

    /// <summary>
    /// UploadStatistics goes to ServerUrl despite its name; just the two level reports go to
    /// StatisticsUrl.
    /// </summary>
    static string ServerOf(RequestCommand command) =>
        command is RequestCommand.TrackEventNormalLevel or RequestCommand.TrackEventChallengeLevel ? PublisherSettings.StatisticsUrl : PublisherSettings.ServerUrl;
}
