namespace Corvalis.Brambleton;

/// <summary>Dates from seconds since 1970.</summary>
public static class QVDate
{
    public static DateTime UtcNow => Clock.UtcDate;

    public static DateTime FromUnixTime(long unixTimeInSeconds) => DateTime.UnixEpoch.AddSeconds(unixTimeInSeconds);
}
