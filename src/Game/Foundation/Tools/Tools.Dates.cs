using Corvalis.Brambleton;

namespace XUtils;

/// <remarks>Dates and the seconds since 1970 by which servers count.</remarks>
public static partial class Tools
{
    public static DateTime ConvertTimeStampToDateTime(long timeStamp) => QVDate.FromUnixTime(timeStamp);

    /// <summary>By the clock on the player's wall, as it goes on that day: in summer it may be another than in winter.</summary>
    public static DateTime ConvertTimeStampToLocalDateTime(long timeStamp) => DateTimeOffset.FromUnixTimeSeconds(Math.Clamp(timeStamp, DateTimeOffset.MinValue.ToUnixTimeSeconds(), DateTimeOffset.MaxValue.ToUnixTimeSeconds())).LocalDateTime;

    /// <summary>Takes every date as one in UTC, whatever it says of itself.</summary>
    public static long ConvertDateTimeToSecond4(DateTime dateTime) => (long)(dateTime - DateTime.UnixEpoch).TotalSeconds;
}
