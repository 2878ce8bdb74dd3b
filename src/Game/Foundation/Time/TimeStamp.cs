namespace Corvalis.Brambleton;

/// <summary>A moment in whole seconds since 1970, kept over the end of the program. A local one follows the clock on the player's wall.</summary>
public sealed partial class TimeStamp
{
    public const int k_SECONDS_IN_HOUR = 3600;
    public const int k_SECONDS_IN_DAY = 86400;
    public const int k_SECONDS_IN_WEEK = 604800;

    /// <summary>The end of the year 9999.</summary>
    public const double DATE_MAX_VALUE = 253402300800;

    public static readonly DateTime K_UNIX_EPOCH = DateTime.UnixEpoch;
    public static readonly DateTime K_UNIX_EPOCH_NonUTC = DateTime.SpecifyKind(DateTime.UnixEpoch, DateTimeKind.Local);

    ulong m_timestamp;

    public TimeStamp(bool NoUTC) => SetToNow(NoUTC);

    public TimeStamp(int secondsFromNow) => ResetTo(secondsFromNow, NoUTC: false);

    public TimeStamp(long timestamp) : this(timestamp < 0 ? 0 : (ulong)timestamp) { }

    public TimeStamp(ulong timestamp) => m_timestamp = Check(timestamp);

    public TimeStamp(TimeStamp other) => (m_timestamp, NonUTC) = (other.m_timestamp, other.NonUTC);

    public TimeStamp(DateTime date, bool NoUTC) => (m_timestamp, NonUTC) = (SecondsOf(date), NoUTC);

    public TimeStamp(SaveData_TimeStamp record) => InitFromSaveData(record);

    public TimeStamp(QVBinaryReader reader) : this(SaveData_TimeStamp.From(reader)) { }

    public static TimeStamp TimeZero => new(0UL);

    public static TimeStamp Current => new(NoUTC: false);

    public static TimeStamp Current_NonUTC => new(NoUTC: true);

    /// <summary>Whether it is local.</summary>
    public bool NonUTC { get; private set; }

    public ulong GetTime => m_timestamp;

    public static implicit operator ulong(TimeStamp stamp) => stamp.m_timestamp;

    public void SetToNow(bool NoUTC)
    {
        NonUTC = NoUTC;
        m_timestamp = SecondsOf(Now);
    }

    public void ResetTo(int secondsFromNow, bool NoUTC)
    {
        SetToNow(NoUTC);
        AddSeconds(secondsFromNow);
    }

    public void AddSeconds(int secondsFromTime) => m_timestamp += (ulong)secondsFromTime;

    /// <summary>Sets it to the next midnight.</summary>
    public void ResetToZeroPointNextDay() => m_timestamp = SecondsOf(Now.Date.AddDays(1));

    /// <summary>Midnight itself belongs to no day, nor does the last second.</summary>
    public bool IsToday()
    {
        ulong midnight = SecondsOf(Now.Date);
        return midnight < m_timestamp && m_timestamp < midnight + k_SECONDS_IN_DAY - 1;
    }

    /// <summary>The very end of time is no date any more, so it is the last second before.</summary>
    public DateTime ConvertUtcTime() => (NonUTC ? K_UNIX_EPOCH_NonUTC : K_UNIX_EPOCH).AddSeconds(Math.Min(m_timestamp, DATE_MAX_VALUE - 1));

    public int DaysToNow() => (Now - ConvertUtcTime()).Days;

    public void Write(QVBinaryWriter writer) => GetSaveDataObject().Write(writer);

    public SaveData_TimeStamp GetSaveDataObject() => new() { m_timestamp = m_timestamp, nonUTC = NonUTC };

    public void InitFromSaveData(SaveData_TimeStamp record) => (m_timestamp, NonUTC) = (Check(record.m_timestamp), record.nonUTC);

    DateTime Now => NonUTC ? Clock.LocalDate : Clock.UtcDate;

    /// <summary>What lies behind the last year is a mistake.</summary>
    static ulong Check(ulong timestamp) => timestamp <= DATE_MAX_VALUE ? timestamp : 0;

    static ulong SecondsOf(DateTime date) => (ulong)((date - K_UNIX_EPOCH).Ticks / TimeSpan.TicksPerSecond);
}
