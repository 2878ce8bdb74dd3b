using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>Keys have names for those who read a stored file with their own eyes.</remarks>
public abstract partial class SaveRecord
{
    Type Keys => StoredKeys.First().Member.GetType();

    /// <summary>The names of all keys, in the order of their numbers.</summary>
    public List<string> GetEnumKeyNames() => [.. Enum.GetValues(Keys).Cast<Enum>().OrderBy(Convert.ToInt32).Select(key => key.ToString())];

    /// <returns>The name of a key; null if the value is no number.</returns>
    public string? GetEnumKeyNameByValue(object? value) =>
        int.TryParse(Convert.ToString(value, CultureInfo.InvariantCulture), CultureInfo.InvariantCulture, out int key) ? Enum.ToObject(Keys, key).ToString() : null;

    public bool GetEnumKeyValueByName(string? name, out int key)
    {
        bool isKnown = Enum.TryParse(Keys, name, ignoreCase: true, out var member);
        key = Convert.ToInt32(member, CultureInfo.InvariantCulture);
        return isKnown;
    }

    /// <summary>The name of a key as it stands in a stored text.</summary>
    /// <exception cref="ArgumentException">It is neither a number nor a name.</exception>
    public string GetKeyString(string key) => Enum.Parse(Keys, key).ToString()!;
}
