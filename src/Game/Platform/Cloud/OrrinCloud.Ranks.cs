/*
 * Sends scores and files to the publisher's server and asks it for ranks and file addresses. A
 * RankBoard holds the fields that name a board, and they come first in the list of whichever
 * method takes one. Ask then looks at the caller's ApiVersion: null leads to plain fields, a
 * number to enciphered ones. UploadUserFile makes that choice itself, calling Frame and Send
 * directly, because Ask has no room for a file's bytes.
 */
using static Corvalis.Brambleton.OrrinCloud.RequestCommand;
using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace Corvalis.Brambleton;

/// <remarks>The publisher's ranks, and files of players.</remarks>
public sealed partial class OrrinCloud
{
    /// <summary>
    /// UsualCount is also the count that isn't sent at all, so changing it changes what the server
    /// is told. SmallestGivenSize is in bytes, PatienceForFiles in seconds.
    /// </summary>
    const int UsualCount = 100, MostEntries = 1000, MostOnAPage = 50, SmallestGivenSize = 100, PatienceForFiles = 60;

    /// <summary>Ranks, by their own name or by a period.</summary>
    public sealed class RankBoard
    {
        /// <summary>
        /// Either one field or three, depending on the constructor; the methods spread it into
        /// their own lists and never look inside.
        /// </summary>
        internal Field[] Name { get; }

        public RankBoard(string rankKey) => Name = [new("rank_key", rankKey)];

        public RankBoard(string rankTag, RankType rankType, string date) => Name = [new("rank_tag", rankTag), new("rank_type", $"{rankType}"), new("date", date)];
    }

    /// <summary>
    /// With an expiry of zero or less, as by default, Expiry adds no field.
    /// </summary>
    public void SubmitScore(Caller caller, RankBoard board, int score, Action<string?>? listener, int expireTimeSeconds = -1, int timeoutSecond = UsualPatience) =>
        Ask(caller, UploadScore, listener, timeoutSecond, [.. board.Name, new("score", Write(score)), .. Expiry(expireTimeSeconds)]);

    /// <param name="maxCount">How many have room there.</param>
    public void SubmitScoreLimitCount(Caller caller, RankBoard board, int score, Action<string?>? listener, int maxCount = MostEntries, int timeoutSecond = UsualPatience) =>
        Ask(caller, UploadScoreLimitCount, listener, timeoutSecond, [.. board.Name, new("score", Write(score)), new("max_len", Write(maxCount > 0 ? maxCount : MostEntries))]);

    /// <summary>Those just above and below the player.</summary>
    public void RequestRankListAroundUser(Caller caller, RankBoard board, int myRankIdxUpCount, int myRankIdxDownCount, RankOrder order, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetDynamicRankList, listener, timeoutSecond, [.. board.Name, new("start", Write(myRankIdxUpCount)), new("end", Write(myRankIdxDownCount)), Order(order)]);

    public void RequestRankList(Caller caller, RankBoard board, RankOrder order, Action<string?>? listener, int rankCount = UsualCount, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetRankList, listener, timeoutSecond, [.. board.Name, Order(order), .. Count(rankCount)]);

    /// <summary>
    /// Pages count from 1, so 0 and below ask for the first. The size is capped in plain questions
    /// alone: 80 is sent as 50 without an ApiVersion, and as 80 with one.
    /// </summary>
    public void RequestPageRankList(Caller caller, string rankKey, RankOrder order, int page, Action<string?>? listener, int pageSize = 20, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetPageRankList, listener, timeoutSecond,
            [new("rank_key", rankKey), Order(order), new("page", Write(Math.Max(1, page))), new("pageSize", Write(caller.ApiVersion is null ? Math.Min(pageSize, MostOnAPage) : pageSize))]);

    /// <summary>
    /// The two scores go out as given; they are neither sorted nor compared here.
    /// </summary>
    public void RequestRankListWithScore(
        Caller caller, RankBoard board, RankOrder order, int startScore, int endScore, Action<string?>? listener, int rankCount = UsualCount, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetRankListWithScore, listener, timeoutSecond,
            [.. board.Name, Order(order), .. Count(rankCount), new("start_score", Write(startScore)), new("end_score", Write(endScore))]);

    /// <param name="platIds">The friends, by their names on the platform.</param>
    public void RequestFriendRankList(Caller caller, RankBoard board, RankOrder order, string platIds, PlatFormType platType, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetFriendRankList, listener, timeoutSecond, [.. board.Name, Order(order), new("fb_id", platIds), new("plat", $"{platType}")]);

    /// <summary>
    /// The board is enough, as Signed adds whose score it is from the caller's Uid.
    /// </summary>
    public void RequestUserScore(Caller caller, RankBoard board, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetUserScore, listener, timeoutSecond, board.Name);

    public void RequestUserRankIdx(Caller caller, RankBoard board, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetUserRankIdx, listener, timeoutSecond, board.Name);

    public void DeleteRankUser(Caller caller, RankBoard board, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, DeleteRankUserData, listener, timeoutSecond, board.Name);

    /// <param name="fileSize">Counted if it is less than a hundred.</param>
    public void UploadUserFile(Caller caller, string fileNameTag, byte[]? fileBytes, int expireSeconds, Action<string?>? listener, int timeoutSecond = PatienceForFiles, int fileSize = 0)
    {
        // With 5000 bytes, a fileSize of 0 or 99 gives 5000, but 100 or more is taken at its word.
        // Without bytes the given size stands, whatever it is.
        int size = fileBytes is not null && fileSize < SmallestGivenSize ? fileBytes.Length : fileSize;
        var question = new Question(UploadFile, caller.Uid, caller.DeviceUid, caller.TimestampSecond);
        // The size goes in as Frame's last field: behind "debug" in a plain question, and at the
        // end of the ciphertext in the other kind.
        var fields = Frame(question, caller.ApiVersion, [new("file_name", fileNameTag), new("expire", Write(expireSeconds))], new Field("file_size", Write(size)));
        // The address has to follow the same test as Frame, or plain fields would reach the path
        // for enciphered ones. The bytes themselves are handed on as they are, either way.
        Send(caller.ApiVersion is null ? GetUrlNormal(UploadFile) : GetUrlAES(UploadFile), listener, timeoutSecond, fields, fileBytes);
    }

    public void RequestUserFileUrl(Caller caller, string fileNameTag, Action<string?>? listener, int timeoutSecond = UsualPatience) =>
        Ask(caller, GetFileUrl, listener, timeoutSecond, [new("file_name", fileNameTag)]);

    /// <summary>
    /// Sent as a number, 1 for Desc and 2 for Asc, unlike the rank type, which goes by name. The
    /// values in the enum are therefore part of the request.
    /// </summary>
    static Field Order(RankOrder order) => new("order", Write((int)order));

    /// <summary>
    /// A count of 100 adds no field; others are kept within 1 to 1000, so 0 is sent as "1" and 5000
    /// as "1000".
    /// </summary>
    static Field[] Count(int count) => count == UsualCount ? [] : [new("num", Write(Math.Clamp(count, 1, MostEntries)))];
}
