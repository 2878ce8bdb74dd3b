/*
 * Checks each row's name against LeafActivityType and makes of its cells a dictionary of words, to
 * which it adds the name itself and the keys for texts.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>The seasons of the maple corner: the words that each row puts into the patterns.</summary>
static class Season
{
    public static IReadOnlyList<Dictionary<string, string>> ReadAll(AuthoredValue file) => [.. file.Entries.Select(static row => Read(row.Key, row.Value))];

    static Dictionary<string, string> Read(AuthoredValue name, AuthoredValue row)
    {
        row.AllowOnly("hue", "leaf", "leaves", "tree");
        if (!Enum.TryParse<LeafActivityType>(name.Text, out _)) name.Reject($"there is no season '{name.Text}'{Suggestion.For(name.Text, Enum.GetNames<LeafActivityType>())}");
        var words = row.Entries.ToDictionary(static word => word.Key.Text, static word => word.Value.Text);
        words["season"] = name.Text;
        // The doubled braces leave {season} standing in the key, and the slash is how
        // PatternBook.Texts knows a text.
        foreach (string word in new[] { "leaf", "leaves" }) words[$"Season/{{season}}/{word}"] = row.Require(word).Text;
        return words;
    }
}
