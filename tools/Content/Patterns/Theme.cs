/*
 * Turns each row of a file of feasts into a flat dictionary of words that patterns are filled in
 * with. ReadAll reads the rows one by one and then links each theme to its neighbour, which needs
 * the whole list. Read collects a row's own words and hands the dictionary on to ReadThing and
 * ReadGuest, which add theirs; the texts under keys with a slash come last, since some copy words
 * that those two have set. PutOn fits the guest's hat to the head of each step.
 */
using System.Globalization;

namespace Corvalis.Brambleton.Content;

/// <summary>The feasts of the year: the words that each row puts into the patterns.</summary>
static class Theme
{
    /// <param name="chains">Of all things, for some bramblings dress up.</param>
    public static IReadOnlyList<Dictionary<string, string>> ReadAll(AuthoredValue file, IReadOnlyList<AuthoredValue> chains)
    {
        // Read gives null for a name that is no event, and OfType drops it, so that a rejected row
        // is nobody's neighbour.
        var themes = file.Entries.Select(row => Read(row.Key, row.Value, chains)).OfType<Dictionary<string, string>>().ToList();
        for (int i = 0; i < themes.Count; i++)
        {
            // The first theme has the last one above it: of three, i = 0 gives (0 + 3 - 1) % 3 =
            // 2.
            var above = themes[(i + themes.Count - 1) % themes.Count];
            (themes[i]["theme above"], themes[i]["breed above"], themes[i]["mirrored"]) = (above["theme"], above["breed"], i % 2 == 1 ? "x" : "");
        }
        return themes;
    }

    static Dictionary<string, string>? Read(AuthoredValue name, AuthoredValue row, IReadOnlyList<AuthoredValue> chains)
    {
        row.AllowOnly("name", "when", "sign", "hue", "island", "ground", "night", "point", "maker", "guest");
        if (!Enum.TryParse<EventLevelID>(name.Text, out _))
        {
            name.Reject($"there is no event '{name.Text}'{Suggestion.For(name.Text, Enum.GetNames<EventLevelID>())}");
            return null;
        }
        bool isFestival = Enum.TryParse<FestivalLevelID>(name.Text, out _);
        var words = new Dictionary<string, string>
        {
            ["theme"] = name.Text,
            ["name"] = row.Require("name").Text,
            ["when"] = row.Require("when").Text,
            ["sign"] = row.Require("sign").Text,
            ["hue"] = row.Require("hue").Text,
            ["island"] = row["island"]?.Text ?? "",
            ["ground"] = row["ground"]?.Text ?? "grass",
            ["night"] = row["night"]?.Text ?? "",
            ["event type"] = $"{(int)(isFestival ? EventTypeID.FestivalScoreCollection : EventTypeID.CommonScoreCollection)}",
            ["egg"] = $"{(isFestival ? CategoryID.FestivalEventEggs : CategoryID.NormalEventEggs)}",
        };
        ReadThing(words, "point", row.Require("point"));
        // Both calls write the three mood words, so the maker's, being later, are the ones that
        // stay.
        ReadThing(words, "maker", row.Require("maker"));
        ReadGuest(words, row.Require("guest"), chains);
        words[isFestival ? "FestivalCarnival/{theme}" : "Event/{theme}"] = words["name"];
        foreach (string word in new[] { "point", "points", "maker", "wears" }) words[$"Theme/{{theme}}/{word}"] = words[word];
        return words;
    }

    static void ReadThing(Dictionary<string, string> words, string thing, AuthoredValue entry)
    {
        entry.AllowOnly("name", "many", "look", "face", "text");
        (words[thing], words[$"{thing} look"], words[$"{thing} text"]) = (entry.Require("name").Text, entry.Require("look").Text, entry.Require("text").Text);
        words[$"{thing}s"] = entry["many"]?.Text ?? $"{words[thing]}s";
        // A face "x" becomes " + peek x", which a pattern can put right behind its layers; without
        // a face the word is empty.
        foreach (string mood in new[] { "asleep", "peek", "awake" }) words[mood] = entry["face"] is { } face ? $" + {mood} {face.Text}" : "";
    }

    /// <summary>A guest is one of the bramblings in all his forms, with something on his head.</summary>
    static void ReadGuest(Dictionary<string, string> words, AuthoredValue guest, IReadOnlyList<AuthoredValue> chains)
    {
        guest.AllowOnly("who", "wears", "hat", "text");
        var who = guest.Require("who");
        var chain = chains.FirstOrDefault(chain => chain["chain"]?.Text == who.Text);
        var steps = chain?.Require("steps").Entries.ToList() ?? [];
        // Each step needs a head to put the hat on. If the chain is missing or has too few, both
        // lists are emptied, so that the loop below writes no guests and the breed is empty.
        if (chain?["look"]?["head"]?.Items is not { } heads || heads.Count < steps.Count)
        {
            who.Reject($"no bramblings are called '{who.Text}' and have heads{Suggestion.For(who.Text, chains.Select(static chain => chain["chain"]?.Text ?? ""))}");
            (steps, heads) = ([], []);
        }
        (words["who"], words["guest text"], words["breed"]) = (who.Text, guest.Require("text").Text, steps is [var first, ..] ? first.Key.Text.Split('_')[1] : "");
        words["wears"] = guest.Require("wears").Text;
        for (int i = 0; i < steps.Count; i++)
        {
            words[$"guest {i}"] = $"{steps[i].Value["name"]?.Text} {words["wears"]}";
            words[$"guest look {i}"] = $"{steps[i].Key.Text} + {PutOn(guest.Require("hat"), heads[i])}";
        }
    }

    /// <summary>A hat's layers count in percent of the head's width, from its top.</summary>
    /// <param name="head">X, Y, width and tilt.</param>
    static string PutOn(AuthoredValue hat, AuthoredValue head)
    {
        // Four numbers with single spaces between them, read with a point for decimals whatever
        // the machine's language is.
        float[] place = [.. head.Text.Split(' ').Select(static number => float.Parse(number, CultureInfo.InvariantCulture))];
        // A head 50 wide makes this 0.5: a layer of size 80 at X 20 becomes size 40 at the head's
        // X plus 10.
        float part = place[2] / 100;
        return string.Join(" + ", hat.Text.Split('+').Select(PictureLayer.Parse).Select(layer => layer with
        {
            Size = layer.Size * part, X = place[0] + layer.X * part, Y = place[1] + layer.Y * part, Turn = layer.Turn + place[3],
        }));
    }
}
