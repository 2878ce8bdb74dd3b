namespace Corvalis.Brambleton;

/// <summary>Dates from saved numbers.</summary>
public static class QVDate
{
    public static DateTime UtcNow => Clock.UtcDate;

    /// <summary>When something began, as it was saved. If the clock was wrong then, it begins now: nobody waits a year for it.</summary>
    public static DateTime ReadStart(long fileTime) => DateTime.FromFileTimeUtc(Math.Clamp(fileTime, 0, UtcNow.ToFileTimeUtc()));

    public static DateTime FromUnixTime(long unixTimeInSeconds) => DateTime.UnixEpoch.AddSeconds(unixTimeInSeconds);
}
