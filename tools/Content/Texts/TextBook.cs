using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Content;

/// <summary>The words of the interface in every language: a folder or a file for each, named after the language's code.</summary>
public sealed partial class TextBook
{
    public const string English = "en";

    readonly SortedDictionary<string, Dictionary<string, AuthoredValue>> _languages = new(StringComparer.Ordinal);

    /// <param name="patterns">Terms may be patterns, too.</param>
    public TextBook(string folder, IReadOnlyList<PatternBook> patterns, Mistakes mistakes)
    {
        foreach (var path in Directory.GetFileSystemEntries(folder))
        {
            string[] files = Directory.Exists(path) ? Directory.GetFiles(path, "*.yaml") : [path];
            _languages[Path.GetFileNameWithoutExtension(path)] = FillIn(ReadTerms(files.Select(file => AuthoredFile.Read(file, mistakes)).OfType<AuthoredValue>(), patterns));
        }
    }

    public IEnumerable<string> Languages => _languages.Keys;

    public IEnumerable<KeyValuePair<string, string>> In(string language) =>
        _languages[language].Select(static term => KeyValuePair.Create(term.Key, term.Value.Text));

    /// <summary>What several things say in the same English words is translated once.</summary>
    /// <param name="names">English texts that stand with the things they name.</param>
    public IEnumerable<KeyValuePair<string, string>> Repeated(string language, IEnumerable<KeyValuePair<string, string>> names)
    {
        var translated = _languages[language];
        var known = names.Where(name => translated.ContainsKey(name.Key)).ToLookup(static name => name.Value, name => translated[name.Key].Text);
        return names.Where(name => !translated.ContainsKey(name.Key) && known.Contains(name.Value))
            .Select(name => KeyValuePair.Create(name.Key, known[name.Value].First()));
    }

    /// <summary>A translation whose term is misspelt would never be seen, and one that lost its '{0}' would hide a number.</summary>
    /// <param name="names">English texts that stand with the things they name.</param>
    public void Check(IEnumerable<KeyValuePair<string, string>> names)
    {
        var english = In(English).Concat(names).ToLookup(static text => text.Key, static text => text.Value);
        foreach (var (term, words) in _languages.Where(static language => language.Key != English).SelectMany(static language => language.Value))
        {
            string? original = english[term].FirstOrDefault();
            if (original is null) words.Reject($"there is no English text '{term}'{Suggestion.For(term, english.Select(static text => text.Key))}");
            else if (!Gaps(original).SetEquals(Gaps(words.Text))) words.Reject($"'{term}' has other gaps than the English '{original}'");
        }
    }

    static Dictionary<string, AuthoredValue> ReadTerms(IEnumerable<AuthoredValue> files, IReadOnlyList<PatternBook> patterns)
    {
        var terms = new Dictionary<string, AuthoredValue>();
        var entries = patterns.Aggregate(files.SelectMany(static file => file.Entries), static (sofar, book) => sofar.SelectMany(book.Multiply));
        foreach (var (term, words) in entries.SelectMany(ReadEntry))
            if (!terms.TryAdd(term, words)) words.Reject($"'{term}' has a text already, in {Path.GetFileName(terms[term].File)}");
        return terms;
    }

    /// <summary>Other terms in braces stand for their words. A text that lacks one isn't translated yet.</summary>
    static Dictionary<string, AuthoredValue> FillIn(Dictionary<string, AuthoredValue> terms)
    {
        var texts = terms.ToDictionary(static term => term.Key, static term => term.Value.Text);
        return terms.Select(term => KeyValuePair.Create(term.Key, term.Value.With(texts))).Where(static term => !TermGap().IsMatch(term.Value.Text)).ToDictionary();
    }

    /// <summary>A list has one text for each number that '{n}' may stand for.</summary>
    static IEnumerable<(string Term, AuthoredValue Words)> ReadEntry((AuthoredValue Key, AuthoredValue Value) entry) => entry.Value.Items.Count == 0
        ? [(entry.Key.Text, entry.Value)]
        : entry.Value.Items.Select((text, n) => (entry.Key.Text.Replace("{n}", $"{n}"), text));

    static HashSet<string> Gaps(string text) => [.. Gap().Matches(text).Select(static gap => gap.Value)];

    /// <summary>What stands in it; in which form is each language's own affair.</summary>
    [GeneratedRegex(@"(?<=\{)[^}|]*")]
    private static partial Regex Gap();

    [GeneratedRegex(@"\{[^}]*/[^}]*\}")]
    private static partial Regex TermGap();
}
