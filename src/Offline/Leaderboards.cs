using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>The ranks of events and festivals. The neighbours are on all of them, and some strangers; their points grow by the hour.</summary>
/// <param name="folder">Where older games have kept the player's points.</param>
sealed class Leaderboards(string folder, Identity identity)
{
    const int Strangers = 19, Names = 279, UsualFaces = 10;

    /// <summary>Other answers than these tell the game that there is nothing for it.</summary>
    static readonly string s_none = """{"result":"none"}""";

    readonly Dictionary<string, SaveData_RankUserExtraInfo> _strangers = [];

    /// <summary>The player's best points on each.</summary>
    readonly Remembered<Dictionary<string, int>> _best = new("Ranks", folder, "ranks.json");

    Dictionary<string, int> Best => _best.Value;

    /// <returns>Null for functions that are none of the ranks'.</returns>
    public string? AnswerTo(string function, JsonNode? question)
    {
        if (function.Split('-') is not [("rank" or "festivalrank") and var kind, var what]) return null;
        string level = TextOf("event"), key = TextOf("key");
        if (what == "update_profile") return Ok(level).ToJsonString();
        if (Schedules.Find(kind == "rank" ? Schedules.Events : Schedules.Festivals, key) is not { } days) return s_none;
        if (what is "init" or "update")
        {
            bool isNew = !Best.ContainsKey(key);
            Keep(key, int.TryParse(TextOf("score"), CultureInfo.InvariantCulture, out int score) ? score : 0);
            var answer = Ok(level);
            (answer["leaderboard"], answer["rank"], answer["justEntered"]) = (key, PlaceOn(key, days), isNew && what == "init" ? 1 : 0);
            return answer.ToJsonString();
        }
        if (!Best.ContainsKey(key)) return s_none;
        int place = PlaceOn(key, days);
        if (what == "claim_rewards") return Clock.UtcDate < days.End ? s_none : With(Ok(level), "rewards", RewardOf(place)).ToJsonString();
        return what == "get_ranks" ? List(Ok(level), key, days, place) : null;

        string TextOf(string name) => question?[name]?.ToString() ?? "";
    }

    public IEnumerable<string> Files => _best.OldFiles;

    static JsonObject Ok(string level) => new() { ["result"] = "ok", ["event"] = level };

    static JsonObject With(JsonObject answer, string name, JsonNode value)
    {
        answer[name] = value;
        return answer;
    }

    /// <param name="place">From 0 on.</param>
    static string RewardOf(int place) => NewcomerEvent.Rewards[place switch { < 3 => place, < 10 => 3, < 20 => 4, _ => 5 }];

    string List(JsonObject answer, string key, (DateTime Start, DateTime End) days, int place)
    {
        var users = new JsonObject();
        foreach (var it in Ranked(key, days))
            users[it.Id] = new JsonObject { ["rank"] = users.Count, ["uid"] = it.Id, ["score"] = it.Points, ["name"] = it.Name, ["profile"] = it.Picture };
        answer["rank"] = place;
        answer["data"] = new JsonObject { ["users"] = users };
        return With(answer, "rewards", new JsonArray([.. NewcomerEvent.Rewards.Select(static text => JsonValue.Create(text))])).ToJsonString();
    }

    int PlaceOn(string key, (DateTime Start, DateTime End) days) => Ranked(key, days).FindIndex(it => it.Id == identity.Account);

    /// <summary>The player goes before others with as many points.</summary>
    List<Rival> Ranked(string key, (DateTime Start, DateTime End) days)
    {
        var closing = days.End - Schedules.Counting;
        double passed = Math.Clamp(Math.Floor((Clock.UtcDate - days.Start).TotalHours) / (closing - days.Start).TotalHours, 0, 1);
        IEnumerable<Rival> all = RivalsOn(key).Select(it => it with { Points = (int)(it.Points * Math.Pow(passed, it.Pace)) });
        return [.. all.Prepend(new(identity.Account, "", "", Best[key], 1)).OrderByDescending(static it => it.Points)];
    }

    /// <summary>Each board has others, and they are always the same.</summary>
    static IEnumerable<Rival> RivalsOn(string key)
    {
        var chance = new Random(key.Aggregate(17, static (sum, letter) => unchecked(sum * 31 + letter)));
        foreach (var it in Neighbour.All) yield return new(it.Key, it.Name, it.Face, (int)(it.Points * (.9 + chance.NextDouble() / 5)), Pace());
        for (int i = 0; i < Strangers; i++)
        {
            int points = i < 10 ? 5000 + 2000 * (10 - i) + chance.Next(999) : 10 + 300 * (Strangers - i) + chance.Next(99);
            yield return new($"{key}/{i}", Terms.Find($"DragonName/Name_{chance.Next(Names)}"), $"Profile_picture_{chance.Next(1, UsualFaces + 1)}", points, Pace());
        }

        double Pace() => .7 + chance.NextDouble() * .8;
    }

    /// <summary>What a stranger on the ranks lets others see of him; null if nobody has that name. In a run it stays the same.</summary>
    public SaveData_RankUserExtraInfo? ProfileOf(string id)
    {
        if (NewcomerEvent.ProfileOf(id) is { } newcomer) return newcomer;
        if (_strangers.TryGetValue(id, out var known)) return known;
        var rivals = RivalsOn(id.Split('/')[0]).ToList();
        int place = rivals.FindIndex(it => it.Id == id);
        if (place < 0) return null;
        return _strangers[id] = RivalProfile.Make(rivals[place].Name, rivals[place].Picture, Math.Min(place, 28), rivals[place].Tag);
    }

    /// <returns>Whose tag it is; null if nobody has it on the ranks that the player knows.</returns>
    public string? FindTag(string tag) =>
        NewcomerEvent.FindTag(tag) ?? Best.Keys.SelectMany(RivalsOn).FirstOrDefault(it => it.Tag.Equals(tag, StringComparison.OrdinalIgnoreCase))?.Id;

    void Keep(string key, int points)
    {
        if (Best.TryGetValue(key, out int before) && points <= before) return;
        Best[key] = points;
        _best.Keep();
    }

    /// <param name="Points">Now, or at the end.</param>
    /// <param name="Pace">Below 1, he hurries at first.</param>
    sealed record Rival(string Id, string Name, string Picture, int Points, double Pace)
    {
        /// <summary>There are more of them than names.</summary>
        public string Tag => $"{Calendar.Draw(Id, 0):X8}";
    }
}
