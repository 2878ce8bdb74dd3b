using System.Collections.Frozen;
using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Keeps names clean that others may read. Blocked words are found inside others, too, and however they are spelt.</summary>
public static class ProfanityCheck
{
    public const string Resource = "Texts/blocked-words.json";

    const int ShortestName = 3, ShortestWord = 2;

    /// <summary>What else may stand in no name.</summary>
    const string MoreBadNames = "vd pot fat rum beer period kumquat g-unit four20 spik";

    /// <summary>Signs that are read as letters.</summary>
    const string Signs = "!@0123456789", Letters = "iaoizeasgtbg";

    static FrozenSet<string>? K_BAD_NAMES;

    /// <summary>Names that pass as a whole, whatever is in them.</summary>
    static readonly FrozenSet<string> K_SAFE_NAMES = (
        "butter butterball butterfly buttermilk butterweed butterwort buttonwood butterburr buttercup cass cassandra cassie cassidy cassius cassondra classie "
        + "douglass hassan hassie ingram kassandra kassidy lassie lassy vassie skywise spike spikey").Split(' ').ToFrozenSet();

    public static bool IsProfane(string input)
    {
        string name = GetReducedInput(input);
        if (name.Length < ShortestName || K_SAFE_NAMES.Contains(name)) return false;
        var words = (K_BAD_NAMES ??= ReadWords()).GetAlternateLookup<ReadOnlySpan<char>>();
        for (int start = 0; start <= name.Length - ShortestWord; start++)
            for (int length = ShortestWord; start + length <= name.Length; length++)
                if (words.Contains(name.AsSpan(start, length))) return true;
        return false;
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

    static FrozenSet<string> ReadWords() =>
        [.. QVJson.Deserialize<string[]>(Resources.Text(Resource) ?? "[]") ?? [], .. MoreBadNames.Split(' ')];
}
