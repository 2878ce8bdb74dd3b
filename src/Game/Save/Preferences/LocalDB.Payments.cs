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

    [NotBuilt]
    public static void Update10DayPayDataToday(float addPayUsdNum) { }

    /// <summary>Adds to what was spent today.</summary>
    [NotBuilt]
    public static void UpdateGemSpendInOneDay(GemSpendTo spendTo, int gems) { }
}
