namespace Corvalis.Module.Core;

/// <summary>Turns dates into whole seconds since 1970, and back.</summary>
public static class TimeUtils
{
    public static DateTime Epoch => DateTime.UnixEpoch;

    public static DateTime GetCurrentDate() => Clock.UtcDate;

    public static long GetEpochTimestamp() => ToEpochSeconds(Clock.UtcDate);

    public static long GetTime() => GetEpochTimestamp();

    public static long ToEpochSeconds(DateTime timestamp) => (long)Math.Floor((timestamp - Epoch).TotalSeconds);

    public static DateTime FromEpochSeconds(long totalSeconds) => Epoch.AddSeconds(totalSeconds);
}
