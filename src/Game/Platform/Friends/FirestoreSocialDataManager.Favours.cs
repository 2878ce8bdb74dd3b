using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>Gifts, likes, and help with the skipper's wishes.</remarks>
public static partial class FirestoreSocialDataManager
{
    /// <summary>What is done with gifts of many at once.</summary>
    public const int TakeGifts = 1, SendGifts = 2;

    const float PatienceForHelp = 6.6f;

    /// <param name="callBack">Isn't called if nobody answers.</param>
    public static void RequestSendGift(string friendId, Action<bool>? callBack) => Ask("social-send_gift", new() { ["friend_uid"] = friendId }, static answer =>
    {
        if (DataOf(answer) is not { } data) return false;
        NoteSent(TextOf(data["friend_uid"]));
        TakeGiftCounts(data);
        return true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken), LateAnswer.Awaited);

    /// <param name="callBack">Isn't called if nobody answers.</param>
    public static void RequestAcceptGift(string friendId, Action<bool>? callBack) => Ask("social-accept_gift", new() { ["friend_uid"] = friendId }, static answer =>
    {
        if (DataOf(answer) is not { } data) return false;
        MsgGiftList.Remove(TextOf(data["friend_uid"]));
        TakeGiftCounts(data);
        return true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken), LateAnswer.Awaited);

    /// <param name="type"><see cref="TakeGifts"/> or <see cref="SendGifts"/>.</param>
    /// <param name="callBack">Gets whether it went well, what was done, and for how many. Isn't called if nobody answers.</param>
    public static void RequestBatchHandleGift(int type, IEnumerable<string> friendIds, Action<bool, int, int>? callBack)
    {
        int done = 0, count = 0;
        Ask("social-handle_gift_message", new() { ["op_type"] = $"{type}", ["friend_uids"] = string.Join(',', friendIds) }, answer =>
        {
            if (!CloudFunction.IsOk(answer)) return false;
            TakeGiftCounts(answer);
            if (answer["data"] is not JsonArray data) return false;
            (done, count) = (IntOf(answer["op_type"]), data.Count);
            foreach (var it in data)
            {
                if (it?["friend_uid"] is not { } friend) continue;
                if (done == SendGifts) NoteSent($"{friend}");
                else if (done == TakeGifts) MsgGiftList.Remove($"{friend}");
            }
            return true;
        }, outcome => callBack?.Invoke(outcome == Outcome.Taken, done, count), LateAnswer.Awaited);
    }

    /// <param name="callBack">Gets whether there is a present for all the gifts, and how many. Isn't called if nobody answers.</param>
    public static void RequestGetProcessGift(Action<bool, int>? callBack)
    {
        int presents = 0;
        Ask("social-check_gift_process", [], answer =>
        {
            if (!CloudFunction.IsOk(answer)) return false;
            TakeGiftCounts(answer);
            presents = Math.Max(0, IntOf(answer["full_times"]));
            return presents > 0;
        }, outcome => callBack?.Invoke(outcome == Outcome.Taken, presents), LateAnswer.Awaited);
    }

    /// <param name="callBack">Gets whether it went well, and how many like him now. Isn't called if nobody answers.</param>
    public static void RequestLikeClick(string firebaseId, Action<bool, int>? callBack)
    {
        int likes = 0;
        Ask("social-like_click", new() { ["target_id"] = firebaseId }, answer =>
        {
            if (!CloudFunction.IsOk(answer)) return false;
            if (Says(answer, "Likes cannot be repeated"))
            {
                Toast.ShowTip(Terms.Find("Dialogs/Friend_LikedTip"));
                return false;
            }
            if (!int.TryParse(TextOf(answer["data"]), out likes)) return false;
            if (firebaseId == VisitFirebaseId) VisitLikesClicked = true;
            if (MyFriendDic.TryGetValue(firebaseId, out var friend)) MyFriendDic[firebaseId] = friend with { Likes = likes };
            return true;
        }, outcome => callBack?.Invoke(outcome == Outcome.Taken, likes), LateAnswer.Awaited);
    }

    /// <summary>Helps a friend.</summary>
    /// <param name="callback">Gets his call as it is now; null with a code above 0 if he needs no help any more.</param>
    public static void RequestHelpTask(string friendId, Action<TaskHelpData?, int> callback)
    {
        TaskHelpData? call = null;
        int code = 0;
        Ask("social-task_assist", new() { ["target_id"] = friendId }, answer =>
        {
            code = Says(answer, "task was completed") ? 1 : Says(answer, "task expired") ? 2 : 0;
            if (code > 0) MsgHelpDic.Remove(friendId);
            if (code > 0 || !CloudFunction.IsOk(answer)) return false;
            if (answer["task_assist"] is { } count) TaskAssistCount = IntOf(count);
            if (answer["data"] is not JsonObject data) return false;
            call = ReadHelp(data);
            MsgHelpDic.Remove(friendId);
            LocalDB.AddFriendHelpRewardCount();
            return true;
        }, _ => callback(call, code), LateAnswer.Booked, PatienceForHelp);
    }

    static void NoteSent(string friendId)
    {
        if (friendId != "" && !SendedGiftIdList.Contains(friendId)) SendedGiftIdList.Add(friendId);
    }

    /// <param name="isWhole">What it doesn't say is 0.</param>
    static void TakeGiftCounts(JsonObject data, bool isWhole = false)
    {
        if (isWhole || data["gift_process"] is not null) GiftProcess = IntOf(data["gift_process"]);
        if (isWhole || data["gift_send_left"] is not null) GiftLeftSendCount = IntOf(data["gift_send_left"]);
        if (isWhole || data["gift_rec_left"] is not null) GiftLeftRecieveCount = IntOf(data["gift_rec_left"]);
    }
}
