using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>All who play are ranked by their points. The server keeps the ranks, and knows them by the event, its end, and a name that it has made up.</remarks>
public abstract partial class Feast
{
    /// <summary>The ranks that were asked for last, the best first.</summary>
    public List<RankData> Ranks { get; protected set; } = [];

    /// <summary>What their places bring.</summary>
    public List<RankRewardData> RankRewards { get; protected set; } = [];

    /// <summary>The player's place on the ranks that were asked for last; the winner's is 1, and 0 is none.</summary>
    public int Place { get; protected set; }

    /// <summary>Who the player is on the ranks.</summary>
    public static string OwnId => LocalDB.firebaseID is { Length: > 0 } id ? id : VantorSdk.GetFirebaseUserId();

    /// <summary>Before the names of its functions.</summary>
    protected abstract string Functions { get; }

    /// <summary>Gets the player onto the ranks of these days.</summary>
    public void JoinRanks()
    {
        if (!IsHere || AskedRanks("rank-init") is not { } info || TryRankHere(Board)) return;
        Call("init", Question(info, ("score", Game.CurrentLevel!.Points)), answer =>
        {
            if (!CloudFunction.IsOk(answer) || answer["event"] is null) return;
            if (answer["leaderboard"] is { } board)
            {
                if ($"{board}" == "")
                {
                    EngineLog.Error($"Response::: {Functions}init error, rank id is null");
                    return;
                }
                Board = LastBoard = $"{board}";
            }
            TakePlace(answer);
            if ($"{answer["justEntered"]}" == "1" && EventLevelConfig.rankOpend && State == EventState.Run && Board != "") RequestRanks(info.EventId, info.RankKey, Board);
        });
    }

    /// <summary>The player has more points.</summary>
    public void TellPoints()
    {
        if (!IsHere || AskedRanks("rank-update") is not { } info) return;
        if (EventLevelConfig.rankOpend && Board == "" && State == EventState.Run) JoinRanks();
        else if (!TryRankHere(Board)) Call("update", Question(info, ("score", Game.CurrentLevel!.Points), ("leaderboard", Board)), answer =>
        {
            if (CloudFunction.IsOk(answer) && answer["event"] is not null) TakePlace(answer);
        });
    }

    /// <summary>The others see him as he is now.</summary>
    public void TellProfile()
    {
        if (AskedRanks("rank-update_profile") is not { } info) return;
        if (EventLevelConfig.rankOpend && Board == "" && State == EventState.Run) JoinRanks();
        else Call("update_profile", Question(info));
    }

    /// <summary>Asks for ranks, also those of an event that is over.</summary>
    /// <param name="there">Runs when they are there.</param>
    /// <param name="notRanked">Runs when the player isn't on them.</param>
    public void RequestRanks(EventLevelID level, string key, string board, Action? there = null, Action? notRanked = null)
    {
        if (TryRankHere(board))
        {
            there?.Invoke();
            return;
        }
        Call("get_ranks", new() { ["event"] = $"{level}", ["leaderboard"] = board, ["key"] = key }, answer =>
        {
            if (!CloudFunction.IsOk(answer))
            {
                notRanked?.Invoke();
                return;
            }
            if (answer["event"] is null) return;
            TakePlace(answer);
            if (answer["data"]?["users"] is JsonObject users) Ranks = ReadRanks(users);
            if (answer["rewards"] is JsonArray rewards)
                RankRewards = [.. rewards.Select((text, i) => RankRewardData.Read($"{text}", i, name => EventObjectConfig.GetEventObjPrefabName(level, name)))];
            there?.Invoke();
        });
    }

    /// <summary>Asks for what a place on ranks that are closed has brought.</summary>
    /// <param name="answered">Gets null when it has brought nothing. It doesn't run when they aren't closed yet, or nobody answers.</param>
    public void RequestRankReward(EventLevelID level, string key, string board, Action<RankRewardData?> answered)
    {
        if (TryRewardHere(level, board, answered)) return;
        Call("claim_rewards", new() { ["event"] = $"{level}", ["leaderboard"] = board, ["key"] = key }, answer =>
        {
            if (CloudFunction.IsOk(answer)) answered(ReadReward(level, $"{answer["rewards"]}"));
        });
    }

    /// <summary>Asks what somebody on the ranks lets others see of him.</summary>
    /// <param name="answered">Gets null if nobody knows, or nobody answers.</param>
    public virtual void RequestProfile(string id, Action<SaveData_RankUserExtraInfo?> answered) =>
        CloudFunction.Call($"{Functions}get_rank_user_info", new() { ["firebaseId"] = id, ["event"] = "default", ["key"] = "default" }, answer =>
        {
            var data = CloudFunction.IsOk(answer) ? answer["data"] : null;
            answered(data is null ? null : SaveData_EventRankUserBaseData.From(QVSyncObject.ReadFromIntKeyJson(System.Text.Encoding.UTF8.GetBytes(data.ToJsonString()))).userExtraInfo);
        }, () => answered(null));

    /// <summary>What the player's place brings; null without one.</summary>
    public RankRewardData? RewardOf(int place) => place < 1 ? null : RankRewards.Find(it => it.startRankIdx < place && place <= it.endRankIdx + 1);

    protected static RankRewardData? ReadReward(EventLevelID level, string text) =>
        text == "" ? null : RankRewardData.Read(text, 0, name => EventObjectConfig.GetEventObjPrefabName(level, name));

    /// <summary>Some ranks are made up on this machine. Then they are brought up to date.</summary>
    protected virtual bool TryRankHere(string board) => false;

    protected virtual bool TryRewardHere(EventLevelID level, string board, Action<RankRewardData?> answered) => false;

    protected void ShowPlace()
    {
        if (!CommonUISystem.Exists) return;
        Hud.eventLevelRankBtn.ShowPlace();
        foreach (var button in (UIHomeEventRankBtn[])[Hud.homeEventRankBtn, Hud.homeFestivalRankBtn]) button.UpdateState();
    }

    void Call(string function, JsonObject question, Action<JsonObject>? answered = null) => CloudFunction.Call(Functions + function, question, answered);

    EventLevelInfo? AskedRanks(string function)
    {
        if (IsOn && Own is { } info) return info;
        EngineLog.Error($"Request::: {function} Failed, Current Event Info Error.");
        return null;
    }

    static JsonObject Question(EventLevelInfo info, params (string Name, JsonNode Value)[] more)
    {
        var question = new JsonObject { ["event"] = $"{info.EventId}", ["key"] = info.RankKey };
        foreach (var (name, value) in more) question[name] = value;
        return question;
    }

    /// <summary>The server counts from 0.</summary>
    void TakePlace(JsonObject answer)
    {
        if (answer["rank"] is not { } rank) return;
        Place = int.TryParse($"{rank}", CultureInfo.InvariantCulture, out int place) ? place + 1 : 0;
        ShowPlace();
    }

    static List<RankData> ReadRanks(JsonObject users)
    {
        JsonObject[] entries = [.. users.Select(static it => it.Value).OfType<JsonObject>()];
        bool hasPlaces = Array.TrueForAll(entries, static it => it["rank"] is not null);
        return [.. entries.OrderBy(it => hasPlaces ? Number(it, "rank") : -Number(it, "score"))
            .Select(static it => new RankData(Number(it, "rank") + 1, $"{it["uid"]}", Number(it, "score"), $"{it["name"]}", $"{it["profile"]}"))];

        static int Number(JsonObject entry, string name) => int.TryParse($"{entry[name]}", CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
