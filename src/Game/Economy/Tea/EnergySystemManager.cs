using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Cups for those who watch a film or tell a friend: some each day, by the clock on the player's wall.</summary>
public static class EnergySystemManager
{
    const int UsualSeconds = 60, UsualTimes = 3;

    static long _timeOfLastADWatched, _timeOfLastFBShared;
    static int ADWatchTimes = UsualTimes;

    public static int GetRemoteEnergyADColdDown => Read("cd", UsualSeconds);

    public static int GetRemoteEnergyADTimesLeft => Read("times", UsualTimes);

    /// <summary>Whether a film gives a cup now.</summary>
    public static bool IsEnergyADAvailable => StillADTimesLeft && GetTimeUntilADAgain < TimeSpan.Zero;

    public static bool StillADTimesLeft => ADWatchEnableTimesLeft > 0;

    public static bool IsEnergyFBShareAvailable => IsNewDayToday(_timeOfLastFBShared);

    /// <summary>Below zero when the wait is over.</summary>
    public static TimeSpan GetTimeUntilADAgain => LocalOf(_timeOfLastADWatched).AddSeconds(GetRemoteEnergyADColdDown) - Clock.LocalDate;

    public static string GetFormattedADColdDownTimeRemaining => UIGlobal.GetFormatTime((long)Math.Ceiling(GetTimeUntilADAgain.TotalSeconds));

    /// <summary>Films that still give a cup today. Each day begins anew.</summary>
    public static int ADWatchEnableTimesLeft => IsNewDayToday(_timeOfLastADWatched) ? GetRemoteEnergyADTimesLeft : ADWatchTimes;

    /// <summary>A film has given a cup. Call it within the <see cref="Deal"/> that hands that over.</summary>
    public static void UpdateAD() => (ADWatchTimes, _timeOfLastADWatched) = (ADWatchEnableTimesLeft - 1, Now);

    /// <summary>A friend was told.</summary>
    public static void UpdateFBShare() => _timeOfLastFBShared = Now;

    /// <summary>For developers.</summary>
    public static void FastForwardToNextFBShare() => _timeOfLastFBShared = Clock.UtcDate.AddHours(-12).ToFileTimeUtc();

    public static void OnSave(SaveData_PlayerData record) =>
        (record.m_energyADTimesLeft, record.timeOfLastEnergyADWatched, record.timeOfLastEnergyFaceBookShared) =
        (ADWatchTimes, _timeOfLastADWatched, _timeOfLastFBShared);

    public static void OnLoad(SaveData_PlayerData record) =>
        (ADWatchTimes, _timeOfLastADWatched, _timeOfLastFBShared) =
        (record.m_energyADTimesLeft, record.timeOfLastEnergyADWatched, record.timeOfLastEnergyFaceBookShared);

    static long Now => Clock.UtcDate.ToFileTimeUtc();

    static bool IsNewDayToday(long fileTime) => !Globals.IsToday(LocalOf(fileTime));

    static DateTime LocalOf(long fileTime) =>
        fileTime > 0 && fileTime < Clock.UtcDate.AddDays(1).ToFileTimeUtc() ? DateTime.FromFileTimeUtc(fileTime) + (Clock.LocalDate - Clock.UtcDate) : DateTime.MinValue;

    static int Read(string member, int usual) =>
        int.TryParse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.life_video)?[member]?.ToString(), CultureInfo.InvariantCulture, out int value) ? value : usual;
}
