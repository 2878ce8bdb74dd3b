using System.Collections.Frozen;
using System.Text;
using System.Text.RegularExpressions;

namespace Corvalis.Brambleton;

/// <summary>Keeps names clean that others may read. Blocked words are found inside others, too, and however they are spelt, unless the other one is harmless.</summary>
public static partial class ProfanityCheck
{
    public const string Resource = "Texts/blocked-words.json";

    const int ShortestName = 3;

    /// <summary>Signs that are read as letters. Others are left out, and so is ü, or Büttner would be rude.</summary>
    const string Signs = "!@0123456789áàâãäéèêëíìîïñóòôõöúùûçşğı", Letters = "iaoizeasgtbgaaaaaeeeeiiiinooooouuucsgi";

    /// <summary>Stands where a harmless word was.</summary>
    const string Gap = ".";

    static FrozenSet<string>? K_BAD_NAMES;
    static Regex? s_inside, s_across;

    /// <param name="acrossWords">Whether a blocked word is found with gaps in it, too.</param>
    public static bool IsProfane(string input, bool acrossWords = false)
    {
        string name = GetReducedInput(input);
        if (name.Length < ShortestName) return false;
        name = Word().Replace(name, static word => IsSafe(word.Value) ? Gap : word.Value);
        return (s_inside ??= Find(Inside)).IsMatch(name) || acrossWords && (s_across ??= Find(Across)).IsMatch(name);
    }

    /// <summary>What is left of a name when each sign stands for the letter that it looks like: small letters, spaces and hyphens.</summary>
    public static string GetReducedInput(string input)
    {
        var reduced = new StringBuilder();
        foreach (char sign in input.ToLowerInvariant())
        {
            int place = Signs.IndexOf(sign);
            char letter = place < 0 ? sign : Letters[place];
            if (letter is (>= 'a' and <= 'z') or ' ' or '-') reduced.Append(letter);
        }
        return reduced.ToString();
    }

    /// <param name="callback">Runs when the player has read it.</param>
    public static void ShowNameNotAllowedModal(string input, Action? callback = null) => UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Find("Script/Dialog_ProfaneName_Header"), $"{input}\n\n{Terms.Find("Script/Dialog_ProfaneName_Body")}", Terms.Find("Script/Button_Okay"),
        obscureScreen: true, modalClosedCallback: callback), UILayer.MostTop, hideOpenUI: false);

    /// <summary>Some birds are harmless only by their full name.</summary>
    [GeneratedRegex("(?:blue|coal|marsh|willow|crested) tits?\\b|[a-z]+")]
    private static partial Regex Word();

    static bool IsSafe(string word) => word.Contains(' ') || K_SAFE_NAMES.Contains(word) || word[^1] == 's' && K_SAFE_NAMES.Contains(word[..^1]);

    static Regex Find(Func<string, string> form) => new(string.Join('|', (K_BAD_NAMES ??= ReadWords()).Select(form)), RegexOptions.CultureInvariant);

    static string Inside(string word) => K_HIDING_NAMES.Contains(word) ? $@"\b{Regex.Escape(word)}\b" : Regex.Escape(word);

    /// <summary>With gaps, it begins where a word does: "Hans Lutz" means no harm. Others end there, too: a big titmouse is just that.
    /// Nor does "Ana L" mean any, so one that hides has to begin with a piece of two letters at most.</summary>
    static string Across(string word)
    {
        string spelt = string.Join(" *", word.Select(static letter => Regex.Escape($"{letter}")));
        return K_HIDING_NAMES.Contains(word) ? $@"\b(?!\w{{3}}){spelt}\b" : K_MADE_OF_THEM.Contains(word) ? $@"\b{spelt}\b" : $@"\b{spelt}";
    }

    static FrozenSet<string> ReadWords() =>
        [.. QVJson.Deserialize<string[]>(Resources.Text(Resource) ?? "[]") ?? [], .. MoreBadNames.Split(' '), .. K_HIDING_NAMES, .. K_MADE_OF_THEM];

    static FrozenSet<string> Split(string words) => words.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries).ToFrozenSet();
}
