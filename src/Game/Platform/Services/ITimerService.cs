namespace Corvalis.Brambleton;

/// <summary>Named countdowns that outlive a run.</summary>
public interface ITimerService
{
    /// <summary>Whether the server's time has to be asked again before anybody trusts it.</summary>
    bool isDirty => false;

    /// <summary>Seconds that the server is ahead of this device.</summary>
    double RemoteLocalTimeDelta => 0;

    DateTime UtcNow => Clock.UtcDate;

    /// <summary>The game has slept, so the server's time may be another. The device's own clock has gone on.</summary>
    void MarkRemoteTimeDirty() { }

    /// <summary>Gives up a question for the server's time that was to be asked again.</summary>
    void UpdateRemoteTime() { }

    /// <summary>One whose name is taken is ignored.</summary>
    void AddTimer(TimerData timer, bool start);

    void StartTimer(string id);

    /// <returns>Null if there is none.</returns>
    TimerData? GetTimer(string id);

    /// <summary>Forgets it, and who listens to it.</summary>
    void StopTimer(string id);

    /// <summary>Forgets it. Who listens is told no more.</summary>
    void RemoveTimer(string id);

    IEnumerable<string> GetTimerIDList();

    /// <summary>Calls back each second, until the time is over: with the name, the duration, what remains, and the status.</summary>
    /// <returns>False if it doesn't run.</returns>
    bool AddListener(string id, Action<string, double, double, EnumTimerStatus> callback);

    void RemoveListener(string id);

    void RemoveAllListeners();

    bool HasListener(string id);
}
