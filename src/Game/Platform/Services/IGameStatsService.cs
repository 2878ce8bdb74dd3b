namespace Corvalis.Brambleton;

/// <summary>A board of numbers that some write and others watch.</summary>
public interface IGameStatsService
{
    /// <summary>Calls back, with the key and the value, whenever it is written.</summary>
    void TrackStat(string key, Action<string, object?> callback);

    void Update(string key, object? value);

    void Increment(string key, int amount);
}
