/*
 * Passes typed reads and writes on to Prefs and tells listeners of each value set. A setter stores
 * the value first and then hands it to Announce, which enters the key in a list kept as a
 * preference itself. GetKeys reads that list, so it knows only keys that were set through here.
 */
using System.Globalization;
using Corvalis.Module.Core;

namespace Corvalis.Module.Services.Database;

/// <summary>Keeps them among the preferences, which lie beside the saved games. Those know neither flags nor long numbers.</summary>
public sealed class PersistencyService : IPersistencyService, IService
{
    const string KeyList = "database_string_Keys"; // the other preferences are none of the services' business
    /// <summary>
    /// No key may contain this, or GetKeys would give it back in pieces.
    /// </summary>
    const string Delimiter = "||";

    public EventBroadcaster<string> Broadcaster { get; } = new();

    public bool HasKey(string key) => Prefs.HasKey(key);

    public int GetInt(string key, int defaultValue = 0) => Prefs.GetInt(key, defaultValue);

    public long GetLong(string key, long defaultValue = 0) =>
        long.TryParse(Prefs.GetString(key), CultureInfo.InvariantCulture, out long value) ? value : defaultValue;

    public float GetFloat(string key, float defaultValue = 0) => Prefs.GetFloat(key, defaultValue);

    /// <summary>
    /// Only 1 is true: a 2 written with SetInt reads as false here, though LocalDB.GetFlag takes it
    /// for true.
    /// </summary>
    public bool GetBool(string key, bool defaultValue = false) => Prefs.GetInt(key, defaultValue ? 1 : 0) == 1;

    public string GetString(string key, string defaultValue = "") => Prefs.GetString(key, defaultValue);

    public void SetInt(string key, int value, bool flush = false)
    {
        Prefs.SetInt(key, value);
        Announce(key, value, flush);
    }

    public void SetLong(string key, long value, bool flush = false)
    {
        Prefs.SetString(key, value.ToString(CultureInfo.InvariantCulture));
        Announce(key, value, flush);
    }

    public void SetFloat(string key, float value, bool flush = false)
    {
        Prefs.SetFloat(key, value);
        Announce(key, value, flush);
    }

    public void SetBool(string key, bool value, bool flush = false)
    {
        Prefs.SetInt(key, value ? 1 : 0);
        Announce(key, value, flush);
    }

    public void SetString(string key, string value, bool flush = false)
    {
        Prefs.SetString(key, value);
        Announce(key, value, flush);
    }

    public string[] GetKeys() => Prefs.GetString(KeyList).Split(Delimiter, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Listeners aren't told, and nothing is flushed: call PersistData if it must last at once.
    /// </summary>
    public void Remove(string key)
    {
        Prefs.DeleteKey(key);
        if (GetKeys().Contains(key)) Prefs.SetString(KeyList, string.Join(Delimiter, GetKeys().Except([key])));
    }

    public void DeleteAll() => Prefs.DeleteAll();

    public void PersistData() => Prefs.Save();

    /// <summary>
    /// Comes after the value is stored, so a listener that reads the key finds the new one. The
    /// flush is last and thereby includes the key list and whatever listeners have set meanwhile.
    /// </summary>
    void Announce(string key, object value, bool flush)
    {
        if (!GetKeys().Contains(key)) Prefs.SetString(KeyList, string.Join(Delimiter, [.. GetKeys(), key]));
        Broadcaster.FireListeners(key, value);
        if (flush) PersistData();
    }
}
