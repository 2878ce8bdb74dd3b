/*
 * Reads a layer from words parted by spaces: the body first, then notes, vowels and options in any
 * order, told apart by their first character; "drip 3>10,5 x80" has the paths [3, 10] and [5] and
 * the option x at 80.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>A layer of a clip: which body sounds, on which notes, and how.</summary>
sealed record Layer(string Body, int[][] Notes, string Vowels, IReadOnlyDictionary<char, double> Options)
{
    /// <summary>
    /// An option that the text leaves out has the usual value of whoever asks.
    /// </summary>
    public double this[char option, double usual] => Options.GetValueOrDefault(option, usual);

    public static Layer Read(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int[][] notes = [];
        string vowels = "u";
        Dictionary<char, double> options = [];
        foreach (string word in words.Skip(1))
            if (word[0] == ':') vowels = word[1..];
            else if (char.IsDigit(word[0]) || word[0] == '-') notes = [.. word.Split(',').Select(ReadPath)];
            else options[word[0]] = int.Parse(word[1..]);
        return new(words[0], notes, vowels, options);
    }

    static int[] ReadPath(string path) => [.. path.Split('>').Select(int.Parse)];
}
