namespace Corvalis.Brambleton;

/// <summary>A countdown that goes on while the game is closed. Times are in seconds.</summary>
public sealed class TimerData(string id, DateTime activationTime, double duration, bool remoteSyncFlag = false)
{
    public string ID { get; } = id;
    public DateTime ActivationTime { get; set; } = activationTime;
    public double RemainingTime { get; set; }
    public double Duration { get; } = duration;
    public EnumTimerStatus Status { get; set; }

    /// <summary>Whether a server tells what remains; then nothing is counted here.</summary>
    public bool RemoteSyncFlag { get; } = remoteSyncFlag;

    public TimeSpan TimeSinceUnlockStarted() => Clock.UtcDate - ActivationTime;

    /// <summary>The share of it that has passed.</summary>
    public double GetRemainingTimePercentage() => TimeSinceUnlockStarted().TotalSeconds / Duration;

    /// <summary>Below 0 once it is over.</summary>
    internal double SecondsLeft => Duration - TimeSinceUnlockStarted().TotalSeconds;

    /// <summary>It is over as soon as less than a whole second remains.</summary>
    internal void Refresh()
    {
        if (RemoteSyncFlag) return;
        RemainingTime = Math.Max(0, Math.Truncate(Math.Truncate(Duration) - TimeSinceUnlockStarted().TotalSeconds));
        if (RemainingTime > 0 || Status == EnumTimerStatus.EXPIRED) return;
        EngineLog.Notice("timer expired");
        Status = EnumTimerStatus.EXPIRED;
    }
}
