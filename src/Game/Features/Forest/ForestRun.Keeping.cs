/*
 * Writes a climb to Prefs under keys with one common prefix and builds it again from them. Keep
 * stores numbers as integers and the collections as JSON, and Find reads the same keys back, so a
 * key or type changed in one must change in the other. The marker alone decides whether there is a
 * climb: once Forget empties it, Find returns null and the other values just lie there until the
 * next Keep.
 */
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>How it outlives the game: each step is kept at once, so that nobody climbs twice past the same Yawn.</remarks>
public sealed partial class ForestRun
{
    const string Key = "ForestSaveKey_", Marker = $"{Key}LastForestInfo";

    public void Keep()
    {
        Prefs.SetString(Marker, JsonSerializer.Serialize(Forest));
        // The flag _isDone has no key of its own. A floor 12 that is done is written as 13, and
        // comes back as a fresh floor.
        Prefs.SetInt($"{Key}CurForestLevel", _isDone ? CurForestLevel + 1 : CurForestLevel);
        Prefs.SetInt($"{Key}ReviveTimes", ReviveTimes);
        Prefs.SetInt($"{Key}SafeLevelCount", SafeLevelCount);
        // The key speaks of a count, but the value is the dew spent.
        Prefs.SetInt($"{Key}OpenedBoxCount", OpenedBoxGemCost);
        Prefs.SetInt($"{Key}ReviveGemCost", ReviveGemCost);
        Prefs.SetInt($"{Key}NormalLuckyRewardChance", _luck);
        Prefs.SetInt($"{Key}SafeLuckyRewardChance", _luckInCottages);
        Prefs.SetInt($"{Key}MonsterChance", _yawns);
        Prefs.SetString($"{Key}Rewards", JsonSerializer.Serialize(_bag));
        Prefs.SetString($"{Key}OpenIndex", JsonSerializer.Serialize(_opened));
        Prefs.SetString($"{Key}Found", JsonSerializer.Serialize(_found));
        // Read turns the empty text into null, so no suitcase of a finished floor stands open on
        // the next one.
        Prefs.SetString($"{Key}OpenCase", _isDone || OpenCase is null ? "" : JsonSerializer.Serialize(OpenCase));
    }

    /// <summary>It is over. What else is kept of it counts no more.</summary>
    public static void Forget() => Prefs.SetString(Marker, "");

    /// <returns>Null if the player isn't on his way.</returns>
    public static ForestRun? Find()
    {
        if (Read<ForestEventInfo>("LastForestInfo") is not { } forest) return null;
        // The floor is held between 1 and Top: a stored 0 becomes 1. IsCurlevelSafe isn't kept
        // either; Resume derives it from SafeLevelCount.
        var run = new ForestRun(forest)
        {
            CurForestLevel = Math.Clamp(Prefs.GetInt($"{Key}CurForestLevel"), 1, Top),
            ReviveTimes = Prefs.GetInt($"{Key}ReviveTimes"),
            SafeLevelCount = Prefs.GetInt($"{Key}SafeLevelCount"),
            OpenedBoxGemCost = Prefs.GetInt($"{Key}OpenedBoxCount"),
            ReviveGemCost = Prefs.GetInt($"{Key}ReviveGemCost"),
            _luck = Prefs.GetInt($"{Key}NormalLuckyRewardChance"),
            _luckInCottages = Prefs.GetInt($"{Key}SafeLuckyRewardChance"),
            _yawns = Prefs.GetInt($"{Key}MonsterChance"),
            OpenCase = Read<ForestCase>("OpenCase"),
        };
        foreach (var (thing, count) in Read<Dictionary<string, int>>("Rewards") ?? []) run._bag[thing] = count;
        foreach (var (level, opened) in Read<Dictionary<int, List<int>>>("OpenIndex") ?? []) run._opened[level] = opened;
        foreach (var (level, thing) in Read<Dictionary<int, string>>("Found") ?? []) run._found[level] = thing;
        return run;
    }

    static T? Read<T>(string name) where T : class => Prefs.GetString(Key + name) is { Length: > 0 } text ? QVJson.Deserialize<T>(text) : null;
}
