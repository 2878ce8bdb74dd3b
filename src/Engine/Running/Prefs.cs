namespace Corvalis.Brambleton.Engine;

/// <summary>Small values that outlive a run: whole numbers, numbers and texts, each under a name. What changes goes into the next save.</summary>
public static class Prefs
{
    static Dictionary<string, object> _values = [];
    static Dictionary<string, object?> _changes = [];

    /// <summary>Somebody can't wait for the next save.</summary>
    public static event Action? SaveWanted;

    public static bool HasChanges => _changes.Count > 0;

    /// <summary>Begins with what an earlier run has left.</summary>
    public static void Load(IReadOnlyDictionary<string, object> stored)
    {
        _values = stored.ToDictionary(it => it.Key, it => Narrow(it.Value));
        _changes = [];
    }

    /// <summary>What has changed since the last call; null where a value went.</summary>
    public static IReadOnlyDictionary<string, object?> TakeChanges()
    {
        var changes = _changes;
        _changes = [];
        return changes;
    }

    public static IReadOnlyCollection<string> Names => _values.Keys;

    public static bool HasKey(string key) => _values.ContainsKey(key);

    /// <returns>A number or a text; null if there is none.</returns>
    public static object? Find(string key) => _values.GetValueOrDefault(key);

    public static int GetInt(string key, int fallback = 0) => _values.GetValueOrDefault(key) is int value ? value : fallback;

    public static float GetFloat(string key, float fallback = 0) => _values.GetValueOrDefault(key) is float value ? value : fallback;

    public static string GetString(string key, string fallback = "") => _values.GetValueOrDefault(key) as string ?? fallback;

    public static void SetInt(string key, int value) => Set(key, value);

    public static void SetFloat(string key, float value) => Set(key, value);

    public static void SetString(string key, string? value) => Set(key, value ?? "");

    public static void DeleteKey(string key)
    {
        if (_values.Remove(key)) _changes[key] = null;
    }

    public static void DeleteAll()
    {
        foreach (var key in _values.Keys.ToArray()) DeleteKey(key);
    }

    public static void Save() => SaveWanted?.Invoke();

    /// <param name="value">A number or a text, as <see cref="Find"/> has it.</param>
    public static void Set(string key, object value)
    {
        if (value.Equals(_values.GetValueOrDefault(key))) return;
        _values[key] = value;
        _changes[key] = value;
    }

    /// <summary>The disk knows only the long kinds of numbers.</summary>
    static object Narrow(object stored) => stored switch
    {
        long number => (int)number,
        double number => (float)number,
        _ => stored,
    };
}
