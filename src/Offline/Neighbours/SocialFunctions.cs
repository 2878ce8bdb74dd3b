/*
 * Turns each social request of the game into a JSON answer drawn from the player's diary. Answer
 * is the way in for functions called by name: it lets whatever is overdue happen, picks the
 * handler in AnswerTo, and saves the diary at the end. DescribeRival is called directly and does
 * neither. People are looked up through all.Find, which knows the town and whoever was greeted, or
 * through Meet, which also reaches strangers on the ranks. Daily limits are counted from the day
 * numbers in each person's Acquaintance, so those days must be written whenever a gift or help
 * changes hands.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>Answers for the neighbours what the game asks of its friends.</summary>
/// <param name="ranks">Know others, too, whose gardens are open.</param>
sealed class SocialFunctions(Neighbourhood all, Leaderboards ranks)
{
    const int GiftsADay = 10, GiftsForAPresent = 30, HelpsADay = 5, ListLength = 14;

    readonly GardenMaker _gardens = new();

    int _strangersShown;

    Diary Diary => all.Diary;

    /// <summary>
    /// CatchUp has to come first, so that friendships and likes that fell due meanwhile are already
    /// in the answer. TryAdd only fills a gap: the "no" from No() stays, while an answer without a
    /// result becomes "ok".
    /// </summary>
    public JsonObject Answer(string function, JsonNode? parameters)
    {
        all.CatchUp();
        var answer = AnswerTo(function, name => $"{parameters?[name]}", parameters);
        answer.TryAdd("result", "ok");
        all.Save();
        return answer;
    }

    /// <summary>
    /// A parameter that is missing reaches the handlers as an empty string, never as null, because
    /// asked puts it through string interpolation.
    /// </summary>
    JsonObject AnswerTo(string function, Func<string, string> asked, JsonNode? parameters) => function switch
    {
        "social-init" => Start(),
        "social-my_friends" => new() { ["data"] = ById(all.Friends) },
        "social-recommend_friends" => new() { ["data"] = ById(NextStrangers()) },
        "social-friend_messages" => new() { ["data"] = Messages() },
        "social-handle_all_message" => AnswerAll(asked("msg_type"), asked("op_type")),
        "social-search_friend_by_tag" => FindTag(asked("tag").TrimStart('#')) is { } found
            ? new() { ["data"] = Describe(found) } : new() { ["message"] = "Not Found" },
        "social-invite_friend" => new() { ["data"] = Invite(asked("friend_uid")) },
        "social-batch_invite" => new() { ["data"] = new JsonArray([.. asked("firebase_ids").Split(',').Select(Invite)]) },
        "social-accept_friend" => For(asked("friend_uid"), Befriend),
        "social-decline_friend" or "social-delete_friend" => For(asked("friend_uid"), Refuse),
        "social-get_user_info" => For(asked("firebaseId"), it => GardenMaker.Introduce(it, all.LikesOf(it))),
        "social-view_data" => Meet(asked("firebase_id")) is { } host ? new() { ["data"] = Open(host) } : No(),
        "social-like_click" => Like(asked("target_id")),
        "social-send_gift" => Give([asked("friend_uid")]) is [var given] ? new() { ["data"] = With(GiftCounts(), given) } : No(),
        "social-accept_gift" => Take([asked("friend_uid")]) is [var taken] ? new() { ["data"] = With(GiftCounts(), taken) } : No(),
        "social-handle_gift_message" => HandleGifts(asked("op_type"), asked("friend_uids").Split(',')),
        "social-check_gift_process" => Reward(),
        "social-task_refresh" => TakeCall(parameters?["task_content"] as JsonObject),
        "social-task_assist" => TakeHelp(asked("target_id")),
        "migration-client_move_friends" => [], // they belong to the town, so they are here already
        _ => No(),
    };

    static JsonObject No() => new() { ["result"] = "no" };

    /// <summary>
    /// Builds a stranger afresh from his card and writes nothing down; only Greet puts him into the
    /// diary, and from then on all.Find knows him as well.
    /// </summary>
    Neighbour? Meet(string id) => all.Find(id) ?? (ranks.ProfileOf(id) is { } card ? Neighbour.Stranger(id, card) : null);

    /// <summary>
    /// Upper and lower case don't matter. A townsman's tag is his key in capitals, so "#hob" loses
    /// its # in AnswerTo and then matches HOB. The ranks are asked only if nobody here has the tag.
    /// </summary>
    Neighbour? FindTag(string tag) => all.Everybody.FirstOrDefault(it => it.Tag.Equals(tag, StringComparison.OrdinalIgnoreCase))
        ?? (ranks.FindTag(tag) is { } id ? Meet(id) : null);

    /// <summary>
    /// Uses all.Find and not Meet, so somebody on the ranks who was never greeted gets a "no" here.
    /// </summary>
    JsonObject For(string id, Func<Neighbour, JsonNode> answer) => all.Find(id) is { } it ? new() { ["data"] = answer(it) } : No();

    JsonObject Start()
    {
        var answer = GiftCounts();
        (answer["tag"], answer["invite_num"], answer["friendcount"], answer["likes"]) = (OwnTag, 0, all.Friends.Count(), Diary.Likes);
        answer["task_assist"] = HelpsToday;
        answer["target_send"] = string.Join(',', all.Friends.Where(it => all.Know(it).GiftSent == Calendar.Today).Select(static it => it.Key));
        answer["messages"] = Messages();
        (answer["recentlikecount"], answer["recentlikeusers"]) =
            (Diary.Admirers.Count, new JsonArray([.. Diary.Admirers.Distinct().Select(key => (JsonNode)all.Find(key)!.NameTerm)]));
        // Comes after the names and the count were copied into the answer; any earlier, both would
        // be empty.
        Diary.Admirers.Clear(); // each is told once
        // WithHelper writes into the object it gets, and a JSON node can have only one parent. The
        // clone keeps the helper out of the diary and lets the call be put into this answer.
        if (Diary.Call is { } call) answer["daily_task"] = WithHelper((JsonObject)call.DeepClone());
        return new() { ["data"] = answer };
    }

    /// <summary>
    /// Drawn once and then kept in the diary, so it stays the same. A remainder of 345 gives
    /// JAM1345, for instance, which keeps the number at four digits.
    /// </summary>
    string OwnTag => Diary.Tag ??= $"JAM{Calendar.Draw(OrrinCloud.GetUUid(), 0) % 9000 + 1000}";

    /// <summary>What somebody on the ranks lets others see of him.</summary>
    public JsonObject DescribeRival(string id)
    {
        if (Meet(id) is not { } it) return No();
        // Goes through text and back to get a plain JsonObject, to which the next fields can be
        // added.
        var data = JsonNode.Parse($"{QVSyncObject.Of(new SaveData_EventRankUserBaseData { userExtraInfo = GardenMaker.About(it, all.LikesOf(it)) })}")!.AsObject();
        (data["tag"], data["likes"], data["friendcount"]) = (it.Tag, all.LikesOf(it), GardenMaker.FriendsOf(it));
        return new() { ["result"] = "ok", ["event"] = "default", ["data"] = data };
    }

    // ---- Friends ----

    /// <summary>A few at a time, and others whenever somebody asks again.</summary>
    IEnumerable<Neighbour> NextStrangers()
    {
        const int AtOnce = 4;
        var strangers = all.Strangers.ToArray();
        int first = _strangersShown;
        _strangersShown += AtOnce;
        // Wraps around at the end: of six strangers, the first call shows places 0 to 3, the
        // second 4, 5, 0 and 1. With fewer than four, each comes once; with none, the range is
        // empty and nothing is divided by zero. The position isn't in the diary, so a new instance
        // starts from the front.
        return Enumerable.Range(first, Math.Min(AtOnce, strangers.Length)).Select(place => strangers[place % strangers.Length]);
    }

    JsonObject ById(IEnumerable<Neighbour> people) => new(people.Select(it => KeyValuePair.Create(it.Key, (JsonNode?)Describe(it))));

    JsonObject Describe(Neighbour it) => new()
    {
        ["uid"] = it.Key,
        ["name"] = it.Name,
        ["image"] = it.Face,
        ["gender"] = 0,
        ["power"] = Neighbourhood.PluckOf(it),
        ["star"] = Neighbourhood.StarsOf(it),
        ["time"] = new DateTimeOffset(all.Know(it).Friends ?? Clock.UtcDate, default).ToUnixTimeSeconds(),
        ["likes"] = all.LikesOf(it),
        ["lastonlinetime"] = DateForm.Second.Write(Clock.UtcDate.AddMinutes(-it.MinutesToYes)),
    };

    /// <summary>
    /// Makes him a friend at once, without the wait that Greet brings. An older date is kept, and
    /// the open invitation is cleared, since CatchUp would otherwise still answer it and overwrite
    /// that date.
    /// </summary>
    JsonObject Befriend(Neighbour it)
    {
        var known = all.Know(it);
        (known.Friends, known.Invited, known.IsRefused) = (known.Friends ?? Clock.UtcDate, null, false);
        return Describe(it);
    }

    /// <summary>
    /// Serves both for turning away a knock and for ending a friendship. IsRefused keeps him from
    /// knocking again, but he can still be greeted.
    /// </summary>
    JsonObject Refuse(Neighbour it)
    {
        var known = all.Know(it);
        (known.Friends, known.IsRefused) = (null, true);
        return Id(it.Key);
    }

    /// <summary>
    /// The id comes back whether or not anybody was found. Greeting a friend changes nothing, and a
    /// second greeting doesn't restart the wait.
    /// </summary>
    JsonObject Invite(string id)
    {
        if (Meet(id) is { } it) all.Greet(it);
        return Id(id);
    }

    JsonObject AnswerAll(string type, string operation)
    {
        // Only "1" accepts; any other operation turns away all who knock. Types other than
        // "invite" get an empty list.
        var data = type == "invite" ? all.Knocking.ToArray().Select(it => (JsonNode)(operation == "1" ? Befriend(it) : Refuse(it))) : [];
        return new() { ["msg_type"] = type, ["op_type"] = operation, ["data"] = new JsonArray([.. data]) };
    }

    static JsonObject Id(string key) => new() { ["friend_uid"] = key };

    // ---- What waits for the player ----

    JsonObject Messages()
    {
        // The kind is part of each key, so a gift and a call from the same friend can lie side by
        // side.
        JsonObject messages = [];
        foreach (var it in all.Knocking) messages[$"invite {it.Key}"] = With(Describe(it), ("type", "invite"));
        foreach (var it in all.Friends)
        {
            if (all.GiftFrom(it) is not null) messages[$"gift {it.Key}"] = new JsonObject { ["type"] = "gift", ["uid"] = it.Key };
            if (CallOf(it) is { } call) messages[$"call {it.Key}"] = new JsonObject { ["type"] = "daily_task", ["uid"] = it.Key, ["content"] = call };
        }
        return messages;
    }

    JsonObject Open(Neighbour it)
    {
        var data = _gardens.Pack(it, Neighbourhood.PluckOf(it), all.LikesOf(it));
        (data["is_click"], data["tag"], data["likes"], data["friendcount"]) = (all.Know(it).IsLiked, it.Tag, all.LikesOf(it), GardenMaker.FriendsOf(it));
        return data;
    }

    JsonObject Like(string id)
    {
        if (Meet(id) is not { } it) return No();
        if (all.Know(it).IsLiked) return new() { ["message"] = "Likes cannot be repeated" };
        all.Know(it).IsLiked = true;
        // LikesOf already counts the like set just above, so the game gets the new total.
        return new() { ["data"] = all.LikesOf(it) };
    }

    // ---- Gifts ----

    int SentToday => all.Everybody.Count(it => all.Know(it).GiftSent == Calendar.Today);

    /// <summary>
    /// Counts everybody and not just friends, so ending a friendship gives back nothing of the
    /// day's limit. Nothing needs resetting at midnight: yesterday's number simply no longer equals
    /// today's.
    /// </summary>
    int TakenToday => all.Everybody.Count(it => all.Know(it).GiftTaken == Calendar.Today);

    JsonObject GiftCounts() => new()
    {
        ["gift_process"] = Diary.Gifts,
        ["gift_send_left"] = Math.Max(0, GiftsADay - SentToday),
        ["gift_rec_left"] = Math.Max(0, GiftsADay - TakenToday),
    };

    /// <summary>
    /// The filter itself does the giving, and the spread runs it exactly once, id by id. SentToday
    /// is therefore counted anew each time: with nine sent, the first of two ids goes through and
    /// the second is refused. An id that appears twice counts once.
    /// </summary>
    string[] Give(string[] ids) => [.. ids.Where(id =>
    {
        if (all.Find(id) is not { } it || all.Know(it) is not { Friends: not null } known || known.GiftSent == Calendar.Today || SentToday >= GiftsADay) return false;
        known.GiftSent = Calendar.Today;
        Diary.Gifts++;
        return true;
    })];

    /// <summary>
    /// GiftFrom checks the friendship and finds the oldest gift. Writing its day into GiftOf moves
    /// the search on: if gifts wait from days 100 and 103, the first taking yields 100, and the
    /// next, a day later at the earliest, looks from 101 and finds 103.
    /// </summary>
    string[] Take(string[] ids) => [.. ids.Where(id =>
    {
        if (all.Find(id) is not { } it || all.GiftFrom(it) is not { } day || TakenToday >= GiftsADay) return false;
        (all.Know(it).GiftOf, all.Know(it).GiftTaken) = (day, Calendar.Today);
        Diary.Gifts++;
        return true;
    })];

    JsonObject HandleGifts(string operation, string[] ids)
    {
        // "2" sends, anything else takes. The counts are read afterwards, so they include what was
        // just done.
        string[] done = operation == "2" ? Give(ids) : Take(ids);
        var answer = GiftCounts();
        (answer["op_type"], answer["data"]) = (operation, new JsonArray([.. done.Select(Id)]));
        return answer;
    }

    /// <summary>
    /// Sent and taken gifts both count towards a present. With 65 in the diary, two presents are
    /// reported and 5 stay for the next one.
    /// </summary>
    JsonObject Reward()
    {
        (int presents, Diary.Gifts) = Math.DivRem(Diary.Gifts, GiftsForAPresent);
        var answer = GiftCounts();
        answer["full_times"] = presents;
        return answer;
    }

    // ---- Help with the skipper's wishes ----

    int HelpsToday => all.Everybody.Count(it => all.Know(it).Helped == Calendar.Today);

    /// <summary>What he wants from the skipper's list today; null if it is nothing.</summary>
    JsonObject? CallOf(Neighbour it)
    {
        // Whoever was helped today has no call until tomorrow, which also takes it out of
        // Messages.
        if (!it.AsksForHelp || all.Know(it).Helped == Calendar.Today) return null;
        if (FriendsWish.Current?.Draw(Calendar.Draw(it.Key, Calendar.Today)) is not var (quest, needed, total)) return null;
        return new()
        {
            ["QuestID"] = quest,
            ["NeedCount"] = needed,
            ["TotalCount"] = total,
            ["RewardGroupIndex"] = 0,
            ["FinishedRewardCount"] = Calendar.Today % ListLength,
            ["IsBuyVip"] = false,
            ["EndTime"] = new DateTimeOffset(Calendar.StartOf(Calendar.Today + 1), default).ToUnixTimeSeconds(),
        };
    }

    JsonObject TakeHelp(string id)
    {
        if (all.Find(id) is not { } it || HelpsToday >= HelpsADay) return No();
        if (all.Know(it).Helped == Calendar.Today) return new() { ["message"] = "task was completed" };
        // Has to be fetched before Helped is set, because CallOf gives null for anybody already
        // helped today.
        if (CallOf(it) is not { } call) return new() { ["message"] = "task expired" };
        all.Know(it).Helped = Calendar.Today;
        return new() { ["task_assist"] = HelpsToday, ["data"] = call };
    }

    /// <summary>The player wants help, less of it, or none any more.</summary>
    JsonObject TakeCall(JsonObject? call)
    {
        // The same quest with the same end is the same call, even if less is needed now. CalledAt
        // then stays, so an update doesn't make the helper's wait start over.
        bool isSame = call is not null && Diary.Call is { } old && $"{old["QuestID"]} {old["EndTime"]}" == $"{call["QuestID"]} {call["EndTime"]}";
        if (!isSame) Diary.CalledAt = Clock.UtcDate;
        Diary.Call = (JsonObject?)call?.DeepClone();
        return new() { ["data"] = call?.DeepClone() ?? "" };
    }

    /// <summary>One of the friends who don't ask for help themselves brings it, within the hour.</summary>
    JsonObject WithHelper(JsonObject call)
    {
        var helpers = all.Friends.Where(static it => !it.AsksForHelp && !it.SleepsInWinter).ToArray();
        if (helpers.Length == 0) return call;
        // Picked by the quest and the day of the call, so asking again gives the same helper as
        // long as the list of friends stays the same. If it is Olive, who takes 30 minutes, a call
        // made at 10:00 is completed from 10:30 on.
        var helper = helpers[Calendar.Draw($"{call["QuestID"]}", Calendar.DayOf(Diary.CalledAt)) % helpers.Length];
        if (Clock.UtcDate < Diary.CalledAt.AddMinutes(helper.MinutesToYes)) return call;
        call["completed"] = Describe(helper);
        return call;
    }

    static JsonObject With(JsonObject it, string friend) => With(it, ("friend_uid", friend));

    /// <summary>
    /// Changes the object it is given and returns that same one, so callers pass one made for this
    /// answer.
    /// </summary>
    static JsonObject With(JsonObject it, (string Name, JsonNode Value) more)
    {
        it[more.Name] = more.Value;
        return it;
    }
}
