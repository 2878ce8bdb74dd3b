using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>Reads and fills the dictionaries that go to servers and come from there. What is missing counts as nothing, and nothing isn't sent.</summary>
public static class ServerUtils
{
    public static int GetInt(IReadOnlyDictionary<string, object?>? dictionary, string key) =>
        dictionary is null || !dictionary.ContainsKey(key) ? 0 : dictionary[key] is null ? -1 : int.TryParse(GetString(dictionary, key), CultureInfo.InvariantCulture, out int value) ? value : 0;

    public static long GetLong(IReadOnlyDictionary<string, object?>? dictionary, string key) => ToLong(GetString(dictionary, key));

    public static ulong GetUlong(IReadOnlyDictionary<string, object?>? dictionary, string key) => ToULong(GetString(dictionary, key));

    public static float GetFloat(IReadOnlyDictionary<string, object?>? dictionary, string key) =>
        float.TryParse(GetString(dictionary, key), CultureInfo.InvariantCulture, out float value) ? value : 0;

    public static bool GetBool(IReadOnlyDictionary<string, object?>? dictionary, string key) => bool.TryParse(GetString(dictionary, key), out bool value) && value;

    public static string GetString(IReadOnlyDictionary<string, object?>? dictionary, string key) =>
        Convert.ToString(dictionary?.GetValueOrDefault(key), CultureInfo.InvariantCulture) ?? "";

    public static void SendInt(IDictionary<string, object?> dictionary, string key, int value) => Send(dictionary, key, value == 0 ? null : value);

    public static void SendBool(IDictionary<string, object?> dictionary, string key, bool value) => Send(dictionary, key, value ? true : null);

    public static void SendString(IDictionary<string, object?> dictionary, string key, string? value) => Send(dictionary, key, string.IsNullOrEmpty(value) ? null : value);

    public static Dictionary<string, object?> ToDict(Vector2 vector) => new() { ["x"] = Write(vector.X), ["y"] = Write(vector.Y) };

    public static Dictionary<string, object?> ToDict(Vector3 vector) => new() { ["x"] = Write(vector.X), ["y"] = Write(vector.Y), ["z"] = Write(vector.Z) };

    /// <exception cref="JsonException">It is no JSON object.</exception>
    public static Vector2 ToVector2(string json) => ToVector3(json) is var vector ? new(vector.X, vector.Y) : default;

    /// <exception cref="JsonException">It is no JSON object.</exception>
    public static Vector3 ToVector3(string json)
    {
        var parts = JsonSerializer.Deserialize<Dictionary<string, object?>>(json);
        return new(GetFloat(parts, "x"), GetFloat(parts, "y"), GetFloat(parts, "z"));
    }

    public static long ToLong(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out long value) ? value : 0;

    public static ulong ToULong(string? text) => ulong.TryParse(text, CultureInfo.InvariantCulture, out ulong value) ? value : 0;

    /// <exception cref="FormatException">It is no number.</exception>
    public static float ToFloat(string? text) => string.IsNullOrEmpty(text) ? 0 : float.Parse(text, CultureInfo.InvariantCulture);

    public static DateTime ToDate(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;

    /// <summary>Negative numbers become those that have the same 64 bits.</summary>
    public static List<string> ToStringList(IEnumerable<int>? numbers) => ToStringList(numbers?.Select(static it => unchecked((ulong)(long)it)));

    public static List<string> ToStringList(IEnumerable<ulong>? numbers) => [.. numbers?.Select(static it => it.ToString(CultureInfo.InvariantCulture)) ?? []];

    /// <summary>A moment without an offset is meant as UTC. No text at all is the beginning of 1970, and what is no moment the earliest one.</summary>
    public static DateTime ToServerUTCTime(string? text) =>
        string.IsNullOrEmpty(text) ? DateTime.UnixEpoch : DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : DateTime.MinValue;

    static void Send(IDictionary<string, object?> dictionary, string key, object? value)
    {
        if (value is null) dictionary.Remove(key);
        else dictionary[key] = value;
    }

    /// <summary>As a decimal number, or an eighth would be rounded down.</summary>
    static string Write(float value) => ((decimal)value).ToString("F2", CultureInfo.InvariantCulture);
}
