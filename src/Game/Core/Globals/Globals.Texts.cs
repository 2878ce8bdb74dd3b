/*
 * Turns numbers, paths and names into the text that is wanted, and text into enum members; the
 * helpers keep no state, and enum text that can't be read is logged and answered with the default
 * instead of an exception.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

public static partial class Globals
{
    public static string FormatWithCommas(int number) => number.ToString("n0", CultureInfo.InvariantCulture);

    public static string StripPathToFilename(string path) => path.EndsWith('/') ? path : path[(path.LastIndexOf('/') + 1)..];

    public static string StripExtensionFromFilename(string fileName) => fileName.LastIndexOf('.') is >= 0 and var dot ? fileName[..dot] : fileName;

    /// <summary>
    /// The path has to go first: in v1.2/readme the last dot belongs to the folder, and cutting
    /// there would leave v1.
    /// </summary>
    public static string StripPathAndFileExtension(string path) => StripExtensionFromFilename(StripPathToFilename(path));

    /// <summary>Cuts a number's text after some decimals, or fills it up with zeros.</summary>
    public static string TruncateFloatString(string floatString, int numberOfDecimals)
    {
        if (!floatString.Contains('.')) floatString += ".0";
        // Counts the dot too, and cuts without rounding: 1.999 with two decimals gives 4 and 1.99,
        // while 5 becomes 5.0 and then 5.00.
        int length = floatString.LastIndexOf('.') + 1 + numberOfDecimals;
        return floatString.Length > length ? floatString[..length] : floatString.PadRight(length, '0');
    }

    public static string GetRepeatedCharacterString(char character, int count) => new(character, Math.Max(count, 0));

    /// <summary>The member that a text names, or the first one if there is no such member.</summary>
    public static T GetEnumValue<T>(string text) where T : struct, Enum
    {
        if (Enum.TryParse<T>(text, out var member)) return member;
        EngineLog.Error($"Error when trying to parse enum value from string [{text}] with enum type [{typeof(T).Name}], "
            + $"stack trace as follow: {Environment.StackTrace}");
        return default;
    }
}
