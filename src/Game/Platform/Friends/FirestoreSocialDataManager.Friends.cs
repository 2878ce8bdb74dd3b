/*
 * Asks the cloud about friends, recommended players and invitations, and keeps MyFriendDic,
 * RecommendFriendDic and MsgInviteDic in step with what it answers. Each request hands Ask two
 * functions: the first checks the answer and, where needed, changes a list, and the second hears
 * how it went. So a list changes here only once a good answer has come; a refusal or silence
 * leaves it as it was. Wherever somebody is added to or removed from MyFriendDic here,
 * MyFriendCount is set from it again.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>Who is whose friend, and who wants to be.</remarks>
public static partial class FirestoreSocialDataManager
{
    /// <summary>
    /// Twice the UsualPatience of 5, and for the friend list alone; the other requests here keep
    /// the usual one or borrow PatienceForHelp.
    /// </summary>
    const float PatienceForFriends = 10;

    /// <param name="callBack">Gets whether it went well; else 1 if nobody has answered, and 2 for a refusal.</param>
    public static void RequestGetFriendList(Action<bool, int>? callBack) => Ask("social-my_friends", [], static answer =>
    {
        if (!CloudFunction.IsOk(answer)) return false;
        MyFriendDic.Clear();
        // A good answer whose data is missing or no object counts as an empty list, so nobody is
        // left after the Clear. The key of each entry becomes the id, which must equal the uid
        // that Befriend and RequestDeleteFriend use.
        foreach (var (id, it) in answer["data"] as JsonObject ?? [])
            if (it is not null) MyFriendDic[id] = ReadPlayer(it, ReadTime(TextOf(it["lastonlinetime"])));
        MyFriendCount = MyFriendDic.Count;
        // Sets the flag and reports success at once. The caller's code is the outcome cast to int,
        // so the order in Outcome matters: Taken 0, Silence 1, Refusal 2.
        return HasGetFriends = true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken, (int)outcome), patience: PatienceForFriends);

    /// <param name="callBack">As for the friends.</param>
    public static void RequestGetRecommendFriendList(Action<bool, int>? callBack) => Ask("social-recommend_friends", [], static answer =>
    {
        if (!CloudFunction.IsOk(answer)) return false;
        RecommendFriendDic.Clear();
        // Null entries go first, as the sorting looks into each one. Powers of 10, 30 and 20 are
        // put in as 30, 20, 10, and a missing power counts as 0. If a uid comes twice, the entry
        // with the lower power stays.
        foreach (var (_, it) in (answer["data"] as JsonObject ?? []).Where(static it => it.Value is not null).OrderByDescending(static it => IntOf(it.Value!["power"])))
            RecommendFriendDic[TextOf(it!["uid"])] = ReadPlayer(it) with { AddTime = 0, Likes = 0 };
        return HasGetRecommendFriends = true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken, (int)outcome));

    /// <param name="callBack">Gets him; or null, and 1 if there is no such player, 2 if nobody has answered, and 3 if it went wrong.</param>
    public static void RequestSearchFriend(string friendTag, Action<FriendData?, int>? callBack)
    {
        FriendData? found = null;
        bool isUnknown = false;
        Ask("social-search_friend_by_tag", new() { ["tag"] = friendTag }, answer =>
        {
            // Kept apart from other failures because Ask reports both as Refusal: this one gives
            // the caller 1, while an error or an unreadable answer leaves it false and gives 3.
            isUnknown = Says(answer, "Not Found");
            found = !isUnknown && DataOf(answer) is { } data ? ReadPlayer(data) with { AddTime = 0, Likes = 0 } : null;
            return found is not null;
        }, outcome => callBack?.Invoke(found, outcome switch
        {
            Outcome.Taken => 0,
            Outcome.Silence => 2,
            _ => isUnknown ? 1 : 3,
        }));
    }

    public static void RequestInviteFriend(string friendId, Action<bool>? callBack)
    {
        Ask("social-invite_friend", new() { ["friend_uid"] = friendId }, static answer =>
        {
            // Data must be there, but needn't be an object: with a plain text the invitation still
            // counts as sent, and only the removal below is skipped.
            if (!CloudFunction.IsOk(answer) || answer["data"] is not { } data) return false;
            if (data is JsonObject) RecommendFriendDic.Remove(TextOf(data["friend_uid"]));
            return true;
        }, outcome => callBack?.Invoke(outcome == Outcome.Taken));
        QVAnalyticsHelper.TrackItems("friends_system", "request_friend", 1);
    }

    public static void RequestBatchInvite(IEnumerable<string> ids, Action<bool>? callBack) =>
        Ask("social-batch_invite", new() { ["firebase_ids"] = string.Join(',', ids) }, static answer =>
        {
            if (!CloudFunction.IsOk(answer) || answer["data"] is not { } data) return false;
            // Only those whom the answer names leave the recommendations; if three were asked for
            // and two come back, the third stays.
            foreach (var it in data as JsonArray ?? []) RecommendFriendDic.Remove(TextOf(it?["friend_uid"]));
            return true;
        }, outcome => callBack?.Invoke(outcome == Outcome.Taken));

    public static void RequestAcceptFriend(string friendId, Action<bool>? callBack) => Ask("social-accept_friend", new() { ["friend_uid"] = friendId }, static answer =>
    {
        if (!CloudFunction.IsOk(answer) || answer["data"] is not { } data) return false;
        if (data is JsonObject)
        {
            // The new friend's uid comes from the answer, not from friendId, and the same uid then
            // takes his invitation off the list.
            Befriend(data);
            MsgInviteDic.Remove(TextOf(data["uid"]));
        }
        return true;
    }, outcome =>
    {
        callBack?.Invoke(outcome == Outcome.Taken);
        if (outcome == Outcome.Taken) QVAnalyticsHelper.TrackItems("friends_system", "add_friend_success", 1);
    });

    public static void RequestDeclineFriend(string friendId, Action<bool>? callBack) => Ask("social-decline_friend", new() { ["friend_uid"] = friendId }, static answer =>
    {
        if (!CloudFunction.IsOk(answer) || answer["data"] is not { } data) return false;
        if (data is JsonObject) MsgInviteDic.Remove(TextOf(data["friend_uid"]));
        return true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken));

    public static void RequestDeleteFriend(string friendId, Action<bool>? callBack) => Ask("social-delete_friend", new() { ["friend_uid"] = friendId }, static answer =>
    {
        if (!CloudFunction.IsOk(answer) || answer["data"] is not { } data) return false;
        if (data is JsonObject) MyFriendDic.Remove(TextOf(data["friend_uid"]));
        MyFriendCount = MyFriendDic.Count;
        return true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken));

    /// <param name="callBack">Gets what he lets others see; null if nobody knows.</param>
    public static void RequestGetUserBaseInfo(string firebaseId, Action<SaveData_RankUserExtraInfo?>? callBack)
    {
        SaveData_RankUserExtraInfo? info = null;
        Ask("social-get_user_info", new() { ["firebaseId"] = firebaseId }, answer =>
        {
            // A refusal gives null here, while silence or an exception in From leaves info at its
            // initial null, so the caller needs no outcome.
            info = DataOf(answer) is { } data ? SaveData_RankUserExtraInfo.From(TreeOf(data)) : null;
            return info is not null;
        }, _ => callBack?.Invoke(info));
    }

    /// <summary>Brings the friends of an account along that the player has given up for the present one.</summary>
    public static void RequestMoveFriends(string sourceId)
    {
        // Nothing is read from the answer but whether it is ok; the lists are asked for anew by
        // RequestSocialInit. Since the answer is Awaited, a late one still leads there.
        Ask("migration-client_move_friends", new() { ["source_uid"] = sourceId }, CloudFunction.IsOk, static outcome =>
        {
            if (outcome == Outcome.Taken) RequestSocialInit(isMask: false, null);
        }, LateAnswer.Awaited, PatienceForHelp);
        LocalDB.ClearLastLoginData();
    }

    /// <summary>Shows what somebody on the ranks lets others see of him.</summary>
    /// <param name="avatar">The name of his picture.</param>
    /// <param name="ask">Whoever keeps the ranks knows that.</param>
    public static void ShowProfile(string firebaseId, string campName, string avatar, Action<string, Action<SaveData_RankUserExtraInfo?>> ask) =>
        UIManager.Instance.OpenUIPanel(new ProfileModalDefinition(showExtraInfo: true, firebaseId, campName, avatar) { Ask = ask }, UILayer.Normal);

    static void Befriend(JsonNode data)
    {
        // TryAdd leaves a friend who is already listed untouched; overwriting him would set his
        // online time to 0, as ReadPlayer gets none here.
        MyFriendDic.TryAdd(TextOf(data["uid"]), ReadPlayer(data));
        MyFriendCount = MyFriendDic.Count;
    }

    /// <returns>0 for what is no date.</returns>
    static long ReadTime(string text) =>
        DateTime.TryParseExact(text, "yyyyMMddHHmmss", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
            ? new DateTimeOffset(time).ToUnixTimeSeconds() : 0;

    /// <summary>
    /// Writes the node out as JSON text and parses it again, because the reader is given UTF-8
    /// bytes and not a node.
    /// </summary>
    static QVSyncObject TreeOf(JsonNode data) => QVSyncObject.ReadFromIntKeyJson(System.Text.Encoding.UTF8.GetBytes(data.ToJsonString()));
}
