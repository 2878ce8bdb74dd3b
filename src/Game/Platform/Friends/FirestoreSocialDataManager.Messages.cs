/*
 * Fetches what friends have sent and how the player stands, and fills the lists and counters of
 * the class with it. Each request gives Ask one step that reads the answer, returning false if it
 * can't be used, and one that hears the outcome. TakeStart takes in the whole state; its messages
 * go through TakeMessages, which RequestGetMessages also uses alone.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>What friends have sent, and how the player stands.</remarks>
public static partial class FirestoreSocialDataManager
{
    /// <summary>From so many likes on, the letter doesn't call it a few.</summary>
    const int ManyLikes = 6;

    static Action<bool>? s_waitingForStart;

    /// <summary>Asks for all that the player's friends have sent. Whoever asks meanwhile hears the same answer.</summary>
    /// <param name="isMask">Whether nothing can be touched until the answer is there.</param>
    public static void RequestSocialInit(bool isMask, Action<bool>? callback)
    {
        if (isMask && UIMostTopInteractiveMask.Exists)
        {
            UIMostTopInteractiveMask.Instance.Open(UsualPatience);
            // Joins the chain ahead of the caller's own callback, so the mask is closed before
            // that runs, on failure too.
            s_waitingForStart += static _ => UIMostTopInteractiveMask.Instance.Close();
        }
        s_waitingForStart += callback;
        Ask("social-init", [], TakeStart, static outcome =>
        {
            // Cleared before the calls, so that a callback which asks again is kept for the next
            // answer and not wiped out here.
            var waiting = s_waitingForStart;
            s_waitingForStart = null;
            waiting?.Invoke(outcome == Outcome.Taken);
            if (outcome == Outcome.Taken && CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.UpdateFrienState();
        });
    }

    public static void RequestGetMessages(Action<bool>? callBack) => Ask("social-friend_messages", [], static answer =>
    {
        if (!CloudFunction.IsOk(answer)) return false;
        TakeMessages(answer["data"]);
        return true;
    }, outcome => callBack?.Invoke(outcome == Outcome.Taken));

    /// <summary>Answers all who want to be friends.</summary>
    /// <param name="msgType">"invite".</param>
    /// <param name="opType">1 to agree, 0 to refuse.</param>
    /// <param name="callBack">Gets whether it went well, and what was done.</param>
    public static void RequestHandleAllMsg(string msgType, int opType, Action<bool, int>? callBack)
    {
        // Set while the answer is read. A failure reports 0, the same as a refusal, so callers
        // need the bool too.
        int done = 0;
        Ask("social-handle_all_message", new() { ["msg_type"] = msgType, ["op_type"] = $"{opType}" }, answer =>
        {
            if (!CloudFunction.IsOk(answer) || answer["data"] is not { } data || answer["msg_type"] is null || answer["op_type"] is null) return false;
            done = IntOf(answer["op_type"]);
            if (TextOf(answer["msg_type"]) != "invite") return true;
            // The op_type in the answer decides, not the one sent. After a refusal the invitations
            // are cleared just the same.
            if (done == 1)
                foreach (var it in data as JsonArray ?? [])
                    if (it is JsonObject { Count: > 0 }) Befriend(it);
            MsgInviteDic.Clear();
            return true;
        }, outcome => callBack?.Invoke(outcome == Outcome.Taken, outcome == Outcome.Taken ? done : 0));
    }

    static bool TakeStart(JsonObject answer)
    {
        if (DataOf(answer) is not { } data) return false;
        FriendTag = TextOf(data["tag"]);
        (InviteNum, LikesCount, MyFriendCount) = (IntOf(data["invite_num"]), IntOf(data["likes"]), IntOf(data["friendcount"]));
        TakeGiftCounts(data, isWhole: true);
        TaskAssistCount = IntOf(data["task_assist"]);
        SendedGiftIdList = [.. TextOf(data["target_send"]).Split(',', StringSplitOptions.RemoveEmptyEntries)];
        TakeMessages(data["messages"]);
        SelfTaskHelpData = data["daily_task"] is JsonObject own ? ReadOwnHelp(own) : null;
        // LikesCount must be set by now, as CheckLikesCount subtracts the recent likes from it:
        // with 20 likes, 4 of them recent, and nothing remembered yet, it stores 16.
        if (IntOf(data["recentlikecount"]) is > 0 and var likes) TellOfLikes(likes, data["recentlikeusers"] as JsonArray ?? []);
        return HasSocialInit = true;
    }

    /// <summary>
    /// Replaces all former messages. Even if there are none, the time is noted, so
    /// NeedRequestMsgAgin waits another 360 seconds.
    /// </summary>
    static void TakeMessages(JsonNode? messages)
    {
        ForgetMessages();
        foreach (var (_, it) in messages as JsonObject ?? [])
            if (it?["type"] is { } type) TakeMessage($"{type}", TextOf(it["uid"]), it);
        lastRequestMsgTime = Clock.Uptime;
    }

    static void TakeMessage(string type, string sender, JsonNode it)
    {
        switch (type)
        {
            case "invite":
                MsgInviteDic[sender] = ReadPlayer(it) with { UID = sender, Likes = 0 };
                break;
            case "daily_task":
                // Completed or ended calls are passed over: with EndTime 1000, a call is kept at
                // second 999 and dropped at 1000.
                if (it["content"] is not JsonObject content || content["completed"] is not null || LongOf(content["EndTime"]) <= LocalDB.GetServerSecTimeNow()) break;
                MsgHelpDic[sender] = ReadHelp(content);
                LocalDB.UpdateFriendHelpIDs(sender, save: true);
                break;
            default:
                if (!MsgGiftList.Contains(sender)) MsgGiftList.Add(sender);
                break;
        }
    }

    static TaskHelpData ReadOwnHelp(JsonObject own)
    {
        var help = ReadHelp(own);
        // The helper counts only if all six keys are there; otherwise the wish stays as ReadHelp
        // gave it.
        return own["completed"] is JsonObject helper && ((string[])["uid", "name", "image", "power", "gender", "likes"]).All(helper.ContainsKey) ? help with
        {
            HelpCompleted = true,
            HelpUid = TextOf(helper["uid"]),
            HelpName = TextOf(helper["name"]),
            HelpAvatar = TextOf(helper["image"]),
            HelpPower = IntOf(helper["power"]),
            HelpGender = IntOf(helper["gender"]),
            HelpLikes = IntOf(helper["likes"]),
        } : help;
    }

    /// <summary>A letter says who likes the player's garden.</summary>
    static void TellOfLikes(int count, JsonArray users)
    {
        LocalDB.CheckLikesCount(count);
        if (users.Count == 0) return;
        // One second past the next UTC midnight, shifted to local time: on Monday at 22:30 UTC,
        // two hours ahead, it gives Tuesday 02:00:01.
        var end = DateTime.SpecifyKind(Clock.UtcDate.Date.AddDays(1).AddSeconds(1), DateTimeKind.Utc) + (Clock.LocalDate - Clock.UtcDate);
        LocalDB.AddLocalEmail("Dialogs/FriendLetter", count >= ManyLikes ? "UI/Mail/MailMoreLike" : "UI/Mail/MailLittleLike", [$"{count}", .. users.Select(TextOf)],
            MailData.Write(Clock.LocalDate), MailData.Write(end), Globals.MailFromType.Normal);
    }
}
