using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Preferences, counters and flags of the player, and the clock of the server.</summary>
public static partial class LocalDB
{
    public const int maxIntNum = 88888888;
    public const int SAVE_LAST_DAY_COUNT = 10;
    const int SecondsOfDay = 86400;
    public const float PersistPressInterval = .15f;
    public const int UnlockFriendPower = 40;

    /// <summary>The pluck that events and celebrations ask for. The publisher may change it.</summary>
    public static int UnlockEventPower { get; set; } = 50;

    static bool hasInit;

    /// <summary>When the table of levels had been read, in seconds since the program began.</summary>
    public static float LevelDataLoadTime = float.MaxValue;

    public static void Init()
    {
        if (hasInit) return;
        hasInit = true;
        foreach (var known in (DateTime?[])[LastPlayed, LatestDay]) Clock.Recall(known ?? default);
        CheckNewUpgradePlayer();
    }

    /// <summary>The preferences were replaced by those of another device.</summary>
    public static void ReloadPlayerPrefsDataFromSave()
    {
        LevelDataLoadTime = float.MaxValue;
        OrrinCloud.Instance.ReloadUUid();
    }

    /// <summary>The game is paused or ends. One that is closed while it starts hasn't shown anything of its version yet.</summary>
    public static void OnExitSaveData()
    {
        if (Clock.Uptime - LevelDataLoadTime > 5)
        {
            CurrentVersionCodeUpgradeToNew();
            LastVersionCodeUpgradeToNew();
        }
        DateForm.Second.Store(LeftAt, Clock.LocalDate);
        Prefs.Save();
    }

    public static bool GetFlag(string key) => Prefs.GetInt(key) > 0;

    public static void SetFlag(string key, bool value) => Prefs.SetInt(key, value ? 1 : 0);

    /// <summary>Seconds outgrow a number's preference.</summary>
    internal static long ReadSeconds(string key) => long.TryParse(Prefs.GetString(key), CultureInfo.InvariantCulture, out long seconds) ? seconds : 0;

    /// <summary>When something has begun. If the clock was far ahead then, that was yesterday.</summary>
    internal static long ReadBeginning(string key) => ReadUntil(key, days: 0, otherwise: -SecondsOfDay);

    /// <summary>When something is over that lasts so many days at most. If the clock was far ahead when it began, it is over now: nobody shall wait for years.</summary>
    internal static long ReadEnd(string key, int days) => ReadUntil(key, days, otherwise: 0);

    /// <summary>The same for what is paid for: if the clock was far ahead when it began, it begins now.</summary>
    internal static long ReadPaidEnd(string key, int days) => ReadUntil(key, days, otherwise: days * SecondsOfDay);

    /// <param name="otherwise">From now, for what lies farther ahead.</param>
    static long ReadUntil(string key, int days, int otherwise)
    {
        const int Slip = 7; // days: a clock that is set back so far, and forward again, has cost nobody his feast
        long seconds = ReadSeconds(key), now = GetServerSecTimeNow();
        if (seconds <= now + (days + Slip) * SecondsOfDay) return seconds;
        WriteSeconds(key, now + otherwise);
        return now + otherwise;
    }

    internal static void WriteSeconds(string key, long seconds) => Prefs.SetString(key, seconds.ToString(CultureInfo.InvariantCulture));

    static void SetDate(string key, DateTime date) => Prefs.SetString(key, Write(date));

    static string Write(DateTime date) => DateForm.Second.Write(date);

    static bool TryReadDate(string text, out DateTime date)
    {
        var read = DateForm.Second.ReadOld(text);
        date = read ?? default;
        return read is not null;
    }
}
