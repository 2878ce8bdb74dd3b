namespace Corvalis.Module.Core;

/// <summary>Turns dates into whole seconds since 1970. QVDate leads back.</summary>
public static class TimeUtils
{
    public static long GetEpochTimestamp() => ToEpochSeconds(Clock.UtcDate);

    public static long ToEpochSeconds(DateTime timestamp) => (long)Math.Floor((timestamp - DateTime.UnixEpoch).TotalSeconds);
}
