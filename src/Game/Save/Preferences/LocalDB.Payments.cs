using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What the player has paid for.</remarks>
public static partial class LocalDB
{
    const string PaidToday = "TtPayUsd1Day", PaidDays = "Lst10PayData", BlackFriday = "BlackFridayPop";

    /// <summary>Whether today's gift for subscribers was taken.</summary>
    public static bool subscribeReceivedToday => GetFlag(Consts.S_MA_Received) && !isSubscribeNewDay();

    /// <summary>Whether no advert comes that the player didn't ask for.</summary>
    public static bool adRemoved => GetFlag("AdRemoved");

    /// <summary>Whether the last gift was taken on an earlier day.</summary>
    public static bool isSubscribeNewDay()
    {
        if (!TryReadDate(Prefs.GetString(Consts.S_MA_LastReceiveTime), out var last)) return true;
        if (Globals.IsFromWrongClock(last)) SetDate(Consts.S_MA_LastReceiveTime, Clock.LocalDate);
        return Globals.DaysAgo(last) > 0;
    }

    public static void UpdateSubscribeReceiveState(bool state)
    {
        if (state) SetDate(Consts.S_MA_LastReceiveTime, Clock.LocalDate);
        SetFlag(Consts.S_MA_Received, state);
    }

    public static void UpdateAdRemovedState(bool state) => SetFlag("AdRemoved", state);

    public static bool GetBlackFridayState() => GetFlag(BlackFriday);

    public static int GetBlackFridayIndex() => Prefs.GetInt(BlackFriday);

    public static void UpdateBlackFridayState(int stat) => Prefs.SetInt(BlackFriday, stat);

    /// <summary>In dollars, on the last day on which anything was paid.</summary>
    public static float GetTotalPayUsdInOneDay() => Prefs.GetString(PaidToday).Split(',') is [_, var amount] ? ReadAmount(amount) : 0;

    public static void UpdateTotalPayUsdInOneDay(float usdNum, DateTime payDate)
    {
        bool isSameDay = Prefs.GetString(PaidToday).Split(',') is [var date, _] && TryReadDate(date, out var last) && last.Date == payDate.Date;
        float total = Math.Clamp((isSameDay ? GetTotalPayUsdInOneDay() : 0) + usdNum, 0, maxIntNum);
        Prefs.SetString(PaidToday, string.Create(CultureInfo.InvariantCulture, $"{payDate},{total}"));
    }

    public static void ForgetTotalPayUsdInOneDay() => Prefs.DeleteKey(PaidToday);

    /// <summary>Keeps the last ten days on which the game ran. A clock that was set back adds nothing.</summary>
    public static void Update10DayPayDataToday(float addPayUsdNum)
    {
        if (!isNewDay && !isSameDay) return;
        var now = Clock.LocalDate;
        var days = ReadPaidDays();
        var today = days.FindLast(it => it.Date.Date == now.Date);
        days.Remove(today);
        days.Add(new(now, today.Times + (addPayUsdNum > 0 ? 1 : 0), today.Usd + addPayUsdNum));
        Prefs.SetString(PaidDays, string.Join('|', days.TakeLast(SAVE_LAST_DAY_COUNT)));
    }

    /// <summary>Adds up the days before today. They count only if the list reaches back so far.</summary>
    /// <param name="minPayUsdNum">Days on which no more was paid don't count as such.</param>
    public static void GetPayDataBeforeToday(int beforeDayCount, out int payDayCount, out int payTimes, out float payUsdNum, float minPayUsdNum)
    {
        var now = Clock.LocalDate;
        (payDayCount, payTimes, payUsdNum) = (0, 0, 0);
        bool reachesBack = false;
        foreach (var day in ReadPaidDays())
        {
            int age = (now.Date - day.Date.Date).Days;
            reachesBack |= age >= beforeDayCount;
            if (!reachesBack || age < 1 || age > beforeDayCount) continue;
            payTimes += day.Times;
            payUsdNum += day.Usd;
            if (day.Usd > minPayUsdNum) payDayCount++;
        }
    }

    static List<PaidDay> ReadPaidDays()
    {
        List<PaidDay> days = [];
        foreach (string entry in Prefs.GetString(PaidDays).Split('|'))
            if (entry.Split('+') is [var date, var times, var usd, ..] && TryReadDate(date, out var day))
                days.Add(new(day, int.TryParse(times, CultureInfo.InvariantCulture, out int count) ? count : 0, ReadAmount(usd)));
        return days;
    }

    static float ReadAmount(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float amount) ? amount : 0;

    /// <param name="Times">How often something was bought.</param>
    readonly record struct PaidDay(DateTime Date, int Times, float Usd)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Date}+{Times}+{Usd:n2}");
    }
}
