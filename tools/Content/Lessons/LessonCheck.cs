/*
 * Holds an authored lesson against the game's enums, objects, tips, controls and maps, and rejects
 * the values in which mistakes stand. The public Check walks the file, while the helpers beneath
 * it only return messages, so that the caller can tie them to the value they came from; an empty
 * sequence means nothing is wrong. Steps and gifts go through FindMistakes, which chooses a check
 * by the type of the parsed step, conditions through CheckTerm, and beginnings through
 * CheckMoment. Sheets must be filled before construction, because the tips are gathered then.
 */
using System.Text.Json;

namespace Corvalis.Brambleton.Content;

/// <summary>Finds steps of lessons that wait for something that can't happen, or name something that isn't there.</summary>
sealed class LessonCheck(ObjectBook objects, SheetBook sheets, LevelMap? home, LevelMap? island)
{
    static readonly string[] Moments = [.. Feature.AllLessonMoments];

    readonly HashSet<string> _tips = [.. sheets.All.Where(static sheet => sheet.Sheet == TomeTip.k_DataResourceFileName)
        .SelectMany(static sheet => sheet.Rows).Select(static row => row.GetValueOrDefault("Dialog ID", ""))];

    public void Check(AuthoredValue file)
    {
        // An unknown name leaves the default value in 'lesson', and checking goes on, so that one
        // run reports the other mistakes too.
        if (!Enum.TryParse<TutorStep>(file.FileName, out var lesson)) file.Reject($"the names of lessons stand in {nameof(TutorStep)}, and this one doesn't{Suggestion.For(file.FileName, Enum.GetNames<TutorStep>())}");
        // Needs are parted by "; ", and only the word before the first blank of each is looked up
        // as an object.
        if (file["needs"] is { } needs)
            foreach (string mistake in needs.Text.Split("; ").SelectMany(need => CheckThing(need.Split(' ')[0]))) needs.Reject(mistake);
        foreach (var moment in file["begins"]?.Items ?? [])
            foreach (string mistake in CheckMoment(moment.Text.Split(' '))) moment.Reject(mistake);
        if (file["gives"] is { } gives && file["behind"] is null) gives.Reject("whoever misses the lesson would never get that; 'behind' says when he gets it without");
        foreach (var way in (file["when"]?.Items ?? []).Concat(file["behind"]?.Items ?? []))
            foreach (string mistake in LessonTerms.Split(way.Text).SelectMany(term => CheckTerm(term.Word, term.What))) way.Reject(mistake);
        // Gifts are written like steps, but none of them may be an 'end', hence isLast is false
        // throughout.
        foreach (var gift in file["gives"]?.Items ?? [])
            foreach (string mistake in FindMistakes(gift.Text, lesson, isLast: false)) gift.Reject(mistake);
        var lines = file.Require("steps").Items;
        for (int i = 0; i < lines.Count; i++)
            foreach (string mistake in FindMistakes(lines[i].Text, lesson, isLast: i == lines.Count - 1)) lines[i].Reject(mistake);
    }

    IEnumerable<string> FindMistakes(string line, TutorStep lesson, bool isLast)
    {
        UI_TutorAtomBaseData step;
        try
        {
            step = TutorLine.Parse(line);
        }
        catch (JsonException)
        {
            return []; // it was reported when the file was read
        }
        // 'is' binds tighter than '!=', so this catches both a last line that is no 'end' and an
        // 'end' that isn't last.
        if (isLast != step is UI_TutorEnd) return [isLast ? "a lesson closes with 'end'" : "nobody sees what follows an 'end'"];
        // The first arm that fits wins. Steps with an empty name, or whose name was found, fall to
        // the last arm and pass.
        return step switch
        {
            UI_TutorShowWorldMask mask => Check(mask, lesson),
            UI_TutorCodeWait { highlightPrefabName: not "" } wait => CheckThing(wait.highlightPrefabName),
            UI_TutorCameraControl { focusItem: not "" } look => CheckThing(look.focusItem),
            UI_TutorShowTips tip when !_tips.Contains(tip.tipId) => [$"there is no tip '{tip.tipId}'{Suggestion.For(tip.tipId, _tips)}"],
            UI_TutorTouchUIObjet touch when !TutorControl.Exists(touch.ControlName_) => [$"no panel has a control '{touch.ControlName_}'"],
            UI_TutorPointAtControl point when !TutorControl.Exists(point.ControlName_) => [$"no panel has a control '{point.ControlName_}'"],
            UI_TutorShowUISysUnlocked unlock when !TutorControl.Exists(unlock.ControlName_) => [$"no panel has a control '{unlock.ControlName_}'"],
            UI_TutorDoAction { action: UI_TutorDoAction.ActionName.RunTutorLater or UI_TutorDoAction.ActionName.FinishTutor } act => CheckLesson(act.paramValue1),
            _ => [],
        };
    }

    /// <summary>Where the hand leads from cell to cell, a merge or a harvest goes on; else things are tapped, unless taps don't count.</summary>
    IEnumerable<string> Check(UI_TutorShowWorldMask mask, TutorStep lesson)
    {
        // A negative X means that the mask names no cell, so no map is asked for one.
        bool isBlock = mask.leftTopCellIdx.X >= 0;
        // A complaint needs all of it: a second point or notToNextTutor, no time after which the
        // step goes on, and a lesson that waits for neither merge nor harvest.
        if ((mask.point2.Count > 0 || mask.notToNextTutor) && mask.GoNextTutorTime_ <= 0 && !TouchGate.WaitsForMerge(lesson) && !TouchGate.WaitsForHarvest(lesson)) yield return "nothing that the player does ends this step";
        // The lesson's name decides which map its cells are looked up on. If that map is null, a
        // named cell counts as missing.
        var (map, place) = $"{lesson}".StartsWith("Tip_DemonIsland_", StringComparison.Ordinal) ? (island, "on the island") : (home, "at home");
        if (isBlock && map?[(int)mask.leftTopCellIdx.X, (int)mask.leftTopCellIdx.Y] is null) yield return $"there is no such cell {place}";
        foreach (string mistake in CheckThing(mask.highlightPrefabName)) yield return mistake;
    }

    /// <summary>
    /// Names are optional in steps, so an empty one passes.
    /// </summary>
    IEnumerable<string> CheckThing(string template) =>
        template == "" || objects.Find(template) is not null ? [] : [$"there is no object '{template}'{objects.Suggest(template)}"];

    /// <summary>
    /// Two words are matched by the first alone: "x y" is looked up as "x *". Any other number of
    /// words must match a known moment exactly.
    /// </summary>
    IEnumerable<string> CheckMoment(string[] words) => words switch
    {
        ["woken", var thing] => CheckThing(thing),
        ["fog", var group] => CheckTerm("fog", group),
        _ => CheckMoment(words is [var moment, _] ? $"{moment} *" : string.Join(' ', words), Moments),
    };

    static IEnumerable<string> CheckMoment(string moment, IReadOnlyCollection<string> known) =>
        known.Contains(moment) ? [] : [$"no lesson begins at '{moment}'{Suggestion.For(moment, known)}"];

    /// <summary>
    /// A fog that exists fails the guard of the first arm and drops to the last, so the fog words
    /// must stand in LessonTerms.Words as well, or good terms would be rejected. 'at' compares with
    /// the first words of the moments, so "x *" is met by "x".
    /// </summary>
    IEnumerable<string> CheckTerm(string word, string what) => word switch
    {
        "fog" or "clear" or "paid" or "lifted" when !Enum.IsDefined(typeof(FogGroupID), what) => [$"there is no fog '{what}'"],
        "before" or "after" or "told" => CheckLesson(what),
        "has" => CheckThing(what),
        "at" => CheckMoment(what, [.. Moments.Select(static moment => moment.Split(' ')[0])]),
        _ => LessonTerms.Words.Contains(word) ? [] : [$"no lesson waits for '{word}'{Suggestion.For(word, LessonTerms.Words)}"],
    };

    static IEnumerable<string> CheckLesson(string name) =>
        Enum.IsDefined(typeof(TutorStep), name) ? [] : [$"there is no lesson '{name}'{Suggestion.For(name, Enum.GetNames<TutorStep>())}"];
}
