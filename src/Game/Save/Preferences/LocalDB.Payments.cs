namespace Corvalis.Brambleton;

/// <remarks>What the player has paid for.</remarks>
public static partial class LocalDB
{
    /// <summary>Whether today's gift for subscribers was taken.</summary>
    public static bool subscribeReceivedToday => GetFlag(Consts.S_MA_Received);

    /// <summary>Whether the last gift was taken on an earlier day.</summary>
    public static bool isSubscribeNewDay() =>
        !TryReadDate(Prefs.GetString(Consts.S_MA_LastReceiveTime), out var last) || Globals.DaysAgo(last) > 0;

    public static void UpdateSubscribeReceiveState(bool state)
    {
        if (state) SetDate(Consts.S_MA_LastReceiveTime, Clock.LocalDate);
        SetFlag(Consts.S_MA_Received, state);
    }

    /// <summary>From now on, no advert comes that the player didn't ask for.</summary>
    public static void UpdateAdRemovedState(bool state) => SetFlag("AdRemoved", state);

    [NotBuilt]
    public static void UpdateTotalPayUsdInOneDay(float addPayUsdNum, DateTime payTime) { }

    [NotBuilt]
    public static void Update10DayPayDataToday(float addPayUsdNum) { }

    /// <summary>Adds up the days before today.</summary>
    /// <param name="minPayUsdNum">Days on which no more was paid don't count as such.</param>
    [NotBuilt]
    public static void GetPayDataBeforeToday(int beforeDayCount, out int payDayCount, out int payTimes, out float payUsdNum, float minPayUsdNum) =>
        (payDayCount, payTimes, payUsdNum) = (0, 0, 0);

    /// <summary>Looks whether more dew came in than was ever paid for or found.</summary>
    [NotBuilt]
    public static void CheckGemCheat() { }

    /// <summary>Adds to what has come in today.</summary>
    public static void UpdateGemSourceInOneDay(GemSourceFrom from, int addNum) => CountToday($"Gem.Source{(int)from}", addNum);

    public static void UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom from, int addNum) => CountToday($"IEn.Source{(int)from}", addNum);

    /// <summary>Adds to what was spent today.</summary>
    public static void UpdateGemSpendInOneDay(GemSpendTo spendTo, int gems) => CountToday($"Gem.Spend{(int)spendTo}", gems);

    static void CountToday(string key, int addNum) => Prefs.SetInt(key, (int)Math.Clamp((long)Prefs.GetInt(key) + addNum, 0, maxIntNum));
}
