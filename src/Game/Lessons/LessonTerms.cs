using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <summary>What has to hold before a lesson may begin, in the words of its YAML: "clear C, fog D, level 5". What begins with "at home" counts only at that moment.</summary>
public static class LessonTerms
{
    const string At = "at";

    static readonly FrozenDictionary<string, Func<string, bool>> Own = new Dictionary<string, Func<string, bool>>
    {
        ["fog"] = HasFog,
        ["clear"] = static group => !HasFog(group),
        ["paid"] = static group => Game.CurrentLevel?.Data.FogGoals.GetValueOrDefault(Enum.Parse<FogGroupID>(group)) is { m_completed: true },
        ["lifted"] = static group => Game.CurrentLevel?.Data.FogGoals.GetValueOrDefault(Enum.Parse<FogGroupID>(group)) is { } goal && (goal.m_received || !HasFog(group)),
        ["has"] = static thing => DrawnObject.GetDefObject(thing)?.Exists(static it => !it.Dead && !it.InFog) ?? false,
        ["before"] = IsPending,
        ["after"] = static lesson => !IsPending(lesson),
        ["told"] = static tip => !Game.TutorialOn || !IsPending(tip) || TomeTip.TipsShownBefore.Contains(tip),
        ["won"] = HasWon,
        ["unwon"] = static level => !HasWon(level),
        ["level"] = static number => LevelManager.TryGetUnLockMaxLevel() == int.Parse(number),
        ["pluck"] = static power => UIPanel_MainPanel.HomePower >= int.Parse(power),
        ["sleepers"] = static _ => Monster.NumMonsters > 0 && Monster.ActiveMonsters.Count == 0,
        ["wreck"] = static _ => Board.Instance.StartLand().Count > 0,
    }.ToFrozenDictionary();

    static FrozenDictionary<string, Func<string, bool>>? s_all;

    static FrozenDictionary<string, Func<string, bool>> All => s_all ??= Own
        .Concat(Feature.AllLessonTerms.Select(static it => KeyValuePair.Create(it.Word, new Func<string, bool>(_ => it.Holds())))).ToFrozenDictionary();

    public static IReadOnlyList<string> Words => [At, .. All.Keys];

    /// <param name="ways">Each is a way in which it may: all of its terms hold. Without any, nothing is in its way.</param>
    internal static bool Hold(string[] ways, string moment) =>
        ways.Length == 0 || Array.Exists(ways, way => Split(way).All(term => term.Word == At ? term.What == moment : All[term.Word](term.What)));

    /// <summary>For a word that some feature may know.</summary>
    internal static bool Holds(string word) => All.GetValueOrDefault(word)?.Invoke("") ?? false;

    public static IEnumerable<(string Word, string What)> Split(string way) =>
        way.Split(", ").Select(static term => term.Split(' ')).Select(static words => (words[0], words.ElementAtOrDefault(1) ?? ""));

    static bool HasFog(string group) => Board.Exists && Board.Instance.GetFogArea(Enum.Parse<FogGroupID>(group));

    static bool HasWon(string level) => LevelDataManager.WasWon(LevelManager.FormOf(level));

    static bool IsPending(string lesson) => UI_TutorManager.IsPending(Enum.Parse<TutorStep>(lesson));
}
