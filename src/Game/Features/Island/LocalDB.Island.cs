namespace Corvalis.Brambleton;

/// <remarks>What the player has on the island for a while, by the server's clock.</remarks>
public static partial class LocalDB
{
    /// <summary>Preference: the things that were hurried so today.</summary>
    internal const string HurriedByFilm = "Key_IslandRecordSpeedADGuidSet";

    const string ExtraWorkerUntil = "Key_DemonIslandExWorkerTime", ExtraWorkerGrants = "Key_DIEWBT";

    const int HurriedADay = 3;

    /// <summary>Until when there is one more craftsman, in seconds since 1970.</summary>
    public static long ExWorkerTime => ReadPaidEnd(ExtraWorkerUntil, Worker.DaysOfExtra(isFree: false));

    /// <summary>How often the player has got him. The first time is free.</summary>
    public static int ExWorkerBuyTimes => Prefs.GetInt(ExtraWorkerGrants);

    /// <summary>He is there until then, and that was one more time.</summary>
    public static void UpdateDemonIslandExWorkerTime(long time)
    {
        UpdateDemonIslandExWorkerBuyTimes(ExWorkerBuyTimes + 1);
        WriteSeconds(ExtraWorkerUntil, time);
    }

    public static void UpdateDemonIslandExWorkerBuyTimes(int times) => Prefs.SetInt(ExtraWorkerGrants, times);

    /// <summary>Each thing can be hurried by a film once a day.</summary>
    public static bool CanSpeedUpIslandAD(ulong guid) =>
        HurriedToday is var hurried && hurried.Length < HurriedADay && !hurried.Contains($"{guid}");

    public static void RecordIslandSpeedAD(ulong guid) => Prefs.SetString(HurriedByFilm, string.Join(',', [.. HurriedToday, $"{guid}"]));

    static string[] HurriedToday => Prefs.GetString(HurriedByFilm).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public static bool IsIslandNewDay() =>
        DateForm.Second.Read(Prefs.GetString(Consts.IslandLastEnterTime))?.Date != GetServerSecTimeByZone().Date;

    public static void UpdateIslandTime() => SetDate(Consts.IslandLastEnterTime, GetServerSecTimeByZone());
}
