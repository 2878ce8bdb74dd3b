namespace Corvalis.Brambleton;

/// <summary>A span of real time with a beginning and an end, in ticks.</summary>
public sealed class QVClock(long timeStart = 0, long timeEnd = 0) : ICloneable
{
    public QVClock(float inSeconds) : this(now, now + (long)(inSeconds * TimeSpan.TicksPerSecond)) { }

    public static long now => Clock.UtcDate.Ticks;

    public long timeStart { get; private set; } = timeStart;

    public long timeEnd { get; private set; } = timeEnd;

    public long duration => timeEnd - timeStart;

    public bool IsDue => now >= timeEnd;

    public int GetCyclesElapsed() => (int)MathF.Floor((float)(now - timeStart) / duration);

    public int GetRemaining() => WholeSeconds(timeEnd - now);

    public int GetElapsed() => WholeSeconds(now - timeStart);

    /// <summary>Begins anew, just as long.</summary>
    public void Reset() => (timeStart, timeEnd) = (now, now + duration);

    /// <summary>Goes on to the cycle that runs now.</summary>
    public void ResetCycleSensitive()
    {
        long cycle = duration;
        while (timeEnd < now && cycle > 0) timeEnd += cycle;
        timeStart = timeEnd - cycle;
    }

    public object Clone() => new QVClock(timeStart, timeEnd);

    static int WholeSeconds(long ticks) => (int)MathF.Ceiling((float)ticks / TimeSpan.TicksPerSecond);
}
