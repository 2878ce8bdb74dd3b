namespace Corvalis.Module.Services.Database;

/// <summary>Keeps small values of all services under their names.</summary>
public interface IPersistencyService
{
    /// <summary>Tells which values are set, and to what.</summary>
    EventBroadcaster<string> Broadcaster { get; }

    /// <summary>The names of all that the services keep.</summary>
    string[] GetKeys();

    bool HasKey(string key);

    int GetInt(string key, int defaultValue = 0);

    long GetLong(string key, long defaultValue = 0);

    float GetFloat(string key, float defaultValue = 0);

    bool GetBool(string key, bool defaultValue = false);

    string GetString(string key, string defaultValue = "");

    /// <param name="flush">Whether it can't wait for the next save.</param>
    void SetInt(string key, int value, bool flush = false);

    void SetLong(string key, long value, bool flush = false);

    void SetFloat(string key, float value, bool flush = false);

    void SetBool(string key, bool value, bool flush = false);

    void SetString(string key, string value, bool flush = false);

    void Remove(string key);

    void DeleteAll();

    void PersistData();
}
